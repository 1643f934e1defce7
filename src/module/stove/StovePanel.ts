import { attach } from '../../core/Attach';
import { Area, all, panel, panels, register } from '../../core/screen';
import { HeroData } from '../../data/HeroData';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, Label, Node } from '../../engine/ui';
import { answering } from '../../net/answers';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { HechengHeroInfo, HeroSimple, ItemData } from '../../net/wire/records';
import { CampSelect } from '../comp/camp/CampSelect';
import { HeroHead } from '../comp/head/HeroHead';
import { HeroHeadList } from '../comp/head/HeroHeadList';
import { heroOf } from '../comp/head/headLook';
import { ItemNum } from '../comp/item/ItemNum';
import { TabExt } from '../comp/TabExt';
import type { Bench } from './Bench';
import { FurnaceHead } from './FurnaceHead';
import { FurnaceTabs } from './FurnaceTabs';
import { ROLLBACK, STAR_UP } from './furnaceRules';
import { RecordsQuestion } from './RecordsQuestion';
import { RollbackBench, rollbackControls } from './RollbackBench';
import { StarUpBench, starUpControls } from './StarUpBench';

/** Where the list begins, from the upper edge of the picture behind it. */
const LIST_TOP = 780;

const lock = { skin: 'ui/com/common/icon_lock2.png', x: 7, y: 7, width: 105, height: 105 };

