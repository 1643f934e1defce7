import type { SixRuyiLvInfo } from '../../../net/wire/records';

export interface Cell {
  row: number;
  col: number;
}

export type Side = 'up' | 'right' | 'left';

/** Balls that have become one. */
export interface Merge {
  to: Cell;
  /** The cells that are empty now. */
  from: readonly Cell[];
  level: number;
  points: number;
  /** Where the light of it comes from, seen from the ball. */
  sides: readonly (Side | 'down')[];
}

export interface Rise {
  from: Cell;
  to: Cell;
}

const steps: Record<Side, Cell> = { up: { row: -1, col: 0 }, right: { row: 0, col: 1 }, left: { row: 0, col: -1 } };
const sides = Object.keys(steps) as Side[];

/** The board of the merging balls: levels of balls, 0 where there is none. The first row is the uppermost. */
export class SixRuyiGrid {
  static readonly MAX_ROW = 5;
  static readonly MAX_COL = 4;
  /** Below the board. A ball lands there only to merge at once. */
  static readonly SPARE_ROW = 5;

  /** The balls that a merge can make. */
  static readonly lv2conf = new Map<number, SixRuyiLvInfo>();

  readonly grids: number[][] = Array.from({ length: SixRuyiGrid.MAX_ROW + 1 }, () =>
    Array(SixRuyiGrid.MAX_COL).fill(0),
  );

  static GC_SIXRUYI_INFO(list: readonly SixRuyiLvInfo[]) {
    for (const conf of list) SixRuyiGrid.lv2conf.set(conf.lv, conf);
  }

  /** Takes the board as the server has it, row by row. */
  take(levels: readonly number[]) {
    this.grids.forEach((row, rowIndex) => {
      for (let col = 0; col < SixRuyiGrid.MAX_COL; col++) row[col] = levels[rowIndex * SixRuyiGrid.MAX_COL + col] ?? 0;
    });
  }

  /** The board as the server wants it. */
  get levels() {
    return this.grids.slice(0, SixRuyiGrid.MAX_ROW).flat();
  }

  get balls(): readonly (Cell & { level: number })[] {
    return this.grids.flatMap((levels, row) => levels.flatMap((level, col) => (level ? { row, col, level } : [])));
  }

  levelAt({ row, col }: Cell) {
    return this.grids[row]?.[col] ?? 0;
  }

  put({ row, col }: Cell, level: number) {
    this.grids[row][col] = level;
  }

  /** Where a ball comes to rest that is shot up a column; nothing if there is no place for it. */
  landingRow(col: number, level: number): number | undefined {
    const last = SixRuyiGrid.MAX_ROW - 1;
    const bottom = this.grids[last][col];
    if (bottom) return bottom === level && SixRuyiGrid.lv2conf.has(level + 1) ? SixRuyiGrid.SPARE_ROW : undefined;
    let row = last;
    while (row > 0 && !this.grids[row - 1][col]) row--;
    return row;
  }

  /**
   * Lets the ball at this cell merge or, if it has no equal neighbour, the one that has the most of them. It takes them
   * in and gains a level for each; only to a single one above it goes itself.
   */
  merge(landed: Cell): Merge | undefined {
    const ball = this.equalsOf(landed).length ? landed : this.bestBall();
    if (!ball) return undefined;
    const equals = this.equalsOf(ball);
    const level = this.levelAt(ball) + equals.length;
    const conf = SixRuyiGrid.lv2conf.get(level);
    if (!conf) return undefined;
    const neighbours = equals.map((side) => beside(ball, side));
    const goesUp = equals.length === 1 && equals[0] === 'up';
    const [to, from] = goesUp ? [neighbours[0], [ball]] : [ball, neighbours];
    for (const cell of from) this.put(cell, 0);
    this.put(to, level);
    // Of two, only what comes from beside is seen.
    const lit = equals.length === 2 ? equals.filter((side) => side !== 'up') : equals;
    return { to, from, level, points: conf.addJiFen, sides: goesUp ? ['down'] : lit };
  }

  /** Closes the gaps: every column is packed against the top. */
  rise(): Rise[] {
    const moves: Rise[] = [];
    for (let col = 0; col < SixRuyiGrid.MAX_COL; col++) {
      let free = 0;
      for (let row = 0; row <= SixRuyiGrid.SPARE_ROW; row++) {
        const level = this.grids[row][col];
        if (!level) continue;
        if (row !== free) {
          this.put({ row, col }, 0);
          this.put({ row: free, col }, level);
          moves.push({ from: { row, col }, to: { row: free, col } });
        }
        free++;
      }
    }
    return moves;
  }

  private equalsOf(ball: Cell) {
    const level = this.levelAt(ball);
    return level ? sides.filter((side) => this.levelAt(beside(ball, side)) === level) : [];
  }

  /** Of equals the one furthest to the left, and of those the lowest. */
  private bestBall() {
    let best: Cell | undefined;
    let most = 0;
    for (let col = 0; col < SixRuyiGrid.MAX_COL; col++) {
      for (let row = SixRuyiGrid.SPARE_ROW; row >= 0; row--) {
        const { length } = this.equalsOf({ row, col });
        if (length > most) [best, most] = [{ row, col }, length];
      }
    }
    return best;
  }
}

const beside = ({ row, col }: Cell, side: Side): Cell => ({ row: row + steps[side].row, col: col + steps[side].col });
