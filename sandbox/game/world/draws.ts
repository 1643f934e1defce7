import { CLAIMED, gift, waits } from './gifts';
import { type Item, JADE, petPieces } from './items';
import { perWorld } from './perWorld';
import { petsOf } from './pets';
import { gardenOf } from './roots';
import { nestOf } from './souls';
import type { World } from './World';
import { weaponsOf } from './weapons';

const DAY = 86_400;
export const tickets = { pets: 504, roots: 505, weapons: 506, spirits: 507, souls: 508 };
export const NEEDED = 60;
const ROUND = 15;

/** What every draw brings as well. */
const small: [id: number, count: number][] = [
  [122, 5],
  [203, 20],
  [281, 30],
  [282, 6],
  [202, 5_000],
  [JADE, 50],
];
const spirits = [7702, 7705, 7710, 7712];

interface Booth {
  petWish: number;
  luck: number;
  rootWish: number;
  weaponWish: number;
  /** How often the player may still have to draw until his wish comes true. */
  left: { roots: number; weapons: number };
  board: { wish: number; order: number[]; turned: number[] };
  /** Packs bought, by shop. */
  bought: Record<string, number[]>;
}

export const boothOf = perWorld((): Booth => {
  return {
    ...{ petWish: 2, luck: 46, rootWish: 7805, weaponWish: 0, left: { roots: 38, weapons: 24 } },
    ...{ board: { wish: 1, order: shuffled(5), turned: [3, 7, 8, 14] }, bought: {} },
  };
});

/** The prizes of a round in the order of its cards. */
export const shuffled = (seed: number) => Array.from({ length: ROUND }, (_, index) => (index * 7 + seed) % ROUND);

const one = (world: World, id: number, cnt = 1): Item => ({ ...world.item(id)!, cnt });
const price = (world: World, ticket: number) => ({
  ...{ drawCnt1: 1, drawCnt2: 10, drawCost1: one(world, ticket), drawCost2: one(world, ticket, 10) },
});

export const luckyPets = (world: World) =>
  petsOf(world)
    .slice(0, 8)
    .map(({ id, name, color }) => ({ ...petPieces(id, name, color, 1), name }));
export const finestWeapons = (world: World) =>
  weaponsOf(world).flatMap(({ id, color }) => (color === 7 ? one(world, id) : []));
const roots = (world: World) => gardenOf(world).roots.map(({ id }) => one(world, id));

/** Some small things, and now and then one that the draw is known for. */
export function prizesOf(world: World, kind: keyof typeof tickets, count: number, pool = 1) {
  const fine = {
    pets: [7614, 7620, 7621],
    roots: roots(world).map(({ id }) => id),
    weapons: weaponsOf(world).flatMap(({ id, color }) => ((color === 7) === (pool === 1) ? id : [])),
    ...{ spirits, souls: [321, 322, 323] },
  }[kind];
  return Array.from({ length: count }, () => {
    const luck = Math.random();
    if (luck > 0.55) return one(world, fine[Math.floor(Math.random() * fine.length)], 2);
    return one(world, ...small[Math.floor((luck / 0.55) * small.length)]);
  });
}

/** All prizes of the board: the big one is wished for, the next two are rare. */
export const boardPrizes = (world: World) => {
  const big = one(world, spirits[boothOf(world).board.wish - 1], 40);
  const rare = [one(world, 7710, 10), one(world, 7712, 10)];
  return [big, ...rare, ...Array.from({ length: ROUND - 3 }, (_, index) => one(world, ...small[index % small.length]))];
};
export const markOf = (prize: number) => (prize === 0 ? 1 : prize < 3 ? 2 : 0);

const names = ['每日礼包', '进阶礼包', '珍藏礼包', '至尊礼包', '同心礼包'];

export function packsOf(world: World, shop: string, ticket: number) {
  const { bought } = boothOf(world);
  bought[shop] ??= [0, 1, 0, 3, 0];
  const list = names.map((name, index) => ({
    ...{ id: index + 1, name, type: index % 2 ? 2 : 1, nowCnt: bought[shop][index], maxCnt: index === 3 ? 3 : 5 },
    items: [one(world, ticket, 2 * (index + 1)), ...small.slice(index, index + 2).map((row) => one(world, ...row))],
    ...{ cost: one(world, JADE, 60 * (index + 1)), buyItem: null },
  }));
  const { items, state } = gift(world, `daily ${shop}`, true, [one(world, ticket)]);
  return { dailyGet: Number(state === CLAIMED), dailyItem: items[0], list };
}

const leftTime = 2 * DAY;

