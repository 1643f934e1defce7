import type { Given } from '../../../protocol/codec';
import type { FabaoDetail, FabaoInfo, FabaoLvInfo } from '../../../src/net/wire/records';
import type { Item } from './items';
import { perWorld } from './perWorld';
import type { World } from './World';

type Make = (row: [id: number, name: string, color: number, cnt: number, desc: string, more: Partial<Item>]) => Item;

export interface Treasure extends Given<FabaoInfo> {
  id: number;
  name: string;
  color: number;
  /** -1 until it is activated. */
  lv: number;
}

const FIRST_ID = 2201;
const LOWEST = 4;
const TOP = 10;

const words = [
  '青竹笛 铜雀灯 玄铁尺 白玉壶 流云扇 落星针 听风铃 寒铁锁',
  '炼魂幡 照妖镜 紫金铃 芭蕉扇 缚龙索 混元伞 聚宝盆 斩仙刀',
  '玲珑塔 捆仙绳 定海珠 乾坤圈 阴阳剑 风火轮 遁龙桩 五火扇',
  '九龙神火罩 太极图 东皇钟 翻天印 山河社稷图 诛仙剑 杏黄旗 打神鞭',
];
const kinds = words.flatMap((line, grade) => line.split(' ').map((name) => ({ name, color: LOWEST + grade })));
const jobOf = (index: number) => 1 + (index % 3);
const labelOf = (index: number) => [0, 0, 1, 0, 2, 0, 0, 0][index % 8];

/** Stand in for any treasure of their quality. */
const puppets: Record<number, number> = { 4: 5124, 5: 5125, 6: 5126, 7: 5127 };

/** What of it lies in the bag: the rarer, the less. */
export const makeTreasures = (make: Make) => [
  ...kinds.map(({ name, color }, index) => {
    const more = { mainType: 3, subType: jobOf(index), order: index + 1, faBaoBiaoQian: labelOf(index) };
    const count = Math.max(0, 3 * (8 - color) - (index % 8));
    return make([FIRST_ID + index, name, color, count, '法宝，佩戴后可助英雄一臂之力。', more]);
  }),
  ...Object.entries(puppets).map(([color, id]) =>
    make([id, '法宝傀儡', Number(color), 10 - Number(color), '法宝强化时可替代同品法宝。', { subType: 10 }]),
  ),
];

export const treasuresOf = perWorld((): Treasure[] => {
  const lvOf = (index: number) => (index % 8 < 5 ? [3, 2, 5, 0, 1][index % 8] : -1);
  const make = ({ name, color }: (typeof kinds)[number], index: number): Treasure => ({
    ...{ id: FIRST_ID + index, icon: FIRST_ID + index, biaoQian: labelOf(index), body: 0, bodyRate: 100 },
    ...{ name, color, lv: lvOf(index), order: index + 1, type: jobOf(index), effect: '' },
  });
  return kinds.map(make);
});

export const findTreasure = (world: World, id: unknown) =>
  treasuresOf(world).find((treasure) => treasure.id === id) ?? treasuresOf(world)[10];

const skills = [
  (share: number) => `普通攻击时有${20 + share}%的机会使敌方怒气减少三十点，并削弱其下回合的攻击`,
  (share: number) => `战斗开始时获得相当于气血${8 + share}%的护盾，护盾破碎时震退身前的敌人`,
  (share: number) => `施放绝技后为气血最少的队友恢复${6 + share}%气血，每回合一次`,
];

const levelsOf = ({ id, color }: Treasure) =>
  Array.from({ length: TOP + 1 }, (_, lv) => ({
    ...{ addJiFen: (color - 3) * (lv + 2), putOnMax: 1 + Math.floor(lv / 3), lv },
    skillDesc: skills[id % 3](2 * lv + color),
  }));

