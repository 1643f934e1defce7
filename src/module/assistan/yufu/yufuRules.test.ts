import { describe, expect, test } from 'vitest';
import { ItemData, XilianAttr, YufuInfo } from '../../../net/wire/records';
import { byWorth, canEquip, canXilian, chooseReplaced, chooseWanted, NONE, proposeSwap, type Swap } from './yufuRules';

const [ATK, HP, DEF, HIT] = [102, 101, 103, 109];
type Line = [key: number, value: number];
const lines = (...list: Line[]) => list.map(([key, value]) => Object.assign(new XilianAttr(), { key, value }));

function yufu(main: number | null, ...own: Line[]) {
  const attrs = main === null ? [] : [{ key: HP, value: main }];
  return Object.assign(new ItemData(), {
    yufu: Object.assign(new YufuInfo(), { attrs, xilianAttrs: lines(...own) }),
  });
}

test.each([
  ['nothing worn', null, yufu(1), true, false],
  ['nothing to wear', yufu(1), null, false, false],
  ['a higher main attribute', yufu(5), yufu(6), true, false],
  ['the same main attribute', yufu(5), yufu(5), false, false],
  ['no main attribute', yufu(null), yufu(5), false, false],
  ['a new kind of line', yufu(5, [ATK, 9]), yufu(5, [DEF, 1]), false, true],
  ['a better line', yufu(5, [ATK, 9]), yufu(5, [ATK, 10]), false, true],
  ['the same line', yufu(5, [ATK, 9]), yufu(5, [ATK, 9]), false, false],
])('%s: worth wearing, worth its lines', (_what, worn, other, wears, takes) => {
  expect([canEquip(worn, other), canXilian(worn, other)]).toEqual([wears, takes]);
});

test('the bag shows the highest first, then the finest, then by id', () => {
  const item = (id: number, needLv: number, color: number) => ({
    ...yufu(1),
    id,
    color,
    yufu: { ...yufu(1).yufu!, needLv },
  });
  const bag = [item(4, 10, 5), item(3, 10, 6), item(2, 10, 6), item(1, 20, 2)];
  expect(bag.sort(byWorth).map(({ id }) => id)).toEqual([1, 2, 3, 4]);
});

describe('which line gives way to which', () => {
  test.each<[string, Line[], Line[], [number, number]]>([
    [
      'a better one of the same kind',
      [
        [ATK, 5],
        [HP, 10],
      ],
      [[ATK, 8]],
      [0, 0],
    ],
    [
      'the first better one, though a new one stands before it',
      [[HP, 10]],
      [
        [DEF, 3],
        [HP, 11],
      ],
      [0, 1],
    ],
    [
      'a new one into the first free place',
      [
        [ATK, 5],
        [HP, 10],
      ],
      [
        [ATK, 4],
        [DEF, 3],
      ],
      [2, 1],
    ],
    [
      'nothing new where there is no room',
      [
        [ATK, 5],
        [HP, 9],
        [DEF, 3],
        [HIT, 1],
      ],
      [[203, 3]],
      [NONE, NONE],
    ],
    ['nothing worse', [[ATK, 5]], [[ATK, 5]], [NONE, NONE]],
    ['nothing at all', [], [], [NONE, NONE]],
  ])('is proposed: %s', (_what, worn, other, [replaced, wanted]) => {
    expect(proposeSwap(lines(...worn), lines(...other))).toEqual({ replaced, wanted });
  });

  const worn = lines([ATK, 5], [HP, 10]);
  const other = lines([ATK, 8], [HP, 7], [DEF, 3]);
  const SAME = '同类属性只能有1条哦~';
  const HIGHER = '被替换的属性更高哦~';
  const at = (replaced: number, wanted: number, refusal?: string): Swap => ({
    replaced,
    wanted,
    ...(refusal && { refusal }),
  });

  test.each<[string, Swap, number, Swap]>([
    ['its own kind, lower', at(NONE, 0), 0, at(0, 0)],
    ['another kind', at(NONE, 0), 1, at(NONE, 0, SAME)],
    ['an empty place for a kind that is there', at(NONE, 0), 2, at(NONE, 0, SAME)],
    ['its own kind, higher', at(NONE, 1), 1, at(NONE, 1, HIGHER)],
    ['any place for a new kind', at(NONE, 2), 1, at(1, 2)],
    ['any place while nothing is wanted', at(NONE, NONE), 1, at(1, NONE)],
    ['none any more', at(0, 0), NONE, at(NONE, 0)],
  ])('gives way: %s', (_what, before, row, after) => {
    expect(chooseReplaced(worn, other, before, row)).toEqual(after);
  });

  test.each<[string, Swap, number, Swap]>([
    ['a better one turns to its own kind', at(1, NONE), 0, at(0, 0)],
    ['a worse one is refused', at(1, NONE), 1, at(1, NONE, SAME)],
    ['a new one leaves the choice', at(1, NONE), 2, at(1, 2)],
    ['none any more', at(0, 0), NONE, at(0, NONE)],
  ])('is wanted: %s', (_what, before, row, after) => {
    expect(chooseWanted(worn, other, before, row)).toEqual(after);
  });
});
