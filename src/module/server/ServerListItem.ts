import { urlHead } from '../../core/Skins';
import { getLang, Picture, widget } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { Label } from '../../engine/ui';
import { ServerList } from './ServerList';

/** A server in the picker, with the player's role there if he has played on it lately. */
export class ServerListItem extends widget({
  scene: 'ui/panel/server/ServerListItem.scene',
  controls: { imgStatus: Picture, txtName: Label, imgHead: Picture, txtLv: Label },
}) {
  /** Of all servers, and of those played on lately. */
  static readonly TYPE1 = 0;
  static readonly TYPE2 = 1;

  /** Gets the server that the player takes. */
  static onSelect: ((server: ServerList) => void) | undefined;

  private type = ServerListItem.TYPE1;
  private server: ServerList | undefined;

  setData(type: number, server: ServerList) {
    this.type = type;
    this.server = server;
    this.redraw();
  }

  protected override init() {
    this.ui.txtName.fit = true;
    this.onClick = () => this.choose();
  }

  protected override draw() {
    const { imgStatus, txtName, imgHead, txtLv } = this.ui;
    const { server } = this;
    if (!server) return;
    const hasRole = this.type === ServerListItem.TYPE2 && server.roleLv > 0;
    imgStatus.skin = ServerList.getIcon(server.status);
    txtName.text = server.serverName;
    imgHead.visible = hasRole;
    imgHead.skin = hasRole ? urlHead(server.roleHead) : '';
    txtLv.visible = hasRole;
    txtLv.text = getLang('{1}级', [server.roleLv]);
  }

  private choose() {
    const { server } = this;
    if (!server) return;
    if (server.status === ServerList.STATUS4) FloatTip.add(server.openSeverTip || '暂未开启');
    else if (!server.isOpen) FloatTip.add('服务器维护中，请稍后再试');
    else ServerListItem.onSelect?.(server);
  }
}
