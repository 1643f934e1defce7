import { panel, register } from '../../core/screen';
import { MsgSender } from '../../net/MsgSender';
import type { JcteamInfo } from '../../net/wire/records';
import { RankRewardPanel } from '../comp/contest/RankRewardPanel';

/** What the ranks of the ladder get. */
export class ArenaRewardPanel extends panel(
  { scene: 'ui/panel/arena/ArenaRewardPanel.scene', res: ['ui/com/arena.atlas', 'ui/com/billboard.atlas'] },
  RankRewardPanel,
) {
  protected readonly pages = [{ title: '排行奖励', ask: () => MsgSender.CG_JJC_LADDER_REWARD_QUERY() }];

  GC_JJC_LADDER_REWARD_QUERY(list: readonly JcteamInfo[], myRank: number) {
    const tiers = list.map(({ rankMin, rankMax, items }) => ({ min: rankMin, max: rankMax, items }));
    this.take(tiers, myRank);
  }

  protected override init() {
    super.init();
    this.ui.own.ground = 'ui/com/arena/jjb_frame_liebiaotiao_ziji.png';
  }
}

register({ ArenaRewardPanel });
