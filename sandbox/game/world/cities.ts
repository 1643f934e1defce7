import { makeCities } from './contests';
import { ANY_HERO, JADE } from './items';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';

type War = ReturnType<typeof makeCities> & { attempts: number; stones: number; taken: string };

export const warOf = perWorld((): War => ({ ...makeCities(), attempts: 8, stones: 3, taken: '阪泉' }));

/** The player's camp takes a city. */
export function takeCity(world: World, id: number) {
  const war = warOf(world);
  const city = war.cityList.find((one) => one.id === id);
  if (!city) return;
  Object.assign(city, { camp: war.camp, flag: 0 });
  war.taken = war.cityConfList[id - 1].name;
}

const DEFENDERS = 8;
/** In jade. */
export const ITEM_PRICE = 20;

export const warItemsOf = (world: World) => [
  { item: world.item(ANY_HERO), cnt: warOf(world).attempts, maxCnt: 10, leftTime: 600 },
  { item: world.item(122), cnt: warOf(world).stones, maxCnt: 10, leftTime: 0 },
];

export const cityDetails = {
  GC_GCLD_ENTER(world: World) {
    const { attempts: _, stones: __, taken: ___, ...war } = warOf(world);
    return { source: { ...war, itemList: warItemsOf(world) } };
  },
  GC_GCLD_ITEM: (world: World) => ({ itemList: warItemsOf(world) }),
  GC_GCLD_ITEM_QUERY: (world: World, { id }: Asked) => ({
    ...{ leftCnt: 5, item: { ...world.item(Number(id) || 122), cnt: 1 }, price: ITEM_PRICE },
  }),
  GC_GCLD_CITY_QUERY(world: World, { cityID }: Asked) {
    const id = Number(cityID) || 6;
    const war = warOf(world);
    const { camp, flag, leftTime } = war.cityList[id - 1];
    const name = war.cityConfList[id - 1].name;
    const isNear = war.cityConfList[war.id - 1].link.includes(id);
    const attr = [
      { key: 102, value: 1200 },
      { key: 109, value: 500 },
    ];
    return {
      info: {
        ...{
          id,
          name,
          flag,
          leftTime,
          camp,
          cnt: camp ? DEFENDERS : 0,
          maxCnt: 20,
          attr,
          items: id > 4 ? [{}, {}] : [],
        },
        ...{ itemCD: 600, specItems: id > 4 ? [{ ...world.item(JADE), cnt: 50 }] : [], specItemHour: 20 },
        buttonFlag: isNear || camp === war.camp ? 7 : 2,
      },
    };
  },
  GC_GCLD_CITY_DEFEND(world: World, { id, nowPage }: Asked) {
    const [city, page] = [Number(id) || 6, Number(nowPage) || 1];
    const { camp } = warOf(world).cityList[city - 1];
    const list = world.roles.slice(1, 1 + DEFENDERS).map((roleBase) => ({ camp, roleBase }));
    return { id: city, page, list: camp ? list.slice(6 * (page - 1), 6 * page) : [] };
  },
  GC_GCLD_DISPATCH_QUERY: (world: World) => ({
    list: world.roles
      .slice(9, 14)
      .map((roleBase, index) => ({ roleBase, heroInfo: world.heroes.slice(index, index + 5) })),
    item: { ...world.item(ANY_HERO), cnt: 2 },
  }),
  GC_GCLD_CAMP_BUFF: () => ({
    list: [2, 3, 4].map((camp) => ({ camp, attrs: [{ key: 203, value: 200 * camp }] })),
    enemyCamp: 3,
  }),
  GC_GCLD_LOG: (world: World, { type }: Asked) => ({
    type: Number(type) || 1,
    list: [
      [11, warOf(world).taken],
      [12, '云中君', '阪泉'],
      [21, '蚩尤', '月下独酌', '釜山'],
      [22, '蚩尤'],
      [31, '听雨', '洛水', '南山客'],
      [34, '一剑霜寒', '涂山'],
    ]
      .slice(2 * (Number(type) || 1) - 2, 2 * (Number(type) || 1))
      .map(([logType, arg1, arg2 = '', arg3 = ''], index) => ({
        ...{ logType: Number(logType), arg1: String(arg1), arg2: String(arg2), arg3: String(arg3), arg4: 1 },
        logTime: Math.floor(Date.now() / 1000) - 1800 * (index + 1),
      })),
  }),
  GC_GCLD_BOARD_REWARD_QUERY: () => ({
    list: [8, 0, 120].map((myRank, type) => ({
      type,
      myRank,
      reward: [1, 2, 4, 11, 51].map((rank1, index) => ({
        rank1,
        rank2: [1, 3, 10, 50, 200][index],
        items: [{}, {}, {}],
      })),
    })),
  }),
  GC_GCLD_SIGN_QUERY: (world: World) => ({
    state: 1,
    startDay: 12,
    endDay: 15,
    item: { ...world.item(JADE), cnt: 200 },
  }),
};
