import { GOLD, type Item } from './items';
import type { World } from './World';

export const EQUIPMENT = 2;
const STONE = 203;
const HIGHEST = 20;
/** So many levels of all places make a stage of their master. */
const LEVELS_OF_STAGE = 5;

const PLACES = Array.from({ length: 12 }, (_, index) => index + 1);

/** How far the places are strengthened, by account. */
const strengths = new WeakMap<World, number[]>();

export function levelsOf(world: World) {
  if (!strengths.has(world))
    strengths.set(
      world,
      PLACES.map((place) => 3 + (place % 2)),
    );
  return strengths.get(world)!;
}

export const wornAt = ({ equipment }: World, place: number) => equipment.find(({ subType }) => subType === place);

/** The bag holds something finer than what the player wears there. */
function hasFiner(world: World, place: number) {
  const worn = Number(wornAt(world, place)?.color ?? 0);
  const pieces = [...world.items.values()].filter(
    ({ mainType, subType }) => mainType === EQUIPMENT && subType === place,
  );
  return pieces.some(({ cnt, color }) => cnt > 0 && Number(color) > worn);
}

export const masterStage = (world: World) => Math.floor(Math.min(...levelsOf(world)) / LEVELS_OF_STAGE);

const attrs = (level: number) => [101, 102, 103].map((key, index) => ({ key, value: [120, 18, 9][index] * level }));

function strengthAt(world: World, place: number) {
  const level = levelsOf(world)[place - 1];
  const isLast = level >= HIGHEST;
  return {
    pos: place,
    nowLV: level,
    equip: wornAt(world, place) ?? null,
    leftAttrs: attrs(level),
    rightAttrs: isLast ? [] : attrs(level + 1),
    cost: isLast ? [] : costOf(world, level),
  };
}

export const costOf = (world: World, level: number): Item[] => [
  { ...world.item(GOLD)!, cnt: 2000 * (level + 1) },
  { ...world.item(STONE)!, cnt: level + 1 },
];

/** A stage of a master and the next one. */
export const stageData = (stage: number) => ({
  leftLv: stage,
  rightLv: stage + 1,
  leftAttrs: attrs(6 * stage),
  rightAttrs: attrs(6 * stage + 6),
});

/** What the forge shows now, by the answer that tells it. */
export const forgeDetails = {
  GC_JINGDUAN_REDS: (world: World) => ({ redBits: Number(PLACES.some((place) => hasFiner(world, place))) }),
  GC_STOVE_OPEN_LIST: () => ({ list: [{ sysID: 10074, state: 1 }] }),
  GC_ZHUZHAN_EQUIP: (world: World) => ({
    putons: PLACES.map((pos) => ({ pos, equip: wornAt(world, pos) ?? null })),
    colorMaster: 1,
  }),
  GC_STOVE_JINGDUAN_UP_QUERY: (world: World) => ({
    masterLv: masterStage(world),
    list: PLACES.map((place) => strengthAt(world, place)),
    materials: [{ id: GOLD }, { id: STONE }],
  }),
  GC_ZHUZHAN_EQUIP_MASTE_QUERY: ({ equipment }: World) => ({
    pinzhiNowLv: 1,
    pinzhiNeedColor: 5,
    pinzhiNeedGrade: 0,
    pinzhiNeedCnt: 12,
    pinzhiNowCnt: equipment.filter(({ color }) => Number(color) >= 5).length,
    pinzhiData: stageData(1),
  }),
  GC_STOVE_JINGDUAN_BIG_QUERY(world: World) {
    const stage = masterStage(world);
    return { nowLv: stage, needLv: LEVELS_OF_STAGE * (stage + 1), upData: stageData(stage) };
  },
};
