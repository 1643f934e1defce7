import { all, controlsIn, getLang, panel, register, rows, several } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { QingshiInfo, QingshiRewardDailyInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { READY } from '../../comp/feature/claims';
import { Grid } from '../../comp/grid/Grid';
import { Grids } from '../../comp/grid/Grids';
import { TabHost, type TabRow } from '../../comp/tabs/TabHost';
import { showStage } from './stageSlot';

const DAILY = 0;
const LEVELS = 1;
/** The day's rewards are those of this level. */
const CURRENT = 1;
/** Where a level's name stands above a note, and without one. */
const NOTED_Y = 54;
const BARE_Y = 49;
const ANY_LEVEL = 2;
const GLOW_SCALE = 0.83;

const levelParts = { txtLevel: Label, txtNote: Label, boxNote: Node, ...all(Grid, 'item1', 'item2', 'item3') };
const dayParts = { txtLevel: Label, txtState: Label, imgCurrent: Node, items: Grids };

/** What the waves bring: day by day, and once for every level. */
export class QingshiRewardPrivew extends panel({
  scene: 'ui/panel/copy/qingshi/QingshiRewardPrivew.scene',
  res: ['ui/com/qingshi.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    ...all(Node, 'boxDaily', 'boxLevels', 'boxCurrent', 'txtEmpty'),
    levels: rows(levelParts),
    days: rows(dayParts),
    ...all(Label, 'txtWaves1', 'txtWaves2', 'txtWaves3', 'txtCurrent'),
    items: Grids,
  },
}) {
  private levels: readonly QingshiInfo[] = [];
  private days: readonly QingshiRewardDailyInfo[] = [];
  private redDot = 0;
  private tabs!: TabHost;
  /** New levels have come: what can be claimed is brought into sight. */
  private seeks = false;

  /** The argument is the tab. */
  override open(tab = DAILY) {
    super.open(tab);
  }

  GC_QINGSHI_REWARD(levels: readonly QingshiInfo[]) {
    this.levels = levels;
    this.seeks = true;
    if (!this.isOpen) this.args = [LEVELS];
  }

  GC_QINGSHI_REWARD_DAILY(days: readonly QingshiRewardDailyInfo[]) {
    this.days = days;
  }

  GC_QINGSHI_DOT(redDot: number) {
    this.redDot = redDot;
    this.redraw();
  }

  protected override init() {
    const { tab, levels, days } = this.ui;
    const rows: TabRow[] = [{ label: '每日奖励' }, { label: '关卡奖励', red: () => this.redDot > 0 }];
    this.tabs = new TabHost(tab, { rows, look: 'row', onSelect: (_row, index) => this.showTab(index) });
    levels.renderHandler = (row, _index, level: QingshiInfo) => showLevel(row, level);
    days.renderHandler = (row, _index, { id, items, state }: QingshiRewardDailyInfo) => {
      const ui = controlsIn(row, dayParts);
      ui.txtLevel.text = getLang('第{1}关', [id]);
      ui.txtState.text = state === CURRENT ? '当前已通关' : '';
      ui.imgCurrent.visible = state === CURRENT;
      ui.items.data = items;
    };
  }

  protected override onShow() {
    this.seeks = true;
    this.tabs.show(Number(this.args?.[0] ?? DAILY));
  }

  protected override draw() {
    const { ui, levels, days } = this;
    this.tabs.draw();
    ui.boxDaily.visible = this.tabs.index === DAILY;
    ui.boxLevels.visible = this.tabs.index === LEVELS;
    [ui.txtWaves1, ui.txtWaves2, ui.txtWaves3].forEach((heading, index) => {
      const waves = levels[0]?.items[index]?.cnt;
      heading.text = waves === undefined ? '' : getLang('{1}波', [waves]);
    });
    ui.levels.array = levels;
    if (this.seeks) this.seek();
    ui.days.array = days;
    const current = days.find(({ state }) => state === CURRENT);
    ui.boxCurrent.visible = current !== undefined;
    ui.txtEmpty.visible = !current;
    ui.txtCurrent.text = current ? getLang('第{1}关', [current.id]) : '';
    ui.items.data = current?.items ?? [];
  }

  private showTab(index: number) {
    MsgSender.CG_QINGSHI_REWARD(index + 1);
    this.redraw();
  }

  private seek() {
    const claimable = this.levels.findIndex(({ items }) => items.some(({ state }) => state === READY));
    if (claimable >= 0) this.ui.levels.scrollTo(claimable);
    this.seeks = false;
  }
}

/** Whole levels may have to be cleared before it can be claimed, or some waves. */
function noteOf({ cnt1, cnt2 }: QingshiInfo) {
  if (cnt2 > 0) return getLang('{1}关后可领取', [cnt2]);
  return cnt1 > 0 ? getLang('{1}波后可领取', [cnt1]) : '';
}

function showLevel(row: Node, level: QingshiInfo) {
  const { txtLevel, txtNote, boxNote, item1, item2, item3 } = controlsIn(row, levelParts);
  const note = noteOf(level);
  txtLevel.text = getLang('第{1}关', [level.id]);
  txtLevel.y = note ? NOTED_Y : BARE_Y;
  txtNote.text = note;
  boxNote.visible = note !== '';
  [item1, item2, item3].forEach((slot, index) => {
    const reward = level.items[index];
    slot.visible = reward !== undefined;
    if (reward) showStage(slot, reward, { kind: ANY_LEVEL, level: level.id, count: reward.cnt }, GLOW_SCALE);
  });
}

register({ QingshiRewardPrivew });
