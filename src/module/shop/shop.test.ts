import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { forgetWaived } from '../../core/askOnce';
import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import '../../core/ui/Alert';
import { showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { Node } from '../../engine/ui';
import '../popup/CommonBuyPanel';
import '../popup/CommonRewardPanel';
import { MsgSender } from '../../net/MsgSender';
import type { ShopItemInfo } from '../../net/wire/records';
import { StovePetShopPanel } from '../stove/stovepet/StovePetShopPanel';
import { ShopAutoBuy } from './ShopAutoBuy';
import './JinbiExchangeDispatch';
import { JinBiExchangePanel, rowControls } from './JinBiExchangePanel';
import './ShopDispatch';
import { ShopPanel } from './ShopPanel';
import { costCount, refreshShare } from './shopRules';

const { push, sentNow } = fakeServer();

const types = [3, 1, 2].map((shopType) => ({ shopType, mainType: 2, order: shopType, showItems: [{ id: 101 }] }));
const goods = [2, 1].map((order) => ({ order, itemIndex: order, itemData: { id: 7 }, needItem: { id: 101, cnt: 5 } }));
const calm = { nextRefreshTime: 0, freeCnt: 0, refreshItem: { id: 0 }, autoFlag: 0, showFlag: 0, shopGroup: [] };
const tellShop = (shopType: number, more: object = {}) =>
  push('GC_SHOP_QUERY', {
    shopInfo: types.find((type) => type.shopType === shopType),
    goods,
    fatherShop: shopType,
    ...calm,
    ...more,
  });
const shown = (list: { array: readonly unknown[] }) => (list.array as ShopItemInfo[]).map(({ itemIndex }) => itemIndex);

let shop: ShopPanel;
beforeEach(() => {
  forgetWaived();
  tellShop(1);
  push('GC_SHOP_LIST', { list: types });
  shop = showBlank(ShopPanel);
  sentNow();
});

test('a shop keeps the goods that the player was led to, whichever list comes behind them', () => {
  expect([shown(shop.ui.list), shop.ui.numSecond.visible]).toEqual([[1, 2], false]);
  tellShop(2);
  push('GC_SHOP_LIST', { list: types });
  expect(sentNow()).toEqual([]);
  push('GC_SHOP_LIST', { list: [{ shopType: 9, mainType: 3 }] });
  expect(sentNow()).toEqual([['CG_SHOP_QUERY', 9]]);
  push('GC_SHOP_LIST', { list: [] });
  shop.redraw();
  expect([shop.ui.listShops.array.length, sentNow()]).toEqual([1, []]);
  shop.close();
  push('GC_SHOP_LIST', { list: [] });
  expect(shop.isOpen).toBe(false);
});

test('whoever is led to a shop stays there, also where the list leaves it out', () => {
  MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1017, '9');
  sentNow();
  tellShop(9, { shopInfo: { shopType: 9 } });
  push('GC_SHOP_LIST', { list: types });
  expect(sentNow()).toEqual([]);
  MsgSender.CG_SHOP_LIST(2);
  push('GC_SHOP_LIST', { list: types });
  expect(sentNow().at(-1)).toEqual(['CG_SHOP_QUERY', 1]);
});

test('what is left is asked for after a purchase, and once when the goods are over', () => {
  push('GC_SHOP_BUY', { shopType: 3, itemIndex: 1, item: { id: 8 } });
  push('GC_SHOP_BUY', { shopType: 103, itemIndex: 1, item: { id: 8 } });
  expect(sentNow()).toEqual([]);
  push('GC_SHOP_BUY', { shopType: 1, itemIndex: 1, item: { id: 8 } });
  expect([(shop.ui.list.array[0] as ShopItemInfo).itemData.id, sentNow()]).toEqual([8, [['CG_SHOP_QUERY', 1]]]);

  vi.useFakeTimers({ now: Date.now() });
  tellShop(1, { nextRefreshTime: 2 });
  shop.redraw();
  expect(shop.ui.boxTime.visible).toBe(true);
  for (let second = 0; second < 5; second++) {
    vi.advanceTimersByTime(1000);
    frame.tick(1000);
  }
  expect([shop.ui.boxTime.visible, sentNow()]).toEqual([false, [['CG_SHOP_QUERY', 1]]]);
  vi.useRealTimers();
});

test('goods that were marked and not bought are thrown away only after a yes', () => {
  const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
  const refreshItem = { id: 102, cnt: 20 };
  tellShop(1, { refreshItem, autoFlag: 1, showFlag: 1, costCnt: 1, costMax: 3 });
  shop.redraw();
  const { btnFree, btnCost } = shop.ui;
  expect([btnFree.visible, btnCost.visible, btnCost.label]).toEqual([false, true, '20（2/3）']);
  tap(btnCost);
  expect(sentNow()).toEqual([]);
  // A no, with the box ticked.
  ask.mock.lastCall?.[3]?.(true);
  tap(btnCost);
  expect([ask.mock.calls.length, sentNow()]).toEqual([2, []]);
  ask.mock.lastCall?.[2]?.(true);
  tap(btnCost);
  expect(sentNow(), 'the second tap waits for the answer').toEqual([['CG_SHOP_REFRESH', 1]]);
  tellShop(1, { freeCnt: 1, freeMax: 3, refreshItem });
  shop.redraw();
  expect([btnFree.visible, btnFree.label, btnCost.visible]).toEqual([true, '免费刷新 1/3', false]);
});

