import { panel, register, several } from '../../../core/screen';
import { HtmlText, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { XmwarRankReward } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { byMail, TierDialog } from '../../comp/contest/TierDialog';
import { TabHost } from '../../comp/tabs/TabHost';

const ROUND = 0;
const names = {
  round: ['本轮冠军', '本轮亚军', '本轮季军'],
  final: ['须弥冠军', '须弥亚军', '须弥季军'],
};

/** What the members of the first three clans get, by their own rank. */
export class XmWarRewardPanel extends panel(
  {
    scene: 'ui/panel/jingji/xmwar/XmWarRewardPanel.scene',
    res: ['ui/com/billboard.atlas'],
    controls: { tab: several(3, Tab), txtTitle: Label, txtNote: HtmlText },
  },
  TierDialog,
) {
  private tabs!: TabHost;
  private kind = ROUND;
  private isFinal = false;
  /** Whose rewards have been asked for. */
  private clan = 0;

  GC_XMWAR_HALL_REWARD_QUERY(
    kind: number,
    round: number,
    lastRound: number,
    _clan: number,
    rewards: readonly XmwarRankReward[],
  ) {
    this.kind = kind;
    this.isFinal = kind !== ROUND || round === lastRound;
    const tiers = rewards.map(({ minRank, maxRank, rewards: items }, index) => {
      return { min: minRank, max: maxRank, items, place: index + 1 };
    });
    this.take(tiers, byMail('比赛结束后，奖励{1}'));
  }

  protected override init() {
    const rows = [0, 1, 2].map((clan) => ({
      label: () => names[this.isFinal ? 'final' : 'round'][clan],
      ask: () => {
        this.clan = clan;
        MsgSender.CG_XMWAR_HALL_REWARD_QUERY(clan + 1, this.kind);
      },
    }));
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip' });
  }

  protected override draw() {
    super.draw();
    this.ui.txtTitle.text = this.isFinal ? '决赛奖励' : '晋级奖励';
    if (this.tabs.index === this.clan) return this.tabs.draw();
    this.tabs.show(this.clan);
    this.ui.list.scrollValue = 0;
  }

  protected override onClose() {
    this.clan = 0;
  }
}

register({ XmWarRewardPanel });