export function detailOf(treasure: Treasure): Given<FabaoDetail> {
  const putOnMax = levelsOf(treasure)[Math.max(0, treasure.lv)].putOnMax;
  return { faPaoBase: treasure, lvUpShow: levelsOf(treasure), putOnMax, putOnCnt: treasure.lv > 2 ? 1 : 0 };
}

export const levelOf = (treasure: Treasure) => levelsOf(treasure)[Math.max(0, treasure.lv)];

const some = (world: World, id: number, cnt: number): Item => ({ ...world.item(id)!, cnt });

/** What the next step takes: the treasure itself, and others of a quality. Nothing at the top. */
export function stepCosts(world: World, { id, lv, color }: Treasure) {
  const any = (needColor: number, cnt: number): Given<FabaoLvInfo> => ({ needColor, cnt });
  const isActive = lv >= 0 && lv < TOP;
  return {
    activeCost: lv < 0 ? some(world, id, 1) : null,
    lvCostBase: isActive ? some(world, id, 1 + Math.floor(lv / 3)) : null,
    lvCostExtra1: isActive && lv > 0 ? any(color, 1 + Math.floor(lv / 2)) : null,
    lvCostExtra2: isActive && lv > 2 ? any(Math.max(LOWEST, color - 1), 2) : null,
  };
}

const attrs = (value: number, count = 4) =>
  [101, 102, 103, 104].slice(0, count).map((key, index) => ({ key, value: value * [12, 3, 2, 2][index] }));

interface Growth {
  codex: number;
  points: number;
  /** The level of each group of treasures, by its id. */
  groups: Map<number, number>;
  stage: number;
  level: number;
  /** How many of each quality are refined for the next level. */
  refined: number[];
}

export const growthOf = perWorld((): Growth => {
  const groups = new Map<number, number>();
  return { codex: 6, points: 74, groups, stage: 2, level: 6, refined: [3, 1, 0, 0] };
});

export const codexNeed = 60;

const GROUP = 4;
const names = ['风月', '青冥', '伏魔', '镇岳', '混元', '乾坤', '太初', '鸿蒙'];

/** Four treasures that stand side by side wake each other. */
export const groupsOf = (world: World, color: unknown) =>
  names.flatMap((name, index) => {
    const faBaos = treasuresOf(world).slice(index * GROUP, index * GROUP + GROUP);
    if (faBaos[0].color !== color) return [];
    const id = index + 1;
    const lv = growthOf(world).groups.get(id) ?? -1;
    const values = {
      nowAttrs: lv < 0 ? [] : attrs(20 * (lv + 1), 1),
      nextAttrs: lv < TOP ? attrs(20 * (lv + 2), 1) : [],
    };
    return [{ id, name: `${name}共鸣`, lv, maxLv: TOP, ...values, faBaos, order: id }];
  });

const canRise = ({ lv, faBaos }: ReturnType<typeof groupsOf>[number]) =>
  lv < TOP && faBaos.every((treasure) => treasure.lv > lv);

const STAGES = 7;
export const needed = ({ stage, level }: Growth) => [4, 3, stage > 0 ? 2 : 0, stage > 1 && level > 4 ? 1 : 0];

const refineAttrs = (steps: number) => [557, 558, 559, 560].map((key) => ({ key, value: 15 * steps }));

function refinePage(world: World) {
  const growth = growthOf(world);
  const { stage, level, refined } = growth;
  const isFull = level === TOP || stage === 0;
  const isTop = isFull && stage === STAGES;
  const costItems = [some(world, 503, 2), some(world, puppets[5], 1)];
  return {
    ...{ jie: stage, lv: level, attr: refineAttrs(1 + 10 * stage + level), zhandouli: 12_600 * (stage + 1) },
    jieData: isFull && !isTop ? { costItems, attrAdd: refineAttrs(10) } : null,
    lvData: isFull ? null : { curCntList: refined, maxCntList: needed(growth), attrAdd: refineAttrs(1) },
  };
}

