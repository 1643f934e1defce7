import { getStamp } from '../../../core/text';
import type { ScoreReward } from '../../../net/wire/records';
import type { Chest, ChestActions, ChestBar, ChestLook } from '../../comp/feature/ChestBar';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';

const HINT = '拥有足够积分后，即可获得以下奖励';

/**
 * What the player has won with a game today, and the chests that this opens. It knows nothing of the run that he may
 * be in: whatever comes for the day leaves that alone.
 *
 *     readonly day = new ScoreGame(look, { claim: () => MsgSender.CG_MARBLE_DAILY_REWARD_GET(0), answer: 'GC_MARBLE_QUERY' });
 *     this.day.take(dailyPoint, dailyReward, leftTime);
 *     this.day.draw(this.ui.chests);
 */
export class ScoreGame {
  point = 0;
  /** When the event is over, in ms; for `countDown`. */
  end = -1;
  rewards: readonly ScoreReward[] = [];

  constructor(
    /** With a `y`, all chests stand there, whatever place the server gives them. */
    private readonly look: ChestLook & { y?: number },
    private readonly actions: ChestActions,
  ) {}

  get isAllClaimed() {
    return this.rewards.length > 0 && this.rewards.every(({ state }) => state === CLAIMED);
  }

  /** Takes what the server tells of the day; the time left in seconds, where it comes with that. */
  take(point: number, rewards: readonly ScoreReward[], leftTime?: number) {
    this.point = point;
    this.rewards = rewards;
    if (leftTime !== undefined) this.end = getStamp(leftTime);
  }

  /** The player has come so far: what this opens can be claimed before the server says so. */
  reach(point: number) {
    this.point = point;
    for (const reward of this.rewards) if (reward.state === OPEN && point >= reward.needJiFen) reward.state = READY;
  }

  /** `value` is how far the bar is filled; the points of the day unless set. */
  draw(bar: ChestBar, value = this.point) {
    const chests = this.rewards.map(({ needJiFen: need, state, items, y }): Chest => {
      return { need, state, items, y: this.look.y ?? y };
    });
    bar.show(value, chests, this.look, { hint: HINT, ...this.actions });
  }
}
