import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import type { Player } from '../Player';
import { activityPoints } from './dailyTasks';
import { CLAIMED, claim, gift, hadBy, take, waits } from './gifts';
import { JADE } from './items';
import { offer } from './payments';
import type { Asked, World } from './World';

// The pass of an event and that of the war for the cities, whose messages differ in little but their names.

export type Token = 'THEMETOKEN' | 'GCLD_FLAG';
const DAY = 86_400;
const TASKS = 6;

const records = new WeakMap<World, Record<Token, { points: number }>>();

export function progressOf(world: World, token: Token) {
  const start = () => ({ points: 450 });
  const both = records.get(world) ?? { THEMETOKEN: start(), GCLD_FLAG: start() };
  records.set(world, both);
  return both[token];
}

export const isUnlocked = (world: World, token: Token) => hadBy(world).has(token);

/** The track, and the two tabs of tasks. */
const redsOf = (world: World, token: Token) =>
  ['step', 'task 2', 'task 3'].map((tab) => waits(world, `${token} ${tab}`));

/** It gives something to everybody, and more to whoever has paid. */
function step(world: World, token: Token, id: number) {
  const isReached = 100 * id <= progressOf(world, token).points;
  const free = gift(world, `${token} step free ${id}`, isReached);
  const paid = gift(world, `${token} step paid ${id}`, isReached && isUnlocked(world, token), 1 + (id % 2));
  const status = free.state === CLAIMED ? (paid.state === CLAIMED ? 3 : 2) : free.state;
  return { id, needProcess: 100 * id, rewardFree: free.items, rewardLock: paid.items, status };
}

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
    ...{ buyJHS: isUnlocked(world, token) ? 1 : 0, reds: redsOf(world, token) },
    list: Array.from({ length: 24 }, (_, index) => step(world, token, index + 1)),
  };
};

const tasksOf = (world: World, token: Token, { type }: Asked) => ({
  ...{ type: Number(type), reds: redsOf(world, token) },
  taskList: Array.from({ length: TASKS }, (_, index) => {
    const { items: reward, state: status } = gift(world, `${token} task ${type} ${index + 1}`, index < 2, 2);
    const goal = { panelID: index === 3 ? 1079 : 1102, panelParam: '1' };
    return { id: index + 1, maxCnt: 3, curCnt: index < 2 ? 3 : 1, ...goal, reward, status };
  }),
});

const offerOf = (world: World, token: Token) => ({
  ...{ rewardNow: gift(world, token, false, 3).items, rewardOther: Array(10).fill({}), payBack: 200 },
  buyItem: offer(world, token, 68, (player) => player.send(`GC_${token}_JHS_BUY`)),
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
  const items = take(world, `${token} step`);
  if (!items.length) return player.say('暂无可领取的奖励');
  player.giveAll(items);
  const buyItems = isUnlocked(world, token) ? [] : [{ cost: 68 }];
  player.send(`GC_${token}_REWARD_GET`, { items, moreItems: [{}, {}, {}], buyItems });
}

export function claimTask(player: Player, token: Token, type: number, id: number) {
  if (claim(player, `${token} task ${type} ${id}`)) progressOf(player.world, token).points += 50;
  player.send(`GC_${token}_TASK_GET`, { type, id });
}

export function buyPoints(player: Player, token: Token, count: number) {
  if (!player.pay([{ id: JADE, cnt: 10 * count }])) return;
  progressOf(player.world, token).points += count;
}
