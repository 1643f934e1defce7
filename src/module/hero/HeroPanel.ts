import { addEff } from '../../core/actor/effects';
import { getBitBool } from '../../core/bits';
import { onSwipe } from '../../core/display/touch';
import { SAINTS } from '../../core/Skins';
import { Area, all, panel, panels, register, several } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { BasePanel } from '../../core/ui/BasePanel';
import { FloatTip } from '../../core/ui/FloatTip';
import { HeroData } from '../../data/HeroData';
import { set } from '../../engine/set';
import { Button, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import type { HeroDetailInfo, HeroSimple } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { ItemNum } from '../comp/item/ItemNum';
import { TabHost, type TabRow } from '../comp/tabs/TabHost';
import { GuideManager } from '../guide/GuideManager';
import { closeWithHero } from './closeWithHero';
import { currentHero } from './currentHero';
import { HeroBgObj } from './HeroBgObj';
import { HeroFigure } from './HeroFigure';
import { type HeroPage, heroFiles } from './HeroPage';
import { canGainStars, heroesOfCamp } from './heroRules';
import { regimeOf } from './starUp/starSteps';

const DETAIL = 1;
const STARS = 2;

/** Where the third and the fourth tab stand, and where the figure can be touched on each tab. */
const TAB_PLACES = [301, 451];
const TOUCH_PLACES = [220, 99, 50, 50];

const FIGURE = { x: 320, y: 610 };
const LEVEL_UP = 601001;

/** One hero, and on its tabs all that makes him grow. */
export class HeroPanel extends panel({
  scene: 'ui/panel/hero/HeroPanel.scene',
  res: heroFiles,
  name: 'heroPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    objBg: HeroBgObj,
    box: Area,
    tab: several(4, Tab),
    boxArrow: Node,
    boxRole: Area,
    ...all(Button, 'btnLeft', 'btnRight', 'btnBack'),
    ...all(ItemNum, 'numGold', 'numExp', 'numStone'),
  },
}) {
  canShowFaXiang = 0;
  /** -1 while no tab is selected. */
  nowTabIdx = -1;

  /** The player steps to another hero. */
  private isSwitch = false;
  private lastTalkId = 0;
  private tabs!: TabHost;
  private readonly hero = new HeroFigure((isTapped) => this.askTalk(isTapped)).setPos(FIGURE.x, FIGURE.y);

  GC_HERO_DETAIL(...[detail, openFlag, tabReds, treasureReds, canShowFaXiang]: Messages['GC_HERO_DETAIL']) {
    const before = currentHero.seenUuid;
    if (!currentHero.take(detail, openFlag > 0)) return;
    Object.assign(currentHero, { tabReds, treasureReds });
    this.canShowFaXiang = canShowFaXiang;
    if (!this.inStage() || currentHero.seenUuid === before) return;
    // Somebody else has brought this hero here: his page begins anew.
    if (!this.isSwitch) this.tabs.show(this.nowTabIdx);
    else this.hero.arrive(detail.heroSimple.body);
    this.isSwitch = false;
  }

  /** Something else has told how the hero is now. */
  reflushDetail(detail: HeroDetailInfo) {
    if (currentHero.take(detail)) this.redraw();
  }

  GC_HERO_UP_DO() {
    if (this.inStage()) addEff(this.ui.objBg.base, LEVEL_UP, FIGURE.x, FIGURE.y);
  }

  /** What skins say comes here, too. */
  GC_TALK_HERO_QUERY(id: number, isTapped: number, talkId: number, text: string, soundID: number) {
    this.lastTalkId = talkId;
    if (!this.inStage() || id !== this.shown?.id) return;
    this.hero.say(text, soundID, isTapped !== 0);
  }

  override onRefresh() {
    this.tabs.onRefresh();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override init() {
    const { objBg, box, tab, boxRole, btnLeft, btnRight, btnBack, numGold, numExp, numStone } = this.ui;
    box.mouseThrough = true;
    objBg.base.addChild(this.hero);
    this.tabs = new TabHost(tab, {
      rows: this.makeTabs(),
      look: 'row',
      room: box,
      openPage: (page) => (page as HeroPage).show(),
      leavePage: (page) => (page as HeroPage).tweenHide(),
      onSelect: (_row, index) => this.onTab(index),
    });
    set(numGold, { data: ItemConst.ID_JINBI, iconTipShow: true });
    set(numExp, { data: ItemConst.ID_HERO_EXP, iconTipShow: true });
    set(numStone, { data: ItemConst.ID_JINGJIE_STONE, iconTipShow: true });
    btnBack.onClick = () => this.close();
    btnLeft.onClick = () => this.onLeftRight(-1);
    btnRight.onClick = () => this.onLeftRight(1);
    boxRole.onClick = () => this.hero.react(true);
    onSwipe(this, (way) => this.onLeftRight(way));
    panels.HeroDetail.goUpstar = () => this.tabs.show(STARS);
    closeWithHero(this, () => currentHero.heroUuid);
  }

  protected override onShow() {
    GuideManager.check(GuideEvent.HERO_MAIN_OPEN);
    this.ui.objBg.start();
    this.hero.startTalk();
    if (this.nowTabIdx < 0) this.tabs.show(DETAIL);
  }

  protected override draw() {
    const hero = this.shown;
    if (!hero) return;
    const [, , stars, faxiang] = this.ui.tab.tabs;
    this.tabs.draw();
    stars.x = TAB_PLACES[0];
    faxiang.x = TAB_PLACES[stars.visible ? 1 : 0];
    this.hero.show(hero.body);
    this.ui.objBg.showWords(this.nowTabIdx === STARS ? regimeOf(hero.star).words : '');
    this.page?.redraw();
  }

  protected override onClose() {
    this.ui.objBg.clear();
    this.tabs.close();
    // One may still be on its way out.
    for (const page of this.ui.box.children.slice()) if (page instanceof BasePanel) page.close();
    this.hero.hush();
    this.nowTabIdx = -1;
    currentHero.forget();
    this.isSwitch = false;
    MsgSender.CG_HERO_BAG_DOTS();
    GuideManager.check(GuideEvent.HERO_MAIN_CLOSE);
  }

  private get shown() {
    return currentHero.detail?.heroSimple;
  }

  private get page() {
    return this.tabs.page as HeroPage | undefined;
  }

  private makeTabs(): TabRow[] {
    const hasRed = (bit: number) => getBitBool(currentHero.tabReds, bit);
    const ofHero = <Result>(read: (hero: HeroSimple) => Result) => this.shown && read(this.shown);
    return [
      { page: () => panels.HeroEquip, red: () => hasRed(0) || hasRed(3) },
      { page: () => panels.HeroDetail, red: () => hasRed(1) },
      {
        page: () => panels.HeroUpStar,
        label: () => regimeOf(ofHero(({ star }) => star) ?? 0).words,
        red: () => hasRed(2),
        isShown: () => ofHero(canGainStars) ?? true,
      },
      {
        page: () => panels.HeroFaxiang,
        red: () => hasRed(8),
        isShown: () => this.canShowFaXiang === 1 && ofHero(({ camp }) => camp === SAINTS) === true,
      },
    ];
  }

  private onTab(index: number) {
    const { objBg, boxArrow, boxRole } = this.ui;
    boxArrow.visible = true;
    boxRole.x = TOUCH_PLACES[index];
    objBg.convert(Math.max(this.nowTabIdx, 0), index);
    this.nowTabIdx = index;
    this.redraw();
  }

  /** -1 is the hero before, 1 the next one. */
  private onLeftRight(direction: -1 | 1) {
    const heroes = heroesOfCamp(HeroData.selectCamp);
    const { heroUuid } = currentHero;
    const next = heroes[heroes.findIndex((hero) => hero.heroUuid === heroUuid) + direction];
    if (!next) return FloatTip.add('没有下一个英雄了');
    const now = HeroData.getHeroByUuid(heroUuid) ?? this.shown;
    this.isSwitch = true;
    currentHero.ask(next.heroUuid);
    // The tabs of saints differ from those of all others.
    const staysOnTab = this.nowTabIdx === DETAIL || ![now, next].some((hero) => hero?.camp === SAINTS);
    if (!staysOnTab) this.tabs.show(DETAIL);
    // A page that is still to come asks by itself.
    else if (this.page?.inStage()) this.page.ask(next.heroUuid);
  }

  private askTalk(isTapped: boolean) {
    const hero = this.shown;
    if (hero && this.visible) MsgSender.CG_TALK_HERO_QUERY(hero.id, Number(isTapped), this.lastTalkId);
  }
}

register({ HeroPanel });
