import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import '../../../core/ui/Alert';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { Press } from '../../../engine/input';
import type { List, Node } from '../../../engine/ui';
import { DayCell } from '../../comp/feature/DayCell';
import '../../popup/HeroTip';
import '../../popup/ItemTip';
import '../../social/role/RoleDispatch';
import { LadderStep } from '../ladder/LadderStep';
import { stepInView } from '../ladder/showLadder';
import { GuoQingLoadPanel } from '../loginDays/GuoQingLoadPanel';
import { KaiFuHaoLiPanel } from '../loginDays/KaiFuHaoLiPanel';
import { LoginGift } from '../loginDays/LoginGift';
import '../huodong/ActivityDispatch';
import '../YunyingDispatch';
import { EightDayGift } from './eightDay/EightDayGift';
import { GiftReciveDialog } from './GiftReciveDialog';
import { presentDay } from './signIn/CalendarPage';
import { SignInPanel2 } from './signIn/SignInPanel2';
import { presentTarget } from './tianMing/TianMingPanel';
import { cellsOf, wayFrom } from './totalCharge/TotalChargePanel';

const { sent, push, sentNow } = fakeServer();
const item = { id: 7, cnt: 1 };

/** Presses a node, and what it lies in, as far as the press goes. */
function tap(node: Node, ...around: Node[]) {
  const press = new Press(node, 0, 0);
  for (const part of [node, ...around]) if (!press.isStopped) part.emit('click', press);
}

/** A row of a list as it is drawn, which blank scenes don't do. */
function rowOf<Row extends Node>(list: List, RowClass: new () => Row, index: number): Row {
  const row = blankWidget(RowClass as never) as unknown as Row;
  list.renderHandler?.(row, index, list.array[index]);
  return row;
}

beforeEach(() => {
  sent.length = 0;
});

test('a day that is not yet due tells what it brings: of a feast wherever it is tapped, of a new server on its slot', () => {
  const tip = vi.spyOn(panels.ItemTip, 'open').mockImplementation(() => {});
  const tipsOf = (Page: typeof GuoQingLoadPanel | typeof KaiFuHaoLiPanel, panelID: number) => {
    push('GC_ABS_DAYREWARD_QUERY', { info: { panelID, list: [{ day: 1, state: 0, reward1: [item] }] } });
    const cell = rowOf(showBlank(Page as typeof KaiFuHaoLiPanel).ui.list, DayCell, 0);
    tap(cell.ui.grid, cell);
    tap(cell);
    return tip.mock.calls.splice(0).length;
  };
  expect([tipsOf(GuoQingLoadPanel, 2365), tipsOf(KaiFuHaoLiPanel, 2333)]).toEqual([2, 1]);
});

describe('signing in', () => {
  const page = showBlank(SignInPanel2);
  const ask = vi.spyOn(panels.Alert, 'open2').mockImplementation(() => {});
  const tip = vi.spyOn(panels.ItemTip, 'open').mockImplementation(() => {});
  const show = (state: number, isRed: number) => {
    push('GC_LOGINSIGN_QUERY', { days: [{ day: 1, item, state }], rewards: [], captions: 'a|b', openFlag: 1, isRed });
    page.redraw();
    return rowOf(page.ui.list, DayCell, 0);
  };

  test('a day is claimed once, wherever it is tapped', () => {
    const cell = show(1, 0);
    tap(cell.ui.grid, cell);
    tap(cell);
    expect(sentNow()).toEqual([['CG_LOGINSIGN_GET', 1]]);
  });

  test.each([
    ['not yet due, it tells what it brings', 0, 0, [1, 0]],
    ['claimed, it does nothing', 2, 1, [0, 0]],
    ['claimed today, without a payment in sight, neither', 3, 0, [0, 0]],
    ['claimed today, it offers a payment for a second time', 3, 1, [0, 1]],
  ])('%s', (_, state, isRed, [tips, questions]) => {
    ask.mockClear();
    tip.mockClear();
    const cell = show(state, isRed);
    tap(cell.ui.grid, cell);
    expect([tip.mock.calls.length, ask.mock.calls.length, sentNow()]).toEqual([tips, questions, []]);
  });
});

