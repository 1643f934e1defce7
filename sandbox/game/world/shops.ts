import { activityID } from './activities';
import { GOLD, JADE } from './items';
import type { Asked, World } from './World';

const HOUR = 3600;
const SPIRIT_JADE = 103;

type Shop = [shopType: number, mainType: number, name: string, currency: number];

const shops: Shop[] = [
  [1, 1, '杂货铺', GOLD],
  [22, 1, '珍宝阁', JADE],
  [4, 1, '门派坊市', 902],
  [5, 1, '祈愿小店', SPIRIT_JADE],
  [23, 1, '天尊宝库', JADE],
  [25, 1, '天工坊', JADE],
  [26, 1, '天命轩', JADE],
  [12, 2, '天梯商店', 802],
  [11, 2, '九黎商店', 802],
  [7, 2, '王者商店', 803],
  [15, 2, '团战商店', 802],
  [16, 2, '逐鹿商店', 808],
  [9, 2, '龙行商店', 802],
  [13, 2, '神座商店', 803],
  [14, 2, '沙海商店', 803],
  [21, 3, '天机商店', SPIRIT_JADE],
  [24, 3, '冰剑商店', SPIRIT_JADE],
  [20, 3, '矿脉商店', SPIRIT_JADE],
];
/** Two shops behind one entry of the list. */
const group = [13, 14];
const assistantShops: Shop[] = [
  [101, 0, '灵宠商店', 124],
  [102, 0, '灵侍商店', 125],
  [103, 0, '灵根商店', 123],
];

/** What all shops sell, with a price in their currency and how often each can be had; 0 for no limit. */
const wares: [id: number, cnt: number, price: number, most: number, zhekou?: number][] = [
  [501, 1, 280, 1, 8],
  [202, 5000, 60, 0],
  [111, 1, 120, 3],
  [203, 20, 90, 1, 9],
  [122, 5, 150, 2],
  [281, 30, 40, 0],
  [282, 6, 110, 10],
  [4002, 1, 75, 4],
  [322, 10, 200, 1, 5],
  [127, 1, 320, 2],
  [321, 3, 999_999_999, 1],
  [4005, 1, 30, 0],
];

interface Shelf {
  bought: Record<number, number>;
  refreshed: number;
  marked: number[];
  buysItself: boolean;
}

const shelves = new WeakMap<World, Map<number, Shelf>>();
const guests = new WeakSet<World>();

/** What the player has done in a shop. */
export function shelfOf(world: World, shopType: number) {
  const own = shelves.get(world) ?? new Map<number, Shelf>();
  shelves.set(world, own);
  if (!own.has(shopType)) own.set(shopType, { bought: {}, refreshed: 0, marked: [], buysItself: false });
  return own.get(shopType)!;
}

/** The shopkeeper's gift, once. */
export const takeGift = (world: World) => !guests.has(world) && Boolean(guests.add(world));

const one = (world: World, id: number, cnt: number) => ({ ...world.item(id)!, cnt });
const keepers = (world: World) => [one(world, 501, 1), one(world, JADE, 50)];

export function goodsOf(world: World, shopType: number) {
  const [, , , currency] = shopOf(shopType);
  const { bought, refreshed } = shelfOf(world, shopType);
  const row = (place: number) => wares[(place + 3 * refreshed) % wares.length];
  return wares.map((_, place) => {
    const [id, cnt, price, most, zhekou = 0] = row(place);
    return {
      ...{ itemData: one(world, id, cnt), itemIndex: place + 1, needItem: one(world, currency, price) },
      ...{ nowBuy: bought[place + 1] ?? 0, maxCanBuy: most, limitBuy: most ? 2 : 0, zhekou, order: place + 1 },
      ...{ openDesc: place === 9 ? '60级开放' : '', rare: 0, nowItemCnt: 0 },
    };
  });
}

const shopOf = (shopType: number) => [...shops, ...assistantShops].find(([type]) => type === shopType) ?? shops[0];

const typeOf = (world: World, [shopType, mainType, name, currency]: Shop, order = 0) => ({
  ...{ shopType, mainType, name, order },
  showItems: [...new Set([currency, JADE])].map((id) => one(world, id, 1)),
});

const numberIn = ({ shopType, panelParam }: Asked) => Number(shopType) || Number(panelParam) || 1;

const WEEK = 160 * HOUR;
const isFree = (index: number) => index === 0;
const isForItems = (index: number) => index % 3 === 1;

/** Packs for money, for items and for nothing. */
const packs = (world: World, count = 9) =>
  Array.from({ length: count }, (_, index) => ({
    ...{ id: index + 1, curCnt: index === 4 ? 1 : 0, maxCnt: 1 + (index % 3), order: index + 1 },
    ...{ refreshType: index % 3, isRecommend: index === 2 ? 1 : 0, isRed: Number(isFree(index)) },
    ...{ showLine: index > 6 ? index - 3 : Math.ceil(index / 2), bigIcon: index > 6 ? 1 : 0 },
    items: [501, 202, 111, 203].slice(0, 1 + (index % 4)).map((id) => one(world, id, 10 + index)),
    ...(isFree(index) || isForItems(index) ? { buyItem: null } : { buyItem: {} }),
    useItem: isForItems(index) ? one(world, JADE, 60 * (index + 1)) : null,
  }));

