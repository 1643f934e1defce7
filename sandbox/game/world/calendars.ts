import { CLAIMED, gift, hadBy, OPEN, READY } from './gifts';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';
import { prizeAt } from './wheels';

// What a player collects day by day. He stands in the middle of each.

/** How it stands with each of so many gifts when the player has come so far. */
const states = (count: number, reached: number, done = CLAIMED) =>
  Array.from({ length: count }, (_, index) => (index < reached - 1 ? done : index < reached ? READY : OPEN));

const days = (count: number, reached: number, done?: number) =>
  states(count, reached, done).map((state, index) => ({ day: index + 1, state }));

const rewardsFor = (needs: readonly number[], day: number) =>
  needs.map((need, index) => ({ day: need, state: need > day ? OPEN : index ? READY : CLAIMED }));

const tasks: readonly [text: string, panelID: number, need: number][] = [
  ['登录游戏', 1110, 1],
  ['通关任意副本三次', 1102, 3],
  ['在三界碑唤灵一次', 1004, 1],
  ['完成三个悬赏任务', 1022, 3],
  ['向好友赠送五次情义', 1037, 5],
  ['将任意英雄提升五级', 1110, 5],
];

/** What the player has done today, beside his claims. */
interface Today {
  /** How much he had paid at each signing in. */
  signed: number[];
  hasHarvested: boolean;
  wishes: number;
}
export const todayOf = perWorld((): Today => ({ signed: [], hasHarvested: false, wishes: 2 }));

/** Whoever pays after he has signed in can do it once more. */
export function signInState(world: World) {
  const { signed } = todayOf(world);
  if (signed.length === 1) return world.vipExp > signed[0] ? READY : 3;
  return signed.length ? CLAIMED : READY;
}

const aims = [
  [
    ['登录游戏', 1110],
    ['收获灵圃一次', 1081],
  ],
  [['拥有十名英雄', 1110]],
  [],
] as const;

/** In this order the wishing tree gives what hangs on it. */
const tree = [0, 3, 1, 4, 2, 5, 6];
export const MOST_WISHES = 5;
export const prizeOfTree = (world: World, wish: number) => prizeAt(world, tree[wish]);

/** The targets of a day; only the harvest has still to be done. */
const aimsOf = (world: World, day: number) =>
  aims.map((rows, tag) =>
    rows.map(([desc, panelID], index) => {
      const id = 100 * day + 10 * tag + index;
      const isDone = panelID !== 1081 || todayOf(world).hasHarvested;
      const goal = { id, desc, panelID, goMainPanel: 0, nowValue: isDone ? 1 : 0, maxValue: 1 };
      return { ...goal, ...gift(world, `aim ${id}`, isDone) };
    }),
  );

const targetsOf = (world: World, day: number) => ({
  day,
  tags: aimsOf(world, day).map((rows, tag) => ({
    ...{ tag: tag + 1, tagName: ['每日目标', '成长目标', '特惠礼包'][tag], aims: rows },
    state: rows.some(({ state }) => state === READY) ? 1 : rows.every(({ state }) => state === CLAIMED) ? 2 : 0,
    libaos: [0, 60].map((newPrice, index) => {
      const id = 500 + 10 * day + index;
      const { items, state } = gift(world, `daily pack ${id}`, true, 2);
      return { id, desc: '每日特惠', newPrice, items, leftCnt: state === READY ? 1 : 0 };
    }),
    buyLibaos: [{ id: 600 + day, desc: '至尊礼包', leftCnt: 1 }],
  })),
});

