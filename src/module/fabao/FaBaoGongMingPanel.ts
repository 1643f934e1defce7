import { panel, register, rows, several } from '../../core/screen';
import { timers } from '../../engine/timers';
import { MsgSender } from '../../net/MsgSender';
import type { FabaoGongmingInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { TabHost } from '../comp/tabs/TabHost';
import { ResonanceRow } from './ResonanceRow';
import { COLOR_TABS, LOWEST_COLOR } from './treasureRules';

/** The groups of treasures that strengthen each other, by quality. */
export class FaBaoGongMingPanel extends panel({
  scene: 'ui/panel/fabao/FaBaoGongMingPanel.scene',
  res: ['ui/com/fabao.atlas'],
  name: 'fabaoGongMing',
  mask: 0.5,
  dialog: true,
  controls: { tab: several(COLOR_TABS.length, Tab), list: rows(ResonanceRow) },
}) {
  private tabs!: TabHost;
  private groups: readonly FabaoGongmingInfo[] = [];
  private redColors: readonly number[] = [];
  /** Only the first answer leads to where something can be done. */
  private checkRed = true;

  GC_FABAO_GONGMING_QUERY(groups: readonly FabaoGongmingInfo[], redColors: readonly number[]) {
    if (!this.inStage()) return;
    this.groups = [...groups].sort((a, b) => a.order - b.order);
    this.redColors = redColors;
    this.redraw();
    if (this.checkRed) this.goToRed();
    this.checkRed = false;
  }

  protected override init() {
    const { tab, list } = this.ui;
    const rows = COLOR_TABS.map((label, index) => ({
      label,
      red: () => this.redColors.includes(index + LOWEST_COLOR),
    }));
    const onSelect = (_row: unknown, index: number) => {
      list.scrollValue = 0;
      MsgSender.CG_FABAO_GONGMING_QUERY(index + LOWEST_COLOR);
    };
    this.tabs = new TabHost(tab, { rows, look: 'strip', onSelect });
    list.renderHandler = (row: ResonanceRow, _index, group: FabaoGongmingInfo) => row.show(group);
  }

  protected override onShow() {
    this.groups = [];
    this.tabs.close();
    this.tabs.show();
  }

  protected override draw() {
    this.tabs.draw();
    this.ui.list.array = this.groups;
    this.ui.list.refresh();
  }

  protected override onClose() {
    timers.clearAll(this);
    this.checkRed = true;
  }

  private goToRed() {
    const index = (this.redColors[0] ?? 0) - LOWEST_COLOR;
    if (index >= 0 && index !== this.tabs.index) timers.frames(1, this, () => this.tabs.show(index), { key: 'red' });
  }
}

register({ FaBaoGongMingPanel });
