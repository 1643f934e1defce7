import { beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { blankWidget, showBlank } from '../../core/ui/testing';
import '../bag/BagDispatch';
import { HeroSuipianUse } from './HeroSuipianUse';
import { ItemCell } from './ItemCell';
import { ItemGiftPreview } from './ItemGiftPreview';
import { ItemGiftUse } from './ItemGiftUse';

const { sent, bring, push, cut } = fakeServer();

const CHOOSE_ONE = 1;
const ALL = 2;

const use = showBlank(ItemGiftUse);
const fragments = showBlank(HeroSuipianUse, {} as never, 0, []);

/** What the player has, what is in it, and which of that he sees. */
function offer(id: number, cnt: number, boxType: number, list = [{ id: 1 }], showList = [1], fullcnt?: number) {
  push('GC_ITEM_LIST', { items: [{ id, cnt }] });
  bring('GC_BOX_SELECT_QUERY', { box: { id, suipian: fullcnt ? { fullcnt } : null }, op: 1, boxType, list, showList });
}

beforeEach(() => {
  use.close();
  fragments.close();
  sent.length = 0;
});

test('the chosen thing is had, though others are hidden or alike', () => {
  offer(7, 3, CHOOSE_ONE, [{ id: 1 }, { id: 2 }, { id: 3 }, { id: 2 }], [0, 1, 1, 1]);
  expect(use.ui.list.array).toMatchObject([{ position: 2 }, { position: 3 }, { position: 4 }]);
  use.ui.btnBuy.emit('click');
  expect(sent).toMatchObject([{ name: 'CG_BOX_SELECT_ITEM', fields: { id: 7, position: 2, useCnt: 1 } }]);
});

test('an answer that comes under an open dialog changes nothing: what is seen is used', () => {
  offer(7, 3, ALL);
  offer(8, 3, ALL);
  use.ui.btnBuy.emit('click');
  expect(sent).toMatchObject([{ name: 'CG_ITEM_USE', fields: { id: 7 } }]);

  bring('GC_SUIPIAN_HERO_QUERY', { item: { id: 21 }, op: 1, heroes: [] });
  bring('GC_SUIPIAN_HERO_QUERY', { item: { id: 22 }, op: 1, heroes: [] });
  fragments.ui.btnBuy.emit('click');
  expect(sent.at(-1)).toMatchObject({ name: 'CG_SUIPIAN_HERO_USE', fields: { id: 21 } });
});

test('who comes back to a box from another page gets what he has chosen; another box begins anew', () => {
  const tell = (id: number, cnt: number) => offer(id, cnt, CHOOSE_ONE, [{ id: 1 }, { id: 2 }], [1, 1]);
  tell(7, 3);
  use.ui.list.template = () => blankWidget(ItemCell).setSize(100, 100);
  use.ui.list.setSize(400, 400).refresh();
  use.ui.list.cells[1].emit('click');
  use.ui.numStep.setCount(2);
  use.visible = false;
  cut()();
  const again = { box: { id: 7, cnt: 4 }, op: 1, boxType: CHOOSE_ONE, list: [{ id: 1 }], showList: [1] };
  push('GC_BOX_SELECT_QUERY', again);
  expect(use.isCovered).toBe(true);
  cut()();
  bring('GC_BOX_SELECT_QUERY', { ...again, box: { id: 7, cnt: 5 } });
  expect(use.isCovered).toBe(false);
  use.ui.btnBuy.emit('click');
  expect(sent.at(-1)).toMatchObject({ name: 'CG_BOX_SELECT_ITEM', fields: { id: 7, position: 2, useCnt: 2 } });
  tell(7, 3);
  use.ui.numStep.setCount(2);
  use.visible = false;
  tell(8, 5);
  expect([use.ui.numStep.getCount(), use.ui.numStep.getMaxCount()]).toEqual([1, 5]);
});

test('a box is opened once, however long the server takes', () => {
  offer(7, 3, ALL);
  use.ui.btnBuy.emit('click');
  use.open();
  use.ui.btnBuy.emit('click');
  expect([sent.length, use.isOpen]).toEqual([1, true]);
  bring('GC_ITEM_USE', { id: 7 });
  use.ui.btnBuy.emit('click');
  expect([sent.filter(({ name }) => name === 'CG_ITEM_USE').length, use.isOpen]).toEqual([2, false]);
});

test.each([
  ['boxes', 450, undefined, 100],
  ['whole sets of parts', 450, 2, 225],
  ['parts, too few', 1, 2, 0],
])('how many can be used: %s', (_, owned, fullcnt, most) => {
  offer(7, owned, ALL, undefined, undefined, fullcnt);
  expect(use.ui.numStep.getMaxCount()).toBe(most);
  expect(use.ui.numStep.getCount()).toBe(Math.min(most, 1));
});

test('at most 50 heroes come out of fragments at once, and a look at them uses none', () => {
  push('GC_ITEM_LIST', { items: [{ id: 21, cnt: 180 }] });
  bring('GC_SUIPIAN_HERO_QUERY', {
    item: { id: 21, suipian: { fullcnt: 3 } },
    op: 1,
    heroes: [{ sortid: 2 }, { sortid: 1 }],
  });
  expect(fragments.ui.numStep.getMaxCount()).toBe(50);
  expect(fragments.ui.list.array).toMatchObject([{ sortid: 1 }, { sortid: 2 }]);
  fragments.close();
  bring('GC_SUIPIAN_HERO_QUERY', { item: { id: 21 }, op: 0, heroes: [] });
  expect([fragments.ui.btnBuy.visible, fragments.ui.box.height]).toEqual([false, 680]);
});

test('a box in a box shows above the first, once for two quick taps, and goes for good', () => {
  const first = ItemGiftPreview.getInstance();
  bring('GC_BOX_SELECT_QUERY', { op: 0, box: { id: 31 } });
  const { parent } = first;
  bring('GC_BOX_SELECT_QUERY', { op: 0, box: { id: 31 } });
  expect(parent!.children.at(-1)).toBe(first);
  bring('GC_BOX_SELECT_QUERY', { op: 0, box: { id: 32 } });
  const second = parent!.children.at(-1) as ItemGiftPreview;
  expect([first.isOpen, second.isOpen, second === first]).toEqual([true, true, false]);
  second.close();
  expect([first.isOpen, second.destroyed]).toEqual([true, true]);
  first.close();
  expect(first.destroyed).toBe(false);
});
