import type { Point } from '../../../engine/geometry';
import { CellKind, cellAt, centreOf, type GridFile, WalkGrid } from './WalkGrid';
import type { WayNode } from './WayHeap';
import { WaySearch } from './WaySearch';

/** How long a way may become, in cells; for a blocked target it may only grow with the distance. */
const FREE_STEPS = 350;
const STEPS_PER_PIXEL = 500 / 10_000;
const STEPS_PER_PIXEL_TO_WALL = 50 / 10_000;

const middleOf = ({ x, y }: Point): Point => ({ x: Math.floor(centreOf(x)), y: Math.floor(centreOf(y)) });

/** Finds ways through the room that the player is in. All points are in pixels of its map. */
export class PathFinder {
  /** Whether the last way leads to its target, and not only near it. */
  static reach = false;

  private static grid = new WalkGrid(new Uint8Array());
  private static search = new WaySearch(PathFinder.grid);

  /** Takes on the ground of a room, from its grid file. */
  static init(file: GridFile) {
    PathFinder.grid = new WalkGrid(file);
    PathFinder.search = new WaySearch(PathFinder.grid);
  }

  /** The points to walk through, as x, y, x, y and so on; none where there is no way to go. */
  static find(x0: number, y0: number, x1: number, y1: number, stopDistance = 0): number[] {
    const { grid } = PathFinder;
    PathFinder.reach = false;
    const target = { x: cellAt(x1), y: cellAt(y1) };
    if (x0 < 0 || y0 < 0 || !grid.has(target.x, target.y)) return [];
    let from: Point = { x: x0, y: y0 };
    let start: Point | undefined = { x: cellAt(x0), y: cellAt(y0) };
    if (!grid.isWalkable(start.x, start.y)) {
      start = grid.nearest(start.x, start.y, CellKind.WALKABLE);
      if (!start) return [];
      from = { x: centreOf(start.x), y: centreOf(start.y) };
    }
    const distance = Math.hypot(x1 - from.x, y1 - from.y);
    const isFree = grid.isWalkable(target.x, target.y);
    PathFinder.reach = true;
    if (isFree && !grid.isLineBlocked(from.x, from.y, x1, y1)) {
      return straightWay(from, { x: x1, y: y1 }, distance, stopDistance);
    }
    const mostSteps = isFree ? FREE_STEPS + STEPS_PER_PIXEL * distance : STEPS_PER_PIXEL_TO_WALL * distance;
    const { end, isThere } = PathFinder.search.run(start, target, mostSteps);
    PathFinder.reach = isThere;
    if (!end) return [];
    const goal = isThere ? { x: x1, y: y1 } : { x: centreOf(end.x), y: centreOf(end.y) };
    return cornersOf(PathFinder.search.wayTo(end), goal, stopDistance);
  }

  static isBarrier(x: number, y: number) {
    return !PathFinder.grid.isWalkable(cellAt(x), cellAt(y));
  }

  /** How opaque a figure is that stands there. */
  static isAlpha(x: number, y: number) {
    return PathFinder.grid.isHalfSeen(cellAt(x), cellAt(y)) ? 0.5 : 1;
  }

  static isFish(x: number, y: number) {
    return PathFinder.grid.isFish(cellAt(x), cellAt(y));
  }

  static isLeitai(x: number, y: number) {
    return PathFinder.grid.isArena(cellAt(x), cellAt(y));
  }

  /** The middle of the nearest cell of a `CellKind` around a point. */
  static getRoundNode(x: number, y: number, kind: number): Point | undefined {
    const cell = PathFinder.grid.nearest(cellAt(x), cellAt(y), kind);
    return cell && middleOf(cell);
  }
}

function straightWay(from: Point, to: Point, distance: number, stopDistance: number) {
  if (!stopDistance) return [to.x, to.y];
  if (distance < stopDistance) return [];
  const share = 1 - stopDistance / distance;
  return [from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share];
}

/** How many cells of a way are left when it ends within a distance of its goal. */
function lengthUntil(way: readonly WayNode[], goal: Point, stopDistance: number) {
  const isNear = ({ x, y }: WayNode) => Math.hypot(centreOf(x) - goal.x, centreOf(y) - goal.y) <= stopDistance;
  let near = 0;
  while (near < way.length && isNear(way[way.length - 1 - near])) near++;
  // Of the near cells the first one is still walked to.
  return Math.min(way.length - near + 1, way.length);
}

/** A way needs only the points where it turns, and its end. */
function cornersOf(way: readonly WayNode[], goal: Point, stopDistance: number) {
  if (!way.length) return stopDistance ? [] : [goal.x, goal.y];
  const length = stopDistance ? lengthUntil(way, goal, stopDistance) : way.length;
  const isCorner = (cell: WayNode, index: number) => {
    if (index === 0 || index >= length - 1) return false;
    const [before, after] = [way[index - 1], way[index + 1]];
    return after.x - cell.x !== cell.x - before.x || after.y - cell.y !== cell.y - before.y;
  };
  const end = stopDistance ? middleOf(way[length - 1]) : goal;
  return [...way.filter(isCorner).map(middleOf), end].flatMap(({ x, y }) => [x, y]);
}
