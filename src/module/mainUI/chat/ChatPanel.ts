import { Global } from '../../../core/Global';
import { Area, all, controlsIn, panel, panels, register, several } from '../../../core/screen';
import { askFor } from '../../../core/ui/askAgain';
import { noteEmpty } from '../../../core/ui/emptyLists';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BlackList } from '../../../data/BlackList';
import { RowList } from '../../../engine/controls/RowList';
import { frame } from '../../../engine/frame';
import { set } from '../../../engine/set';
import { TextInput } from '../../../engine/text/TextInput';
import { tween } from '../../../engine/tweens';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, UnionWishInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { TabHost } from '../../comp/tabs/TabHost';
import { ChatFriendList } from './ChatFriendList';
import { ChatInput } from './ChatInput';
import { type ChatEntry, type ChatItem, chatRows } from './ChatItem';
import { ChatStore } from './ChatStore';
import { ClanWishes } from './ClanWishes';
import type { ChatRecord } from './chatMarkup';
import { type ChatTab, chatTabs } from './chatTabs';
import { endPreview, previewEffect } from './effectPreview';
import { PrivateTalk } from './PrivateTalk';
import { ShareBox, shareControls } from './ShareBox';
import { WishBar } from './WishBar';

const { CHAT_CLAN, CHAT_PRIVATE, CHAT_JSON_TYPE_1, CHAT_JSON_TYPE_5 } = ChatStore;

const WORLD_TAB = 1;
const LIST_HEIGHT = 800;
/** Above the clan's wishes. */
const CLAN_LIST_HEIGHT = 666;
const HERO = 1;
/** The server has asked for no tab. */
const NONE = -1;

const badgeControls = { txtRed: Label };

