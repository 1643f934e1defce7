import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { ItemData } from '../../net/wire/records';
import { type RandomAttr, ShoulingBag, type Suit } from './gear';
import { ShoulingPanel } from './ShoulingPanel';
import { SlRandomPanel } from './SlRandomPanel';
import { SlStrengthenPanel } from './SlStrengthenPanel';
import { SlSuitPanel } from './SlSuitPanel';
import { priced, toggleLock, washHint } from './washRules';

fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const gear = (index: number) => Object.assign(new ItemData(), { index, id: 100 + index, subType: index, color: 6 });
const attr = (isPerfect = 0): RandomAttr => ({ attr: { key: 101, value: 5 }, isPerfect, needLv: 0 });
const waiting: RandomAttr = { attr: null, isPerfect: 0, needLv: 9 };

beforeEach(() => {
  ShoulingPanel.getInstance().close();
  tips.mockClear();
  ShoulingBag.GC_SHOULING_BAG_LIST([1, 2, 3].map(gear));
});

test('the store takes changes by place', () => {
  ShoulingBag.GC_SHOULING_CHANGE(0, 2, null);
  ShoulingBag.GC_SHOULING_CHANGE(0, 5, gear(5));
  ShoulingBag.GC_SHOULING_CHANGE(0, 1, Object.assign(gear(1), { color: 7 }));
  expect(ShoulingBag.getDatas().map(({ index, color }) => [index, color])).toEqual([
    [1, 7],
    [3, 6],
    [5, 6],
  ]);
  expect(ShoulingBag.getShoulingsBySubType(3)).toHaveLength(1);
});

test.each([
  ['a free one', 4, [], 1, [1], '该属性已锁定，洗炼时将不再变化'],
  ['a locked one', 4, [1], 1, [], '该属性已解锁，洗炼时随机变化'],
  ['a third one', 4, [0, 1], 2, [0, 1], '最多锁定2条随机属性'],
  ['the last free one', 2, [0], 1, [0], '请选择一条属性进行洗练'],
  ['one that is not there yet', 2, [0], 2, undefined, undefined],
])('a lock on %s', (_what, count, locks, place, next, tip) => {
  const change = toggleLock([...Array(count).fill(attr()), waiting], locks, place);
  expect([change?.locks, change?.tip]).toEqual([next, tip]);
});

test('each lock doubles the price, and perfect attributes are counted', () => {
  const cost = Object.assign(new ItemData(), { cnt: 10 });
  expect([0, 1, 2].map((locks) => priced([cost], locks)[0].cnt)).toEqual([10, 20, 40]);
  expect(washHint([attr(1), attr()], [0], [9, 6], 2)).toContain('>6<');
  expect(washHint([attr(1), attr()], [0], [9, 6], 1)).toContain('每个兽灵最多洗出');
});

test('the pages show only what belongs to the chosen piece', () => {
  const page = showBlank(SlStrengthenPanel, gear(2));
  page.close();
  page.open(gear(2));
  const answer = (bagIndex: number) =>
    page.GC_SHOULING_STRENGTHEN_QUERY({ bagIndex, attrBase: [], attrRand: [] }, 10, 10, [], []);
  answer(1);
  expect(page.isOpen).toBe(false);
  answer(2);
  expect([page.isOpen, page.ui.txtLv.text]).toEqual([true, '10级（满级）']);
  page.close();
});

test('nobody washes a perfect attribute away unasked, unless he has said so', () => {
  const ask = vi.spyOn(panels.Alert, 'open').mockImplementation(() => {});
  const page = showBlank(SlRandomPanel, gear(1));
  const answer = (entries: RandomAttr[], pending: RandomAttr[], lock: number) =>
    page.GC_SHOULING_WASH_QUERY({ bagIndex: 1, shouLingID: 1, lv: 1, attrRand: entries }, [], [], 2, pending, lock, 0);
  answer([attr(1), attr()], [], 1);
  page.ui.btnWash.emit('click');
  expect(ask).not.toHaveBeenCalled();
  answer([attr(), attr()], [attr(1), attr()], 0);
  page.ui.btnSave.emit('click');
  expect(ask).not.toHaveBeenCalled();
  page.ui.btnCancel.emit('click');
  ask.mock.lastCall?.[3]?.(true);
  page.ui.btnCancel.emit('click');
  expect(ask).toHaveBeenCalledTimes(1);
  page.close();
});

test('the same suit twice is all suits again', () => {
  const panel = showBlank(ShoulingPanel);
  const suit = { id: 4, suitName: '玄天' } as Suit;
  const chooser = SlSuitPanel.getInstance();
  const labels = [suit, suit, undefined].map((choice) => {
    chooser.onSuit?.(choice);
    return panel.ui.btnSuit.label;
  });
  expect(labels).toEqual(['套装|玄天', '套装|全部', '套装|全部']);
  expect(panel.ui.list.array).toHaveLength(3);
});
