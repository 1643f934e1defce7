import type { Flow, Player } from '../Player';
import { claimChests, gameDetails, gamesOf, marbleUnits, nextOf } from '../world/games';
import { claim } from '../world/gifts';

const SHOTS = 6;

const tellDay = (player: Player) => player.send('GC_MARBLE_QUERY', gameDetails.GC_MARBLE_QUERY(player.world));
const tellRun = (player: Player) =>
  player.send('GC_MARBLE_GAME_DETAIL', gameDetails.GC_MARBLE_GAME_DETAIL(player.world));

/** A run lies with the server, contact by contact. */
export const flow: Flow = {
  CG_MARBLE_GAME_START(player) {
    const games = gamesOf(player.world);
    games.marble ??= { curCnt: 0, maxCnt: SHOTS, gamePoint: 0, x: 278, y: 660, atkBufValue: 0, list: marbleUnits() };
    player.send('GC_MARBLE_GAME_START');
    tellRun(player);
  },
  CG_MARBLE_GAME_OP(player, { curCnt, score, x, y, unitID, unitHp }) {
    const { marble, days } = gamesOf(player.world);
    if (!marble) return;
    Object.assign(marble, { curCnt, x, y, gamePoint: Number(marble.gamePoint) + score });
    const unit = marble.list?.find(({ id }) => id === unitID);
    if (unit) unit.curHp = unitHp;
    days.marble.point += score;
  },
  CG_MARBLE_GAME_STOP(player) {
    const games = gamesOf(player.world);
    const units = games.marble?.list?.filter(({ unitType }) => Number(unitType) < 3) ?? [];
    const { need, items } = nextOf(player.world, 'marble');
    player.send('GC_MARBLE_GAME_STOP', {
      ...{ score: games.marble?.gamePoint, maxScore: 300, unitCnt: units.length, needScore: need, items },
      killCnt: units.filter(({ curHp }) => curHp === 0).length,
    });
    games.marble = null;
    tellDay(player);
  },
  CG_MARBLE_DAILY_REWARD_GET(player) {
    claimChests(player, 'marble');
    tellDay(player);
  },
  CG_MARBLE_TASK_QUERY(player, { type }) {
    if (type === 1) player.send('GC_MARBLE_TASK_QUERY', gameDetails.GC_MARBLE_TASK_QUERY(player.world));
    else player.send('GC_MARBLE_CHENGJIU_QUERY', gameDetails.GC_MARBLE_CHENGJIU_QUERY(player.world));
  },
  CG_MARBLE_TASK_GET(player, { type, index }) {
    claim(player, `marble ${type === 1 ? 'task' : 'goal'} ${index}`);
    flow.CG_MARBLE_TASK_QUERY?.(player, { type });
  },
};
