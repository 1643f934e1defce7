import type { Flow } from '../Player';
import { buyPoints, claimTask, claimTrack, progressOf } from '../world/tokens';

export const flow: Flow = {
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
