import { activityID } from './activities';
import { shuffled } from './draws';
import { perWorld } from './perWorld';
import type { World } from './World';
import { prizeAt } from './wheels';

// Blessings, boxes, fires, shells and wishes: what is won once stays won.

const CARD = 501;
const SHELLS = 10;
export const fires = ['青焰', '蓝焰', '紫焰', '金焰', '赤焰'];

interface Luck {
  /** The places of the blessings that were won, of the open boxes and of the open shells, from 1 on. */
  blessings: number[];
  boxes: number[];
  shells: number[];
  isShared: boolean;
  treasure: number;
  doubled: number;
  fire: number;
  /** The hero who is wished for. */
  wish: number;
}

export const luckOf = perWorld(
  (world): Luck => ({
    ...{ blessings: [2, 7], boxes: [], shells: [1, 5], isShared: false, treasure: 0, doubled: -1, fire: 1 },
    wish: world.heroes[0].id,
  }),
);

export const cardPrice = (world: World, cnt = 1) => ({ ...world.item(CARD)!, cnt });
export const freePlaces = (count: number, taken: readonly number[]) =>
  shuffled(taken.length)
    .map((place) => place + 1)
    .filter((place) => place <= count && !taken.includes(place));
const places = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
export const doubles = (world: World) => [1, 2, 4, 5].map((place) => prizeAt(world, place));

const wishes = (world: World) => world.heroes.slice(0, 6).map((heroSimple) => ({ heroSimple }));

export const luckDetails = {
  GC_ABS_DRAWHERO_QUERY: (world: World) => ({
    info: {
      ...{
        drawLeftCnt: 68,
        desc2: '次召唤内必得心愿英雄',
        useItem1: cardPrice(world),
        useItem2: cardPrice(world, 10),
        selectList: wishes(world),
      },
      wishHero: wishes(world).find(({ heroSimple }) => heroSimple.id === luckOf(world).wish),
    },
  }),
  GC_ABS_DRAWHERO_SELECT_QUERY: (world: World) => ({ heroID: luckOf(world).wish, heroes: wishes(world) }),
  GC_ABS_TIANCI_GIFT_QUERY: (world: World) => ({
    ...{ ad: 11, nowCharge: 68, leftCnt: 10 - luckOf(world).blessings.length, zuanshiCnt: 20 },
    ...{ desc1: '活动期间已充值{1}元', desc: '每充值<font color="#b5502a">30元</font>可赐福一次' },
    list: places(10).map((place) => ({
      ...{ item: prizeAt(world, place), isGet: luckOf(world).blessings.includes(place) ? 1 : 0 },
    })),
  }),
  GC_ABS_XUANJI_BOX_QUERY: (world: World) => ({
    info: {
      ...{ cnt: 2 - luckOf(world).boxes.length, consume: cardPrice(world), isShare: luckOf(world).isShared ? 1 : 0 },
      absID: activityID(2342),
      desc: '据说大奖今日藏在左边的宝匣中|每日零点换上新的宝匣。<br/>已开启的宝匣当日不再变化。',
      box: places(3).map((id) => ({
        ...{ id, reward: luckOf(world).boxes.includes(id) ? prizeAt(world, id) : null, isBig: id === 1 ? 1 : 0 },
      })),
    },
  }),
  GC_ABS_MOHU_QUERY: (world: World) => ({
    info: {
      ...{ ad: 42, drawLeftCnt: 36, nowColor: luckOf(world).fire, costItem: world.item(CARD)!, cost1: 1, cost2: 10 },
      list: fires.map((name, index) => ({
        name,
        color: index + 1,
        icon: index + 1,
      })),
    },
  }),
  GC_ABS_SPECIAL_DROP_QUERY: (world: World) => ({
    info: { ad: 13, specialDrop: '灵珠碎片', specItem: world.item(CARD)! },
  }),
  GC_ABS_EGG_QUERY: (world: World) => ({
    info: {
      absID: activityID(2349),
      ...{ useItem: cardPrice(world), nowCnt: world.item(CARD)!.cnt, goodLeftCnt: 12 },
      selectItem: luckOf(world).treasure ? { ...world.item(luckOf(world).treasure)!, cnt: 1 } : null,
      eggs: places(SHELLS).map((index) => ({
        ...{ index, item: luckOf(world).shells.includes(index) ? prizeAt(world, index) : null },
      })),
    },
  }),
  GC_ABS_EGG_SELECT_QUERY: (world: World) => ({
    ...{ noGoodCnt: 8, rewards: places(6).map((place) => ({ item: prizeAt(world, place), baodiCnt: 7 * place + 1 })) },
  }),
  GC_ABS_EGG_RECORD: () => ({
    recordList: ['听雨', '月下独酌', '南山客'].map((name, index) => ({
      record: `${Math.floor(Date.now() / 1000) - 5_000 * (index + 1)}|${name}开启贝壳，获得仙玉×${100 * (index + 1)}`,
    })),
  }),
  GC_ABS_CAISHEN_DOUBLE_QUERY: (world: World) => ({ inputItem: doubles(world)[luckOf(world).doubled] ?? null }),
  GC_ABS_CAISHEN_DOUBLE_ADD_QUERY: (world: World) => ({
    ...{ items: doubles(world), nowCnts: doubles(world).map(({ id }) => world.item(id)?.cnt ?? 0) },
  }),
};
