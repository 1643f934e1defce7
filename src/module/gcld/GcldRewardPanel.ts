import { getLang, panel, register, rows, several } from '../../core/screen';
import { font } from '../../core/text';
import { HtmlText } from '../../engine/ui';
import type { GcldBoardRewardInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { showTiers, TierRow } from '../comp/contest/TierRow';
import { TabHost } from '../comp/tabs/TabHost';

const tabs = ['积分', '攻城', '杀敌'].map((label) => ({ label }));

/** What the ranks of the war get. */
export class GcldRewardPanel extends panel({
  scene: 'ui/panel/gcld/GcldRewardPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { tab: several(tabs.length, Tab), list: rows(TierRow), own: TierRow, txtNote: HtmlText },
}) {
  private tabs!: TabHost;
  private boards: readonly GcldBoardRewardInfo[] = [];

  GC_GCLD_BOARD_REWARD_QUERY(boards: readonly GcldBoardRewardInfo[]) {
    this.boards = boards;
  }

  protected override init() {
    const onSelect = () => {
      this.ui.list.scrollValue = 0;
      this.redraw();
    };
    this.tabs = new TabHost(this.ui.tab, { rows: tabs, look: 'strip', onSelect });
    this.ui.txtNote.html = getLang('奖励活动结算之后通过{1}', [font(getLang('邮件发放'), '#2e6a5a')]);
  }

  protected override onShow() {
    this.tabs.show(0);
  }

  protected override draw() {
    const { reward = [], myRank = 0 } = this.boards[this.tabs.index] ?? {};
    const tiers = reward.map(({ rank1, rank2, items }) => ({ min: rank1, max: rank2, items }));
    showTiers(this.ui.list, this.ui.own, tiers, myRank);
  }
}

register({ GcldRewardPanel });