/** The furnace: raises heroes, takes them back, and refines fragments. */
export class StovePanel extends panel({
  scene: 'ui/panel/stove/StovePanel.scene',
  res: ['ui/com/stove.atlas', 'ui/cn/stove.atlas'],
  name: 'stovePanel',
  mask: 0.1,
  full: true,
  rises: true,
  loading: true,
  controls: {
    ...starUpControls,
    ...rollbackControls,
    ...all(Node, 'boxBg', 'boxList', 'boxEmpty', 'boxInvite', 'boxTalk'),
    boxContent: Area,
    ...all(Label, 'txtInvite', 'txtTalk', 'txtEmpty'),
    tab: TabExt,
    camps: CampSelect,
    list: HeroHeadList,
    head: HeroHead,
    num: ItemNum,
    btnBack: Button,
  },
}) {
  private bits = 0;
  private tabs!: FurnaceTabs;
  private head!: FurnaceHead;
  /** What the shown tab does. */
  private kind = -1;
  /** What the player has asked for; the tabs that are open come with the answer. */
  private wanted: { kind: number; heroUuid: string } | undefined;
  /** The player has just asked for the star-up tab: its records come with it. */
  private isFresh = false;
  private readonly records = new RecordsQuestion();

  private readonly starUp = new StarUpBench(this);
  private readonly rollback = new RollbackBench(this);

  /** Asks for the furnace with a tab, 0 to 4 as the server counts them, and maybe with a hero to be rolled back. */
  show(kind: number, heroUuid = '') {
    if (kind === STAR_UP && this.records.isAnswered()) return;
    this.wanted = { kind, heroUuid };
    this.isFresh = kind === STAR_UP && answering() !== undefined;
    MsgSender.CG_YINYANGLU_TAB_QUERY();
  }

  GC_YINYANGLU_TAB_QUERY(bits: number) {
    const isSame = bits === this.bits;
    this.bits = bits;
    if (this.inStage() && (this.wanted || !isSame)) this.showTabs();
  }

  GC_HECHENG_HERO_QUERY(records: readonly HechengHeroInfo[]) {
    this.starUp.setRecords(records);
    if (this.inStage() && this.kind === STAR_UP) this.ui.camps.reset();
    this.redraw();
  }

  GC_HERO_STAR_DO(heroUuid: string) {
    this.finish(this.starUp, heroUuid);
  }

  GC_HERO_HUITUI_QUERY(
    heroUuid: string,
    before: HeroSimple,
    _after: HeroSimple,
    cost: ItemData,
    items: readonly ItemData[],
    heroes: readonly HeroSimple[],
  ) {
    this.rollback.setPreview({ heroUuid, before, cost, items, heroes });
    this.redraw();
  }

  huituiOK(heroUuid: string) {
    this.finish(this.rollback, heroUuid);
  }

  GC_HERO_LOCK() {
    if (!this.inStage()) return;
    panels.StoveFenjie2.GC_HERO_LOCK();
    if (this.kind === ROLLBACK) this.rollback.enter();
    this.redraw();
  }

  override onResize() {
    super.onResize();
    if (panels.StovePetPanel.inStage()) panels.StovePetPanel.onResize();
    // The picture takes its place first.
    timers.frames(1, this, this.placeList);
  }

  protected override init() {
    const { camps, list, num, btnBack } = this.ui;
    this.tabs = new FurnaceTabs(this.ui.tab, (kind) => this.select(kind));
    this.head = new FurnaceHead(this.ui.head);
    this.starUp.init();
    this.rollback.init();
    camps.hideCamp6(true);
    camps.setHandler(() => {
      this.bench?.clear();
      this.redraw();
    });
    list.scroll = 'vertical';
    list.marksOf = (hero) => this.bench?.marksOf(heroOf(hero)) ?? {};
    list.onTap = (hero) => this.choose(heroOf(hero));
    list.renderHandler = (cell, index) => {
      list.onRender(cell, index);
      const { isLock } = cell.dataSource as HeroSimple;
      attach(cell, 'locked', this.kind === ROLLBACK && isLock === 1 && lock);
    };
    set(num, { data: ItemConst.ID_ZUANSHI, iconTipShow: true });
    btnBack.onClick = () => this.close();
    this.redrawOn(() => HeroData.version);
  }

  protected override onShow() {
    this.showTabs();
  }

  protected override draw() {
    const { ui, bench } = this;
    const heroes = bench?.heroes.filter((hero) => ui.camps.allows(hero)) ?? [];
    const hero = bench?.hero;
    // On another page the player may have locked or given away whom he has chosen here.
    ui.costs.letGo();
    this.starUp.draw(bench === this.starUp);
    this.rollback.draw(bench === this.rollback);
    ui.boxList.visible = bench !== undefined;
    ui.num.visible = bench !== undefined;
    ui.list.dataSource = heroes;
    ui.boxEmpty.visible = !heroes.length;
    ui.boxInvite.visible = bench !== undefined && !hero;
    ui.boxTalk.visible = hero !== undefined;
    ui.txtInvite.text = bench?.words.invite ?? '';
    ui.txtTalk.text = bench?.words.proud ?? '';
    ui.txtEmpty.text = bench?.words.none ?? '';
    this.head.show(hero, this.kind === STAR_UP);
    this.tabs.setRed((kind) => kind === STAR_UP && this.starUp.hasRed);
  }

  protected override onClose() {
    panels.StovePetPanel.close();
    this.starUp.clear();
    this.rollback.clear();
    this.kind = -1;
  }

  private get bench() {
    return this.kind === STAR_UP ? this.starUp : this.kind === ROLLBACK ? this.rollback : undefined;
  }

  private showTabs() {
    const { kind, heroUuid } = this.wanted ?? { kind: this.kind, heroUuid: '' };
    this.wanted = undefined;
    if (heroUuid) this.rollback.clear();
    this.tabs.open(this.bits, kind);
    if (heroUuid && this.kind === ROLLBACK) this.offer(heroUuid);
  }

  /** Chooses a hero with whom the player has come. */
  private offer(heroUuid: string) {
    const { heroes } = this.rollback;
    const place = heroes.findIndex((hero) => hero.heroUuid === heroUuid);
    if (place < 0) return;
    this.choose(heroes[place]);
    this.ui.list.list.scrollTo(place);
  }

  private select(kind: number) {
    const { ui } = this;
    this.kind = kind;
    this.head.empty();
    ui.camps.reset();
    ui.list.list.scrollValue = 0;
    if (kind === STAR_UP && !this.isFresh) this.records.ask();
    this.isFresh = false;
    this.bench?.enter();
    if (this.bench) panels.StovePetPanel.close();
    else {
      panels.StovePetPanel.setParent(ui.boxContent);
      panels.StovePetPanel.show(kind);
    }
    this.redraw();
  }

  private choose(hero: HeroSimple) {
    this.bench?.choose(hero);
    this.redraw();
  }

  /** A hero has changed, and leaves the furnace. Whom the player has put in since stays. */
  private finish(bench: Bench, heroUuid: string) {
    if (!bench.awaits(heroUuid)) return;
    if (bench === this.bench) this.head.change();
    bench.clear();
    this.redraw();
  }

  private placeList() {
    this.ui.boxList.top = this.ui.boxBg.y + LIST_TOP;
  }
}

register({ StovePanel });
