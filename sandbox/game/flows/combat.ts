import type { Given } from '../../../protocol/codec';
import type { CombatFinishInfo, PetIcon, SceneInfo } from '../../../src/net/wire/records';
import { battleGround } from '../../maps/map';
import type { Flow, Player } from '../Player';
import { makeUnits, places, recordFight } from '../world/fight';
import { buffConfig, skillConfig } from '../world/fightLooks';
import type { Hero } from '../world/heroes';
import { at } from '../world/names';

const BATTLE = 2;
const WAVES = 58;
const LAST_WAVE = 3;
const BOSSES = [8, 25, 26, 44, 60];
const BOSS_ID = 11;

/** The fight that each player is in. */
const fights = new WeakMap<Player, { combatType: number; team: number; own: Hero[] }>();

const { middle, top, bottom } = battleGround;
const area = [180, top, 900, bottom];

export const flow: Flow = {
  CG_COMBAT_READY(player, { combatType, params, mode }) {
    const { heroes, fight } = player.world;
    const ready = (hero: Hero, index: number, isPlaced: boolean) => ({
      ...{ isSelect: isPlaced ? 1 : 0, heroType: 1, teamIndex: 1, position: 0 },
      ...{ ...at(places, index), width: 90, height: 128, bodyRate: 100, heroSimple: hero },
    });
    player.send('GC_COMBAT_READY_OBJLIST', { list: heroes.map((hero, index) => ready(hero, index, index < 5)) });
    const enemys = foes(player, 1)
      .slice(0, 5)
      .map((hero, index) => ({
        ...ready(hero, index, false),
        x: battleGround.width - places[index].x,
      }));
    const modeCnt = mode === 0 ? fight.teams : 1;
    player.send('GC_COMBAT_READY', {
      info: {
        ...{ combatType, params, enemys, objPet: pets(4), enemysPet: pets(3), isPetRed: 0, isBackupRed: 0, backup: [] },
        ...{ x: middle.x - 120, y: middle.y, y1: middle.y, area1: [200, top + 30, 460, bottom - 40] },
        ...{ maxNums: Array.from({ length: modeCnt }, () => 5), mode: modeCnt > 1 ? 1 : 0, modeCnt, readyType: mode },
      },
      scene: scene(combatType),
    });
  },

  CG_COMBAT_START: (player, { combatType, positions }) => startFight(player, combatType, lineUp(player, positions)),

  CG_COMBAT_SPEED(player, { showSpeed }) {
    player.world.fight.speed = showSpeed;
  },

  /** At the end of every team's fight. */
  CG_COMBAT_CLIENT_FINISH(player) {
    const fight = fights.get(player);
    if (fight && fight.team < player.world.fight.teams) playTeam(player, fight.team + 1);
    else fights.delete(player);
  },

  CG_COMBAT_SKILL_QUERY: (player, { skillIDs }) =>
    player.send('GC_COMBAT_SKILL_QUERY', { skills: skillIDs.map(skillConfig) }),

  /** The answer starts the fight: it comes once, however many questions there were. */
  CG_COMBAT_BUFF_QUERY(player, { buffIDs, last }) {
    const asked = player.world.fight.buffs;
    asked.push(...buffIDs);
    if (last) player.send('GC_COMBAT_BUFF_QUERY', { buffs: asked.splice(0).map(buffConfig) });
  },
};

