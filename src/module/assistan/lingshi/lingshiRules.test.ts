import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import '../../bag/BagDispatch';
import { HeroData } from '../../../data/HeroData';
import {
  AttrPair,
  HeroSimple,
  ItemData,
  ShouhunData,
  SkillInfo,
  TutengBase,
  TutengDetail,
  TutengInfo,
  TutengZhuzhanHero,
  TutengZhuzhanInfo,
} from '../../../net/wire/records';
import { candidatesFor, redSeats } from './attachRules';
import { LingshiData } from './LingshiData';
import { compareAttr, flipCommand, hasBetterSeal, neighbour, saintSkillOf, sealsFor, skillOf } from './lingshiRules';

const { push } = fakeServer();

const base = (id: number, more: Partial<TutengBase> = {}) => Object.assign(new TutengBase(), { id, color: 5, ...more });
const entry = (id: number, status = 0, cnt = 0, more: Partial<TutengBase> = {}) =>
  Object.assign(new TutengInfo(), { base: base(id, more), status, activeCost: cnt ? new ItemData(id, cnt) : null });

beforeEach(() => emptyForFreshLogin());

test('those to be woken come first, then those to be raised, then the own, each by quality, stars and id', () => {
  LingshiData.setList([
    entry(1, 0, 40, { color: 7 }),
    entry(4, 0, 0, { color: 6 }),
    entry(3, 0, 0, { color: 6 }),
    entry(5, 0, 0, { color: 6, star: 2 }),
    entry(6, 8, 0, { type: 1 }),
    entry(2, 2, 40),
  ]);
  expect(LingshiData.list.map((one) => one.base.id)).toEqual([2, 6, 5, 3, 4, 1]);
  expect([LingshiData.getActLingshiIDs(), LingshiData.getActLingshiIDs(false)]).toEqual([
    [6, 5, 3, 4],
    [5, 3, 4],
  ]);
  expect([LingshiData.isShengLingshi(6), LingshiData.isShengLingshi(5), LingshiData.isShengLingshi(9)]).toEqual([
    true,
    false,
    false,
  ]);
  emptyForFreshLogin();
  expect([LingshiData.getLingshiByID(6), LingshiData.getActLingshiIDs()]).toEqual([null, []]);
});

test.each([
  [0, 1],
  [2, 1],
  [3, 2],
  [8, 2],
  [9, 3],
  [15, 3],
])('with %i stars, or stages, the skill is number %i', (now, expected) => {
  const skills = [1, 2, 3].map((id) => Object.assign(new SkillInfo(), { id }));
  const starts = [1, 3, 9];
  const ordinary = { base: base(1, { star: now }), skills, skillsOpen: starts };
  const saint = { base: base(1, { lv: now }), skills2: skills, skillsOpen2: starts };
  expect(skillOf(Object.assign(new TutengDetail(), ordinary))?.id).toBe(expected);
  expect(saintSkillOf(Object.assign(new TutengDetail(), saint))?.id).toBe(expected);
});

test('the arrows go round and round; from nowhere they begin at an end', () => {
  const steps = (ids: number[], id: number) => [neighbour(ids, id, -1), neighbour(ids, id, 1)];
  expect([steps([4, 5, 6], 4), steps([4, 5, 6], 6), steps([4], 4), steps([4, 5, 6], 9), steps([], 4)]).toEqual([
    [6, 5],
    [5, 4],
    [4, 4],
    [6, 4],
    [undefined, undefined],
  ]);
});

const seal = (id: number, subType: number, color = 3) => ({ id, cnt: 1, mainType: 12, subType, color });

test('a better seal has a higher number in its own kind; the best of the bag come first', () => {
  expect(hasBetterSeal(1, null)).toBe(false);
  push('GC_ITEM_LIST', {
    items: [seal(11, 1), seal(13, 1), seal(12, 1, 5), seal(29, 2), { ...seal(99, 1), mainType: 1 }],
  });
  const worn = (id: number) => new ItemData(id);
  expect([
    hasBetterSeal(1, null),
    hasBetterSeal(1, worn(12)),
    hasBetterSeal(1, worn(13)),
    hasBetterSeal(3, null),
  ]).toEqual([true, true, false, false]);
  expect(sealsFor(1).map(({ id }) => id)).toEqual([12, 13, 11]);
});

test('attributes are compared with those of the worn seal', () => {
  const shouhun = Object.assign(new ShouhunData(), { attrs: [new AttrPair(101, 100), new AttrPair(109, 500)] });
  const worn = Object.assign(new ItemData(), { shouhun });
  const texts = [new AttrPair(101, 160), new AttrPair(101, 100), new AttrPair(109, 250), new AttrPair(102, 7)].map(
    (attr) => compareAttr(attr, worn)?.text,
  );
  expect(texts).toEqual(['（+60）', undefined, '（-2.5%）', '（+7）']);
  expect(compareAttr(new AttrPair(101, 160), null)?.text).toBe('（+160）');
});

test('a saint commands only so many, and lets go of one at any time', () => {
  const row = (yumingList: number[]) => Object.assign(new TutengZhuzhanInfo(), { yumingList, yumingCnt: 2 });
  expect(flipCommand(row([1, 0, 0, 0, 0]), 3)).toEqual([1, 0, 0, 1, 0]);
  expect(flipCommand(row([1, 0, 0, 1, 0]), 1)).toBeUndefined();
  expect(flipCommand(row([1, 1, 0, 1, 0]), 1)).toEqual([1, 0, 0, 1, 0]);
});

test('heroes of 11 stars who are not with the spirit yet can join it; so many empty seats are red', () => {
  const hero = (heroUuid: string, star: number) => Object.assign(new HeroSimple(), { heroUuid, star, id: 1 });
  HeroData.initHero([hero('a', 12), hero('b', 11), hero('c', 10), hero('d', 15)]);
  const seat = (heroUuid: string, star = 0) => Object.assign(new TutengZhuzhanHero(), { heroUuid, star });
  const row = (type: number, ...heroList: TutengZhuzhanHero[]) =>
    Object.assign(new TutengZhuzhanInfo(), { base: base(1, { type }), heroList });
  const free = row(0, seat('a'), seat(''), seat(''), seat('', 4));
  const names = (seated?: HeroSimple) => candidatesFor(free, seated).map(({ heroUuid }) => heroUuid);
  expect([names().sort(), names(HeroData.getHeroByUuid('a'))[0]]).toEqual([['b', 'd'], 'a']);
  expect(redSeats(row(0, seat(''), seat(''), seat(''), seat('', 4)))).toEqual([true, true, false, false]);
  expect(redSeats(free)).toEqual([false, true, false, false]);
  expect(redSeats(row(1, seat(''), seat('')))).toEqual([false, false]);
});
