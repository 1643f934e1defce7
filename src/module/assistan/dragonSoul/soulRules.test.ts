import { beforeEach, expect, test } from 'vitest';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { ItemData, LonghunData, type LonghunExtraInfo } from '../../../net/wire/records';
import { DragonSoulBag } from './DragonSoulBag';
import { byWorth, fromTheLeast, pickFood, reachedTier } from './soulRules';

function soul(index: number, { star = 0, exp = 0, zhandouli = 0, suit = 0, ...fields }: Record<string, number> = {}) {
  const longhun = Object.assign(new LonghunData(), { star, exp, zhandouli, suit });
  return Object.assign(new ItemData(), { index, id: index, cnt: 1, color: 5, subType: 1, longhun, ...fields });
}

const indexes = (souls: readonly ItemData[]) => souls.map(({ index }) => index);

beforeEach(emptyForFreshLogin);

test('the bag begins with the best; what comes in later follows', () => {
  const souls = [soul(1), soul(4, { star: 2 }), soul(3, { color: 7 }), soul(2)];
  DragonSoulBag.GC_LONGHUN_BAG_LIST(souls);
  expect(indexes(DragonSoulBag.bag)).toEqual([3, 4, 1, 2]);
  DragonSoulBag.GC_LONGHUN_BAG_CHANGE(soul(9, { color: 8, subType: 2 }));
  DragonSoulBag.GC_LONGHUN_BAG_CHANGE(soul(4, { color: 3 }));
  DragonSoulBag.GC_LONGHUN_BAG_CHANGE(soul(1, { cnt: 0 }));
  DragonSoulBag.GC_LONGHUN_BAG_CHANGE(soul(77, { cnt: 0 }));
  expect(indexes(DragonSoulBag.bag)).toEqual([3, 4, 2, 9]);
  expect(indexes(DragonSoulBag.getDatasByPos(1))).toEqual([3, 4, 2]);
  emptyForFreshLogin();
  expect([DragonSoulBag.bag, DragonSoulBag.tabIdx]).toEqual([[], 1]);
});

test('each dragon soul counts as one', () => {
  DragonSoulBag.GC_LONGHUN_BAG_LIST([
    soul(1, { suit: 2, cnt: 5 }),
    soul(2, { suit: 2 }),
    soul(3),
    soul(4, { color: 6, suit: 2 }),
  ]);
  expect(DragonSoulBag.getItemCount(1, 2, 5)).toBe(2);
});

test('what to wear comes from the best on, what to feed from the least on', () => {
  const souls = [
    soul(1),
    soul(2),
    soul(3, { zhandouli: 9 }),
    soul(4, { star: 1 }),
    soul(5, { color: 6 }),
    soul(6, { color: 4 }),
  ];
  expect(indexes([...souls].sort(byWorth))).toEqual([5, 4, 3, 2, 1, 6]);
  expect(indexes([...souls].sort(fromTheLeast))).toEqual([6, 1, 2, 3, 4, 5]);
});

test.each([
  ['only what is needed', [5, 5, 5, 5], 20, 2],
  ['all that there are', [5, 5], 100, 2],
  ['nothing precious', [5, 6, 7, 8], 100, 2],
  ['precious ones where there are no others', [7, 8, 8], 20, 2],
  ['no more than 81', Array(100).fill(5), 9999, 81],
  ['nothing of nothing', [], 10, 0],
])('picks %s', (_name, colors, missing, count) => {
  const offered = (colors as number[]).map((color, index) => soul(index + 1, { color, exp: 10 }));
  expect(indexes(pickFood(offered, missing))).toEqual(indexes(offered.slice(0, count)));
});

test.each([
  [9, -1],
  [10, 0],
  [19, 0],
  [20, 1],
  [99, 2],
])('level %i has reached tier %i', (level, tier) => {
  const tiers = [10, 20, 30].map((qianghuaLv) => ({ qianghuaLv }) as LonghunExtraInfo);
  expect(reachedTier(tiers, level)).toBe(tier);
});
