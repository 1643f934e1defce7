import { setBarWidth } from '../../core/display/bar';
import { SAINTS } from '../../core/Skins';
import { SoundManager } from '../../core/SoundManager';
import { all, follow, isWaiting, once, panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { BagModel } from '../../data/BagModel';
import { HeroData } from '../../data/HeroData';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroDetailInfo, HeroSimple, HeroUpInfo } from '../../net/wire/records';
import { AttrUp } from '../comp/attrUp/AttrUp';
import { RolePosition } from '../comp/feature/RolePosition';
import { PanelLinks } from '../comp/PanelLinks';
import { RoleNameBar } from '../comp/role/RoleNameBar';
import { HeroStars } from '../comp/star/HeroStars';
import { ZDL_effect } from '../comp/ZDL_effect';
import { GuideManager } from '../guide/GuideManager';
import { currentHero } from './currentHero';
import { HeroPage, heroFiles } from './HeroPage';
import { expLength, hasChanged } from './heroRules';
import { LevelHold } from './LevelHold';
import { drawLevelStep, stepControls } from './levelStep';
import { HeroSkill } from './prefab/HeroSkill';
import { drawSmallButtons, smallControls } from './smallButtons';

const BY_TAP = 0;
const ROLLBACK_TAB = 1;
const LEVEL_SOUND = 150;

