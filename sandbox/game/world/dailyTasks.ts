import type { Given } from '../../../protocol/codec';
import type { DailyTask, DailyTaskInfo, UpStarPlanBoxInfo, UpStarPlanSubtabInfo } from '../../../src/net/wire/records';
import { CLAIMED, gift } from './gifts';
import { GOLD, JADE } from './items';
import type { Asked, World } from './World';

/** They lie in no bag. */
export const activityPoints = (world: World, cnt: number) => ({
  ...{ ...world.item(GOLD)!, id: 130, icon: 891, name: '活跃', desc1: '开启活跃宝箱所需。', cnt },
});

const WEEKLY = 2107;

type Row = [text: string, now: number, need: number, panelID: number, isDeliver?: number];

const daily: Row[] = [
  ['通关任意副本三次', 3, 3, 1102],
  ['在三界碑唤灵一次', 1, 1, 1004],
  ['交付五十颗星石', 50, 50, 1110, 1],
  ['完成三个悬赏任务', 1, 3, 1022],
  ['向好友赠送五次情义', 2, 5, 1037],
  ['将任意英雄提升五级', 0, 5, 1110],
];

/** Those of the week ask for five times as much. */
export function tasksOf(world: World, type: number): Given<DailyTaskInfo>[] {
  return daily.map(([desc, curCnt, needCnt, panelID, isDeliver = 0], index) => {
    const [taskID, need] = [index + 1, type === 1 ? needCnt : 5 * needCnt];
    const holds = [activityPoints(world, 20), { id: JADE, cnt: 20 }, { id: GOLD, cnt: 5000 * type }];
    const { items: reward, state: status } = gift(world, `task ${type} ${taskID}`, curCnt >= need, holds);
    return { taskID, curCnt, needCnt: need, isDeliver, desc, panelID, panelParam: '', reward, status };
  });
}

export const livenessOf = (world: World, type: number) =>
  25 + 20 * tasksOf(world, type).filter(({ status }) => status === CLAIMED).length;

const chestsOf = (world: World, type: number): Given<DailyTask>[] =>
  [20, 40, 60, 80, 100].map((liveness, index) => {
    const holds = [
      { id: JADE, cnt: liveness },
      { id: 501, cnt: 1 + (index >> 1) },
    ];
    const isReached = livenessOf(world, type) >= liveness;
    const { items: reward, state: status } = gift(world, `chest ${type} ${index + 1}`, isReached, holds);
    return { rewardIndex: index + 1, liveness, reward, status };
  });

const goals = ['将任意英雄提升五级', '强化任意装备五次', '通关云栈洞口', '参与竞技场两次', '集齐三位仙阶英雄'];
const PAGES = [1, 2, 3];

function planTasks(world: World, tab: number): Given<UpStarPlanSubtabInfo>[] {
  return goals.map((content, index) => {
    const [taskID, nowValue] = [10 * tab + index, index < 3 ? 5 : index];
    const holds = [
      { id: JADE, cnt: 30 * tab },
      { id: 122, cnt: 5 },
    ];
    const goal = { content, nowValue, maxValue: 5, panelID: 1110, panelParam: '' };
    return { taskID, ...goal, ...gift(world, `plan ${taskID}`, nowValue >= 5, holds) };
  });
}

const claimedIn = (world: World, tab: number) => planTasks(world, tab).filter(({ state }) => state === CLAIMED).length;

const planCount = (world: World) => 14 + 4 * PAGES.reduce((sum, tab) => sum + claimedIn(world, tab), 0);

const planChests = (world: World): Given<UpStarPlanBoxInfo>[] =>
  [10, 20, 40].map((needCnt, index) => {
    const { items: reward, state } = gift(world, `plan chest ${index + 1}`, planCount(world) >= needCnt, 2);
    return { index: index + 1, desc: '成长进度', needCnt, state, reward };
  });

const isReady = ({ state }: { state?: number }) => state === 1;
const red = (list: { state?: number }[]) => (list.some(isReady) ? 1 : 0);

export const taskDetails = {
  GC_DAILY_TASK_QUERY(world: World, { panelID, taskType }: Asked) {
    const type = Number(taskType) || (panelID === WEEKLY ? 2 : 1);
    return {
      taskType: type,
      curLiveness: livenessOf(world, type),
      dailyTaskLivenessReward: chestsOf(world, type),
      dailyTaskTask: tasksOf(world, type),
    };
  },
  GC_UP_STAR_PLAN_QUERY: (world: World) => ({
    tabID: 1,
    jiFenLv: 1 + planChests(world).filter(({ state }) => state === CLAIMED).length,
    curneedCnt: planCount(world),
    maxCnt: 40,
    isReds: [...PAGES.map((tab) => red(planTasks(world, tab))), red(planChests(world))],
    bar: PAGES.map((tab) => ({ cnt: claimedIn(world, tab), maxCnt: goals.length })),
  }),
  GC_UP_STAR_PLAN_SUBTAB_LIST: (world: World, { tabID }: Asked) => ({ list: planTasks(world, Number(tabID) || 1) }),
  GC_UP_STAR_PLAN_BOX_QUERY: (world: World) => ({ cnt: planCount(world), list: planChests(world) }),
};
