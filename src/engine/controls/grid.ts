/** Distances along the direction of scrolling and across it. */
export interface Extent {
  along: number;
  across: number;
}

/** How the cells of a list lie: line after line along the direction of scrolling. */
export interface Grid {
  cell: Extent;
  /** From the start of one cell to that of the next. */
  step: Extent;
  /** Cells side by side in a line. */
  perLine: number;
}

export interface GridOptions {
  cell: Extent;
  /** Between cells; below 0 they overlap. */
  space: Extent;
  /** Unset, as many as there is room for. */
  perLine?: number;
  /** Across the direction of scrolling; unset, a line holds one cell. */
  room?: number;
}

/** Cells from `start` to just before `end`. */
export interface Range {
  start: number;
  end: number;
}

/** Less than this of a line at the edge counts as nothing: positions are not exact after a scroll. */
const SLIVER = 0.5;

export function gridOf({ cell, space, perLine, room }: GridOptions): Grid {
  const step = { along: Math.max(1, cell.along + space.along), across: Math.max(1, cell.across + space.across) };
  const fitting = room === undefined ? 1 : 1 + Math.floor((room + SLIVER - cell.across) / step.across);
  return { cell, step, perLine: Math.max(1, perLine || fitting) };
}

export function sameGrid(a: Grid | undefined, b: Grid | undefined) {
  if (!a || !b) return a === b;
  const same = (one: Extent, other: Extent) => one.along === other.along && one.across === other.across;
  return a.perLine === b.perLine && same(a.step, b.step) && same(a.cell, b.cell);
}

export function linesFor(grid: Grid, cells: number) {
  return Math.ceil(cells / grid.perLine);
}

/** The room that a number of lines take. */
export function lengthOf(grid: Grid, lines: number) {
  return lines > 0 ? (lines - 1) * grid.step.along + grid.cell.along : 0;
}

/** The room that a line takes across. */
export function breadthOf(grid: Grid) {
  return (grid.perLine - 1) * grid.step.across + grid.cell.across;
}

export function placeOf(grid: Grid, index: number): Extent {
  return {
    along: Math.floor(index / grid.perLine) * grid.step.along,
    across: (index % grid.perLine) * grid.step.across,
  };
}

/** The cells that show between two points along the list. */
export function cellsBetween(grid: Grid, cells: number, from: number, to: number): Range {
  const first = Math.max(0, Math.floor((from + SLIVER - grid.cell.along) / grid.step.along) + 1);
  const behind = Math.min(linesFor(grid, cells), Math.ceil((to - SLIVER) / grid.step.along));
  const start = Math.min(cells, first * grid.perLine);
  return { start, end: Math.max(start, Math.min(cells, behind * grid.perLine)) };
}
