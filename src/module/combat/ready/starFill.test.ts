import { expect, test } from 'vitest';
import { StarCond } from '../../../net/wire/records';
import { readyHero } from '../lineUp/testHeroes';
import { starFill } from './starFill';

const cond = (type: number, ...args: number[]) => Object.assign(new StarCond(), { type, args });

/** By camp and job, the best first. */
const shown = ['11', '45', '11', '41', '55', '42', '45', '51'].map((kind, index) =>
  readyHero(index + 1, { hero: { camp: Number(kind[0]), job: Number(kind[1]) } }),
);

test.each([
  ['three of a camp, then the best', [cond(5, 3, 4)], 6, [2, 4, 6, 1, 3, 5]],
  ['one of a camp, and at most one more', [cond(7, 2, 4)], 6, [2, 1, 3, 4, 5, 8]],
  ['a job', [cond(1), cond(6, 2, 5)], 4, [2, 5, 1, 3]],
  ['a camp and a job: who has both leaves room', [cond(5, 2, 4), cond(6, 2, 5)], 3, [2, 7, 1]],
  ['the job told first', [cond(6, 1, 2), cond(5, 2, 5)], 4, [5, 8, 6, 1]],
  ['more than there are', [cond(5, 5, 4)], 6, []],
  ['more than can fight', [cond(5, 4, 4)], 3, []],
  ['nothing about heroes', [cond(1), cond(2, 30)], 6, []],
])('%s', (_, conds, room, chosen) => {
  expect(starFill(conds, shown, [], room).map(({ heroSimple }) => heroSimple.id)).toEqual(chosen);
});
