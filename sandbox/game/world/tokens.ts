import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import type { Player } from '../Player';
import { activityPoints } from './dailyTasks';
import { JADE } from './items';
import { claimAll, offer, passesOf, stateOf } from './passes';
import type { Asked, World } from './World';

// The pass of an event and that of the war for the cities, whose messages differ in little but their names.

export type Token = 'THEMETOKEN' | 'GCLD_FLAG';
const DAY = 86_400;
const TASKS = 6;

interface Progress {
  points: number;
  claimed: number;
}
const records = new WeakMap<World, Record<Token, Progress>>();

export function progressOf(world: World, token: Token) {
  const start = () => ({ points: 450, claimed: 2 });
  const both = records.get(world) ?? { THEMETOKEN: start(), GCLD_FLAG: start() };
  records.set(world, both);
  return both[token];
}

export const isUnlocked = (world: World, token: Token) => passesOf(world).has(token);

const statusOf = (need: number, { points, claimed }: Progress, unlocked: boolean, index: number) =>
  need > points ? 0 : index >= claimed ? 1 : unlocked ? 3 : 2;

const trackOf = (world: World, token: Token) => {
  const progress = progressOf(world, token);
  return {
    ...{
      ad: 1,
      adItem: activityPoints(world, progress.points),
      startTime: 0,
      endTime: 20 * DAY,
      nowProcess: progress.points,
    },
    ...{ buyJHS: isUnlocked(world, token) ? 1 : 0, reds: [1, 1, 0, 0] },
    list: Array.from({ length: 24 }, (_, index) => ({
      ...{ id: index + 1, needProcess: 100 * (index + 1), rewardFree: [{}], rewardLock: index % 2 ? [{}, {}] : [{}] },
      status: statusOf(100 * (index + 1), progress, isUnlocked(world, token), index),
    })),
  };
};

export const taskKey = (token: Token, tab: number, id: number) => `${token} ${tab} ${id}`;
export const taskState = (world: World, token: Token, tab: number, id: number) =>
  stateOf(world, taskKey(token, tab, id), id <= 2);

const tasksOf = (world: World, token: Token, { type }: Asked) => ({
  ...{ type: Number(type), reds: [1, 1, 0, 0] },
  taskList: Array.from({ length: TASKS }, (_, index) => ({
    ...{ id: index + 1, maxCnt: 3, curCnt: index < 2 ? 3 : 1, panelID: index === 3 ? 1079 : 1102, panelParam: '1' },
    ...{ reward: [{}, {}], status: taskState(world, token, Number(type), index + 1) },
  })),
});

const offerOf = (world: World, token: Token) => ({
  ...{ rewardNow: [{}, {}, {}], rewardOther: Array(10).fill({}), payBack: 200 },
  buyItem: offer(world, token, 68, (player: Player) => {
    passesOf(world).add(token);
    progressOf(world, token).claimed = 0;
    player.send(`GC_${token}_JHS_BUY`);
  }),
});

type Page = { [Name in keyof ServerFields]?: (world: World, asked: Asked) => Given<ServerFields[Name]> };

export const tokenDetails = {
  GC_THEMETOKEN_REWARD_QUERY: (world) => trackOf(world, 'THEMETOKEN'),
  GC_GCLD_FLAG_REWARD_QUERY: (world) => trackOf(world, 'GCLD_FLAG'),
  GC_THEMETOKEN_TASK_QUERY: (world, asked) => tasksOf(world, 'THEMETOKEN', asked),
  GC_GCLD_FLAG_TASK_QUERY: (world, asked) => tasksOf(world, 'GCLD_FLAG', asked),
  GC_THEMETOKEN_JHS_QUERY: (world) => ({ ...offerOf(world, 'THEMETOKEN'), leftTime: 20 * DAY }),
  GC_GCLD_FLAG_JHS_QUERY: (world) => ({ ...offerOf(world, 'GCLD_FLAG'), startTime: 0, endTime: 20 * DAY }),
  GC_THEMETOKEN_BUY_PROCESS_QUERY: () => ({ price: { id: JADE, cnt: 10 }, maxCnt: 500 }),
  GC_GCLD_FLAG_BUY_PROCESS_QUERY: () => ({ price: 10, maxCnt: 500 }),
} satisfies Page;

/** Claims whatever the track owes, and offers the rest to whoever has not paid. */
export function claimTrack(player: Player, token: Token) {
  const { world } = player;
  const progress = progressOf(world, token);
  const reached = Math.floor(progress.points / 100);
  if (reached <= progress.claimed) return player.say('暂无可领取的奖励');
  progress.claimed = reached;
  const items = [{ ...world.item(JADE)!, cnt: 50 }];
  player.giveAll(items);
  const buyItems = isUnlocked(world, token) ? [] : [{ cost: 68 }];
  player.send(`GC_${token}_REWARD_GET`, { items, moreItems: [{}, {}, {}], buyItems });
}

export function claimTask(player: Player, token: Token, type: number, id: number) {
  const { world } = player;
  if (taskState(world, token, type, id) === 1) progressOf(world, token).points += 50;
  claimAll(player, { [taskKey(token, type, id)]: taskState(world, token, type, id) });
  player.send(`GC_${token}_TASK_GET`, { type, id });
}

export function buyPoints(player: Player, token: Token, count: number) {
  if (!player.pay([{ ...player.world.item(JADE)!, cnt: 10 * count }])) return;
  progressOf(player.world, token).points += count;
}
