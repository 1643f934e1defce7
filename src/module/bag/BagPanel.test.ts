import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { showBlank } from '../../core/ui/testing';
import { BagModel } from '../../data/BagModel';
import { frame } from '../../engine/frame';
import { ItemData } from '../../net/wire/records';
import '../popup/ItemTip';
import './BagDispatch';
import { BagPanel } from './BagPanel';

const { MAIN_ITEM, MAIN_EQUIP, MAIN_ZHANQI, SUB_NORMAl, SUB_HUNPO, SUB_PET } = BagModel;
const { sent, push } = fakeServer();

const items = [
  { id: 1, mainType: MAIN_ITEM, subType: SUB_NORMAl },
  { id: 2, mainType: MAIN_EQUIP },
  { id: 3, mainType: MAIN_ITEM, subType: SUB_HUNPO },
  { id: 4, mainType: MAIN_ITEM, subType: SUB_PET },
  { id: 5, mainType: MAIN_ITEM, subType: SUB_PET },
];

const bag = showBlank(BagPanel);
const { tab, pageTab, gridList, boxEmpty } = bag.ui;
const shown = () => gridList.list.array.map((item) => (item as ItemData).id);

beforeEach(() => {
  push('GC_ITEM_LIST', { items: items.map((item) => ({ ...item, cnt: 1, color: 1, order: 0 })) });
  bag.close();
  bag.open();
  sent.length = 0;
});

test('a page stays while its items change, and the bag opens on the first tab again', () => {
  expect(shown()).toEqual([1]);
  tab.selectedIndex = 2;
  expect(shown()).toEqual([3]);
  pageTab.selectedIndex = 1;
  push('GC_ITEM_CHANGE', { id: 4, cnt: 0, item: null });
  frame.tick(0);
  expect(shown()).toEqual([5]);
  expect(boxEmpty.visible).toBe(false);
  push('GC_ITEM_CHANGE', { id: 5, cnt: 0, item: null });
  frame.tick(0);
  expect(boxEmpty.visible).toBe(true);

  tab.selectedIndex = 1;
  expect(shown()).toEqual([2]);
  bag.close();
  bag.open();
  expect(shown()).toEqual([1]);
});

test('a tap opens a box, or the tip with all that can be done; a war banner has none', () => {
  const open = vi.spyOn(panels.ItemTip, 'open').mockImplementation(() => {});
  const tap = (fields: Partial<ItemData>) => gridList.onItemClick?.(Object.assign(new ItemData(), fields), 0);
  tap({ id: 7, opflag: 2 ** 5 });
  expect(sent).toMatchObject([{ name: 'CG_BOX_SELECT_QUERY', fields: { id: 7, mode: 1 } }]);
  tap({ id: 8, mainType: MAIN_ZHANQI });
  tap({ id: 9, mainType: MAIN_ITEM });
  expect(open.mock.calls).toEqual([[expect.objectContaining({ id: 9 }), true]]);
});
