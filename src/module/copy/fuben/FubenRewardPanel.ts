import { all, onceAtATime, panel, register, rows, several } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FubenDiffReward, FubenSaodangInfo, FubenTab } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { claimableFirst } from '../../comp/feature/claims';
import { RewardRow } from '../../comp/feature/RewardRow';
import { TabHost, type TabRow } from '../../comp/tabs/TabHost';
import { showChapterTabs } from './chapterTabs';
import { FubenSweepRow } from './FubenSweepRow';
import { chosenSweeps, costOf } from './sweepRules';

/** The progress begins with this chapter. */
const FIRST_CHAPTER = 1;

const tabs: readonly (TabRow & { label: string; query(): void })[] = [
  { label: '每日奖励', query: () => MsgSender.CG_FUBEN_SAODANG_QUERY() },
  { label: '进度奖励', query: () => MsgSender.CG_FUBEN_REWARD_QUERY(FIRST_CHAPTER) },
];

/** What the instance dungeons bring: sweeps of what was cleared, day by day, and a reward for each difficulty. */
export class FubenRewardPanel extends panel({
  scene: 'ui/panel/copy/fuben/FubenRewardPanel.scene',
  res: ['ui/cn/common.atlas', 'ui/cn/fuben.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    txtTitle: Label,
    tab: several(tabs.length, Tab),
    chapterTab: several(6, Tab),
    ...all(Node, 'boxDaily', 'boxProgress'),
    sweeps: rows(FubenSweepRow),
    rewards: rows(RewardRow),
    txtTotal: Label,
    btnSweep: Button,
  },
}) {
  private tabs!: TabHost<(typeof tabs)[number]>;
  private chapterTabs!: TabHost;
  private prices: readonly number[] = [];
  private rows: readonly FubenSaodangInfo[] = [];
  /** How often the player wants to sweep each chapter. */
  private counts = new Map<number, number>();

  /** The argument is the tab. */
  override open(tab = 0) {
    super.open(tab);
  }

  GC_FUBEN_SAODANG_QUERY(prices: readonly number[], rows: readonly FubenSaodangInfo[]) {
    // What the player has chosen stays as long as nothing has become of it.
    const known = new Map(this.rows.map((row) => [JSON.stringify(row), this.counts.get(row.fubenID)]));
    const countOf = (row: FubenSaodangInfo) => known.get(JSON.stringify(row)) ?? (row.state ? row.defaultCnt : 0);
    this.prices = prices;
    this.rows = rows;
    this.counts = new Map(rows.map((row) => [row.fubenID, countOf(row)]));
    this.ui.sweeps.array = rows;
    this.showTotal();
  }

  GC_FUBEN_REWARD_QUERY(chapters: readonly FubenTab[], fubenID: number, rewards: readonly FubenDiffReward[]) {
    showChapterTabs(this.chapterTabs, chapters, fubenID, MsgSender.CG_FUBEN_REWARD_QUERY, true);
    this.ui.rewards.renderHandler = (row: RewardRow, _index, { diff, diffName, showItems, state }: FubenDiffReward) =>
      row.show({
        title: diffName,
        items: showItems,
        state,
        claim: () => MsgSender.CG_FUBEN_REWARD_GET(fubenID, diff),
        answer: 'GC_FUBEN_REWARD_QUERY',
      });
    this.ui.rewards.array = [...rewards].sort(claimableFirst);
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new TabHost(ui.tab, { rows: tabs, look: 'row', onSelect: (_row, index) => this.showTab(index) });
    this.chapterTabs = new TabHost(ui.chapterTab, { rows: [], look: 'strip' });
    ui.sweeps.renderHandler = (row: FubenSweepRow, _index, info: FubenSaodangInfo) => this.drawSweep(row, info);
    ui.btnSweep.onClick = onceAtATime(ui.btnSweep, () => this.sweep(), 'GC_FUBEN_SAODANG_QUERY');
  }

  protected override onShow() {
    this.tabs.show(Number(this.args?.[0] ?? 0));
  }

  protected override onClose() {
    this.clear();
  }

  private showTab(index: number) {
    const { txtTitle, boxDaily, boxProgress } = this.ui;
    this.clear();
    boxDaily.visible = index === 0;
    boxProgress.visible = index === 1;
    txtTitle.text = tabs[index].label;
    tabs[index].query();
  }

  private clear() {
    const { sweeps, rewards, txtTotal } = this.ui;
    this.rows = [];
    this.counts.clear();
    this.chapterTabs.rows = [];
    sweeps.array = [];
    rewards.array = [];
    txtTotal.text = 0;
  }

  private costOf(row: FubenSaodangInfo) {
    return costOf(row, this.counts.get(row.fubenID) ?? 0, this.prices);
  }

  private drawSweep(row: FubenSweepRow, info: FubenSaodangInfo) {
    const { fubenID } = info;
    row.onChoose = (count) => {
      if (count === this.counts.get(fubenID)) return;
      this.counts.set(fubenID, count);
      row.showCount(count, this.costOf(info));
      this.showTotal();
    };
    row.show(info, this.counts.get(fubenID) ?? 0, this.costOf(info));
  }

  private showTotal() {
    this.ui.txtTotal.text = this.rows.reduce((sum, row) => sum + this.costOf(row), 0);
  }

  private sweep() {
    const { ids, counts } = chosenSweeps(this.rows, this.counts);
    if (ids.length) MsgSender.CG_FUBEN_SAODANG_ONEKEY(ids, counts);
    else FloatTip.add('没有可以领取的奖励');
  }
}

register({ FubenRewardPanel });
