import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import type { Button } from '../../engine/ui';
import { ItemData, TianzunSelectItem, YunyingIconInfo } from '../../net/wire/records';
import '../bag/BagDispatch';
import { EventButton, offerOf } from '../comp/draw/EventButton';
import { PackRow } from '../comp/draw/PackRow';
import { TianZunAutoPanel } from './TianZunAutoPanel';
import { TianZunGiftPanel } from './TianZunGiftPanel';
import './TianzunDrawDispatch';
import { TianZunPanel } from './TianZunPanel';
import { TianZunSelectPanel } from './TianZunSelectPanel';

const { sent, bring, push, said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const rewards = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});

const item = (id: number) => Object.assign(new ItemData(), { id, name: `item ${id}`, cnt: 1, color: 7 });
const told = { drawCost1: item(503), drawCost2: { ...item(503), cnt: 10 }, drawCnt1: 1, drawCnt2: 10 };
const query = (nowCnt: number, needCnt: number, more = {}) =>
  bring('GC_TIANZUNDRAW_QUERY', {
    ...told,
    selectData: { selectItem: { item: item(1), icon: 0 }, nowCnt, needCnt },
    ...more,
  });

beforeEach(() => {
  for (const Panel of [TianZunPanel, TianZunSelectPanel, TianZunAutoPanel, TianZunGiftPanel]) {
    (Panel as typeof TianZunPanel).getInstance().close();
  }
  frame.tick(4000);
  for (const spy of [tips, rewards]) spy.mockClear();
  sent.length = 0;
});

test.each([
  ['0/100', 0, 100, 1],
  ['50/100', 50, 100, 69.5],
  ['100/100', 100, 100, 139],
  ['130/100', 130, 100, 139],
])('the way to the certain treasure is shown: %s', (text, now, need, width) => {
  const page = showBlank(TianZunPanel);
  query(now, need);
  expect([page.ui.txtProgress.text, page.ui.imgProgress.clip?.width]).toEqual([text, width]);
});

test('a double tap draws once, and what was drawn shows only while the page does', () => {
  const page = showBlank(TianZunPanel);
  query(1, 80);
  page.ui.btnDraw2.emit('click');
  page.ui.btnDraw2.emit('click');
  expect(said()).toEqual(['CG_TIANZUNDRAW_DO 2']);
  push('GC_TIANZUNDRAW_DO', { kind: 2, items: [item(1), item(2)], extraItem: item(3) });
  expect(rewards.mock.lastCall?.[0].map(({ id }) => id)).toEqual([1, 2, 3]);
  page.ui.btnDraw2.emit('click');
  page.close();
  push('GC_TIANZUNDRAW_DO', { kind: 2, items: [item(1)], extraItem: null });
  expect([said(), rewards.mock.calls.length]).toEqual([['CG_TIANZUNDRAW_DO 2'], 1]);
});

test('another wish shows at once; one of the own choice glows until the next', () => {
  const page = showBlank(TianZunPanel);
  query(1, 80);
  const { wish } = page.ui;
  bring('GC_TIANZUNDRAW_SELECT_QUERY', {
    index: 1,
    selectItem: [new TianzunSelectItem(item(9)), { item: null, icon: 44 }],
  });
  push('GC_TIANZUNDRAW_SELECT_DO', { index: 2 });
  expect([wish.data, wish.childByName('wish') !== null]).toEqual([null, true]);
  push('GC_TIANZUNDRAW_SELECT_DO', { index: 1 });
  expect([wish.data?.id, wish.childByName('wish')]).toEqual([9, null]);
});

test('nobody is asked for a wish who has left the vault', () => {
  showBlank(TianZunPanel).close();
  bring('GC_TIANZUNDRAW_SELECT_QUERY', { index: 1, needCnt: 80 });
  expect(TianZunAutoPanel.getInstance().isOpen).toBe(false);
});

test('exactly as many treasures are wished for as before, in the order of the choice', () => {
  const dialog = showBlank(TianZunSelectPanel);
  bring('GC_TIANZUNDRAW_SELECT_2_QUERY', { items: [1, 2, 3, 4, 5].map(item), itemsIndex: [1, 3, 4] });
  const { list, btnOK, txtCnt } = dialog.ui;
  const tap = (place: number) => {
    list.mouseHandler!('down', place, undefined as never);
    list.mouseHandler!('click', place, undefined as never);
  };
  tap(4);
  expect(tips.mock.lastCall).toEqual(['最多只能选择3个法宝']);
  tap(0);
  expect(txtCnt.html).toContain('#747372');
  btnOK.emit('click');
  expect([tips.mock.lastCall, said()]).toEqual([['请选择3个法宝'], []]);
  tap(4);
  btnOK.emit('click');
  btnOK.emit('click');
  expect(said()).toEqual(['CG_TIANZUNDRAW_SELECT_2_DO 3,4,5']);
  push('GC_TIANZUNDRAW_SELECT_2_DO', { indexes: [3, 4, 5] });
  expect(dialog.isOpen).toBe(false);
});

test('an event shows for as long as it lasts', () => {
  vi.useFakeTimers({ now: 1000 });
  const icon = (leftTime: number) => Object.assign(new YunyingIconInfo(), { leftTime, panelID: 2391, panelParm: 'a' });
  expect([offerOf(null), offerOf(icon(0))]).toEqual([undefined, undefined]);
  const button = stage.addChild(blankWidget(EventButton));
  button.show(offerOf(icon(5)));
  button.emit('click');
  expect([button.visible, button.ui.txtTime.text, said()]).toEqual([true, '5秒', ['CG_PANEL_OPEN 2391 a 0']]);
  vi.setSystemTime(6001);
  frame.tick(1000);
  expect(button.visible).toBe(false);
  vi.useRealTimers();
});

test('the daily gift of the spirits can be taken, too', () => {
  const shop = showBlank(TianZunGiftPanel);
  shop.GC_LIUJINDRAW_LIBAO_QUERY(0, item(1), [], 60);
  shop.redraw();
  shop.ui.btnDaily.emit('click');
  shop.ui.btnDaily.emit('click');
  expect(said()).toEqual(['CG_LIUJINDRAW_LIBAO_GET']);
});

test('a pack is asked about before it is paid with an item, whatever the bag holds, and sold out at its limit', () => {
  const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
  const shop = showBlank(TianZunGiftPanel);
  const pack = { id: 7, name: 'A & B', cost: item(102), buyItem: null, nowCnt: 1, maxCnt: 2, type: 1 };
  bring('GC_TIANZUNDRAW_LIBAO_QUERY', { list: [pack, { ...pack, nowCnt: 2 }], dailyItem: item(1), leftTime: 60 });
  const rows = shop.ui.list.array.map((_, index) => {
    const row = blankWidget(PackRow);
    shop.ui.list.renderHandler!(row, index, shop.ui.list.array[index]);
    return row;
  });
  const buttons = rows.map(({ ui }) => ui.price.children[0] as Button);
  expect(rows.map(({ ui }, index) => [buttons[index].visible, buttons[index].label, ui.txtLimit.text])).toEqual([
    [true, '1', '每日限购1/2'],
    [false, '1', '每日限购2/2'],
  ]);
  buttons[0].emit('click');
  expect(said()).toEqual([]);
  expect(ask.mock.lastCall?.[1]).toBe('收否花费item 102x1购买A &amp; B？');
  ask.mock.lastCall?.[2]?.();
  buttons[0].emit('click');
  expect(said()).toEqual(['CG_TIANZUNDRAW_LIBAO_BUY 7']);
});
