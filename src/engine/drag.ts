import type { Point } from './geometry';
import type { Press } from './input';
import type { Node } from './node';
import { stage } from './stage';

/** What hears of the drags on a node. */
export interface DragTarget {
  /** Whether a movement by so many pixels is its own; all others are left to the nodes around. */
  takes(x: number, y: number): boolean;
  /** The finger is on the node. */
  hold?(press: Press): void;
  /** The press has become a drag. */
  begin(press: Press): void;
  move(press: Press): void;
  /** The finger is gone. There is no press if the node has left the stage before. */
  release(press: Press | undefined, wasDragged: boolean): void;
}

/** A finger slips as far as this in a tap. */
const SLIP = 10;

/** The drag that has taken the present press, if any. */
let taker: Drag | undefined;

/** Tells a tap on a node from a drag. Of nodes within each other the innermost that wants the movement takes the drag. */
export class Drag {
  private listening = false;
  private start: Point | undefined;

  constructor(
    private readonly node: Node,
    private readonly target: DragTarget,
  ) {}

  get running() {
    return taker === this;
  }

  /** A finger is on the node, and may still tap. */
  get isPressed() {
    return this.start !== undefined && !this.running;
  }

  /** Only a node that listens takes presses from what lies beneath it. */
  listen(wanted: boolean) {
    if (wanted === this.listening) return;
    this.listening = wanted;
    if (wanted) this.node.on('down', this.onDown, this);
    else this.node.off('down', this.onDown, this);
  }

  /** Ends the drag as if the finger had come to rest and gone. */
  cancel() {
    if (this.start) this.end(undefined);
  }

  private onDown(press: Press) {
    if (taker === this) taker = undefined;
    this.start = { x: press.stageX, y: press.stageY };
    stage.on('capture:move', this.onMove, this).on('capture:up', this.end, this);
    this.node.on('leave', this.cancel, this);
    this.target.hold?.(press);
  }

  private onMove(press: Press) {
    if (this.start && (taker === this || this.take(this.start, press))) this.target.move(press);
  }

  /** Decides once, as soon as the finger has moved too far for a tap, whose drag it is. */
  private take(start: Point, press: Press) {
    const x = press.stageX - start.x;
    const y = press.stageY - start.y;
    if (Math.hypot(x, y) < SLIP) return false;
    stage.input.cancelClick();
    if (taker || !this.target.takes(x, y)) {
      this.end(press);
      return false;
    }
    taker = this;
    this.target.begin(press);
    return true;
  }

  private end(press: Press | undefined) {
    const wasDragged = taker === this;
    stage.offAll(this);
    this.node.off('leave', this.cancel, this);
    this.start = undefined;
    if (wasDragged) taker = undefined;
    this.target.release(press, wasDragged);
  }
}

export interface DragHandlers {
  begin?(press: Press): void;
  move(press: Press): void;
  /** `press.target` is what the finger has let go over; no press if the node has left the stage. */
  end?(press: Press | undefined): void;
}

const drags = new WeakMap<Node, Drag>();

/** Calls back while a finger drags the node about; a tap stays a tap. A second call for the node replaces the first. */
export function onDrag(node: Node, { begin, move, end }: DragHandlers) {
  drags.get(node)?.listen(false);
  const drag = new Drag(node, {
    takes: () => true,
    begin: (press) => begin?.(press),
    move,
    release: (press, wasDragged) => wasDragged && end?.(press),
  });
  drags.set(node, drag);
  drag.listen(true);
}
