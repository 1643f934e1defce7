import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import type { Press } from '../../engine/input';
import type { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { DailyTaskInfo } from '../../net/wire/records';
import { BiographyPanel } from '../biography/BiographyPanel';
import '../drawCard/DrawCardList';
import '../drawCard/DrawCardMainPanel';
import '../mainUI/task/TaskDispatch';
import '../yunying/huodong/YunyingGroupDispatch';
import './DailyTaskDispatch';
import { DailyTaskItem } from './DailyTaskItem';
import { DailyTaskMainPanel } from './DailyTaskMainPanel';
import { DailyTaskPanel } from './DailyTaskPanel';
import { DailyTaskRewardPanel } from './DailyTaskRewardPanel';
import { DailyTaskTip } from './DailyTaskTip';

const [DAILY, WEEKLY, PLAN, HUB] = [2106, 2107, 1024, 2900];

const { sent, bring, push, sentNow } = fakeServer();

const hub = showBlank(DailyTaskMainPanel);
const page = showBlank(DailyTaskPanel);
const plan = showBlank(BiographyPanel);
const preview = showBlank(DailyTaskRewardPanel, []);
const toast = showBlank(DailyTaskTip);
for (const shown of [preview, toast, hub]) shown.close();

const tabs = [DAILY, WEEKLY, PLAN].map((panelID, index) => ({
  id: 70 + index,
  panelID,
  name: `${panelID}`,
  red: index,
}));
const openHub = (subPanelID = 0, dataSource = tabs) => {
  MsgSender.CG_PANEL_OPEN(HUB, '');
  sent.length = 0;
  push('GC_YUNYING_GROUP_LIST', { panelID: HUB, dataSource, subPanelID });
};
const turnTo = (index: number) => hub.ui.tabList.mouseHandler!('click', index, {} as Press);

/** A page of tasks: how each stands, by its id. */
function answer(taskType: number, states: number[] = [], curLiveness = 35, more = {}) {
  const dailyTaskLivenessReward = [20, 40, 60].map((liveness, index) => ({
    rewardIndex: index + 1,
    liveness,
    status: liveness <= curLiveness ? 1 : 0,
  }));
  const dailyTaskTask = states.map((status, index) => ({
    taskID: states.length - index,
    status,
    isDeliver: 0,
    ...more,
  }));
  bring('GC_DAILY_TASK_QUERY', { taskType, curLiveness, dailyTaskLivenessReward, dailyTaskTask });
}

const tasks = () => page.ui.list.array as DailyTaskInfo[];
const chestsWith = (mark: 'red' | 'got') =>
  [0, 1, 2].map((index) => Boolean(page.ui.chests.chestAt(index)?.childByName(mark)));

/** The row of the first task, as the list draws it. */
function firstRow() {
  const row = blankWidget(DailyTaskItem);
  page.ui.list.renderHandler!(row, 0, tasks()[0]);
  const [claim, go] = row.ui.claim.children as Button[];
  return { claim, go };
}

beforeEach(() => {
  hub.close();
  toast.close();
  frame.tick(4000);
  sent.length = 0;
});

test('the hub shows the tabs that the server lists, and asks for the page of the selected one', () => {
  openHub(WEEKLY);
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', WEEKLY, '71', 0]]);
  openHub(9999, tabs.slice(0, 2));
  expect(hub.ui.tabList.array.length).toBe(2);
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', DAILY, '70', 0]]);
  expect(page.isOpen).toBe(false);
  answer(1);
  expect([page.isOpen, page.parent]).toEqual([true, hub.ui.right]);
  push('GC_YUNYING_GROUP_UPDATE', { panelID: HUB, tab: { ...tabs[1], name: '周常' } });
  expect(hub.ui.tabList.array[1]).toMatchObject({ name: '周常' });
  hub.close();
  expect(page.isOpen).toBe(false);
});

test('answers that come after the player has turned away open nothing and change nothing', () => {
  openHub(DAILY);
  turnTo(1);
  answer(1, [0, 0]);
  expect(page.isOpen).toBe(false);
  answer(2, [0]);
  expect([page.isOpen, page.ui.txtTitle.text, tasks().length]).toEqual([true, '周常', 1]);
  turnTo(2);
  answer(2);
  expect(page.isOpen).toBe(false);
  hub.close();
  push('GC_UP_STAR_PLAN_QUERY', { tabID: 1 });
  push('GC_YUNYING_GROUP_LIST', { panelID: HUB, dataSource: tabs });
  expect([hub.isOpen, plan.isOpen]).toEqual([false, false]);
});

test('tasks that can be claimed come first; a claim is sent once and unlocks what the liveness reaches', () => {
  openHub(DAILY);
  answer(1, [2, 0, 1, 1]);
  expect(tasks().map(({ taskID }) => taskID)).toEqual([1, 2, 3, 4]);
  expect(chestsWith('red')).toEqual([true, false, false]);
  sent.length = 0;
  const { claim } = firstRow();
  for (const _tap of [1, 2]) claim.emit('click');
  expect(sentNow()).toEqual([['CG_DAILY_TASK_TASK_REWARD_GET', 1, 1]]);
  push('GC_DAILY_TASK_TASK_REWARD_GET', { taskType: 2, taskID: 1, curLiveness: 90 });
  expect(page.ui.txtLiveness.text).toBe('35');
  push('GC_DAILY_TASK_TASK_REWARD_GET', { taskType: 1, taskID: 1, curLiveness: 45 });
  expect([tasks().map(({ taskID }) => taskID), chestsWith('red')]).toEqual([
    [2, 3, 1, 4],
    [true, true, false],
  ]);
});

test('a task that takes items is handed in, and the way to another one leaves the hub', () => {
  openHub(DAILY);
  answer(1, [1], 0, { isDeliver: 1 });
  sent.length = 0;
  const { claim } = firstRow();
  expect(claim.label).toBe('交付');
  claim.emit('click');
  answer(1, [0], 0, { panelID: HUB, panelParam: '2107' });
  firstRow().go.emit('click');
  expect([sentNow(), hub.isOpen]).toEqual([
    [
      ['CG_DAILY_TASK_DELIVER', 1, 1],
      ['CG_PANEL_OPEN', HUB, '2107', 0],
    ],
    false,
  ]);
  push('GC_YUNYING_GROUP_LIST', { panelID: HUB, dataSource: tabs, subPanelID: WEEKLY });
  expect(hub.isOpen).toBe(true);
});

test('a chest opens once; one that is closed or empty shows what is in all of them', () => {
  openHub(DAILY);
  answer(1);
  sent.length = 0;
  for (const _tap of [1, 2]) page.ui.chests.chestAt(0)?.emit('click');
  expect(sentNow()).toEqual([['CG_DAILY_TASK_LIVENESS_REWARD_GET', 1, 1]]);
  push('GC_DAILY_TASK_LIVENESS_REWARD_GET', { taskType: 2, rewardIndex: 1 });
  expect(chestsWith('got')).toEqual([false, false, false]);
  push('GC_DAILY_TASK_LIVENESS_REWARD_GET', { taskType: 1, rewardIndex: 1 });
  expect(chestsWith('got')).toEqual([true, false, false]);
  page.ui.chests.chestAt(0)?.emit('click');
  expect([preview.isOpen, preview.ui.list.array.length, sentNow()]).toEqual([true, 3, []]);
  preview.close();
});

test('the growth plan shows the tasks of the tab that was asked for last', () => {
  openHub(PLAN);
  bring('GC_UP_STAR_PLAN_QUERY', { tabID: 1 });
  plan.ui.tab2.emit('click');
  plan.ui.tab3.emit('click');
  expect(sentNow().slice(1)).toEqual([1, 2, 3].map((tab) => ['CG_UP_STAR_PLAN_SUBTAB_QUERY', tab]));
  const shown = [1, 2, 3].map((taskID) => {
    push('GC_UP_STAR_PLAN_SUBTAB_LIST', { list: [{ taskID }] });
    return plan.ui.list.array.length;
  });
  bring('GC_UP_STAR_PLAN_QUERY', { tabID: 1 });
  expect([shown, plan.tabID]).toEqual([[0, 0, 1], 3]);
});

const finish = (desc: string, tipType = 1) => push('GC_DAILY_TASK_FINISH', { tipType, desc });

test('a finished task shows for a moment and leads to its page', () => {
  finish('唤灵');
  expect([toast.isOpen, toast.ui.txtTitle.text, toast.ui.txtDesc.text]).toEqual([true, '日常任务已完成', '唤灵']);
  for (const _tap of [1, 2]) toast.ui.btnGo.emit('click');
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', HUB, '2106', 0]]);
  frame.tick(2000);
  finish('锻造');
  frame.tick(2100);
  expect([toast.isOpen, toast.ui.txtDesc.text]).toEqual([true, '锻造']);
  frame.tick(200);
  expect(toast.isOpen).toBe(false);
  const UNKNOWN = 9;
  finish('炼丹', UNKNOWN);
  expect(toast.ui.txtDesc.text).toBe('炼丹');
});

test('while heroes are being shown it waits, and tells of the last task only', () => {
  const hall = vi.spyOn(panels.DrawCardMainPanel, 'inStage').mockReturnValue(true);
  panels.DailyTaskTip.GC_DRAWCARD_DRAW([]);
  finish('唤灵');
  finish('锻造');
  expect(toast.isOpen).toBe(false);
  panels.DrawCardList.close();
  expect([toast.isOpen, toast.ui.txtDesc.text]).toEqual([true, '锻造']);
  toast.close();

  panels.DailyTaskTip.GC_DRAWCARD_DRAW([]);
  panels.DrawCardList.close();
  finish('唤灵');
  expect(toast.isOpen, 'the heroes have been seen').toBe(true);
  toast.close();

  panels.DailyTaskTip.GC_DRAWCARD_DRAW([]);
  finish('唤灵');
  hall.mockReturnValue(false);
  finish('精进');
  expect(toast.isOpen, 'no heroes have come, and the player has left').toBe(true);
  hall.mockRestore();
});