type Asked = { readonly [field: string]: unknown };

/** What the draws of the assistant systems show now, by the answer that tells it. */
export const drawDetails = {
  GC_RUYIPAINT_QUERY: (world: World) => ({
    ...{
      isDot: 2 * waits(world, 'daily RUYIPAINT'),
      selectItem: luckyPets(world)[boothOf(world).petWish - 1],
      leftTime: 3 * DAY,
    },
    ...{ ...price(world, tickets.pets), nowCnt: boothOf(world).luck, maxCnt: 100 },
  }),
  GC_RUYIPAINT_SELECT_QUERY: (world: World) => ({ index: boothOf(world).petWish, selectItems: luckyPets(world) }),
  GC_RUYIPAINT_LIBAO_QUERY: (world: World) => packsOf(world, 'RUYIPAINT', tickets.pets),
  GC_LIUGEN_DRAW_QUERY(world: World) {
    const { rootWish, left } = boothOf(world);
    const told = {
      isDot: 2 * waits(world, 'daily LIUGEN_DRAW'),
      leftCnt: left.roots,
      showItems: roots(world),
      leftTime: 3 * DAY,
    };
    return { ...price(world, tickets.roots), ...told, selectItem: rootWish ? one(world, rootWish) : null };
  },
  GC_LIUGEN_DRAW_SELECT_QUERY: (world: World) => ({ itemId: boothOf(world).rootWish, list: roots(world) }),
  GC_TIANZUNDRAW_LIBAO_QUERY: (world: World) => ({ ...packsOf(world, 'TIANZUNDRAW', 503), leftTime }),
  GC_LIUGEN_DRAW_LIBAO_QUERY: (world: World) => ({ ...packsOf(world, 'LIUGEN_DRAW', tickets.roots), leftTime }),
  GC_TIANGONG_DRAW_QUERY(world: World, { pool }: Asked) {
    const { weaponWish, left } = boothOf(world);
    const told = { drawTab: Number(pool ?? 1), isDot: 2 * waits(world, 'daily TIANGONG_DRAW'), leftCnt: left.weapons };
    return { ...price(world, tickets.weapons), ...told, selectItem: weaponWish ? one(world, weaponWish) : null };
  },
  GC_TIANGONG_DRAW_SELECT_QUERY: (world: World) => ({
    itemId: boothOf(world).weaponWish,
    list: finestWeapons(world),
  }),
  GC_TIANGONG_DRAW_LIBAO_QUERY: (world: World) => ({ ...packsOf(world, 'TIANGONG_DRAW', tickets.weapons), leftTime }),
  GC_LIUJINDRAW_QUERY(world: World) {
    const { order, turned } = boothOf(world).board;
    const prizes = boardPrizes(world);
    const list = order.map((prize, place) => {
      const isTurned = turned.includes(place + 1);
      return { index: place + 1, item: isTurned ? prizes[prize] : null, isBig: isTurned ? markOf(prize) : 0 };
    });
    const told = {
      giftLeftTime: 2 * DAY,
      leftCnt: Math.max(-1, 12 - turned.length),
      isDot: waits(world, 'daily LIUJINDRAW'),
    };
    return { ...told, list, cost: one(world, tickets.spirits, 2), selectItem: prizes[0] };
  },
  GC_LIUJINDRAW_SELECT_QUERY: (world: World) => ({
    nowIndex: boothOf(world).board.wish,
    items: spirits.map((id) => one(world, id, 40)),
  }),
  GC_LIUJINDRAW_ITEM_VIEW(world: World) {
    const { order, turned } = boothOf(world).board;
    const isWon = (prize: number) => turned.includes(order.indexOf(prize) + 1);
    const list = boardPrizes(world).map((item, prize) => {
      return { item, jiaoBiao: markOf(prize), isGet: Number(isWon(prize)) };
    });
    return { list };
  },
  GC_LIUJINDRAW_LIBAO_QUERY: (world: World) => ({
    ...packsOf(world, 'LIUJINDRAW', tickets.spirits),
    dailyItem: null,
    leftTime,
  }),
  GC_LONGTENGSEA_QUERY: (world: World) => ({
    ...price(world, tickets.souls),
    ...{ showItem: nestOf(world).bag.slice(0, 8), isRed: 2, baoDiCnt: 30 },
  }),
  GC_LONGTENGSEA_LIBAO_QUERY(world: World) {
    const { list, ...daily } = packsOf(world, 'LONGTENGSEA', tickets.souls);
    return { ...daily, leftTime, list: list.map((pack) => ({ ...pack, jiaoBiao: Number(pack.id === 3) })) };
  },
};
