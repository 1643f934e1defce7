import type { Flow, Player } from '../Player';
import { chestsOf, claimChests, gameDetails, gamesOf, nextOf } from '../world/games';

const tell = (player: Player) => player.send('GC_SIXRUYI_QUERY', gameDetails.GC_SIXRUYI_QUERY(player.world));

/** Low ones come more often; the number of shots so far tells which is next. */
const nextBall = (grids: readonly number[]) => [1, 1, 2, 1, 3, 2][grids.reduce((sum, level) => sum + level, 0) % 6];

/** The board of a run, shot by shot. */
export const flow: Flow = {
  CG_SIXRUYI_START(player) {
    Object.assign(gamesOf(player.world).ruyi, { grids: Array(20).fill(0), newGrid: 1, now: 0, best: 1 });
    player.send('GC_SIXRUYI_START');
    tell(player);
  },
  CG_SIXRUYI_TOUCH_FINISH(player, { grids, score }) {
    const { ruyi, days } = gamesOf(player.world);
    days.ruyi.point += score;
    Object.assign(ruyi, {
      grids,
      newGrid: nextBall(grids),
      now: ruyi.now + score,
      best: Math.max(ruyi.best, ...grids),
      isFirst: 0,
    });
    player.send('GC_SIXRUYI_TOUCH_FINISH', { nextLv: ruyi.newGrid, rewards: chestsOf(player.world, 'ruyi') });
  },
  CG_SIXRUYI_FINISH(player) {
    const { ruyi } = gamesOf(player.world);
    const { need, items } = nextOf(player.world, 'ruyi');
    player.send('GC_SIXRUYI_FINISH', { jifen1: ruyi.now, maxLv: ruyi.best, info: need ? { need, items } : null });
    Object.assign(ruyi, { grids: Array(20).fill(0), newGrid: 0, now: 0 });
    tell(player);
  },
  CG_SIXRUYI_REWARD_GET(player) {
    claimChests(player, 'ruyi');
    tell(player);
  },
};
