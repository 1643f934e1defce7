import type { Point } from '../../../engine/geometry';
import { set } from '../../../engine/set';

/** Steps this much older than a new one, in ms, are used again. */
const KEPT = 10_000;

export const StepType = { STAND: 1, MOVE: 2 } as const;

/** What a unit does from a moment on, in ms of the server's time. */
export class MoveStep {
  stamp = 0;
  type: number = StepType.STAND;
  /** Where it begins, and where a move ends. */
  x = 0;
  y = 0;
  tx = 0;
  ty = 0;
  /** The duration of a move in ms, and its speed in pixels a second. */
  time = 0;
  speed = 0;
  /** A way round corners: its points, and for each the ms until it is reached. */
  route: readonly number[] | undefined;
  timeRoute: readonly number[] = [];
}

/** Where a unit is at any moment of the server's time: messages come early and late, the steps they bring count. */
export class MoveTimeline {
  /** Of the moves to come, in pixels a second. A unit without one is at its target at once. */
  speed = 0;
  /** Where the unit was when it was last asked. */
  x = 0;
  y = 0;
  /** The move that it was on then, or had finished. */
  moveCmd: MoveStep | undefined;
  private readonly steps: MoveStep[] = [];

  setOrigin(x: number, y: number) {
    this.addPos(0, x, y);
  }

  /** Returns how long the move takes. */
  addMove(stamp: number, x: number, y: number) {
    return this.addWay(stamp, [x, y]);
  }

  /** Returns how long it takes to walk through the points. */
  addMoveRoute(stamp: number, route: readonly number[]) {
    return this.addWay(stamp, route, true);
  }

  addStop(stamp: number) {
    this.getMovePos(stamp);
    this.add(stamp, StepType.STAND);
  }

  addPos(stamp: number, x: number, y: number) {
    this.x = x;
    this.y = y;
    this.add(stamp, StepType.STAND);
  }

  /** Finds where the unit is. Returns whether it still has a way to go. */
  getMovePos(stamp: number) {
    const step = this.steps.at(-1);
    this.moveCmd = undefined;
    if (!step) return false;
    const elapsed = stamp - step.stamp;
    const isMove = step.type === StepType.MOVE;
    const hasBegun = isMove && elapsed >= 0;
    const isOver = hasBegun && elapsed >= step.time;
    const { x, y } = isOver ? { x: step.tx, y: step.ty } : hasBegun ? pointAt(step, elapsed) : step;
    this.x = x;
    this.y = y;
    if (hasBegun) this.moveCmd = step;
    return isMove && !isOver;
  }

  clear() {
    this.steps.length = 0;
    this.moveCmd = undefined;
  }

  private addWay(stamp: number, points: readonly number[], isRoute = false) {
    this.getMovePos(stamp);
    const { speed } = this;
    const step = this.add(stamp, StepType.MOVE);
    const timeRoute: number[] = [];
    for (let at = 0; at + 1 < points.length; at += 2) {
      const [x, y] = [points[at], points[at + 1]];
      const length = Math.hypot(x - step.tx, y - step.ty);
      step.time += speed > 0 ? (length / speed) * 1000 : 0;
      timeRoute.push(step.time);
      step.tx = x;
      step.ty = y;
    }
    step.speed = speed;
    if (isRoute) set(step, { route: points, timeRoute });
    return step.time;
  }

  /** Adds a step that begins at the present point. */
  private add(stamp: number, type: number) {
    const [oldest] = this.steps;
    const step = oldest && stamp - oldest.stamp > KEPT ? this.steps.shift()! : new MoveStep();
    const { x, y } = this;
    set(step, { stamp, type, x, y, tx: x, ty: y, time: 0, speed: 0, route: undefined });
    this.steps.push(step);
    return step;
  }
}

function pointAt({ x, y, tx, ty, time, route, timeRoute }: MoveStep, elapsed: number): Point {
  if (!route) return between({ x, y }, { x: tx, y: ty }, elapsed / time);
  const reachedBefore = (index: number) => timeRoute[index - 1] ?? 0;
  // Two equal points have no way between them.
  const index = timeRoute.findIndex((reached, at) => reached >= elapsed && reached > reachedBefore(at));
  const from = index > 0 ? { x: route[2 * index - 2], y: route[2 * index - 1] } : { x, y };
  const share = (elapsed - reachedBefore(index)) / (timeRoute[index] - reachedBefore(index));
  return between(from, { x: route[2 * index], y: route[2 * index + 1] }, share);
}

const between = (from: Point, to: Point, share: number): Point => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
});
