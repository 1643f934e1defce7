import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { forgetWaived } from '../../core/askOnce';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { BagModel } from '../../data/BagModel';
import { frame } from '../../engine/frame';
import { Button } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import '../bag/BagDispatch';
import './HeChengDispatch';
import { FenjieCntPanel } from './FenjieCntPanel';
import { ceilings, upTo } from './fenjieRules';
import { StoveFenjie2 } from './StoveFenjie2';

const { sent, push, sentNow } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});

const dialog = showBlank(FenjieCntPanel);
const page = showBlank(StoveFenjie2);
const { list, returns, btnOneKey, btnDo, boxEmpty, boxReturns } = page.ui;
const gain = () => returns.list.array.map((item) => [(item as ItemData).id, (item as ItemData).cnt]);

/** Equipment with ids from 1 on: its quality, and how many there are. */
const fill = (...stacks: [color: number, cnt: number][]) =>
  push('GC_ITEM_LIST', {
    items: stacks.map(([color, cnt], index) => ({ id: index + 1, mainType: BagModel.MAIN_EQUIP, color, cnt })),
  });
const tap = (id: number) => list.onTap?.(BagModel.getItemByID(id)!, 0);
const choose = (id: number) => {
  tap(id);
  dialog.ui.btnBuy.emit('click');
};
const answer = (op: number, id: number, count: number, ...items: [id: number, cnt: number][]) =>
  push('GC_FENJIE_ITEM_QUERY', { op, id, count, backList: items.map(([id, cnt]) => ({ id, cnt, color: 4 })) });

beforeEach(() => {
  frame.tick(3000);
  page.close();
  fill([1, 5], [2, 4], [6, 1], [8, 1], [7, 1]);
  page.open();
  tips.mockClear();
  ask.mockClear();
  sent.length = 0;
});

test('the plainest come first, up to a quality', () => {
  expect(upTo(BagModel.equips, 6).map(({ id }) => id)).toEqual([1, 2, 3]);
  push('GC_ITEM_LIST', { items: [] });
  frame.tick(0);
  expect(boxEmpty.visible).toBe(true);
  btnOneKey.emit('click');
  btnDo.emit('click');
  expect(tips.mock.calls).toEqual([['暂无可分解的装备'], ['请先选择需要分解的装备']]);
});

test('a tap chooses the whole stack or fewer, the next one none; precious pieces only after a question', () => {
  choose(1);
  tap(1);
  tap(3);
  expect(sentNow()).toEqual([
    ['CG_FENJIE_ITEM_QUERY', 1, 1, 5],
    ['CG_FENJIE_ITEM_QUERY', 2, 1, 5],
  ]);
  expect([dialog.isOpen, ask.mock.lastCall?.[1]]).toEqual([false, expect.stringContaining('价值珍贵')]);
  ask.mock.lastCall?.[2]?.();
  expect(dialog.isOpen).toBe(true);
  dialog.close();
});

test('what goes out of sight is let go', () => {
  const { boxQuality, btnQuality } = page.ui;
  const entries = ceilings.map(() => boxQuality.addChild(new Button()));
  choose(1);
  choose(2);
  fill([1, 5], [5, 4]);
  btnQuality.emit('click');
  entries[ceilings.indexOf(4)].emit('click');
  frame.tick(0);
  sent.length = 0;
  btnDo.emit('click');
  expect(sentNow()).toEqual([['CG_FENJIE_ITEM_DO', [1], [5]]]);
});

test('no more than ten stacks', () => {
  fill(...Array.from({ length: 12 }, (): [number, number] => [1, 2]));
  btnOneKey.emit('click');
  tap(11);
  expect([tips.mock.lastCall, dialog.isOpen]).toEqual([['炼化数量已满'], false]);
  tap(1);
  tap(11);
  expect(dialog.isOpen).toBe(true);
  dialog.close();
});

test('what the stacks give is one sum, however late the answers come', () => {
  choose(1);
  answer(1, 1, 5, [101, 50]);
  choose(2);
  answer(1, 2, 4, [101, 8], [203, 2]);
  expect(gain()).toEqual([
    [101, 58],
    [203, 2],
  ]);
  tap(2);
  answer(2, 2, 4, [101, 8], [203, 2]);
  expect(gain()).toEqual([[101, 50]]);

  choose(2);
  tap(2);
  answer(1, 2, 4, [101, 8]);
  answer(2, 2, 4, [101, 8]);
  expect(gain()).toEqual([[101, 50]]);
  tap(1);
  answer(2, 1, 5, [101, 50]);
  expect([gain(), boxReturns.visible]).toEqual([[], false]);

  btnOneKey.emit('click');
  page.close();
  page.open();
  push('GC_FENJIE_ITEM_YJ_QUERY', { backList: [{ id: 101, cnt: 9 }] });
  expect(gain()).toEqual([]);
});

test('precious pieces go only after a question, and all of them once', () => {
  const chooseAll = () => {
    btnOneKey.emit('click');
    push('GC_FENJIE_ITEM_YJ_QUERY', { backList: [] });
    sent.length = 0;
  };
  chooseAll();
  btnDo.emit('click');
  const [, question, yes] = ask.mock.lastCall!;
  expect([question, sentNow()]).toEqual(['当前选中的有洪荒装备是否确认分解？', []]);
  yes?.(false);
  btnDo.emit('click');
  expect(sentNow()).toEqual([['CG_FENJIE_ITEM_DO', [1, 2, 3, 4, 5], [5, 4, 1, 1, 1]]]);
  expect(ask).toHaveBeenCalledTimes(1);
  push('GC_FENJIE_ITEM_DO', {});

  btnDo.emit('click');
  expect(tips.mock.lastCall).toEqual(['请先选择需要分解的装备']);

  chooseAll();
  btnDo.emit('click');
  ask.mock.lastCall?.[2]?.(true);
  push('GC_FENJIE_ITEM_DO', {});
  chooseAll();
  btnDo.emit('click');
  expect([sentNow().length, ask.mock.calls.length], 'he did not want to be asked any more').toEqual([1, 2]);

  forgetWaived();
  push('GC_FENJIE_ITEM_DO', {});
  chooseAll();
  btnDo.emit('click');
  expect([sentNow().length, ask.mock.calls.length], 'somebody else does').toEqual([0, 3]);
});

test('a stack that shrinks meanwhile is chosen only as far as it is there', () => {
  choose(1);
  push('GC_ITEM_CHANGE', { id: 1, cnt: 2, item: null });
  sent.length = 0;
  btnDo.emit('click');
  expect(sentNow()).toEqual([['CG_FENJIE_ITEM_DO', [1], [2]]]);
});
