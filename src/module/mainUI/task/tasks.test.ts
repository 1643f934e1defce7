import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { outside } from '../../../net/install';
import { BiographyPanel } from '../../biography/BiographyPanel';
import { BiographyRewardPanel } from '../../biography/BiographyRewardPanel';
import { chestBar } from '../../biography/planRules';
import type { Goal } from '../../comp/feature/goals';
import './TaskDispatch';
import { TaskMainActivePanel } from './TaskMainActivePanel';
import { TaskMainAttrPanel } from './TaskMainAttrPanel';
import { TaskMainPanel } from './TaskMainPanel';

const { sent, bring, push, sentNow } = fakeServer();

const page = showBlank(TaskMainPanel);
const { ui } = page;
const detail = (given = {}) =>
  bring('GC_TASK_DETAIL', { detail: { nowValue: 1, maxValue: 2, taskList: [], ...given } });

beforeEach(() => {
  frame.tick(4000);
  detail();
  sent.length = 0;
});

test('what can be claimed comes first and what was claimed last', () => {
  const states = [2, 0, 1, 0, 1];
  detail({ taskList: states.map((state, index) => ({ index: 5 - index, state })) });
  expect(ui.list.array.map((task) => (task as Goal).key)).toEqual([1, 3, 2, 4, 5]);
});

test.each([
  [1, 2, { visible: true, disabled: true, bonus: 644 }],
  [2, 2, { visible: true, disabled: false, bonus: 644 }],
  [0, 0, { visible: false, disabled: false, bonus: 678 }],
])('with %i of %i the way to the next chapter', (nowValue, maxValue, { visible, disabled, bonus }) => {
  detail({ nowValue, maxValue });
  const { btnNext, boxList, imgEnd, boxBonus } = ui;
  expect([btnNext.visible, btnNext.disabled, boxBonus.y]).toEqual([visible, disabled, bonus]);
  expect([boxList.visible, imgEnd.visible]).toEqual([visible, !visible]);
});

test('the next chapter is asked for once, and begins with a light', () => {
  detail({ nowValue: 2 });
  for (const _tap of [1, 2]) ui.btnNext.emit('click');
  expect(sentNow()).toEqual([['CG_TASK_NEXT']]);
  const active = showBlank(TaskMainActivePanel);
  const attrs = [
    { key: 101, value: 100 },
    { key: 102, value: 50 },
  ];
  const newChapter = { chapterID: 2, name: '黄风岭', attrs: attrs.slice(0, 1) };
  push('GC_TASK_NEXT', { oldChapter: { chapterID: 1, name: '云栈洞', attrs }, newChapter, kingType: 4 });
  expect([active.ui.txtNew.text, active.ui.txtNext1.text, active.ui.txtNext2.text]).toEqual(['第2卦', '+100', '']);
  const light = vi.spyOn(page, 'playEff');
  active.ui.btnGet.emit('click');
  expect([sentNow(), active.isOpen, light.mock.calls.length]).toEqual([[['CG_TOWER_KING_QUERY', 4]], false, 1]);
});

test('bonuses beside those of the present chapter; the same buttons serve again', () => {
  const dialog = showBlank(TaskMainAttrPanel);
  const list = [1, 2, 3].map((chapterID) => ({
    chapterID,
    name: `第${chapterID}`,
    attrs: [{ key: 101, value: 100 * chapterID }, ...(chapterID > 2 ? [{ key: 102, value: 7 }] : [])],
  }));
  const buttons = () => dialog.ui.panel.content.children.filter((child) => child.onClick);
  const show = () => {
    bring('GC_TASK_ATTR_QUERY', { list, chapterID: 2 });
  };
  show();
  const first = buttons();
  expect(dialog.ui.list.array).toEqual([{ name: '气血', now: '+200', next: '' }]);
  first[2].emit('click');
  expect(dialog.ui.list.array).toEqual([
    { name: '气血', now: '+200', next: '+300' },
    { name: '攻击', now: '', next: '' },
  ]);
  show();
  expect(new Set(buttons())).toEqual(new Set(first));
  dialog.close();
});

test('the growth plan: claimed tasks go to the end, chests show only on the page', () => {
  expect([chestBar(3, 0), chestBar(9, 5), chestBar(1, 3)]).toEqual([241, 241, 80]);
  const plan = showBlank(BiographyPanel);
  bring('GC_UP_STAR_PLAN_QUERY', { tabID: 2, isReds: [0, 1, 0, 0], bar: [], titles: [] });
  push('GC_UP_STAR_PLAN_SUBTAB_LIST', { list: [2, 1].map((taskID) => ({ taskID, state: 1 })) });
  const order = () => plan.ui.list.array.map((task) => (task as Goal).key);
  expect(order()).toEqual([1, 2]);
  push('GC_UP_STAR_PLAN_TASK_GET', { taskID: 1 });
  expect(order()).toEqual([2, 1]);

  const dialog = showBlank(BiographyRewardPanel);
  dialog.close();
  plan.ui.boxChest.emit('click');
  push('GC_UP_STAR_PLAN_BOX_QUERY', { cnt: 3, list: [] });
  expect(dialog.isOpen).toBe(true);
  dialog.close();
  plan.close();
  vi.spyOn(outside, 'isBusy').mockReturnValue(false);
  for (const ms of [0, 11_000]) {
    frame.tick(ms);
    push('GC_UP_STAR_PLAN_BOX_QUERY', { cnt: 3, list: [] });
    expect([dialog.isOpen, plan.tabID]).toEqual([false, 1]);
  }
});
