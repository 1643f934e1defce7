import { panel, panels, register } from '../../core/panel';
import { PanelId } from '../../core/tables/PanelId';
import { Button } from '../../engine/controls/Button';
import { Node } from '../../engine/node';
import { MsgSender } from '../../net/MsgSender';
import type { YunyingTabInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import type { HubPage } from '../comp/tabs/HubPage';
import { TabHost } from '../comp/tabs/TabHost';

const pages: Record<number, () => HubPage> = {
  [PanelId.PANEL_ID_2106]: () => panels.DailyTaskPanel,
  [PanelId.PANEL_ID_2107]: () => panels.DailyTaskPanel,
  [PanelId.PANEL_ID_1024]: () => panels.BiographyPanel,
};

/** The hub of the tasks: the server lists its tabs, and answers for their pages. */
export class DailyTaskMainPanel extends panel({
  scene: 'ui/panel/dailyTask/DailyTaskMainPanel.scene',
  full: true,
  loading: true,
  ask: () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2900, ''),
  controls: { tab: Tab, box: Node, btnBack: Button },
}) {
  private list: readonly YunyingTabInfo[] = [];
  private firstPage = 0;
  private tabs!: TabHost;

  /** An open hub turns to the page that is asked for. */
  override open(list: readonly YunyingTabInfo[], firstPage: number) {
    const show = () => {
      Object.assign(this, { list, firstPage });
      super.open();
    };
    if (!this.isOpen) return this.answered(show);
    show();
    this.comeForward();
  }

  refreshData(tab: YunyingTabInfo) {
    this.list = this.list.map((known) => (known.id === tab.id ? tab : known));
    this.redraw();
  }

  override onRefresh() {
    this.tabs.onRefresh();
  }

  /** The answer may have got lost with the connection. */
  override onReconnect() {
    this.tabs.show(this.tabs.index);
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override init() {
    const { tab, box, btnBack } = this.ui;
    box.mouseThrough = true;
    btnBack.onClick = () => this.close();
    const openPage = (page: HubPage) => page.comeTo(this, this.list[this.tabs.index]);
    this.tabs = new TabHost(tab, { rows: [], look: 'row', room: box, openPage });
  }

  protected override onShow() {
    this.tabs.rows = this.list.map((_, index) => ({
      label: () => this.list[index].name,
      red: () => this.list[index].red > 0,
      lock: () => (this.list[index].panelID in pages ? undefined : '暂未开启'),
      page: () => pages[this.list[index].panelID](),
    }));
    const index = this.list.findIndex(({ panelID }) => panelID === this.firstPage);
    this.tabs.show(Math.max(index, 0));
  }

  protected override draw() {
    this.tabs.draw();
  }

  protected override onClose() {
    this.tabs.close();
    this.list = [];
  }
}

register({ DailyTaskMainPanel });

declare module '../../core/panel' {
  interface Panels {
    DailyTaskMainPanel: DailyTaskMainPanel;
  }
}
