import { thousandDetails } from './thousand';
import type { World } from './World';

const CARD = 501;
/** Prizes, by item and count, the greatest first. */
const prizes: [id: number, count: number][] = [
  [122, 5],
  [501, 2],
  [102, 100],
  [101, 20_000],
  [202, 5_000],
  [111, 1],
  [203, 20],
  [3014, 10],
  [4002, 1],
  [281, 30],
];

/** Only what an event adds to a draw has an index: it is marked, and comes first. */
const thing = (world: World, id: number, cnt: number) => ({ ...world.item(id)!, cnt, index: 0 });
export function lot() {
  const [id, cnt] = prizes[Math.floor(Math.random() * prizes.length)];
  return { id, cnt, index: 0 };
}

/** The prize that lies in a place; there are more places than kinds. */
export const prizeAt = (world: World, place: number) => thing(world, ...prizes[place % prizes.length]);

const SECTORS = 8;

/** What wheels and boards of luck hold, and bring. */
export const wheelDetails = {
  GC_ABS_ZHUANPAN_QUERY: (world: World, { panelID }: { readonly [field: string]: unknown }) => ({
    info: {
      ...{ ad: panelID === 2358 ? 3 : 1, goodLeftCnt: 88, selectCnt: 3, selectData: { nowCnt: 46, needCnt: 100 } },
      ...{ costItem1: thing(world, CARD, 1), costItem2: thing(world, CARD, 10), showItem: world.item(CARD) },
      list: prizes.map(([id, count], index) => ({
        ...{ index: index + 1, order: index, showFlag: [1, 2][index] ?? 0, leftCnt: index < 2 ? 3 : -1 },
        item: thing(world, id, count),
      })),
    },
  }),
  GC_ABS_CAISHEN_ZHUANPAN_QUERY: (world: World) => ({
    ...{ bigIndex: 1, leftCnt: 3, items: prizes.slice(0, SECTORS).map(([id, count]) => thing(world, id, count)) },
  }),
  GC_ABS_SHENMOHAOLI_QUERY: () => ({
    info: { nowDay: 3, heroID: 6001, list: [1, 2, 3, 4, 5, 6, 7].map((day) => ({ day, isBuy: day < 2 ? 1 : 0 })) },
  }),
  ...thousandDetails,
  GC_ABS_FINGER_GUESS_QUERY: (world: World) => ({
    ...{ body: 2014, choose: 0, result: 0, item: thing(world, 122, 1) },
    itemList: [1, 2, 3].map((result) => ({ result })),
  }),
};
