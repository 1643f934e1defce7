import type { Given } from '../../../protocol/codec';
import type { DailyTask, DailyTaskInfo, UpStarPlanBoxInfo, UpStarPlanSubtabInfo } from '../../../src/net/wire/records';
import { GOLD, JADE } from './items';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';

/** They lie in no bag. */
export const activityPoints = (world: World, cnt: number) => ({
  ...{ ...world.item(GOLD)!, id: 130, icon: 891, name: '活跃', desc1: '开启活跃宝箱所需。', cnt },
});

/** What was claimed, by its kind and number. */
export const claimsOf = perWorld((): Set<string> => new Set<string>());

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

const stateOf = (isClaimed: boolean, isDone: boolean) => (isClaimed ? 2 : isDone ? 1 : 0);

const items = (world: World, ...given: [id: number, cnt: number][]) =>
  given.map(([id, cnt]) => ({ ...world.item(id)!, cnt }));

/** Those of the week ask for five times as much. */
export function tasksOf(world: World, type: number): Given<DailyTaskInfo>[] {
  const claimed = claimsOf(world);
  return daily.map(([desc, curCnt, needCnt, panelID, isDeliver = 0], index) => {
    const need = type === 1 ? needCnt : 5 * needCnt;
    const status = stateOf(claimed.has(`task ${type} ${index + 1}`), curCnt >= need);
    const liveness = activityPoints(world, 20);
    const reward = [liveness, ...items(world, [JADE, 20], [GOLD, 5000 * type])];
    return {
      taskID: index + 1,
      ...{ curCnt, needCnt: need, status, isDeliver },
      desc,
      panelID,
      panelParam: '',
      reward,
    };
  });
}

export const livenessOf = (world: World, type: number) =>
  25 + 20 * tasksOf(world, type).filter(({ status }) => status === 2).length;

export const chestsOf = (world: World, type: number): Given<DailyTask>[] =>
  [20, 40, 60, 80, 100].map((liveness, index) => {
    const status = stateOf(claimsOf(world).has(`chest ${type} ${index + 1}`), livenessOf(world, type) >= liveness);
    return {
      rewardIndex: index + 1,
      liveness,
      status,
      reward: items(world, [JADE, liveness], [501, 1 + (index >> 1)]),
    };
  });

const goals = ['将任意英雄提升五级', '强化任意装备五次', '通关云栈洞口', '参与竞技场两次', '集齐三位仙阶英雄'];
const PAGES = [1, 2, 3];

function planTasks(world: World, tab: number): Given<UpStarPlanSubtabInfo>[] {
  return goals.map((content, index) => {
    const [taskID, nowValue] = [10 * tab + index, index < 3 ? 5 : index];
    const state = stateOf(claimsOf(world).has(`plan ${taskID}`), nowValue >= 5);
    const reward = items(world, [JADE, 30 * tab], [122, 5]);
    return { taskID, content, nowValue, maxValue: 5, state, items: reward, panelID: 1110, panelParam: '' };
  });
}

const claimedIn = (world: World, tab: number) => planTasks(world, tab).filter(({ state }) => state === 2).length;

const planCount = (world: World) => 14 + 4 * PAGES.reduce((sum, tab) => sum + claimedIn(world, tab), 0);

const planChests = (world: World): Given<UpStarPlanBoxInfo>[] =>
  [10, 20, 40].map((needCnt, index) => {
    const state = stateOf(claimsOf(world).has(`box ${index + 1}`), planCount(world) >= needCnt);
    return { index: index + 1, desc: '成长进度', needCnt, state, reward: items(world, [JADE, 5 * needCnt], [501, 2]) };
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
    jiFenLv: 1 + planChests(world).filter(({ state }) => state === 2).length,
    curneedCnt: planCount(world),
    maxCnt: 40,
    isReds: [...PAGES.map((tab) => red(planTasks(world, tab))), red(planChests(world))],
    bar: PAGES.map((tab) => ({ cnt: claimedIn(world, tab), maxCnt: goals.length })),
  }),
  GC_UP_STAR_PLAN_SUBTAB_LIST: (world: World, { tabID }: Asked) => ({ list: planTasks(world, Number(tabID) || 1) }),
  GC_UP_STAR_PLAN_BOX_QUERY: (world: World) => ({ cnt: planCount(world), list: planChests(world) }),
};
