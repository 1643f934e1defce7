import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { scene as rowScene } from '../../../../sandbox/scenes/client/friend/FriendRow';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { BlackList } from '../../../data/BlackList';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { frame } from '../../../engine/frame';
import { loader } from '../../../engine/loader';
import { stage } from '../../../engine/stage';
import type { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { FriendData, RoleBase } from '../../../net/wire/records';
import { FriendDelPanel } from './FriendDelPanel';
import './FriendDispatch';
import { FriendPanel } from './FriendPanel';
import { FriendRow } from './FriendRow';
import { BLOCKED, FRIENDS, REQUESTS } from './Friends';

vi.spyOn(console, 'warn').mockImplementation(() => {});
vi.useFakeTimers({ toFake: ['Date'] });
afterAll(() => void vi.useRealTimers());

const { sent, push } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const [LIST, ADD, WANTED, BLACK] = [0, 1, 2, 3];

const person = (uuid: string, more: Given<FriendData> = {}): Given<FriendData> => ({ roleBase: { uuid }, ...more });
const people = (...uuids: string[]) => uuids.map((uuid) => person(uuid));
const requests = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));

const panel = showBlank(FriendPanel);
const { ui } = panel;
const shown = () => (ui.list.array as FriendData[]).map(({ roleBase }) => roleBase.uuid);

beforeEach(() => {
  panel.close();
  emptyForFreshLogin();
  MsgSender.CG_FRIEND_LIST();
  push('GC_FRIEND_LIST', { friends: people('li', 'wu'), heartCurCnt: 1, heartMaxCnt: 20 });
  frame.tick(5000);
  sent.length = 0;
  tip.mockClear();
});

describe('the lists', () => {
  test('friends are there at once, or asked for again if there are none', () => {
    expect([panel.isOpen, shown(), ui.txtCount.text]).toEqual([true, ['li', 'wu'], '2/100']);
    panel.close();
    MsgSender.CG_FRIEND_LIST();
    requests();
    push('GC_FRIEND_LIST', { friends: [] });
    expect(requests()).toEqual(['CG_FRIEND_LIST']);
    push('GC_FRIEND_LIST', { friends: [] });
    frame.tick();
    expect([requests(), ui.boxEmpty.visible, ui.btnQuick.visible]).toEqual([[], true, false]);
  });

  test('an answer for another tab turns nothing, and one after the end opens nothing', () => {
    ui.tab.selectedIndex = ADD;
    ui.tab.selectedIndex = WANTED;
    expect(requests()).toEqual(['CG_FRIEND_RECOMMEND_LIST', 'CG_FRIEND_REQUEST_LIST']);
    push('GC_FRIEND_RECOMMEND_LIST', { friends: people('late') });
    push('GC_FRIEND_LIST', { friends: people('li') });
    frame.tick();
    expect([ui.tab.selectedIndex, shown()]).toEqual([WANTED, []]);
    ui.tab.selectedIndex = LIST;
    panel.close();
    push('GC_FRIEND_LIST', { friends: people('li') });
    expect(panel.isOpen).toBe(false);
    MsgSender.CG_FRIEND_LIST();
    push('GC_FRIEND_LIST', { friends: people('li') });
    expect(panel.isOpen).toBe(true);
  });

  test('a search needs a name, and says when nobody has it', () => {
    ui.tab.selectedIndex = ADD;
    requests();
    ui.input.text = '  ';
    ui.btnSearch.emit('click');
    expect([tip.mock.calls, requests()]).toEqual([[['请输入名称']], []]);
    ui.input.text = ' 云 ';
    ui.btnSearch.emit('click');
    ui.btnSearch.emit('click');
    expect(requests()).toEqual(['CG_FRIEND_FIND 云']);
    push('GC_FRIEND_FIND', { friends: [] });
    frame.tick();
    expect(ui.txtEmpty.text).toBe('未搜索到该仙友');
    push('GC_FRIEND_RECOMMEND_LIST', { friends: [] });
    frame.tick();
    expect([ui.txtEmpty.text, ui.txtCount.text]).toEqual(['现时暂无仙友', '好友数量：2/100']);
  });

  test('requests call the player until he has looked or answered them all', () => {
    const dot = () => Boolean(panelTabs()[WANTED].red?.());
    push('GC_FRIEND_ADD_NOTIFY', { friend: person('a') });
    expect(dot()).toBe(true);
    ui.tab.selectedIndex = WANTED;
    expect(dot()).toBe(false);
    push('GC_FRIEND_REQUEST_LIST', { friends: people('a') });
    push('GC_FRIEND_ADD_NOTIFY', { friend: person('b') });
    push('GC_FRIEND_ADD_NOTIFY', { friend: person('b') });
    frame.tick();
    expect([shown(), dot(), ui.btnAgreeAll.visible]).toEqual([['a', 'b'], true, true]);
    push('GC_FRIEND_REQUEST_DEL', { uuid: 'a' });
    expect(dot()).toBe(true);
    push('GC_FRIEND_REQUEST_DEL', { uuid: 'b' });
    frame.tick();
    expect([shown(), dot(), ui.btnAgreeAll.visible]).toEqual([[], false, false]);
  });

  test('a ticked box refuses', () => {
    for (const noAddOp of [0, 1]) {
      ui.ckbRefuse.emit('click');
      push('GC_FRIEND_NO_REQUEST', { noAddOp });
      frame.tick();
    }
    expect(requests()).toEqual(['CG_FRIEND_NO_REQUEST 1', 'CG_FRIEND_NO_REQUEST 0']);
  });
});

