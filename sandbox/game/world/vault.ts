import { waits } from './gifts';
import { perWorld } from './perWorld';
import { treasuresOf } from './treasures';
import type { World } from './World';

const TICKET = 503;
const DAY = 86_400;
export const NEEDED = 80;

interface Vault {
  drawn: number;
  /** Which of the three wishes counts, from 1. */
  wish: number;
  /** The treasures of which one is certain, by their places from 1. */
  pool: number[];
}

export const vaultOf = perWorld((): Vault => ({ drawn: 46, wish: 2, pool: [1, 3, 4] }));

export const holy = (world: World) =>
  treasuresOf(world).flatMap(({ id, color }) => (color === 7 ? world.item(id)! : []));

const one = (world: World, id: number, cnt = 1) => ({ ...world.item(id)!, cnt });

/** The second is any of the pool. */
export const wishesOf = (world: World) => [
  { item: one(world, holy(world)[0].id), icon: 0 },
  { item: null, icon: holy(world)[vaultOf(world).pool[0] - 1].id },
  { item: one(world, holy(world)[5].id), icon: 0 },
];

/** What a draw brings: mostly treasures, the rarer the less. */
export const drawn = (world: World, count: number) =>
  Array.from({ length: count }, () => {
    const list = treasuresOf(world);
    const place = Math.floor(Math.random() ** 2 * list.length);
    return one(world, Math.random() < 0.5 ? 122 : list[place].id);
  });

/** What the screens of the vault show now, by the answer that tells it. */
export const vaultDetails = {
  GC_TIANZUNDRAW_QUERY: (world: World) => ({
    ...{
      isDot: waits(world, 'daily TIANZUNDRAW'),
      leftTime: 3 * DAY,
      luckyItems: holy(world)
        .slice(0, 5)
        .map(({ id }) => one(world, id)),
    },
    selectData: { selectItem: wishesOf(world)[vaultOf(world).wish - 1], nowCnt: vaultOf(world).drawn, needCnt: NEEDED },
    ...{ drawCnt1: 1, drawCnt2: 10, drawCost1: one(world, TICKET), drawCost2: one(world, TICKET, 10), leftCnt: 60 },
  }),
  GC_TIANZUNDRAW_SELECT_QUERY: (world: World) => ({
    ...{ index: vaultOf(world).wish, selectItem: wishesOf(world), needCnt: NEEDED },
  }),
  GC_TIANZUNDRAW_SELECT_2_QUERY: (world: World) => ({
    ...{ items: holy(world).map(({ id }) => one(world, id)), itemsIndex: vaultOf(world).pool },
  }),
};
