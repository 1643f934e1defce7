import { beforeAll, expect, test } from 'vitest';
import { play, screenRates, seeded } from '../../../core/games/testing';
import { SixRuyiLvInfo } from '../../../net/wire/records';
import { SixRuyiGrid } from './SixRuyiGrid';
import { SixRuyiShot } from './SixRuyiShot';

const TOP = 9;

beforeAll(() => {
  const levels = Array.from({ length: TOP }, (_, index) => index + 1);
  SixRuyiGrid.GC_SIXRUYI_INFO(
    levels.map((lv) => Object.assign(new SixRuyiLvInfo(), { lv, addJiFen: 10 * lv, icon: lv })),
  );
});

/** Rows of the board as text, "." for an empty place; the rows that are left out are empty. */
function board(...rows: string[]) {
  const grid = new SixRuyiGrid();
  grid.take(
    rows
      .join('')
      .split('')
      .map(Number)
      .map((level) => level || 0),
  );
  return grid;
}
const picture = (grid: SixRuyiGrid) =>
  grid.grids
    .map((row) => row.join('').replaceAll('0', '.'))
    .join(' ')
    .replace(/( \.{4})+$/, '');

/** Shoots, and waits until nothing merges any more. */
function shoot(grid: SixRuyiGrid, col: number, level: number) {
  const row = grid.landingRow(col, level);
  if (row === undefined) return undefined;
  const quiet = () => {};
  const shot = new SixRuyiShot(grid, { row, col }, level, { land: quiet, merge: quiet, rise: quiet, done: quiet });
  shot.finish();
  return shot;
}

test.each([
  ['under the lowest ball', ['1...', '2...'], 0, 3, 2],
  ['at the top of an empty column', ['1...'], 1, 3, 0],
  ['in the spare row, where it merges at once', ['1...', '2...', '1...', '2...', '3...'], 0, 3, 5],
  ['nowhere in a full column', ['1...', '2...', '1...', '2...', '3...'], 0, 4, undefined],
  [
    'nowhere below an equal ball that nothing can be made of',
    ['1...', '2...', '1...', '2...', `${TOP}...`],
    0,
    TOP,
    undefined,
  ],
])('a ball lands %s', (_where, rows, col, level, row) => {
  expect(board(...rows).landingRow(col, level)).toBe(row);
});

test.each([
  // It goes up to the single ball above it, and takes in all others.
  ['up', ['3...'], 0, 3, '4...', 40],
  ['right', ['21..', '.3..'], 0, 3, '21.. 4...', 40],
  ['left and up', ['13..', '3...'], 1, 3, '15..', 50],
  ['three at once', ['131.', '3.3.'], 1, 3, '161.', 60],
  ['a chain', ['4...', '3...'], 0, 3, '5...', 90],
  ['another pair, if it has no equal itself', ['.11.'], 0, 5, '52..', 20],
  ['nothing above the highest level', [`${TOP}...`], 0, TOP, `${TOP}... ${TOP}...`, 0],
])('merging: %s', (_what, rows, col, level, after, score) => {
  const grid = board(...rows);
  expect(shoot(grid, col, level)?.score).toBe(score);
  expect(picture(grid)).toBe(after);
});

test.each([
  ['3...', '3...', 'down'],
  ['3...', '33..', 'right'],
  ['....', '333.', 'right left'],
  ['.3..', '333.', 'up right left'],
])('of %s above %s the merge is lit from %s', (above, row, sides) => {
  const landed = { row: 1, col: row === '333.' ? 1 : 0 };
  expect(board(above, row).merge(landed)?.sides.join(' ')).toBe(sides);
});

test('of equal chances the one further left wins, then the lower one', () => {
  const grid = board('.1.2', '.1.2', '.3..', '.3..');
  expect(grid.merge({ row: 0, col: 0 })?.to).toEqual({ row: 2, col: 1 });
});

test.each(screenRates)('a game that was recorded ends with the same score at %i frames a second', (rate) => {
  const grid = new SixRuyiGrid();
  const random = seeded(7);
  const quiet = () => {};
  let shot: SixRuyiShot | undefined;
  let score = 0;
  const begin = () => {
    const col = Math.floor(random() * 4);
    const level = 1 + Math.floor(random() * 3);
    const row = grid.landingRow(col, level);
    if (row === undefined) return;
    const done = () => {
      score += shot?.score ?? 0;
      shot = undefined;
    };
    shot = new SixRuyiShot(grid, { row, col }, level, { land: quiet, merge: quiet, rise: quiet, done });
  };
  play({ step: () => shot?.step() }, 30, rate, () => !shot && begin());
  expect([score, picture(grid)]).toEqual([1590, '3153 2521 6143 1525 5454']);
});
