/*
 * Checks the rules that order, fill, arrange and limit a line-up, on heroes that `readyHero`
 * builds from an id. Such a hero's uuid is "u" and his id, and for the small ids used here he has
 * 20 stars less his id, so a lower id means a stronger hero. `slot` wraps a hero as a helper's
 * place, and `ids` shortens a result for comparing.
 */
import { expect, test } from 'vitest';
import { BackupSlot, type ReadyHero } from '../../../net/wire/records';
import {
  arrange,
  byStrength,
  clampTo,
  clashOf,
  fill,
  helpersBut,
  lacksHelper,
  lineUpOrder,
  startPoint,
} from './lineUpRules';
import { readyHero as hero } from './testHeroes';

const slot = (helper: ReadyHero | null, isLock = 0) =>
  Object.assign(new BackupSlot(), { isLock, heroSimple: helper?.heroSimple ?? null });
const ids = (heroes: readonly ReadyHero[]) => heroes.map(({ heroSimple }) => heroSimple.id);
const area = [95, 340, 310, 690];

test('the list begins with the line-up, then come the helpers, the free ones, and last the doubles of helpers', () => {
  const helpers = [hero(5, { isSelect: 3 }), hero(6, { isSelect: 4 })];
  // He shares id 6 with a helper but not the uuid, so no slot holds him: his rank is 20 - 4 = 16,
  // behind the free ones at 10, in spite of his 25 stars.
  const double = hero(6, { isSelect: 4, hero: { heroUuid: 'double', star: 25 } });
  const heroes = [double, hero(8), hero(7), ...helpers, hero(2, { isSelect: 1 }), hero(3, { isSelect: 2 })];
  const order = lineUpOrder(
    helpers.map((one) => slot(one)),
    byStrength,
  );
  // Whatever order they come in, the list is the same.
  for (let turn = 0; turn < heroes.length; turn++) {
    heroes.push(heroes.shift()!);
    expect(ids([...heroes].sort(order))).toEqual([3, 2, 6, 5, 7, 8, 6]);
  }
  // Two heroes have id 6, so the ids alone don't tell which of them came last.
  expect([...heroes].sort(order).at(-1)).toBe(double);
});

test('a fill takes the best, but no doubles, no linked pair and nobody who helps', () => {
  const linked = hero(3, { hero: { linkHeroUuid: 'u1' } });
  const shown = [
    hero(2, { hero: { heroUuid: 'second' } }),
    linked,
    hero(4, { isSelect: 3 }),
    hero(5),
    hero(5, { heroType: 2 }),
    hero(6),
  ];
  // The second 2 is a copy, 3 is linked to the placed u1, and 4 helps. The lent 5 passes beside
  // the own 5, because only two own heroes count as copies.
  expect(ids(fill(shown, [hero(1), hero(2)], 5))).toEqual([5, 5, 6]);
  expect(ids(fill(shown, [], 2))).toEqual([2, 3]);
  expect(fill(shown, [], 0)).toEqual([]);
});

test('fighters stand in front and others behind, four at most; who has no line stays', () => {
  const jobs = [1, 1, 5, 5, 1, 2, 3];
  const placed = arrange(
    jobs.map((job, index) => hero(index + 1, { hero: { job, lv: 9 - index } })),
    area,
  );
  // Each line is 107 wide, with its middle at 95 + 53.5 or 95 + 107 + 53.5. Heroes 1 to 4 fill the
  // front, so 5 goes behind despite his job.
  expect(placed.map(({ hero: one, x, y }) => [one.heroSimple.id, x, y])).toEqual([
    [5, 148.5, 440],
    [6, 148.5, 590],
    ...[380, 470, 560, 650].map((y, index) => [index + 1, 255.5, y]),
  ]);
});

test('a hero begins in the column of his job, and a drag ends at the edges', () => {
  // A column is 53 wide, so job 5 in column 3 gives 95 + 159 + 26.5. Jobs 2 and 3 have no entry
  // and fall back to column 0.
  expect([5, 1, 6, 4, 2, 3].map((job) => startPoint(job, area).x)).toEqual([280.5, 227.5, 227.5, 174.5, 121.5, 121.5]);
  const { y } = startPoint(5, area);
  expect(Number.isInteger(y) && y >= 370 && y <= 660).toBe(true);
  expect(clampTo(area, 20, 500)).toEqual([95, 500]);
  expect(clampTo(area, 400, 900)).toEqual([310, 690]);
});

test('a helper keeps himself, his double and his link out of the line-up', () => {
  const slots = [slot(hero(1)), slot(hero(2))];
  // The id matches too; the question about the hero himself wins because it is tried first.
  expect(clashOf(hero(1).heroSimple, slots)?.question).toMatch(/^该英雄\{1\}/);
  expect(clashOf(hero(2, { hero: { heroUuid: 'double' } }).heroSimple, slots)).toMatchObject({ slot: 1 });
  expect(clashOf(hero(3, { hero: { linkHeroUuid: 'u2' } }).heroSimple, slots)?.question).toMatch(/链接/);
  expect(clashOf(hero(4).heroSimple, slots)).toBeUndefined();
  // The bar goes with the place, so it stays after u1 although the last place is now empty.
  expect([helpersBut(0, slots), helpersBut(1, slots)]).toEqual(['u2', 'u1|']);
});

test.each([
  ['somebody strong is free', [slot(null)], hero(1), true],
  ['the place is locked', [slot(null, 1)], hero(1), false],
  ['it is taken', [slot(hero(9))], hero(1), false],
  ['he is too weak', [slot(null)], hero(1, { hero: { star: 15 } }), false],
  ['he fights', [slot(null)], hero(1, { isSelect: 1 }), false],
  ['his link fights', [slot(null)], hero(1, { hero: { linkHeroUuid: 'u8' } }), false],
])('reminds of helpers: %s', (_, slots, one, isDue) => {
  expect(lacksHelper([one], [hero(8)], slots)).toBe(isDue);
});