export const calendarDetails = {
  GC_LOGINSIGN_QUERY: (world: World) => ({
    days: days(28, 8).map((day) => (day.day === 8 ? { ...day, state: signInState(world) } : day)),
    rewards: rewardsFor([3, 7, 15], 8),
    ...{ dayCnt: 8, captions: '连续签到奖励|每日签到奖励', openFlag: 1 },
    // Whoever pays can sign in once more.
    isRed: 1,
  }),
  GC_ALLFREEHERO_QUERY: () => ({ days: days(28, 12), rewards: rewardsFor([3, 7, 15, 28], 12), dayCnt: 12 }),
  GC_EIGHTDAYGIFT_QUERY: (world: World) => {
    const { heroes } = world;
    return {
      list: states(8, 4).map((state, index) => ({
        day: index + 1,
        state,
        hero: index === 7 || index === 1 ? heroes[index] : null,
      })),
      ...{ nowDay: 4, showHero: { hero: heroes[7] }, showName: heroes[7].name, bg: 1 },
    };
  },
  GC_HUN_YUAN_QUERY: ({ me }: World) => ({
    taskList: states(8, 3).map((state, index) => {
      const power = me.zhandouli ?? 0;
      return { id: index + 1, state, nowCnt: power, maxCnt: Math.round((power * (index + 2)) / 4.4) };
    }),
    leftTime: 5 * 86_400,
  }),
  GC_JITIANGIFT_QUERY: () => ({
    list: states(12, 5).map((state, index) => ({ id: index + 1, desc: `累充${index + 1}天`, state })),
    ...{ cur: 5, max: 12 },
  }),
  GC_ABS_QUNXING_QUERY: () => ({
    info: {
      task: tasks.map(([desc, panelID, maxCnt], index) => ({
        ...{ index: index + 1, desc, panelID, maxCnt, panelParam: '', isDailyReset: index % 2 },
        nowCnt: index < 3 ? maxCnt : index - 3,
        state: [CLAIMED, READY, READY][index] ?? OPEN,
      })),
      ...{ leftTime: 3 * 86_400, ad: 1, body: 1004, desc: '活动期间累计唤灵次数', nowCnt: 128 },
      ...{ gotoDesc: '前往唤灵', gotoPanel: 1004, gotoParam: '' },
    },
  }),
  GC_ABS_DABIAO_QUERY: () => ({
    info: {
      list: states(6, 2).map((state, index) => ({
        ...{
          id: index + 1,
          state,
          desc: `等级达到${60 + 10 * index}级`,
          nowCnt: 76,
          maxCnt: 60 + 10 * index,
          leftCnt: 500 - 90 * index,
        },
      })),
      ...{ leftTime: 2 * 86_400, ad: 1 },
    },
  }),
  GC_SHANGHAILING_QUERY: () => ({
    list: states(7, 3).map((state, index) => ({
      id: index + 1,
      state,
      needTotal: [6, 30, 68, 128, 328, 648, 998][index],
    })),
    ...{ chargeTotal: 98, leftTime: 40_000 },
  }),
  GC_ABS_DAYREWARD_QUERY: () => ({
    info: {
      list: days(7, 3, 3).map((day) => ({ ...day, reward1: [{}, {}] })),
      ...{ leftTime: 4 * 86_400, ad: 1, body: 1004, heroName: '九尾灵狐', camp: 2, isShowTime: 1, px: 0, py: 0 },
    },
  }),
  GC_ONLINE_REWARD_DATA: () => ({
    allItem: states(8, 3).map((status, index) => ({ id: index + 1, status })),
    ...{ leftTime: 0, finishRound: 1, maxRound: 3, finalCanGet: 0 },
  }),
  GC_SHOUCAI_QUERY: (world: World) => ({
    tianDi: Array.from({ length: 12 }, (_, index) => ({
      ...{
        id: index + 1,
        state: index < 8 ? 1 : 0,
        cnt: index < 5 && !todayOf(world).hasHarvested ? 1 + (index % 3) : 0,
      },
      ...{ vipLv: index - 4, lv: 10 * index },
    })),
    ...{ showID: 6, curTime: 1500, totalTime: 3600, isShowTq: 1, tequanLeftTime: 0 },
  }),
  GC_UP_STAR_GIFT_QUERY: () => ({
    taskList: states(7, 3).map((state, index) => ({
      ...{
        id: index + 1,
        state: index ? state : OPEN,
        title: index ? `${4 + index}星英雄` : '十五星英雄',
        desc: '拥有一名英雄',
      },
    })),
    leftTime: 6 * 86_400,
  }),
  GC_HEROSTAR_PLAN_QUERY: (world: World) => ({
    list: Array.from({ length: 10 }, (_, index) => {
      return {
        id: index + 1,
        star: index + 6,
        itemsBuy: [{}, {}, {}],
        isGetFree: index < 2 ? 1 : 0,
        isBuy: index ? 0 : 1,
      };
    }),
    ...{
      leftTime: 5 * 86_400,
      heroSimple: world.heroes[2],
      maxStar: 9,
      btnGiftRed: hadBy(world).has('CG_HEROSTAR_PLAN_GET 0') ? 0 : 1,
    },
  }),
  GC_UP_STAR_GIFT_TIP: () => ({
    body: 0,
    commonAd: { adID: 5, showItems: [{}, {}, {}, {}, {}, {}, {}], panelID: 2100, panelParam: '2024' },
  }),
  GC_UP_STAR_GIFT_BIG_REWARD: () => ({ name: '十五星洪荒大奖', body: 1004, state: 1 }),
  GC_ABS_CHARGEREWARD_QUERY: (world: World, { absID }: Asked) => ({
    info: {
      list: states(6, 3).map((state, index) => ({
        ...{
          index: index + 1,
          state,
          need: index === 2 ? 0 : 60 * index + 60,
          desc: index === 2 ? '活动好礼' : '累计储值',
        },
      })),
      ...{ leftTime: 3 * 86_400, ad: 1, nowCnt: 128 },
      dailyReward: hadBy(world).has(`CG_ABS_CHARGEREWARD_DAILY_GET ${absID}`) ? 1 : 0,
    },
  }),
  GC_ABS_DAILY_TOPUP_QUERY: (world: World) => ({
    rewards: tree.map((_, place) => ({
      item: prizeAt(world, place),
      state: tree.indexOf(place) < todayOf(world).wishes ? 1 : 0,
    })),
    ...{
      bubble: '诚心许愿，七件宝物必得其一',
      cnt: todayOf(world).wishes,
      maxCnt: MOST_WISHES,
      need: 30,
      leftTime: 200_000,
      curRound: 1,
      maxRound: 3,
    },
  }),
  GC_ABS_QIMEN_QUERY: () => ({
    info: {
      taskList: tasks.map(([name, panelID, maxCnt], index) => ({
        name,
        panelID,
        panelParam: '',
        maxCnt,
        nowCnt: index < 2 ? maxCnt : 0,
      })),
      rewardList: [OPEN, CLAIMED, READY, OPEN, OPEN, OPEN, OPEN].map((state, index) => ({ index: index + 1, state })),
      ...{ leftTime: 3 * 86_400, ad: 1, helpMiscID: 750 },
    },
  }),
  GC_SEVENDAYGIFT_QUERY: () => ({
    info: {
      today: 3,
      data: [1, 2].map((bg) => ({
        list: [2, 2, 1, 0, 0, 0, 0].map((state, index) => ({
          day: index + 1,
          icon: index + 1,
          star: index + 3,
          state,
          items: [{}, {}, {}],
        })),
        ...{ bg, starType: bg, body: 1003 + bg, leftTime: 4 * 86_400 },
      })),
      tags: ['灵侍', '英雄'].map((tagName, index) => ({ tagName, openDay: 0, icon: index + 1 })),
      ...{ color: '#fff3d6,#f3e3b4', stroke: '#3a2a1c,#3a2a1c', tabColors: '' },
    },
  }),
  GC_SEVENDAYTARGET_QUERY: (world: World) => ({
    ...{ nowDay: 3, nowJifen: { cnt: 45 }, leftTime: 5 * 86_400, bg: 1 },
    jifenList: [20, 40, 60, 80, 100].map((needJifen, index) => ({
      id: index + 1,
      needJifen,
      state: [CLAIMED, READY][index] ?? OPEN,
    })),
    dayData: targetsOf(world, 1),
    showList: Array.from({ length: 7 }, (_, index) => {
      const states = aimsOf(world, index + 1).flat();
      const isRed = index < 3 && states.some(({ state }) => state === READY);
      return { isRed: isRed ? 1 : 0, isAllGet: states.every(({ state }) => state === CLAIMED) ? 1 : 0 };
    }),
    hero: { heroSimple: world.heroes[4] },
  }),
  GC_SEVENDAYTARGET_DAY_QUERY: (world: World, { day }: Asked) => ({ dayData: targetsOf(world, Number(day)) }),
};
