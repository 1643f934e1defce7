import { ActionName } from '../../../core/actor/ActionName';
import { ActionState } from '../../../core/actor/ActionState';
import type { EffectActor } from '../../../core/actor/EffectActor';
import { addEffLoop } from '../../../core/actor/effects';
import { Motion } from '../../../core/actor/LineTo';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/ui';
import type { MmoObjInfo } from '../../../net/wire/records';
import { ServerClock } from '../../../session/ServerClock';
import { type MoveStep, MoveTimeline } from './MoveTimeline';
import { RoomUnit } from './RoomUnit';

/** From the feet up to the name. */
const NAME_Y = -160;
/** A figure this far from where it stops jumps there. */
const TOO_FAR = 100;
/** Below this distance, in pixels, a figure has arrived. */
const NEAR = 5;
/** How much more than its speed a figure moves to catch up. */
const PULL = 0.3;
/** A figure that is thrown back flies as many pixels a second, and 60 high in the middle of its way. */
const FLIGHT_SPEED = 1000;
const FLIGHT = { a: -800, b: 200, coefficient: 0.3 };
/** The state of a figure that is thrown back. */
const { MOVE2: FLYING } = ActionState;

/** A unit that walks where the server says, at the server's times. */
export class RoomMover extends RoomUnit {
  readonly timeline = new MoveTimeline();
  /** It walks after its time line, and did so last at `moveStamp`. */
  moveFlag = false;
  moveStamp = 0;
  /** When a timed action ends, in the server's time. */
  stampAct = -1;
  protected nameColor = '#fff6e4';
  protected txtName: Label | undefined;
  private readonly effects = new Map<number | string, EffectActor>();

  constructor() {
    super();
    this.setScale(0.8);
  }

  setName(text: string) {
    this.txtName ??= this.addChild(makeName(this.nameColor));
    this.txtName.text = text;
  }

  override setData(data: MmoObjInfo) {
    super.setData(data);
    this.loadBody(data.body);
    this.setWay(data.dir === 1 ? 1 : -1);
    this.stand();
    this.show();
    this.moveFlag = false;
    this.timeline.speed = data.speed;
    this.timeline.clear();
    this.timeline.setOrigin(data.x, data.y);
  }

  override disable() {
    super.disable();
    for (const key of [...this.effects.keys()]) this.removeEffect(key);
    this.txtName?.destroy();
    this.txtName = undefined;
  }

  toward(x: number) {
    this.setWay(x > this.x ? 1 : -1);
  }

  getToward() {
    return this.getWay();
  }

  /** Walks to a point from a moment of the server's time on. Returns how long that takes, in ms. */
  override moveTo(stamp: number, x: number, y: number) {
    return this.setOff(this.timeline.addMove(stamp, x, y), x);
  }

  /** The same through several points: x, y, x, y and so on. */
  moveToRoute(stamp: number, route: readonly number[]) {
    return this.setOff(this.timeline.addMoveRoute(stamp, route), route[0]);
  }

  stop(stamp: number) {
    const { timeline } = this;
    this.moveFlag = false;
    timeline.addStop(stamp);
    const isFar = Math.hypot(timeline.x - this.x, timeline.y - this.y) >= TOO_FAR;
    const share = isFar ? 1 : 0.5;
    this.setPos(this.x + (timeline.x - this.x) * share, this.y + (timeline.y - this.y) * share);
  }

  override refresh(now: number) {
    const isActing = this.state === ActionState.COLLECT || this.state === ActionState.STUN;
    if (isActing && now > this.stampAct) {
      this.stand();
      this.removeEffect(ActionState.STUN);
    }
    if (this.state === FLYING) this.fly(now);
    else if (this.moveFlag) this.follow(now);
    const isWalking = this.action === ActionName.MOVE || this.action === ActionName.MOVE_RIDE;
    if (this.moveFlag || this.state !== ActionState.STAND || !isWalking) return;
    this.play(ActionName.STAND);
    this.onArrive();
  }

  /** Throws the figure back to a point. */
  hitFly(stamp: number, x: number, y: number, onEnd?: (stamp: number, unit: RoomMover) => void) {
    this.timeline.addPos(stamp, x, y);
    this.moveFlag = false;
    this.speed = FLIGHT_SPEED;
    this.setWay(x > this.x ? -1 : 1);
    const landed = () => {
      this.stand();
      // It was told to walk on while it was in the air.
      if (this.moveFlag) this.play(ActionName.MOVE);
      onEnd?.(stamp, this);
    };
    this.shiftTo(stamp, x, y, landed, Motion.JUMP);
    set(this.lineto!, FLIGHT);
    this.playState(FLYING, ActionName.HIT, true);
  }

  stand() {
    this.playState(ActionState.STAND, ActionName.STAND, true);
  }

  playCollect(seconds: number) {
    this.stampAct = ServerClock.getServerTime() + seconds * 1000;
    this.playState(ActionState.COLLECT, ActionName.COLLECT, true);
  }

  /** Hangs an effect on the figure until it is taken away under the same key. */
  addEffect(key: number | string, body: number | string, y: number) {
    this.removeEffect(key);
    const effect = addEffLoop(this, body, 0, y);
    this.effects.set(key, effect);
    return effect;
  }

  removeEffect(key: number | string) {
    this.effects.get(key)?.dispose();
    this.effects.delete(key);
  }

  /** The figure has come to a halt. */
  protected onArrive() {}

  private setOff(duration: number, x: number | undefined) {
    this.moveStamp = ServerClock.getServerTime();
    if (x !== undefined) this.toward(x);
    this.moveFlag = true;
    if (this.state !== FLYING && this.action !== ActionName.MOVE) this.play(ActionName.MOVE);
    return duration;
  }

  private fly(now: number) {
    // Clocks are corrected now and then: a flight never begins before its time.
    super.refresh(Math.max(now, this.lineto!.startStamp));
    this.moveStamp = now;
  }

  private follow(now: number) {
    const { timeline } = this;
    this.moveFlag = timeline.getMovePos(now);
    const step = timeline.moveCmd;
    if (step?.route) {
      if (timeline.x !== this.x) this.toward(timeline.x);
      this.setPos(timeline.x, timeline.y);
    } else if (step) this.catchUp(step, now);
    this.moveStamp = now;
  }

  /** Where messages were late the figure is behind its time: it walks on to the end, and is drawn to where it should be. */
  private catchUp({ speed, tx, ty }: MoveStep, now: number) {
    const distance = speed > 0 ? (speed / 1000) * Math.max(0, now - this.moveStamp) : Number.POSITIVE_INFINITY;
    this.stepTowards(tx, ty, distance);
    this.stepTowards(this.timeline.x, this.timeline.y, PULL * distance);
    if (this.x !== tx || this.y !== ty) this.moveFlag = true;
  }

  private stepTowards(x: number, y: number, length: number) {
    const distance = Math.hypot(x - this.x, y - this.y);
    const share = distance <= NEAR || length >= distance ? 1 : length / distance;
    this.setPos(share === 1 ? x : this.x + (x - this.x) * share, share === 1 ? y : this.y + (y - this.y) * share);
  }
}

/** What players call themselves is shown as it is, never translated. */
function makeName(color: string) {
  const label = new Label();
  set(label, { raw: true, fit: true, x: -100, y: NAME_Y, width: 200, fontSize: 24, align: 'center' });
  return set(label, { color, stroke: 2, strokeColor: '#232330' });
}
