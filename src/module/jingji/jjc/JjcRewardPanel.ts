import { panel, register, several } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { JjcRankReward } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { RankRewardPanel } from '../../comp/contest/RankRewardPanel';
import { withMedal } from '../../comp/contest/TierRow';

/** What the ranks get every day, and at the end of the season. */
export class JjcRewardPanel extends panel(
  {
    scene: 'ui/panel/jingji/jjc/JjcRewardPanel.scene',
    res: ['ui/com/jjcReward.atlas', 'ui/com/billboard.atlas'],
    controls: { tab: several(2, Tab) },
  },
  RankRewardPanel,
) {
  protected readonly pages = ['每日奖励', '赛季奖励'].map((title, index) => ({
    title,
    ask: () => MsgSender.CG_JJC_REWARD_QUERY(index + 1),
  }));

  GC_JJC_REWARD_QUERY(type: number, list: readonly JjcRankReward[], myRank: number) {
    const tiers = list.map(({ minRank, maxRank, items }, index) => {
      return withMedal({ min: minRank, max: maxRank, items }, index);
    });
    this.take(tiers, myRank, type - 1);
  }
}

register({ JjcRewardPanel });
