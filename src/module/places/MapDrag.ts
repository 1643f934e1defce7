import { Global } from '../../core/Global';
import { Drag, type DragTarget } from '../../engine/drag';
import type { Point } from '../../engine/geometry';
import type { Press } from '../../engine/input';
import { stage } from '../../engine/stage';
import { timers } from '../../engine/timers';
import type { Node, Size } from '../../engine/ui';
import { GuideManager } from '../guide/GuideManager';

/** What a finger moves: `tx` and `ty` are the point of the map in the middle of the view. */
export interface Movable extends Node {
  readonly tx: number;
  readonly ty: number;
  watch(x: number, y: number): void;
}

/** The view moves on with the mean of the last steps, unless the finger has come to rest. */
const LAST_STEPS = 3;
const AT_REST = 2;
const STANDSTILL = 0.1;

const sumOf = (steps: readonly Point[]) =>
  steps.reduce((sum, step) => ({ x: sum.x + step.x, y: sum.y + step.y }), { x: 0, y: 0 });

/** Lets a finger move the view over a map; after a flick the view glides on. */
export class MapDrag implements DragTarget {
  /** What is left of the glide's speed from one frame to the next. */
  rollRatio = 0.9;

  private readonly drag: Drag;
  /** Where the finger and the scene were at the press. */
  private finger: Point = { x: 0, y: 0 };
  private origin: Point = { x: 0, y: 0 };
  private last: Point = { x: 0, y: 0 };
  /** How far the finger has moved in each frame, the other way round: that is how the view moves. */
  private steps: Point[] = [];
  private speed: Point = { x: 0, y: 0 };

  /** `view` is the size of what the map is seen through: the screen's, unless something else is given. */
  constructor(
    private readonly scene: Movable,
    private readonly view = (): Size => ({ width: Global.STAGE_WIDTH, height: Global.STAGE_HEIGHT }),
  ) {
    this.drag = new Drag(scene, this);
  }

  /** Whether the view can be moved. */
  listen(wanted: boolean) {
    this.drag.listen(wanted);
    if (!wanted) timers.clearAll(this);
  }

  /** The tutorial decides what the player looks at. */
  takes() {
    return !GuideManager.data;
  }

  hold({ stageX, stageY }: Press) {
    timers.clear(this, this.glide);
    this.finger = { x: stageX, y: stageY };
    this.origin = { x: this.scene.x, y: this.scene.y };
    this.last = this.finger;
    this.steps = [];
    timers.everyFrames(1, this, this.sample);
  }

  begin() {}

  move({ stageX, stageY }: Press) {
    const { width, height } = this.view();
    const x = width / 2 - (this.origin.x + stageX - this.finger.x);
    const y = height / 2 - (this.origin.y + stageY - this.finger.y);
    this.scene.watch(x, y);
  }

  /** The view comes to rest. */
  halt() {
    timers.clear(this, this.glide);
  }

  release(press: Press | undefined, wasDragged: boolean) {
    timers.clear(this, this.sample);
    // The map has left the screen under the finger.
    if (!press) return;
    const steps = this.steps.slice(-LAST_STEPS);
    const { x, y } = sumOf(steps);
    if (!wasDragged || Math.max(Math.abs(x), Math.abs(y)) <= AT_REST) return;
    this.speed = { x: x / steps.length, y: y / steps.length };
    timers.everyFrames(1, this, this.glide);
  }

  private sample() {
    const { x, y } = stage.input.pointer;
    this.steps.push({ x: this.last.x - x, y: this.last.y - y });
    this.last = { x, y };
  }

  private glide() {
    const { scene, rollRatio } = this;
    const speed = { x: this.speed.x * rollRatio, y: this.speed.y * rollRatio };
    this.speed = speed;
    if (Math.max(Math.abs(speed.x), Math.abs(speed.y)) > STANDSTILL)
      scene.watch(scene.tx + speed.x, scene.ty + speed.y);
    else timers.clear(this, this.glide);
  }
}
