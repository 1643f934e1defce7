import type { Given } from '../../../protocol/codec';
import type { ItemData, LonghunPosInfo, XilianAttrZdl } from '../../../src/net/wire/records';
import { GOLD, type Item, soulItem } from './items';
import { perWorld } from './perWorld';
import type { World } from './World';

type Line = Given<XilianAttrZdl> & { color: number; key: number; value: number; zdl: number };
type Longhun = NonNullable<Given<ItemData>['longhun']> & { star: number; exp: number; xilianAttrs: Line[] };
export type Soul = Item & { index: number; subType: number; color: number; longhun: Longhun };

/** All that the player does with dragon souls. */
interface Nest {
  bag: Soul[];

  // By slot, from 0 on

  worn: (Soul | null)[];
  levels: number[];
  /** What the souls have gained towards their next star. */
  fed: number[];
  locks: number[][];
  /** The results that the player hasn't decided about. */
  pending: Line[][];

  /** The results of the automatic reroll that fit. */
  hits: Line[][];
  rolls: number;
  rerollLv: number;
}

const [ESSENCE, STONE, DEW] = [321, 322, 323];
const TOP = { level: 100, star: 15, reroll: 20, tier: 10 };

const slotNames = '龙角 龙睛 龙须 龙鳞 龙爪 龙骨 龙珠 龙心'.split(' ');
const suits = ['', '苍龙', '赤蛟', '玄虬', '应龙'];
const baseValues: Record<number, number> = {
  101: 900,
  102: 120,
  103: 64,
  104: 58,
  109: 240,
  110: 380,
  203: 160,
  204: 150,
};
const lineKeys = Object.keys(baseValues).map(Number);
const lockLevels = [1, 3, 6, 10, 15];

export const nestOf = perWorld((): Nest => makeNest());

/** Six slots are filled, and there is a choice for each. */
function makeNest(): Nest {
  const souls = Array.from({ length: 72 }, (_, index) => {
    const [slot, round] = [1 + (index % 8), Math.floor(index / 8)];
    return makeSoul(
      index + 1,
      slot,
      1 + (slot % 2) + 2 * (round % 2),
      Math.max(3, 7 - Math.floor(round / 2)),
      index % 5,
    );
  });
  const worn = souls.slice(0, 8).map((soul, index) => (index === 3 || index === 7 ? null : soul));
  return {
    bag: souls.filter((soul) => !worn.includes(soul)),
    worn,
    levels: [24, 20, 19, 0, 12, 10, 8, 0],
    fed: worn.map(() => 240),
    locks: worn.map(() => [0, 0, 0, 0, 0]),
    pending: worn.map(() => []),
    ...{ hits: [], rolls: 0, rerollLv: 5 },
  };
}

function makeSoul(index: number, slot: number, suit: number, color: number, star: number): Soul {
  const attrs = [101, 101 + (slot % 4)].map((key, place) => ({ key: key + place, value: baseValues[101] * color }));
  const xilianAttrs = color > 3 ? Array.from({ length: 5 }, (_, place) => rollLine(11 * index + place)) : [];
  const told = { suit, suitName: suits[suit], qianghuaLv: 0, zhandouli: 2_000 * color + 300 * star };
  const longhun = { ...told, attrs: attrs.slice(0, 2), xilianAttrs, star, exp: 60 * color * (star + 1) };
  return {
    ...soulItem(8400 + 10 * suit + slot, `${suits[suit]}之${slotNames[slot - 1][1]}`, color),
    index,
    subType: slot,
    longhun,
  } as Soul;
}

/** Always the same for a number; one in ten is of the two highest qualities. */
function rollLine(number: number): Line {
  const luck = (number * 37 + 11) % 100;
  const color = 2 + [35, 62, 80, 91, 97].filter((limit) => luck >= limit).length;
  const key = lineKeys[(number * 5 + Math.floor(number / 8)) % lineKeys.length];
  const value = Math.round(baseValues[key] * (color / 4 + luck / 400));
  return { color, key, value, zdl: color * 100 + luck };
}

/** New lines in place of those that aren't locked. */
export function rollLines(world: World, lines: readonly Line[], locks: readonly number[]) {
  const nest = nestOf(world);
  return lines.map((line, index) => (locks[index] === 1 ? line : rollLine(200 + nest.rolls++)));
}

