import { setBarWidth } from '../../../core/display/bar';
import { getLang } from '../../../core/LangManager';
import { once } from '../../../core/once';
import { widget } from '../../../core/widget';
import { RoleData } from '../../../data/RoleData';
import type { Rows } from '../../../engine/controls/RowList';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import { MsgSender } from '../../../net/MsgSender';
import { type ChatMsg, PaomaMsg, UnionWishInfo } from '../../../net/wire/records';
import { openPlayerCard } from '../../comp/head/openPlayerCard';
import { ChatStore } from './ChatStore';
import { ChatTalk } from './ChatTalk';
import { assistWish } from './ClanWishes';
import { openLinked } from './chatActions';
import { heightOfLine, LEADING, layOutTalk } from './chatCards';
import { cardOf, getMsg, getRealContent } from './chatMarkup';

/** All that the chat shows. */
export type ChatEntry = ChatMsg | PaomaMsg | UnionWishInfo;

const LEAST_HEIGHT = 80;
const NOTICE_ROOM = 40;
const BROADCAST_ROOM = 20;
const WISH_FRAME = { skin: 'ui/com/chat/b_frame_bzdi.png', width: 409, height: 148 };
const WISH_HEIGHT = WISH_FRAME.height + 80;
const WISH_BAR = 180;
/** Tells the server which screen asks. */
const HERE = 0;

const isNotice = (entry: ChatMsg) => entry.isJson === ChatStore.CHAT_JSON_TYPE_6;
const isOwn = ({ roleBaseSend }: ChatMsg | UnionWishInfo) => roleBaseSend.uuid === RoleData.data?.uuid;

/** One entry of the chat: what a player says or wishes for, or a line of the system. */
export class ChatItem extends widget({
  scene: 'ui/panel/mainUI/chat/ChatItem.prefab',
  controls: { type0: Node, txtLabel: Label, txtLine: HtmlText, type1: Node, type2: Node },
}) {
  static readonly WIDTH = 520;

  /** How high the entry is. */
  contextHeight = 0;
  private entry: ChatEntry | undefined;
  private talks!: readonly ChatTalk[];

  /** The height that an entry will have. */
  static heightOf(entry: ChatEntry) {
    if (entry instanceof UnionWishInfo) return WISH_HEIGHT;
    if (entry instanceof PaomaMsg) return Math.max(heightOfLine(getRealContent(entry)) + BROADCAST_ROOM, LEAST_HEIGHT);
    if (isNotice(entry)) return Math.max(heightOfLine(getMsg(entry)) + NOTICE_ROOM, LEAST_HEIGHT);
    return layOutTalk(entry, isOwn(entry)).height;
  }

  get data() {
    return this.entry;
  }
  set data(entry: ChatEntry | undefined) {
    this.entry = entry;
    this.redraw();
  }

  protected override init() {
    const { type1, type2, txtLine } = this.ui;
    set(txtLine, { raw: true, width: 430, fontSize: 22, color: '#5f5c56', leading: LEADING });
    this.talks = [new ChatTalk(type1, false), new ChatTalk(type2, true)];
  }

  protected override draw() {
    const { entry } = this;
    if (!entry) return;
    if (entry instanceof PaomaMsg) this.showBroadcast(entry);
    else if (entry instanceof UnionWishInfo) this.showWish(entry);
    else if (isNotice(entry)) this.showNotice(entry);
    else this.contextHeight = this.talkOf(entry).show(entry);
    this.setSize(ChatItem.WIDTH, this.contextHeight);
  }

  /** The layout on the sender's side; the others hide. */
  private talkOf(entry: ChatMsg | UnionWishInfo) {
    const side = isOwn(entry) ? 2 : 1;
    this.showLayout(side);
    return this.talks[side - 1];
  }

  private showLayout(shown: 0 | 1 | 2) {
    const { type0, type1, type2 } = this.ui;
    [type0, type1, type2].forEach((layout, index) => {
      layout.visible = index === shown;
    });
  }

  private showLine(label: string, html: string, room: number) {
    const { type0, txtLabel, txtLine } = this.ui;
    this.showLayout(0);
    txtLabel.text = label;
    txtLine.html = html;
    this.contextHeight = Math.max(txtLine.contentHeight + room, LEAST_HEIGHT);
    type0.setSize(ChatItem.WIDTH, this.contextHeight);
    type0.onClick = undefined;
    txtLine.onClick = undefined;
  }

  private showNotice(record: ChatMsg) {
    this.showLine(ChatStore.sysHead[1], getMsg(record), NOTICE_ROOM);
    once(this.ui.txtLine, () => openPlayerCard(record.roleBaseSend));
  }

  private showBroadcast(record: PaomaMsg) {
    this.showLine(ChatStore.sysHead[record.subType] ?? '', getRealContent(record), BROADCAST_ROOM);
    const card = cardOf(record);
    if (card?.panelID) once(this.ui.type0, () => openLinked(card.panelID, card.panelParam));
  }

  private showWish(wish: UnionWishInfo) {
    const { roleBaseSend, vipLv, time, wishItems, curCnt, maxCnt } = wish;
    const talk = this.talkOf(wish);
    const { txtMsg, txtTitle, grids, imgBar, txtWish, btnWish } = talk.ui;
    talk.showSender(roleBaseSend, vipLv, time);
    talk.showOnly('boxWish');
    txtMsg.html = '';
    set(txtTitle, { text: getLang('大神们 帮帮我~ '), x: isOwn(wish) ? 73 : 169, y: 78 });
    talk.showFrame({ ...WISH_FRAME, x: isOwn(wish) ? 2 : 99 });
    talk.onTap(() => MsgSender.CG_UNION_WISH_QUERY(1));
    grids.data = wishItems;
    setBarWidth(imgBar, (WISH_BAR * curCnt) / maxCnt);
    txtWish.text = `${curCnt}/${maxCnt}`;
    set(btnWish, { visible: !isOwn(wish), label: '援助', disabled: curCnt >= maxCnt });
    once(btnWish, () => assistWish(roleBaseSend.uuid, btnWish, HERE), 'GC_UNION_WISH_DONATE');
    this.contextHeight = WISH_HEIGHT;
  }
}

/** The rows of a list of them. */
export const chatRows: Rows<ChatEntry> = {
  make: () => new ChatItem(),
  heightOf: ChatItem.heightOf,
  show: (row, entry) => set(row as ChatItem, { data: entry }),
};
