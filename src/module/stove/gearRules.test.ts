import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { AttrPair, EquipData, ItemData } from '../../net/wire/records';
import '../bag/BagDispatch';
import { Gear } from './Gear';
import { bestOf, bestOutfit, canImprove, canStrengthen, firstTab, placesOfRun, sumAttrs } from './gearRules';

const { push } = fakeServer();

/** "5.2.3": quality, grade and level. Power speaks for the other piece. */
function piece(id: number, worth: string) {
  const [color, grade, level] = worth.split('.').map(Number);
  const equip = Object.assign(new EquipData(), { level, zhandouli: 1000 - 10 * id });
  return Object.assign(new ItemData(), { id, color, grade, equip });
}

const inBag = (id: number, place: number, color: number) => ({ id, cnt: 1, mainType: 2, subType: place, color });

beforeEach(() => {
  push('GC_ITEM_LIST', { items: [] });
  Gear.setWorn([], 0);
});

test.each([
  ['the better quality', ['4.9.9', '5.0.0'], '4.0.0', 2],
  ['the better grade', ['5.1.9', '5.2.0'], '5.1.0', 2],
  ['the higher level', ['5.1.1', '5.1.3'], '5.1.2', 2],
  ['what is worn, at a tie', ['5.1.2'], '5.1.2', 9],
  ['what is worn, if the bag holds nothing', [], '1.0.0', 9],
  ['anything for an empty place', ['1.0.0'], undefined, 1],
  ['nothing if there is nothing', [], undefined, undefined],
])('the best piece is %s', (_, bag, worn, best) => {
  const pieces = bag.map((worth, index) => piece(index + 1, worth));
  expect(bestOf(pieces, worn ? piece(9, worn) : undefined)?.id).toBe(best);
});

test('the best outfit keeps what nothing is better than, and leaves out places that stay empty', () => {
  push('GC_ITEM_LIST', { items: [inBag(21, 1, 6), inBag(22, 2, 3), inBag(23, 4, 1)] });
  Gear.setWorn(
    [1, 2, 3].map((pos) => ({ pos, equip: piece(10 + pos, '5.0.0'), upAttr: [] })),
    0,
  );
  expect(bestOutfit()).toEqual([21, 12, 13, 23]);
  expect([1, 2, 3, 4, 5].map(canImprove)).toEqual([true, false, false, true, false]);
});

test('a place calls for strengthening when all costs can be paid, or when it could be filled', () => {
  push('GC_ITEM_LIST', { items: [{ id: 7, cnt: 10 }, { id: 8, cnt: 4 }, inBag(21, 4, 1)] });
  const cost = (seven: number, eight: number) => [
    { id: 7, cnt: seven },
    { id: 8, cnt: eight },
  ];
  const worn = { id: 1, cnt: 1 };
  const list = [
    { pos: 1, equip: worn, cost: cost(10, 4) },
    { pos: 2, equip: worn, cost: cost(10, 5) },
    { pos: 3, equip: worn, cost: [] },
    { pos: 4, equip: null, cost: [] },
    { pos: 5, equip: null, cost: [] },
  ];
  Gear.setStrengths(list as never, 0, []);
  expect([1, 2, 3, 4, 5, 6].map(canStrengthen)).toEqual([true, false, false, true, false, false]);
});

test('attributes are added up in the order of their ids', () => {
  const pairs = (...values: [number, number][]) => values.map(([key, value]) => new AttrPair(key, value));
  expect(sumAttrs([pairs([103, 5], [101, 10]), undefined, pairs([101, 7])])).toEqual(pairs([101, 17], [103, 5]));
});

test.each([
  [5, 3, true, [5, 6, 7, 8, 9, 10, 11, 12, 1, 2, 3], 600],
  [5, 3, false, [5, 6, 7, 8, 9, 10, 11, 12, 1, 2], 600],
  [5, 5, true, [5, 6, 7, 8, 9, 10, 11, 12, 1, 2, 3, 4, 5], 720],
  [11, 12, false, [11], 60],
])('strengthening from %i to %i (reached: %s) goes through %j', (start, end, isEndDone, flashes, ms) => {
  expect(placesOfRun(start, end, isEndDone)).toEqual({ flashes, ms });
});

test.each([
  [0, 0b00, 0],
  [1, 0b00, 0],
  [1, 0b11, 0],
  [0, 0b10, 1],
  [1, 0b10, 1],
  [2, 0b10, 2],
  [2, 0b01, 2],
])('whoever asks for tab %i with the red dots %i gets tab %i', (wanted, redBits, tab) => {
  expect(firstTab(wanted, redBits)).toBe(tab);
});
