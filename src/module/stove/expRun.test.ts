import { expect, test } from 'vitest';
import { runOfExp, startOfRun } from './expRun';

const gain = { oldLv: 9, newLv: 9, oldExp: 100, newExp: 300, oldExpMax: 1000, newExpMax: 1000 };

test('without a new level the bar goes evenly from the old experience to the new one', () => {
  const steps = [...runOfExp(gain)];
  expect(startOfRun(gain)).toMatchObject({ level: 9, exp: 100, max: '1000', share: 0.1 });
  expect(steps.slice(0, 2).map(({ exp }) => exp)).toEqual([102, 104]);
  expect(steps).toHaveLength(100);
  expect(steps.at(-1)).toEqual({ level: 9, exp: 300, max: '1000', share: 0.3, hasRisen: false, isLast: true });
});

test('a new level fills the old bar first and begins its own, with all numbers written out', () => {
  const steps = [
    ...runOfExp({ ...gain, newLv: 10, oldExp: 15_000, oldExpMax: 20_000, newExp: 3000, newExpMax: 30_000 }),
  ];
  const rise = steps.findIndex(({ hasRisen }) => hasRisen);
  expect(steps[rise - 1]).toMatchObject({ level: 9, exp: 19_900, max: '20000' });
  expect(steps[rise]).toMatchObject({ level: 10, exp: 100, max: '30000' });
  expect(steps.at(-1)).toMatchObject({ level: 10, exp: 3000, share: 0.1 });
});

test.each([
  ['the top level', { oldExpMax: 0, newExpMax: 0 }],
  ['the top level just reached', { newLv: 10, newExpMax: 0 }],
  ['more than a level takes', { newLv: 10, newExp: 5000 }],
  ['experience above the maximum', { newLv: 10, oldExp: 1299, newExp: 300 }],
  ['nothing gained', { newExp: 100 }],
  ['less than before', { newExp: 50 }],
])('the run ends, and no bar is more than full: %s', (_, fields) => {
  const steps = [...runOfExp({ ...gain, ...fields })];
  expect(steps.length).toBeLessThan(200);
  for (const { share } of steps) expect(share > 0 && share <= 1).toBe(true);
  if ('newExpMax' in fields) expect(steps.at(-1)).toMatchObject({ max: '', share: 1 });
});
