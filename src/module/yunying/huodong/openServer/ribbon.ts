/** The cells of an endless strip. */
export interface RibbonCell {
  x: number;
  /** Which of the prizes it shows. */
  place: number;
}

export const CELLS = 8;
export const CELL_WIDTH = 140;

/** Where a strip of `count` prizes begins; before the first one lies the last. */
const placeOf = (place: number, count: number) => (count ? ((place % count) + count) % count : 0);

/** The cells side by side, from this prize on. */
export const layRibbon = (first: number, count: number): RibbonCell[] =>
  Array.from({ length: CELLS }, (_, index) => ({ x: CELL_WIDTH * index, place: placeOf(first + index, count) }));

/** Moves the strip to the left. Cells that have left it come back at its end with the prizes that follow. */
export function moveRibbon(cells: readonly RibbonCell[], distance: number, count: number): RibbonCell[] {
  const moved = cells.map(({ x, place }) => ({ x: x - distance, place }));
  while (moved[0].x <= -CELL_WIDTH) {
    const last = moved[moved.length - 1];
    moved.shift();
    moved.push({ x: last.x + CELL_WIDTH, place: placeOf(last.place + 1, count) });
  }
  return moved;
}

const RUNS_MS = 3000;
const BRAKES_MS = 800;

/** How fast the strip moves so many ms after a draw, in pixels for each sixtieth of a second; 0 when it has stopped. */
export function speedAt(ms: number) {
  if (ms <= RUNS_MS) return 1 + ms / 300;
  return ms < RUNS_MS + BRAKES_MS ? 2 - (ms - RUNS_MS) / BRAKES_MS : 0;
}

export const isBraking = (ms: number) => ms > RUNS_MS;
