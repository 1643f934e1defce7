import { Area, all, getLang, hold, panel, panels, register, rows } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { CombatPosInfo, HeroSimple, PetIcon, ReadyHero, TalkInfo } from '../../../net/wire/records';
import type { HeadMarks } from '../../comp/head/headLook';
import { emphasise } from '../../hero/zhuZhen/emphasise';
import { CombatObj } from '../CombatObj';
import { LineUpPanel } from '../lineUp/LineUpPanel';
import * as rules from '../lineUp/lineUpRules';
import { Team } from '../lineUp/Team';
import type { RoleActor } from '../RoleActor';
import { GroupField, myArea } from './GroupField';
import { drawTab, hasCopies, isKept, type KeptLineUp, positionsOf } from './keptLineUp';

const TALK_OP = 2;
/** Takes the line-up into use, in place of the one that is kept for a kind of fight. */
const IN_USE = 0;
/** Stays in the line-up when the others are chosen anew. */
const LEADER = 1;

/** The line-ups that the player keeps, one for each kind of fight. */
export class GroupPanel extends panel(
  {
    scene: 'ui/panel/group/GroupPanel.scene',
    res: [
      ...['ui/com/group.atlas', 'ui/cn/combat.atlas', 'ui/com/combat.atlas', 'ui/cn/group.atlas'],
      'ui/com/assistan/petMini.atlas',
      'ui/panel/combat/BloodBar.prefab',
    ],
    name: 'GroupPanel',
    full: true,
    loading: true,
    controls: { listTab: rows(Button), boxField: Area, ...all(Button, 'btnSave', 'btnUse') },
  },
  LineUpPanel,
) {
  readonly combatNum = 6;
  /** The heroes of the line-up that comes next. */
  coming: readonly ReadyHero[] = [];
  heroList: readonly ReadyHero[] = [];
  tabList: readonly CombatPosInfo[] = [];
  combatType = 0;
  /** The line-up isn't as the server knows it. */
  isChange = false;
  private hasSaved = false;

  private readonly teamData = new Team();
  private readonly lawn = new GroupField();

  override open(...lineUp: KeptLineUp) {
    super.open(...lineUp);
  }

  GC_COMBAT_POS_QUERY(...lineUp: KeptLineUp) {
    if (this.isToldAgain) {
      // What was saved may have got lost on the way.
      this.isChange ||= this.hasSaved && !isKept(this.coming.filter(rules.isStanding), this.placed, this.field);
      if (this.isChange) return 'settled';
    }
    this.refresh(...lineUp);
  }

  /** Another line-up, or the same anew. */
  refresh(...lineUp: KeptLineUp) {
    this.args = lineUp;
    if (this.inStage()) this.take(lineUp);
  }

  reflushPet(pets: readonly PetIcon[], isRed: number) {
    this.showPets(pets, isRed);
  }

  override update() {
    super.update();
    if (this.inStage()) this.lawn.arrangeRoles();
  }

  protected override init() {
    super.init();
    const { boxField, camps, listTab, btnSave, btnUse } = this.ui;
    boxField.addChild(this.lawn);
    this.field.area = myArea;
    camps.showJob(true);
    camps.setHandler(() => this.redraw());
    listTab.renderHandler = (cell, index) => drawTab(cell as Button, this.tabList[index], this.combatType);
    listTab.mouseHandler = (kind, index) => {
      if (kind === 'click') this.onTab(this.tabList[index]);
    };
    btnSave.onClick = () => this.onSave();
    btnUse.onClick = () => this.send(IN_USE);
  }

  protected override onShow() {
    this.ui.camps.resetAll();
    this.take(this.args as KeptLineUp);
    this.playTalk();
  }

  protected override draw() {
    super.draw();
    this.ui.listTab.array = this.tabList;
  }

  protected override onClose() {
    this.field.forget();
    this.teamData.clear();
  }

  private take([tabList, combatType, pets, isPetRed, isBackupRed, backup]: KeptLineUp) {
    this.heroList = this.coming;
    this.tabList = tabList;
    this.combatType = combatType;
    this.field.clear();
    this.teamData.clear();
    for (const hero of this.heroList.filter(rules.isStanding)) this.addObj(hero, false);
    this.showStrips(pets, isPetRed, backup, isBackupRed);
    this.isChange = false;
    this.hasSaved = false;
    this.redraw();
  }

  // Who is there

  protected get heroes() {
    return this.heroList;
  }

  protected get placed() {
    return this.teamData.heroes;
  }

  protected get team() {
    return this.teamData;
  }

  protected get shownHeroes() {
    return this.sorted.filter(({ heroSimple }) => this.ui.camps.allows(heroSimple));
  }

  private get sorted() {
    return [...this.heroList].sort(rules.lineUpOrder(this.backup, rules.byStrength));
  }

  protected marksOf(hero: ReadyHero): HeadMarks {
    const isPlaced = this.team.has(hero);
    return {
      backup: this.isHelper(hero),
      select: isPlaced,
      lock: !isPlaced && this.placed.some((other) => rules.areSame(hero, other)),
      link: this.isLinkPlaced(hero),
    };
  }

  protected findRole(heroID: number) {
    const hero = this.placed.find(({ heroSimple }) => heroSimple.id === heroID);
    return hero && this.field.roleOf(hero);
  }

  protected isMeant({ id }: HeroSimple, _heroUuid: string, heroID: number) {
    return id === heroID;
  }

  protected override talksAtOnce({ flag }: TalkInfo) {
    return flag === 0;
  }

  // What the player does

  protected refusalOf(hero: ReadyHero) {
    const { placed } = this;
    if (placed.some((other) => rules.areSame(hero, other))) return '不可上阵相同英雄';
    if (this.isLinkPlaced(hero)) return '链接英雄已上阵';
    return placed.length < this.combatNum ? '' : '上阵人数已满';
  }

  protected join(hero: ReadyHero) {
    this.addObj(hero);
    MsgSender.CG_TALK_QUERY(TALK_OP, hero.heroSimple.id);
  }

  private addObj(hero: ReadyHero, jump = true) {
    this.teamData.add(hero);
    this.field.add(hero, this.lawn.addRole(hero, jump));
    if (hero.isSelect === rules.Standing.FREE) hero.isSelect = rules.Standing.PLACED;
    this.isChange = true;
    this.redraw();
  }

  protected override takeOff(hero: ReadyHero, fade = true) {
    super.takeOff(hero, fade);
    this.isChange = true;
  }

  protected removeRole(role: RoleActor, fade: boolean) {
    CombatObj.delObj(role, fade);
  }

  protected showArea(isShown: boolean) {
    this.lawn.showArea(isShown);
  }

  /** Where he stands is looked up when the line-up is saved. */
  protected onMoved() {
    this.isChange = true;
  }

  protected onBtnYJ() {
    for (const hero of this.placed) if (hero.heroSimple.id !== LEADER) this.cancelObj(hero, false);
    const room = this.combatNum - this.placed.length;
    for (const hero of rules.fill(this.sorted, this.placed, room)) this.addObj(hero);
    for (const { hero, x, y } of rules.arrange(this.placed, myArea)) this.field.move(hero, x, y);
  }

  // Leaving and saving

  private onTab({ combatType }: CombatPosInfo) {
    if (combatType !== this.combatType) this.quit(() => this.ask(combatType), '阵容发生了改变，是否保存?');
  }

  private ask(combatType: number) {
    MsgSender.CG_COMBAT_POS_QUERY(combatType);
  }

  protected onExit() {
    this.quit(() => this.close());
  }

  /** Goes on once the player has decided whether to keep what he has changed. */
  private quit(goOn: () => void, question = '阵容发生了改变，是否保存并退出?') {
    if (!this.isChange) return goOn();
    panels.Alert.open(2, getLang(question), () => this.onSave(goOn), goOn);
  }

  private onSave(goOn?: () => void) {
    const question = getLang('当前有{1}的英雄未在助阵中上阵，是否确定保存？', [emphasise('满足助阵条件')]);
    this.checkBackUp(question, () => this.onSureSave(goOn));
  }

  private onSureSave(goOn?: () => void) {
    if (!this.inStage() || !this.send(this.combatType)) return;
    // Whatever the server says to it, the page is told what has been kept.
    hold(this.ui.btnSave);
    this.isChange = false;
    this.hasSaved = true;
    goOn?.();
  }

  private send(combatType: number) {
    const { placed } = this;
    const isRefused = hasCopies(placed);
    if (isRefused) FloatTip.add(getLang('不可上阵相同英雄'));
    else MsgSender.CG_COMBAT_POS_UPDATE(combatType, positionsOf(placed, this.field), 0);
    return !isRefused;
  }
}

register({ GroupPanel });
