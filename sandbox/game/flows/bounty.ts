import type { Flow, Player } from '../Player';
import { boardOf, bountyDetails, fillBoard, gradeOf, INTEL, INTEL_NEED, needTimeOf, taskInfo } from '../world/bounties';

const [REFRESH_TOKEN, JADE, JADE_NEED] = [537, 102, 50];
const HEROES_STAR = 4;

const find = ({ world }: Player, id: number) => boardOf(world).tasks.find(({ taskID }) => taskID === id);

const price = ({ world }: Player, id: number, cnt: number) => [{ ...world.item(id)!, cnt }];

function update(player: Player, task: ReturnType<typeof find> & object) {
  const qingBao = player.world.item(INTEL)?.cnt ?? 0;
  player.send('GC_BARTASK_UPDATE', { task: taskInfo(player.world, task), qingBao, qingBaoLeftTime: 0 });
}

function finish(player: Player, ids: number[]) {
  const board = boardOf(player.world);
  const done = board.tasks.filter(({ taskID, endAt }) => ids.includes(taskID) && endAt && endAt <= Date.now() + 1000);
  if (!done.length) return player.say('没有已完成的任务');
  board.tasks = board.tasks.filter((task) => !done.includes(task));
  player.win(done.map((task) => taskInfo(player.world, task).item as never));
  for (const { taskID } of done) player.send('GC_BARTASK_FINISH_TASK', { taskID });
}

/** Heroes go out for a while and come back with something. */
export const flow: Flow = {
  CG_BARTASK_GET_QUERY(player, { taskID }) {
    const task = find(player, taskID);
    if (task) player.send('GC_BARTASK_GET_QUERY', { star: HEROES_STAR + gradeOf(task) });
  },
  CG_BARTASK_GET_DO(player, { sendIndex, heroIDList }) {
    const task = find(player, sendIndex);
    if (!task || task.endAt) return;
    const hero = player.world.heroes.find(({ heroUuid }) => heroUuid === heroIDList);
    if ((hero?.star ?? 0) < HEROES_STAR + gradeOf(task)) return player.say('英雄星级不足');
    if (!player.pay(price(player, INTEL, INTEL_NEED))) return;
    Object.assign(task, { heroUuids: heroIDList, endAt: Date.now() + 1000 * needTimeOf(task) });
    update(player, task);
  },
  CG_BARTASK_QUICK_FINISH(player, { taskID }) {
    const task = find(player, taskID);
    if (!task?.endAt || !player.pay(price(player, JADE, 20 * gradeOf(task)))) return;
    task.endAt = Date.now();
    update(player, task);
  },
  CG_BARTASK_FINISH_TASK: (player, { taskID }) => finish(player, [taskID]),
  CG_BARTASK_FINISH_ALL: (player) =>
    finish(
      player,
      boardOf(player.world).tasks.map(({ taskID }) => taskID),
    ),
  CG_BARTASK_REFRESH(player) {
    const board = boardOf(player.world);
    const hasToken = (player.world.item(REFRESH_TOKEN)?.cnt ?? 0) > 0;
    const cost = hasToken ? price(player, REFRESH_TOKEN, 1) : price(player, JADE, JADE_NEED);
    if (board.freeCnt) board.freeCnt--;
    else if (!player.pay(cost)) return;
    fillBoard(board, 8);
    player.send('GC_BARTASK_QUERY', bountyDetails.GC_BARTASK_QUERY(player.world));
  },
  CG_BARTASK_GET_QUICK(player, { isQuick }) {
    boardOf(player.world).isQuick = isQuick;
    player.send('GC_BARTASK_GET_QUICK', { isQuick });
  },
};
