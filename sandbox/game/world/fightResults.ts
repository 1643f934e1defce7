import type { Given } from '../../../protocol/codec';
import type { CombatFinishInfo } from '../../../src/net/wire/records';
import { lastPoints } from './arenas';
import { progressOf, starConds } from './dungeons';
import { streakOf } from './heroWar';
import { stageFought } from './journey';
import type { World } from './World';

type Result = Omit<Given<CombatFinishInfo>, 'items'>;

const damage = (title: string, ...fields: (string | number)[]): Result => ({
  showType: 3,
  title,
  endParam: fields.join('|'),
});

const floors = (name: string, floor: number, retPanelID: number, more = 0): Result => ({
  showType: 9,
  endParam: `${name}|1|${floor}|1|${floor + 1}|${more}`,
  retPanelID,
});

/** The stage that was fought: the last one cleared or, after a defeat, the one after that. */
const fought = (cleared: number, isWon: boolean) => (isWon ? cleared : cleared + 1);

const campTowers = Object.fromEntries(
  ['太清仙境', '元始魔境', '通天凡境', '一气圣境'].map((name, index) => [
    65 + index,
    (isWon: boolean, world: World) => floors(name, fought(progressOf(world).campTowers[index], isWon), 2247),
  ]),
);

/** Points of both sides, and how they have changed. */
const points = (isWon: boolean) => (isWon ? ['1520|18', '1498|-15'] : ['1490|-12', '1530|14']);

/** What is gathered faster from now on. */
const gathered = (world: World) =>
  [101, 202, 203].map((id) => ({ itemData: { ...world.item(id), cnt: 120 }, newCnt: 12 }));

/** What fights of a kind tell at their end; those of other kinds end with rewards alone. */
const byKind: Record<number, (isWon: boolean, world: World) => Result> = {
  1(isWon, world) {
    const { title, next } = stageFought(world, isWon);
    const { lv } = world.me;
    return {
      ...{ showType: 1, title, endParam: `${next}|${lv - 1}|800|1000|${lv}|300|1200`, retPanelID: 1036 },
      battleJulings: isWon ? gathered(world) : [],
    };
  },
  ...campTowers,
  2: (isWon, world) => ({
    showType: 2,
    title: '九天星宫',
    endParam: `${progressOf(world).heavens.length}|${progressOf(world).heavens.at(-1) ? 0 : 1}`,
    retPanelID: 1002,
    starConds: starConds((index) => isWon && index < 2),
  }),
  7(isWon, world) {
    const { chapters, lastChapter } = progressOf(world);
    const hasNext = isWon && chapters[lastChapter - 1] < 6 ? 1 : 0;
    return { showType: 5, title: '历练副本', endParam: `${lastChapter}|${hasNext}`, retPanelID: 1010 };
  },
  5: () => ({ retPanelID: 2204 }),
  8: () => ({ ...damage('门派试炼', 8_640_000, 9_120_000), retPanelID: 1012 }),
  9: (isWon, world) => ({
    ...{ showType: 4, title: '竞技场' },
    endParam: (lastPoints(world) ?? points(isWon)).join('|'),
  }),
  6: () => ({ showType: 6, title: '切磋' }),
  15: (isWon) => ({
    ...{ showType: 4, title: '王者之战', retPanelID: 1021 },
    endParam: `${points(isWon).join('|')}|3|王者三阶|王者二阶|0|${isWon ? 4 : 3}`,
  }),
  25: () => ({ showType: 11, title: '逐鹿之战', endParam: '8640000|九婴' }),
  32: (isWon, world) => ({ showType: 10, title: '龙蛇之争', endParam: streakOf(world, isWon), retPanelID: 2213 }),
  33: (isWon, world) => {
    const { tower } = progressOf(world);
    return floors('浮屠塔', fought(tower, isWon), 1057, 10 - (tower % 10));
  },
  29: () => floors('仙家塔', 36, 1101),
  35: () => ({ retPanelID: 2219 }),
  41: (isWon) => ({ showType: 7, title: '天梯', endParam: isWon ? '5|3|3|5' : '5|3|5|3' }),
  44: () => ({ ...damage('镇妖', 8_640_000, 91_200_000), retPanelID: 2201 }),
  52: () => ({ retPanelID: 1085 }),
  54: () => ({ showType: 5, title: '神座挑战', endParam: '716003|101|1200|102|640' }),
  56(isWon) {
    const [own, other] = points(isWon);
    return { showType: 12, title: '战队赛', endParam: `0|云中鹤|${own}|0|听雨楼主|${other}` };
  },
  58: () => ({ showType: 13, retPanelID: 2200 }),
  59: () => ({ showType: 4, title: '门派争锋', endParam: '3|3胜1负', retPanelID: 2232 }),
  60: () => ({ ...damage('', 8_640_000, 7_120_000), showType: 15 }),
  63: (isWon) => ({ showType: 14, title: '诸天争霸', endParam: isWon ? '1|2|1|0|0' : '2|2|1|2|0' }),
  64: () => ({ ...damage('盘丝竞猎', 8_640_000, 7_120_000, 1, 1), retPanelID: 2241 }),
  69: () => ({
    showType: 16,
    xmWar: { pilao: 3, maxPilao: 5, jifen: 320, addJifen: 20, cnt: 1, maxCnt: 5, addCnt: 1, cityName: '须弥城' },
  }),
};

export const resultOf = (world: World, combatType: number) => byKind[combatType]?.(world.fight.isWon, world) ?? {};
