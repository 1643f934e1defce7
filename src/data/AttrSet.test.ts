import { expect, test } from 'vitest';
import { AttrPair } from '../net/wire/records';
import { AttrSet } from './AttrSet';

test.each([
  ['LV', 35, '35'],
  ['SPEED', 12.5, '12.5'],
  ['BAOJI', 1500, '15%'],
  ['BAOJI', 1234, '12.34%'],
  ['BAOJI', 5, '0.05%'],
  ['BAOJI', -0.4, '0%'],
  ['BAOJI', -150, '-1.5%'],
  ['MP_PER_SEC', 20, '20'],
  ['ELEMENT_FIRE', 7, '7'],
  ['ATK_WS', 2000, '2000'],
  ['ATK_RATE_WS', 2000, '20%'],
  ['HP_CAMP1', 300, '300'],
  ['HP_RATE_CAMP1', 300, '3%'],
  ['QIWU_SPECIAL_ATTR_24', undefined, '0'],
  ['QIWU_SPECIAL_ATTR_23', undefined, '0%'],
  ['QIWU_SPECIAL_ATTR_23', Number.NaN, '0%'],
] as const)('%s of %s is written %s', (name, value, text) => {
  expect(AttrSet.getValue(AttrSet[name], value)).toBe(text);
});

test.each([
  [AttrSet.ATK, 120, '攻击+120'],
  [AttrSet.HP_RATE, 500, '气血+5%'],
  [AttrSet.ATK, -30, '攻击-30'],
  [AttrSet.ATK, 0, '攻击-0'],
  [AttrSet.ZHANDOULI, 900, ''],
  [999, 250, ''],
])('%i with %i is %s', (id, value, text) => {
  expect(AttrSet.toString(new AttrPair(id, value))).toBe(text);
});

test('of two values for one attribute the later counts', () => {
  const set = new AttrSet([new AttrPair(AttrSet.HP, 5), new AttrPair(AttrSet.HP, 7)]);
  expect(set.getName(AttrSet.HP)).toBe('气血');
  expect(set.getValue(AttrSet.HP)).toBe('7');
  expect(set.getValue(AttrSet.BAOJI)).toBe('0%');
});
