import { describe, expect, test } from 'vitest';
import { RoleBase } from '../../../net/wire/records';
import { eight, spotsOf, standingOf } from './bracketRules';

const player = (uuid: string) => Object.assign(new RoleBase(), { uuid });
const [ann, bob] = ['ann', 'bob'].map(player);

describe('the places of a bracket', () => {
  test('the first eight share the outer rows, and winners stand between those who have met', () => {
    const spots = spotsOf(eight);
    expect(spots.slice(0, 4).map(({ x, y }) => [x, y])).toEqual([0.125, 0.375, 0.625, 0.875].map((x) => [x, 0]));
    expect(spots.slice(4, 8).every(({ y }) => y === 1)).toBe(true);
    expect([8, 12, 14].map((place) => spots[place].x)).toEqual([0.25, 0.5, 0.5]);
    expect([8, 12, 14, 13, 10].map((place) => Math.round(6 * spots[place].y))).toEqual([1, 2, 3, 4, 5]);
  });

  test('winners who meet crosswise stand on the same side', () => {
    const spots = spotsOf([8, 8, 9, 9, 10, 10, 11, 11, 12, 13, 12, 13, 14, 14]);
    expect([0, 1, 4, 5].map((place) => spots[place].y)).toEqual([0, 0, 0, 0]);
    expect([2, 3, 6, 7].map((place) => spots[place].y)).toEqual([1, 1, 1, 1]);
  });
});

test.each([
  { players: [ann, bob], standing: 'ahead' },
  { players: [ann, bob, player('ann')], standing: 'through' },
  { players: [ann, bob, bob], standing: 'out' },
  { players: [undefined, bob, bob], standing: 'empty' },
])('the first of two is $standing', ({ players, standing }) => {
  expect(standingOf(players, [2, 2], 0)).toBe(standing);
});
