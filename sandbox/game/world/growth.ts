import type { Given } from '../../../protocol/codec';
import type { HeroDetailInfo } from '../../../src/net/wire/records';
import type { Hero } from './heroes';
import { wearingOf } from './wearing';

/** So many levels lie between two breakthroughs. */
const STEP = 20;
const HIGHEST = 200;

/** The last breakthrough of those who stand at one that they have behind them. */
const broken = new WeakMap<Hero, number>();

/** The level that a hero can reach with his stars. */
const starCap = (star: number) => {
  if (star > 20) return HIGHEST;
  if (star > 15) return 180;
  if (star > 10) return star > 14 ? 160 : 140;
  return star > 5 ? 120 : star > 4 ? 100 : 60;
};

/** The level at which the hero stops for now. */
export function levelCap(hero: Hero) {
  const next = Math.max(STEP, Math.ceil(hero.lv / STEP) * STEP);
  return Math.min(HIGHEST, Math.max(next, broken.get(hero) ?? 0));
}

export function stepOf(hero: Hero) {
  const isAtCap = hero.lv >= levelCap(hero);
  const isLast = hero.lv >= HIGHEST;
  const needsStars = !isLast && hero.lv >= starCap(hero.star);
  return { isTupo: isAtCap && !isLast && !needsStars, maxLvType: isLast ? 2 : needsStars ? 1 : 0 };
}

export const canGrow = (hero: Hero) => !stepOf(hero).maxLvType;

export const breakThrough = (hero: Hero) => broken.set(hero, levelCap(hero) + STEP);

export const powerOf = ({ lv, star, color }: Hero) => 900 + lv * star * Number(color) * 14;

export function attrsOf({ star }: Hero, lv: number) {
  const values = { 101: 260, 102: 38, 103: 21, 104: 19 };
  return Object.entries(values).map(([key, value]) => ({ key: Number(key), value: value * (lv + 10) + 90 * star }));
}

const tags = ['群攻', '控制', '护盾', '爆发', '治疗', '先手'];

/** All that the hero's own screen shows of him. */
export function detailOf(hero: Hero): Given<HeroDetailInfo> {
  const { id, lv } = hero;
  const skill = (pos: number) => ({ id: id * 10 + pos, icon: 3001 + ((id + pos) % 12), pos, need: 0 });
  return {
    heroSimple: hero,
    maxLv: levelCap(hero),
    nowExp: (lv * 370 + 130) % 1000,
    needExp: 1000,
    attrs: attrsOf(hero, lv),
    biaoQian: [0, 1, 2].map((index) => ({ color: 1 + ((id + index) % 4), name: tags[(id + 2 * index) % tags.length] })),
    skillList: [1, 2, 3].map((pos) => ({ ...skill(pos), lv: 1 + Math.floor(lv / 60), type: 0, needLv: 0 })),
    beSkill: [{ ...skill(4), lv: 1, type: 0, needLv: lv < 40 ? 40 : 0 }],
    equips: [],
    ...wearingOf(hero),
  };
}