test('the shopkeeper leaves after his gift', () => {
  const show = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
  push('GC_SHOP_LIST', { list: types, freeItemsData: [{ id: 7 }], freeItemsState: 0 });
  shop.redraw();
  const { boxGift, figure } = shop.ui;
  expect([boxGift.visible, figure.visible]).toEqual([true, true]);
  tap(boxGift);
  // Its items are part of it.
  shop.ui.gifts.clickHandler?.(0, null);
  expect(sentNow()).toEqual([['CG_SHOP_FREE_GET']]);
  push('GC_SHOP_FREE_GET', { items: [{ id: 7 }] });
  shop.redraw();
  expect([boxGift.visible, figure.visible]).toEqual([false, true]);
  const play = vi.spyOn(figure, 'play').mockImplementation((_action, done) => done?.());
  show.mock.lastCall?.[1]?.();
  expect([play.mock.calls.length, figure.visible]).toEqual([1, false]);
});

test('the bar fills in the last two hours; a single refresh needs no count', () => {
  expect([refreshShare(9e6), refreshShare(3.6e6), refreshShare(0)]).toEqual([0, 0.5, 1]);
  expect([costCount(5, { used: 0, most: 1 }), costCount(5, { used: 1, most: 3 })]).toEqual(['5', '5（2/3）']);
});

test('marks for automatic purchase are asked for once, kept until they are saved, and saved for their shop', () => {
  const rows = [1, 3, 2].map((order) => ({ order, itemIndex: order, itemData: { id: 10 - order } }));
  push('GC_AUTO_BUY_QUERY', { shopType: 22, goods: rows, itemIndex: [2] });
  const dialog = showBlank(ShopAutoBuy);
  expect([shown(dialog.ui.list), sentNow()]).toEqual([[3, 2, 1], []]);
  const cell = dialog.ui.list;
  // The log was asked for, but the player has turned back to the goods since.
  for (const page of [1, 0]) dialog.ui.tab.onSelect(page);
  push('GC_AUTO_BUY_LOGS', { shopType: 22, logs: [] });
  expect([cell.visible, sentNow()]).toEqual([true, [['CG_AUTO_BUY_LOGS', 22]]]);
  dialog.ui.tab.onSelect(1);
  push('GC_AUTO_BUY_LOGS', { shopType: 1, logs: [] });
  expect(cell.visible).toBe(true);
  push('GC_AUTO_BUY_LOGS', { shopType: 22, logs: [] });
  dialog.redraw();
  sentNow();
  expect([cell.visible, dialog.ui.btnSave.visible]).toEqual([false, false]);
  tap(dialog.ui.btnSave);
  expect([sentNow(), dialog.isOpen]).toEqual([[['CG_AUTO_BUY_SAVE', 22, [2]]], false]);
  push('GC_AUTO_BUY_QUERY', { shopType: 1, goods: rows, itemIndex: [] });
  expect(shown(showBlank(ShopAutoBuy).ui.list)).toEqual([3, 2, 1]);
});

test.each([
  [2, 101],
  [3, 102],
  [4, 103],
  [9, 0],
])('the shop of assistant system %i is %i, and never the general one', (system, shopType) => {
  panels.StovePetShopPanel.show(system);
  expect(sentNow()).toEqual([['CG_SHOP_QUERY', shopType]]);
  if (!shopType) return;
  push('GC_SHOP_QUERY', { shopInfo: { shopType, name: '小店' }, goods });
  const dialog = showBlank(StovePetShopPanel);
  expect([dialog.ui.txtTitle.text, shown(dialog.ui.list), shown(shop.ui.list)]).toEqual(['小店', [1, 2], [1, 2]]);
  push('GC_SHOP_BUY', { shopType, itemIndex: 1, item: { id: 8 } });
  expect(sentNow()).toEqual([['CG_SHOP_QUERY', shopType]]);
});

test('gold is had once for each answer, and not while a double gain is celebrated', () => {
  const list = [{ id: 1, needZuanshi: 0, leftCnt: 2 }];
  push('GC_JINBI_EXCHANGE_QUERY', { leftTime: 0, list });
  const dialog = showBlank(JinBiExchangePanel);
  const row = new Node();
  for (const [name, part] of Object.entries(rowControls)) row.addChild(new part() as Node).name = name;
  const press = () => {
    dialog.ui.list.renderHandler?.(row, 0, dialog.ui.list.array[0]);
    tap(row.childByName('btnDo')!);
  };
  press();
  press();
  expect([dialog.ui.txtTime.text, sentNow()]).toEqual(['', [['CG_JINBI_EXCHANGE_DO', 1]]]);
  push('GC_JINBI_EXCHANGE_DO', { item: { id: 101, cnt: 5, name: '灵石' }, isDouble: 1 });
  // The new counts may come only to who asks for them.
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', 1061, '', 0]]);
  push('GC_JINBI_EXCHANGE_QUERY', { leftTime: 0, list });
  press();
  expect([dialog.ui.txtDouble.text, sentNow()]).toEqual(['财源滚滚来，恭喜获得双倍奖励，灵石x5', []]);
});

test('an exchange that opens with 0 seconds left asks once more: its rows may change this very second', () => {
  const dialog = JinBiExchangePanel.getInstance();
  dialog.close();
  push('GC_JINBI_EXCHANGE_QUERY', { leftTime: 0 });
  dialog.open();
  sentNow();
  frame.tick(1000);
  push('GC_JINBI_EXCHANGE_QUERY', { leftTime: 0 });
  for (let second = 0; second < 5; second++) frame.tick(1000);
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', 1061, '', 0]]);
});
