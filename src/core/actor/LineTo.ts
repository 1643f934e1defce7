const DEGREES = 180 / Math.PI;
const ARC_HEIGHT = 20;
/** Below this distance in pixels there is no way to go. */
const LEAST_DISTANCE = 5;

/** The ways to get from one point to another. */
export const Motion = {
  STRAIGHT: 0,
  JUMP: 1,
  /** Slow at first. */
  CUBIC: 2,
  /** Round a random point beside the way. */
  CURVE: 3,
} as const;

const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** A point of a curve that leans towards `side`. */
const bezier = (from: number, side: number, to: number, share: number) =>
  (1 - share) ** 2 * from + 2 * share * (1 - share) * side + share ** 2 * to;

/** Moves a point from one place to another. Owners may reshape the way after `init`. */
export class LineTo {
  ox = 0;
  oy = 0;
  tx = 0;
  ty = 0;
  type: number = Motion.STRAIGHT;
  startStamp = 0;
  /** The duration in ms. */
  time = 0;
  /** Of a jump: -4 times `b`, so that it begins and ends on the ground. Of a curve: x of the point beside the way. */
  a = 0;
  /** Of a jump: its height, times `coefficient`. Of a curve: y of the point beside the way. */
  b = 0;
  coefficient = 0;

  x = 0;
  y = 0;
  /** Of a jump: the ground below, the height above it, and the direction in degrees. */
  ry = 0;
  vy = 0;
  rotation = 0;

  /** `speed` is in pixels a second. */
  init(ox: number, oy: number, tx: number, ty: number, startStamp: number, speed: number, type: number = 0) {
    this.ox = ox;
    this.oy = oy;
    this.tx = tx;
    this.ty = ty;
    this.startStamp = startStamp;
    this.type = type;
    const distance = Math.hypot(tx - ox, ty - oy);
    this.time = distance < LEAST_DISTANCE ? 0 : (distance / speed) * 1000;
    if (type === Motion.JUMP) {
      this.a = -4 * ARC_HEIGHT;
      this.b = ARC_HEIGHT;
      this.coefficient = distance / 70;
    } else if (type === Motion.CURVE) {
      const lean = (1 + Math.random()) * (Math.random() > 0.5 ? -1 : 1);
      this.a = (ox + tx) / 2 + lean * (ty - oy);
      this.b = (oy + ty) / 2 + lean * (ox - tx);
    }
  }

  /** Goes to where the point is at `now`. Returns the share of the way, 1 or more on arrival. */
  run(now: number) {
    const share = this.time ? (now - this.startStamp) / this.time : 1;
    if (share >= 1) {
      this.x = this.tx;
      this.y = this.ty;
    } else if (this.type === Motion.JUMP) this.jump(share);
    else if (this.type === Motion.CURVE) {
      this.x = bezier(this.ox, this.a, this.tx, share ** 2);
      this.y = bezier(this.oy, this.b, this.ty, share ** 2);
    } else {
      const progress = this.type === Motion.CUBIC ? share ** 3 : share;
      this.x = Math.round(between(this.ox, this.tx, progress));
      this.y = Math.round(between(this.oy, this.ty, progress));
    }
    return share;
  }

  private jump(share: number) {
    const { a, b, coefficient } = this;
    this.ry = between(this.oy, this.ty, share);
    this.vy = (a * (share - 0.5) ** 2 + b) * coefficient;
    this.x = between(this.ox, this.tx, share);
    this.y = this.ry - this.vy;
    const climb = coefficient * a * (2 * share - 1);
    this.rotation = Math.atan2(this.ty - this.oy - climb, this.tx - this.ox) * DEGREES;
  }
}
