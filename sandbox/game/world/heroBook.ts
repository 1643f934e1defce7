import { hadBy } from './gifts';
import { attrsOf, detailOf } from './growth';
import type { Hero } from './heroes';
import { perWorld } from './perWorld';
import type { World } from './World';

/** Heroes of the book whom nobody has yet. */
const strangers: [id: number, name: string, color: number, camp: number, job: number][] = [
  [1003, '太白金星', 6, 4, 4],
  [2005, '白骨夫人', 6, 5, 3],
  [3004, '镇元子', 5, 1, 5],
  [2006, '红孩儿', 5, 5, 2],
];

const HIGHEST = 10;

interface Book {
  /** How far the entries are, by hero; 0 waits to be activated. */
  levels: Map<number, number>;
  bonds: Map<number, number>;
}

export const bookOf = perWorld((): Book => {
  const levels = new Map([[3014, 9] as const, [1014, HIGHEST] as const, [2004, 0] as const, [2001, 4] as const]);
  return { levels, bonds: new Map([[2, 1]]) };
});

/** Each kind once: the best of those whom the player has, and the others. */
export function everybody(world: World): Hero[] {
  const own = world.heroes.filter(({ id }, index) => world.heroes.findIndex((hero) => hero.id === id) === index);
  const others = strangers.map(([id, name, color, camp, job]) => {
    const look = { id, name, color, camp, job, icon: id, body: id, bagIndex: 0, lv: 1, star: 5, colorBiaoQian: 0 };
    return { ...world.heroes[0], ...look, heroUuid: '', zhandouli: 900, cvSound: id * 10 + 1 };
  });
  return [...own, ...others];
}

const levelOf = (world: World, { id, star }: Hero) => bookOf(world).levels.get(id) ?? Math.min(star, HIGHEST);

function stateOf(world: World, hero: Hero) {
  const level = levelOf(world, hero);
  if (!hero.bagIndex) return 0;
  if (!level) return 1;
  if (level >= HIGHEST) return 4;
  return level < hero.star ? 2 : 3;
}

const priceOf = (world: World) => ({ ...world.item(122)!, cnt: 10 });
const bonus = (level: number) => [101, 102].map((key, index) => ({ key, value: (index ? 12 : 90) * level }));

function entryOf(world: World, hero: Hero) {
  const level = levelOf(world, hero);
  return {
    hero,
    ...{ leftStar: level, rightStar: Math.min(level ? level + 1 : 5, HIGHEST) },
    ...{ leftAttr: bonus(level), rightAttr: bonus(level + 1), state: stateOf(world, hero), item: priceOf(world) },
  };
}

const heroIn = (world: World, id: unknown) =>
  everybody(world).find((hero) => hero.id === Number(id)) ?? world.heroes[0];

const bondRows: [name: string, ...heroes: number[]][] = [
  ['西行取经', 3010, 2014, 2008],
  ['三界战神', 3014, 1014, 2014, 2007],
  ['山野群妖', 2001, 2002, 2004, 2005, 2016],
  ['云上仙班', 1004, 1001, 1003],
];

export const bondsOf = (world: World) =>
  bondRows.map(([jiBanName, ...ids], index) => {
    const heroes = ids.map((id) => heroIn(world, id));
    const nowStar = heroes.reduce((sum, { star, bagIndex }) => sum + (bagIndex ? star : 0), 0);
    const jiBanLv = bookOf(world).bonds.get(index + 1) ?? 0;
    const isDot = jiBanLv < 6 && nowStar >= needOf(jiBanLv + 1) ? 1 : 0;
    return { heroes, nowStar, info: { jiBanID: index + 1, jiBanName, jiBanBG: index + 1, jiBanLv, isDot } };
  });

export const needOf = (level: number) => level * level + 8 * level;

const lineUps: [title: string, needCnt: number, group: number, ...heroes: number[]][] = [
  ['三坛海会', 3, 1, 3014, 1014, 2014, 3010, 2008, 1003],
  ['妖族狂澜', 4, 2, 2007, 2008, 2004, 2005, 2006],
  ['三坛海会・进阶', 6, 1, 3014, 1014, 2014],
  ['众生守望', 2, 3, 3010, 3004, 3002, 1002],
];

export const recommended = (world: World) =>
  lineUps.map(([title, needCnt, group, ...ids], index) => ({
    ...{ index: index + 1, title, needCnt, group, order: index },
    flag: Number(hadBy(world).has(`line-up ${index + 1}`)),
    desc: '前排以<span color="#b3554e">哪吒</span>承伤，后排趁势爆发。<br/>先将核心英雄升至十星，再补齐其余位置；遇到控制较多的敌人时，可换上免控的英雄。',
    reward: { ...world.item(501)!, cnt: 10 },
    tuiJianZhenRongHero: ids.map((id, place) => {
      const hero = heroIn(world, id);
      return { hero, isActive: hero.bagIndex ? 1 : 0, isHeXin: place ? 0 : 1 };
    }),
  }));

export const bookDetails = {
  GC_HERO_TUJIAN_QUERY: (world: World) => ({
    list: everybody(world).map((hero) => ({ hero, state: stateOf(world, hero), item: priceOf(world) })),
  }),
  GC_HERO_TUJIAN_UP_QUERY: (world: World, { id }: { id?: unknown }) => entryOf(world, heroIn(world, id)),
  GC_HERO_TUJIAN_DETAIL_QUERY: (world: World, { heroID }: { heroID?: unknown }) => ({
    detail: detailOf(heroIn(world, heroID)),
  }),
  GC_HERO_TUJIAN_ATTR_QUERY: (world: World) => ({ attrs: attrsOf(world.heroes[0], 10) }),
  GC_HERO_JIBAN_QUERY: (world: World) => ({ allJibans: bondsOf(world).map(({ info }) => info) }),
  GC_HERO_JIBAN_DETAIL: (world: World, { jiBanID }: { jiBanID?: unknown }) => {
    const { info, heroes, nowStar } = bondsOf(world)[Number(jiBanID || 1) - 1];
    const levels = [1, 2, 3, 4, 5, 6];
    const lvInfo = levels.map((jiBanLv) => ({ jiBanLv, jiBanNeedStar: needOf(jiBanLv), attrs: bonus(jiBanLv) }));
    return { baseInfo: info, heroList: heroes, nowStar, lvInfo };
  },
  GC_YUNXIMIDIAN_TUIJIAN_QUERY: (world: World) => ({ list: recommended(world) }),
  GC_HOT_HERO_QUERY: (world: World) => ({
    heroes: world.heroes.slice(0, 8),
    players: world.roles.slice(1, 11).map((roleBase, index) => ({
      roleBase,
      defenceList: world.heroes.slice(index, index + 6),
    })),
  }),
};
