import type { Ease } from '../../../engine/ease';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import { tween, tweens } from '../../../engine/tweens';
import { Node } from '../../../engine/ui';

const FULL = 360;

/** Turns slowly as long as it is seen, and runs to where it shall stop: a wheel, or the arrow on one. */
export class Wheel extends Node {
  /** In degrees a second, while it doesn't run. */
  speed = 30;
  /** Hears of every turn, with an angle from 0 to 360. */
  onTurn: ((angle: number) => void) | undefined;
  private turnedAt = 0;

  /** Where it stands, from 0 to 360. */
  get angle() {
    return ((this.rotation % FULL) + FULL) % FULL;
  }

  /** Turns slowly, from where it stands. */
  idle() {
    tweens.stop(this);
    this.rotation = this.angle;
    this.turnedAt = frame.now;
    // Its page may have closed while it ran.
    if (this.onStage) timers.everyFrames(1, this, this.turn);
  }

  /** Runs to an angle, which may be several turns away. */
  spin(to: number, ms: number, ease: Ease, done?: () => void) {
    timers.clear(this, this.turn);
    tween(this, { rotation: to }, ms, { replace: true, ease, done });
  }

  /** Stands still. */
  halt(at = this.rotation) {
    timers.clear(this, this.turn);
    tweens.stop(this);
    this.rotation = at;
  }

  protected override onEnter() {
    this.idle();
  }

  protected override onLeave() {
    this.halt();
  }

  private turn() {
    const { now } = frame;
    this.rotation = (this.rotation + ((now - this.turnedAt) / 1000) * this.speed) % FULL;
    this.turnedAt = now;
    this.onTurn?.(this.angle);
  }
}
