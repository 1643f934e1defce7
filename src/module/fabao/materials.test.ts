import { expect, test } from 'vitest';
import { FabaoLvInfo, ItemData } from '../../net/wire/records';
import { candidatesFor, countByID, refinable } from './materials';

const make = (mainType: number, subType: number) => (id: number, cnt: number, color: number, order: number) =>
  Object.assign(new ItemData(), { id, cnt, color, order, mainType, subType });
const puppet = make(1, 10);
const treasure = make(3, 1);

/** "3x2 7": two pieces of 3, then one of 7. */
function list(items: readonly ItemData[]) {
  const { ids, counts } = countByID(items.map(({ id }) => id));
  return ids.map((id, index) => (counts[index] > 1 ? `${id}x${counts[index]}` : id)).join(' ');
}

const bag = [
  treasure(3, 3, 6, 1),
  treasure(4, 1, 6, 8),
  treasure(5, 2, 5, 9),
  puppet(20, 2, 6, 0),
  puppet(21, 4, 5, 0),
];

test.each([
  ['puppets first, then treasures, the last ones in front', 6, null, '20x2 4 3x3'],
  ['another quality', 5, null, '21x4 5x2'],
  ['nothing of a quality that the player lacks', 7, null, ''],
  ['what the step itself takes is off', 6, [3, 2], '20x2 4 3'],
  ['as many as there are', 6, [3, 3], '20x2 4'],
  ['more than there are', 6, [3, 5], '20x2 4'],
  ['a treasure of another quality changes nothing', 6, [5, 2], '20x2 4 3x3'],
] as const)('materials: %s', (_what, color, base, expected) => {
  const cost = base && treasure(base[0], base[1], 6, 0);
  expect(list(candidatesFor(new FabaoLvInfo(color, 2), bag, cost))).toBe(expected);
});

test('to refine there are the one kind of puppet and the treasures that are taken', () => {
  expect(list(refinable(bag, 20, [3, 5]))).toBe('20x2 5x2 3x3');
  expect(list(refinable(bag, 0, []))).toBe('');
});

test('chosen pieces are counted in the order in which they were chosen', () => {
  expect(countByID([7, 3, 7, 7])).toEqual({ ids: [7, 3], counts: [3, 1] });
});
