import type { Given } from '../../../protocol/codec';
import type { TutengBase, TutengDetail, TutengInfo, TutengTujianInfo } from '../../../src/net/wire/records';
import { waits } from './gifts';
import { GOLD, type Item, spiritPieces } from './items';
import { SEALS_EACH, sealIDs } from './seals';
import type { World } from './World';

export interface Spirit extends Given<TutengBase> {
  id: number;
  name: string;
  color: number;
  lv: number;
  star: number;
  type: number;
}

/** What the client is told of a spirit elsewhere than in its face. */
interface Growth {
  isAwake: boolean;
  /** Up to which level it has broken through. */
  cap: number;
  book: number;
  /** The heroes whom it assists, and which of them it commands. */
  seats: string[];
  orders: number[];
  /** The ids of its four seals; 0 for none. */
  seals: number[];
}

const names =
  '混沌 应龙 句芒 祝融 烛龙 蓐收 玄冥 计蒙 飞廉 重华 羲和 青丘 常羲 禺强 泰逢 天吴 陆离 夸父 女魃 雨师 河伯 山鬼 云中 东君';
const STEP = 20;
const TOP = { lv: 200, star: 15, stage: 15 };
export const WAKE_COST = 40;
const ESSENCE = 321;

const growths = new WeakMap<Spirit, Growth>();
export const growthOf = (spirit: Spirit) => growths.get(spirit)!;
const spirits = new WeakMap<World, Spirit[]>();

export function spiritsOf(world: World) {
  if (!spirits.has(world)) spirits.set(world, names.split(' ').map(makeSpirit));
  return spirits.get(world)!;
}

export const findSpirit = (world: World, id: unknown) =>
  spiritsOf(world).find((spirit) => spirit.id === id) ?? spiritsOf(world)[2];

export const isSaint = ({ type }: Spirit) => type === 1;

/** The first one is the saint; nine are awake, of the three best all but one. */
function makeSpirit(name: string, index: number): Spirit {
  const id = 7701 + index;
  const isAwake = index < 10 && index !== 1;
  const saint = index === 0;
  const spirit = {
    ...{ id, icon: id, body: id, bodyRate: 100, order: index, name, type: saint ? 1 : 0 },
    color: index < 3 ? 7 : 6 - (index % 4),
    lv: saint ? 4 : isAwake ? [0, 0, 80, 49, 40, 72, 31, 200, 1, 20][index] : 0,
    star: isAwake ? [3, 0, 5, 3, 2, 4, 0, TOP.star, 0, 1][index] : 0,
  };
  const cap = Math.ceil((spirit.lv + 1) / STEP) * STEP - (index === 9 ? STEP : 0);
  const seals = sealsAtFirst[index] ?? [0, 0, 0, 0];
  growths.set(spirit, { isAwake, cap, book: index % 2, seats: ['', '', '', '', ''], orders: [0, 0, 0, 0, 0], seals });
  return spirit;
}

const sealsAtFirst: Record<number, number[]> = { 2: [25103, 25202, 0, 25401], 3: [25102, 0, 25303, 0] };

const some = (world: World, id: number, cnt: number): Item => ({ ...world.item(id)!, cnt });

function pieces(world: World, { id, name, color }: Spirit, cnt: number): Item {
  if (!world.item(id)) world.items.set(id, spiritPieces(id, name, color, 0));
  return some(world, id, cnt);
}

const isPayable = (world: World, price: Item | undefined) =>
  price !== undefined && (world.item(price.id)?.cnt ?? 0) >= price.cnt;

const highestFor = ({ star }: Spirit) => Math.min(TOP.lv, 40 + 16 * star);

/** 1: a level, 2: a breakthrough, 3: stars first, 4: nothing any more. */
export function levelState(spirit: Spirit) {
  if (spirit.lv >= TOP.lv) return 4;
  if (spirit.lv >= highestFor(spirit)) return 3;
  return spirit.lv >= growthOf(spirit).cap ? 2 : 1;
}