const some = (world: World, id: number, cnt: number): Item => ({ ...world.item(id)!, cnt });
const surcharge = (prices: readonly number[], locks: readonly number[]) =>
  prices[locks.filter((lock) => lock === 1).length - 1] ?? 0;

const lockCosts = { dew: [1, 2, 4, 8], stones: [4, 8, 14, 22] };

export const soulPrices = {
  levels: (world: World, slot: number, times: number) => {
    const level = nestOf(world).levels[slot - 1];
    return [some(world, ESSENCE, times * (1 + Math.floor(level / 10)))];
  },
  reroll: (world: World, locks: readonly number[], rate = 1) =>
    some(world, STONE, rate * (10 + surcharge(lockCosts.stones, locks))),
  advanced: (world: World, locks: readonly number[]) => some(world, DEW, 2 + surcharge(lockCosts.dew, locks)),
};

export const powerOf = (lines: readonly Line[]) => lines.reduce((sum, { zdl }) => sum + zdl, 0);

export const starNeed = (star: number) => (star < TOP.star ? 800 * (star + 1) : 0);
export const starAttr = (star: number) => ({ key: 101, value: 1_400 * (star + 1) });
export const rerollAttrs = (lv: number) => [101, 102, 103, 104].map((key) => ({ key, value: baseValues[key] * lv }));

export function slotOf(world: World, slot: number): Given<LonghunPosInfo> {
  const { worn, levels, bag } = nestOf(world);
  const soul = worn[slot - 1];
  const hasBetter = bag.some(({ subType, color }) => subType === slot && color > (soul?.color ?? 0));
  const item = soul && { ...soul, longhun: { ...soul.longhun, qianghuaLv: levels[slot - 1] } };
  return { pos: slot, item, name: slotNames[slot - 1], dot: (hasBetter ? 2 : 0) + (soul ? 4 : 0) };
}

const slots = (world: World) => slotNames.map((_, index) => slotOf(world, index + 1));

const levelAttrs = (level: number) => [101, 102, 103].map((key) => ({ key, value: baseValues[key] * level }));
export const tierOf = (world: World) => Math.floor([...nestOf(world).levels].sort((a, b) => b - a)[3] / 10);
export const tierAttr = (tier: number) => ({ key: 549, value: 250 * tier });

type Asked = { readonly [field: string]: unknown };
const asked = ({ pos, curPos }: Asked) => Number(pos ?? curPos) || 1;
const money = (world: World, ...ids: number[]) => ids.map((id) => some(world, id, 1));