test.each([
  [[2, 2, 1, 0], 0],
  [[2, 2, 2, 2, 2, 2, 1, 0], 6],
  [[2, 2, 2, 2, 2, 2, 2, 0], 6],
  [[0, 0], 0],
])('a calendar of %j begins with day %i', (states, index) => {
  expect(presentDay(states.map((state) => ({ state })))).toBe(index);
});

test('the eighth day brings a hero, who shows himself; his day is claimed at once', () => {
  const reveal = vi.spyOn(panels.HeroTip, 'open').mockImplementation(() => {});
  const list = Array.from({ length: 8 }, (_, index) => ({ day: index + 1, item, state: index === 7 ? 1 : 2 }));
  const page = showBlank(EightDayGift);
  push('GC_EIGHTDAYGIFT_QUERY', { list, nowDay: 8 });
  page.redraw();
  for (const _tap of [1, 2]) tap(page.ui.boxLast);
  expect(sentNow()).toEqual([['CG_EIGHTDAYGIFT_GET', 8]]);
  expect(page.ui.redLast.visible).toBe(true);
  push('GC_EIGHTDAYGIFT_GET', { day: 8, result: {} });
  page.redraw();
  expect([reveal.mock.calls.length, page.ui.redLast.visible]).toEqual([1, false]);
});

test('a gift code goes as it was typed, and never longer than a message holds', () => {
  const page = showBlank(GiftReciveDialog);
  const { input, btnGet } = page.ui;
  tap(btnGet);
  expect(sentNow()).toEqual([]);
  input.text = ' AbC ';
  tap(btnGet);
  expect([sentNow(), input.maxChars]).toEqual([[['CG_CDK', ' AbC ']], 100]);
});

test('a step of login gifts claims also by its items, and the ladder shows the last that is due', () => {
  const list = [3, 1, 1, 0].map((state, index) => ({ day: index + 1, reward1: [item], state }));
  push('GC_ABS_DAYREWARD_QUERY', { info: { absID: 9, panelID: 2311, list } });
  const page = showBlank(LoginGift);
  const steps = page.ui.list.array as { text: string; state: number }[];
  expect(steps.map(({ text, state }) => [text, state])).toEqual([
    ['第4天福利', 0],
    ['第3天福利', 1],
    ['第2天福利', 1],
    ['第1天福利', 2],
  ]);
  expect(stepInView(steps)).toBe(2);
  const row = rowOf(page.ui.list, LadderStep, 1);
  for (const _tap of [1, 2]) tap(row.ui.box);
  expect(sentNow()).toEqual([['CG_ABS_DAYREWARD_GET', 9, 3]]);

  // He stays where he is when it has been claimed.
  const scroll = vi.spyOn(page.ui.list, 'scrollTo');
  push('GC_ABS_DAYREWARD_QUERY', { info: { absID: 9, panelID: 2311, list: list.slice(0, 3) } });
  page.redraw();
  expect([page.ui.list.array.length, scroll.mock.calls.length]).toEqual([3, 0]);
});

test.each([
  [[2, 0, 1, 0, 0, 0], 2],
  [[2, 3, 0, 0, 0, 0], 2],
  [[2, 3, 2, 3, 2, 3], 5],
  [[2, 3], 1],
  [[], 0],
])('of targets %j the player sees number %i', (states, index) => {
  expect(presentTarget(states.map((state) => ({ state })))).toBe(index);
});

test('payments wind down two by two; a last one that is alone stands on the right', () => {
  const tiers = [1, 2, 3, 4, 5].map((id) => ({ id, state: id === 4 ? 1 : 0 })) as never[];
  const cells = cellsOf(tiers);
  expect(cells.map((cell) => cell?.id ?? 0)).toEqual([1, 2, 3, 4, 0, 5]);
  expect(cells.map((_, index) => wayFrom(cells, index)?.to)).toEqual([
    ...['right', 'down', undefined, 'left', undefined, undefined],
  ]);
  expect(wayFrom(cells, 1)?.isLit).toBe(true);
  expect(cellsOf(tiers.slice(0, 4))).toHaveLength(4);
});
