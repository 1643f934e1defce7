import type { Given } from '../../../protocol/codec';
import type { HeroSimple } from '../../../src/net/wire/records';

export type Hero = Given<HeroSimple> & { id: number; heroUuid: string; lv: number; star: number; zhandouli: number };

/** id, name, colour, star, camp, job, level. The id is the picture and the figure too. */
const rows: [id: number, name: string, color: number, star: number, camp: number, job: number, lv: number][] = [
  [3014, '哪吒', 6, 23, 1, 1, 200],
  [1014, '杨戬', 6, 21, 4, 1, 200],
  [2014, '孙悟空', 6, 20, 5, 6, 180],
  [3010, '唐三藏', 6, 16, 1, 4, 180],
  [2008, '青狮王', 6, 15, 5, 1, 160],
  [2007, '大鹏王', 6, 11, 5, 6, 140],
  [2004, '黑熊精', 5, 6, 5, 5, 120],
  [1004, '鹤仙人', 5, 5, 4, 2, 100],
  [1001, '巨灵神', 4, 5, 4, 5, 80],
  [2002, '虎先锋', 4, 4, 5, 1, 60],
  [2001, '蜘蛛精', 4, 4, 5, 2, 40],
  [3002, '空空儿', 4, 4, 1, 1, 20],
  [1015, '仙女', 3, 3, 4, 2, 1],
  [3015, '蟹将', 3, 3, 1, 5, 1],
  [3015, '蟹将', 3, 3, 1, 5, 1],
  [2016, '奔波儿灞', 3, 3, 5, 1, 1],
  [1016, '天兵', 3, 3, 4, 1, 1],
  [2015, '精细鬼', 3, 3, 5, 3, 1],
  [3016, '虾兵', 3, 3, 1, 1, 1],
  [1, '云游散仙', 4, 4, 1, 1, 30],
  [1002, '太阴星君', 5, 5, 4, 3, 90],
  [6001, '九天玄女', 7, 15, 6, 3, 160],
  [6201, '混元圣尊', 7, 5, 6, 2, 1],
];

/** The player's own heroes: every star tier, two of one kind, one locked, one linked to another. */
export function makeHeroes(): Hero[] {
  return rows.map(([id, name, color, star, camp, job, lv], index) => ({
    id,
    heroUuid: heroUuid(index),
    name,
    name2: name,
    icon: id,
    body: id,
    lv,
    camp,
    job,
    zhandouli: 900 + lv * star * color * 14,
    star,
    sortid: 100 + index,
    quality: Math.min(color, 6),
    color,
    hp: 8_000 + lv * 260,
    hpMax: 8_000 + lv * 260,
    cvSound: color > 3 ? id * 10 + 1 : 0,
    isLock: index === 1 ? 1 : 0,
    colorBiaoQian: [2, 4, 5, 6].includes(index) ? 1 : 0,
    isGongming: 0,
    bagIndex: index + 1,
    faXiangLv: camp === 6 ? 3 : 0,
    linkHeroUuid: id === 6001 ? heroUuid(4) : '',
    isHuanHua: 0,
    shenBingGroupID: 0,
    backupInd: 0,
  }));
}

/** A further hero of a kind, at the beginning of its way. */
export function addHero(heroes: Hero[], id: number) {
  const model = heroes.find((hero) => hero.id === id) ?? heroes[0];
  // Some have gone meanwhile; their names are not given again.
  const bagIndex = 1 + Math.max(...heroes.map((hero) => hero.bagIndex ?? 0));
  const hero = { ...model, heroUuid: heroUuid(bagIndex - 1), lv: 1, star: 5, isLock: 0, bagIndex };
  heroes.push(hero);
  return hero;
}

const heroUuid = (index: number) => `hero${String(index + 1).padStart(6, '0')}`;
