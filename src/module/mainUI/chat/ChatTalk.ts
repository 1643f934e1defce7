import { attach } from '../../../core/Attach';
import { getBitBool } from '../../../core/bits';
import { all, controlsIn, getLang, once, Picture, type Ui } from '../../../core/screen';
import { numberToChinese, toClockDate } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { ChatMsg, RoleBase } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { ChatStore } from './ChatStore';
import { cardBoxes, fillers } from './cardFillers';
import { actionOf } from './chatActions';
import { type CardPart, LEADING, layOutTalk, type TalkLayout } from './chatCards';

const cardParts = { ...cardBoxes, ...all(Node, 'imgPacket', 'btnFriend', 'imgRecruit') };
const cardNames = Object.keys(cardParts) as (keyof typeof cardParts)[];

export const talkControls = {
  head: RoleHead,
  ...all(Label, 'txtVip', 'txtName', 'txtTime', 'txtTitle'),
  txtMsg: HtmlText,
  imgBubble: Picture,
  ...all(Image, 'imgCorner0', 'imgCorner1'),
  ...cardParts,
};

const WITHOUT_VIP = 3;
const JUST_NOW = 60;
/** However long a name is, it stays in the row. */
const NAME_WIDTH = 290;
const OWN_VIP_END = 416;
/** Those that players can choose begin here, however many there are. */
const FIRST_BUBBLE = 16501;

/** When something was said. */
export function sentAt(seconds: number) {
  return Date.now() / 1000 - seconds < JUST_NOW ? getLang('刚刚') : toClockDate(seconds, 2);
}

/** What one player has said, with his head beside it: on the left for others, on the right for the player's own. */
export class ChatTalk {
  readonly ui: Ui<typeof talkControls>;

  constructor(
    private readonly box: Node,
    private readonly isOwn: boolean,
  ) {
    this.ui = controlsIn(box, talkControls);
    const { txtMsg, txtName, txtTitle } = this.ui;
    set(txtMsg, { raw: true, leading: LEADING, mouseEnabled: false });
    set(txtName, { raw: true, fit: true, width: NAME_WIDTH });
    set(txtTitle, { raw: true, fit: true });
  }

  /** Shows a record and returns how high that is. */
  show(record: ChatMsg) {
    const { ui, isOwn } = this;
    const layout = layOutTalk(record, isOwn);
    const { card, part, title, text, frame, kind } = layout;
    const isWorld = record.channel === ChatStore.CHAT_PUBLIC;
    this.showSender(record.roleBaseSend, record.vipLv, record.sendTime, isWorld ? record.svrName : '');
    this.showOnly(part);
    if (part) fillers[part]?.(ui[part], card!, isOwn);
    set(ui.txtMsg, text);
    set(ui.txtTitle, { ...title, text: getLang(title.text) });
    this.showFrame(frame);
    ui.imgBubble.visible =
      card !== null || kind === 'plain' || !(isOwn && record.isJson === ChatStore.CHAT_JSON_TYPE_1);
    if (kind === 'plain') this.showBubble(record.roleBaseSend.chatBubble, frame);
    this.onTap(actionOf(record, card));
    return layout.height;
  }

  /** The head, and in a line VIP level, name and title. */
  showSender(role: RoleBase, vipLv: number, time: number, server?: string) {
    const { head, txtVip, txtName, txtTime } = this.ui;
    head.data = role;
    const hasVip = vipLv > 0 && !getBitBool(role.systemSet, WITHOUT_VIP);
    txtVip.text = hasVip ? `[${getLang('仙班{1}级', [numberToChinese(vipLv)])}]` : '';
    txtName.text = server === undefined ? role.name : `${server} ${role.name}`;
    txtTime.text = sentAt(time);
    if (this.isOwn) {
      txtVip.x = OWN_VIP_END - txtVip.textWidth;
      txtName.x = txtVip.x - txtName.textWidth;
    } else {
      txtName.x = txtVip.x + txtVip.textWidth;
    }
    const x = this.isOwn ? txtName.x - 72 : txtName.x + txtName.textWidth + 70;
    attach(this.box, 'title', role.chenghaoIcon && { effect: role.chenghaoIcon, scale: 0.58, x, y: txtName.y + 8 });
  }

  showFrame({ skin, x, width, height }: TalkLayout['frame']) {
    const { imgBubble, imgCorner0, imgCorner1 } = this.ui;
    set(imgBubble, { skin, x, visible: true }).setSize(width, height);
    imgCorner0.visible = false;
    imgCorner1.visible = false;
  }

  showOnly(part?: CardPart | 'boxWish') {
    for (const name of cardNames) this.ui[name].visible = name === part;
  }

  /** A second tap in haste does nothing more. */
  onTap(act: (() => void) | undefined) {
    const { imgBubble } = this.ui;
    if (act) once(imgBubble, act);
    else imgBubble.onClick = undefined;
  }

  /** The bubble that the sender has chosen, with its ornaments. Those without one have the plain frame. */
  private showBubble(id: number, { x, width, height }: TalkLayout['frame']) {
    if (id < FIRST_BUBBLE) return;
    const { imgBubble, imgCorner0, imgCorner1 } = this.ui;
    const path = `res/image/com/chat/small/${id}`;
    imgBubble.skin = `${path}.png`;
    set(imgCorner0, { skin: `${path}_0.png`, visible: true, x: x - 8, y: imgBubble.y - 8 });
    set(imgCorner1, { skin: `${path}_1.png`, visible: true });
    imgCorner1.setAnchor(1).setPos(x + width + 8, imgBubble.y + height + 8);
  }
}
