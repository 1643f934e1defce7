import type { Given } from '../../../protocol/codec';
import type { TianmingCombInfo } from '../../../src/net/wire/records';
import { type Item, JADE } from './items';
import { perWorld } from './perWorld';
import { FIRST_STAR, stars } from './supplies';
import type { World } from './World';

interface Combination {
  id: number;
  group: number;
  name: string;
  /** The stars that it is made of. */
  parts: number[];
  /** -1 until it is activated. */
  star: number;
  isFav: boolean;
}

/** All that the player does with his destinies. */
interface Sky {
  combinations: Combination[];
  /** The levels of the two skills, by destiny. */
  skills: [number, number][];
  /** When each destiny was reset last, in ms. */
  resets: number[];
}

const MOST_STARS = 4;
const COOLDOWN = 3 * 3600;
const TOP_SKILL = 5;
export const BUY_PRICE = 60;

const groups = ['天罡', '地煞', '星宿', '太极'];
const endings = '临世 照命 入庙 同宫 会照 拱月 朝垣 守命 冲霄 归元'.split(' ');
const skillNames = ['逆天改命', '天命所归', '星移斗转', '万象归一'];
const keys = [101, 102, 103, 104, 561, 562, 563, 564, 781, 791, 203, 204];

export const skyOf = perWorld((): Sky => {
  const combinations = groups.flatMap((_, group) =>
    endings.map((ending, index): Combination => {
      const parts = [0, 1, 2].slice(0, 2 + (index % 2)).map((step) => (group + index * 2 + step * 5) % stars.length);
      const name = `${stars[parts[0]]}${ending}`;
      const star = [MOST_STARS, 2, 0, -1, 1, -1, -1, 0, -1, -1][(index + 3 * group) % 10];
      return { id: 100 * (group + 1) + index, group: group + 1, name, parts, star, isFav: index % 4 === 1 };
    }),
  );
  return {
    combinations,
    skills: groups.map((_, index) => [index ? 0 : 2, 0]),
    resets: groups.map(() => 0),
  };
});

const fateValue = (index: number) => 2 + (index % 4);
const owned = (world: World, { id, cnt }: Item) => (world.item(id)?.cnt ?? 0) >= cnt;

export const fatePrices = {
  star: (world: World, { parts, star }: Combination): Item[] =>
    star >= MOST_STARS ? [] : parts.map((part) => ({ ...world.item(FIRST_STAR + part)!, cnt: star + 2 })),
  skill: (world: World, lv: number): Item => ({ ...world.item(JADE)!, cnt: 100 * (lv + 1) }),
};

const attrsOf = ({ id, parts }: Combination, star: number) =>
  parts.map((part, index) => ({ key: keys[(id + index * 5) % keys.length], value: (40 + 12 * part) * (star + 1) }));

export function combinationOf(world: World, combination: Combination): Given<TianmingCombInfo> {
  const { id, name, star, isFav } = combination;
  const cost = fatePrices.star(world, combination);
  const state = Number(cost.length > 0 && cost.every((price) => owned(world, price)));
  const isActive = Number(star >= 0);
  return {
    ...{
      combID: id,
      name,
      order: id,
      isActive,
      star: Math.max(0, star),
      groupVal: fateValue(id) * (Math.max(0, star) + 1),
    },
    ...{ attrs: attrsOf(combination, Math.max(0, star)), cost: cost.length ? cost : [], state },
    ...{ isFav: Number(isFav), isMax: Number(star >= MOST_STARS) },
  };
}

const fateSum = (world: World, group: number) =>
  skyOf(world)
    .combinations.filter((combination) => combination.group === group)
    .reduce((sum, { id, star }) => sum + fateValue(id) * (star + 1), 0);
const MOST_VALUE = 180;

const skillValue = (lv: number) => (lv >= TOP_SKILL ? 0 : 25 * (lv + 1));
const skillAttrs = (lv: number) => [101, 102, 561, 562].map((key) => ({ key, value: 150 * lv }));

function skillOf(group: number, place: number, lv: number) {
  const name = skillNames[(group + place) % 4];
  const desc = `战斗开始时，我方全体获得天命加持，造成伤害提升${5 + 3 * lv}%，持续两回合。`;
  const id = 10 * (3001 + ((group * 2 + place) % 12)) + lv;
  return { id, icon: 3001 + ((group * 2 + place) % 12), name, desc, lv, type: 0, need: 0, needLv: 0 };
}

export function canRaiseSkill(world: World, group: number, place: number) {
  const lv = skyOf(world).skills[group - 1][place];
  return lv < TOP_SKILL && fateSum(world, group) >= skillValue(lv);
}

