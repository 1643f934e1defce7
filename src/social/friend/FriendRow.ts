import { getLang } from '../../core/LangManager';
import { once } from '../../core/once';
import { panels } from '../../core/panel';
import { toClockHMSBefore } from '../../core/text';
import { all } from '../../core/ui/controls';
import { widget } from '../../core/widget';
import { Button } from '../../engine/controls/Button';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { RoleHead } from '../../module/comp/role/RoleHead';
import { MsgSender } from '../../net/MsgSender';
import type { FriendData } from '../../net/wire/records';
import { Friends } from './Friends';

/** What the end of a row offers, by the kind of its list; the last one is for lists to choose from. */
const ends = ['boxFriend', 'boxSuggested', 'boxRequest', 'boxBlocked', 'boxChoice'] as const;
export const CHOICE = 4;

const CAN = 1;
const DONE = 2;

/** Another player, and what can be done about him. */
export class FriendRow extends widget({
  scene: 'client/friend/FriendRow.scene',
  controls: {
    head: RoleHead,
    ...all(Label, 'txtName', 'txtPower', 'txtClan', 'txtOnline', 'txtApplied'),
    ...all(Node, ...ends, 'imgChosen'),
    ...all(Button, 'btnTalk', 'btnSend', 'btnGet', 'btnAdd', 'btnRefuse', 'btnAgree', 'btnRemove'),
  },
}) {
  private friend: FriendData | undefined;
  private kind = 0;
  private isChosen = false;

  show(friend: FriendData, kind: number, isChosen = false) {
    this.friend = friend;
    this.kind = kind;
    this.isChosen = isChosen;
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    for (const text of [ui.txtName, ui.txtClan]) set(text, { raw: true, fit: true });
    const sending = (send: (uuid: string) => void) => () => this.friend && send(this.friend.roleBase.uuid);
    ui.btnTalk.onClick = sending((uuid) => {
      MsgSender.CG_CHAT_HUIMIAN(uuid);
      panels.FriendPanel.close();
    });
    once(ui.btnSend, sending(MsgSender.CG_FRIEND_SEND_HEART), 'GC_FRIEND_LIST');
    once(ui.btnGet, sending(MsgSender.CG_FRIEND_GET_HEART), 'GC_FRIEND_LIST');
    once(ui.btnAdd, sending(MsgSender.CG_FRIEND_ADD), ['GC_FRIEND_ADD_OK', 'GC_FRIEND_ADD_FAIL']);
    once(ui.btnRefuse, sending(MsgSender.CG_FRIEND_REFUSE), 'GC_FRIEND_REQUEST_DEL');
    once(ui.btnAgree, sending(MsgSender.CG_FRIEND_AGREE), 'GC_FRIEND_REQUEST_DEL');
    once(ui.btnRemove, sending(MsgSender.CG_FRIEND_BLACK_DEL), 'GC_FRIEND_BLACK_DEL');
  }

  protected override draw() {
    const { ui, friend, kind } = this;
    if (!friend) return;
    const { roleBase: role, unionName, online, logoutSecond, sendHeartState, getHeartState } = friend;
    ui.head.data = role;
    ui.txtName.text = role.name;
    ui.txtPower.text = getLang('战力：{1}', [role.zhandouli]);
    ui.txtClan.text = unionName;
    if (online === CAN) set(ui.txtOnline, { text: '在线', color: '#53847f' });
    else set(ui.txtOnline, { text: toClockHMSBefore(logoutSecond), color: '#8d8d8d' });
    ends.forEach((end, index) => {
      ui[end].visible = index === kind;
    });
    ui.btnSend.gray = sendHeartState === DONE;
    set(ui.btnGet, { visible: getHeartState !== 0, gray: getHeartState === DONE });
    const hasApplied = Friends.hasApplied(role.uuid);
    ui.btnAdd.visible = !hasApplied;
    ui.txtApplied.visible = hasApplied;
    ui.imgChosen.visible = this.isChosen;
  }
}
