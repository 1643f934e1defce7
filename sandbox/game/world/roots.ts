import type { Given } from '../../../protocol/codec';
import { ItemConst } from '../../../src/net/ItemConst';
import type { LinggenGongmingInfo, LinggenInfo, LinggenPeidaiInfo } from '../../../src/net/wire/records';
import type { Item } from './items';
import { perWorld } from './perWorld';
import type { World } from './World';

type Make = (row: [id: number, name: string, color: number, cnt: number, desc: string, more?: Partial<Item>]) => Item;

export interface Root {
  id: number;
  name: string;
  color: number;
  /** -1 until it is the player's. */
  star: number;
  /** The places of the line-up that it reaches. */
  places: number[];
}

/** All that the player does with his roots. */
interface Garden {
  roots: Root[];
  /** The levels of the resonances. */
  bonds: number[];
  stage: number;
  lit: boolean[];
  worn: number[];
  /** The uuids of the heroes on the eight places. */
  heroes: string[];
}

/** The client asks what the fragments make. */
const DETAIL = 1 << ItemConst.ITEM_OP_DETAIL;
const FIRST_ID = 7801;
const [OIL, SEED] = [7811, 7812];
const TOP = { star: 10, bond: 5, stage: 6 };
const neededStages = [1, 1, 2, 3, 4, 6];

const kinds: [name: string, color: number, star: number, pieces: number, places: number[]][] = [
  ['明眸莲根', 7, 3, 120, [1, 2]],
  ['聆音竹根', 6, 1, 18, [3, 4, 7]],
  ['闻香梅根', 6, 0, 64, [5, 6]],
  ['辨味兰根', 5, 2, 9, [1, 4, 8]],
  ['不坏松根', 7, -1, 55, [2, 5]],
  ['澄心菩提', 7, -1, 21, [3, 6, 7, 8]],
];
const lamps = ['眼识莲灯', '耳识莲灯', '鼻识莲灯', '舌识莲灯', '身识莲灯', '意识莲灯'];
const bonds: [name: string, members: number[]][] = [
  ['耳聪目明', [0, 1, 2, 3]],
  ['根深蒂固', [0, 2, 3, 4]],
  ['六根清净', [1, 3, 4, 5]],
];
const effects = [
  '战斗开始时获得相当于气血一成五的护盾，持续三回合。',
  '释放神通后恢复三十点怒气，每两回合一次。',
  '受到致命伤害时抵挡此次伤害，并恢复两成气血，每场战斗一次。',
  '攻击无视敌方两成物防，并有三成机会使其流血。',
];

/** Their fragments, and what lamps and stages take. */
export const makeRootPieces = (make: Make) => [
  ...kinds.map(([name, color, , count], index) =>
    make([FIRST_ID + index, `${name}残片`, color, count, `集齐后可激活灵根${name}。`, { subType: 13, opflag: DETAIL }]),
  ),
  make([OIL, '菩提灯油', 5, 86, '点燃莲花灯所需的灯油。']),
  make([SEED, '净莲子', 6, 64, '灵根进阶时种下的莲子。']),
];

export const gardenOf = perWorld((world): Garden => {
  const roots = kinds.map(([name, color, star, , places], index) => ({
    ...{ id: FIRST_ID + index, name, color, star, places },
  }));
  const heroes = world.heroes.slice(0, 8).map(({ heroUuid }) => heroUuid);
  heroes[3] = '';
  const worn = [FIRST_ID, FIRST_ID + 1, 0, 0, 0, 0];
  return {
    roots,
    bonds: [0, -1, -1],
    stage: 2,
    lit: [true, true, false, true, false, false],
    worn,
    heroes,
  };
});

export const findRoot = (world: World, id: unknown) => {
  const { roots } = gardenOf(world);
  return roots.find((root) => root.id === id) ?? roots[0];
};

const some = (world: World, id: number, cnt: number): Item => ({ ...world.item(id)!, cnt });
const owned = (world: World, id: number) => world.item(id)?.cnt ?? 0;

/** What the next step of each kind costs; nothing after the last one. */
export const rootPrices = {
  star: (world: World, { id, star }: Root) => (star < TOP.star ? [some(world, id, 10 * (star + 2))] : []),
  lamps: (world: World, count: number) => [some(world, OIL, 10 * count)],
  stage: (world: World) => [some(world, SEED, 8 * gardenOf(world).stage)],
};

export const rootAttrs = (stars: number) =>
  [360, 44, 21.5, 19.25].map((value, index) => ({ key: 101 + index, value: value * (stars + 1) }));

const sum = (attrs: { key: number; value: number }[], rate: number) =>
  attrs.map(({ key, value }) => ({ key, value: value * rate }));

/** What all roots give at a stage. */
export const stageAttrs = (world: World, stage: number) => {
  const stars = gardenOf(world).roots.reduce((total, { star }) => total + star + 1, 0);
  return rootAttrs(stars).map(({ key, value }) => ({ key, value: Math.round(value * (1 + 0.05 * (stage - 1))) }));
};

export function infoOf(world: World, root: Root): Given<LinggenInfo> {
  const { id, name, color, star } = root;
  const [price] = rootPrices.star(world, root);
  const canPay = price !== undefined && owned(world, id) >= price.cnt;
  const pieces = { curSuipian: owned(world, id), maxSuipian: price?.cnt ?? 0, item: some(world, id, 1) };
  const state = canPay ? (star < 0 ? 1 : 2) : 0;
  return { lingGenID: id, name, icon: id, color, order: FIRST_ID + 99 - id, star, state, ...pieces };
}

