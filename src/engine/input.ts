import type { Point } from './geometry';
import type { Node } from './node';
import { asPartOf, presses } from './presses';
import { timers } from './timers';
import { fromParent } from './transform';

/** What the handlers of a press, move, release or click are given. */
export class Press {
  /** The node whose handler runs. */
  current!: Node;
  private stopped = false;

  constructor(
    /** The deepest node hit. */
    readonly target: Node,
    readonly stageX: number,
    readonly stageY: number,
  ) {}

  /** The nodes further out do not hear of it. */
  stop() {
    this.stopped = true;
  }

  get isStopped() {
    return this.stopped;
  }

  /** The spot in a node's own coordinates. */
  at(node: Node): Point {
    return node.fromStage({ x: this.stageX, y: this.stageY });
  }
}

type PressType = 'down' | 'up' | 'move' | 'click' | 'doubleClick';

const listened = ['down', 'up', 'move', 'click', 'doubleClick', 'out', 'over'];
const DOUBLE_CLICK_MS = 300;
/** The name of the timers that wait for a long press. */
const LONG_PRESS = 'longPress';

function inside(node: Node, x: number, y: number) {
  if (node.hitArea) return node.hitArea.contains(x, y);
  return !node.mouseThrough && x >= 0 && y >= 0 && x < node.width && y < node.height;
}

/** Somebody listens to presses on the node itself. */
export const isHeard = (node: Node) => listened.some((type) => node.has(type));

/** A node nobody listens to is no target: a picture laid over a button leaves the button its presses. */
function takesPresses(node: Node): boolean {
  return node.mouseEnabled ?? (isHeard(node) || node.children.some(takesPresses));
}

/** The topmost and deepest node that takes a press at a point given in the coordinates of `node`'s parent. */
export function hitTest(node: Node, parentPoint: Point): Node | null {
  if (!node.visible || node.mouseEnabled === false || node.disabled) return null;
  if (!node.scaleX || !node.scaleY) return null;
  const point = fromParent(node.view, parentPoint);
  if (node.clip && !node.clip.contains(point.x, point.y)) return null;
  for (let index = node.children.length - 1; index >= 0; index--) {
    const hit = hitTest(node.children[index], point);
    if (hit) return hit;
  }
  return inside(node, point.x, point.y) && takesPresses(node) ? node : null;
}

function pathOf(node: Node | null): Node[] {
  const path: Node[] = [];
  for (let step = node; step; step = step.parent) path.push(step);
  return path;
}

/** Turns the pointer's raw movements into presses and clicks on nodes. */
export class Input {
  /** Where the pointer is or was last, in stage coordinates. */
  readonly pointer: Point = { x: 0, y: 0 };
  isDown = false;
  /** The press hasn't become a drag. */
  mayClick = false;

  private pressed: Node[] = [];
  private hovered: Node[] = [];
  private lastClick: { target: Node; time: number } | undefined;

  constructor(
    private readonly stage: Node,
    private readonly now: () => number,
  ) {}

  down(x: number, y: number) {
    const target = this.locate(x, y);
    presses.count++;
    this.isDown = true;
    this.mayClick = true;
    this.pressed = pathOf(target);
    this.hover(this.pressed);
    this.dispatch('down', target);
  }

  move(x: number, y: number) {
    const target = this.locate(x, y);
    this.hover(pathOf(target));
    this.dispatch('move', target);
  }

  up(x: number, y: number) {
    if (!this.isDown) return;
    const target = this.locate(x, y);
    this.isDown = false;
    this.dispatch('up', target);
    const clicked = this.mayClick ? pathOf(target).find((node) => this.pressed.includes(node)) : undefined;
    this.pressed = [];
    if (clicked?.onStage) this.click(clicked);
  }

  /** Another finger has come down. It presses nothing: only games that are played with both hands hear of it. */
  finger(x: number, y: number) {
    for (const node of pathOf(hitTest(this.stage, { x, y }))) node.emit('finger');
  }

  /** The pointer left the stage or the system took the touch away: a press ends as by a release, without a click. */
  leave() {
    this.mayClick = false;
    if (this.isDown) this.up(this.pointer.x, this.pointer.y);
    this.hover([]);
  }

  /** The press has become a drag: its release is no click, and holding it no long press. */
  cancelClick() {
    this.mayClick = false;
    for (const node of this.pressed) timers.clear(node, LONG_PRESS);
  }

  private locate(x: number, y: number) {
    this.pointer.x = x;
    this.pointer.y = y;
    return hitTest(this.stage, { x, y }) ?? this.stage;
  }

  private click(target: Node) {
    const time = this.now();
    const twice = this.lastClick?.target === target && time - this.lastClick.time < DOUBLE_CLICK_MS;
    this.lastClick = twice ? undefined : { target, time };
    this.dispatch('click', target);
    if (twice && target.onStage) this.dispatch('doubleClick', target);
  }

  /**
   * From the deepest node outward, to the stage. Listeners for "capture:" and the type's name on the stage hear of
   * everything, first, and may keep it from the others.
   */
  private dispatch(type: PressType, target: Node) {
    asPartOf(presses.count, () => this.tell(type, target), true);
  }

  private tell(type: PressType, target: Node) {
    const press = new Press(target, this.pointer.x, this.pointer.y);
    press.current = this.stage;
    this.stage.emit(`capture:${type}`, press);
    if (press.isStopped) return;
    for (const node of pathOf(target)) {
      press.current = node;
      if (!node.destroyed) node.emit(type, press);
      if (press.isStopped) return;
    }
  }

  private hover(path: Node[]) {
    const left = this.hovered.filter((node) => !path.includes(node));
    const entered = path.filter((node) => !this.hovered.includes(node));
    this.hovered = path;
    for (const node of left) if (!node.destroyed) node.emit('out');
    for (const node of entered) node.emit('over');
  }
}

/**
 * Calls back once the node has been held for `ms`. The click still comes; releasing, leaving or dragging ends the wait.
 * A second call for the node replaces the first.
 */
export function onLongPress(node: Node, ms: number, callback: (node: Node) => void) {
  const stop = () => timers.clear(node, LONG_PRESS);
  const start = () => timers.once(ms, node, () => callback(node), { key: LONG_PRESS });
  node.offAll(onLongPress);
  node.on('down', start, onLongPress).on('up', stop, onLongPress).on('out', stop, onLongPress);
}
