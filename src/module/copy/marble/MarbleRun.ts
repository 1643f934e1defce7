import type { MarbleGameInfo, MarbleUnitInfo } from '../../../net/wire/records';
import { aimFrom } from './aim';
import { FIELD, isMonster, RADIUS, Unit } from './field';
import { Vector2 } from './Vector2';

/** What the ball keeps of its speed at each step, and how slow it comes to rest. */
const FRICTION = 0.98;
const REST = 0.1;

/** The drag for a shot of full strength, and what its strength makes of the speed. */
const FULL_DRAG = 100;
const POWER = 50;
const LEAST_SPEED = 10;

const DAMAGE = 1;

/** What happens to the ball, as it happens. */
export interface MarbleWatcher {
  /** It has met a monster, which has lost health. */
  hit(unit: MarbleUnitInfo, points: number): void;
  /** It has taken up a buff. */
  pick(unit: MarbleUnitInfo): void;
  rest(): void;
  /** No shot is left, or the boss is dead. */
  over(): void;
}

export const strengthOf = (drag: number) => Math.min(drag, FULL_DRAG) / FULL_DRAG;

const healthOf = (units: readonly MarbleUnitInfo[]) =>
  units.filter(isMonster).reduce((sum, { curHp }) => sum + curHp, 0);

/** One run of the marbles, as the server keeps it: a ball that is shot at monsters. */
export class MarbleRun {
  position: Vector2;
  velocity = Vector2.ZERO;
  isMoving = false;
  isOver = false;
  points: number;
  shots: number;
  /** What the next monster suffers beyond the usual damage. */
  bonus: number;
  /** Those still on the field. */
  readonly units: MarbleUnitInfo[];

  private readonly all: readonly MarbleUnitInfo[];
  readonly most: number;
  /** After a shot the ball meets once more what it rests against. */
  private isSettled = true;

  constructor(
    { x, y, gamePoint, curCnt, maxCnt, atkBufValue, list }: MarbleGameInfo,
    private readonly watcher: MarbleWatcher,
  ) {
    this.position = new Vector2(x, y);
    this.points = gamePoint;
    this.shots = curCnt;
    this.most = maxCnt;
    this.bonus = atkBufValue;
    this.all = list;
    this.units = [...list];
  }

  get shotsLeft() {
    return Math.max(0, this.most - this.shots);
  }

  get canAim() {
    return !this.isOver && !this.isMoving && this.shotsLeft > 0;
  }

  /** Whether the server tells nothing new: a slow answer neither takes back a shot nor disturbs whoever aims. */
  knows({ curCnt, gamePoint }: MarbleGameInfo) {
    return !this.isOver && curCnt <= this.shots && (this.isMoving || gamePoint <= this.points);
  }

  /** Whether the server hasn't heard of all that the ball has hit. Its points may be others than those known here. */
  isAheadOf({ list }: MarbleGameInfo) {
    return healthOf(this.units) < healthOf(list);
  }

  /** Where the ball would go if it were let go now; nothing as long as the finger is on it. */
  aim(finger: Vector2) {
    const drag = finger.subtract(this.position).magnitude();
    return this.canAim && drag > RADIUS ? aimFrom(this.position, finger, this.units.filter(isMonster)) : undefined;
  }

  /** The ball flies away from the finger. */
  shoot(finger: Vector2) {
    const line = this.aim(finger);
    if (!line?.bounces.length) return false;
    const strength = strengthOf(finger.subtract(this.position).magnitude());
    const speed = (POWER * (1 + strength)) / 10 + LEAST_SPEED;
    this.velocity = line.bounces[0].subtract(this.position).normalize().multiply(speed);
    this.shots++;
    this.isMoving = true;
    this.isSettled = false;
    return true;
  }

  step() {
    if (this.isOver || this.isSettled) return;
    if (this.isMoving) this.move();
    else this.isSettled = true;
    this.meetWalls();
    this.meetMonsters();
    this.meetBuffs();
  }

  /** Takes the ball out of the monsters that it lies in. */
  makeRoom() {
    for (const unit of this.unitsOf(isMonster)) {
      const centre = new Vector2(unit.x, unit.y);
      const apart = this.position.subtract(centre);
      const reach = RADIUS + unit.bodyRadius;
      if (apart.magnitude() < reach) this.position = centre.add(apart.normalize().multiply(reach + 1));
    }
  }

  private move() {
    this.position = this.position.add(this.velocity);
    this.velocity = this.velocity.multiply(FRICTION);
    if (this.velocity.magnitude() < REST) this.stop();
  }

  private stop() {
    this.velocity = Vector2.ZERO;
    this.isMoving = false;
    this.makeRoom();
    this.watcher.rest();
    const isBossDead = this.all.some(({ unitType, curHp }) => unitType === Unit.BOSS && curHp <= 0);
    if (this.shotsLeft > 0 && !isBossDead) return;
    this.isOver = true;
    this.watcher.over();
  }

  private meetWalls() {
    const { position, velocity } = this;
    const x = Math.min(Math.max(position.x, RADIUS), FIELD.width - RADIUS);
    const y = Math.min(Math.max(position.y, RADIUS), FIELD.height - RADIUS);
    if (x === position.x && y === position.y) return;
    this.position = new Vector2(x, y);
    this.velocity = new Vector2(
      x === position.x ? velocity.x : -velocity.x,
      y === position.y ? velocity.y : -velocity.y,
    );
  }

  /** Several can be met at once; each throws the ball back. */
  private meetMonsters() {
    for (const unit of this.unitsOf(isMonster)) {
      if (Math.floor(this.distanceTo(unit)) > RADIUS + unit.bodyRadius + 1) continue;
      unit.curHp = Math.max(0, unit.curHp - DAMAGE - this.bonus);
      this.bonus = 0;
      if (!unit.curHp) this.remove(unit);
      const points = unit.curHp ? unit.hitScore : unit.killScore;
      this.points += points;
      this.velocity = this.velocity.reflect(this.position.subtract(new Vector2(unit.x, unit.y)).normalize());
      this.watcher.hit(unit, points);
    }
  }

  private meetBuffs() {
    for (const unit of this.unitsOf((unit) => !isMonster(unit))) {
      if (this.distanceTo(unit) >= RADIUS + unit.bodyRadius) continue;
      if (unit.unitType === Unit.DAMAGE) this.bonus = unit.effect;
      else this.velocity = this.velocity.multiply(unit.effect / 100);
      unit.curHp = 0;
      this.remove(unit);
      this.watcher.pick(unit);
    }
  }

  /** The last one first. */
  private unitsOf(isWanted: (unit: MarbleUnitInfo) => boolean) {
    return this.units.filter(isWanted).reverse();
  }

  private distanceTo({ x, y }: MarbleUnitInfo) {
    return Math.hypot(x - this.position.x, y - this.position.y);
  }

  private remove(unit: MarbleUnitInfo) {
    this.units.splice(this.units.indexOf(unit), 1);
  }
}