/** What the screens of dragon souls show now, by the answer that tells it. */
export const soulDetails = {
  GC_LONGHUN_BAG_LIST: (world: World) => ({ items: nestOf(world).bag }),
  GC_LONGHUN_QUERY(world: World) {
    const { worn, levels } = nestOf(world);
    const total = levels.reduce((sum, level) => sum + level, 0);
    const suitList = suits.slice(1).map((name, index) => {
      return { suit: index + 1, name, cnt: worn.filter((soul) => soul?.longhun.suit === index + 1).length, maxCnt: 4 };
    });
    const attrs = rerollAttrs(total);
    return {
      longhunList: slots(world),
      suitList,
      attrs,
      suitAttrs: attrs.slice(1, 3),
      showItem: money(world, ESSENCE, GOLD),
    };
  },
  GC_LONGHUN_PUT_QUERY(world: World, request: Asked) {
    const pos = asked(request);
    return {
      pos,
      slot: slotOf(world, pos),
      qianghuaAttr: levelAttrs(nestOf(world).levels[pos - 1]).filter(({ value }) => value),
    };
  },
  GC_LONGHUN_SUIT(world: World) {
    const { worn } = nestOf(world);
    const list = suits.slice(1).map((name, index) => {
      const suit = index + 1;
      const itemList = [1, 3, 5, 7].map((slot) => makeSoul(0, slot + (suit % 2), suit, 7, 0));
      const isPut = itemList.map(({ id }) => Number(worn.some((soul) => soul?.id === id)));
      const count = isPut.filter(Boolean).length;
      const tier = (cnt: number) => ({ cnt, attrs: rerollAttrs(cnt * 2).slice(0, 2), isActive: Number(count >= cnt) });
      return { suit, name, itemList, isPut, attrs: [tier(2), tier(4)] };
    });
    return { list, attrs: rerollAttrs(8) };
  },
  GC_LONGHUN_QIANGHUA_QUERY(world: World, request: Asked) {
    const curPos = asked(request);
    const level = nestOf(world).levels[curPos - 1];
    const isTop = level >= TOP.level;
    const extraLv = 10 * Math.floor(level / 10) + 10;
    return {
      ...{ curPos, longhunList: slots(world), gongmingLv: tierOf(world), qianghuaLv: level },
      ...{ attrs: levelAttrs(level), nextAttrs: isTop ? [] : levelAttrs(level + 1) },
      ...{ extraLv, extraAttr: [{ key: 109, value: 10 * extraLv }], showItem: money(world, ESSENCE, GOLD) },
      needItem: [1, 10].flatMap((times) => soulPrices.levels(world, curPos, times)),
    };
  },
  GC_LONGHUN_EXTRA: (world: World, request: Asked) => ({
    list: Array.from({ length: 10 }, (_, index) => {
      return { qianghuaLv: 10 * (index + 1), attrs: [{ key: 109, value: 100 * (index + 1) }] };
    }),
    qianghuaLv: nestOf(world).levels[asked(request) - 1],
  }),
  GC_LONGHUN_GONGMING(world: World) {
    const tier = tierOf(world);
    const lv = 10 * Math.min(tier + 1, TOP.tier);
    const list = Array.from({ length: TOP.tier }, (_, index) => {
      return { gongmingLv: index + 1, cnt: 4, lv: 10 * (index + 1), attr: tierAttr(index + 1) };
    });
    return { gongmingLv: tier, list, cnt: nestOf(world).levels.filter((level) => level >= lv).length, maxCnt: 4, lv };
  },
  GC_LONGHUN_STAR_QUERY(world: World, request: Asked) {
    const curPos = asked(request);
    const star = nestOf(world).worn[curPos - 1]?.longhun.star ?? 0;
    const steps = { attr: starAttr(star), nextAttr: starAttr(star + 1) };
    return {
      curPos,
      longhunList: slots(world),
      star,
      exp: nestOf(world).fed[curPos - 1],
      needExp: starNeed(star),
      ...steps,
    };
  },
  GC_LONGHUN_XILIAN_QUERY(world: World, request: Asked) {
    const curPos = asked(request);
    const { worn, locks, pending, rerollLv } = nestOf(world);
    const lines = worn[curPos - 1]?.longhun.xilianAttrs ?? [];
    const level = { xilianLv: rerollLv, exp: 40, maxExp: 100 };
    return {
      ...{ curPos, longhunList: slots(world), leftAttrs: lines, rightAttrs: pending[curPos - 1], ...level },
      items: [soulPrices.advanced(world, []), soulPrices.reroll(world, [])],
      ...{ lockCost1: lockCosts.stones, lockCost2: lockCosts.dew, lockList: lines.length ? locks[curPos - 1] : [] },
      ...{ state: worn[curPos - 1] ? (lines.length ? 1 : 3) : 2, showItems: money(world, STONE, DEW) },
    };
  },
  GC_LONGHUN_XILIAN_WEIGHT: () => ({
    list: lineKeys.map((key) => ({ key, range: [Math.round(baseValues[key] / 2), baseValues[key] * 2] })),
  }),
  GC_LONGHUN_XILIAN_ADD(world: World) {
    const lv = nestOf(world).rerollLv;
    const chances = (level: number) =>
      [3500 - 60 * level, 2700, 1800, 1100, 600 + 30 * level, 300 + 30 * level].map((weight, index) => {
        return { color: index + 2, weight };
      });
    const heros = world.heroes.slice(0, 9).map((hero, index) => ({ hero, isGet: Number(index % 3 !== 2) }));
    const attrs = { attrs: rerollAttrs(lv), nextAttrs: rerollAttrs(lv + 1) };
    return {
      lv,
      maxLv: TOP.reroll,
      heros,
      colorWeights: chances(lv),
      nextColorWeights: chances(lv + 1),
      xilianLv: 12,
      ...attrs,
    };
  },
  GC_LONGHUN_XILIAN_AUTO_QUERY(world: World, request: Asked) {
    const curPos = asked(request);
    const { worn, rerollLv: xilianLv } = nestOf(world);
    const told = {
      curPos,
      attrs: worn[curPos - 1]?.longhun.xilianAttrs ?? [],
      lockLv: lockLevels,
      xilianLv,
    };
    return { ...told, item: soulPrices.reroll(world, []), lockCost: lockCosts.stones };
  },
};
