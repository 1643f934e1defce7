import { expect, test } from 'vitest';
import { HeroSimple } from '../../../net/wire/records';
import { choose, isChosen } from './choose';

const hero = (heroUuid: string, id = 1) => Object.assign(new HeroSimple(), { id, heroUuid });
const [a, b, c] = ['a', 'b', 'c'].map((uuid) => hero(uuid));
const sameAsA = hero('a');
const nameless = hero('', 7);

test.each([
  ['the first one', a, [], 1, [a]],
  ['in place of the other', b, [a], 1, [b]],
  ['himself: nobody', a, [a], 1, []],
  ['another record of him takes his place', a, [sameAsA], 1, [a]],
  ['a second one', b, [a], 3, [a, b]],
  ['one of several again', a, [a, b], 3, [b]],
  ['he is never there twice', a, [sameAsA, b], 3, [b]],
  ['no more can be chosen', hero('d'), [a, b, c], 3, undefined],
])('a tap chooses %s', (_, tapped, chosen, most, expected) => {
  expect(choose(tapped, chosen, most)).toEqual(expected);
});

test('a hero is known by his name, or by his kind where he has none', () => {
  expect(isChosen(a, [{ heroSimple: sameAsA }])).toBe(true);
  expect(isChosen(b, [a])).toBe(false);
  expect(isChosen(hero('x', 7), [nameless])).toBe(true);
});
