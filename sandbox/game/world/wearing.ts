import type { Given } from '../../../protocol/codec';
import type { FabaoDetail } from '../../../src/net/wire/records';
import type { Hero } from './heroes';
import { detailOf, type Treasure } from './treasures';

/** How many stars open each position of the first page, and which stage of refining each of the second. */
const opening = { openStar: [0, 0, 3, 4, 5, 6, 10, 15], openJie: [0, 1, 1, 2, 2, 3, 4, 5] };
const POSITIONS = 16;
const STAGE = 2;
const NO_SECOND_PAGE = -1;

type Place = Treasure | undefined;

const worn = new WeakMap<Hero, Place[]>();
const wearers = new WeakMap<Treasure, Set<Hero>>();

export const stageOf = ({ color }: Hero) => (Number(color) > 3 ? STAGE : NO_SECOND_PAGE);

/** What a hero wears, by position less one. */
export function placesOf(hero: Hero) {
  if (!worn.has(hero)) worn.set(hero, new Array<Place>(POSITIONS).fill(undefined));
  return worn.get(hero)!;
}

export const wearersOf = (treasure: Treasure) => [...(wearers.get(treasure) ?? [])];

export function isOpen(hero: Hero, position: number) {
  if (position <= 8) return opening.openStar[position - 1] <= hero.star;
  return opening.openJie[position - 9] <= stageOf(hero);
}

/** Nothing but `undefined` empties a position. */
export function putOn(hero: Hero, position: number, treasure: Place) {
  const places = placesOf(hero);
  const before = places[position - 1];
  if (before) wearers.get(before)?.delete(hero);
  places[position - 1] = treasure;
  if (treasure) wearers.set(treasure, new Set([...wearersOf(treasure), hero]));
}

export const treasureFor = (treasure: Treasure): Given<FabaoDetail> => ({
  ...detailOf(treasure),
  putOnCnt: wearersOf(treasure).length,
});

export const isFull = (treasure: Treasure) => wearersOf(treasure).length >= Number(detailOf(treasure).putOnMax);

/** Open positions without a treasure have a red dot each. */
export const redPlaces = (hero: Hero) =>
  placesOf(hero).reduce(
    (dots, treasure, index) => dots + (!treasure && isOpen(hero, index + 1) ? 2 ** (index + 1) : 0),
    0,
  );

/** The part of a hero's detail that tells of his treasures. */
export const wearingOf = (hero: Hero) => ({
  faBaoLianXinJie: stageOf(hero),
  faBaos: placesOf(hero).map((treasure, index) => ({
    faBao: treasure ? treasureFor(treasure) : null,
    openStar: opening.openStar[index] ?? 0,
    openJie: opening.openJie[index - 8] ?? 0,
  })),
});
