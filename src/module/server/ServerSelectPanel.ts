import { Global } from '../../core/Global';
import { Area, panel, register, rows } from '../../core/screen';
import { TabStrip } from '../../engine/controls/TabStrip';
import { ServerList } from './ServerList';
import { ServerListItem } from './ServerListItem';

const RECENT = 0;

/** Lets the player choose a server, among those he has played on or among all. */
export class ServerSelectPanel extends panel({
  scene: 'ui/panel/server/ServerSelectPanel.scene',
  res: ['ui/com/common.atlas', 'ui/com/server.atlas', 'ui/cn/server.atlas'],
  layer: 'top',
  mask: 0.7,
  dialog: true,
  controls: { tab: TabStrip, list: rows(ServerListItem), boxEmpty: Area, boxBusy: Area, boxWaiting: Area },
}) {
  /** Gets the chosen server. */
  callback: ((server: ServerList) => void) | undefined;

  protected override init() {
    const { tab, list, boxBusy, boxWaiting } = this.ui;
    tab.labels = '最近登录,推荐';
    tab.selectHandler = (index) => this.showServers(index);
    list.renderHandler = (cell, index) => this.showServer(cell as ServerListItem, index);
    boxBusy.visible = !Global.isCN;
    boxWaiting.visible = !Global.isCN;
  }

  protected override onShow() {
    ServerListItem.onSelect = (server) => this.choose(server);
    this.ui.tab.forceSelect(RECENT);
  }

  private showServers(tab: number) {
    const { list, boxEmpty } = this.ui;
    list.array = ServerList.getDatas(tab);
    list.scrollValue = 0;
    boxEmpty.visible = !list.array.length;
  }

  private showServer(row: ServerListItem, index: number) {
    const isRecent = this.ui.tab.selectedIndex === RECENT;
    row.setData(isRecent ? ServerListItem.TYPE2 : ServerListItem.TYPE1, this.ui.list.array[index] as ServerList);
  }

  private choose(server: ServerList) {
    this.close();
    this.callback?.(server);
  }
}

register({ ServerSelectPanel });
