import type { Point } from '../../../engine/geometry';

/** The side of a cell in pixels. */
export const CELL = 25;
const HEADER = 8;
const FURTHEST_RING = 255;

/** Bits of a cell. */
const WALKABLE = 1;
const PLAIN = 2;
const DRY = 8;
const ARENA = 16;

/** A kind of cell to look for. */
export const CellKind = { WALKABLE: 0, BLOCKED: 1, FISH: 2 } as const;

const fits: Record<number, (bits: number) => boolean> = {
  [CellKind.WALKABLE]: (bits) => (bits & WALKABLE) !== 0,
  [CellKind.BLOCKED]: (bits) => (bits & WALKABLE) === 0,
  [CellKind.FISH]: (bits) => (bits & DRY) === 0,
};

/** The sides of a ring, from its lower right corner on. */
const ringSides = [
  [0, -1],
  [-1, 0],
  [0, 1],
  [1, 0],
] as const;

/** The number of the cell that a pixel lies in, along either axis. */
export const cellAt = (pixel: number) => Math.floor(pixel / CELL);
export const centreOf = (cell: number) => CELL * (cell + 0.5);

export type GridFile = ArrayBuffer | Uint8Array;

/** The size of a room in pixels, as its grid file begins. */
export function sizeOf(file: GridFile) {
  const bytes = file instanceof Uint8Array ? file.slice() : new Uint8Array(file);
  if (bytes.length < HEADER) return { width: 0, height: 0, cells: new Uint8Array() };
  const view = new DataView(bytes.buffer);
  return { width: view.getUint32(0), height: view.getUint32(4), cells: bytes.subarray(HEADER) };
}

/** A room's grid file, or open ground where the tree lacks it or has something else, which may claim any size. */
export function groundOf(file: Uint8Array | undefined) {
  const { width, height, cells } = sizeOf(file ?? new Uint8Array());
  const needed = Math.floor(width / CELL) * Math.floor(height / CELL);
  return file && needed && needed <= cells.length ? file : openGround();
}

/** One can walk everywhere. */
function openGround(width = 3000, height = 2000) {
  const cells = Math.ceil(width / CELL) * Math.ceil(height / CELL);
  const file = new Uint8Array(HEADER + cells).fill(WALKABLE | PLAIN | DRY);
  const view = new DataView(file.buffer);
  view.setUint32(0, width);
  view.setUint32(4, height);
  return file;
}

/** The ground of a room in cells: where one can walk, and what lies there. */
export class WalkGrid {
  readonly columns: number;
  readonly rows: number;
  /** A byte for every cell, row by row. Cells that the file lacks are blocked. */
  private readonly cells: Uint8Array;

  constructor(file: GridFile) {
    const { width, height, cells } = sizeOf(file);
    this.columns = Math.ceil(width / CELL);
    this.rows = Math.ceil(height / CELL);
    this.cells = cells;
  }

  has(cx: number, cy: number) {
    return cx >= 0 && cy >= 0 && cx < this.columns && cy < this.rows;
  }

  isWalkable(cx: number, cy: number) {
    return this.has(cx, cy) && (this.cells[cy * this.columns + cx] & WALKABLE) !== 0;
  }

  isHalfSeen(cx: number, cy: number) {
    return this.isWalkable(cx, cy) && (this.cells[cy * this.columns + cx] & PLAIN) === 0;
  }

  isFish(cx: number, cy: number) {
    return this.has(cx, cy) && (this.cells[cy * this.columns + cx] & DRY) === 0;
  }

  isArena(cx: number, cy: number) {
    return this.has(cx, cy) && (this.cells[cy * this.columns + cx] & ARENA) !== 0;
  }

  /** Whether a wall stands between two points. A line without a length counts as one that does. */
  isLineBlocked(ax: number, ay: number, bx: number, by: number) {
    const isWide = Math.abs(bx - ax) > Math.abs(by - ay);
    const [a, b] = isWide ? [ax, bx] : [ay, by];
    if (a === b) return true;
    // From here on along the axis that the line covers more of, from its low end to its high one.
    const [a2, b2] = isWide ? [ay, by] : [ax, bx];
    const [low, high, low2, high2] = a < b ? [a, b, a2, b2] : [b, a, b2, a2];
    const slope = (high2 - low2) / (high - low);
    const isBlocked = (cell: number, beside: number) =>
      isWide ? !this.isWalkable(cell, beside) : !this.isWalkable(beside, cell);
    const end = cellAt(high);
    let beside = cellAt(low2);
    for (let cell = cellAt(low); cell < end; cell++) {
      if (isBlocked(cell, beside)) return true;
      const next = cellAt(low2 + slope * (CELL * (cell + 1) - low) + 0.5);
      if (next !== beside && isBlocked(cell, next)) return true;
      beside = next;
    }
    return false;
  }

  /** The nearest cell of a kind, looked for in rings around the given one, which does not count itself. */
  nearest(cx: number, cy: number, kind: number): Point | undefined {
    for (let ring = 1; ring <= FURTHEST_RING; ring++) {
      let [x, y] = [cx + ring, cy + ring];
      for (const [dx, dy] of ringSides) {
        for (let step = 0; step < 2 * ring; step++) {
          if (this.has(x, y) && fits[kind](this.cells[y * this.columns + x])) return { x, y };
          x += dx;
          y += dy;
        }
      }
    }
    return undefined;
  }
}
