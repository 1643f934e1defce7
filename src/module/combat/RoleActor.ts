import { ActionName } from '../../core/actor/ActionName';
import { ActionState } from '../../core/actor/ActionState';
import type { Bounds } from '../../core/actor/SpineActor';
import { Global } from '../../core/Global';
import { lastIndexOf } from '../../core/lists';
import { Rect } from '../../engine/geometry';
import { set } from '../../engine/set';
import { Label } from '../../engine/ui';
import type { BuffConfig, CombatObjInfo, ReadyHero } from '../../net/wire/records';
import { BloodBar } from './BloodBar';
import { BODY_SCALE, Buff } from './Buff';
import { CombatTimer } from './CombatTimer';
import { EffectFigure } from './EffectFigure';
import { riseHead } from './riseHead';

type Pressed = (actor: RoleActor) => void;

const BAR_WIDTH = 100;
/** How far above its head a figure's bar and its damage begin. */
export const OVER_HEAD = 50;

/**
 * Somebody on a battle field, or anywhere else where a figure has effects, a health bar or buffs. What moves it is the
 * owner's: it knows nothing of the fight.
 */
export class RoleActor extends EffectFigure {
  /** The number by which a fight names it. */
  objID = 0;
  /** 13 is a helper who waits beside the field. */
  objType = 0;
  /** The hero's id, in a line-up. */
  subID = 0;
  /** In a line-up: 1 is the player's own hero, 2 one that the fight lends him. */
  subType = 0;
  /** 1 is the player's side. */
  side = 0;
  lv = 0;
  /** Leaves the prizes of the fight when it dies. */
  isDrop = false;
  /** What it was made from. */
  data: ReadyHero | CombatObjInfo | undefined;

  hp = 0;
  hpMax = 0;
  /** What the record has told last; `hp` follows when the blow is seen. */
  hpSync = 0;
  /** A shield's strength. */
  hudun = 0;
  mp = 0;
  mpMax = 0;
  mpPerSec = 0;
  /** Its own speed; `speed` is the present one. */
  speedAttr = 0;
  /** When its present skill began. */
  actionStamp = 0;

  /** The newest last. */
  readonly buffList: Buff[] = [];
  bloodBar: BloodBar | undefined;
  txtSkill: Label | undefined;

  mouseDownFun: Pressed | undefined;
  mouseUpFun: Pressed | undefined;

  /** 1 looks to the right. The dead don't turn. */
  get way() {
    return this.getWay();
  }
  set way(way: number) {
    if (this.state !== ActionState.DEAD && this.state !== ActionState.REVIVE) this.setWay(way);
  }

  // Life

  override show(isAdd = false, endAlpha = 1) {
    super.show(isAdd, endAlpha);
    this.playState(ActionState.STAND, ActionName.STAND, true);
    this.off('down', this.onDown, this).on('down', this.onDown, this);
    this.off('up', this.onUp, this).on('up', this.onUp, this);
  }

  override update() {
    super.update();
    this.updateBloodBar();
  }

  override disable() {
    this.alpha = 1;
    super.disable();
    this.off('down', this.onDown, this).off('up', this.onUp, this);
    this.delBloodBar();
    this.mouseDownFun = undefined;
    this.mouseUpFun = undefined;
    this.txtSkill?.destroy();
    this.txtSkill = undefined;
  }

  /** Advances what goes by the owner's clock: a walk, and the end of buffs. */
  override refresh(now: number, bounds?: Bounds) {
    super.refresh(now, bounds);
    this.refreshBuffList(now);
  }

  /** The record tells how large it is, whatever its body is. */
  override onChangeMode() {
    const { width, height } = this;
    this.hitArea = new Rect(-width / 2, -height, width, height);
    if (Global.debugROLE) this.graphics.clear().rect(-width / 2, -height, width, height, '#FFF000', 0.5);
  }

  override talk(html: string, duration = 0, side = -1) {
    const bubble = super.talk(html, duration, side);
    return bubble.setPos(Math.sign(bubble.x) * this.width, -this.height);
  }

  getBodyScaleX() {
    return this.bodySp.scaleX;
  }

  /** Somebody who walks goes on to the same place at the new speed. */
  changeSpeed(speedAttr: number, speed: number) {
    this.speedAttr = speedAttr;
    this.speed = speed;
    const isWalking = this.state === ActionState.MOVE || this.state === ActionState.MOVE2;
    if (!isWalking || !this.lineto) return;
    const { tx, ty, type } = this.lineto;
    this.moveTo(CombatTimer.time, tx, ty, this.state, undefined, type, false);
  }

  // Health and rage

  /** With a level the bar shows that in place of the rage, and with a job its sign. */
  showBloodBar(lv = 0, job = 0) {
    if (!this.bloodBar) {
      this.bloodBar = this.addChildAt(new BloodBar(this.side), 0);
      this.bloodBar.alpha = 0;
    }
    this.bloodBar.update2(lv, job);
    this.bloodBar.setPos(-BAR_WIDTH / 2, -this.height - OVER_HEAD + this.getHorseDy());
  }

