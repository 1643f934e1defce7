import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { FloatTip } from '../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { set } from '../../engine/set';
import { ItemData } from '../../net/wire/records';
import '../bag/BagDispatch';
import { Grid } from '../comp/grid/Grid';
import { StoveGemPage } from './StoveGemPage';
import { StvoeGemSelectPanel } from './StvoeGemSelectPanel';

const { push } = fakeServer();
const page = showBlank(StoveGemPage);
const dialog = showBlank(StvoeGemSelectPanel, [], { heroID: 0, place: 1, index: 0, gem: null });

test('a socket offers its own gem first, and then those of the bag', () => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  dialog.close();
  push('GC_ITEM_LIST', { items: [] });
  page.onSelectGem(0, 1, null);
  expect([tip.mock.calls, dialog.isOpen]).toEqual([[['没有合适的宝石']], false]);

  push('GC_ITEM_LIST', { items: [{ id: 5, cnt: 1, mainType: 4 }] });
  const own = Object.assign(new ItemData(), { id: 9 });
  page.onSelectGem(0, 1, own);
  const { list, btnDo } = dialog.ui;
  expect(list.array.map((gem) => (gem as ItemData).id)).toEqual([9, 5]);
  expect(btnDo.label).toBe('卸下');
  list.mouseHandler?.('click', 1, undefined as never);
  expect(btnDo.label).toBe('镶嵌');
  btnDo.emit('click');
  expect(dialog.isOpen).toBe(false);
});

test('what a hero wears shows only as long as he is the chosen one', () => {
  const box = page.ui.boxPlaces.addChild(set(blankWidget(Grid), { name: 'box' }));
  const slot = box.addChild(set(blankWidget(Grid), { name: 'grid' }));
  box.addChild(set(blankWidget(Grid), { name: 'boxSockets' }));
  const piece = Object.assign(new ItemData(), { id: 7 });
  page.reflushEquips(99, [{ pos: 1, equip: piece }]);
  expect(slot.data).toBeNull();
  page.reflushEquips(0, [{ pos: 1, equip: piece }]);
  expect(slot.data?.id).toBe(7);
});
