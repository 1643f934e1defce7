import { enter } from '../../core/Entrance';
import { all, panel, panels, register, rows, several } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { MenuTab } from '../../core/tables/MenuTab';
import { PanelId } from '../../core/tables/PanelId';
import { RoleSystemId } from '../../core/tables/RoleSystemId';
import { BagModel } from '../../data/BagModel';
import { HeroData } from '../../data/HeroData';
import { RoleData } from '../../data/RoleData';
import { timers } from '../../engine/timers';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroBagDotsInfo, HeroJibanInfo, HeroSimple, HeroTujianInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { CampSelect } from '../comp/camp/CampSelect';
import { HeroCardList } from '../comp/card/HeroCardList';
import { heroOf } from '../comp/head/headLook';
import { PanelLinks } from '../comp/PanelLinks';
import { RedDots } from '../comp/RedDots';
import { TabHost, type TabRow } from '../comp/tabs/TabHost';
import { GuideManager } from '../guide/GuideManager';
import { bondParts, drawBond } from './bondRow';
import { BookSections, bookControls } from './book/BookSections';
import { bookSort, byQuality, campsToActivate } from './book/bookRules';

const BOOK = 1;
const BONDS = 2;

const { ROLE_SYS_ID_10030, ROLE_SYS_ID_10070, ROLE_SYS_ID_10087 } = RoleSystemId;
const tabSystems = [ROLE_SYS_ID_10030, ROLE_SYS_ID_10070, ROLE_SYS_ID_10087];
const tabs: readonly TabRow[] = ['英雄', '图鉴', '羁绊'].map((label, index) => {
  return { label, red: () => RoleData.checkRed(tabSystems[index]) };
});

/** New cells have to stand before anything is scrolled to them. */
const SETTLE_FRAMES = 10;
const GUIDE_MS = 150;

