import { askOnce } from '../../../core/askOnce';
import { all, getLang, panel, panels } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { BackupSlot, HeroSimple, PetIcon, ReadyHero, TalkInfo } from '../../../net/wire/records';
import { PetMiniBar } from '../../assistan/pet/PetMiniBar';
import { CampSelect } from '../../comp/camp/CampSelect';
import { HeroHeadList } from '../../comp/head/HeroHeadList';
import type { HeadMarks } from '../../comp/head/headLook';
import { emphasise } from '../../hero/zhuZhen/emphasise';
import { ZhuZhenMinBar } from '../../hero/zhuZhen/ZhuZhenMinBar';
import type { RoleActor } from '../RoleActor';
import { converse } from './converse';
import { DragField } from './DragField';
import { areLinked, clashOf, helpersBut, isHelping, lacksHelper, Standing } from './lineUpRules';
import { pullOut } from './pullOut';
import type { Team } from './Team';

/** The most heroes of a team, unless a fight wants fewer. */
export const FULL = 6;
const TALK_WAIT = 1500;

/**
 * A screen on which the player places his heroes: he taps them in a list or pulls them out of it, and drags them about
 * on the ground. What makes it another screen is where its figures stand, and who may join.
 */
export abstract class LineUpPanel extends panel(
  {
    controls: {
      heads: HeroHeadList,
      camps: CampSelect,
      petBar: PetMiniBar,
      helperBar: ZhuZhenMinBar,
      boxPower: Node,
      ...all(Label, 'txtCnt', 'txtPower'),
      ...all(Button, 'btnYJ', 'btnBack'),
    },
  },
  BasePanel,
) {
  /** The places of the heroes who help from behind. */
  protected backup: readonly BackupSlot[] = [];
  protected readonly field = new DragField({
    remove: (role, fade) => this.removeRole(role, fade),
    showArea: (isShown) => this.showArea(isShown),
    onTap: (hero) => this.onRoleTap(hero),
    onMoved: (hero, x, y) => this.onMoved(hero, x, y),
    onDropped: () => this.onDropped(),
  });

  /** What is to be said yet. */
  private talk: TalkInfo | undefined;

  // What a screen fills in

  /** All whom the player can choose from. */
  protected abstract get heroes(): readonly ReadyHero[];
  /** Those who are placed in any team. */
  protected abstract get placed(): readonly ReadyHero[];
  /** The team that is shown. */
  protected abstract get team(): Team;
  protected abstract get shownHeroes(): readonly ReadyHero[];
  protected abstract marksOf(hero: ReadyHero): HeadMarks;
  /** Why a hero can't be placed now; nothing if he can. */
  protected abstract refusalOf(hero: ReadyHero): string;
  /** The player places a hero. */
  protected abstract join(hero: ReadyHero): void;
  protected abstract onBtnYJ(): void;
  protected abstract onExit(): void;
  protected abstract removeRole(role: RoleActor, fade: boolean): void;
  protected abstract showArea(isShown: boolean): void;
  protected abstract onMoved(hero: ReadyHero, x: number, y: number): void;
  protected onDropped() {}
  protected abstract findRole(heroID: number, side: number): RoleActor | undefined;

  /** Takes a hero off whatever he is: he may be fixed. */
  protected takeOff(hero: ReadyHero, fade = true) {
    this.team.remove(hero);
    this.field.remove(hero, fade);
    hero.isSelect = Standing.FREE;
    this.redraw();
  }

  /** The player takes a hero off. */
  cancelObj(hero: ReadyHero, fade = true) {
    if (hero.isSelect === Standing.FIXED) FloatTip.add(getLang('这位英雄不愿离去，一定要参加战斗'));
    else this.takeOff(hero, fade);
  }

  // From the server

  refreshHero({ heroUuid, zhandouli }: HeroSimple) {
    const hero = this.heroes.find(({ heroSimple }) => heroSimple.heroUuid === heroUuid);
    if (hero) hero.heroSimple.zhandouli = zhandouli;
  }

  /** Other heroes help now: they leave the line-up. */
  refreshBackUp(helpers: readonly HeroSimple[], red: number) {
    for (const hero of this.heroes) if (isHelping(hero)) hero.isSelect = Standing.FREE;
    for (const [place, slot] of this.backup.entries()) {
      const helper = helpers[place]?.heroUuid ? helpers[place] : null;
      slot.heroSimple = helper;
      if (!helper) continue;
      const isSame = ({ heroSimple }: ReadyHero) => heroSimple.id === helper.id;
      for (const hero of this.placed.filter(isSame)) this.takeOff(hero);
      for (const hero of this.heroes.filter(isSame)) hero.isSelect = Standing.HELPER + place;
    }
    this.ui.helperBar.setData(this.backup, red);
    this.redraw();
  }

  /** Somebody has left all line-ups, to help or because of one who helps. */
  GC_COMBAT_BACKUP_DOWN(heroUuid: string, heroID: number, flag: number) {
    if (!flag) return;
    for (const hero of this.placed.filter((one) => this.isMeant(one.heroSimple, heroUuid, heroID))) this.takeOff(hero);
  }

  protected abstract isMeant(hero: HeroSimple, heroUuid: string, heroID: number): boolean;

  /** What comes while the screen is closed is said when it opens. */
  GC_TALK_QUERY(talk: TalkInfo) {
    this.talk = talk;
    if (this.inStage()) this.playTalk();
  }

  protected playTalk() {
    const { talk } = this;
    this.talk = undefined;
    if (!talk) return;
    const wait = this.talksAtOnce(talk) ? 0 : TALK_WAIT;
    const begin = () => converse(talk, (heroID, side) => this.findRole(heroID, side));
    if (wait) timers.once(wait, this, begin, { key: `talk ${talk.id}` });
    else begin();
  }

  protected talksAtOnce(_talk: TalkInfo) {
    return false;
  }

  // Helpers

  /** Whether somebody who helps keeps a hero from being placed; the player is asked if that one is to go. */
  protected isBackupHero(hero: ReadyHero) {
    const clash = clashOf(hero.heroSimple, this.backup);
    if (!clash) return false;
    const sendAway = () => MsgSender.CG_COMBAT_BACKUP_DO(helpersBut(clash.slot, this.backup));
    panels.Alert.open(2, getLang(clash.question, [emphasise('正在助阵中')]), sendAway);
    return true;
  }

  protected isLinkPlaced({ heroSimple }: ReadyHero) {
    return this.placed.some((other) => areLinked(heroSimple, other.heroSimple));
  }

  protected isHelper({ heroSimple }: ReadyHero) {
    return this.backup.some((slot) => slot.heroSimple?.heroUuid === heroSimple.heroUuid);
  }

  /** Reminds the player of heroes who could help before he goes on. */
  protected checkBackUp(question: string, goOn: () => void) {
    if (!lacksHelper(this.heroes, this.placed, this.backup)) goOn();
    else askOnce(`helpers for ${this.name}`, question, goOn, { countsNo: true });
  }

  protected showStrips(pets: readonly PetIcon[], isPetRed: number, backup: readonly BackupSlot[], isBackupRed: number) {
    const { petBar, helperBar } = this.ui;
    this.backup = backup;
    set(petBar, { visible: pets.length > 0, data: pets, red: isPetRed === 1 });
    helperBar.visible = backup.length > 0;
    helperBar.setData(backup, isBackupRed);
  }

  /** The pets have changed. */
  protected showPets(pets: readonly PetIcon[], isRed: number) {
    set(this.ui.petBar, { data: pets, red: isRed === 1 });
  }

  // The view

  protected override init() {
    const { heads, btnYJ, btnBack } = this.ui;
    heads.marksOf = (hero: ReadyHero) => this.marksOf(hero);
    heads.onTap = (hero: ReadyHero) => this.onHeadEvent(hero);
    btnYJ.onClick = () => this.onBtnYJ();
    btnBack.onClick = () => this.onExit();
    pullOut<ReadyHero>(heads.list, {
      begin: (hero, press) => this.pull(hero, press),
      move: (hero, press) => this.field.follow(hero, press),
      end: () => this.field.drop(),
    });
  }

  protected override draw() {
    const { heads, txtCnt, boxPower, txtPower } = this.ui;
    const { heroes } = this.team;
    const power = heroes.reduce((sum, { heroSimple }) => sum + heroSimple.zhandouli, 0);
    heads.dataSource = this.shownHeroes;
    set(txtCnt, { text: `${heroes.length}/${FULL}`, color: heroes.length === FULL ? '#72c196' : '#ffdd2d' });
    boxPower.visible = power > 0;
    txtPower.text = power;
  }

  /** A tap in the list brings a hero, or sends him home. */
  private onHeadEvent(hero: ReadyHero) {
    if (this.isBackupHero(hero)) return;
    if (this.team.has(hero)) return this.cancelObj(hero);
    const refusal = this.refusalOf(hero);
    if (refusal) FloatTip.add(getLang(refusal));
    else this.join(hero);
  }

  protected onRoleTap(hero: ReadyHero) {
    this.cancelObj(hero);
  }

  /** A hero leaves the list under the finger: he is placed as by a tap, and stands where he is let go. */
  private pull(hero: ReadyHero, press: Press) {
    if (!this.team.has(hero)) this.onHeadEvent(hero);
    if (!this.field.roleOf(hero)) return;
    this.showArea(true);
    this.field.follow(hero, press);
  }
}
