import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { showBlank } from '../../../../core/ui/testing';
import { frame } from '../../../../engine/frame';
import { CommonRewardPanel } from '../../../popup/CommonRewardPanel';
import '../ActivityDispatch';
import { LonggongCheckDialog } from './LonggongCheckDialog';
import { LonggongPanel } from './LonggongPanel';
import { LonggongRewardPanel, priceOfAll } from './LonggongRewardPanel';
import { readRecord } from './LonggongRewardRecordDialog';
import { LonggongRewardSelectDialog } from './LonggongRewardSelectDialog';
import { LonggongTaskPanel } from './LonggongTaskPanel';
import { readTier } from './LonggongTaskRewardPanel';

const { sent, push, bring, sentNow } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const rewards = vi.spyOn(CommonRewardPanel.getInstance(), 'show').mockImplementation(() => {});
const hub = { close() {} } as never;
const items = [1, 2, 3].map((id) => ({ id, cnt: 10 }));
const treasures = (...ids: number[]) => ids.map((id) => ({ item: { id, cnt: 1 }, baodiCnt: 10 * id }));

beforeEach(() => {
  sent.length = 0;
  vi.clearAllMocks();
});

/** Presses the cell that lies there now. */
const choose = (dialog: LonggongRewardSelectDialog, place: number) => {
  dialog.ui.list.mouseHandler?.('down', place, {} as never);
  dialog.ui.list.mouseHandler?.('click', place, {} as never);
};

test('whoever has chosen a treasure gets it, wherever it lies after a new answer', () => {
  const dialog = LonggongRewardSelectDialog.getInstance();
  bring('GC_ABS_EGG_SELECT_QUERY', { absID: 7, noGoodCnt: 5, rewards: treasures(1, 2, 3) });
  showBlank(LonggongRewardSelectDialog);
  dialog.ui.btnOK.emit('click');
  choose(dialog, 1);
  push('GC_ABS_EGG_SELECT_QUERY', { absID: 7, noGoodCnt: 6, rewards: treasures(2, 3, 1) });
  frame.tick(20);
  expect(dialog.ui.txtSure.html).toMatch(/探宝必得剩余次数：.*14/);
  dialog.ui.btnOK.emit('click');
  expect([tips.mock.calls, sentNow()]).toEqual([[['请选择其中一个奖励']], [['CG_ABS_EGG_SELECT_DO', 7, 2]]]);
  push('GC_ABS_EGG_SELECT_DO', { absID: 7 });
  expect(dialog.isOpen).toBe(false);
});

test('a treasure that is certain by now is asked about before it is chosen', () => {
  bring('GC_ABS_EGG_SELECT_QUERY', { absID: 7, noGoodCnt: 10, rewards: treasures(1, 2) });
  const dialog = showBlank(LonggongRewardSelectDialog);
  choose(dialog, 0);
  expect(dialog.ui.txtSure.html).toContain('下次必得');
  dialog.ui.btnOK.emit('click');
  expect(sentNow()).toEqual([]);
  const question = LonggongCheckDialog.getInstance();
  expect(question.isOpen).toBe(true);
  question.close();
  dialog.close();
});

test('the shell doubles one thing a day, and shows what that has brought once', () => {
  const page = LonggongPanel.getInstance();
  page.comeTo(hub, { id: 5, panelID: 2385, name: '', red: 0 });
  push('GC_ABS_CAISHEN_DOUBLE_QUERY', { absID: 5, leftTime: 100, inputItem: null });
  showBlank(LonggongPanel);
  const look = () => [page.ui.btnAdd.visible, page.ui.reward.visible, page.ui.txtState.text];
  expect(look()).toEqual([true, false, '请放入道具']);
  push('GC_ABS_CAISHEN_DOUBLE_ADD_DO', { absID: 5, item: items[0], inputItem: { id: 1, cnt: 20 } });
  frame.tick(20);
  expect(look()).toEqual([false, true, '']);
  for (let step = 0; step < 40; step++) frame.tick(50);
  expect(look()).toEqual([false, true, '今日已领取']);
  expect(rewards.mock.calls.map(([[item]]) => item.cnt)).toEqual([20]);
  page.close();
});

test('a board of shells tells its price, and opens each shell or all of them', () => {
  const page = LonggongRewardPanel.getInstance();
  const egg = (item: object | null) => ({ item });
  page.comeTo(hub, { id: 6, panelID: 2349, name: '', red: 0 });
  const board = (more: object) =>
    push('GC_ABS_EGG_QUERY', {
      info: { absID: 6, useItem: { id: 9, cnt: 3 }, nowCnt: 10, selectItem: items[0], eggs: [], ...more },
    });
  board({ eggs: [egg(items[0]), egg(null), egg(null)] });
  showBlank(LonggongRewardPanel);
  expect([page.ui.txtAll.text, page.ui.redAll.visible]).toEqual(['6', true]);
  board({ selectItem: null });
  frame.tick(20);
  expect([page.ui.txtAll.text, page.ui.redAll.visible]).toEqual(['30', false]);
  sent.length = 0;
  for (const _tap of [1, 2]) page.ui.btnAll.emit('click');
  expect(sentNow()).toEqual([['CG_ABS_EGG_OPEN', 6, 0]]);
  page.close();
});

test('a tier is ready when its six exchanges are done', () => {
  const tier = (done: number, big = 0) => ({
    items: [1, 2, 3, 4, 5, 6, 7].map((index) => ({
      index,
      state: index === 4 ? big : index <= done + (done >= 4 ? 1 : 0) ? 1 : 0,
    })),
  });
  const read = (done: number, big?: number) => readTier(tier(done, big) as never);
  expect([read(5), read(6), read(6, 1)].map(({ count, state }) => [count, state])).toEqual([
    [5, 0],
    [6, 1],
    [6, 2],
  ]);
});

test('tasks of no known state are not listed', () => {
  const page = LonggongTaskPanel.getInstance();
  page.comeTo(hub, { id: 8, panelID: 2389, name: '', red: 0 });
  const task = [2, 0, 1, 9].map((state, index) => ({ index, state, nowCnt: 1, maxCnt: 3 }));
  push('GC_ABS_QUNXING_QUERY', { info: { absID: 8, panelID: 2389, task } });
  showBlank(LonggongTaskPanel);
  expect(page.ui.list.array.map((goal) => (goal as { key: number }).key)).toEqual([2, 1, 0]);
  page.close();
});

test('a record is a moment and what happened then', () => {
  const { time, html } = readRecord({ record: '0|<b>得宝</b>|其余' });
  expect([time, html]).toEqual([expect.stringMatching(/^19(69|70)-\d\d-\d\d \d\d:\d\d:\d\d$/), '<b>得宝</b>']);
  expect(readRecord({ record: '' }).html).toBe('');
  expect(priceOfAll({ eggs: [], useItem: { cnt: 2 } } as never)).toBe(20);
});
