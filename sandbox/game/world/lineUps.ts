import type { Given } from '../../../protocol/codec';
import type { Point } from '../../../src/engine/geometry';
import type { ServerFields } from '../../../src/net/wire/messages';
import type { CombatPosInfo, PetFightPos, PetIcon, ReadyHero } from '../../../src/net/wire/records';
import { battleGround } from '../../maps/map';
import type { Player } from '../Player';
import { SIZE } from './fight';
import type { Hero } from './heroes';
import { at } from './names';
import { AWAKE, petsOf, skillOf } from './pets';
import type { World } from './World';

type Message<Name extends keyof ServerFields> = Given<ServerFields[Name]>;
type Area = readonly [left: number, top: number, right: number, bottom: number];

/** Where heroes can stand before a fight, and on the page on which line-ups are kept. */
export const readyArea: Area = [224, battleGround.top + 30, 460, battleGround.bottom - 40];
const pageArea: Area = [95, 340, 310, 690];

const HELPER_STARS = 16;
const HELPER = 3;

/** A hero in a line-up. His place is told as parts of the area. */
interface Spot extends Point {
  uuid: string;
  team: number;
}

/** What a player keeps: line-ups by kind of fight, who helps, and the pets by place. */
export interface LineUps {
  spots: Map<number, Spot[]>;
  helpers: string[];
  pets: number[];
}

const kept = new WeakMap<World, LineUps>();

const start: readonly Point[] = [
  { x: 0.72, y: 0.14 },
  { x: 0.81, y: 0.53 },
  { x: 0.72, y: 0.93 },
  { x: 0.28, y: 0.33 },
  { x: 0.28, y: 0.74 },
];

export function lineUpsOf(world: World) {
  if (!kept.has(world)) {
    const first = start.map((place, index) => ({ ...place, uuid: world.heroes[index].heroUuid, team: 1 }));
    kept.set(world, { spots: new Map([[0, first]]), helpers: [], pets: [7611, 7614, 0, 0] });
  }
  return kept.get(world)!;
}

const spotsOf = (world: World, combatType: number) => {
  const { spots } = lineUpsOf(world);
  return spots.get(combatType) ?? spots.get(0)!;
};

/** Who fights for the player, as he has lined them up last. */
export const fightersOf = (world: World, combatType: number) =>
  spotsOf(world, combatType).flatMap(({ uuid }) => heroOf(world, uuid) ?? []);

/** What marks the heroes in the line-up of the campaign. */
export const markedHeroes = (world: World) => ({ list: fightersOf(world, 1).map(({ heroUuid }) => ({ heroUuid })) });

const within = ([left, top, right, bottom]: Area, { x, y }: Point) => ({
  x: Math.round(left + x * (right - left)),
  y: Math.round(top + y * (bottom - top)),
});

/** "kind,uuid,x,y|...", team by team with an "@" behind each. Nobody fights without a hero. */
export function keep(player: Player, combatType: number, positions: string, isPage: boolean) {
  const [left, top, right, bottom] = isPage ? pageArea : readyArea;
  const spots = positions.split('@').flatMap((team, index) =>
    team.split('|').flatMap((entry) => {
      const [, uuid, x, y] = entry.split(',');
      if (!uuid) return [];
      return [{ uuid, team: index + 1, x: (Number(x) - left) / (right - left), y: (Number(y) - top) / (bottom - top) }];
    }),
  );
  if (spots.length) lineUpsOf(player.world).spots.set(combatType, spots);
  player.send('GC_COMBATHERO_LIST', markedHeroes(player.world));
}

/** All heroes, those of the line-up with their places. */
export function readyHeroes(world: World, combatType: number, area = readyArea): Message<'GC_COMBAT_READY_OBJLIST'> {
  const spots = spotsOf(world, combatType);
  const { helpers } = lineUpsOf(world);
  return {
    list: world.heroes.map((heroSimple): Given<ReadyHero> => {
      const helper = helpers.indexOf(heroSimple.heroUuid);
      const spot = helper < 0 ? spots.find(({ uuid }) => uuid === heroSimple.heroUuid) : undefined;
      const place = spot ? within(area, spot) : { x: 0, y: 0 };
      const isSelect = helper >= 0 ? HELPER + helper : Number(spot !== undefined);
      return { isSelect, heroType: 1, teamIndex: spot?.team ?? 0, position: 0, ...place, ...SIZE, heroSimple };
    }),
  };
}

