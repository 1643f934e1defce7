import { getBitBool } from '../../../core/bits';
import { getLang, register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import { SharePage } from './SharePage';

/** The reward of the day; the others follow it. */
const DAILY = 0;

/** Rewards for sharing the game on Douyin: one for each day, others for so many times. */
export class DouYinInvitePanel extends SharePage {
  protected override readonly title = '分享有礼';
  private needs: readonly number[] = [];
  private dailyItems: readonly ItemData[] = [];
  private items: readonly ItemData[] = [];
  private claimed = 0;
  private count = 0;
  private countToday = 0;

  GC_DYSHARE_QUERY(
    needs: readonly number[],
    dailyItems: readonly ItemData[],
    items: readonly ItemData[],
    claimed: number,
    count: number,
    countToday: number,
  ) {
    this.needs = needs;
    this.dailyItems = dailyItems;
    this.items = items;
    this.claimed = claimed;
    this.count = count;
    this.countToday = countToday;
  }

  /** Something has been shared: it counts from now on. */
  GC_DYSHARE_SHARE() {
    if (this.isOpen) this.askAgain();
  }

  protected override share() {
    super.share();
    MsgSender.CG_DYSHARE_SHARE();
  }

  protected override draw() {
    const { needs, items, count, countToday } = this;
    const stateOf = (place: number, isReached: boolean) => {
      if (getBitBool(this.claimed, place)) return CLAIMED;
      return isReached ? READY : OPEN;
    };
    const daily = {
      ...{ key: DAILY, text: getLang('每日分享'), now: Math.min(1, countToday), need: 1 },
      ...{ state: stateOf(DAILY, countToday > 0), items: this.dailyItems },
    };
    const goals = needs.map((need, index) => ({
      ...{ key: index + 1, text: getLang('分享{1}次', [need]), now: count, need },
      ...{ state: stateOf(index + 1, count >= need), items: items.slice(index, index + 1) },
    }));
    this.showRewards(getLang('已分享{1}次', [count]), [daily, ...goals], {
      claim: (place) => MsgSender.CG_DYSHARE_GET(place),
      answer: 'GC_DYSHARE_QUERY',
    });
  }
}

register({ DouYinInvitePanel });
