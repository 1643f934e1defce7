import { describe, expect, test } from 'vitest';
import { cellsBetween, gridOf, lengthOf, linesFor, placeOf } from './grid';

const cell = { along: 100, across: 50 };
const gaps = (along: number, across = 0) => ({ along, across });

test.each<[string, Parameters<typeof gridOf>[0], number]>([
  ['one without room to reckon with', { cell, space: gaps(0) }, 1],
  ['as many as fit', { cell, space: gaps(0), room: 249 }, 4],
  ['an exact fit, gaps included', { cell, space: gaps(0, 10), room: 230 }, 4],
  ['overlapping ones', { cell, space: gaps(0, -10), room: 170 }, 4],
  ['never none', { cell, space: gaps(0), room: 20 }, 1],
  ['as many as are asked for', { cell, space: gaps(0), room: 1000, perLine: 3 }, 3],
])('cells in a line: %s', (_name, options, perLine) => {
  expect(gridOf(options).perLine).toBe(perLine);
});

describe('cells in view', () => {
  const rows = gridOf({ cell, space: gaps(10) });
  const threeWide = gridOf({ cell, space: gaps(10), perLine: 3 });
  const overlapping = gridOf({ cell, space: gaps(-40) });
  test.each([
    ['at the start', rows, 20, 0, 300, 0, 3],
    ['an edge that only touches shows nothing', rows, 20, 100, 320, 1, 3],
    ['a row cut at both edges shows', rows, 20, 95, 335, 0, 4],
    ['whole lines of a grid', threeWide, 20, 110, 320, 3, 9],
    ['the last line may be short', threeWide, 7, 110, 500, 3, 7],
    ['rows that overlap', overlapping, 20, 90, 200, 0, 4],
    ['beyond the end', rows, 3, 900, 1200, 3, 3],
    ['no data', rows, 0, 0, 300, 0, 0],
  ])('%s', (_name, grid, count, from, to, start, end) => {
    expect(cellsBetween(grid, count, from, to)).toEqual({ start, end });
  });
});

test('the length ends with the last cell, not with a gap', () => {
  const grid = gridOf({ cell, space: gaps(10), perLine: 2 });
  expect(lengthOf(grid, linesFor(grid, 5))).toBe(320);
  expect(placeOf(grid, 3)).toEqual({ along: 110, across: 50 });
});
