import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import '../role/RoleDispatch';
import type { ChenghaoInfo, RoleHeadInfo } from '../../../net/wire/records';
import type { Look } from './looks';
import { RoleHeadChangePanel } from './RoleHeadChangePanel';

vi.spyOn(console, 'warn').mockImplementation(() => {});
vi.useFakeTimers({ toFake: ['Date'] });
afterAll(() => void vi.useRealTimers());

const { sent, push } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const requests = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
const pass = (ms: number) => {
  vi.advanceTimersByTime(ms);
  frame.tick(ms);
};

const look = (headID: number, more: Given<RoleHeadInfo> = {}): Given<RoleHeadInfo> => {
  return { headID, name: `n${headID}`, isActive: 1, order: 0, keepTime: -1, headDynamic: 0, isTuTeng: 0, ...more };
};
const tell = (type: number, list: Given<RoleHeadInfo>[], useID = 0, use2ID = 0) => {
  push('GC_ROLE_HEAD_QUERY', { type, list, tabReds: [0, 1], useID, use2ID });
  frame.tick();
};

const panel = showBlank(RoleHeadChangePanel);
const { ui } = panel;
const ids = (list: { array: readonly unknown[] }) => (list.array as Look[]).map(({ id }) => id);
const tap = (list: typeof ui.listHeads, index: number) => {
  list.mouseHandler!('click', index, undefined as never);
  frame.tick();
};
const turnTo = (kind: number) => {
  ui.tab.selectedIndex = kind - 1;
  requests();
};

beforeEach(() => {
  panel.close();
  pass(5000);
  panel.open();
  requests();
  tip.mockClear();
});

test('heads: those he has come first, the worn one is chosen, and others are refused', () => {
  tell(1, [look(4, { isActive: 0 }), look(3, { order: 1 }), look(2), look(1)], 2);
  expect([ids(ui.listHeads), ui.txtName.text, ui.txtTime.text]).toEqual([[1, 2, 3, 4], 'n2', '永久']);
  tap(ui.listHeads, 3);
  ui.btnOK.emit('click');
  expect([requests(), tip.mock.calls, ui.txtTime.text]).toEqual([[], [['形象未激活']], '未获得']);
  tap(ui.listHeads, 0);
  ui.btnOK.emit('click');
  ui.btnOK.emit('click');
  expect(requests()).toEqual(['CG_ROLE_HEAD_SET 1 1']);
  tell(2, [look(9)]);
  expect(ids(ui.listHeads)).toEqual([1, 2, 3, 4]);
});

test('an empty list leaves nothing to wear', () => {
  tell(1, []);
  ui.btnOK.emit('click');
  expect([requests(), ui.txtName.text]).toEqual([[], '']);
});

test('a frame that he has for a time counts down, and then the list is asked for', () => {
  turnTo(2);
  tell(2, [look(1, { keepTime: 5 })], 1);
  pass(1000);
  expect(ui.txtTime.text).toBe('5秒');
  for (let second = 0; second < 4; second++) pass(1000);
  expect(requests(), 'a server that rounds down may still call it his').toEqual([]);
  pass(1000);
  expect(requests()).toEqual(['CG_ROLE_HEAD_QUERY 2']);
});

test('figures and the spirits that go with them are told apart', () => {
  turnTo(3);
  tell(3, [look(1), look(2)], 1);
  expect(ui.figureTab.owner.visible).toBe(false);
  tell(3, [look(1), look(2), look(7701, { isTuTeng: 1 }), look(7702, { isTuTeng: 1 })], 1, 7701);
  ui.figureTab.selectedIndex = 1;
  frame.tick();
  expect([ids(ui.listHeads), ui.btnOK.label]).toEqual([[7701, 7702], '退下']);
  tap(ui.listHeads, 1);
  expect(ui.btnOK.label).toBe('跟随');
  ui.btnOK.emit('click');
  push('GC_ROLE_HEAD_SET', { useID: 7702, type: 3, role: { body: 1, tuTengBody: 7702 } });
  expect(ui.btnOK.label).toBe('退下');
  ui.btnOK.emit('click');
  expect(requests()).toEqual(['CG_ROLE_HEAD_SET 7702 3', 'CG_ROLE_HEAD_SET 7702 3']);
  push('GC_ROLE_HEAD_SET', { useID: 7702, type: 3, role: { body: 1, tuTengBody: 0 } });
  expect(ui.btnOK.label).toBe('跟随');
  ui.figureTab.selectedIndex = 0;
  frame.tick();
  expect([ui.btnOK.label, (ui.listHeads.array as Look[])[0].id]).toEqual(['更换', 1]);
});

test('titles: the one he bears comes first and can be taken off', () => {
  const title = (id: number, more: Given<ChenghaoInfo> = {}) => ({ id, isActive: 1, keepTime: -1, attrs: [], ...more });
  turnTo(4);
  push('GC_CHENGHAO_QUERY', { list: [title(1), title(2, { isActive: 0 }), title(3)], useTitleID: 3 });
  frame.tick();
  expect([ids(ui.listTitles), ui.btnOK.label, ui.txtAttr1.text]).toEqual([[3, 1, 2], '卸下', '无']);
  ui.btnOK.emit('click');
  expect(requests()).toEqual(['CG_ROLE_HEAD_UNSET 4']);
  push('GC_ROLE_HEAD_UNSET', { type: 4 });
  expect(ui.btnOK.label).toBe('佩戴');
  ui.btnOK.emit('click');
  expect(requests()).toEqual(['CG_ROLE_HEAD_SET 3 4']);
});

test('a title in its last second is asked for, too', () => {
  turnTo(4);
  push('GC_CHENGHAO_QUERY', { list: [{ id: 1, isActive: 1, keepTime: 0, attrs: [] }], useTitleID: 1 });
  frame.tick();
  pass(1000);
  expect(requests()).toEqual(['CG_ROLE_HEAD_QUERY 4']);
});
