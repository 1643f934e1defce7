import type { Flow, Player } from '../Player';
import { arenasOf, endDuel, LADDER, POINTS } from '../world/arenas';
import { winClanWar } from '../world/clanWars';
import { starConds, winStage } from '../world/dungeons';
import { recordFight } from '../world/fight';
import { buffConfig, skillConfig } from '../world/fightLooks';
import { type Fight, finish, ready, start } from '../world/fightMessages';
import { kingDetails } from '../world/kingSeasons';
import { fightersOf, keep, readyHeroes } from '../world/lineUps';
import { BEASTS } from '../world/room';
import { endChallenge } from '../world/throne';
import { runOf } from '../world/waves';
import { opensChapter, winCampaign } from './journey';
import { strike } from './room';
import { beginWave, endWave } from './waves';

const MAZE = 5;
const XUMI = 69;
const TEAMS = 56;
const RANKED = 15;
const AT_ONCE = 1;
const WAVES = 58;

/** What some kinds of fight tell of their own before the preparation. */
const conditions: Record<number, (player: Player) => void> = {
  2: (player) => player.send('GC_COMBAT_READY_STARCONDS', { starConds: starConds((index) => index === 0) }),
  15: (player) => player.send('GC_KINGBATTLE_FIGHT_CONDITION'),
  30: (player) => player.send('GC_CAMPTOWER_READY_LIMIT', { towerCamp: 4 }),
  58: (player) => player.send('GC_QINGSHI_READY', { type: 1, id: 5, bonus: '妖族英雄攻击提升两成', count: 5 }),
  60: (player) => player.send('GC_SPRING_BOSS_FIGHT_INFO', { bossSpec: { tip: '惧怕火焰|每损失一成气血便狂暴一次' } }),
  ...Object.fromEntries(
    [4, 5, 1, 6].map((towerCamp, index) => [
      65 + index,
      (player: Player) => player.send('GC_CAMPTOWER_READY_LIMIT', { towerCamp }),
    ]),
  ),
};

/** The fight that each player is in. */
const fights = new WeakMap<Player, Fight>();

/** When a player's last team has begun, and over which connection he was told. */
const begun = new WeakMap<Player, { at: number; over: Player['connection'] }>();
/** In ms. Nobody sees a team fight in less time. */
const SHORTEST = 10_000;

/** Whether the fight that a player prepares is to go on in the background. */
const backgrounds = new WeakMap<Player, number>();

export const flow: Flow = {
  CG_COMBAT_READY(player, { combatType, params, mode, isBackground }) {
    if (combatType === LADDER && params && arenasOf(player.world).tickets <= 0) return player.say('挑战次数不足');
    if (opensChapter(player, combatType) || skipsFight(player, combatType, params)) return;
    backgrounds.set(player, isBackground);
    // The next wave meets the same heroes.
    if (combatType === WAVES && !params) {
      return startFight(player, { combatType, ...runOf(player.world).lineUp }, isBackground);
    }
    player.send('GC_COMBAT_READY_OBJLIST', readyHeroes(player.world, combatType));
    conditions[combatType]?.(player);
    player.send('GC_COMBAT_READY', ready(player.world, combatType, params, mode));
  },

  CG_COMBAT_START(player, { combatType, positions, params }) {
    keep(player, combatType, positions, false);
    endDuel(player, combatType, params, player.world.fight.isWon);
    endChallenge(player.world, combatType, params, player.world.fight.isWon);
    if (combatType === BEASTS) strike(player, Number(params));
    if (player.world.fight.isWon) {
      winStage(player.world, combatType, params);
      winClanWar(player, combatType, params);
      winCampaign(player, combatType);
    }
    const heroes = lineUp(player, positions);
    if (combatType === WAVES) runOf(player.world).lineUp = heroes;
    startFight(player, { combatType, params, ...heroes }, backgrounds.get(player));
  },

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

  /** From a result it is the same fight again. */
  CG_COMBAT_VIDEO_REPEAT: (player) => startFight(player, { combatType: POINTS, ...fights.get(player), isReplay: true }),

  /** At the end of every team's fight. After a lost connection it may come again: the next team was lost with that. */
  CG_COMBAT_CLIENT_FINISH(player) {
    const fight = fights.get(player);
    const { at = 0, over } = begun.get(player) ?? {};
    const isRepeated = over !== player.connection && Date.now() - at < SHORTEST;
    if (fight && fight.team > 1 && isRepeated) playTeam(player, fight.team);
    else if (fight && fight.team < player.world.fight.teams) playTeam(player, fight.team + 1);
    else fights.delete(player);
  },
};

const fightOf = ({ world }: Player, combatType: number, more: Partial<Fight>): Fight => {
  return { combatType, team: 1, own: fightersOf(world, combatType), ...more };
};

/** Begins a fight of any kind, as the server does after a preparation, for a replay or by itself. */
export function startFight(player: Player, { combatType = 1, ...more }: Partial<Fight>, isBackground = 0) {
  const fight = fightOf(player, combatType, more);
  fights.set(player, fight);
  if (combatType === WAVES) beginWave(player);
  playTeam(player, 1, isBackground);
  if (combatType === RANKED)
    player.send('GC_KINGBATTLE_FIGHT_FINISH', kingDetails.GC_KINGBATTLE_FIGHT_FINISH!(player.world, {}));
  if (combatType === WAVES) endWave(player, fight.own);
  end(player, fight);
}

/** In the maze and in arenas the player may leave it to his heroes. */
function skipsFight(player: Player, combatType: number, params: string) {
  const { skips } = arenasOf(player.world);
  const isChosen = [MAZE, TEAMS].includes(combatType) ? params.endsWith('|1') : params !== '' && skips.has(combatType);
  if (!isChosen) return false;
  if ([MAZE, XUMI].includes(combatType) && player.world.fight.isWon) winStage(player.world, combatType, params);
  if (combatType === BEASTS) strike(player, Number(params));
  endDuel(player, combatType, params, player.world.fight.isWon);
  end(player, fightOf(player, combatType, { params }), AT_ONCE);
  return true;
}

function end(player: Player, fight: Fight, finishFlag = 0) {
  const { finishData } = finish(player.world, fight);
  player.send('GC_COMBAT_FINISH', { finishData, finishFlag });
  player.giveAll(finishData.items);
}

function playTeam(player: Player, team: number, isBackground = 0) {
  const fight = fights.get(player)!;
  fight.team = team;
  begun.set(player, { at: Date.now(), over: player.connection });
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
