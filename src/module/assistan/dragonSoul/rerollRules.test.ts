import { describe, expect, test } from 'vitest';
import { autoPrice, compareLines, goesOn, isDoubtful, surchargeOf, toggleLock, turnRing } from './rerollRules';

const line = (color: number, zdl: number) => ({ color, zdl });

test.each([
  ['more power', line(3, 10), line(3, 11), 'up'],
  ['a lower quality with more power', line(5, 10), line(3, 11), 'up'],
  ['a higher quality with less power', line(3, 11), line(5, 10), 'up'],
  ['the same', line(3, 10), line(3, 10), 'even'],
  ['less power', line(3, 10), line(3, 9), 'down'],
  ['a lower quality', line(4, 10), line(3, 10), 'down'],
])('%s', (_name, now, next, change) => {
  expect(compareLines(now, next)).toBe(change);
});

test.each([
  ['+++--', false],
  ['++--=', true],
  ['=====', true],
  ['+====', false],
  ['+', false],
  ['-', true],
])('a result of %s is worth a question: %s', (signs, expected) => {
  const now = [...signs].map(() => line(3, 10));
  const next = [...signs].map((sign) => line(3, { '+': 11, '-': 9 }[sign] ?? 10));
  expect(isDoubtful(now, next)).toBe(expected);
});

test('one line stays free', () => {
  let locks: readonly number[] | undefined = [0, 0, 0, 0, 0];
  for (const index of [4, 0, 2, 1]) locks = toggleLock(locks!, index);
  expect(locks).toEqual([1, 1, 1, 0, 1]);
  expect(toggleLock(locks!, 3)).toBeUndefined();
  expect(toggleLock(locks!, 0)).toEqual([0, 1, 1, 0, 1]);
  expect(toggleLock([0], 0)).toBeUndefined();
});

test('locks add to the price, times what is rerolled at once', () => {
  expect([0, 1, 2].map((count) => surchargeOf([5, 8], [1, 1, 0].slice(2 - count)))).toEqual([0, 5, 8]);
  expect(autoPrice({ cnt: 10 }, [5, 8], { locks: [1, 0, 1], rate: 3 })).toBe(54);
  expect(autoPrice({ cnt: 10 }, [5, 8], { locks: [0, 0, 0], rate: 2 })).toBe(20);
});

describe('the automatic reroll', () => {
  test.each([
    ['goes on while nothing fits', 0, 100, true],
    ['goes on with its last materials', 0, 54, true],
    ['ends when they run out', 0, 53, false],
    ['ends with a result that fits', 1, 100, false],
    ['ends with several', 5, 0, false],
  ])('%s', (_name, hits, owned, expected) => {
    expect(goesOn({ hits, owned, price: 54 })).toBe(expected);
  });

  test('its results form a ring', () => {
    const walk = (way: 1 | -1) => [0, 1, 2].map((index) => turnRing(index, way, 3));
    expect([walk(1), walk(-1)]).toEqual([
      [1, 2, 0],
      [2, 0, 1],
    ]);
  });
});
