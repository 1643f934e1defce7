import { getBitBool } from '../../core/bits';
import { all, getLang, once, panel, register, rows, several } from '../../core/screen';
import { font } from '../../core/text';
import { set } from '../../engine/set';
import { Button, HtmlText, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { PataRewardInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { READY } from '../comp/feature/claims';
import { RewardRow } from '../comp/feature/RewardRow';
import { Grids } from '../comp/grid/Grids';
import { TabHost, type TabRow } from '../comp/tabs/TabHost';

const REACHED = 'ui/cn/tower/img_dacheng.png';

const bonusLook = { width: 200, fontSize: 24, color: '#66635e', leading: 4, align: 'center' } as const;
/** The bonus has its middle so far from the right edge, and so much below the middle of its box. */
const BONUS_RIGHT = 110;
const BONUS_DROP = 4;

interface PreviewTab extends TabRow {
  label: string;
  query(): void;
}

/** What the tower brings: every day by the highest floor, and once for floors on the way. */
export class PataPreviewPanel extends panel({
  scene: 'ui/panel/tower/PataPreviewPanel.scene',
  mask: 0.5,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    ...all(Label, 'txtTitle', 'txtFloor'),
    ...all(Node, 'boxDaily', 'boxOwn', 'boxProgress', 'imgTaken', 'imgEmpty'),
    ...all(rows(RewardRow), 'tiers', 'floors'),
    items: Grids,
    txtBonus: HtmlText,
    btnGet: Button,
  },
}) {
  private tabs!: TabHost<PreviewTab>;
  private reds = 0;
  private tiers: readonly PataRewardInfo[] = [];
  private tier: PataRewardInfo | null = null;
  private isTaken = false;
  private bonus = '';
  private finishLv = 0;
  private floors: readonly PataRewardInfo[] = [];
  private isOpening = false;

  GC_PATA_SAODANG_QUERY(
    tiers: readonly PataRewardInfo[],
    tier: PataRewardInfo | null,
    isGet: number,
    reds: number,
    bonus: string,
  ) {
    this.tiers = tiers;
    this.tier = tier;
    this.isTaken = isGet > 0;
    this.reds = reds;
    this.bonus = bonus;
  }

  GC_PATA_REWARD_QUERY(finishLv: number, floors: readonly PataRewardInfo[], reds: number) {
    this.finishLv = finishLv;
    this.floors = floors;
    this.reds = reds;
  }

  protected override init() {
    const { ui } = this;
    const rows: PreviewTab[] = [
      { label: '每日奖励', red: () => getBitBool(this.reds, 0), query: () => MsgSender.CG_PATA_SAODANG_QUERY() },
      { label: '进度奖励', red: () => getBitBool(this.reds, 1), query: () => MsgSender.CG_PATA_REWARD_QUERY() },
    ];
    this.tabs = new TabHost(ui.tab, { rows, look: 'row', onSelect: (row) => this.onTab(row) });
    ui.tiers.renderHandler = (row: RewardRow, _index, { lv, items }: PataRewardInfo) => {
      const isReached = this.tier !== null && lv <= this.tier.lv;
      row.show({ title: getLang('{1}层', [lv]), items, mark: isReached ? REACHED : undefined });
    };
    ui.floors.renderHandler = (row: RewardRow, _index, floor: PataRewardInfo) => this.drawFloor(row, floor);
    once(ui.btnGet, () => MsgSender.CG_PATA_SAODANG(), 'GC_PATA_SAODANG_QUERY');
  }

  protected override onShow() {
    this.isOpening = true;
    this.tabs.show();
    this.isOpening = false;
  }

  protected override draw() {
    const { ui, tabs } = this;
    const isDaily = tabs.index === 0;
    tabs.draw();
    ui.txtTitle.text = tabs.row?.label ?? '';
    ui.boxDaily.visible = isDaily;
    ui.boxProgress.visible = !isDaily;
    ui.tiers.array = this.tiers;
    ui.floors.array = this.floors;
    ui.imgEmpty.visible = !isDaily && !this.floors.length;
    this.drawOwnTier();
  }

  private onTab(row: PreviewTab) {
    if (!this.isOpening) row.query();
    this.ui.tiers.scrollValue = 0;
    this.redraw();
  }

  private drawOwnTier() {
    const { ui, tier, tiers, isTaken } = this;
    const first = tiers[0] ? getLang('通关{1}层后开启每日奖励', [tiers[0].lv]) : '';
    ui.txtFloor.text = tier ? getLang('{1}层', [tier.lv]) : first;
    ui.items.data = tier?.items ?? [];
    ui.btnGet.visible = !isTaken;
    ui.imgTaken.visible = isTaken;
    set(ui.txtBonus, bonusLook, { html: tier ? this.bonus : '' });
    ui.txtBonus.x = ui.boxOwn.width - BONUS_RIGHT - bonusLook.width / 2;
    ui.txtBonus.y = (ui.boxOwn.height - ui.txtBonus.contentHeight) / 2 + BONUS_DROP;
  }

  private drawFloor(row: RewardRow, { lv, items }: PataRewardInfo) {
    const isReached = this.finishLv >= lv;
    const count = font(this.finishLv, isReached ? '#508769' : '#9b4e41');
    row.show({
      title: getLang('通关浮屠塔{1}层（{2}/{1}）', [lv, count]),
      items,
      state: isReached ? READY : undefined,
      hasRed: false,
      claim: () => MsgSender.CG_PATA_GET_REWARD(lv),
      answer: 'GC_PATA_REWARD_QUERY',
    });
  }
}

register({ PataPreviewPanel });
