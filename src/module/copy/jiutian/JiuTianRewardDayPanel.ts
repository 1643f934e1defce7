import { all, controlsIn, panel, register, rows, several } from '../../../core/screen';
import { pool } from '../../../engine/pool';
import { Label, Node, ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { MagicseaDayrewardInfo, MagicseaStaraddInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { ClaimButton } from '../../comp/feature/ClaimButton';
import { CLAIMED, READY } from '../../comp/feature/claims';
import { Grids } from '../../comp/grid/Grids';
import { TabHost, type TabRow } from '../../comp/tabs/TabHost';
import { JiuTianRewardItem } from './JiuTianRewardItem';
import { currentTier } from './jiuTianRules';

interface DayTab extends TabRow {
  label: string;
  query(): void;
}

const tabs: readonly DayTab[] = [
  { label: '每日奖励', query: () => MsgSender.CG_MAGICSEA_DAYREWARD_LIST() },
  { label: '补星', query: () => MsgSender.CG_MAGICSEA_STARADD_QUERY() },
];

const ROWS = 'JiuTianRewardItem';

const tierParts = { txtNeed: Label, items: Grids };

/** What the player's stars bring him every day, and where there are more to win. */
export class JiuTianRewardDayPanel extends panel({
  scene: 'ui/panel/copy/jiutian/JiuTianRewardDayPanel.scene',
  // The rows have to know how tall they are as soon as they are made.
  res: ['ui/panel/copy/jiutian/JiuTianRewardItem.scene', 'ui/panel/copy/jiutian/JiuTianRewardSub.scene'],
  mask: 0.5,
  dialog: true,
  controls: {
    tab: several(tabs.length, Tab),
    ...all(Label, 'txtTitle', 'txtNow'),
    ...all(Node, 'boxDaily', 'boxOwn', 'txtEmpty'),
    tiers: rows(tierParts),
    items: Grids,
    claim: ClaimButton,
    levels: ScrollPanel,
  },
}) {
  private tabs!: TabHost<DayTab>;
  private rows: JiuTianRewardItem[] = [];
  /** The chapter that the player has left for a fight; its levels show again when he comes back. */
  private reopenID = 0;

  GC_MAGICSEA_DAYREWARD_LIST(tiers: readonly MagicseaDayrewardInfo[]) {
    const { ui } = this;
    const current = currentTier(tiers);
    const tier = tiers[current];
    ui.tiers.array = tiers;
    ui.boxOwn.visible = tier !== undefined;
    ui.txtEmpty.visible = tier === undefined;
    if (!tier) return;
    ui.txtNow.text = tier.nowStar;
    ui.items.data = tier.items;
    ui.claim.show(tier.state === READY ? READY : CLAIMED, {
      claim: () => MsgSender.CG_MAGICSEA_DAYREWARD_GET(tier.id),
      answer: 'GC_MAGICSEA_DAYREWARD_LIST',
    });
    ui.tiers.scrollTo(current);
  }

  GC_MAGICSEA_STARADD_QUERY(chapters: readonly MagicseaStaraddInfo[]) {
    this.clearRows();
    this.rows = chapters.map((chapter) => {
      const row = this.ui.levels.content.addChild(pool.take(ROWS, () => new JiuTianRewardItem()));
      row.onResized = () => this.stackRows();
      row.onGo = () => {
        this.reopenID = chapter.chapterID;
      };
      row.show(chapter, chapter.chapterID === this.reopenID);
      return row;
    });
    this.reopenID = 0;
    this.stackRows();
  }

  override onRefresh() {
    this.tabs.row?.query();
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new TabHost(ui.tab, { rows: tabs, look: 'row', onSelect: (row) => this.showTab(row) });
    ui.tiers.renderHandler = (row, _index, { needStar, items }: MagicseaDayrewardInfo) => {
      const tier = controlsIn(row, tierParts);
      tier.txtNeed.text = needStar;
      tier.items.data = items;
    };
  }

  protected override onShow() {
    this.tabs.show();
  }

  protected override onClose() {
    this.clear();
  }

  private showTab({ label, query }: DayTab) {
    const { txtTitle, boxDaily, levels } = this.ui;
    const isDaily = label === tabs[0].label;
    this.clear();
    txtTitle.text = label;
    boxDaily.visible = isDaily;
    levels.visible = !isDaily;
    query();
  }

  private clear() {
    const { tiers, boxOwn, txtEmpty } = this.ui;
    tiers.array = [];
    boxOwn.visible = txtEmpty.visible = false;
    this.clearRows();
  }

  private clearRows() {
    for (const row of this.rows) pool.put(ROWS, row);
    this.rows = [];
  }

  private stackRows() {
    let y = 0;
    for (const row of this.rows) {
      row.y = y;
      y += row.height;
    }
  }
}

register({ JiuTianRewardDayPanel });
