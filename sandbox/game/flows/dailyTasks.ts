import type { Flow, Player } from '../Player';
import { livenessOf, taskDetails, tasksOf } from '../world/dailyTasks';
import { claim, READY } from '../world/gifts';

const STAR_STONE = 122;

function claimTask(player: Player, { taskType, taskID }: { taskType: number; taskID: number }) {
  if (!claim(player, `task ${taskType} ${taskID}`)) return;
  const curLiveness = livenessOf(player.world, taskType);
  player.send('GC_DAILY_TASK_TASK_REWARD_GET', { taskType, taskID, curLiveness });
}

const tellPlan = (player: Player) =>
  player.send('GC_UP_STAR_PLAN_QUERY', taskDetails.GC_UP_STAR_PLAN_QUERY(player.world));

export const flow: Flow = {
  CG_DAILY_TASK_TASK_REWARD_GET: claimTask,
  /** What is handed in is gone. */
  CG_DAILY_TASK_DELIVER(player, asked) {
    const task = tasksOf(player.world, asked.taskType).find(({ taskID }) => taskID === asked.taskID);
    if (task?.status !== READY || player.pay([{ id: STAR_STONE, cnt: task.needCnt! }])) claimTask(player, asked);
  },
  CG_DAILY_TASK_LIVENESS_REWARD_GET(player, { taskType, rewardIndex }) {
    if (claim(player, `chest ${taskType} ${rewardIndex}`))
      player.send('GC_DAILY_TASK_LIVENESS_REWARD_GET', { taskType, rewardIndex });
  },
  CG_UP_STAR_PLAN_SUBTAB_QUERY(player, asked) {
    player.send('GC_UP_STAR_PLAN_SUBTAB_LIST', taskDetails.GC_UP_STAR_PLAN_SUBTAB_LIST(player.world, { ...asked }));
  },
  CG_UP_STAR_PLAN_TASK_GET(player, { taskID }) {
    if (!claim(player, `plan ${taskID}`)) return;
    player.send('GC_UP_STAR_PLAN_TASK_GET', { taskID });
    tellPlan(player);
  },
  CG_UP_STAR_PLAN_BOX_GET(player, { index }) {
    if (!claim(player, `plan chest ${index}`)) return;
    player.send('GC_UP_STAR_PLAN_BOX_GET', { index });
    player.send('GC_UP_STAR_PLAN_BOX_QUERY', taskDetails.GC_UP_STAR_PLAN_BOX_QUERY(player.world));
    tellPlan(player);
  },
};