/** What the next step of each kind costs; nothing after the last one. */
export const prices = {
  wake: (world: World, spirit: Spirit) => [pieces(world, spirit, WAKE_COST)],
  level(world: World, spirit: Spirit) {
    const state = levelState(spirit);
    if (state > 2 || isSaint(spirit)) return [];
    const essence = some(world, ESSENCE, state === 2 ? 6 : 1 + Math.floor(spirit.lv / 40));
    return state === 2 ? [essence] : [essence, some(world, GOLD, 800 * (spirit.lv + 1))];
  },
  star: (world: World, spirit: Spirit) =>
    spirit.star < TOP.star && !isSaint(spirit) ? [pieces(world, spirit, 10 * (spirit.star + 1))] : [],
  stage: (world: World, { lv }: Spirit) => (lv < TOP.stage ? [some(world, ESSENCE, 6 + 2 * lv)] : []),
};

export const raiseCap = (spirit: Spirit) => {
  growthOf(spirit).cap += STEP;
};

const effects = [
  '战斗开始时，为所附英雄附加相当于其气血一成五的护盾，持续三回合。',
  '所附英雄释放神通后，恢复自身三十点怒气，每两回合一次。',
  '所附英雄受到致命伤害时，抵挡此次伤害并恢复两成气血。',
  '所附英雄的攻击无视敌方两成物防，并有三成机会使其流血。',
];
const orders = ['每回合开始时，号令所御英雄同时出手，造成其攻击六成的伤害。', '所御英雄免受控制，怒气上限提高二十点。'];

function skillOf({ id }: Spirit, lv: number) {
  const biaoQian = ['辅助', '增益'].map((name, index) => ({ color: 1 + ((id + index) % 4), name }));
  const icon = 3001 + (id % 12);
  return {
    id: 10 * id + lv,
    icon,
    name: '灵契',
    lv,
    type: 0,
    desc: effects[(id + lv) % 4],
    need: 0,
    needLv: 0,
    biaoQian,
  };
}

const saintSkill = (stage: number) => ({
  id: 99_000 + stage,
  icon: 3013,
  name: '御命',
  lv: stage,
  type: 0,
  desc: orders[stage % 2],
  need: 0,
  needLv: 0,
});

const skillStars = [0, 3, 6, 9, 12];
const saintStages = [0, 3, 6, 10, 15];
const reached = (steps: readonly number[], now: number) => steps.filter((step) => step <= now).length;

const attrsOf = ({ lv, star }: Spirit, more = 0) =>
  [240, 42, 19, 17].map((value, index) => ({ key: 101 + index, value: value * (lv + 14 * star + more + 8) }));

/** The saint wears what the least of the best wear, once all of these are awake. */
const isOpen = (world: World) => spiritsOf(world).every((one) => one.color < 7 || growthOf(one).isAwake);

export function sealsOf(world: World, spirit: Spirit) {
  const best = spiritsOf(world).filter((one) => one.color === 7 && !isSaint(one));
  const least = (place: number) => Math.min(...best.map((one) => growthOf(one).seals[place]));
  return [0, 1, 2, 3].map((place): Item | null => {
    const id = isSaint(spirit) ? (isOpen(world) ? least(place) : 0) : growthOf(spirit).seals[place];
    return id ? some(world, id, 1) : null;
  });
}

const slotsOf = (world: World, spirit: Spirit) =>
  sealsOf(world, spirit).map((data, place) => ({ subType: place + 1, data }));

export function detailOf(world: World, spirit: Spirit): Given<TutengDetail> {
  const skills = skillStars.map((_, index) => skillOf(spirit, index + 1));
  const skills2 = isSaint(spirit) ? saintStages.map(saintSkill) : [];
  const worn = new Map<number, number>();
  for (const seal of sealsOf(world, spirit)) {
    const { attrs = [] } = (seal?.shouhun ?? {}) as { attrs?: { key: number; value: number }[] };
    for (const { key, value } of attrs) worn.set(key, (worn.get(key) ?? 0) + value);
  }
  return {
    ...{ base: spirit, attrs: attrsOf(spirit), skills, skillsOpen: skillStars, skills2 },
    ...{ skillsOpen2: isSaint(spirit) ? saintStages : [], biaoQian: skills[0].biaoQian },
    ...{ shouhun: slotsOf(world, spirit), shouhunAttrs: [...worn].map(([key, value]) => ({ key, value })) },
    ...{ skillDesc: skills[reached(skillStars, spirit.star) - 1].desc, skillDesc2: saintSkill(spirit.lv).desc },
    canUseShouhun: Number(isOpen(world)),
  } as Given<TutengDetail>;
}

