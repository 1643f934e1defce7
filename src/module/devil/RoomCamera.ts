import type { Point } from '../../engine/geometry';
import type { PanView } from '../places/PanView';

/** In pixels a frame. */
const STEP = 30;
const HOLD_MS = 500;

/** Looks at the player's figure; on the way to somebody else and back, nobody walks. */
export class RoomCamera {
  private target: Point | undefined;
  private arrivedAt: number | undefined;
  /** Where it wants to look, whatever the map's edges say. */
  private x = 0;
  private y = 0;

  constructor(private readonly map: PanView) {}

  get isAway() {
    return this.target !== undefined;
  }

  /** Shows somebody, then comes back. */
  visit(target: Point) {
    this.target = target;
    this.arrivedAt = undefined;
  }

  stay() {
    this.target = undefined;
  }

  /** To be called every frame. */
  follow(hero: Point | undefined, now: number) {
    if (this.target) this.pan(this.target, hero, now);
    else if (hero) this.moveTo(hero);
    else return;
    this.map.watch(this.x, this.y);
  }

  private pan(target: Point, hero: Point | undefined, now: number) {
    const [dx, dy] = [target.x - this.x, target.y - this.y];
    const distance = Math.hypot(dx, dy);
    if (distance >= STEP) {
      this.moveTo({ x: this.x + (dx * STEP) / distance, y: this.y + (dy * STEP) / distance });
      return;
    }
    this.moveTo(target);
    this.arrivedAt ??= now;
    if (now - this.arrivedAt < HOLD_MS) return;
    this.arrivedAt = undefined;
    this.target = target === hero ? undefined : hero;
  }

  private moveTo({ x, y }: Point) {
    this.x = x;
    this.y = y;
  }
}
