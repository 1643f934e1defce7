import { all, controlsIn, getLang, once, widget } from '../../../core/screen';
import { RoleData } from '../../../data/RoleData';
import type { Rows } from '../../../engine/controls/RowList';
import { set } from '../../../engine/set';
import { HtmlText, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { type ChatMsg, PaomaMsg, UnionWishInfo } from '../../../net/wire/records';
import { openPlayerCard } from '../../comp/head/openPlayerCard';
import { ChatStore } from './ChatStore';
import { ChatTalk, talkControls } from './ChatTalk';
import { cardBoxes, fillWish } from './cardFillers';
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

const lineControls = { txtLabel: Label, txtLine: HtmlText };
/** A line of the system, what others say, and what the player says. A row shows one of them. */
const layouts = {
  type0: lineControls,
  ...all(talkControls, 'type1', 'type2'),
};
const layoutNames = Object.keys(layouts) as (keyof typeof layouts)[];

const isNotice = (entry: ChatMsg) => entry.isJson === ChatStore.CHAT_JSON_TYPE_6;
const isOwn = ({ roleBaseSend }: ChatMsg | UnionWishInfo) => roleBaseSend.uuid === RoleData.data?.uuid;

/** One entry of the chat: what a player says or wishes for, or a line of the system. */
export class ChatItem extends widget({
  scene: 'ui/panel/mainUI/chat/ChatItem.prefab',
  controls: layouts,
  later: [...layoutNames, ...Object.keys(cardBoxes)],
}) {
  static readonly WIDTH = 520;

  /** How high the entry is. */
  contextHeight = 0;
  private entry: ChatEntry | undefined;
  private readonly talks: { type1?: ChatTalk; type2?: ChatTalk } = {};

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

  protected override draw() {
    const { entry } = this;
    if (!entry) return;
    if (entry instanceof PaomaMsg) this.showBroadcast(entry);
    else if (entry instanceof UnionWishInfo) this.showWish(entry);
    else if (isNotice(entry)) this.showNotice(entry);
    else this.contextHeight = this.talkOf(entry).show(entry);
    this.setSize(ChatItem.WIDTH, this.contextHeight);
  }

  /** Of the three layouts it shows this one. */
  private showLayout(shown: keyof typeof layouts) {
    for (const name of layoutNames) this.ui[name].visible = name === shown;
    return this.ui[shown];
  }

  private talkOf(entry: ChatMsg | UnionWishInfo) {
    const side = isOwn(entry) ? 'type2' : 'type1';
    const layout = this.showLayout(side);
    this.talks[side] ??= new ChatTalk(layout, isOwn(entry));
    return this.talks[side];
  }

  private showLine(label: string, html: string, room: number) {
    const layout = this.showLayout('type0');
    const { txtLabel, txtLine } = controlsIn(layout, lineControls);
    txtLabel.text = label;
    set(txtLine, { raw: true, width: 430, fontSize: 22, color: '#5f5c56', leading: LEADING, html, onClick: undefined });
    this.contextHeight = Math.max(txtLine.contentHeight + room, LEAST_HEIGHT);
    set(layout, { onClick: undefined }).setSize(ChatItem.WIDTH, this.contextHeight);
    return { layout, txtLine };
  }

  private showNotice(record: ChatMsg) {
    const { txtLine } = this.showLine(ChatStore.sysHead[1], getMsg(record), NOTICE_ROOM);
    once(txtLine, () => openPlayerCard(record.roleBaseSend));
  }

  private showBroadcast(record: PaomaMsg) {
    const { layout } = this.showLine(ChatStore.sysHead[record.subType] ?? '', getRealContent(record), BROADCAST_ROOM);
    const card = cardOf(record);
    if (card?.panelID) once(layout, () => openLinked(card.panelID, card.panelParam));
  }

  private showWish(wish: UnionWishInfo) {
    const talk = this.talkOf(wish);
    const { txtMsg, txtTitle, boxWish } = talk.ui;
    talk.showSender(wish.roleBaseSend, wish.vipLv, wish.time);
    talk.showOnly('boxWish');
    txtMsg.html = '';
    set(txtTitle, { text: getLang('大神们 帮帮我~ '), x: isOwn(wish) ? 73 : 169, y: 78 });
    talk.showFrame({ ...WISH_FRAME, x: isOwn(wish) ? 2 : 99 });
    talk.onTap(() => MsgSender.CG_UNION_WISH_QUERY(1));
    fillWish(boxWish, wish, isOwn(wish));
    this.contextHeight = WISH_HEIGHT;
  }
}

/** The rows of a list of them. */
export const chatRows: Rows<ChatEntry> = {
  make: () => new ChatItem(),
  heightOf: ChatItem.heightOf,
  show: (row, entry) => set(row as ChatItem, { data: entry }),
};