function entryOf(world: World, spirit: Spirit): Given<TutengInfo> {
  const { isAwake } = growthOf(spirit);
  const next = isSaint(spirit) ? prices.stage(world, spirit) : prices.star(world, spirit);
  const canWake = !isAwake && isPayable(world, prices.wake(world, spirit)[0]);
  const canRise = isAwake && isPayable(world, next[0]);
  const skill = [skillOf(spirit, 1), ...(isSaint(spirit) ? [saintSkill(spirit.lv)] : [])];
  const activeCost = isAwake ? null : prices.wake(world, spirit)[0];
  return { base: spirit, activeCost, status: (canWake ? 2 + 4 : 0) + (canRise ? 8 + 16 : 0), skill };
}

export function bookOf(spirit: Spirit): Given<TutengTujianInfo> {
  const { book, isAwake } = growthOf(spirit);
  const attrs = (step: number) => [101, 102].map((key, index) => ({ key, value: [760, 110][index] * step }));
  const risen = isAwake ? 1 + (isSaint(spirit) ? spirit.lv : spirit.star) : 0;
  const status = book > TOP.star ? 2 : Number(risen > book);
  return {
    ...{ tuTengBase: spirit, attrs: attrs(Math.max(book, 1)), nextAttrs: book ? attrs(book + 1) : [] },
    ...{ needStar: book, status, name: spirit.name },
  };
}

const seatStars = [0, 0, 2, 4, 6];

export function seatsOf(spirit: Spirit) {
  const { seats, orders: yumingList } = growthOf(spirit);
  const starFor = (place: number) => (spirit.star >= seatStars[place] ? 0 : seatStars[place]);
  const heroList = seats.map((heroUuid, place) => ({ pos: place + 1, heroUuid, dot: 0, star: starFor(place) }));
  const skill = [skillOf(spirit, 1), ...(isSaint(spirit) ? [saintSkill(spirit.lv)] : [])];
  return { base: spirit, heroList, skill, yumingList, yumingCnt: 2 };
}

const awake = (world: World) => spiritsOf(world).filter((spirit) => growthOf(spirit).isAwake);
const sealRow = (world: World, spirit: Spirit) => ({
  tuTengID: spirit.id,
  shouhun: slotsOf(world, spirit),
  type: spirit.type,
  status: Number(isOpen(world)),
});

/** What can be made of the seals in the bag, each as often as it goes. */
export const makeable = (world: World, subType: number) =>
  sealIDs(subType).flatMap((id, step, ids) => {
    const cnt = Math.floor((world.item(id)?.cnt ?? 0) / SEALS_EACH);
    return cnt && ids[step + 1] ? [some(world, ids[step + 1], cnt)] : [];
  });
export const SEAL_PRICE = 6_000;

type Asked = { readonly [field: string]: unknown };
const asked = (world: World, { tuTengID, id }: Asked) => findSpirit(world, tuTengID ?? id);

