import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { type Panels, panels } from '../../../core/panel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { install } from '../../../net/install';
import type { ItemData } from '../../../net/wire/records';
import './ActivityDispatch';
import { CommonRewardPanel } from '../../popup/CommonRewardPanel';
import { MohuPanel, previewOrder } from './draws/MohuPanel';
import { stepsTo, TianciPanel } from './draws/TianciPanel';
import { LonggongRoundPanel, sectorAt } from './longgong/LonggongRoundPanel';
import { OpenServerGiftPanel } from './openServer/OpenServerGiftPanel';
import { layRibbon, moveRibbon } from './openServer/ribbon';
import { ShenmiaoPanel } from './shenmiao/ShenmiaoPanel';
import type { SMNode } from './shenmiao/SMNode';
import { HuangshenWuku } from './wuku/HuangshenWuku';
import { WukuRewardPanel } from './wuku/WukuRewardPanel';

const { sent, push } = fakeServer();
install({ panel: (name) => panels[name as keyof Panels] });
vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const shown = [CommonRewardPanel, WukuRewardPanel].map((Panel) =>
  vi.spyOn(Panel.getInstance(), 'show').mockImplementation(() => {}),
);
const timesShown = () => shown.reduce((sum, { mock }) => sum + mock.calls.length, 0);
const sentOf = (name: string) => sent.filter((message) => message.name === name).length;
function pass(seconds: number) {
  for (let step = 0; step < seconds * 20; step++) frame.tick(50);
}

beforeEach(() => {
  sent.length = 0;
  vi.clearAllMocks();
});

const prizes = [1, 2].map((index) => ({ index, item: { id: index, cnt: 1 } }));
const wheelInfo = (panelID: number) => () =>
  push('GC_ABS_ZHUANPAN_QUERY', { info: { absID: 1, panelID, list: prizes } });
const wheelResult = (panelID: number) => () =>
  push('GC_ABS_ZHUANPAN_DRAW', { count: 1, panelID, rewards: [{ id: 1 }] });

/** What each draw is told first, its page and button, what it asks, and its result. */
const draws: [
  name: string,
  info: () => void,
  page: () => { emit(): void; close(): void },
  ask: string,
  result: () => void,
][] = [
  [
    'an arsenal',
    wheelInfo(2317),
    () => button(showBlank(HuangshenWuku), (page) => page.ui.btnOne.emit('click')),
    'CG_ABS_ZHUANPAN_DRAW',
    wheelResult(2317),
  ],
  [
    'the strip with only two prizes',
    wheelInfo(2330),
    () => button(showBlank(OpenServerGiftPanel), (page) => page.ui.btnOne.emit('click')),
    'CG_ABS_ZHUANPAN_DRAW',
    wheelResult(2330),
  ],
  [
    'the palace, with a prize that lies nowhere',
    () => push('GC_ABS_CAISHEN_ZHUANPAN_QUERY', { absID: 1, items: [{ id: 1, cnt: 1 }] }),
    () => button(showBlank(LonggongRoundPanel), (page) => page.ui.btnSpin.emit('click')),
    'CG_ABS_CAISHEN_ZHUANPAN_DO',
    () => push('GC_ABS_CAISHEN_ZHUANPAN_DO', { absID: 1, item: { id: 99, cnt: 1 } }),
  ],
  [
    'the blessings, fewer than ten',
    () => push('GC_ABS_TIANCI_GIFT_QUERY', { absID: 1, list: [{ item: { id: 1 } }, { item: { id: 2 } }] }),
    () => button(showBlank(TianciPanel), (page) => page.ui.btnDraw.emit('click')),
    'CG_ABS_TIANCI_GIFT_DRAW',
    () => push('GC_ABS_TIANCI_GIFT_DRAW', { absID: 1, index: 2 }),
  ],
  [
    'the furnace without any fire',
    () => push('GC_ABS_MOHU_QUERY', { info: { absID: 1, list: [] } }),
    () => button(showBlank(MohuPanel), (page) => page.ui.btnOne.emit('click')),
    'CG_ABS_MOHU_DO',
    () => push('GC_ABS_MOHU_DO', { kind: 1, items: [{ id: 1 }] }),
  ],
];

function button<Page extends { close(): void }>(page: Page, press: (page: Page) => void) {
  return { emit: () => press(page), close: () => page.close() };
}

test.each(draws)('%s is paid once, shows once, and can be drawn again', (_name, info, open, ask, result) => {
  info();
  const page = open();
  info();
  for (const _tap of [1, 2]) page.emit();
  expect(sentOf(ask)).toBe(1);
  result();
  pass(7);
  expect(timesShown()).toBe(1);
  // Its result has been read.
  shown[1].mock.lastCall?.[1]?.();
  page.emit();
  expect(sentOf(ask)).toBe(2);
  result();
  page.close();
  pass(7);
  expect(timesShown()).toBeLessThanOrEqual(2);
  open().emit();
  expect(sentOf(ask)).toBe(3);
  pass(2);
  page.close();
});

test('a run over the temple board ends with a refusal, and takes no other taps', () => {
  const info = {
    info: { absID: 1, curLv: 1, maxLv: 3, costItem: { id: 1, cnt: 1 }, nowCnt: 9, itemList: [{ index: 1 }] },
  };
  push('GC_ABS_SHENMIAO_QUERY', info);
  const page = showBlank(ShenmiaoPanel);
  const turned = () =>
    sent.flatMap(({ name, fields }) => (name === 'CG_ABS_SHENMIAO_FANPAI' ? Object.values(fields)[1] : []));
  const tap = (slot: number) => (page.ui.board.children[slot - 1] as SMNode).back.emit('click');
  page.ui.btnFive.emit('click');
  tap(9);
  pass(0.3);
  push('GC_ABS_SHENMIAO_FANPAI', { index: 2, item: { id: 5 }, isBig: 0, costCnt: 8 });
  pass(0.4);
  expect(turned()).toEqual([2, 3]);
  // No answer comes.
  pass(3);
  tap(9);
  pass(0.4);
  expect(turned()).toEqual([2, 3, 9]);
  push('GC_ABS_SHENMIAO_GONEXT', { absID: 1, list: [{ index: 3, item: { id: 6 } }] });
  tap(10);
  page.close();
  push('GC_ABS_SHENMIAO_QUERY', info);
  showBlank(ShenmiaoPanel);
  pass(2);
  tap(10);
  pass(0.4);
  expect(turned()).toEqual([2, 3, 9, 10]);
});

test('a strip goes round, however few prizes it has', () => {
  expect(layRibbon(-3, 2).map(({ place }) => place)).toEqual([1, 0, 1, 0, 1, 0, 1, 0]);
  expect(moveRibbon(layRibbon(0, 3), 290, 3)[0]).toEqual({ x: -10, place: 2 });
  expect(layRibbon(5, 0)[0].place).toBe(0);
});

test('wheels and lights point at what was won', () => {
  expect([337.5, 359, 22, 22.5, 315].map(sectorAt)).toEqual([0, 0, 0, 1, 7]);
  expect([stepsTo(1, 1), stepsTo(10, 3)]).toEqual([10, 39]);
  const prize = (showFlag: number, order: number) => ({ item: { id: 1 } as ItemData, showFlag, order });
  const sorted = [prize(0, 9), prize(2, 1), prize(1, 1), prize(0, 10)].sort(previewOrder);
  expect(sorted.map(({ showFlag, order }) => [showFlag, order])).toEqual([
    [1, 1],
    [2, 1],
    [0, 10],
    [0, 9],
  ]);
});
