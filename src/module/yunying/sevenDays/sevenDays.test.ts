import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import type { Press } from '../../../engine/input';
import { MsgSender } from '../../../net/MsgSender';
import '../YunyingDispatch';
import { SevenDayGiftPanel } from './SevenDayGiftPanel';
import { SevenDayTargetPanel } from './SevenDayTargetPanel';
import { openSeries, presentEntry } from './series';
import { compare, inOrder, type TargetRow } from './targetRows';

const { sent, push, sentNow } = fakeServer();

const aim = (id: number, state: number) => ({ kind: 'aim', id, state }) as TargetRow;
const pack = (id: number, leftCnt = 1, newPrice = 60) => ({ kind: 'discount', id, leftCnt, newPrice }) as TargetRow;
const free = (id: number) => pack(id, 1, 0);
const ids = (rows: readonly TargetRow[]) => rows.map(({ id }) => id);

test.each([
  ['targets: due, to come, claimed', [aim(1, 2), aim(2, 0), aim(3, 1)], [3, 2, 1]],
  ['what is free stands among the targets that are due, before the others', [aim(1, 0), aim(3, 1), free(2)], [2, 3, 1]],
  ['packs that are left come before what is finished', [pack(1, 0), aim(2, 2), pack(4), aim(3, 0)], [3, 4, 1, 2]],
])('rows of a day: %s', (_, rows, order) => {
  expect(ids(inOrder(rows))).toEqual(order);
  expect(ids(inOrder([...rows].reverse()))).toEqual(order);
});

test('where the rules go round in a ring, each row still shows once, and pairs outside it keep their order', () => {
  // The target that is due comes before the one to come, that before the pack, and the pack before the first.
  const ring = [aim(3, 1), aim(1, 0), pack(2)];
  expect(
    [compare(ring[0], ring[1]), compare(ring[1], ring[2]), compare(ring[2], ring[0])].every((way) => way < 0),
  ).toBe(true);
  const order = ids(inOrder([aim(9, 2), ...ring]));
  expect([...order].sort()).toEqual([1, 2, 3, 9]);
  expect(order.at(-1)).toBe(9);
});

const page = (bg: number) => ({ bg }) as never;
const tag = (tagName: string, openDay = 0) => ({ tagName, openDay }) as never;

test.each([
  [
    'closed ones keep their packs to themselves',
    [tag('a', 3), tag('b'), tag('c')],
    [1, 2, 3],
    [
      ['b', 2],
      ['c', 3],
    ],
  ],
  ['only the open ones have packs', [tag('a', 3), tag('b')], [2], [['b', 2]]],
  ['no tabs at all', [], [1], [[undefined, 1]]],
  ['nothing to sell', [tag('a')], [], []],
])('series of packs: %s', (_, tags, pages, expected) => {
  const series = openSeries({ tags, data: pages.map(page) });
  expect(series.map((shown) => [shown.tag?.tagName, shown.page.bg])).toEqual(expected);
});

test('a series begins with what is on sale or is today, else with its end', () => {
  const days = (states: number[]) => states.map((state, index) => ({ state, day: index + 1 }));
  expect(presentEntry(days([2, 1, 0]), 1)).toBe(0);
  expect(presentEntry(days([2, 2, 1]), 9)).toBe(2);
  expect(presentEntry(days([2, 2, 2]), 9)).toBe(2);
  expect(presentEntry([], 1)).toBe(0);
});

const targets = showBlank(SevenDayTargetPanel);
const { dayList, list } = targets.ui;
const dayData = (day: number, name: string) => ({
  day,
  tags: [{ tagName: name, aims: [{ id: day, desc: name }], libaos: [], buyLibaos: [] }],
});
const choose = (index: number) => dayList.mouseHandler?.('click', index, {} as Press);

beforeEach(() => {
  targets.close();
  sent.length = 0;
});

test('only the rows of the chosen day show, and each day is asked for once', () => {
  const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  MsgSender.CG_PANEL_OPEN(2400, '');
  sent.length = 0;
  push('GC_SEVENDAYTARGET_QUERY', { nowDay: 3, dayData: dayData(3, 'third') });
  targets.load();
  expect([sentNow(), list.array]).toEqual([[['CG_SEVENDAYTARGET_DAY_QUERY', 1]], []]);
  push('GC_SEVENDAYTARGET_DAY_QUERY', { dayData: dayData(1, 'first') });
  expect(ids(list.array as TargetRow[])).toEqual([1]);
  expect(sentNow()).toEqual([]);

  choose(1);
  choose(2);
  expect([sentNow().length, list.array]).toEqual([2, []]);
  push('GC_SEVENDAYTARGET_DAY_QUERY', { dayData: dayData(2, 'second') });
  expect(list.array).toEqual([]);
  push('GC_SEVENDAYTARGET_DAY_QUERY', { dayData: dayData(3, 'third') });
  expect(ids(list.array as TargetRow[])).toEqual([3]);
  choose(3);
  expect([tips.mock.lastCall, sentNow()]).toEqual([['第4天开放'], []]);
});

test('news about another day leave the rows where they are, but nothing is claimed twice meanwhile', () => {
  push('GC_SEVENDAYTARGET_QUERY', { nowDay: 3, dayData: dayData(1, 'first') });
  targets.load();
  choose(1);
  push('GC_SEVENDAYTARGET_DAY_QUERY', { dayData: dayData(2, 'second') });
  sent.length = 0;
  push('GC_SEVENDAYTARGET_QUERY', { nowDay: 3, dayData: dayData(1, 'first') });
  expect([sentNow(), ids(list.array as TargetRow[]), list.mouseEnabled]).toEqual([
    [['CG_SEVENDAYTARGET_DAY_QUERY', 2]],
    [2],
    false,
  ]);
  push('GC_SEVENDAYTARGET_DAY_QUERY', { dayData: dayData(2, 'second') });
  expect(list.mouseEnabled).toBe(true);
});

test('a series that ends while it is looked at makes room for the one that goes on', () => {
  const packs = showBlank(SevenDayGiftPanel);
  const tell = (names: string[]) => {
    const data = names.map((_, index) => ({ bg: index + 1, list: [{ day: 1, state: 1, items: [] }] }));
    push('GC_SEVENDAYGIFT_QUERY', {
      info: { today: 1, data, tags: names.map((tagName) => ({ tagName, openDay: 0 })) },
    });
    packs.redraw();
  };
  packs.close();
  tell(['a', 'b']);
  packs.load();
  expect(packs.ui.imgBg.skin).toContain('/2.jpg');
  tell(['a']);
  expect([packs.ui.imgBg.skin.endsWith('/1.jpg'), packs.ui.price.visible]).toEqual([true, true]);
});
