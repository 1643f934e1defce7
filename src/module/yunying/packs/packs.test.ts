import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import type { List } from '../../../engine/ui';
import type { AbsShopItem } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import '../../popup/CommonBuyPanel';
import { PackRow } from '../../comp/draw/PackRow';
import { GoodsRow } from '../../comp/feature/GoodsRow';
import type { PriceButton } from '../../comp/feature/PriceButton';
import '../chongzhi/PayHelper';
import { HdExchangePanel } from '../fuli/hdExchange/HdExchangePanel';
import { HdShop2Panel } from '../fuli/hdShop/HdShop2Panel';
import { HdShopPanel, linesOf } from '../fuli/hdShop/HdShopPanel';
import { LimitSalePanel } from '../fuli/hdShop/LimitSalePanel';
import { LimitShop } from '../fuli/limitShop/LimitShop';
import '../huodong/ActivityDispatch';
import { DiscountShopPanel } from '../huodong/shop/DiscountShopPanel';
import { SpringShopPanel } from '../huodong/shop/SpringShopPanel';
import { WeekzlLibaoPanel } from '../huodong/shop/WeekzlLibaoPanel';
import '../YunyingDispatch';

PlatformData.cur = new PlatformData();
const { sent, push, sentNow } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const buttonOf = (price: PriceButton) => price.children[0];
const ids = (list: List) => list.array.map((entry) => (entry as { id: number }).id);

const buyItem = { buyID: 5, cost: 6 };
const jade = { id: 102, cnt: 20, name: '仙玉' };
const pack = (id: number, more: object = {}) => ({
  ...{ id, order: id, curCnt: 0, maxCnt: 1, items: [{ id: 7 }], buyItem: null, useItem: null },
  ...{ showLine: 1, isRecommend: 0, bigIcon: 0, ...more },
});
const tell = (panelID: number, list: object[], more: object = {}) =>
  push('GC_ABS_SHOP_QUERY', { info: { panelID, absID: 9, list, ad: 1, ...more } });

beforeEach(() => {
  sent.length = 0;
  tips.mockClear();
});

test('what can still be had comes first; a pack that is sold out takes no money', () => {
  const money = pack(3, { buyItem });
  tell(2346, [pack(1, { curCnt: 1, buyItem }), money, pack(2), pack(4, { maxCnt: 0, buyItem })]);
  const page = showBlank(HdShop2Panel);
  expect(ids(page.ui.list)).toEqual([2, 3, 1, 4]);
  const row = blankWidget(PackRow);
  const show = (index: number) => page.ui.list.renderHandler?.(row, index, page.ui.list.array[index]);
  for (const index of [2, 3]) {
    show(index);
    expect(buttonOf(row.ui.price).visible).toBe(false);
  }
  tap(row.ui.price.children[1]);
  expect([tips.mock.lastCall, sentNow()]).toEqual([['道具已售完'], []]);
  show(1);
  tap(buttonOf(row.ui.price));
  expect(sentNow()).toEqual([['CG_BUY_CHECK', 5]]);
});

test.each([
  ['an order on both sides counts', [pack(1, { order: 5 }), pack(2, { order: 1 })], [2, 1]],
  ['else the id does', [pack(2, { order: 1 }), pack(1, { order: 0 })], [1, 2]],
])('event packs: %s', (_name, packs, expected) => {
  tell(
    2368,
    packs.map((one) => ({ ...one, buyItem })),
  );
  const page = showBlank(DiscountShopPanel);
  expect([ids(page.ui.list), page.ui.boxGift.visible]).toEqual([expected, false]);
});

test('the free gift of a discount shop is taken once, as often as it is there', () => {
  tell(2368, [pack(1, { buyItem }), pack(2, { maxCnt: 3 })]);
  const page = showBlank(DiscountShopPanel);
  page.redraw();
  for (const _tap of [1, 2]) tap(page.ui.boxGift);
  expect([ids(page.ui.list), sentNow()]).toEqual([[1], [['CG_ABS_SHOP_GET', 9, 2, 3]]]);
  tell(2368, [pack(2, { maxCnt: 3, curCnt: 3 })]);
  page.redraw();
  tap(page.ui.boxGift);
  expect([page.ui.redGift.visible, page.ui.boxGift.gray, sentNow()]).toEqual([false, true, []]);
});

test('packs in lines: a line may be empty, and only those who come from the summoning see the advice', () => {
  const packs = [
    pack(1, { showLine: 1 }),
    pack(2, { showLine: 3, isRecommend: 1 }),
    pack(3, { showLine: 3, order: 1 }),
  ];
  const lines = linesOf(packs as unknown as AbsShopItem[]);
  expect(lines.map((line) => line.map(({ id }) => id))).toEqual([[], [1], [], [3, 2]]);
  tell(2303, packs);
  const page = showBlank(HdShopPanel);
  const { boxBubble, btnGift } = page.ui;
  expect([boxBubble.visible, btnGift.visible]).toEqual([false, false]);
  page.openByDrawCard();
  page.redraw();
  expect([boxBubble.visible, sentNow()]).toEqual([true, [['CG_PANEL_OPEN', 2398, '2303', 0]]]);
  const comeAnew = () => {
    page.close();
    tell(2303, packs);
    page.open();
    frame.tick();
    return boxBubble.visible;
  };
  expect(comeAnew(), 'in the hub that was asked for').toBe(true);
  expect(comeAnew(), 'by another way').toBe(false);
  page.openByDrawCard();
  page.redraw();
  tap(boxBubble);
  page.redraw();
  expect(boxBubble.visible).toBe(false);
});

