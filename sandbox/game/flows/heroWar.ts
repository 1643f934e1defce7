import type { Flow, Player } from '../Player';
import { claim } from '../world/gifts';
import { heroWarDetails as pages, setTeam, streakRun } from '../world/heroWar';
import { JADE } from '../world/items';
import { foundFor } from '../world/roster';
import { startFight } from './combat';

const DRAGONS = 32;

const tellRun = (player: Player) => player.send('GC_HEROWAR_WINS_QUERY', pages.GC_HEROWAR_WINS_QUERY(player.world));
const tellTeam = (player: Player) => player.send('GC_HEROWAR_BUZHEN', pages.GC_HEROWAR_BUZHEN(player.world));

export const flow: Flow = {
  CG_HEROWAR_CHOOSE_HERO_DO(player, { positions }) {
    setTeam(player.world, positions);
    tellTeam(player);
  },
  CG_HEROWAR_MATCH_DO(player) {
    const { me, heroes } = player.world;
    const own = streakRun(player.world).team.map(({ heroSimple }) => heroSimple!);
    const sides = [
      { role: me, heros: own },
      { role: foundFor(player.world, DRAGONS), heros: heroes.slice(6, 12) },
    ];
    player.send('GC_HEROWAR_MATCH_DO', { roles: sides, vestID: `dragon ${Date.now()}` });
  },
  CG_HEROWAR_COMBAT_REPEAT(player, { videoUuid, kind }) {
    const run = streakRun(player.world);
    // After a lost connection it may be asked for again.
    const isNew = kind === 0 && run.last !== videoUuid;
    if (isNew) run[player.world.fight.isWon ? 'wins' : 'losses']++;
    run.last = videoUuid;
    const own = player.world.heroes.filter(({ id }) => run.team.some(({ heroSimple }) => heroSimple?.id === id));
    startFight(player, { combatType: DRAGONS, ...(own.length && { own }) });
  },
  CG_HEROWAR_WINS_REVIVE_DO(player) {
    if (!player.pay([{ id: JADE, cnt: 50 }])) return;
    Object.assign(streakRun(player.world), { wins: 0, losses: 0, team: [] });
    tellRun(player);
    tellTeam(player);
  },
  CG_HEROWAR_SET_QUICK(player, { isQuick }) {
    streakRun(player.world).isQuick = isQuick;
    player.send('GC_HEROWAR_SET_QUICK', { isQuick });
  },
  CG_HEROWAR_BOX_GET(player, { id }) {
    const { world } = player;
    claim(player, `dragons ${id}`);
    player.send('GC_HEROWAR_BOX_QUERY', pages.GC_HEROWAR_BOX_QUERY(world));
    player.send('GC_HEROWAR_REDS', pages.GC_HEROWAR_REDS(world));
  },
};
