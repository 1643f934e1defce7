import { expect, test } from 'vitest';
import { MapGridData } from './MapGridData';
import { PathFinder } from './PathFinder';
import { CELL, CellKind, groundOf } from './WalkGrid';

/** What the signs of a map mean: a wall, one that is the target, water, an arena, ground that half hides a figure. */
const bits: Record<string, number> = { '#': 10, X: 10, '~': 3, '=': 27, ':': 9 };
const PLAIN = 11;

/** A drawn room as its grid file. */
function fileOf(rows: readonly string[]) {
  const bytes = new Uint8Array(8 + rows.join('').length);
  const view = new DataView(bytes.buffer);
  // The last cells are cut by the map's edge.
  view.setUint32(0, rows[0].length * CELL - 3);
  view.setUint32(4, rows.length * CELL);
  bytes.set(
    [...rows.join('')].map((sign) => bits[sign] ?? PLAIN),
    8,
  );
  return bytes;
}

const rowsOf = (drawing: string) => drawing.trim().split(/\s+/);
const middle = (cell: number) => CELL * cell + 12;

/** Goes from S to T, or to X within a wall, and draws the points of the way as 1, 2, 3. */
function walk(drawing: string, stopDistance = 0) {
  const rows = rowsOf(drawing);
  const find = (sign: RegExp) => {
    const y = rows.findIndex((row) => sign.test(row));
    return { x: middle(rows[y].search(sign)), y: middle(y) };
  };
  const [from, to] = [find(/S/), find(/[TX]/)];
  PathFinder.init(fileOf(rows));
  const route = PathFinder.find(from.x, from.y, to.x, to.y, stopDistance);
  const drawn = rows.map((row) => [...row]);
  for (let at = 0; at < route.length; at += 2) {
    drawn[Math.floor(route[at + 1] / CELL)][Math.floor(route[at] / CELL)] = String(at / 2 + 1);
  }
  return drawn.map((row) => row.join(''));
}

const ways: [what: string, from: string, to: string, stopDistance?: number][] = [
  ['a free line needs one point', 'S.... ..... ....T', 'S.... ..... ....1'],
  ['a way needs its corners only', 'S.... ####. ####. ####T', 'S...1 ####. ####. ####2'],
  ['nobody squeezes past a corner', '.S#.. ..#.. ..... ...#T', '.S#.. ..#.. .1..2 ...#3'],
  ['which of two equal ways it takes is a rule', '..... ..#.. S.#.T ..#.. .....', '..... ..#.. S.#.4 ..#.3 .1.2.'],
  ['it stops before its target', 'S.... ####. ####. ####. ####T', 'S...1 ####. ####2 ####. ####T', 60],
  ['it stays where all is near', 'S.. ##. ..T', 'S1. ##. ..T', 150],
  ['a long way round costs no more than its length', 'S#... .#.#. .#.#. ...#T', 'S#3.4 .#.#. .#.#. 1.2#5'],
];

test.each(ways)('%s', (_, drawing, expected, stopDistance) => {
  expect(walk(drawing, stopDistance)).toEqual(rowsOf(expected));
  expect(PathFinder.reach).toBe(true);
});

test('towards a target within walls it goes a little way', () => {
  const way = walk('S........... ............ .........### .........#X# .........###');
  expect(way.join('')).toMatch(/1/);
  expect(PathFinder.reach).toBe(false);
  // Nearer than 200 pixels nobody sets out.
  expect(walk('S......X')).toEqual(['S......X']);
});

test('points are kept as they were tapped, and walls are left first', () => {
  PathFinder.init(fileOf(rowsOf('###....... ###....... ..........')));
  const find = (...way: [number, number, number, number, number?]) => PathFinder.find(...way);
  expect(find(80, 5, 180.25, 60.5)).toEqual([180.25, 60.5]);
  expect(find(80, 5, 180, 5, 40)).toEqual([140, 5]);
  expect(find(80, 5, 180, 5, 150)).toEqual([]);
  expect(find(80, 5, 80, 5)).toEqual([80, 5]);
  expect(find(80, 5, 80, 5, 150)).toEqual([]);
  // From the middle of the nearest free cell, which lies to the lower right.
  expect(find(30, 30, 187.5, 62.5, 100)).toEqual([87.5, 62.5]);
  for (const outside of [find(-1, 5, 80, 5), find(80, 5, 250, 5), find(80, 5, Number.NaN, 5)]) {
    expect(outside).toEqual([]);
    expect(PathFinder.reach).toBe(false);
  }
});

test('the ground tells what lies there', () => {
  const file = fileOf(rowsOf('.#~ =:.'));
  PathFinder.init(file);
  const { isBarrier, isAlpha, isFish, isLeitai, getRoundNode } = PathFinder;
  expect([isBarrier(30, 0), isBarrier(0, 0), isBarrier(80, 0)]).toEqual([true, false, true]);
  expect([isAlpha(30, 30), isAlpha(0, 0), isAlpha(30, 0), isAlpha(-5, 0)]).toEqual([0.5, 1, 1, 1]);
  expect([isFish(60, 0), isFish(0, 0), isFish(0, 60)]).toEqual([true, false, false]);
  expect([isLeitai(0, 30), isLeitai(0, 0), isLeitai(0, 60)]).toEqual([true, false, false]);
  expect(getRoundNode(0, 0, CellKind.FISH)).toEqual({ x: 62, y: 12 });
  expect(getRoundNode(0, 0, CellKind.BLOCKED)).toEqual({ x: 37, y: 12 });

  const size = new MapGridData();
  size.readSize(file.buffer);
  expect(size).toMatchObject({ width: 72, height: 50 });
});

test('a file that is no room leaves the figure where it is', () => {
  for (const file of [new Uint8Array(3), new TextEncoder().encode('<html>404</html>')]) {
    PathFinder.init(file);
    expect(PathFinder.find(5, 5, 50, 50)).toEqual([]);
    PathFinder.init(groundOf(file));
    expect(PathFinder.find(5, 5, 50, 50)).toEqual([50, 50]);
  }
});
