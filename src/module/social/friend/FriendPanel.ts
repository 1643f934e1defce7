import { Countdown } from '../../../core/Countdown';
import { all, getLang, once, panel, panels, register, rows, several } from '../../../core/screen';
import { askFor } from '../../../core/ui/askAgain';
import { FloatTip } from '../../../core/ui/FloatTip';
import { PanelManager } from '../../../core/ui/PanelManager';
import { set } from '../../../engine/set';
import { TextInput } from '../../../engine/text/TextInput';
import { Button, CheckBox, Label, Node } from '../../../engine/ui';
import { answering } from '../../../net/answers';
import { MsgSender } from '../../../net/MsgSender';
import type { FriendData } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { showSkip } from '../../comp/contest/showSkip';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';
import { TabHost } from '../../comp/tabs/TabHost';
import { FriendRow } from './FriendRow';
import { Friends } from './Friends';
import { friendOrder } from './friendRules';
import { canShareHearts, extras, type FriendTab, friendTabs } from './friendTabs';

/** What the box says when it is ticked. */
const REFUSE = 0;
const ACCEPT = 1;

/** The player's friends, those who may become friends, those who want to, and those whom he has blocked. */
export class FriendPanel extends panel({
  scene: 'ui/panel/friend/FriendPanel.scene',
  res: ['ui/com/friend.atlas'],
  name: 'friendPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    tab: several(friendTabs.length, Tab),
    list: rows(FriendRow),
    input: TextInput,
    ckbRefuse: CheckBox,
    ...all(Label, 'txtCount', 'txtHeart', 'txtEmpty'),
    ...all(Node, 'boxEmpty', 'boxSearch', 'redHeart'),
    ...all(Button, 'btnQuick', 'btnZheng', 'btnDel', 'btnSearch', 'btnChange', 'btnAddAll'),
    ...all(Button, 'btnRefuseAll', 'btnAgreeAll', 'btnBack'),
  },
}) {
  private tabs!: TabHost<FriendTab>;
  private isTold = false;
  private readonly recruitTime = new Countdown(this, { show: (_line, left) => this.showRecruit(left) });

  GC_FRIEND_LIST() {
    // Asked for in the chat, which lies above it.
    if (answering()?.kind === 'asks' && this.isOpen && PanelManager.isTop(panels.ChatPanel)) this.comeForward();
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new TabHost(ui.tab, { rows: friendTabs, look: 'row', onSelect: (tab) => this.onTab(tab) });
    ui.list.renderHandler = (row: FriendRow, _index, friend: FriendData) => row.show(friend, this.tabs.row!.kind);
    ui.btnZheng.onClick = () => Friends.recruit();
    PanelLinks.bind(ui, { btnDel: () => panels.FriendDelPanel.open(), btnBack: () => this.close() });
    once(ui.btnQuick, () => MsgSender.CG_FRIEND_HEART_QUICK(), 'GC_FRIEND_LIST');
    once(ui.btnSearch, () => this.search(), 'GC_FRIEND_FIND');
    once(ui.btnChange, () => MsgSender.CG_FRIEND_RECOMMEND_LIST(), 'GC_FRIEND_RECOMMEND_LIST');
    once(ui.btnAddAll, () => MsgSender.CG_ADD_FRIEND_QUICK(), ['GC_ADD_FRIEND_QUICK', 'GC_FRIEND_ADD_OK']);
    once(ui.btnRefuseAll, () => MsgSender.CG_FRIEND_REFUSE_ALL(), 'GC_FRIEND_REQUEST_DEL');
    once(ui.btnAgreeAll, () => MsgSender.CG_FRIEND_AGREE_ALL(), 'GC_FRIEND_REQUEST_DEL');
    RedDots.bind(ui.redHeart, () => ui.btnQuick.visible && canShareHearts());
    this.redrawOn(() => Friends.version);
  }

  protected override onShow() {
    this.ui.input.text = '';
    // The answer that has opened the panel has brought them.
    this.isTold = Friends.friends.length > 0;
    this.tabs.show();
    this.isTold = false;
  }

  protected override draw() {
    const { ui, tabs } = this;
    const { kind, count, empty, shown, shownWithRows = [] } = tabs.row!;
    const { received, mostReceived, refuses, isFound, recruitEnd } = Friends.state;
    const people = Friends.list(kind);
    for (const extra of extras) {
      ui[extra].visible =
        people !== undefined && (shown.includes(extra) || (people.length > 0 && shownWithRows.includes(extra)));
    }
    this.showPeople(isFound ? (people ?? []) : [...(people ?? [])].sort(friendOrder));
    ui.boxEmpty.visible = people?.length === 0;
    ui.txtEmpty.text = empty();
    ui.txtCount.text = count?.() ?? '';
    ui.txtHeart.text = `${getLang('今日情义领取：')}${received}/${mostReceived}`;
    const send = (isOn: boolean) => MsgSender.CG_FRIEND_NO_REQUEST(isOn ? REFUSE : ACCEPT);
    showSkip(ui.ckbRefuse, { isOn: refuses, refusal: '', send, answer: 'GC_FRIEND_NO_REQUEST' });
    this.recruitTime.start(recruitEnd);
    tabs.draw();
  }

  private onTab({ kind, query }: FriendTab) {
    Friends.enter(kind);
    if (!this.isTold) askFor(this, query);
    this.ui.list.scrollValue = 0;
    this.redraw();
  }

  /** Other people begin at the top; the same ones stay where they are while something about them changes. */
  private showPeople(people: readonly FriendData[]) {
    const { list } = this.ui;
    const before = new Set((list.array as FriendData[]).map(({ roleBase }) => roleBase.uuid));
    list.array = people;
    if (!people.some(({ roleBase }) => before.has(roleBase.uuid))) list.scrollValue = 0;
  }

  private showRecruit(left: number) {
    const label = left > 0 ? getLang('{1}秒', [Math.ceil(left / 1000)]) : '征友';
    set(this.ui.btnZheng, { label, disabled: left > 0 });
  }

  private search() {
    const name = this.ui.input.text.trim();
    if (name) MsgSender.CG_FRIEND_FIND(name);
    else FloatTip.add('请输入名称');
  }
}

register({ FriendPanel });