test('friends are called for once in ten seconds, however often the panel is opened', () => {
  ui.btnZheng.emit('click');
  ui.btnZheng.emit('click');
  frame.tick();
  expect([requests(), ui.btnZheng.label]).toEqual([['CG_FRIEND_ZHENG'], '10秒']);
  panel.close();
  vi.advanceTimersByTime(4000);
  frame.tick(1000);
  // Nothing answers the call: what comes is for the later question.
  MsgSender.CG_FRIEND_LIST();
  push('GC_FRIEND_LIST', { friends: people('li') });
  expect([ui.btnZheng.label, ui.btnZheng.disabled]).toEqual(['6秒', true]);
  vi.advanceTimersByTime(6000);
  frame.tick(6000);
  expect([ui.btnZheng.label, ui.btnZheng.disabled]).toEqual(['征友', false]);
  requests();
  vi.setSystemTime(Date.now() - 3_600_000);
  ui.btnZheng.emit('click');
  expect(requests(), 'the device’s clock was set back').toEqual(['CG_FRIEND_ZHENG']);
});

describe('whoever is blocked', () => {
  test('is asked for once after the login, without any panel', () => {
    panel.close();
    emptyForFreshLogin();
    expect(requests()).toEqual(['CG_FRIEND_BLACK_QUERY']);
    push('GC_FRIEND_BLACK_QUERY', { friends: people('pest') });
    expect([BlackList.has('pest'), panel.isOpen]).toEqual([true, false]);
  });

  test('stays so until the server says otherwise, of one or of all', () => {
    ui.tab.selectedIndex = BLACK;
    push('GC_FRIEND_BLACK_QUERY', { friends: people('a', 'b') });
    push('GC_FRIEND_BLACK_ADD', { friend: person('c') });
    push('GC_FRIEND_BLACK_DEL', { uuid: 'a' });
    frame.tick();
    expect([shown().sort(), ui.txtCount.text]).toEqual([['b', 'c'], '黑名单：2/10']);
    expect(['a', 'b', 'c'].map(BlackList.has)).toEqual([false, true, true]);
    push('GC_FRIEND_BLACK_DEL', { uuid: '' });
    frame.tick();
    expect([shown(), BlackList.has('b')]).toEqual([[], false]);
  });
});

describe('a row', () => {
  loader.keep(FriendRow.scene, rowScene);
  const row = stage.addChild(new FriendRow());
  const at = (path: string) => row.find(path) as Button;
  const show = (kind: number, fields: Partial<FriendData>, name = 'Li') => {
    const roleBase = Object.assign(new RoleBase(), { uuid: 'li', name });
    row.show(Object.assign(new FriendData(), fields, { roleBase }), kind);
    return row.ui;
  };

  test('shows names as they are, and what can be done with hearts', () => {
    const name = '<b>在线</b>{1}||#05#';
    const { txtName, txtOnline } = show(FRIENDS, { online: 1, sendHeartState: 2 }, name);
    expect([txtName.text, txtName.raw, txtOnline.text]).toEqual([name, true, '在线']);
    expect([at('boxFriend/btnSend').gray, at('boxFriend/btnGet').visible]).toEqual([true, false]);
    expect(show(FRIENDS, { logoutSecond: 7300 }).txtOnline.text).toBe('2小时前');
  });

  test('asks once, and says whom the player has asked to be his friend', () => {
    show(1, {});
    const btnAdd = at('boxSuggested/btnAdd');
    btnAdd.emit('click');
    btnAdd.emit('click');
    expect(requests()).toEqual(['CG_FRIEND_ADD li']);
    push('GC_FRIEND_ADD_OK', { uuid: 'li' });
    row.redraw();
    expect([btnAdd.visible, at('boxSuggested/txtApplied').visible]).toEqual([false, true]);
    push('GC_FRIEND_ADD_FAIL', { uuid: 'li' });
    row.redraw();
    expect(btnAdd.visible).toBe(true);
    for (const kind of [REQUESTS, BLOCKED]) expect(show(kind, {}).boxFriend.visible).toBe(false);
  });
});

describe('parting with many', () => {
  const dialog = showBlank(FriendDelPanel);
  const { btnDel, btnQuick, txtChosen, list } = dialog.ui;
  const many = Array.from({ length: 60 }, (_, index) => person(`${index}`.padStart(36, 'x'), { logoutSecond: index }));

  beforeEach(() => {
    dialog.close();
    push('GC_FRIEND_LIST', { friends: many });
    dialog.open();
    frame.tick();
  });

  test('needs a choice; the quick one takes the first ten', () => {
    btnDel.emit('click');
    expect([tip.mock.calls, requests()]).toEqual([[['还未选择仙友']], []]);
    btnQuick.emit('click');
    expect(txtChosen.text).toBe('已选择：10');
    btnDel.emit('click');
    const [{ roleBase: first }] = list.array as FriendData[];
    expect(first.uuid).toContain('59');
    expect(requests()[0]).toContain(`CG_FRIEND_DEL ${first.uuid}|`);
    push('GC_FRIEND_DEL_NOTIFY', { uuid: first.uuid });
    frame.tick();
    expect([list.array.length, txtChosen.text]).toEqual([59, '已选择：0']);
  });

  test('goes out in as many messages as it takes', () => {
    many.forEach((_, index) => {
      list.mouseHandler?.('click', index, null as never);
      frame.tick();
    });
    expect(txtChosen.text).toBe('已选择：60');
    btnDel.emit('click');
    const texts = requests().map((request) => request.replace('CG_FRIEND_DEL ', ''));
    expect(texts.length).toBeGreaterThan(1);
    expect(texts.join('|').split('|')).toHaveLength(60);
  });
});

/** The table behind the tabs; blank scenes have no buttons to show their dots on. */
function panelTabs() {
  return Reflect.get(panel, 'tabs').rows as { red?(): boolean }[];
}