const heroOf = ({ heroes }: World, uuid: string) => heroes.find(({ heroUuid }) => heroUuid === uuid);

export const helpersOf = (world: World): Hero[] =>
  lineUpsOf(world).helpers.flatMap((uuid) => heroOf(world, uuid) ?? []);

/** The two places for those who help; both are open. */
export const backupOf = (world: World) =>
  [0, 1].map((place) => ({ isLock: 0, heroSimple: helpersOf(world)[place] ?? null }));

const LOCKED_FROM = 60;

export const petIcons = (world: World): Given<PetIcon>[] =>
  lineUpsOf(world).pets.map((petIcon, index) => ({ pos: index + 1, petIcon }));

const petPlaces = (world: World): Given<PetFightPos>[] =>
  lineUpsOf(world).pets.map((id, index) => {
    const pet = petsOf(world).find((one) => one.id === id) ?? null;
    return {
      pos: index + 1,
      pet,
      skill: pet && skillOf(pet, 1),
      needLv: index === 3 && world.me.lv! < LOCKED_FROM ? LOCKED_FROM : 0,
    };
  });

const tabs: Given<CombatPosInfo>[] = [
  { combatType: 1, name: '游历', icon: 1 },
  { combatType: 9, name: '论剑台', icon: 2 },
  { combatType: 33, name: '通天塔', icon: 3 },
  { combatType: 41, name: '云梦', icon: 4 },
  { combatType: 8, name: '门派首领', icon: 5 },
  { combatType: 15, name: '王者', icon: 6 },
];

const attrs = (first: number, count: number, step: number) =>
  Array.from({ length: count }, (_, index) => ({
    cond: first + index,
    value: step * (index + 1),
    isShow: index === count - 1 ? 2 : 1,
  }));

const lines = ['此战，便由我打头阵。', '诸位同心，其利断金！', '妖邪休走，吃我一剑！'];

/** What is told of line-ups, whoever asks. */
export const lineUpDetails = {
  GC_COMBAT_READY_OBJLIST: (world: World, { combatType }: { combatType?: unknown }) =>
    readyHeroes(world, Number(combatType) || 1, pageArea),
  GC_COMBAT_POS_QUERY: (world: World, { combatType }: { combatType?: unknown }): Message<'GC_COMBAT_POS_QUERY'> => ({
    positions: tabs,
    combatType: Number(combatType) || 1,
    pets: petIcons(world),
    isPetRed: 0,
    isBackupRed: 0,
    backup: backupOf(world),
  }),
  GC_COMBAT_PET_QUERY: (world: World) => ({ list: petPlaces(world) }),
  GC_COMBAT_PET_LIST: (world: World) => {
    const awake = petsOf(world).filter(({ status }) => status & AWAKE);
    return { list: awake.map((petBase) => ({ petBase, skill: skillOf(petBase, 1) })) };
  },
  GC_COMBAT_BACKUP_BASE: () => ({ cond: [1, 7].map((openDay) => ({ isOpen: 1, openDay, lv: 10 * openDay })) }),
  GC_COMBAT_BACKUP_LIST: (world: World) => {
    const strong = readyHeroes(world, 0).list!.filter(({ heroSimple }) => heroSimple!.star! >= HELPER_STARS);
    return { objList: strong };
  },
  GC_COMBAT_BACKUP_ATTR: () => ({ starAttrs: attrs(16, 10, 125), shenmoAttrs: attrs(1, 8, 60) }),
  GC_TALK_QUERY: (_: World, { op, id }: { op?: unknown; id?: unknown }) => ({
    talk: {
      op: Number(op),
      id: Number(id),
      id2: 0,
      side2: 0,
      content1: at(lines, Number(id)),
      content2: '',
      content3: '',
      flag: 1,
    },
  }),
};