  updateBloodBar() {
    const { bloodBar } = this;
    if (!bloodBar) return;
    // It comes with the figure, not before it.
    if (!bloodBar.alpha && !this.isComing) bloodBar.alpha = 1;
    bloodBar.update(this.hp, this.hpMax, this.mp, this.mpMax, this.hudun);
  }

  delBloodBar() {
    this.bloodBar?.destroy();
    this.bloodBar = undefined;
  }

  setBloodBarVisible(visible: boolean) {
    if (this.bloodBar) this.bloodBar.visible = visible;
  }

  /** Once in every second of the fight. */
  refreshMp() {
    if (this.state === ActionState.DEAD) return;
    if (this.mpMax > 0) this.mp = Math.min(this.mp + this.mpPerSec, this.mpMax);
    this.updateBloodBar();
  }

  // Buffs

  findBuff(id: number) {
    return this.buffList[lastIndexOf(this.buffList, (buff) => buff.id === id)] as Buff | undefined;
  }

  /** A buff that it has already begins anew, as the newest. A duration of -1 has no end. */
  addBuff(id: number, config: BuffConfig, duration: number, now: number) {
    const known = this.findBuff(id);
    if (known) this.buffList.splice(this.buffList.indexOf(known), 1);
    const buff = known ?? new Buff(id, config);
    buff.stamp = duration === -1 ? Number.MAX_SAFE_INTEGER : now + duration;
    this.buffList.push(buff);
    if (!known) this.addFxDy(config.hitEffect, false, undefined, this.getHorseDy());
    if (config.keepEffect && config.keepPos) this.setPosEffect(config);
    this.showLook(config.keepPos, config);
    return buff;
  }

  removeBuff(id: number) {
    const buff = this.findBuff(id);
    if (buff) this.removeBuffEffect(buff, this.buffList.indexOf(buff));
  }

  /** Takes a buff away. What was hidden beneath it comes to light. */
  removeBuffEffect({ config }: Buff, index: number) {
    this.buffList.splice(index, 1);
    const { keepPos } = config;
    if (!keepPos) return;
    const sharing = this.buffList.filter((buff) => buff.config.keepPos === keepPos).map((buff) => buff.config);
    const shown = sharing.filter(({ keepEffect }) => keepEffect).at(-1);
    if (shown) this.setPosEffect(shown);
    else this.delPosEffect(keepPos);
    if (this.findBuffFromPos(keepPos) < index) this.showLook(keepPos, sharing.at(-1));
  }

  clearBuffsOnDie() {
    this.removeBuffs((buff) => !buff.config.holdOnDie);
  }

  refreshBuffList(now: number) {
    if (this.buffList.length) this.removeBuffs((buff) => buff.stamp < now);
  }

  /** The place in the list of the newest buff that shows there; -1 for none. */
  findBuffFromPos(keepPos: number) {
    return lastIndexOf(this.buffList, (buff) => buff.config.keepPos === keepPos);
  }

  findPosEffect(place: number) {
    return this.fxList.find((effect) => effect.place === place);
  }

  /** Each place has one effect, whichever buffs share it. */
  setPosEffect({ keepEffect, keepPos, pos, scale }: BuffConfig) {
    const present = this.findPosEffect(keepPos);
    if (present) {
      present.loadBody(keepEffect);
      this.setFxPos(present, pos[0], this.getHorseDy());
    }
    const effect = present ?? this.addFxDy(keepEffect, true, pos[0], this.getHorseDy());
    if (!effect) return;
    effect.place = keepPos;
    effect.setScale((scale / 100) * BODY_SCALE);
  }

  delPosEffect(place: number) {
    for (const effect of this.fxList.slice()) if (effect.place === place) this.delFx(effect);
  }

  // Words

  /** The name of a skill, one character below the other. The caller places it, and takes it away. */
  showSkillName(text: string): Label {
    this.txtSkill ??= set(new Label(), {
      color: '#e6dabb',
      fontSize: 52,
      width: 52,
      height: 200,
      wordWrap: true,
      stroke: 3,
      strokeColor: '#000000',
      font: Global.font2,
    });
    this.addChild(this.txtSkill).text = text;
    this.txtSkill.x = this.width / 2 + 4;
    return this.txtSkill;
  }

  /** Tells that a hero joins: his head rises from the figure. */
  addTeamHead(icon: number | string, done?: () => void) {
    riseHead(this, icon, done);
  }

  /** The looks that are more than an effect; without a config the figure's own. */
  private showLook(keepPos: number, config?: BuffConfig) {
    if (keepPos === Buff.POS_SPECIAL) Buff.setSpecialEffect(this, config);
    if (keepPos === Buff.POS_BODY) Buff.changeBody(this, config?.buffType ?? 0, config);
  }

  private removeBuffs(isOver: (buff: Buff) => boolean) {
    for (let index = this.buffList.length - 1; index >= 0; index--) {
      const buff = this.buffList[index];
      if (isOver(buff)) this.removeBuffEffect(buff, index);
    }
  }

  private onDown() {
    this.mouseDownFun?.(this);
  }

  private onUp() {
    this.mouseUpFun?.(this);
  }
}