export const rootSkill = ({ id, name }: Root, isFirst: boolean, lv = 1) => {
  const seed = id + (isFirst ? 0 : 2);
  const known = {
    id: 10 * seed + lv,
    icon: 3001 + (seed % 12),
    name: `${name.slice(0, 2)}${isFirst ? '真意' : '护持'}`,
  };
  return { ...known, lv, type: 0, desc: effects[(seed + lv) % 4], need: 0, needLv: 0 };
};

const tierStars = [0, 2, 4, 6, 8, 10];

export const bondOf = (world: World, index: number): Given<LinggenGongmingInfo> => {
  const { roots, bonds: levels } = gardenOf(world);
  const [name, members] = bonds[index];
  const lv = levels[index];
  const list = members.map((member) => infoOf(world, roots[member]));
  return { id: index + 1, name, lv, maxLv: TOP.bond, nowAttrs: bondAttrs(lv), nextAttrs: [], list, order: index + 1 };
};

const bondAttrs = (lv: number) => sum(rootAttrs(0).slice(0, 2), 2 * (lv + 1));

/** The heroes of the line-up, and the skills that reach them: first those of worn roots. */
export function placesOf(world: World): Given<LinggenPeidaiInfo>[] {
  const { roots, worn, heroes } = gardenOf(world);
  const isWorn = ({ id }: Root) => Number(worn.includes(id));
  return heroes.map((uuid, index) => {
    const near = roots.filter(({ star, places }) => star >= 0 && places.includes(index + 1));
    near.sort((a, b) => isWorn(b) - isWorn(a));
    const hero = world.heroes.find(({ heroUuid }) => heroUuid === uuid) ?? null;
    const skillList = near.map((root) => rootSkill(root, index < 6));
    return { indexHero: index + 1, hero, skillList, lingGenIDList: near.map(({ id }) => id) };
  });
}

const slotsOf = (world: World) =>
  gardenOf(world).worn.map((id) => (id ? infoOf(world, findRoot(world, id)) : { lingGenID: 0, item: null }));

type Asked = { readonly [field: string]: unknown };

/** What the screens of the roots show now, by the answer that tells it. */
export const rootDetails = {
  GC_LINGGEN_LIST: (world: World) => ({ list: gardenOf(world).roots.map((root) => infoOf(world, root)) }),
  GC_LINGGEN_DETAIL_QUERY(world: World, { lingGenID }: Asked) {
    const root = findRoot(world, lingGenID);
    const [costItem = null] = rootPrices.star(world, root);
    const attrs = { curAttrs: rootAttrs(root.star), nextAttrs: costItem ? rootAttrs(root.star + 1) : [] };
    const skills = { skill1: rootSkill(root, true), skill2: rootSkill(root, false) };
    return {
      lingGenID: root.id,
      lingGenItem: infoOf(world, root),
      ...attrs,
      ...skills,
      posList: root.places,
      costItem,
    };
  },
  GC_LINGGEN_SKILL_QUERY(world: World, { lingGenID, kind }: Asked) {
    const root = findRoot(world, lingGenID);
    const list = tierStars.map((_, index) => rootSkill(root, kind === 1, index + 1));
    const told = { lingGenID: root.id, isFightSkill: Number(kind), star: root.star, posList: root.places };
    return { ...told, list, skillListStar: tierStars };
  },
  GC_LINGGEN_VIEW_QUERY(world: World, { lingGenID, star }: Asked) {
    const root = { ...findRoot(world, lingGenID), star: Number(star ?? 0) };
    const skills = { skill1: rootSkill(root, true), skill2: rootSkill(root, false) };
    return { lingGenItem: { ...infoOf(world, root), star: root.star }, ...skills, posList: root.places };
  },
  GC_LINGGEN_GONGMING_QUERY: (world: World) => ({ list: bonds.map((_, index) => bondOf(world, index)) }),
  GC_LINGGEN_GONGMING_VIEW: (world: World, { id }: Asked) => ({
    list: Array.from({ length: TOP.bond + 1 }, (_, lv) => ({ lv, attrs: bondAttrs(lv) })),
    lv: gardenOf(world).bonds[Number(id) - 1] ?? -1,
  }),
  GC_LINGGEN_LINGSHI_QUERY(world: World) {
    const { stage, lit } = gardenOf(world);
    const list = lamps.map((name, index) => {
      const attr = { key: 101 + (index % 4), value: 12.1 * stage * (index + 3) };
      return { id: index + 1, name, icon: index + 1, isActive: Number(lit[index]), attr };
    });
    const costs = { costActive: rootPrices.lamps(world, 1)[0], costJinJie: rootPrices.stage(world)[0] };
    const next = stage < TOP.stage ? stageAttrs(world, stage + 1) : stageAttrs(world, stage);
    return { list, lv: stage, maxLv: TOP.stage, ...costs, leftAttrs: stageAttrs(world, stage), rightAttrs: next };
  },
  GC_LINGGEN_LINGSHI_JINJIE_PREVIEW: (world: World) => ({ lv: gardenOf(world).stage, maxLv: TOP.stage, rate: 500 }),
  GC_LINGGEN_PEIDAI_QUERY: (world: World) => ({
    heroPosList: placesOf(world),
    peiDaiList: slotsOf(world),
    needJie: neededStages,
    nowJie: gardenOf(world).stage,
  }),
  GC_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY(world: World, { slot, indexPeiDai }: Asked) {
    const own = gardenOf(world).roots.filter(({ star }) => star >= 0);
    const activeList = own.map((root) => ({
      ...{ lingGenItem: infoOf(world, root), skill1: rootSkill(root, true), posList: root.places },
    }));
    const told = { needJie: neededStages, nowJie: gardenOf(world).stage };
    return { indexPeiDai: Number(slot ?? indexPeiDai ?? 1), peiDaiList: slotsOf(world), activeList, ...told };
  },
};
