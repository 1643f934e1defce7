import { panel, register, several } from '../../../core/screen';
import { HtmlText } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { JcteamInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { RankRewardPanel } from '../../comp/contest/RankRewardPanel';
import { byMail } from '../../comp/contest/TierDialog';
import { withMedal } from '../../comp/contest/TierRow';

const notes = ['赛季结束后通过{1}', '每日22点通过{1}'];

/** What the ranks of teams get at the end of the season, and every day. */
export class JjcTeamRewardPanel extends panel(
  {
    scene: 'ui/panel/jingji/jjcTeam/JjcTeamRewardPanel.scene',
    res: ['ui/com/jjcReward.atlas', 'ui/com/billboard.atlas'],
    controls: { tab: several(2, Tab), txtNote: HtmlText },
  },
  RankRewardPanel,
) {
  protected readonly pages = ['赛季奖励', '每日奖励'].map((title, index) => ({
    title,
    ask: () => MsgSender.CG_JCTEAM_REWARD_QUERY(index + 1),
  }));
  private type = 1;

  GC_JCTEAM_REWARD_QUERY(list: readonly JcteamInfo[], myRank: number, type: number) {
    this.type = type;
    const tiers = list.map(({ rankMin, rankMax, items }, index) => {
      return withMedal({ min: rankMin, max: rankMax, items }, index);
    });
    this.take(tiers, myRank, type - 1);
  }

  protected override draw() {
    super.draw();
    this.ui.txtNote.html = byMail(notes[this.type - 1] ?? notes[0]);
  }
}

register({ JjcTeamRewardPanel });
