import { getBitBool } from '../../core/bits';
import { setBarWidth } from '../../core/display/bar';
import { enter } from '../../core/Entrance';
import { Area, once, panel, panels, register, rows, several } from '../../core/screen';
import { HelpType } from '../../core/tables/HelpType';
import { PanelId } from '../../core/tables/PanelId';
import { SubPanel } from '../../core/ui/BasePanel';
import { BagModel } from '../../data/BagModel';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { FabaoInfo, FabaoListEntry, FabaoMainInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { PanelLinks } from '../comp/PanelLinks';
import { RedDots } from '../comp/RedDots';
import { FigureView } from '../comp/role/FigureView';
import { TabHost } from '../comp/tabs/TabHost';
import { TreasureCard } from './TreasureCard';
import { COLOR_TABS, calls, LOWEST_COLOR, ofColor, stateOf } from './treasureRules';
import { pairParts, showPairs } from './treasureView';

const FIGURE = 20111;
const BAR_WIDTH = 450;
/** In this many steps the cards come in, from left to right. */
const WAVE = 7;

const BOOK_RED = 1;
const RESONANCE_RED = 2;

const LEVELS = 0;
const TOTALS = 1;

/** All treasures that there are, by quality, and what the player gains from having them. */
export class FaBaoLoftPanel extends panel(
  {
    scene: 'ui/panel/fabao/FaBaoLoftPanel.scene',
    res: ['ui/com/fabao.atlas'],
    name: 'fabaoLoft',
    controls: {
      figure: FigureView,
      btnLv: Area,
      txtLv: Label,
      imgBar: Image,
      txtBar: Label,
      attrs: rows(pairParts),
      btnAttr: Area,
      btnUp: Button,
      redUp: Node,
      btnGongMing: Area,
      redGongMing: Node,
      btnRule: Button,
      tab: several(COLOR_TABS.length, Tab),
      list: rows(TreasureCard),
    },
  },
  SubPanel,
) {
  private list: readonly FabaoListEntry[] = [];
  private redList: readonly number[] = [];
  private tuJian: FabaoMainInfo | undefined;
  private isRed = 0;
  /** The quality that is shown, from the lowest one on. */
  private subTabIdx = 0;
  /** Its quality shows next; 0 for none. */
  private fabaoId = 0;
  private comesIn = false;
  private tabs!: TabHost;

  /** Leads to a treasure, which may be anywhere. */
  show(id: number) {
    this.fabaoId = id;
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1105, '');
  }

  GC_FABAO_LIST(list: readonly FabaoListEntry[]) {
    this.list = list;
    this.playEntrance();
  }

  GC_FABAO_MAIN(redList: readonly number[], tuJian: FabaoMainInfo, isRed: number) {
    this.redList = redList;
    this.tuJian = tuJian;
    this.isRed = isRed;
    this.redraw();
  }

  /** One of them has changed. */
  refreshFaBao(id: number, base: FabaoInfo) {
    if (!this.inStage()) return;
    const entry = this.list.find(({ faPaoBase }) => faPaoBase.id === id);
    if (entry) entry.faPaoBase = base;
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    const rows = COLOR_TABS.map((label, index) => ({ label, red: () => this.entriesOf(index).some(this.calls) }));
    const onSelect = (_row: unknown, index: number) => this.turn(index);
    this.tabs = new TabHost(ui.tab, { rows, look: 'strip', onSelect });
    ui.list.renderHandler = (card, _index, entry) => {
      (card as TreasureCard).show(entry as FabaoListEntry, stateOf(entry as FabaoListEntry, this.redList));
      card.onClick = () => panels.FaBaoPanel.ask((entry as FabaoListEntry).faPaoBase.id);
    };
    RedDots.bind(ui.redUp, () => getBitBool(this.isRed, BOOK_RED));
    RedDots.bind(ui.redGongMing, () => getBitBool(this.isRed, RESONANCE_RED));
    once(ui.btnUp, () => MsgSender.CG_FABAO_TUJIAN_DO(), 'GC_FABAO_MAIN');
    PanelLinks.bind(ui, {
      btnLv: () => panels.FaBaoAttrPanel.open(LEVELS),
      btnAttr: () => panels.FaBaoAttrPanel.open(TOTALS),
      btnGongMing: () => panels.FaBaoGongMingPanel.open(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE702),
    });
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    this.ui.figure.show({ body: FIGURE, first: 'show' });
    this.tabs.show(this.subTabIdx);
  }

  protected override draw() {
    const { ui } = this;
    this.findWanted();
    this.tabs.draw();
    ui.list.array = this.entriesOf(this.subTabIdx);
    ui.list.refresh();
    if (this.comesIn) this.letCardsIn();
    if (this.tuJian) this.drawBook(this.tuJian);
  }

  protected override onClose() {
    this.fabaoId = 0;
    panels.FaBaoPanel.close();
  }

  private drawBook({ lv, now, need, attrs }: FabaoMainInfo) {
    const { ui } = this;
    ui.txtLv.text = lv;
    ui.txtBar.text = need ? `${now}/${need}` : '已满级';
    setBarWidth(ui.imgBar, need && now < need ? (BAR_WIDTH * now) / need : BAR_WIDTH);
    showPairs(ui.attrs, attrs.slice(0, 6));
  }

  private turn(index: number) {
    this.subTabIdx = index;
    this.ui.list.scrollValue = 0;
    this.playEntrance();
  }

  /** The list may come after the page is shown. */
  private findWanted() {
    const wanted = this.fabaoId && this.list.find(({ faPaoBase }) => faPaoBase.id === this.fabaoId);
    if (!wanted) return;
    this.fabaoId = 0;
    this.tabs.show(wanted.faPaoBase.color - LOWEST_COLOR);
  }

  private playEntrance() {
    this.comesIn = true;
    this.redraw();
  }

  private letCardsIn() {
    this.comesIn = false;
    this.ui.list.comeIn((card, index) => {
      const wait = 25 * ((index % WAVE) + Math.floor(index / WAVE));
      enter(card, { alpha: 0, scale: 0.5 }, { wait, ms: 70, alpha: 1, scale: 1, ease: 'linear' });
    });
  }

  private readonly calls = (entry: FabaoListEntry) => calls(stateOf(entry, this.redList));

  private entriesOf(index: number) {
    return ofColor(this.list, index + LOWEST_COLOR);
  }
}

register({ FaBaoLoftPanel });
