import { all, controlsIn, getLang, once, panels, seeFirst, widget } from '../../../core/screen';
import { toClockHMSBefore } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FriendData } from '../../../net/wire/records';
import { addFriend } from '../../comp/head/addFriend';
import { RoleHead } from '../../comp/role/RoleHead';
import { Friends } from './Friends';

type End = (box: Node, friend: FriendData, isChosen: boolean) => void;

const CAN = 1;
const DONE = 2;

const friendButtons = all(Button, 'btnTalk', 'btnSend', 'btnGet');
const requestButtons = all(Button, 'btnRefuse', 'btnAgree');

/** What the end of a row offers, by the kind of its list; the last one is for lists to choose from. */
const ends = {
  boxFriend(box, { roleBase: { uuid }, sendHeartState, getHeartState }) {
    const { btnTalk, btnSend, btnGet } = controlsIn(box, friendButtons);
    btnTalk.onClick = () => {
      MsgSender.CG_CHAT_HUIMIAN(uuid);
      panels.FriendPanel.close();
    };
    once(btnSend, () => MsgSender.CG_FRIEND_SEND_HEART(uuid), 'GC_FRIEND_LIST');
    once(btnGet, () => MsgSender.CG_FRIEND_GET_HEART(uuid), 'GC_FRIEND_LIST');
    btnSend.gray = sendHeartState === DONE;
    set(btnGet, { visible: getHeartState !== 0, gray: getHeartState === DONE });
  },
  boxSuggested(box, { roleBase: { uuid } }) {
    const { btnAdd, txtApplied } = controlsIn(box, { btnAdd: Button, txtApplied: Label });
    once(btnAdd, () => addFriend(uuid));
    const hasApplied = Friends.hasApplied(uuid);
    btnAdd.visible = !hasApplied;
    txtApplied.visible = hasApplied;
  },
  boxRequest(box, { roleBase: { uuid } }) {
    const { btnRefuse, btnAgree } = controlsIn(box, requestButtons);
    once(btnRefuse, () => MsgSender.CG_FRIEND_REFUSE(uuid), 'GC_FRIEND_REQUEST_DEL', box);
    once(btnAgree, () => MsgSender.CG_FRIEND_AGREE(uuid), 'GC_FRIEND_REQUEST_DEL', box);
  },
  boxBlocked(box, { roleBase: { uuid } }) {
    const { btnRemove } = controlsIn(box, { btnRemove: Button });
    once(btnRemove, () => MsgSender.CG_FRIEND_BLACK_DEL(uuid), 'GC_FRIEND_BLACK_DEL');
  },
  boxChoice(box, _friend, isChosen) {
    controlsIn(box, { imgChosen: Image }).imgChosen.visible = isChosen;
  },
} satisfies Record<string, End>;

type EndName = keyof typeof ends;
const endNames = Object.keys(ends) as EndName[];
export const CHOICE = endNames.indexOf('boxChoice');

/** Another player, and what can be done about him. */
export class FriendRow extends widget({
  scene: 'client/friend/FriendRow.scene',
  controls: {
    head: RoleHead,
    ...all(Label, 'txtName', 'txtPower', 'txtClan', 'txtOnline'),
    ...all(Node, ...endNames),
  },
  later: endNames,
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
    for (const text of [this.ui.txtName, this.ui.txtClan]) set(text, { raw: true, fit: true });
  }

  protected override draw() {
    const { ui, friend, kind } = this;
    if (!friend) return;
    const { roleBase: role, unionName, online, logoutSecond } = friend;
    ui.head.data = role;
    ui.txtName.text = role.name;
    ui.txtPower.text = getLang('战力：{1}', [role.zhandouli]);
    ui.txtClan.text = unionName;
    if (online === CAN) set(ui.txtOnline, { text: '在线', color: '#53847f' });
    else set(ui.txtOnline, { text: toClockHMSBefore(logoutSecond), color: '#8d8d8d' });
    const end = endNames[kind];
    for (const name of endNames) ui[name].visible = name === end;
    // Whoever has his answer leaves the list, and the next ones move up.
    seeFirst(ui[end], role.uuid);
    ends[end](ui[end], friend, this.isChosen);
  }
}