/** All heroes of the player, the book of all there are, and the bonds between them. */
export class HeroListPanel extends panel({
  scene: 'ui/panel/hero/HeroListPanel.scene',
  res: ['ui/cn/common.atlas', 'ui/com/hero.atlas'],
  name: 'heroList',
  full: true,
  rises: true,
  loading: true,
  controls: {
    tab: several(tabs.length, Tab),
    camps: CampSelect,
    ...all(Node, 'boxHeroes', 'boxBook', 'boxBonds', 'boxCap', 'boxEmpty'),
    txtCap: Label,
    list: HeroCardList,
    ...bookControls,
    bonds: rows(bondParts),
    ...all(Button, 'btnGroup', 'btnRecommend', 'btnZhuZhen', 'btnSkin', 'btnAttr'),
    ...all(Image, 'redRecommend', 'redZhuZhen', 'redSkin'),
  },
}) {
  /** It carries the bottom menu. */
  readonly hasMenu = true;

  private tabs!: TabHost;
  private book!: BookSections;
  private selectJob = 0;
  private fightList: ReadonlyMap<string, HeroBagDotsInfo> = new Map();
  private skinOpen = 0;
  private allJibans: readonly HeroJibanInfo[] = [];
  /** The book has just been turned to, and its entries are on their way. */
  private awaitsBook = false;
  /** The cards of a new choice come in one after the other. */
  private awaitsEntrance = false;

  /** The first argument is the tab. */
  override open(tab = 0) {
    super.open(tab);
  }

  /** The heroes have changed. */
  reflushHero() {
    this.redraw();
  }

  GC_GONGMING_LV() {
    this.redraw();
  }

  GC_HERO_CAP_QUERY() {
    this.redraw();
  }

  GC_HERO_SKIN_OPEN(skinOpen: number) {
    this.skinOpen = skinOpen;
    this.redraw();
  }

  GC_HERO_BAG_DOTS(list: readonly HeroBagDotsInfo[]) {
    this.fightList = new Map(list.map((info) => [info.heroUuid, info]));
    this.redraw();
  }

  GC_HERO_TUJIAN_QUERY(list: readonly HeroTujianInfo[]) {
    HeroData.allTuJians2 = [...list].sort(bookSort);
    HeroData.allTuJians = byQuality(HeroData.allTuJians2).flat();
    if (this.inStage() && this.tabs.index === BOOK) this.ui.camps.setCampReds(campsToActivate(list));
    this.redraw();
    if (this.awaitsBook) this.leadToAction();
    this.awaitsBook = false;
  }

  GC_HERO_JIBAN_QUERY(list: readonly HeroJibanInfo[]) {
    if (!this.inStage()) return;
    this.showBonds(list);
    const first = this.allJibans.findIndex(({ isDot }) => isDot === 1);
    if (first > 0) this.ui.bonds.scrollTo(first);
  }

  GC_HERO_JIBAN_JIHUO(jiBanID: number, jiBanLv: number, isDot: number) {
    if (!this.inStage()) return;
    const changed = (bond: HeroJibanInfo) => (bond.jiBanID === jiBanID ? { ...bond, jiBanLv, isDot } : bond);
    this.showBonds(this.allJibans.map(changed));
  }

  /** Tabs and buttons look after their red dots by themselves. */
  updateRed() {
    if (this.inStage()) this.tabs.draw();
  }

  /** `scrolls` leads to the first entry of the book that waits for the player. */
  onCampSelect(camp: number, job: number, scrolls = true) {
    HeroData.selectCamp = camp;
    this.selectJob = job;
    this.awaitsEntrance = true;
    this.redraw();
    if (this.tabs.index === BOOK && scrolls) this.leadToAction();
  }

  override onRefresh() {
    if (this.tabs.index === BOOK) MsgSender.CG_HERO_TUJIAN_QUERY();
    else MsgSender.CG_HERO_BAG_DOTS();
    this.showBars();
  }

  protected override init() {
    const { ui } = this;
    this.tabs = new TabHost(ui.tab, { rows: tabs, look: 'row', onSelect: (_row, index) => this.onTab(index) });
    ui.list.onTap = (entry) => openHero(heroOf(entry));
    ui.bonds.renderHandler = drawBond;
    ui.camps.showJob(true);
    ui.camps.smallGap();
    ui.camps.setHandler((camp, job) => this.onCampSelect(camp, job));
    this.book = new BookSections(ui);
    PanelLinks.bind(ui, {
      btnGroup: PanelLinks.toPanel(PanelId.PANEL_ID_1011),
      btnRecommend: () => panels.RecommendMainPanel.show(PanelId.PANEL_ID_1053),
      btnZhuZhen: () => MsgSender.CG_COMBAT_BACKUP_QUERY(),
      btnSkin: () => panels.SkinBagPanel.show(),
      btnAttr: () => panels.HeroBookAttrPanel.show(),
    });
    RedDots.bind(ui.redRecommend, RoleSystemId.ROLE_SYS_ID_10077);
    RedDots.bind(ui.redZhuZhen, RoleSystemId.ROLE_SYS_ID_10101);
    RedDots.bind(ui.redSkin, RoleSystemId.ROLE_SYS_ID_10091);
    RedDots.bind(ui.btnZhuZhen, () => RoleData.isOpen(RoleSystemId.ROLE_SYS_ID_10101));
    const followed = () => `${HeroData.version} ${tabSystems.map(RoleData.getRedIcon)}`;
    this.redrawOn(followed);
  }

  protected override onShow() {
    MsgSender.CG_HERO_BAG_DOTS();
    MsgSender.CG_ROLESYSTEM_SUBLIST(RoleSystemId.ROLE_SYS_ID_102);
    this.tabs.show(Number(this.args?.[0] ?? 0));
    this.showBars();
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.HERO_LIST_OPEN), { key: 'guide' });
  }

  protected override draw() {
    const { ui, tabs } = this;
    tabs.draw();
    ui.btnSkin.visible = this.skinOpen !== 0;
    if (tabs.index === BOOK) this.drawBook();
    else if (tabs.index !== BONDS) this.drawHeroes();
  }

  private onTab(index: number) {
    const { boxHeroes, boxBook, boxBonds, camps } = this.ui;
    [boxHeroes, boxBook, boxBonds].forEach((box, tab) => {
      box.visible = tab === index;
    });
    // It sorts out heroes, not their bonds.
    camps.visible = index !== BONDS;
    this.awaitsBook = index === BOOK;
    if (index === BOOK) MsgSender.CG_HERO_TUJIAN_QUERY();
    if (index === BONDS) MsgSender.CG_HERO_JIBAN_QUERY();
    camps.setCampReds([]);
    camps.resetAll();
  }

  private drawHeroes() {
    const { list, boxCap, txtCap, boxEmpty } = this.ui;
    const heroes = HeroData.getMyHeros().filter((hero) => this.allows(hero));
    list.fightList = this.fightList;
    list.dataSource = heroes;
    boxEmpty.visible = !heroes.length;
    if (this.awaitsEntrance) this.playEntrance();
    this.awaitsEntrance = false;
    if (boxCap.visible) txtCap.text = `${heroes.length}/${HeroData.BAG_CAP}`;
  }

  private drawBook() {
    const sections = byQuality(HeroData.allTuJians2.filter(({ hero }) => this.allows(hero)));
    HeroData.allTuJians = sections.flat();
    this.book.show(sections);
  }

  private showBonds(list: readonly HeroJibanInfo[]) {
    this.allJibans = [...list].sort((a, b) => a.jiBanID - b.jiBanID);
    this.ui.bonds.array = this.allJibans;
  }

  private allows({ camp, job }: HeroSimple) {
    const { selectCamp } = HeroData;
    return (!selectCamp || camp === selectCamp) && (!this.selectJob || job === this.selectJob);
  }

  private leadToAction() {
    timers.frames(SETTLE_FRAMES, this, () => this.book.scrollToAction(), { key: 'book' });
  }

  private playEntrance() {
    this.ui.list.owner.comeIn((card, index) => {
      const grow = { wait: 30 * index, ms: 50, alpha: 1, scale: 1.2, ease: 'circIn' } as const;
      enter(card, { alpha: 0, scale: 0.8 }, grow, { ms: 30, scale: 1 });
    });
  }

  private showBars() {
    panels.HeadBar.show(this);
    panels.MenuBar.show(MenuTab.HERO, this);
  }
}

/** Somebody of whom the player has only the pieces, but all of them, waits to be summoned. */
function openHero({ id, lv, heroUuid }: HeroSimple) {
  const pieces = BagModel.getItemByID(id);
  if (lv <= 0 && pieces?.suipian && pieces.cnt >= pieces.suipian.fullcnt) return;
  MsgSender.CG_HERO_DETAIL(heroUuid);
  GuideManager.check(GuideEvent.HERO_LIST_SELECT);
}

register({ HeroListPanel });
