import { SAINTS } from '../../../core/Skins';
import { getLang, panel } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { MsgSender } from '../../../net/MsgSender';
import { CombatReadyInfo, type HeroSimple, type ReadyHero } from '../../../net/wire/records';
import { HeroHeadListBlood } from '../../comp/head/HeroHeadListBlood';
import type { HeadMarks } from '../../comp/head/headLook';
import { GuideManager } from '../../guide/GuideManager';
import { CombatManager } from '../CombatManager';
import { CombatObj } from '../CombatObj';
import { FULL } from '../lineUp/LineUpPanel';
import * as rules from '../lineUp/lineUpRules';
import { Team } from '../lineUp/Team';
import type { RoleActor } from '../RoleActor';
import { MOST_SAINTS, ModePanel } from './ModePanel';
import { ReadyStage } from './ReadyStage';
import { type ReadyMode, readyModes } from './readyModes';
import { byWorth, guidePlace } from './readyRules';
import { starFill } from './starFill';

const TALK_OP = 1;

const plain: ReadyMode = {};

/** The teams of a preparation, one of which stands on the battle stage: who can join them, and who does. */
export abstract class TeamPanel extends panel({ controls: { heads: HeroHeadListBlood } }, ModePanel) {
  objList: readonly ReadyHero[] = [];
  teamData: readonly Team[] = [new Team(true)];
  /** From 0. */
  teamIndex = 0;

  protected info = new CombatReadyInfo();
  protected readonly stage = new ReadyStage();
  /** The last camp that the fight has allowed, by its place among the buttons. */
  private campPlace = 0;

  // Who is there

  protected get mode() {
    return readyModes[this.info.combatType] ?? plain;
  }

  protected get heroes() {
    return this.objList;
  }

  protected get placed() {
    return this.teamData.flatMap(({ heroes }) => heroes);
  }

  protected get team() {
    return this.teamData[this.teamIndex];
  }

  private get mostHeroes() {
    return this.info.maxNums[this.teamIndex] ?? FULL;
  }

  /** Who is in no other team, in the order of the list. */
  private get candidates() {
    const isHere = ({ teamIndex }: ReadyHero) => !teamIndex || teamIndex === this.teamIndex + 1;
    return this.objList.filter(isHere).sort(rules.lineUpOrder(this.backup, byWorth));
  }

  protected get shownHeroes() {
    return this.candidates.filter(({ heroSimple }) => this.ui.camps.allows(heroSimple));
  }

  protected marksOf(hero: ReadyHero): HeadMarks {
    const isHere = this.team.has(hero);
    return {
      select: isHere,
      backup: this.isHelper(hero),
      link: this.isLinkPlaced(hero),
      lock: !isHere && this.placed.some((other) => rules.areCopies(hero, other)),
      help: this.mode.marksLent && hero.heroType === rules.LENT,
    };
  }

  protected findRole(heroID: number, side: number) {
    return CombatObj.getObjBySubID(heroID, side);
  }

  protected isMeant(hero: HeroSimple, heroUuid: string) {
    return hero.heroUuid === heroUuid;
  }

  protected override init() {
    super.init();
    this.ui.camps.showJob(true);
    this.ui.camps.setHandler((camp) => this.onCampSelect(camp));
  }

  private onCampSelect(camp: number) {
    const { ui, mode, towerCamp } = this;
    if (mode.isCampTower && towerCamp && camp && camp !== SAINTS && camp !== towerCamp) {
      FloatTip.add(getLang('该阵营不可上阵'));
      ui.camps.selectedIndex = this.campPlace;
      return;
    }
    this.campPlace = ui.camps.selectedIndex;
    this.redraw();
  }

  // Who joins and who leaves

  /** Takes over the teams as the server knows them. */
  protected makeTeams(count: number) {
    this.teamData = Array.from({ length: count }, () => new Team(true));
    for (const hero of this.objList) {
      if (!hero.teamIndex) continue;
      this.findPlace(hero);
      this.teamData[hero.teamIndex - 1]?.add(hero);
    }
  }

