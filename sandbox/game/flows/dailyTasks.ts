import type { Flow, Player } from '../Player';
import { chestsOf, claimsOf, livenessOf, taskDetails, tasksOf } from '../world/dailyTasks';
import type { Item } from '../world/items';

/** Lets something be claimed that can be, once. */
function claim(player: Player, key: string, isReady: boolean, items: unknown) {
  if (!isReady) return player.say('奖励已领取');
  claimsOf(player.world).add(key);
  player.win(items as Item[]);
  return true;
}

function claimTask(player: Player, { taskType, taskID }: { taskType: number; taskID: number }) {
  const task = tasksOf(player.world, taskType).find((entry) => entry.taskID === taskID);
  // The first reward is the liveness, which is no item.
  if (!claim(player, `task ${taskType} ${taskID}`, task?.status === 1, task?.reward?.slice(1))) return;
  const curLiveness = livenessOf(player.world, taskType);
  player.send('GC_DAILY_TASK_TASK_REWARD_GET', { taskType, taskID, curLiveness });
}

const tellPlan = (player: Player) =>
  player.send('GC_UP_STAR_PLAN_QUERY', taskDetails.GC_UP_STAR_PLAN_QUERY(player.world));

export const flow: Flow = {
  CG_DAILY_TASK_TASK_REWARD_GET: claimTask,
  CG_DAILY_TASK_DELIVER: claimTask,
  CG_DAILY_TASK_LIVENESS_REWARD_GET(player, { taskType, rewardIndex }) {
    const chest = chestsOf(player.world, taskType)[rewardIndex - 1];
    if (!claim(player, `chest ${taskType} ${rewardIndex}`, chest?.status === 1, chest?.reward)) return;
    player.send('GC_DAILY_TASK_LIVENESS_REWARD_GET', { taskType, rewardIndex });
  },
  CG_UP_STAR_PLAN_SUBTAB_QUERY(player, asked) {
    player.send('GC_UP_STAR_PLAN_SUBTAB_LIST', taskDetails.GC_UP_STAR_PLAN_SUBTAB_LIST(player.world, { ...asked }));
  },
  CG_UP_STAR_PLAN_TASK_GET(player, { tabID, taskID }) {
    const { list } = taskDetails.GC_UP_STAR_PLAN_SUBTAB_LIST(player.world, { tabID });
    const task = list.find((entry) => entry.taskID === taskID);
    if (!claim(player, `plan ${taskID}`, task?.state === 1, task?.items)) return;
    player.send('GC_UP_STAR_PLAN_TASK_GET', { taskID });
    tellPlan(player);
  },
  CG_UP_STAR_PLAN_BOX_GET(player, { index }) {
    const chest = taskDetails.GC_UP_STAR_PLAN_BOX_QUERY(player.world).list[index - 1];
    if (!claim(player, `box ${index}`, chest?.state === 1, chest?.reward)) return;
    player.send('GC_UP_STAR_PLAN_BOX_GET', { index });
    player.send('GC_UP_STAR_PLAN_BOX_QUERY', taskDetails.GC_UP_STAR_PLAN_BOX_QUERY(player.world));
    tellPlan(player);
  },
};
