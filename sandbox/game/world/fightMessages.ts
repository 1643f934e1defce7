import type { Given } from '../../../protocol/codec';
import type { Point } from '../../../src/engine/geometry';
import type { ServerFields } from '../../../src/net/wire/messages';
import type { PetIcon, SceneInfo } from '../../../src/net/wire/records';
import { battleGround } from '../../maps/map';
import { makeUnits, places, SIZE } from './fight';
import { resultOf } from './fightResults';
import type { Hero } from './heroes';
import { LOOT } from './items';
import { backupOf, petIcons, readyArea } from './lineUps';
import { at } from './names';
import { foundFor } from './roster';
import type { World } from './World';

/** What is being fought. */
export interface Fight {
  combatType: number;
  /** From 1. */
  team: number;
  own: Hero[];
  /** Where the player has put his heroes. */
  spots?: Point[];
  /** What he has asked for it with: often whom he meets. */
  params?: string;
  /** It brings nothing. */
  isReplay?: boolean;
}

type Message<Name extends keyof ServerFields> = Given<ServerFields[Name]>;

/** Kinds of fight with one great enemy, who is the first of his side. */
const BOSSES = [8, 25, 26, 44, 60];
const BOSS_ID = 11;

const SKIP_ALWAYS = 2;
const OPENING = 500201;
const BATTLE_SCENE = 2;
/** Where the way back from a fight leads. */
const ARENAS = 1101;
const MAPS = 6;

const { width, middle, top, bottom } = battleGround;

/** Every team meets others; the sixth is a helper. */
export const foes = ({ heroes }: World, team: number) =>
  Array.from({ length: 6 }, (_, index) => at(heroes, 2 + 5 * team + index));

const pets = (count: number): Given<PetIcon>[] =>
  Array.from({ length: count }, (_, index) => ({ pos: index + 1, petIcon: index < 3 ? 7611 + index : 0 }));

const scene = (combatType: number): Given<SceneInfo> => ({
  sceneID: 2,
  sceneType: BATTLE_SCENE,
  id: 101 + (combatType % MAPS),
  sceneName: '古战场',
  music: [],
  lastSceneType: 1,
  jumpInfo: null,
});

/** With `mode` 1 the player only saves his line-up. */
export function ready(world: World, combatType: number, params: string, mode: number): Message<'GC_COMBAT_READY'> {
  const teams = mode === 0 ? world.fight.teams : 1;
  const enemys = Array.from({ length: teams }, (_, team) =>
    foes(world, team + 1)
      .slice(0, 5)
      .map((heroSimple, index) => {
        const { x, y } = places[index];
        return { heroSimple, heroType: 1, isSelect: 1, teamIndex: team + 1, position: 0, ...SIZE, x: width - x, y };
      }),
  ).flat();
  return {
    info: {
      combatType,
      params,
      readyType: mode,
      enemys,
      maxNums: Array.from({ length: teams }, () => places.length),
      mode: teams > 1 ? 1 : 0,
      modeCnt: teams,
      objPet: petIcons(world),
      enemysPet: pets(3),
      isPetRed: 0,
      isBackupRed: 0,
      backup: backupOf(world),
      x: middle.x - 10,
      // The list takes the lower part of the screen.
      y: middle.y + 205,
      y1: middle.y,
      area1: [...readyArea],
    },
    scene: scene(combatType),
  };
}

export function start(world: World, { combatType, own, spots, team }: Fight) {
  return {
    combatType,
    objList: makeUnits(own, foes(world, team), spots),
    maxTime: 90,
    area: [180, top, 900, bottom],
    bossObjID: BOSSES.includes(combatType) ? BOSS_ID : 0,
    bossHpCnt: 3,
    speed: world.fight.speed,
    teamIndex: team,
    isQuick: SKIP_ALWAYS,
    quickCond: null,
    combatTip: '',
    objPet: pets(4),
    enemysPet: pets(3),
    scene: team === 1 ? scene(combatType) : null,
    x: middle.x,
    y: middle.y,
    y1: middle.y,
    startEffect: team === 1 ? OPENING : 0,
  } satisfies Message<'GC_COMBAT_START'>;
}

const [RANKED, DRAGONS] = [15, 32];

function opponents(world: World, { combatType, params = '' }: Fight) {
  const { fight, roles } = world;
  const found = [RANKED, DRAGONS].includes(combatType) ? foundFor(world, combatType) : undefined;
  const met = found ?? roles.find(({ uuid }) => uuid === params.split('|')[0]);
  return Array.from({ length: fight.teams }, (_, team) => met ?? roles[1 + team]);
}

/** The result of all teams. */
export function finish(world: World, played: Fight) {
  const { fight, me } = world;
  const { combatType, own } = played;
  const isWin = fight.isWon ? 1 : 0;
  const statistics = (heroes: Hero[], side: number) =>
    heroes.map((hero, place) => ({
      side,
      heroSimple: { ...hero, hpMax: 100, hp: Math.max(0, isWin * (100 - 30 * place)) },
      hurt: 90_000 - 8000 * place,
      beHurt: 30_000 + 5000 * place,
      hp: 20_000,
    }));
  const finishData = {
    combatType,
    result: isWin,
    showType: 8,
    items: isWin && !played.isReplay ? LOOT : [],
    teamList: Array.from({ length: fight.teams }, (_, index) => ({
      teamIndex: index + 1,
      isWin,
      objList: [...statistics(own, 1), ...statistics(foes(world, index + 1).slice(0, 5), 2)],
      petList: [{ side: 1, hurt: 12_000, beHurt: 0, hp: 8000 }],
      backupList: statistics(foes(world, index + 2).slice(0, 1), 1),
    })),
    mode: fight.teams > 1 ? 1 : 0,
    modeCnt: fight.teams,
    title: '',
    endParam: '',
    videoUuid: 'v1',
    retPanelID: ARENAS,
    starConds: [],
    atkRoleBases: Array.from({ length: fight.teams }, () => me),
    defRoleBases: opponents(world, played),
    battleJulings: [],
    xmWar: null,
    ...resultOf(world, combatType),
  };
  return { finishData, finishFlag: 0 } satisfies Message<'GC_COMBAT_FINISH'>;
}