/** What the screens of the spirits show now, by the answer that tells it. */
export const lingshiDetails = {
  GC_TUTENG_DOT(world: World) {
    const spirits = spiritsOf(world);
    const canLearn = spirits.some((spirit) => bookOf(spirit).status === 1);
    const canGrow = spirits.some((spirit) => entryOf(world, spirit).status);
    return { redFlag: 4 * Number(canLearn) + 8 * Number(canGrow) + 16 * waits(world, 'daily LIUJINDRAW') };
  },
  GC_TUTENG_LIST: (world: World) => ({ list: spiritsOf(world).map((spirit) => entryOf(world, spirit)) }),
  GC_TUTENG_ZHUZHAN_QUERY: (world: World) => ({ list: awake(world).map(seatsOf) }),
  GC_TUTENG_TUJIAN_LIST: (world: World) => ({ list: spiritsOf(world).map(bookOf) }),
  GC_TUTENG_DETAIL_QUERY(world: World, wish: Asked) {
    const spirit = asked(world, wish);
    const best = isSaint(spirit) ? { lv: TOP.stage } : { lv: TOP.lv, star: TOP.star };
    const model = { ...spirit, ...best };
    growths.set(model, growthOf(spirit));
    return { detail: detailOf(world, model) };
  },
  GC_TUTENG_SKILL_LIST(world: World, wish: Asked) {
    const spirit = asked(world, wish);
    const line = (_: unknown, index: number) => ({
      star: index + 1,
      desc: effects[index % 4],
      attrs: attrsOf(spirit, index).slice(index % 4),
      isSkill: Number(index % 3 === 2),
    });
    return { nowStar: spirit.star, list: Array.from({ length: TOP.star }, line) };
  },
  GC_TUTENG_SHENGLING_SKILL_LIST: () => ({
    skillList: Array.from({ length: TOP.stage + 1 }, (_, stage) => saintSkill(stage)),
  }),
  GC_TUTENG_LV_QUERY(world: World, wish: Asked) {
    const spirit = asked(world, wish);
    const state = levelState(spirit);
    const told = { lv: spirit.lv, maxLV: highestFor(spirit), upNeedItems: prices.level(world, spirit), state };
    const attrs = { leftAttrs: attrsOf(spirit), rightAttrs: isSaint(spirit) || state === 4 ? [] : attrsOf(spirit, 1) };
    return { tuTengID: spirit.id, tuTeng: detailOf(world, spirit), ...told, ...attrs };
  },
  GC_TUTENG_STAR_QUERY(world: World, wish: Asked) {
    const spirit = asked(world, wish);
    return {
      tuTengID: spirit.id,
      tuTeng: detailOf(world, spirit),
      starUp: starStep(spirit),
      cost: prices.star(world, spirit),
    };
  },
  GC_TUTENG_JIE_QUERY(world: World, wish: Asked) {
    const spirit = asked(world, wish);
    const jihuoLv = saintStages.find((stage) => stage > spirit.lv) ?? TOP.stage;
    const told = { jihuoLv, maxLV: TOP.stage, skillDesc: saintSkill(jihuoLv).desc };
    return { tuTeng: detailOf(world, spirit), ...told, jieCost: prices.stage(world, spirit)[0] ?? null };
  },
  GC_TUTENG_BASE_QUERY: (world: World, wish: Asked) => ({
    tuTeng: detailOf(world, asked(world, wish)),
    activeCost: [],
  }),
  GC_TUTENG_RED_TAG: (world: World, wish: Asked) => ({ tuTengID: asked(world, wish).id }),
  GC_TUTENG_SHOUHUN_LIST: (world: World) => ({ list: awake(world).map((spirit) => sealRow(world, spirit)) }),
  GC_TUTENG_SHOUHUN_QUERY: (world: World, wish: Asked) => ({ tuteng: sealRow(world, asked(world, wish)) }),
  GC_TUTENG_SHOUHUN_ON(world: World, { subType }: Asked) {
    const place = Number(subType);
    const worn = awake(world).filter((spirit) => !isSaint(spirit) && growthOf(spirit).seals[place - 1]);
    return {
      list: worn.map((spirit) => ({
        tuTengID: spirit.id,
        subType: place,
        shouhun: sealsOf(world, spirit)[place - 1]!,
      })),
    };
  },
  GC_TUTENG_HECHENG_QUERY(world: World, { equipType }: Asked) {
    const type = Number(equipType ?? 1);
    const ids = sealIDs(type);
    const recipe = (id: number, step: number) => ({
      itemData: [some(world, id, 1), some(world, ids[step], 1)],
      cnt: SEALS_EACH,
      price: SEAL_PRICE,
    });
    const red = [1, 2, 3, 4].reduce((bits, kind) => bits | (makeable(world, kind).length ? 1 << kind : 0), 0);
    return { equipType: type, equipList: ids.slice(1).map(recipe), redBits: red };
  },
  GC_TUTENG_HECHENG_QUICK_QUERY(world: World, { equipType }: Asked) {
    const itemList = makeable(world, Number(equipType));
    const needJinbi = itemList.reduce((sum, { cnt }) => sum + cnt * SEAL_PRICE, 0);
    return { equipPos: Number(equipType), itemList, needJinbi };
  },
};

/** A star more, with all that it changes. */
export function starStep(spirit: Spirit) {
  const { star } = spirit;
  const next = Math.min(star + 1, TOP.star);
  const level = (stars: number) => reached(skillStars, stars);
  const skills = [
    skillOf(spirit, level(star)),
    ...(next > star ? [skillOf(spirit, Math.min(5, level(star) + 1))] : []),
  ];
  return {
    ...{
      leftStar: star,
      rightStar: next,
      leftMaxLv: highestFor(spirit),
      rightaxLv: highestFor({ ...spirit, star: next }),
    },
    ...{ leftAttrs: attrsOf(spirit), rightAttrs: next > star ? attrsOf(spirit, 14) : [], skills },
  };
}
