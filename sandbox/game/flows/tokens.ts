import type { Flow, Player } from '../Player';
import { buyPoints, claimTask, claimTrack, progressOf, type Token, tokenDetails } from '../world/tokens';

/** The track, the tasks of a tab, or what unlocks the pass. */
function showTab(player: Player, token: Token, type: number, unlockType: number) {
  const page = type === 1 ? 'REWARD' : type === unlockType ? 'JHS' : 'TASK';
  const name = `GC_${token}_${page}_QUERY` as const;
  player.send(name, tokenDetails[name](player.world, { type }) as never);
}

export const flow: Flow = {
  CG_THEMETOKEN_QUERY: (player, { type }) => showTab(player, 'THEMETOKEN', type, 4),
  CG_GCLD_FLAG_QUERY: (player, { type }) => showTab(player, 'GCLD_FLAG', type, 5),
  CG_THEMETOKEN_REWARD_GET: (player) => claimTrack(player, 'THEMETOKEN'),
  CG_GCLD_FLAG_REWARD_GET: (player) => claimTrack(player, 'GCLD_FLAG'),
  CG_THEMETOKEN_TASK_GET: (player, { type, id }) => claimTask(player, 'THEMETOKEN', type, id),
  CG_GCLD_FLAG_TASK_GET: (player, { type, id }) => claimTask(player, 'GCLD_FLAG', type, id),
  CG_THEMETOKEN_BUY_PROCESS_DO(player, { count }) {
    buyPoints(player, 'THEMETOKEN', count);
    player.send('GC_THEMETOKEN_BUY_PROCESS_DO', { nowProcess: progressOf(player.world, 'THEMETOKEN').points });
  },
  CG_GCLD_FLAG_BUY_PROCESS_DO: (player, { count }) => buyPoints(player, 'GCLD_FLAG', count),
};