/** The ids of packs that are sold for a short time lie above this. */
export const SALE = 100;

const limited = (world: World, isSale = false) =>
  packs(world).map(({ id, curCnt, maxCnt, items, buyItem, useItem }, index) => ({
    ...{ id: isSale ? SALE + id : id, curCnt, maxCnt, items, buyItem, useItem, orderID: index },
    ...{ refreshType: 2 + (index % 2), zhekou: isSale ? Number(index === 2) : index % 4 ? 8 : 0 },
  }));

/** These sell for what only their event gives. */
const EXCHANGE = 2344;

/** What the shops show now, by the answer that tells it. */
export const shopDetails = {
  GC_SHOP_LIST: (world: World, asked: Asked) => {
    const mainType = Number(asked.mainType) || shopOf(numberIn(asked))[1];
    return {
      list: shops
        .filter(([id, type]) => type === mainType && id !== group[1])
        .map((shop, index) => typeOf(world, shop, index)),
      ...{ freeItemsData: keepers(world), freeItemsState: guests.has(world) ? 1 : 0 },
    };
  },
  GC_SHOP_QUERY: (world: World, asked: Asked) => {
    const shopType = numberIn(asked);
    const { refreshed, buysItself, marked } = shelfOf(world, shopType);
    const isGroup = group.includes(shopType);
    return {
      ...{
        shopInfo: typeOf(world, shopOf(shopType)),
        goods: goodsOf(world, shopType),
        fatherShop: isGroup ? group[0] : shopType,
      },
      ...{ refreshItem: one(world, JADE, 20), nextRefreshTime: 2 * HOUR - (Math.floor(Date.now() / 1000) % HOUR) },
      ...{ freeCnt: Math.max(0, 2 - refreshed), freeMax: 2, costCnt: Math.max(0, refreshed - 2), costMax: 10 },
      ...{ autoFlag: buysItself ? 1 : 0, showFlag: marked.length ? 1 : 0 },
      shopGroup: isGroup ? group.map((type) => typeOf(world, shopOf(type), type)) : [],
    };
  },
  GC_AUTO_BUY_QUERY: (world: World, asked: Asked) => ({
    shopType: numberIn(asked),
    goods: goodsOf(world, numberIn(asked)),
    itemIndex: shelfOf(world, numberIn(asked)).marked,
  }),
  GC_AUTO_BUY_LOGS: (_: World, asked: Asked) => ({
    shopType: numberIn(asked),
    logs: [1, 2, 20, 26, 50].map((hours) => ({
      ...{ logMsg: '自动购买了唤灵符x1，消耗仙玉x280', time: Math.floor(Date.now() / 1000) - hours * HOUR },
    })),
  }),
  GC_ABS_SHOP_QUERY: (world: World, { panelID }: Asked) => {
    const isExchange = panelID === EXCHANGE;
    const list = packs(world).map((pack, index) =>
      isExchange ? { ...pack, buyItem: null, useItem: one(world, SPIRIT_JADE, 80 * index), zhekou: 8 } : pack,
    );
    return {
      info: {
        ...{ panelID: Number(panelID), absID: activityID(Number(panelID)), list, leftTime: WEEK, isShowTime: 1, ad: 1 },
        ...{ showItem: world.item(SPIRIT_JADE), desc: '活动期间每日可购买一次，售完即止', helpMiscID: 0 },
      },
    };
  },
  GC_ABS_SHOPRESET_QUERY: (world: World) => ({
    info: {
      list: packs(world).map((pack) => ({ ...pack, buyItem: {}, useItem: null, zhekou: 320 })),
      ...{ leftTime: WEEK, ad: 1, resetCnt: 2, needCharge: 60, desc: '超值礼包，每日可重置' },
    },
  }),
  GC_LIMITSHOP_LIST: (world: World) => ({ list: limited(world) }),
  GC_LIMIT_SALE_LIST: (world: World) => ({
    ...{ list: limited(world, true), leftTime: WEEK, currency: one(world, JADE, 1) },
  }),
  GC_SPRING_SHOP_QUERY: (world: World, asked: Asked) => ({
    tab: Number(asked.tab) || 1,
    list: wares.map(([id, cnt, , most, zhekou = 0], index) => ({
      ...{ id: index + 1, item: one(world, id, cnt), cost: 20 * (index + 1), zhekou, curCnt: 0, maxCnt: most || 9 },
      ...{ isRecommend: index === 1 ? 1 : 0, order: index + 1 },
    })),
    ...{ showItem: world.item(SPIRIT_JADE), ad: 1, leftTime: WEEK },
  }),
};
