import type { Asked } from '../details';
import type { World } from './World';

// What a player collects day by day. He stands in the middle of each.

const [OPEN, READY, CLAIMED] = [0, 1, 2];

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

export const calendarDetails = {
  GC_LOGINSIGN_QUERY: (_world: World, _asked: Asked) => ({
    days: days(28, 8).map((day, index) => (index === 6 ? { ...day, state: 3 } : day)),
    rewards: rewardsFor([3, 7, 15], 8),
    ...{ dayCnt: 8, captions: '连续签到奖励|每日签到奖励', openFlag: 1, isRed: 1 },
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
};
