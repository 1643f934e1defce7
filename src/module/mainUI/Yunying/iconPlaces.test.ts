import { expect, test } from 'vitest';
import { YunyingIconInfo } from '../../../net/wire/records';
import { placeIcons } from './iconPlaces';

const SMALL = 1;
const LARGE = 2;
const BOTTOM = 3;

function icons(count: number, pos: number) {
  return Array.from({ length: count }, (_, index) => {
    return Object.assign(new YunyingIconInfo(), { id: pos * 100 + index, pos, sort: count - index });
  });
}

test.each([
  [0, [7, 7, 6, 6, 6, 6]],
  [1, [6, 6, 6, 6, 6, 6]],
  [2, [5, 5, 6, 6, 6, 6]],
  [3, [3, 3, 6, 6, 6, 6]],
])('beside %i large icons the rows hold %j small ones, and the rest is left out', (largeCount, rows) => {
  const { upper } = placeIcons([...icons(60, SMALL), ...icons(largeCount, LARGE)]);
  const small = upper.filter(({ icon }) => icon.pos === SMALL);
  const found = [0, 115, 230, 345, 460, 575].map((top) => small.filter(({ y }) => y === top).length);
  expect(found).toEqual(rows);
  expect(small).toHaveLength(rows.reduce((sum, length) => sum + length));
});

test('each group stands in the order of its sort values', () => {
  const { upper, lower } = placeIcons([...icons(2, BOTTOM), ...icons(2, LARGE), ...icons(2, SMALL)]);
  const places = (list: typeof upper) => list.map(({ icon, x, y }) => [icon.id, x, y]);
  expect(places(upper)).toEqual([
    [101, 0, 0],
    [100, 100, 0],
    [201, 607, 10],
    [200, 499, 10],
  ]);
  expect(places(lower)).toEqual([
    [301, 0, 0],
    [300, 0, 115],
  ]);
});
