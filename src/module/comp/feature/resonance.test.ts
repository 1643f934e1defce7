import { expect, test } from 'vitest';
import { canRise, isBehind } from './resonance';

test.each([
  ['all woken, but not the resonance', -1, [0, 0, 3, 1], true, []],
  ['one still asleep', -1, [0, -1, 3, 1], false, [1]],
  ['one behind the next level', 2, [3, 2, 4, 3], false, [1]],
  ['all with the next level', 2, [3, 3, 4, 3], true, []],
  ['full', 5, [9, 9, 9, 9], false, []],
])('a resonance with %s', (_, lv, levels, isReady, behind) => {
  const group = { lv, maxLv: 5 };
  expect(canRise(group, levels)).toBe(isReady);
  expect(levels.flatMap((level, index) => (isBehind(group, level) ? [index] : []))).toEqual(behind);
});