type Asked = { readonly [field: string]: unknown };
const groupOf = ({ groupID }: Asked) => Number(groupID) || 1;
const hasRed = (world: World, group: number) =>
  skyOf(world).combinations.some((entry) => entry.group === group && combinationOf(world, entry).state);

/** What the screens of destinies show now, by the answer that tells it. */
export const fateDetails = {
  GC_TIANMING_MAIN_QUERY: (world: World) => ({
    list: groups.map((groupName, index) => {
      const levels = skyOf(world).skills[index];
      return {
        ...{ groupID: index + 1, groupName, groupValCnt: fateSum(world, index + 1), groupValMax: MOST_VALUE },
        skills: levels.map((lv, place) => skillOf(index + 1, place, Math.max(1, lv))),
        skillActives: levels.map((lv) => Number(lv > 0)),
        isDot: Number(hasRed(world, index + 1)),
      };
    }),
  }),
  GC_TIANMING_INFO_QUERY(world: World, request: Asked) {
    const groupID = groupOf(request);
    const [first, second] = skyOf(world).skills[groupID - 1].map((lv, place) => {
      const { icon } = skillOf(groupID, place, 1);
      return { icon, lv, need: skillValue(lv), state: Number(canRaiseSkill(world, groupID, place)) };
    });
    const reds = groups.reduce((bits, _, index) => (hasRed(world, index + 1) ? bits | (2 << index) : bits), 0);
    return {
      ...{ groupID, groupValCnt: fateSum(world, groupID), groupValMax: MOST_VALUE, tabRedFlag: reds },
      ...{ skillIcon1: first.icon, skillLv1: first.lv, skillNeed1: first.need, skillState1: first.state },
      ...{ skillIcon2: second.icon, skillLv2: second.lv, skillNeed2: second.need, skillState2: second.state },
      ...{ buyHuoBiID: JADE, buyHuoBiIcon: JADE },
    };
  },
  GC_TIANMING_MINGE_COMB_LIST: (world: World, request: Asked) => ({
    list: skyOf(world)
      .combinations.filter(({ group }) => group === groupOf(request))
      .map((combination) => combinationOf(world, combination)),
  }),
  GC_TIANMING_COMB_DETAIL_QUERY(world: World, { combID }: Asked) {
    const combination = skyOf(world).combinations.find(({ id }) => id === combID) ?? skyOf(world).combinations[0];
    const list = Array.from({ length: MOST_STARS + 1 }, (_, star) => {
      return { star, attrs: attrsOf(combination, star), groupVal: fateValue(combination.id) * (star + 1) };
    });
    return { combID: combination.id, list };
  },
  GC_TIANMING_SKILL_QUERY(world: World, request: Asked) {
    const groupID = groupOf(request);
    const skillIndex = Number(request.skillIndex) || 1;
    const lv = skyOf(world).skills[groupID - 1][skillIndex - 1];
    const isTop = lv >= TOP_SKILL;
    return {
      ...{ groupID, skillIndex, nowGroupVal: fateSum(world, groupID), needGroupVal: skillValue(lv) },
      ...{ attrsLeft: lv ? skillAttrs(lv) : [], attrsRight: isTop ? [] : skillAttrs(lv + 1) },
      skillLeft: lv ? skillOf(groupID, skillIndex - 1, lv) : null,
      skillRight: isTop ? null : skillOf(groupID, skillIndex - 1, lv + 1),
      costItem: isTop ? null : fatePrices.skill(world, lv),
    };
  },
  GC_TIANMING_RESET_QUERY(world: World, request: Asked) {
    const groupID = groupOf(request);
    const since = (Date.now() - skyOf(world).resets[groupID - 1]) / 1000;
    return { groupID, leftTime: Math.max(0, Math.round(COOLDOWN - since)) };
  },
  GC_TIANMING_MINGGE_TIP(world: World, { id }: Asked) {
    const part = (Number(id) - FIRST_STAR + stars.length) % stars.length;
    const using = skyOf(world).combinations.filter(({ parts }) => parts.includes(part));
    const list = using.map(({ id: combID, group: groupID, name, parts, star }) => {
      const curCnt = parts.filter((one) => (world.item(FIRST_STAR + one)?.cnt ?? 0) > star + 1).length;
      const told = { groupID, combID, combName: name, order: combID, curCnt, maxCnt: parts.length };
      return { ...told, isMaxStar: Number(star >= MOST_STARS), isActive: Number(star >= 0) };
    });
    return { id: Number(id), list };
  },
  GC_TIANMING_ATTR_ALL_QUERY: () => ({ attrs: keys.map((key, index) => ({ key, value: 300 + 40 * index })) }),
};
