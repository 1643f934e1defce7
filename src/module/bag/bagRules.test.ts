import { expect, test } from 'vitest';
import { BagModel } from '../../data/BagModel';
import { ItemConst } from '../../net/ItemConst';
import { ItemData, SuipianInfo } from '../../net/wire/records';
import { boxesToOpen, hasRed, piecesToUse } from './bagRules';

const { ITEM_OP_BOX_SELECT, ITEM_OP_BOX_RANDOM, ITEM_OP_HERO, ITEM_OP_HECHENG } = ItemConst;
const { SUB_NORMAl, SUB_2, SUB_HUNPO } = BagModel;

const flags = (...bits: number[]) => bits.reduce((sum, bit) => sum + 2 ** bit, 0);

function item(id: number, cnt: number, subType: number, opflag: number, fullcnt?: number) {
  const suipian = fullcnt === undefined ? null : Object.assign(new SuipianInfo(), { fullcnt });
  return Object.assign(new ItemData(), { id, cnt, mainType: BagModel.MAIN_ITEM, subType, opflag, suipian });
}

const randomBox = (id: number, cnt: number) => {
  return item(id, cnt, SUB_NORMAl, flags(ITEM_OP_BOX_SELECT, ITEM_OP_BOX_RANDOM));
};
const piece = (id: number, cnt: number, fullcnt: number) => item(id, cnt, SUB_HUNPO, flags(ITEM_OP_HERO), fullcnt);
const counts = (items: ItemData[]) => items.map(({ id, cnt }) => [id, cnt]);

test.each([
  ['a random box', randomBox(1, 1), true],
  ['a box to choose from', item(1, 1, SUB_NORMAl, flags(ITEM_OP_BOX_SELECT)), false],
  ['enough pieces of a hero', piece(1, 50, 50), true],
  ['too few of them', piece(1, 49, 50), false],
  ['enough parts of a thing', item(1, 6, SUB_2, flags(ITEM_OP_HECHENG), 6), true],
  ['parts that nothing is known of', item(1, 6, SUB_2, flags(ITEM_OP_HECHENG)), false],
  ['any other thing', item(1, 99, SUB_NORMAl, flags(ITEM_OP_HECHENG), 6), false],
])('%s: a red dot is %s', (_, shown, isRed) => {
  expect(hasRed(shown)).toBe(isRed);
});

test('one press opens ten kinds of boxes, at most 50 of each', () => {
  const boxes = Array.from({ length: 11 }, (_, index) => randomBox(index, index ? 3 : 80));
  const opened = boxesToOpen([item(99, 5, SUB_NORMAl, 0), ...boxes]);
  expect(counts(opened)).toEqual([[0, 50], ...Array.from({ length: 9 }, (_, index) => [index + 1, 3])]);
  expect(boxes[0].cnt).toBe(80);
});

test('one press makes 50 heroes, of the last kind only as many as there is room for', () => {
  expect(counts(piecesToUse([piece(1, 95, 3), piece(2, 2, 3), piece(3, 64, 2), piece(4, 9, 3)]))).toEqual([
    [1, 95],
    [3, 38],
  ]);
  expect(counts(piecesToUse([piece(1, 50, 1), piece(2, 1, 1)]))).toEqual([[1, 50]]);
});
