import { expect, test } from 'vitest';
import type { AttrPair } from '../../../net/wire/records';
import { bonusText, sumAttrs } from '../../comp/attrUp/attrTexts';
import { stageBonus, stepAttrs, tierAt } from './linggenRules';

const attrs = (...pairs: [key: number, value: number][]) => pairs.map(([key, value]): AttrPair => ({ key, value }));

test.each([
  [[1, 3, 5], 0, 0],
  [[1, 3, 5], 4, 1],
  [[0, 2, 2, 4], 2, 1],
  [[0, 2], 99, 1],
  [[], 3, 0],
])('of tiers from %j stars on, %i stars reach tier %i', (needed, star, tier) => {
  expect(tierAt(needed, star)).toBe(tier);
});

test('what the next stage has no more leaves both columns', () => {
  const [now, next] = stepAttrs(attrs([101, 5], [102, 6], [103, 7]), attrs([101, 0], [102, 9], [103, 0]));
  expect([now, next]).toEqual([attrs([102, 6]), attrs([102, 9])]);
});

test('what is reckoned keeps two decimals', () => {
  expect([stageBonus(333, 4), stageBonus(500, 2)]).toEqual([9.99, 5]);
  const [sum] = sumAttrs(attrs([102, 1], [101, 0.1], [101, 0.2]));
  expect(bonusText(sum)).toMatch(/\+0\.3$/);
  expect(bonusText({ key: 99_999, value: 3 })).toBe('');
});
