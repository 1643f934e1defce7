import { expect, test, vi } from 'vitest';
import { showBlank } from '../../core/ui/testing';
import { BagModel } from '../../data/BagModel';
import { MsgSender } from '../../net/MsgSender';
import { ItemData } from '../../net/wire/records';
import { CommonBuyPanel } from './CommonBuyPanel';
import { CommonUsePanel } from './CommonUsePanel';

const item = (fields: Partial<ItemData> = {}) =>
  Object.assign(new ItemData(), { id: 501, mainType: 1, cnt: 5 }, fields);

test.each([
  { what: 'as many as the player can pay', price: 20, bought: 0, cap: 0, most: 2 },
  { what: 'no more than are left', price: 20, bought: 4, cap: 5, most: 1 },
  { what: 'nothing when all are bought', price: 20, bought: 6, cap: 5, most: 0 },
  { what: 'nothing for the poor', price: 51, bought: 0, cap: 5, most: 0 },
  { what: 'free things up to the limit', price: 0, bought: 1, cap: 5, most: 4 },
  { what: 'free things without a limit', price: 0, bought: 0, cap: 0, most: 99 },
  { what: 'what the caller has reckoned', price: 20, bought: 4, cap: 10, most: 6, isReckoned: true },
  { what: 'no more than a shop can be told', price: 60, bought: 0, cap: 0, most: 32_767, owned: 8_640_000 },
])('buying: $what', ({ price, bought, cap, most, isReckoned, owned = 50 }) => {
  BagModel.attrItemChange(102, owned);
  const buy = vi.fn();
  CommonBuyPanel.getInstance().useBagCnt = !isReckoned;
  const panel = showBlank(CommonBuyPanel, null, buy, item(), 102, price, bought, cap);
  const { numStep, txtTotalPri1, btnBuy } = panel.ui;
  expect(numStep.getMaxCount()).toBe(most);
  const first = Math.min(1, most);
  expect([numStep.getCount(), txtTotalPri1.text]).toEqual([first, String(first * price)]);
  btnBuy.emit('click');
  expect(buy).toHaveBeenCalledExactlyOnceWith(first);
  expect([panel.isOpen, panel.useBagCnt]).toEqual([false, true]);
});

test('using: a part of one counts as one, and whoever asked is told', () => {
  const pick = vi.fn();
  const stack = item({ cnt: 2.5 });
  const panel = showBlank(CommonUsePanel, stack, pick, 0 as never);
  const { numStep, btnBuy } = panel.ui;
  expect([numStep.getMaxCount(), numStep.getCount(), btnBuy.label]).toEqual([3, 1, '使用']);
  numStep.setCount(3);
  btnBuy.emit('click');
  expect(pick).toHaveBeenCalledExactlyOnceWith(0, stack, 3);
  panel.open(stack, pick, null, '出售');
  btnBuy.emit('click');
  expect([pick.mock.lastCall, btnBuy.label]).toEqual([[1], '出售']);
});

test('using: what it is sold for shows with the answer for this very item', () => {
  const ask = vi.spyOn(MsgSender, 'CG_ITEM_HANG_QUERY').mockImplementation(() => {});
  const panel = showBlank(CommonUsePanel, item({ subType: BagModel.SUB_6 }));
  const { boxGet, txtGetCnt, numStep } = panel.ui;
  const price = item({ id: 101, icon: 101, cnt: 250 });
  panel.GC_ITEM_HANG_QUERY(7, price);
  expect([ask.mock.calls, boxGet.visible]).toEqual([[[501]], false]);
  panel.GC_ITEM_HANG_QUERY(501, price);
  numStep.setCount(4);
  expect([boxGet.visible, txtGetCnt.text]).toEqual([true, '1000']);
  panel.close();
});