/** How strong a hero is, and what brings him to the next level. */
export class HeroDetail extends panel(
  {
    scene: 'ui/panel/hero/HeroDetail.scene',
    res: heroFiles,
    name: 'heroDetail',
    mask: 0.1,
    loading: true,
    controls: {
      ...all(Node, 'boxMain', 'boxBottom', 'boxName'),
      ...all(Button, 'btnAttr', 'btnFaxiang'),
      ...smallControls,
      ...all(Label, 'txtLv', 'txtMaxLv'),
      ...all(Image, 'imgName', 'imgExp', 'imgFaxiang'),
      nameBar: RoleNameBar,
      power: ZDL_effect,
      position: RolePosition,
      stars: HeroStars,
      attrs: AttrUp,
      skills: HeroSkill,
      ...stepControls,
    },
  },
  HeroPage,
) {
  /** Leads to the page where the hero gains stars. */
  goUpstar: (() => void) | undefined;

  private lvUpData: HeroUpInfo | null = null;
  private skinOpen = 0;
  private hold!: LevelHold;

  GC_HERO_UP_QUERY(info: HeroUpInfo) {
    if (!currentHero.isMeant(info.hero.heroSimple.heroUuid)) return;
    this.lvUpData = info;
    this.redraw();
    // Whoever is choosing a hero to link sees those who can be linked now.
    if (this.info?.hero.heroSimple.camp === SAINTS && panels.CommonSelectPanel.inStage()) this.link();
  }

  /** Somebody has gained a level (0) or broken through. */
  GC_HERO_UP_DO(result: number, zhandouli: number) {
    if (!this.inStage()) return;
    const { power } = this.ui;
    if (this.detailData) this.detailData.heroSimple.zhandouli = zhandouli;
    power.zdl = 0;
    power.ZdlHasEff = zhandouli;
    if (result === 0) SoundManager.playSound(LEVEL_SOUND);
    this.hold.answered(result === 0);
  }

  GC_HERO_LOCK() {
    const hero = this.detailData?.heroSimple;
    const owned = hero && HeroData.getHeroByUuid(hero.heroUuid);
    if (!this.inStage() || !owned) return;
    hero.isLock = owned.isLock;
    this.redraw();
  }

  GC_HERO_SKIN_OPEN(skinOpen: number) {
    this.skinOpen = skinOpen;
    this.redraw();
  }

  override onRefresh() {
    this.redraw();
  }

  override ask(heroUuid: string) {
    MsgSender.CG_HERO_UP_QUERY(heroUuid);
  }

  protected override get slides() {
    const { boxMain, boxBottom, boxName } = this.ui;
    const parts = [
      { node: boxMain, along: 'centerX', rest: 0, from: -500, to: -500 },
      { node: boxBottom, along: 'x', rest: 105, from: -500, to: -500 },
      { node: boxName, along: 'x', rest: 555, from: 1000, to: 1000 },
    ] as const;
    return { parts, inMs: 400, outMs: 800 };
  }

  protected override init() {
    const { ui } = this;
    // Not while all levels at once are on their way.
    const heroOf = () => (isWaiting(ui.btnOneKey) ? '' : (this.info?.hero.heroSimple.heroUuid ?? ''));
    this.hold = new LevelHold(ui.btnUp, heroOf, levelUp);
    ui.attrs.hideNoAdd = false;
    ui.cost.redColor = '#e0725f';
    once(ui.btnLock, () => MsgSender.CG_HERO_LOCK(currentHero.seenUuid), 'GC_HERO_LOCK');
    const oneKey = () => MsgSender.CG_HERO_UP_DO_ONEKEY(currentHero.seenUuid);
    once(ui.btnOneKey, oneKey, ['GC_HERO_UP_DO', 'GC_HERO_UP_QUERY']);
    once(ui.btnRebirth, () => MsgSender.CG_HERO_CHONGSHENG_QUERY(currentHero.seenUuid), 'GC_HERO_CHONGSHENG_QUERY');
    PanelLinks.bind(ui, {
      btnTupo: () => this.askToBreak(),
      btnStar: () => this.goUpstar?.(),
      btnRollback: () => panels.StovePanel.show(ROLLBACK_TAB, currentHero.seenUuid),
      btnStory: () => panels.HeroStoryPanel.show(this.detailData),
      btnSkin: () => panels.SkinSelectPanel.show(this.detailData?.heroSimple),
      btnAttr: () => this.detailData && panels.AttrTip.open(this.detailData.attrs),
      btnFaxiang: () => this.openFaxiang(),
      headOwn: () => this.link(),
      headLinked: () => this.link(),
      imgAdd: () => this.link(),
    });
    follow(
      this,
      () => `${BagModel.version} ${HeroData.version}`,
      () => {
        this.catchUpWithRoster();
        this.redraw();
      },
    );
  }

  protected override onEntered() {
    GuideManager.check(GuideEvent.HERO_DETAIL_OPEN);
  }

  protected override onClose() {
    this.hold.stop();
    this.lvUpData = null;
  }

  protected override draw() {
    const { detailData, info, ui } = this;
    if (!detailData) return;
    this.drawHero(detailData.heroSimple);
    this.drawLevel(detailData);
    ui.boxBottom.visible = info !== undefined;
    ui.attrs.data = info ? [info.leftAttr, info.rightAttr] : [detailData.attrs.slice(0, 4)];
    if (info) drawLevelStep(ui, info);
  }

  /** What the next level takes, if the server has told it of the hero who is shown. */
  private get info() {
    const { lvUpData } = this;
    return lvUpData?.hero.heroSimple.heroUuid === currentHero.seenUuid ? lvUpData : undefined;
  }

  /** A rollback, a link or a skin changes the hero without a word to this page: it asks for him once more. */
  private catchUpWithRoster() {
    const shown = this.info?.hero.heroSimple;
    const owned = HeroData.getHeroByUuid(currentHero.seenUuid);
    if (shown && owned && hasChanged(shown, owned)) this.ask(owned.heroUuid);
  }

  private drawHero(hero: HeroSimple) {
    const { ui } = this;
    ui.imgName.skin = 'ui/com/hero/yxpy_frame_jichuxinxi2.png';
    ui.nameBar.setData(hero);
    ui.power.ZdlHasEff = hero.zhandouli;
    drawSmallButtons(ui, hero, this.skinOpen !== 0);
  }

  private drawLevel(detail: HeroDetailInfo) {
    const { txtLv, txtMaxLv, imgExp, position, stars, skills, btnFaxiang, imgFaxiang } = this.ui;
    const { lv, isGongming, star, camp, faXiangLv } = detail.heroSimple;
    set(txtLv, { text: String(lv), color: isGongming ? '#D6D4C5' : '#DAA849' });
    set(txtMaxLv, { text: `/${detail.maxLv}`, x: txtLv.x + txtLv.textWidth });
    setBarWidth(imgExp, expLength(detail));
    position.data = detail.biaoQian;
    stars.data = star;
    skills.data = [...detail.skillList, ...detail.beSkill];
    btnFaxiang.visible = camp === SAINTS;
    imgFaxiang.gray = faXiangLv === 0;
  }

  private askToBreak() {
    if (this.info) panels.HeroBeforeBreakPanel.show(this.info);
    GuideManager.check(GuideEvent.HERO_DETAIL_TP);
  }

  private openFaxiang() {
    const hero = this.info?.hero.heroSimple;
    if (hero) panels.FaxiangSkillsPanel.show(hero.id, hero.faXiangLv);
  }

  /** Links a saint to a core hero, or parts them. */
  private link() {
    const hero = this.info?.hero;
    if (hero?.heroSimple.linkHeroUuid) panels.FaxiangUnlinkPanel.show(hero.heroSimple.heroUuid);
    else if (hero) panels.FaxiangLinkPanel.show(hero);
  }
}

function levelUp(heroUuid: string) {
  MsgSender.CG_HERO_UP_DO(heroUuid, BY_TAP);
  GuideManager.check(GuideEvent.HERO_DETAIL_UP);
}

register({ HeroDetail });
