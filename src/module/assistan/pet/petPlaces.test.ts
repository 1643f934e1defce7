import { expect, test } from 'vitest';
import { CombatPetInfo, PetBase, PetFightPos } from '../../../net/wire/records';
import { assign, chosenPlace, petSort, petsFor } from './petPlaces';

const base = (id: number, color = 1) => Object.assign(new PetBase(), { id, color, order: id });
const place = (id: number, needLv = 0) => Object.assign(new PetFightPos(), { pet: id ? base(id) : null, needLv });
const pets = [base(1, 2), base(2, 5), base(3, 5), base(4)].map((petBase) =>
  Object.assign(new CombatPetInfo(), { petBase }),
);
const ids = (list: readonly CombatPetInfo[]) => list.map(({ petBase }) => petBase.id);
const places = [place(4), place(0), place(1), place(0, 60)];

test('pets of the line-up come first, then the best; a place offers its own and those that are nowhere', () => {
  expect(ids([...pets].sort(petSort(places)))).toEqual([1, 4, 2, 3]);
  expect(ids(petsFor(places[0], pets, places))).toEqual([2, 3, 4]);
  expect(ids(petsFor(places[1], pets, places))).toEqual([2, 3]);
});

test('the place that was chosen stays, else an open and empty one is', () => {
  expect([chosenPlace(places, 2), chosenPlace(places, -1), chosenPlace(places, 3)]).toEqual([2, 1, 1]);
  expect([chosenPlace([place(0, 60), place(1)], -1), chosenPlace([], 2)]).toEqual([1, -1]);
});

test('a pet is put on a place, takes that of another, or leaves it', () => {
  expect(assign(places, 1, 2)).toEqual([4, 2, 1, 0]);
  expect(assign(places, 0, 2)).toEqual([2, 0, 1, 0]);
  expect(assign(places, 0, 4)).toEqual([0, 0, 1, 0]);
});