  protected refusalOf(hero: ReadyHero) {
    const { team } = this;
    const isCopy = (other: ReadyHero) => rules.areCopies(hero, other);
    if (team.heroes.length >= this.mostHeroes) return '上阵人数已满';
    if (team.heroes.some(isCopy)) return '不能上阵相同英雄';
    if (this.isLinkPlaced(hero)) return '链接英雄已上阵';
    if (this.placed.some(isCopy)) return '不能上阵相同英雄';
    return this.hasRoomFor(hero) ? '' : '最多只能上阵3个圣尊英雄';
  }

  private hasRoomFor({ heroSimple }: ReadyHero, others: readonly ReadyHero[] = []) {
    if (!this.mode.isCampTower || this.towerCamp === SAINTS || heroSimple.camp !== SAINTS) return true;
    const saints = [...this.team.heroes, ...others].filter((hero) => hero.heroSimple.camp === SAINTS);
    return saints.length < MOST_SAINTS;
  }

  protected join(hero: ReadyHero) {
    this.addObj(hero);
    MsgSender.CG_TALK_QUERY(TALK_OP, hero.heroSimple.id);
  }

  /** Brings a hero onto the stage. */
  protected addObj(hero: ReadyHero) {
    if (hero.heroSimple.hp <= 0 && hero.isSelect !== rules.Standing.FIXED) {
      FloatTip.add(getLang('英雄受伤严重，已无法上场'));
      if (hero.teamIndex) this.takeOff(hero);
      return;
    }
    this.findPlace(hero);
    hero.teamIndex = this.teamIndex + 1;
    this.team.add(hero);
    if (!this.field.roleOf(hero)) this.field.add(hero, this.stage.enter(hero));
    if (hero.isSelect === rules.Standing.FREE) hero.isSelect = rules.Standing.PLACED;
    this.redraw();
    GuideManager.check(GuideEvent.COMBAT_READY_SELECT);
  }

  private findPlace(hero: ReadyHero) {
    const place = guidePlace(hero, GuideManager.data?.id);
    if (place) set(hero, place);
    else if (!hero.x || !hero.y) set(hero, rules.startPoint(hero.heroSimple.job, this.field.area));
  }

  protected override takeOff(hero: ReadyHero, fade = true) {
    this.teamData[hero.teamIndex - 1]?.remove(hero);
    hero.teamIndex = 0;
    super.takeOff(hero, fade);
  }

  protected removeRole(role: RoleActor, fade: boolean) {
    CombatObj.delObj(role, fade);
  }

  protected showArea(isShown: boolean) {
    if (CombatManager.gameMap) CombatManager.gameMap.showCombatArea = isShown;
  }

  protected onMoved(hero: ReadyHero, x: number, y: number) {
    set(hero, { x, y });
  }

  protected override onDropped() {
    GuideManager.check(GuideEvent.COMBAT_READY_MOVE);
  }

  protected override onRoleTap(hero: ReadyHero) {
    if (!GuideManager.data) super.onRoleTap(hero);
  }

  /** Another team comes onto the stage. */
  protected onTab(index: number) {
    this.teamIndex = index;
    timers.clearAll(this);
    this.field.forget();
    this.stage.clear();
    this.stage.callEnemies(this.info.enemys.filter(({ teamIndex }) => teamIndex === index + 1));
    this.stage.call(this.candidates, (hero) => this.team.has(hero) && this.addObj(hero));
    if (this.team.heroes.length < (this.mode.leastHeroes ?? 0)) this.onBtnYJ();
    this.redraw();
  }

  protected onBtnYJ() {
    const { team, mode, field } = this;
    this.stage.callOff();
    timers.clearAll(this);
    for (const hero of team.heroes) {
      if (hero.isSelect === rules.Standing.FIXED) this.addObj(hero);
      else this.takeOff(hero, false);
    }
    const room = this.mostHeroes - team.heroes.length;
    const forStars = mode.choosesForStars ? starFill(this.starConds, this.candidates, this.placed, room) : [];
    if (forStars.length) this.ui.camps.resetAll();
    const fits = (hero: ReadyHero, chosen: readonly ReadyHero[]) => this.hasRoomFor(hero, chosen);
    const chosen = forStars.length ? forStars : rules.fill(this.shownHeroes, this.placed, room, fits);
    for (const hero of chosen) this.addObj(hero);
    for (const { hero, x, y } of rules.arrange(team.heroes, field.area)) field.move(hero, x, y);
    if (!forStars.length) GuideManager.check(GuideEvent.COMBAT_READY_ONE);
  }
}
