import type { ServerMessage } from '../fill';
import type { Flow, Player } from '../Player';
import { recordFight } from '../world/fight';
import { buffConfig, skillConfig } from '../world/fightLooks';
import { type Fight, finish, ready, readyHeroes, start } from '../world/fightMessages';
import type { Hero } from '../world/heroes';

const RANKED = 15;
const WAVES = 58;
const LAST_WAVE = 3;

/** What some kinds of fight tell of their own before the preparation. */
const conditions: Record<number, ServerMessage> = {
  2: 'GC_COMBAT_READY_STARCONDS',
  15: 'GC_KINGBATTLE_FIGHT_CONDITION',
  58: 'GC_QINGSHI_READY',
  60: 'GC_SPRING_BOSS_FIGHT_INFO',
  65: 'GC_CAMPTOWER_READY_LIMIT',
  66: 'GC_CAMPTOWER_READY_LIMIT',
  67: 'GC_CAMPTOWER_READY_LIMIT',
  68: 'GC_CAMPTOWER_READY_LIMIT',
};

/** The fight that each player is in. */
const fights = new WeakMap<Player, Fight>();

export const flow: Flow = {
  CG_COMBAT_READY(player, { combatType, params, mode }) {
    player.send('GC_COMBAT_READY_OBJLIST', readyHeroes(player.world));
    if (combatType in conditions) player.send(conditions[combatType]);
    player.send('GC_COMBAT_READY', ready(player.world, combatType, params, mode));
  },

  CG_COMBAT_START: (player, { combatType, positions }) =>
    startFight(player, { combatType, ...lineUp(player, positions) }),

  CG_COMBAT_SPEED(player, { showSpeed }) {
    player.world.fight.speed = showSpeed;
  },

  CG_COMBAT_SKILL_QUERY: (player, { skillIDs }) =>
    player.send('GC_COMBAT_SKILL_QUERY', { skills: skillIDs.map(skillConfig) }),

  /** The answer starts the fight: it comes once, however many questions there were. */
  CG_COMBAT_BUFF_QUERY(player, { buffIDs, last }) {
    const asked = player.world.fight.buffs;
    asked.push(...buffIDs);
    if (last) player.send('GC_COMBAT_BUFF_QUERY', { buffs: asked.splice(0).map(buffConfig) });
  },

  /** At the end of every team's fight. */
  CG_COMBAT_CLIENT_FINISH(player) {
    const fight = fights.get(player);
    if (fight && fight.team < player.world.fight.teams) playTeam(player, fight.team + 1);
    else fights.delete(player);
  },
};

/** Begins a fight of any kind, as the server does after a preparation, for a replay or by itself. */
export function startFight(player: Player, { combatType, ...more }: Partial<Fight>, isBackground = 0) {
  const fight: Fight = { combatType: combatType ?? 1, team: 1, own: player.world.heroes.slice(0, 5), ...more };
  fights.set(player, fight);
  if (combatType === WAVES) beginWave(player);
  playTeam(player, 1, isBackground);
  if (combatType === RANKED) player.send('GC_KINGBATTLE_FIGHT_FINISH');
  player.send('GC_COMBAT_FINISH', finish(player.world, fight));
  if (combatType === WAVES) endWave(player, fight.own);
}

function playTeam(player: Player, team: number, isBackground = 0) {
  const fight = fights.get(player)!;
  fight.team = team;
  const message = start(player.world, fight);
  player.send('GC_COMBAT_FRAME', { frames: recordFight(message.objList, player.world.fight.isWon) });
  player.send('GC_COMBAT_START', { ...message, isBackground });
}

/** The heroes of the first team and where the player has put them: "kind,uuid,x,y|...@". */
function lineUp({ world: { heroes } }: Player, positions: string): Partial<Fight> {
  const entries = positions.split('@')[0].split('|');
  const placed = entries.flatMap((entry) => {
    const [, uuid, x, y] = entry.split(',');
    const hero = heroes.find(({ heroUuid }) => heroUuid === uuid);
    return hero ? [{ hero, x: Number(x), y: Number(y) }] : [];
  });
  return placed.length ? { own: placed.map(({ hero }) => hero), spots: placed } : {};
}

function beginWave(player: Player) {
  const { fight } = player.world;
  fight.wave = (fight.wave % LAST_WAVE) + 1;
  const waves = { qingshiCnt: fight.wave, waveCnt: LAST_WAVE, leftWaves: LAST_WAVE - fight.wave, rewardIndex: 1 };
  player.send('GC_QINGSHI_START', waves);
}

/** The player chooses a buff after the second wave. */
function endWave(player: Player, heros: Hero[]) {
  const { wave } = player.world.fight;
  if (wave === LAST_WAVE) player.send('GC_QINGSHI_FINISH', { waves: wave, waveCnt: LAST_WAVE, lv: 1 });
  else player.send('GC_QINGSHI_BUFFER_SELECT_LIST', { objID: 1, curCnt: wave, qstate: wave, heros });
}
