import { all, Coming, once, panel, panels, register } from '../../core/screen';
import { CommonUpType } from '../../core/tables/CommonUpType';
import { takeOffer } from '../../core/ui/offers';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { BagModel } from '../../data/BagModel';
import { HeroData } from '../../data/HeroData';
import { RoleData } from '../../data/RoleData';
import { timers } from '../../engine/timers';
import { Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroDetailInfo, HeroStarInfo, ItemData, QianNengInfo, SkillInfo } from '../../net/wire/records';
import { RoleNameBar } from '../comp/role/RoleNameBar';
import { currentHero } from './currentHero';
import { HeroPage } from './HeroPage';
import { drawStarStep, stepControls } from './starUp/drawStarStep';
import type { StageNode } from './starUp/StageNode';
import { regimeOf } from './starUp/starSteps';

/** After a stage the page changes once the celebration has covered it. */
const COVERED_MS = 650;
const CURRENT_STEP = 0;
const INFO = 'info';

/** What brings a hero to his next star, or through the stages of an awakening. */
export class HeroUpStar extends panel(
  {
    scene: 'ui/panel/hero/HeroUpStar.scene',
    res: ['ui/com/hero.atlas', 'ui/com/hero/hero_star.atlas', 'ui/cn/hero.atlas'],
    name: 'heroUpStar',
    controls: { ...all(Node, 'boxTop', 'boxBottom'), nameBar: RoleNameBar, ...stepControls },
  },
  HeroPage,
) {
  /** What the server has told last, once it shows. */
  private told: HeroStarInfo | undefined;
  /** A stage is being celebrated. */
  private isHeroStage = false;
  /** The place of the stage that the player looks at. */
  private stage = -1;
  /** Another one that he has asked for. */
  private readonly coming = new Coming<number>();

  GC_HERO_STAR_QUERY(info: HeroStarInfo, _flag: boolean) {
    if (!this.inStage() || !currentHero.isMeant(info.hero.heroSimple.heroUuid)) return;
    timers.clear(this, INFO);
    if (this.isHeroStage) timers.once(COVERED_MS, this, () => this.take(info), { key: INFO });
    else this.take(info);
    this.isHeroStage = false;
  }

  GC_HERO_STAR_DO(
    heroUuid: string,
    _unused: number,
    _unused2: number,
    before: HeroDetailInfo,
    after: HeroDetailInfo,
    skills: SkillInfo[],
    starSkills: QianNengInfo[],
    stage: number,
    items: ItemData[],
    _source: number,
  ) {
    this.isHeroStage ||= stage > 0 && this.isAbout(heroUuid);
    const { celebration } = regimeOf(before.heroSimple.star);
    PopupQueue.ins.push(() =>
      panels.CommonUpPanel.open(celebration, heroUuid, before, after, skills, starSkills, items),
    );
  }

  GC_HERO_STAGE_DO(
    heroUuid: string,
    name: string,
    stage: number,
    before: HeroDetailInfo,
    after: HeroDetailInfo,
    items: ItemData[],
  ) {
    this.isHeroStage ||= this.isAbout(heroUuid);
    PopupQueue.ins.push(() =>
      panels.CommonUpPanel.open(CommonUpType.HERO_JINJIE, heroUuid, name, stage, before, after, items),
    );
  }

  /** On another page the player may have given away whom he has chosen here. */
  override onRefresh() {
    this.ui.costs.letGo();
    this.redraw();
  }

  override ask(heroUuid: string) {
    MsgSender.CG_HERO_STAR_QUERY(heroUuid, CURRENT_STEP);
  }

  /** The player stays with the stage that he looks at. */
  override askAgain() {
    const { data } = this;
    if (!data || currentHero.heroUuid !== currentHero.seenUuid) return super.askAgain();
    MsgSender.CG_HERO_STAR_QUERY(currentHero.heroUuid, data.stageIndex);
  }

  protected override get slides() {
    const { boxTop, boxBottom } = this.ui;
    const way = { along: 'centerX', rest: 0, from: 400, to: 1500 } as const;
    const parts = [
      { node: boxTop, ...way, fadeInMs: 800 },
      { node: boxBottom, ...way },
    ];
    return { parts, inMs: 400, outMs: 800 };
  }

  protected override init() {
    const { attrs, costs, listStages, btnUp } = this.ui;
    attrs.hideNoAdd = false;
    costs.setTextColor('#5F5C56');
    listStages.renderHandler = (cell, index) => {
      const stage = this.data?.heroStage[index];
      if (stage) (cell as StageNode).setData(stage, index === (this.coming.what ?? this.stage));
    };
    listStages.mouseHandler = (kind, index) => {
      if (kind === 'click') this.onXJClick(index);
    };
    once(btnUp, () => this.onStarUp(), ['GC_HERO_STAR_DO', 'GC_HERO_STAGE_DO']);
    this.redrawOn(() => [BagModel.version, HeroData.version, RoleData.data?.lv, this.coming.what].join());
  }

  protected override onShow() {
    this.forget();
    super.onShow();
  }

  protected override draw() {
    const { data, ui } = this;
    for (const half of [ui.boxTop, ui.boxBottom]) half.visible = data !== undefined;
    if (!data) return;
    ui.nameBar.setData(data.hero.heroSimple);
    drawStarStep(ui, data, RoleData.data?.lv ?? 0);
    ui.listStages.array = data.heroStage;
    ui.costs.redraw();
  }

  protected override onClose() {
    this.forget();
    this.ui.costs.reset();
  }

  /** None as long as it is about somebody else than the hero who is seen. */
  private get data() {
    return this.told?.hero.heroSimple.heroUuid === currentHero.seenUuid ? this.told : undefined;
  }

  private forget() {
    timers.clear(this, INFO);
    this.told = undefined;
    this.isHeroStage = false;
    this.stage = -1;
    this.coming.forget();
  }

  private take(info: HeroStarInfo) {
    const { hero, heroStage, stageIndex, list } = info;
    const { heroUuid, star } = hero.heroSimple;
    const isSameHero = this.told?.hero.heroSimple.heroUuid === heroUuid;
    // Once for each hero; afterwards the player chooses, and a step that he has made leads to the next one.
    if (!isSameHero || this.stage < 0) this.stage = heroStage.findIndex(({ isActive }) => !isActive);
    else this.stage = heroStage.findIndex((stage) => stage.stageIndex === stageIndex);
    this.told = info;
    this.ui.costs.showStep(heroUuid, [star, stageIndex].join(), list);
    this.redraw();
  }

  private isAbout(heroUuid: string) {
    return this.data?.hero.heroSimple.heroUuid === heroUuid;
  }

  private onXJClick(place: number) {
    const stage = this.data?.heroStage[place];
    if (!stage) return;
    const { heroUuid } = this.data!.hero.heroSimple;
    this.coming.ask(place, () => MsgSender.CG_HERO_STAR_QUERY(heroUuid, stage.stageIndex));
  }

  private onStarUp() {
    const { data, coming } = this;
    const { heroUuid } = currentHero;
    if (!data || coming.what !== undefined || !this.isAbout(heroUuid)) return;
    const { costs } = this.ui;
    const ids = costs.getSelectID();
    const places = costs.selectIndexs;
    // The next step costs something else, and is told before or after the result of this one.
    takeOffer(this, data, () => {
      if (data.heroStage.length) MsgSender.CG_HERO_STAGE_DO(heroUuid, ids, places, data.stageIndex);
      else MsgSender.CG_HERO_STAR_DO(heroUuid, ids, places, 0);
    });
  }
}

register({ HeroUpStar });
