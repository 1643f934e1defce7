import type { Point } from '../../../engine/geometry';
import type { WalkGrid } from './WalkGrid';
import { WayHeap, WayNode } from './WayHeap';

const DIAGONAL = Math.SQRT2;
/** What a change of direction costs, so that ways are straight. */
const TURN = 2;
/** Above 1: searches run towards their target rather than around the start. */
const EAGERNESS = 1.1;

/** The cells around one, in the order in which they are tried: it decides between ways that are equally good. */
const neighbours = [
  [-1, 0],
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, -1],
  [1, -1],
  [1, 1],
  [-1, 1],
] as const;

/** Finds ways over one grid. What a search needs is kept for the next one, so that tapping about costs no memory. */
export class WaySearch {
  private readonly start = new WayNode();
  private readonly heap = new WayHeap();
  private readonly pool: WayNode[] = [];
  /** How many nodes of the pool the present search has taken. */
  private taken = 0;
  private search = 0;
  /** By cell: the node that was last there, maybe in an earlier search. */
  private readonly byCell: (WayNode | undefined)[] = [];
  private target: Point = { x: 0, y: 0 };

  constructor(private readonly grid: WalkGrid) {}

  /**
   * The last cell of a way from one cell to another. It gives up once a way is longer than `mostSteps`; then the cell
   * that is nearest to the target among those it has reached counts, if there is any.
   */
  run(from: Point, target: Point, mostSteps: number): { end: WayNode | undefined; isThere: boolean } {
    this.target = target;
    this.begin(from);
    let steps = 1;
    while (!this.heap.isEmpty && steps <= mostSteps) {
      const node = this.heap.take();
      node.isClosed = true;
      steps = node.steps;
      if (node.x === target.x && node.y === target.y) return { end: node, isThere: true };
      for (const [dx, dy] of neighbours) if (this.canStep(node, dx, dy)) this.reach(node, dx, dy);
    }
    return { end: this.nearest(), isThere: false };
  }

  /** The cells after the start, up to the end. */
  wayTo(end: WayNode): WayNode[] {
    const way: WayNode[] = [];
    for (let node = end; node !== this.start; node = node.from) way.push(node);
    return way.reverse();
  }

  private begin({ x, y }: Point) {
    this.search++;
    this.taken = 0;
    this.heap.clear();
    const { start } = this;
    start.x = x;
    start.y = y;
    start.cost = 0;
    start.total = 0;
    start.steps = 0;
    this.enter(start);
    this.heap.add(start);
  }

  private canStep({ x, y }: WayNode, dx: number, dy: number) {
    const { grid } = this;
    if (!grid.isWalkable(x + dx, y + dy)) return false;
    // Nobody squeezes past a corner.
    return !dx || !dy || (grid.isWalkable(x + dx, y) && grid.isWalkable(x, y + dy));
  }

  private reach(node: WayNode, dx: number, dy: number) {
    const [x, y] = [node.x + dx, node.y + dy];
    const known = this.nodeAt(x, y);
    if (known?.isClosed) return;
    const turns = node.x - node.from.x !== dx || node.y - node.from.y !== dy;
    const cost = node.cost + (dx && dy ? DIAGONAL : 1) + (turns ? TURN : 0);
    const total = cost + EAGERNESS * this.distance(x, y);
    if (known && total >= known.total) return;
    const next = known ?? this.open(x, y);
    next.from = node;
    next.cost = cost;
    next.total = total;
    next.steps = node.steps + 1;
    if (known) this.heap.rise(next);
    else this.heap.add(next);
  }

  private open(x: number, y: number) {
    const node = this.pool[this.taken] ?? new WayNode();
    this.pool[this.taken++] = node;
    node.x = x;
    node.y = y;
    this.enter(node);
    return node;
  }

  private enter(node: WayNode) {
    node.search = this.search;
    node.isClosed = false;
    this.byCell[node.y * this.grid.columns + node.x] = node;
  }

  /** Nodes are used again: one that was in a cell before may be elsewhere by now. */
  private nodeAt(x: number, y: number) {
    const node = this.byCell[y * this.grid.columns + x];
    return node?.search === this.search && node.x === x && node.y === y ? node : undefined;
  }

  private distance(x: number, y: number) {
    return Math.abs(x - this.target.x) + Math.abs(y - this.target.y);
  }

  private nearest() {
    let [found, least]: [WayNode | undefined, number] = [undefined, Number.POSITIVE_INFINITY];
    for (let index = 0; index < this.taken; index++) {
      const node = this.pool[index];
      const distance = this.distance(node.x, node.y);
      if (distance < least) [found, least] = [node, distance];
    }
    return found;
  }
}
