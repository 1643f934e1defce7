import { Area, getLang, panel, panels, register, rows, several } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import type { SubPanel } from '../../core/ui/BasePanel';
import { Button, Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { PanelLinks } from '../comp/PanelLinks';
import { TabHost } from '../comp/tabs/TabHost';
import { ShoulingBag, type Suit } from './gear';
import { ShoulingGrid1 } from './ShoulingGrid1';
import { SidewaysPanel } from './SidewaysPanel';

const NONE = -1;
const ALL_SUITS = '套装|全部';

/** The beast spirits' gear, and what can be made of it. Nothing leads here yet. */
export class ShoulingPanel extends panel(
  {
    scene: 'ui/panel/shouling/ShoulingPanel.scene',
    res: ['ui/cn/shouling.atlas', 'ui/com/hero.atlas'],
    name: 'shouling',
    full: true,
    loading: true,
    controls: {
      tab: several(2, Tab),
      boxPage: Area,
      list: rows(ShoulingGrid1),
      txtEmpty: Node,
      btnSuit: Button,
      btnDecompose: Button,
      btnClose: Button,
    },
  },
  SidewaysPanel,
) {
  private tabs!: TabHost;
  private nowTab = 0;
  private selected = NONE;
  /** The bag index of the one to select next. */
  private wanted = NONE;
  private suit: Suit | undefined;

  show(index = NONE) {
    this.wanted = index;
    this.open();
  }

  GC_SHOULING_CHANGE() {
    if (!this.inStage()) return;
    const { index } = this.selectedItem ?? {};
    this.fill();
    this.selected = this.items.findIndex((item) => item.index === index);
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new TabHost(ui.tab, {
      rows: [
        { label: '强化', page: () => panels.SlStrengthenPanel },
        { label: '洗炼', page: () => panels.SlRandomPanel },
      ],
      look: 'panel',
      room: ui.boxPage,
      openPage: (page) => this.openPage(page),
    });
    ui.list.renderHandler = (cell, place, item) =>
      (cell as ShoulingGrid1).setData(item as ItemData, place === this.selected);
    ui.list.mouseHandler = (kind, place) => kind === 'click' && this.select(place);
    PanelLinks.bind(ui, {
      btnClose: () => this.close(),
      btnSuit: () => panels.SlSuitPanel.show(this.suit?.id ?? 0),
      btnDecompose: PanelLinks.toPanel(PanelId.PANEL_ID_1033, '3'),
    });
  }

  protected override onShow() {
    panels.SlSuitPanel.onSuit = (suit) => this.takeSuit(suit);
    this.tabs.show(this.nowTab);
  }

  protected override draw() {
    const { ui, suit } = this;
    ui.list.refresh();
    ui.txtEmpty.visible = !this.items.length;
    ui.btnSuit.label = suit ? getLang('套装|{1}', [suit.suitName]) : ALL_SUITS;
  }

  protected override onClose() {
    this.tabs.close();
    this.nowTab = 0;
    this.selected = NONE;
    this.ui.list.scrollValue = 0;
  }

  private openPage(page: SubPanel) {
    this.suit = undefined;
    this.fill();
    this.selected = Math.max(0, this.selected);
    const wanted = this.items.findIndex(({ index }) => index === this.wanted);
    this.wanted = NONE;
    if (wanted >= 0) {
      this.selected = wanted;
      this.ui.list.scrollTo(wanted);
    }
    page.open(this.selectedItem);
    this.redraw();
  }

  private select(place: number) {
    this.selected = place;
    this.tabs.page?.open(this.selectedItem);
    this.redraw();
  }

  private takeSuit(suit: Suit | undefined) {
    this.suit = suit?.id === this.suit?.id ? undefined : suit;
    this.selected = NONE;
    this.fill();
    this.redraw();
  }

  private fill() {
    this.ui.list.array = ShoulingBag.getDatas();
  }

  private get items() {
    return this.ui.list.array as readonly ItemData[];
  }

  private get selectedItem(): ItemData | undefined {
    return this.items[this.selected];
  }
}

register({ ShoulingPanel });
