import { getBitBool } from '../../../core/bits';
import { all, panel, register, several } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { staySilent } from '../../../core/ui/emptyLists';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionHongbaoEntry, UnionHongbaoTask } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { TabHost } from '../../comp/tabs/TabHost';
import { ClanWishes } from '../../mainUI/chat/ClanWishes';
import { drawPackets, Packets, packetControls } from './packets';
import { WishPage, wishControls } from './WishPage';

const [WISHES, PACKETS] = [0, 1];
const [GRAB, SEND] = [0, 1];

/** What the members of a clan do for each other: they fulfil wishes and share red packets. */
export class ClanFuLiPanel extends panel({
  scene: 'ui/panel/clan/clanFuli/ClanFuLiPanel.scene',
  res: ['ui/com/clanFuli.atlas', 'ui/cn/clanFuli.atlas'],
  name: 'clanFuLiPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    ...wishControls,
    ...packetControls,
    ...all(several(2, Tab), 'tab', 'tabPackets'),
    ...all(Node, 'boxWishes', 'boxPackets'),
    btnBack: Button,
  },
}) {
  private reds = 0;
  private packetReds = 0;
  /** What the last answer was about. */
  private tab = WISHES;
  private packetTab = GRAB;
  private tabs!: TabHost;
  private packetTabs!: TabHost;
  private wishes!: WishPage;
  private readonly packets = new Packets();

  override open() {
    MsgSender.CG_UNION_WISH_QUERY(1);
  }

  GC_UNION_WISH_QUERY() {
    this.tab = WISHES;
  }

  /** The wishes themselves follow their store. */
  GC_UNION_WISH_DONATE() {}

  GC_UNION_FULI_RED(flags: number) {
    this.reds = flags;
  }

  GC_UNION_HONGBAO_REDFLAG(flags: number) {
    this.packetReds = flags;
  }

  GC_UNION_HONGBAO_QUERY_GET(grabs: readonly UnionHongbaoEntry[], now: number, most: number, jade: number) {
    this.turnTo(GRAB);
    this.packets.setGrabs(grabs, now, most, jade);
  }

  GC_UNION_HONGBAO_QUERY_SEND(tasks: readonly UnionHongbaoTask[], sent: readonly UnionHongbaoTask[]) {
    this.turnTo(SEND);
    this.packets.setTasks(tasks, sent);
  }

  protected override init() {
    const { ui } = this;
    this.wishes = new WishPage(ui);
    const red = (flags: () => number, bit: number) => () => getBitBool(flags(), bit);
    const [main, own] = [() => this.reds, () => this.packetReds];
    this.tabs = new TabHost(ui.tab, {
      look: 'row',
      rows: [
        { label: '祈愿', red: red(main, 0), ask: () => MsgSender.CG_UNION_WISH_QUERY(1) },
        { label: '红包', red: red(main, 1), ask: () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1014, '') },
      ],
    });
    this.packetTabs = new TabHost(ui.tabPackets, {
      look: 'strip',
      rows: [
        { label: '抢红包', red: red(own, 0), ask: () => MsgSender.CG_UNION_HONGBAO_QUERY(GRAB) },
        { label: '发红包', red: red(own, 1), ask: () => MsgSender.CG_UNION_HONGBAO_QUERY(SEND) },
      ],
    });
    for (const list of [ui.listWish, ui.listGrab]) staySilent(list);
    ui.btnBack.onClick = () => this.close();
    this.redrawOn(() => ClanWishes.version);
  }

  protected override onShow() {
    for (const list of [this.ui.listWish, this.ui.listGrab, this.ui.listSend]) list.scrollValue = 0;
    MsgSender.CG_UNION_FULI_RED();
  }

  protected override draw() {
    const { ui, tabs, packetTabs, tab, packetTab } = this;
    if (tabs.index !== tab) tabs.show(tab);
    if (packetTabs.index !== packetTab) packetTabs.show(packetTab);
    tabs.draw();
    packetTabs.draw();
    ui.boxWishes.visible = tab === WISHES;
    ui.boxPackets.visible = tab === PACKETS;
    if (tab === WISHES) this.wishes.draw();
    else drawPackets(ui, this.packets, packetTab === SEND);
  }

  private turnTo(packetTab: number) {
    this.tab = PACKETS;
    this.packetTab = packetTab;
  }
}

register({ ClanFuLiPanel });