/** Everything that is said, and the line to answer it. */
export class ChatPanel extends panel({
  scene: 'ui/panel/mainUI/chat/ChatPanel.scene',
  res: ['ui/com/chat.atlas', 'ui/cn/emoji.atlas', 'ui/cn/chat.atlas', 'ui/panel/mainUI/chat/ChatItem.prefab'],
  name: 'chatPanel',
  mask: 0.1,
  dialog: true,
  controls: {
    tab: several(chatTabs.length, Tab, badgeControls),
    imgTab: Image,
    boxList: Area,
    friendList: ChatFriendList,
    wishBar: WishBar,
    txtSilent: Label,
    boxInput: Node,
    input: TextInput,
    ...all(Button, 'btnSend', 'btnEmoji'),
    ...shareControls,
  },
}) {
  private tabs!: TabHost<ChatTab>;
  private list!: RowList<ChatEntry>;
  private line!: ChatInput;
  private share!: ShareBox;
  private asked = NONE;

  /** What is in view, from top to bottom. */
  get lines() {
    return this.list.cells as readonly ChatItem[];
  }

  get unRedSLCnt() {
    return PrivateTalk.unread;
  }

  /** The server tells which tab a talk that the player begins belongs to. */
  GC_CHAT_QUERY(type: number, isOpen: number) {
    if (this.isToldAgain) return;
    this.asked = isOpen ? type : NONE;
    if (!this.inStage()) return;
    this.comeForward();
    this.tabs.show(this.askedTab);
  }

  GC_UNION_WISH_QUERY(
    donateCnt: number,
    donateCost: ItemData,
    curCnt: number,
    maxCnt: number,
    wishItems: ItemData[],
    notices: UnionWishInfo[],
  ) {
    ClanWishes.set({ donateCnt, donateCost, curCnt, maxCnt, wishItems, notices, isKnown: true, given: [] });
    this.redraw();
  }

  GC_UNION_WISH_MSG_ADD() {
    if (this.inStage() && this.tabs.row?.channel === CHAT_CLAN) MsgSender.CG_UNION_WISH_QUERY(0);
    else this.redraw();
  }

  // What the keyboard does, see `chatKeys`

  inputFocus() {
    return this.inStage() && this.ui.input.focus;
  }

  focus() {
    if (this.inStage()) this.ui.input.focus = true;
  }

  getInput() {
    return this.inStage() ? this.ui.input.text : '';
  }

  onSend() {
    if (this.inStage()) this.line.send();
  }

  onKeyDown(step: number) {
    if (this.inStage()) this.line.recall(step);
  }

  showFx() {
    if (this.inStage()) previewEffect(this.ui.input.text);
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new TabHost(ui.tab, { rows: chatTabs, look: 'text', onSelect: (tab, index) => this.onTab(tab, index) });
    this.list = new RowList(chatRows);
    set(ui.boxList.addChild(this.list), { left: 0, right: 0, top: 0, bottom: 0, followsEnd: true });
    const place = () => `${this.tabs.row?.channel} ${PrivateTalk.curUUID}`;
    this.line = new ChatInput(ui, () => this.address(), place);
    ui.input.keepsFocus = Global.debugKey;
    this.share = new ShareBox(ui, (heroUuid) => this.showHero(heroUuid));
    this.line.onFaces = () => this.share.open(this.tabs.row?.channel !== CHAT_PRIVATE);
    this.redrawOn(() => ChatStore.version + PrivateTalk.version + ClanWishes.version + BlackList.version);
  }

  /** The number of a tab or, below 0, the world, to which the player wants to say something at once. */
  protected override onShow() {
    const [tab = 0] = (this.args ?? []) as number[];
    this.line.clear();
    ChatStore.on(this, this.hear);
    const wanted = tab < 0 ? WORLD_TAB : tab || this.askedTab;
    const reason = chatTabs[wanted]?.lock?.();
    if (reason) FloatTip.add(reason);
    this.tabs.show(reason ? WORLD_TAB : wanted);
    // A field of the page's own costs slow phones a frame: not the one that shows the chat.
    if (tab < 0) frame.post(() => this.focus());
  }

  protected override draw() {
    const { ui, tabs, list } = this;
    const { channel, entries } = tabs.row!;
    const isPrivate = channel === CHAT_PRIVATE;
    if (isPrivate && BlackList.has(PrivateTalk.curUUID)) PrivateTalk.refresh();
    const hasWishes = channel === CHAT_CLAN && ClanWishes.isKnown;
    this.markRead();
    list.entries = entries();
    noteEmpty(list, !list.entries.length);
    ui.boxList.height = hasWishes ? CLAN_LIST_HEIGHT : LIST_HEIGHT;
    ui.wishBar.visible = hasWishes;
    if (hasWishes) ui.wishBar.redraw();
    ui.friendList.visible = isPrivate && PrivateTalk.partners !== undefined;
    if (isPrivate) ui.friendList.setData(PrivateTalk.partners ?? []);
    tabs.draw();
    ui.tab.tabs.forEach((button, index) => {
      controlsIn(button, badgeControls).txtRed.text = Number(chatTabs[index]?.red?.() ?? 0);
    });
  }

  protected override onClose() {
    ChatStore.off(this, this.hear);
    this.markRead();
    PrivateTalk.leave();
    this.tabs.close();
    this.asked = NONE;
    endPreview();
    panels.TiangongPanel.refreshRed(ChatStore.redCnt);
    PrivateTalk.count();
  }

  /** What the player looks at is read. Of his private talks that is only the open one. */
  private markRead() {
    const { channel } = this.tabs.row!;
    if (channel !== CHAT_PRIVATE) ChatStore.unread[channel] = 0;
  }

  private get askedTab() {
    return Math.max(0, this.asked - 1);
  }

  private onTab(tab: ChatTab, index: number) {
    const { imgTab, txtSilent, boxInput, tab: bar } = this.ui;
    this.line.showFaces(false);
    txtSilent.visible = tab.isSilent ?? false;
    boxInput.visible = !tab.isSilent;
    if (tab.channel !== CHAT_PRIVATE) PrivateTalk.leave();
    if (tab.enter) askFor(this, tab.enter);
    this.list.toEnd();
    tween(imgTab, { y: bar.owner.y + bar.tabs[index].y }, 200, { ease: 'quadInOut', replace: true });
    this.redraw();
  }

  /** Whom the player's text goes to. Who talks to nobody yet is led to his friends, as by an empty list of partners. */
  private address() {
    const { channel, isSilent } = this.tabs.row!;
    const { curUUID, partners } = PrivateTalk;
    if (channel !== CHAT_PRIVATE) return isSilent ? undefined : (text: string) => MsgSender.CG_CHAT(channel, text);
    if (curUUID) return (text: string) => MsgSender.CG_CHAT_PRIVATE(curUUID, text);
    if (partners) MsgSender.CG_FRIEND_LIST();
    return undefined;
  }

  private showHero(heroUuid: string) {
    this.line.showFaces(false);
    MsgSender.CG_CHAT_SHARE(this.tabs.row!.channel, HERO, heroUuid);
  }

  /** Something to look at has come. */
  private hear({ isJson }: ChatRecord) {
    if (isJson === CHAT_JSON_TYPE_1 || isJson === CHAT_JSON_TYPE_5) this.line.showFaces(false);
  }
}

register({ ChatPanel });