test('the server says who has too little for a pack', () => {
  const row = blankWidget(PackRow);
  tell(2346, [pack(1, { useItem: { ...jade, cnt: 12_345 } })]);
  const { list } = showBlank(HdShop2Panel).ui;
  list.renderHandler?.(row, 0, list.array[0]);
  tap(buttonOf(row.ui.price));
  expect(sentNow()).toEqual([['CG_ABS_SHOP_GET', 9, 1, 1]]);
});

test("which packs of a week have a red dot is the server's to say", () => {
  tell(2381, [pack(1, { isRed: 0 }), pack(2, { buyItem, isRed: 1 })]);
  const { list } = showBlank(WeekzlLibaoPanel).ui;
  const row = blankWidget(PackRow);
  const dots = list.array.map((one, index) => {
    list.renderHandler?.(row, index, one);
    return Boolean(buttonOf(row.ui.price).childByName('red'));
  });
  expect(dots).toEqual([false, true]);
});

test('an exchange counts what its message says the player has', () => {
  const open = vi.spyOn(panels.CommonBuyPanel, 'open').mockImplementation(() => {});
  const useItem = { ...jade, cnt: 30 };
  tell(2344, [pack(1, { useItem, maxCnt: 9, curCnt: 1 }), pack(2, { useItem: { ...jade, cnt: 101 } })], {
    showItem: { id: 102, cnt: 100 },
  });
  const page = showBlank(HdExchangePanel);
  const card = blankWidget(GoodsRow);
  const buy = (index: number) => {
    page.ui.list.renderHandler?.(card, index, page.ui.list.array[index]);
    tap(buttonOf(card.ui.price));
  };
  buy(0);
  expect(open.mock.lastCall?.[0]).toMatchObject({ nowBuy: 1, maxCanBuy: 4 });
  open.mock.lastCall?.[1]?.(3);
  expect(sentNow()).toEqual([['CG_ABS_SHOP_GET', 9, 1, 3]]);
});

test('packs of the week and of the month: a change finds its pack, and the tab stays', () => {
  const entry = (id: number, refreshType: number) => ({ id, refreshType, curCnt: 0, maxCnt: 1 });
  const list = [entry(1, 2), entry(2, 3)];
  push('GC_LIMITSHOP_LIST', { list });
  const page = showBlank(LimitShop);
  expect(ids(page.ui.list)).toEqual([1]);
  page.ui.tab.onSelect(1);
  push('GC_LIMIT_SHOP_UPDATE', { item: { ...list[1], curCnt: 1 } });
  page.redraw();
  expect(page.ui.list.array).toMatchObject([{ id: 2, curCnt: 1 }]);
  page.close();
  expect(ids(showBlank(LimitShop).ui.list)).toEqual([1]);
});

test.each([
  ['GC_LIMITSHOP_LIST', LimitShop],
  ['GC_LIMIT_SALE_LIST', LimitSalePanel],
] as const)('%s: a pack can be had again as soon as it is told anew, alone or with all others', (message, Page) => {
  const entry = (curCnt: number) => ({ id: 1, refreshType: 2, curCnt, maxCnt: 9, buyItem: null, useItem: null });
  push(message, { list: [entry(0)] });
  const { list } = showBlank<LimitShop | LimitSalePanel>(Page).ui;
  const row = blankWidget(PackRow);
  const buy = () => {
    frame.tick();
    list.renderHandler?.(row, 0, list.array[0]);
    tap(buttonOf(row.ui.price));
    return [list.array, sentNow()];
  };
  const bought = (curCnt: number) => [[expect.objectContaining({ curCnt })], [['CG_LIMIT_SHOP_BUY', 1]]];
  expect(buy()).toEqual(bought(0));
  push('GC_LIMIT_SHOP_UPDATE', { item: entry(1) });
  expect(buy()).toEqual(bought(1));
  push(message, { list: [entry(2)] });
  expect(buy()).toEqual(bought(2));
});

test('spring goods are bought from the tab on which they were chosen', () => {
  const open = vi.spyOn(panels.CommonBuyPanel, 'open').mockImplementation(() => {});
  const entry = { id: 4, item: { id: 7 }, cost: 10, curCnt: 0, maxCnt: 5 };
  const show = (tab: number) => push('GC_SPRING_SHOP_QUERY', { tab, list: [entry], showItem: { ...jade, cnt: 10 } });
  show(1);
  const page = showBlank(SpringShopPanel);
  const card = blankWidget(GoodsRow);
  page.ui.list.renderHandler?.(card, 0, page.ui.list.array[0]);
  tap(buttonOf(card.ui.price));
  expect(open.mock.lastCall?.[0]).toMatchObject({ maxCanBuy: 1 });
  show(2);
  open.mock.lastCall?.[1]?.(1);
  expect(sentNow()).toEqual([['CG_SPRING_SHOP_BUY', 1, 4, 1]]);
});