type Asked = { readonly [field: string]: unknown };
const colors = [4, 5, 6, 7];

/** What the screens of the treasures show now, by the answer that tells it. */
export const treasureDetails = {
  GC_FABAO_DETAIL_LIST: (world: World) => ({
    allFabaos: treasuresOf(world)
      .filter(({ lv }) => lv >= 0)
      .map(detailOf),
  }),
  GC_ITEM_FABAO_QUERY: (world: World, { id }: Asked) => ({ list: levelsOf(findTreasure(world, id)) }),
  GC_FABAO_LIST: (world: World) => ({
    list: treasuresOf(world).map((faPaoBase) => ({ faPaoBase, activeCost: some(world, faPaoBase.id, 1) })),
  }),
  GC_FABAO_MAIN(world: World) {
    const { codex: lv, points: now } = growthOf(world);
    const canPay = (treasure: Treasure) => {
      const { lvCostBase: cost } = stepCosts(world, treasure);
      return cost !== null && world.item(cost.id)!.cnt >= cost.cnt;
    };
    const isRed = (now >= codexNeed ? 2 : 0) + (colors.some((color) => groupsOf(world, color).some(canRise)) ? 4 : 0);
    const tuJian = { lv, now, need: codexNeed, attrs: attrs(10 * lv) };
    return {
      redList: treasuresOf(world)
        .filter(canPay)
        .map(({ id }) => id),
      tuJian,
      isRed,
    };
  },
  GC_FABAO_LV_QUERY(world: World, { id }: Asked) {
    const treasure = findTreasure(world, id);
    return { faBao: detailOf(treasure), ...stepCosts(world, treasure) };
  },
  GC_FABAO_LV_EXTRA: (world: World, { color }: Asked) => ({
    fulls: treasuresOf(world).flatMap((treasure) => (treasure.color === color && treasure.lv > 4 ? treasure.id : [])),
  }),
  GC_FABAO_TUJIAN_LV_QUERY: (world: World) => ({
    list: Array.from({ length: 40 }, (_, index) => ({ lv: index + 1, attrs: attrs(10 * (index + 1), 2) })),
    lv: growthOf(world).codex,
  }),
  GC_FABAO_TUJIAN_ALL: (world: World) => {
    const { codex } = growthOf(world);
    return { lv: codex, attrs: attrs(10 * codex), nextAttrs: refineAttrs(codex) };
  },
  GC_FABAO_GONGMING_QUERY: (world: World, { color }: Asked) => ({
    groups: groupsOf(world, color ?? LOWEST),
    redColors: colors.filter((quality) => groupsOf(world, quality).some(canRise)),
  }),
  GC_FABAO_GONGMING_VIEW: (world: World, { groupID }: Asked) => ({
    list: Array.from({ length: TOP + 1 }, (_, lv) => ({ lv, attrs: attrs(20 * (lv + 1), 1) })),
    lv: growthOf(world).groups.get(Number(groupID)) ?? -1,
  }),
  GC_FABAO_LIANXIN_QUERY: refinePage,
  GC_FABAO_LIANXIN_INPUT_QUERY(world: World, asked: Asked) {
    const color = Number(asked.color ?? LOWEST);
    const place = colors.indexOf(color);
    const faBaoIDList = treasuresOf(world).flatMap((treasure) => (treasure.color === color ? treasure.id : []));
    const counts = { curCnt: growthOf(world).refined[place], maxCnt: needed(growthOf(world))[place] };
    return { color, itemAttr: attrs(color), kuiLeiItemID: puppets[color], faBaoIDList, ...counts };
  },
  GC_FABAO_LIANXIN_PREVIEW_QUERY: (_: World, { jie }: Asked) => ({
    ...{
      jie: Number(jie ?? 1),
      jieMax: STAGES,
      attr: refineAttrs(10 * Number(jie ?? 1) + 10),
      nowKongCnt: Number(jie ?? 1),
    },
  }),
};
