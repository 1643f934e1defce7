import { describe, expect, test } from 'vitest';
import { FabaoDetail, HeroDetailInfo } from '../../../net/wire/records';
import {
  canRise,
  effectOf,
  isPageRed,
  isRedAt,
  lockAt,
  offersFor,
  placeOn,
  positionAt,
  recount,
} from './treasurePlaces';

const treasure = (id: number, more: { color?: number; lv?: number; putOnCnt?: number } = {}) =>
  Object.assign(new FabaoDetail(), {
    faPaoBase: { id, color: 4, lv: 0, ...more },
    lvUpShow: [0, 1].map((lv) => ({ lv, skillDesc: `effect ${lv}` })),
    putOnCnt: more.putOnCnt ?? 0,
    putOnMax: 2,
  });

const hero = (star: number, faBaoLianXinJie: number, slots: object[], heroUuid = 'a') =>
  Object.assign(new HeroDetailInfo(), { heroSimple: { heroUuid, star }, faBaoLianXinJie, faBaos: slots });

/** Position 5 needs five stars, position 12 the fourth stage. */
const slots = Array.from({ length: 16 }, (_, index) => ({
  faBao: null,
  openStar: index < 8 ? index + 1 : 0,
  openJie: index < 8 ? 9 : index - 7,
}));

describe('the sixteen positions', () => {
  test.each([
    { page: 0, place: 0, position: 1 },
    { page: 0, place: 7, position: 8 },
    { page: 1, place: 0, position: 9 },
    { page: 1, place: 7, position: 16 },
  ])('page $page, place $place is position $position, and has its bit', ({ page, place, position }) => {
    expect(positionAt(page, place)).toBe(position);
    expect([placeOn(page, position), placeOn(1 - page, position)]).toEqual([place, undefined]);
    const dots = 2 ** position;
    expect(isRedAt(dots, position)).toBe(true);
    expect([isPageRed(dots, page), isPageRed(dots, 1 - page)]).toEqual([true, false]);
  });

  test('what could be strengthened is marked by place, whatever the page, and is no red dot', () => {
    const dots = 2 ** 17 + 2 ** 24;
    expect(Array.from({ length: 8 }, (_, place) => canRise(dots, place))).toEqual([
      true,
      ...Array(6).fill(false),
      true,
    ]);
    expect([isPageRed(dots, 0), isPageRed(dots, 1)]).toEqual([false, false]);
  });

  test.each([
    { position: 5, star: 5, stage: -1, lock: '' },
    { position: 5, star: 4, stage: 9, lock: '5星解锁' },
    { position: 12, star: 0, stage: 4, lock: '' },
    { position: 12, star: 9, stage: 3, lock: '炼星4阶解锁' },
    { position: 9, star: 9, stage: -1, lock: '炼星1阶解锁' },
  ])('position $position with $star stars at stage $stage: "$lock"', ({ position, star, stage, lock }) => {
    expect(lockAt(hero(star, stage, slots), position)).toBe(lock);
  });
});

test('the own treasure is offered first, then the best of those that have no place', () => {
  const all = [treasure(1), treasure(2, { lv: 3 }), treasure(3, { color: 7 }), treasure(4), treasure(5)];
  const ids = (position: number) => offersFor(all, [0, 5, 1], position).map(({ faPaoBase: { id } }) => id);
  expect(ids(1)).toEqual([3, 2, 4]);
  expect(ids(2)).toEqual([5, 3, 2, 4]);
});

test.each([
  [-1, 'effect 0'],
  [1, 'effect 1'],
  [8, ''],
])('at level %i a treasure tells "%s"', (lv, effect) => {
  expect(effectOf(treasure(1, { lv }))).toBe(effect);
});

test('how many wear a treasure is known after each change', () => {
  const wearing = (uuid: string, ...worn: FabaoDetail[]) =>
    hero(
      1,
      0,
      worn.map((faBao) => ({ faBao, openStar: 0, openJie: 0 })),
      uuid,
    );
  const list = [treasure(1, { putOnCnt: 1 }), treasure(2), treasure(3, { putOnCnt: 2 })];
  const counts = (before: HeroDetailInfo, after: HeroDetailInfo) =>
    recount(list, before, after).map(({ putOnCnt }) => putOnCnt);
  // Off with the first, on with the second; the third was taken from somebody.
  const after = wearing('a', treasure(2, { putOnCnt: 1 }), treasure(3, { putOnCnt: 2 }));
  expect(counts(wearing('a', treasure(1)), after)).toEqual([0, 1, 2]);
  // Another hero has taken nothing off.
  expect(counts(wearing('b', treasure(1)), after)).toEqual([1, 1, 2]);
});
