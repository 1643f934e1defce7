import { controlsIn, rows, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ChatPrivateInfo } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { PrivateTalk } from './PrivateTalk';

const MOST_SHOWN = 99;

const cellControls = {
  head: RoleHead,
  txtName: Label,
  imgSelect: Image,
  imgAdd: Image,
  boxRed: Node,
  txtRed: Label,
};

/** Leads to the friends, of whom one can be written to. */
const ADD = null;
type Entry = ChatPrivateInfo | typeof ADD;

/** Those whom the player talks to in private. */
export class ChatFriendList extends widget({
  scene: 'ui/panel/mainUI/chat/ChatFriendList.scene',
  controls: { list: rows(cellControls) },
}) {
  setData(partners: readonly ChatPrivateInfo[]) {
    this.ui.list.array = [...partners, ADD] satisfies Entry[];
  }

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = (cell) => this.drawPartner(cell, cell.dataSource as Entry);
    list.mouseHandler = (kind, index) => kind === 'click' && this.choose(list.array[index] as Entry);
  }

  private choose(partner: Entry) {
    if (partner) PrivateTalk.choose(partner);
    else MsgSender.CG_FRIEND_LIST();
  }

  private drawPartner(cell: Node, partner: Entry) {
    const { head, txtName, imgSelect, imgAdd, boxRed, txtRed } = controlsIn(cell, cellControls);
    const { roleInfo, unReadCnt = 0 } = partner ?? {};
    head.isClick = false;
    head.mouseEnabled = false;
    head.data = roleInfo ?? null;
    head.visible = partner !== ADD;
    set(txtName, { raw: true, fit: true, text: roleInfo?.name ?? '' });
    imgAdd.visible = partner === ADD;
    imgSelect.visible = roleInfo?.uuid === PrivateTalk.curUUID;
    boxRed.visible = unReadCnt > 0;
    txtRed.text = unReadCnt > MOST_SHOWN ? `${MOST_SHOWN}+` : unReadCnt;
  }
}
