import { addEff } from '../../../core/actor/effects';
import { GameSteps } from '../../../core/games/GameSteps';
import { SoundManager } from '../../../core/SoundManager';
import { onDrag } from '../../../engine/drag';
import { Circle } from '../../../engine/geometry';
import type { Press } from '../../../engine/input';
import { Image, Node } from '../../../engine/ui';
import { MarbleUnitInfo } from '../../../net/wire/records';
import { RADIUS, Unit } from './field';
import { Marble } from './Marble';
import { MarbleAimLine } from './MarbleAimLine';
import { type MarbleRun, strengthOf } from './MarbleRun';
import { Vector2 } from './Vector2';

const [HIT, DAMAGE, SPEED] = [602083, 602086, 602085];
const [AIM_SOUND, SHOT_SOUND, HIT_SOUND, DAMAGE_SOUND, SPEED_SOUND] = [61101, 61102, 61103, 61104, 61105];
const ARROW = 'ui/com/copy/marble/image_jiantou.png';
const HERO = Object.assign(new MarbleUnitInfo(), { icon: 6, scale: 100, bodyRadius: RADIUS });

/** The field of a run, on which the player aims and shoots. */
export class MarbleField extends Node {
  private readonly aimLine = this.addChild(new MarbleAimLine());
  private readonly layer = this.addChild(new Node());
  private readonly hero = this.addChild(Marble.take(HERO));
  private readonly arrow = this.hero.addChildAt(new Image(ARROW), 0);
  private readonly marbles = new Map<MarbleUnitInfo, Marble>();
  private readonly steps = new GameSteps(this, () => this.follow());
  private run: MarbleRun | undefined;
  private onShot = () => {};
  /** Only a finger that has come down on a resting ball aims. */
  private isAiming = false;

  constructor() {
    super();
    this.hero.hitArea = new Circle(0, 0, RADIUS);
    this.hero.visible = false;
    this.arrow.setAnchor(0, 0.5);
    this.hero.on('down', () => this.takeAim());
    onDrag(this.hero, { move: (press) => this.aim(press), end: (press) => this.letGo(press) });
    this.clearAim();
  }

  /** Shows a run, which goes on as it is if it is there already. `onShot` hears of each shot. */
  show(run: MarbleRun | undefined, onShot: () => void) {
    this.onShot = onShot;
    if (run === this.run) return;
    this.clear();
    this.run = run;
    this.hero.visible = run !== undefined;
    if (!run) return;
    for (const unit of run.units) this.marbles.set(unit, this.layer.addChild(Marble.take(unit)));
    this.follow();
  }

  clear() {
    this.steps.end();
    this.clearAim();
    this.isAiming = false;
    this.run = undefined;
    this.hero.visible = false;
    for (const marble of this.marbles.values()) marble.release();
    this.marbles.clear();
  }

  /** The ball has met a monster. */
  hit(unit: MarbleUnitInfo) {
    const { x, y } = this.run!.position;
    const marble = this.marbles.get(unit);
    addEff(this, HIT, (x + unit.x) / 2, (y + unit.y) / 2);
    SoundManager.playSound(HIT_SOUND);
    marble?.drawHealth();
    if (unit.curHp > 0) return;
    this.marbles.delete(unit);
    marble?.release();
  }

  /** The ball has taken up a buff. */
  pick(unit: MarbleUnitInfo) {
    const isDamage = unit.unitType === Unit.DAMAGE;
    addEff(this.hero, isDamage ? DAMAGE : SPEED, 0, 0);
    SoundManager.playSound(isDamage ? DAMAGE_SOUND : SPEED_SOUND);
    this.marbles.get(unit)?.fade();
    this.marbles.delete(unit);
  }

  private follow() {
    const { position } = this.run!;
    this.hero.setPos(position.x, position.y);
  }

  private takeAim() {
    this.isAiming = this.run?.canAim ?? false;
    if (this.isAiming) SoundManager.playSound(AIM_SOUND);
  }

  private aim(press: Press) {
    this.clearAim();
    const finger = this.fingerOf(press);
    const line = this.isAiming ? this.run?.aim(finger) : undefined;
    if (!line) return;
    const way = line.start.subtract(finger);
    this.arrow.visible = true;
    this.arrow.rotation = (Math.atan2(way.y, way.x) * 180) / Math.PI;
    this.arrow.scaleX = strengthOf(way.magnitude());
    this.aimLine.draw(line);
    for (const unit of line.inTheWay) this.marbles.get(unit)!.isAimedAt = true;
  }

  private letGo(press: Press | undefined) {
    this.clearAim();
    const { run } = this;
    if (!press || !run || !this.isAiming || !run.shoot(this.fingerOf(press))) return;
    SoundManager.playSound(SHOT_SOUND);
    this.steps.begin(run);
    this.onShot();
  }

  private fingerOf(press: Press) {
    const { x, y } = press.at(this);
    return new Vector2(x, y);
  }

  private clearAim() {
    this.arrow.visible = false;
    this.aimLine.clear();
    for (const marble of this.marbles.values()) marble.isAimedAt = false;
  }
}
