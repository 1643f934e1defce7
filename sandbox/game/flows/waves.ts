import type { Flow, Player } from '../Player';
import type { Hero } from '../world/heroes';
import { offersAfter, runOf, WAVES, waveDetails, waveStart } from '../world/waves';

const LEVEL_REWARDS = 2;

export const beginWave = (player: Player) => player.send('GC_QINGSHI_START', waveStart(player.world));

/** Tells what follows the wave while it still plays: the next one, a choice of buffs first, or the end of the run. */
export function endWave(player: Player, heroes: Hero[]) {
  const { world } = player;
  const run = runOf(world);
  const { info } = waveStart(world);
  if (world.fight.isWon) run.best++;
  const { level, best } = run;
  if (world.fight.isWon && best < WAVES) {
    const list = offersAfter(world, best);
    const heros = heroes.map((hero, place) => ({ ...hero, hpMax: 100, hp: 100 - 22 * place }));
    return player.send('GC_QINGSHI_BUFFER_SELECT_LIST', {
      objID: level,
      curCnt: best,
      qstate: list.length ? 2 : 1,
      list,
      heros,
    });
  }
  player.send('GC_QINGSHI_FINISH', { waves: best, waveCnt: WAVES, info, lv: level });
  if (best === WAVES) Object.assign(run, { level: level + 1, best: 0 });
  run.buffs.clear();
}

/** Levels of twelve waves, with buffs to choose on the way. */
export const flow: Flow = {
  CG_QINGSHI_REWARD(player, { tab }) {
    if (tab === LEVEL_REWARDS) player.send('GC_QINGSHI_REWARD', waveDetails.GC_QINGSHI_REWARD(player.world));
    else player.send('GC_QINGSHI_REWARD_DAILY', waveDetails.GC_QINGSHI_REWARD_DAILY(player.world));
  },
  CG_QINGSHI_GET(player, { kind, infoID, cnt }) {
    const { claimed } = runOf(player.world);
    const { shouTongRewardList: levels } = waveDetails.GC_QINGSHI_REWARD(player.world);
    const stages = levels.find(({ id }) => id === infoID)?.items ?? [];
    const due = stages.filter((stage) => stage.state === 1 && (kind !== LEVEL_REWARDS || stage.cnt === cnt));
    for (const stage of due) claimed.add(`${infoID} ${stage.cnt}`);
    if (due.length) player.win(due.map(({ item }) => item as never));
    player.send('GC_QINGSHI_GET', { kind, infoID, cnt });
    player.send('GC_QINGSHI_INFO', waveDetails.GC_QINGSHI_INFO(player.world));
    if (kind === LEVEL_REWARDS) player.send('GC_QINGSHI_REWARD', waveDetails.GC_QINGSHI_REWARD(player.world));
  },
  CG_QINGSHI_BUFFER_SELECT(player, { objID, bufferID }) {
    const { buffs } = runOf(player.world);
    buffs.set(bufferID, (buffs.get(bufferID) ?? 0) + 1);
    player.send('GC_QINGSHI_BUFFER_SELECT', { objID });
  },
};
