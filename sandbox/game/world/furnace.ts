import type { Hero } from './heroes';
import { GOLD, type Item, JADE } from './items';
import type { World } from './World';

// What the furnace takes and gives.

const EXP = 202;
const STONE = 203;
/** What a condition asks for. */
const OF_CAMP = 2;
const ANY = 3;
const SAINTS = 6;

const some = (world: World, id: number, cnt: number) => ({ ...world.item(id), cnt }) as Item;

/** Two others of as many stars, one of them of his camp. */
const conditions = ({ camp, star }: Hero) => [
  { type: OF_CAMP, camp, star, cnt: 1 },
  { type: ANY, star, cnt: 1 },
];

/** Whom the furnace can make: everybody of up to five stars, with one more. */
export function makeTargets({ heroes }: World) {
  const kinds = new Map(heroes.map((hero) => [`${hero.id} ${hero.star}`, hero]));
  const rising = [...kinds.values()].filter(({ star, camp }) => star <= 5 && camp !== SAINTS);
  return rising.map((hero) => {
    const peers = heroes.filter(({ star }) => star === hero.star);
    const isRed = peers.length > 2 && peers.some((peer) => peer !== hero && peer.camp === hero.camp) ? 1 : 0;
    return { hero: { ...hero, heroUuid: '', star: hero.star + 1 }, isRed, list: conditions(hero) };
  });
}

/** Who can rise with one key: the plainest heroes, and two others for each. */
export function makeQuickRises({ heroes }: World) {
  const plain = heroes.filter(({ star, isLock }) => star === 3 && !isLock);
  return Array.from({ length: Math.floor(plain.length / 3) }, (_, index) => {
    const [own, ...given] = plain.slice(3 * index, 3 * index + 3);
    return { own, given };
  });
}

/** What the client gets that opens the furnace. */
export const furnaceDetails = {
  GC_YINYANGLU_TAB_QUERY: () => ({ tabFlag: 31 }),
  GC_HECHENG_HERO_QUERY: (world: World) => ({ list: makeTargets(world) }),
  GC_HECHENG_HERO_ONEKEY_QUERY: (world: World) => ({
    list: makeQuickRises(world).map(({ own, given: [first, second] }) => ({
      targetHero: { ...own, star: own.star + 1 },
      heroUuid: own.heroUuid,
      list1: [{ heroUuid: first.heroUuid }],
      list2: [{ heroUuid: second.heroUuid }],
    })),
  }),
};

export const rollbackCost = (world: World) => some(world, JADE, 100);

/** All that a hero has cost since he came. */
export const refund = (world: World, { lv, star }: Hero) => [
  some(world, EXP, 4_000 * lv),
  some(world, STONE, 3 * lv),
  some(world, GOLD, 15_000 * lv),
  some(world, 122, 10 * (star - 5)),
];

/** What a piece of equipment or a fragment turns into. */
export const piecesOf = (world: World, ids: readonly number[], counts: readonly number[]) => {
  const worth = ids.reduce((sum, id, index) => sum + Number(world.item(id)?.color ?? 0) * counts[index], 0);
  return [some(world, GOLD, 200 * worth), some(world, STONE, worth)];
};

/** What one fragment of a kind turns into. */
export const essenceOf = (world: World, kind: number, id: number) =>
  some(world, [123, 124, 127][kind - 1], Number(world.item(id)?.color ?? 1));
