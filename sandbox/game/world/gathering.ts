import { hadBy } from './gifts';
import { GOLD, type Item, JADE } from './items';
import { offer } from './payments';
import { perWorld } from './perWorld';
import type { World } from './World';

const HOUR = 3600;
const LONGEST = 12 * HOUR;
const TEN_MINUTES = 600;

/** What comes in while the player is away, in ten minutes. */
const products: [id: number, count: number][] = [
  [GOLD, 1200],
  [202, 460],
  [203, 2],
];
const later = [122, 501];

/** By account: since when there is something to collect, and how often more can be had at once. */
export const gatheringOf = perWorld((): { since: number; free: number; paid: number } => ({
  since: Date.now() - 5.6 * HOUR * 1000,
  free: 1,
  paid: 2,
}));

export const idleSeconds = (world: World) =>
  Math.min(LONGEST, Math.floor((Date.now() - gatheringOf(world).since) / 1000));

const some = (world: World, id: number, cnt: number): Item => ({ ...world.item(id)!, cnt });

export const gathered = (world: World, seconds: number) =>
  products
    .map(([id, count]) => some(world, id, Math.floor((count * seconds) / TEN_MINUTES)))
    .filter(({ cnt }) => cnt > 0);

const shown = (world: World) => [
  ...products.map(([id]) => ({ item: some(world, id, 1), needChapter: '' })),
  ...later.map((id) => ({ item: some(world, id, 1), needChapter: '第六章' })),
];

function quick(world: World) {
  const { free, paid } = gatheringOf(world);
  const buyItem = offer(world, 'gathering', 30, (player) =>
    player.send('GC_STOVE_JULING_QUERY', gatheringDetails.GC_STOVE_JULING_QUERY(world)),
  );
  const isTqActive = hadBy(world).has('gathering') ? 30 * 24 * HOUR : 0;
  const counts = { buyItem, isTqActive, freeLeftCnt: free, extraLeftCnt: paid, refreshTime: 4 * HOUR };
  return { ...counts, extraItem: some(world, JADE, 50), desc: '挂机收益提升五成' };
}

/** What the pages for gathering show now, by the answer that tells it. */
export const gatheringDetails = {
  GC_STOVE_JULING_QUERY: (world: World) => ({
    info: {
      maxTime: LONGEST,
      nowTime: idleSeconds(world),
      outItem: products.map(([id, count]) => some(world, id, count)),
      items: gathered(world, idleSeconds(world)),
      isLianRed: gatheringOf(world).free,
      lianData: quick(world),
      itemShow: shown(world),
    },
    gujianName: '聚灵阵',
    gujianAdd: 2,
  }),
  GC_STOVE_JULING_LIAN_QUERY: (world: World) => ({ info: quick(world), itemShow: shown(world), isFirstFree: 0 }),
};

/** What the player is told of a collection. */
export const collection = (world: World, seconds: number) => ({
  info: {
    items: gathered(world, seconds),
    nowTime: seconds,
    ...{ vipAdd: 0, isTqActive: 0, oldLv: world.me.lv, newLv: world.me.lv },
    ...{ oldExp: 36_000, newExp: 52_000, oldExpMax: 90_000, newExpMax: 90_000 },
  },
});
