import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { BagModel } from '../../../data/BagModel';
import { ItemData, ShopItemInfo } from '../../../net/wire/records';
import '../../bag/BagDispatch';
import { buyGoods } from '../../popup/buyGoods';
import '../HeChengDispatch';
import { StovePetPanel } from './StovePetPanel';

const { sent, push } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});

const page = showBlank(StovePetPanel);
const { ui } = page;
const tap = (id: number) => ui.list.onTap?.(BagModel.getItemByID(id)!, 0);
const result = (id: number, cnt: number) =>
  push('GC_PET_SUIPIAN_FENJIE_QUERY', { type: 2, id, getItem: { id: 124, cnt } });

beforeEach(() => {
  const { MAIN_ITEM: mainType, SUB_TOTEM: subType } = BagModel;
  push('GC_ITEM_LIST', {
    items: [5, 7, 4].map((color, index) => ({ id: index + 1, mainType, subType, color, cnt: 10 })),
  });
  page.show(StovePetPanel.LINGSHI);
  for (const spy of [tips, ask]) spy.mockClear();
  sent.length = 0;
});

test('a fragment is refined as often as chosen, and tells before what it gives', () => {
  expect(ui.list.list.array.map((item) => (item as ItemData).id)).toEqual([3, 1, 2]);
  ui.btnDo.emit('click');
  expect(tips).toHaveBeenCalledExactlyOnceWith('请选择要炼化的灵侍碎片');
  tap(3);
  tap(1);
  result(3, 99);
  expect(ui.gain.data).toBeNull();
  result(1, 3);
  ui.numStep.setCount(5);
  expect(ui.gain.marks.text).toBe('15');
  sent.length = 0;
  ui.btnDo.emit('click');
  ui.btnDo.emit('click');
  expect(sent).toMatchObject([{ name: 'CG_PET_SUIPIAN_FENJIE_DO', fields: { type: 2, id: 1, nowCnt: 5 } }]);
  push('GC_PET_SUIPIN_FENJIE_DO', { type: 1 });
  expect(ui.boxTarget.visible).toBe(true);
  push('GC_PET_SUIPIN_FENJIE_DO', { type: 2 });
  expect([ui.boxTarget.visible, ui.boxAsk.visible]).toEqual([false, true]);
});

test('a precious fragment is chosen only after a question', () => {
  tap(1);
  tap(2);
  expect([ui.target.data?.id, ask.mock.lastCall?.[1]]).toEqual([1, '当前选中的灵侍碎片比较珍贵，是否确认选择']);
  ask.mock.lastCall?.[2]?.();
  expect(ui.target.data?.id).toBe(2);
});

test('goods are sold unless closed, bought up or too dear', () => {
  const open = vi.spyOn(panels.CommonBuyPanel, 'open').mockImplementation(() => {});
  const bought = vi.fn();
  const buy = (fields: Partial<ShopItemInfo>) => {
    const needItem = Object.assign(new ItemData(), { id: 1, cnt: 10, name: '紫晶' });
    buyGoods(Object.assign(new ShopItemInfo(), { itemData: new ItemData(8), needItem, ...fields }), bought);
    return tips.mock.lastCall?.[0];
  };
  expect(buy({ openDesc: '50级开放' })).toBe('未开放');
  expect(buy({ maxCanBuy: 2, nowBuy: 2 })).toBe('超出可购买上限');
  expect(buy({ needItem: Object.assign(new ItemData(), { id: 1, cnt: 11, name: '紫晶' }) })).toBe('紫晶不足');
  expect([open.mock.calls.length, sent.map(({ name }) => name)]).toEqual([0, ['CG_ITEM_PATH']]);
  buy({ nowBuy: 9 });
  open.mock.lastCall?.[1]?.(3);
  expect(bought).toHaveBeenCalledExactlyOnceWith(3);
});