/** Begins a fight of any kind, as the server does after a preparation, for a replay or by itself. */
export function startFight(
  player: Player,
  combatType: number,
  own = player.world.heroes.slice(0, 5),
  isBackground = 0,
) {
  const { fight, roles, heroes } = player.world;
  fights.set(player, { combatType, team: 1, own });
  if (combatType === WAVES) sendWave(player);
  playTeam(player, 1, isBackground);
  const teams = Array.from({ length: fight.teams }, (_, index) => ({
    teamIndex: index + 1,
    isWin: fight.isWon ? 1 : 0,
    objList: [...own, ...foes(player, index + 1).slice(0, 5)].map((heroSimple, place) => ({
      ...{ side: place < own.length ? 1 : 2, heroSimple },
      ...{ hurt: 90_000 - 8000 * place, beHurt: 30_000 + 5000 * place, hp: 20_000 },
    })),
    petList: [],
    backupList: [],
  }));
  const finishData: Given<CombatFinishInfo> = {
    ...{ combatType, result: fight.isWon ? 1 : 0, showType: fight.showType, teamList: teams, title: '' },
    ...{ mode: fight.teams > 1 ? 1 : 0, modeCnt: fight.teams, retPanelID: 0, endParam: '', videoUuid: 'v1' },
    ...{ items: [101, 102, 501].map((id) => ({ ...player.world.item(id), cnt: 100 })), starConds: [] },
    ...{ atkRoleBases: [roles[0]], defRoleBases: [roles[1]], battleJulings: [], xmWar: null },
  };
  player.send('GC_COMBAT_FINISH', { finishData, finishFlag: 0 });
  if (combatType === WAVES) endWave(player, heroes);
}

function playTeam(player: Player, team: number, isBackground = 0) {
  const fight = fights.get(player)!;
  fight.team = team;
  const objList = makeUnits(fight.own, foes(player, team));
  player.send('GC_COMBAT_FRAME', { frames: recordFight(objList, player.world.fight.isWon) });
  player.send('GC_COMBAT_START', {
    ...{ combatType: fight.combatType, objList, area, teamIndex: team, maxTime: 90, isBackground },
    ...{ bossObjID: BOSSES.includes(fight.combatType) ? BOSS_ID : 0, bossHpCnt: 3, speed: player.world.fight.speed },
    ...{ isQuick: 2, quickCond: null, combatTip: '', objPet: pets(4), enemysPet: pets(3) },
    ...{ scene: team === 1 ? scene(fight.combatType) : null, x: middle.x, y: middle.y, y1: middle.y },
    startEffect: team === 1 ? 500201 : 0,
  });
}

/** Every team meets others. */
function foes({ world: { heroes } }: Player, team: number) {
  return Array.from({ length: 6 }, (_, index) => at(heroes, 2 + 5 * team + index));
}

const pets = (count: number): Given<PetIcon>[] =>
  Array.from({ length: count }, (_, index) => ({ pos: index + 1, petIcon: index < 3 ? 7611 + index : 0 }));

const scene = (combatType: number): Given<SceneInfo> => ({
  ...{ sceneID: 2, sceneType: BATTLE, id: 101 + (combatType % 6), sceneName: '古战场' },
  ...{ music: [], lastSceneType: 1, jumpInfo: null },
});

/** The heroes of the first team and where the player has put them: "kind,uuid,x,y|...@". */
function lineUp({ world: { heroes } }: Player, positions: string) {
  const placed = positions
    .split('@')[0]
    .split('|')
    .flatMap((entry) => {
      const [, uuid, x, y] = entry.split(',');
      const hero = heroes.find(({ heroUuid }) => heroUuid === uuid);
      return hero ? [{ ...hero, x: Number(x), y: Number(y) }] : [];
    });
  return placed.length ? placed : heroes.slice(0, 5);
}

// Waves

function sendWave(player: Player) {
  const { fight } = player.world;
  fight.wave = (fight.wave % LAST_WAVE) + 1;
  const waves = { qingshiCnt: fight.wave, waveCnt: LAST_WAVE, leftWaves: LAST_WAVE - fight.wave, rewardIndex: 1 };
  player.send('GC_QINGSHI_START', waves);
}

function endWave(player: Player, heros: Hero[]) {
  const { wave } = player.world.fight;
  if (wave === LAST_WAVE) player.send('GC_QINGSHI_FINISH', { waves: wave, waveCnt: LAST_WAVE, lv: 1 });
  else player.send('GC_QINGSHI_BUFFER_SELECT_LIST', { objID: 1, curCnt: wave, qstate: wave, heros: heros.slice(0, 5) });
}
