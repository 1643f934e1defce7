import { CLAIMED, gift, OPEN } from './gifts';
import { perWorld } from './perWorld';
import type { World } from './World';
import { prizeAt } from './wheels';

// A board of pieces to turn over, level by level.

const SLOTS = 25;
const LEVELS = 12;
const CARD = 501;

interface Board {
  level: number;
  /** What has been turned over, from 1 on. */
  found: number[];
}

export const boardOf = perWorld((): Board => ({ level: 2, found: [3, 12] }));

/** Where a level's great prize lies. */
export const bigOf = ({ level }: Board) => 1 + ((level * 7 + 18) % SLOTS);
export const priceOf = (world: World) => ({ ...world.item(CARD)!, cnt: 2 });
export const piece = (world: World, index: number) => ({ index, item: prizeAt(world, index) });
export const hidden = ({ found }: Board) =>
  Array.from({ length: SLOTS }, (_, slot) => slot + 1).filter((index) => !found.includes(index));

/** What comes for so many levels, by their number. */
const levelRewards = (world: World) =>
  [1, 2, 4, 6, 8, 10, 12].map((needLv) => ({
    ...{ lvDaBiao: needLv, needLv, desc: `通关${needLv}局` },
    ...gift(world, `temple ${needLv}`, boardOf(world).level > needLv, 2),
  }));

const hasReward = (world: World) => (levelRewards(world).some(({ state }) => state === 1) ? 1 : 0);

export const templeDetails = {
  GC_ABS_SHENMIAO_QUERY(world: World) {
    const board = boardOf(world);
    const { level, found } = board;
    return {
      info: {
        ...{ curLv: level, maxLv: LEVELS, curCntDaBiao: level - 1, maxCntDaBiao: LEVELS },
        ...{ costItem: priceOf(world), nowCnt: world.item(CARD)!.cnt, isDaBiaoReward: hasReward(world) },
        ...{ itemList: found.map((index) => piece(world, index)) },
        bigIndex: found.includes(bigOf(board)) ? bigOf(board) : 0,
      },
    };
  },
  GC_ABS_SHENMIAO_MAIN_DAJIANG: (world: World) => ({
    rewardList: Array.from({ length: LEVELS }, (_, index) => ({
      ...{ needLv: index + 1, items: [prizeAt(world, index)] },
      state: index + 1 < boardOf(world).level ? CLAIMED : OPEN,
    })),
  }),
  GC_ABS_SHENMIAO_DABIAO_QUERY: (world: World) => ({
    ...{ list: levelRewards(world), tongGuanLv: boardOf(world).level - 1, isRed: hasReward(world) },
  }),
};
