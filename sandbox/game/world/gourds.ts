import type { Given } from '../../../protocol/codec';
import type { BaoyuDetail, BaoyuInfo } from '../../../src/net/wire/records';
import type { Item } from './items';
import { perWorld } from './perWorld';
import { dews } from './supplies';
import type { World } from './World';

interface Gourd {
  id: number;
  name: string;
  type: number;
  color: number;
  star: number;
  /** 0 until it is activated. */
  lv: number;
  /** The level that its quality allows. */
  cap: number;
  openDay: number;
}

const TOP = 60;
const STEP = 10;
/** As many levels as are raised at once. */
const MANY = 5;
const DAY = 12;
/** How far a gourd may be ahead of the others of its kind. */
const AHEAD = 20;

const kinds: [name: string, color: number, star: number, lv: number, openDay: number][] = [
  ['青玉葫芦', 5, 1, 24, 1],
  ['碧波葫芦', 4, 2, 10, 1],
  ['翠竹葫芦', 4, 0, 0, 2],
  ['赤焰葫芦', 6, 1, 38, 1],
  ['流霞葫芦', 5, 0, 20, 3],
  ['丹砂葫芦', 4, 0, 0, 5],
  ['紫金葫芦', 7, 2, 60, 1],
  ['乾坤葫芦', 6, 0, 30, 7],
  ['混沌葫芦', 7, 0, 0, 30],
];

export const gourdsOf = perWorld((): Gourd[] => {
  const gourds = kinds.map(([name, color, star, lv, openDay], index) => {
    const cap = Math.min(TOP, Math.max(STEP, STEP * Math.ceil(lv / STEP)));
    return { id: index + 1, name, type: 1 + Math.floor(index / 3), color, star, lv, cap, openDay };
  });
  return gourds;
});

export const findGourd = (world: World, id: unknown) => {
  const gourds = gourdsOf(world);
  return gourds.find((gourd) => gourd.id === id) ?? gourds[0];
};

/** 1: to be activated, 0: to be levelled up, 2: to be raised in quality. */
export const statusOf = ({ lv, cap }: Gourd) => (lv === 0 ? 1 : lv < cap || lv === TOP ? 0 : 2);

export const nextLevel = (gourd: Gourd, isMulti: boolean) =>
  statusOf(gourd) === 0 ? Math.min(gourd.cap, gourd.lv + (isMulti ? MANY : 1)) : Math.max(1, gourd.lv);

/** The level that the others of its kind must reach first; 0 if none is in the way. */
export function limitOf(world: World, { id, type, lv }: Gourd) {
  const others = gourdsOf(world).filter((gourd) => gourd.type === type && gourd.id !== id && gourd.lv > 0);
  return lv < TOP && others.some((other) => other.lv + AHEAD <= lv) ? lv - AHEAD + 1 : 0;
}

export const gourdPrice = (world: World, gourd: Gourd, isMulti: boolean): Item => {
  const steps = statusOf(gourd) === 0 ? nextLevel(gourd, isMulti) - gourd.lv : 5;
  return { ...world.item(dews[gourd.type - 1])!, cnt: steps * (3 + Math.floor(gourd.lv / STEP)) };
};

const levelAttrs = (lv: number) =>
  lv ? [101, 102].map((key, index) => ({ key, value: (260 - 200 * index) * lv })) : [];

/** Gourds of the last kind have a skill in place of attributes. */
const hasSkill = ({ type }: Gourd) => type === 3;
export const qualityAttrs = (gourd: Gourd, star = gourd.star) =>
  gourd.lv && !hasSkill(gourd) ? [109, 203].map((key) => ({ key, value: 150 * (star + 1) })) : [];
const skillTip = (star: number) => `战斗开始时，收走敌方怒气最高者${20 + 10 * star}点怒气。`;

export function gourdDetail(world: World, gourd: Gourd, isMulti: boolean): Given<BaoyuDetail> {
  const { id, type, color, star, lv } = gourd;
  const status = statusOf(gourd);
  const next = nextLevel(gourd, isMulti);
  return {
    ...{ baoYuID: id, upMore: Number(isMulti), type, icon: id, color, star, lv, lvNext: next, lvMax: TOP, status },
    ...{ lvLimit: limitOf(world, gourd), upCost: lv < TOP ? [gourdPrice(world, gourd, isMulti)] : [] },
    ...{ lvAttrs: levelAttrs(lv), lvAttrsNext: lv < TOP && next > lv ? levelAttrs(next) : [] },
    ...{ qualityAttrs: qualityAttrs(gourd), qualityAttrsNext: qualityAttrs({ ...gourd, lv: 1 }, star + 1) },
    ...{
      qualitySkillTip: hasSkill(gourd) && lv ? skillTip(star) : '',
      qualitySkillTipNext: hasSkill(gourd) ? skillTip(star + 1) : '',
    },
  };
}

function infoOf(world: World, gourd: Gourd): Given<BaoyuInfo> {
  const { id, type, name, color, star, lv, openDay } = gourd;
  const price = gourdPrice(world, gourd, false);
  const canPay = (world.item(price.id)?.cnt ?? 0) >= price.cnt;
  const isDot = Number(canPay && lv < TOP && openDay <= DAY && !limitOf(world, gourd));
  const place = { offsetX: 170, offsetY: 170 };
  return { baoYuID: id, type, name, icon: id, color, star, ...place, lv, lvMax: TOP, needOpenDay: openDay, isDot };
}

type Asked = { readonly [field: string]: unknown };

/** What the screens of gourds show now, by the answer that tells it. */
export const gourdDetails = {
  GC_BAOYU_MAIN_QUERY: (world: World) => ({
    nowOpenDay: DAY,
    list: gourdsOf(world).map((gourd) => infoOf(world, gourd)),
    costItems: dews.map((id) => ({ ...world.item(id)!, cnt: 1 })),
  }),
  GC_BAOYU_DETAIL_QUERY: (world: World, { baoYuID, isMulti }: Asked) => ({
    detail: gourdDetail(world, findGourd(world, baoYuID), isMulti === 1),
  }),
  GC_BAOYU_QUALITY_QUERY(world: World, { baoYuID }: Asked) {
    const { id, lv } = findGourd(world, baoYuID);
    const list = Array.from({ length: TOP / STEP }, (_, index) => {
      const tip = `气血+${1200 * (index + 1)}，攻击+${160 * (index + 1)}<br/>${skillTip(index)}`;
      return {
        lv: Math.max(1, STEP * index),
        titleColor: 3 + Math.min(4, index),
        title: `${'一二三四五六'[index]}阶`,
        tip,
      };
    });
    return { baoYuID: id, lv, list };
  },
  GC_BAOYU_ALL_ATTR_QUERY: () => ({ attrs: levelAttrs(180) }),
};
