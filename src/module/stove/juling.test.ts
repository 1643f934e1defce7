import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { showBlank } from '../../core/ui/testing';
import { emptyForFreshLogin } from '../../data/freshLogin';
import { frame } from '../../engine/frame';
import { MsgSender } from '../../net/MsgSender';
import { ItemData, JulingGetInfo, JulingLianInfo } from '../../net/wire/records';
import { byColor, idleTime, isWorthCollecting, quickOffer, splitByChapter } from './julingRules';
import { StoveAlert } from './StoveAlert';
import './StoveDispatch';
import { StoveHangOverPanel } from './StoveHangOverPanel';
import { StoveJuling } from './StoveJuling';
import { StoveJulingView } from './StoveJulingView';
import { StoveRewardPanel } from './StoveRewardPanel';
import { StoveUpPanel } from './StoveUpPanel';

const { sent, bring, push } = fakeServer();
const juling = showBlank(StoveJuling);
const quick = showBlank(StoveJulingView);
const alert = showBlank(StoveAlert);
const reward = showBlank(StoveRewardPanel);
const rise = showBlank(StoveUpPanel, [], [], null);
const expired = showBlank(StoveHangOverPanel);

const asked = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
const pass = (seconds: number) => {
  for (let spent = 0; spent < 10 * seconds; spent++) frame.tick(100);
};
const item = (id: number, color = 1) => Object.assign(new ItemData(), { id, color });

const DAY = 86_400;
const pack = { buyID: 1 };
const lianData = (fields: object) => ({
  isTqActive: 0,
  buyItem: null,
  desc: '增益',
  extraItem: null,
  tqItems: [],
  ...fields,
});
const open = (info: object, lian: object = {}) =>
  bring('GC_STOVE_JULING_QUERY', {
    info: { maxTime: 1000, nowTime: 0, outItem: [], items: [], itemShow: [], lianData: lianData(lian), ...info },
    gujianAdd: 0,
  });

beforeEach(() => {
  for (const panel of [juling, quick, alert, reward, rise, expired]) panel.close();
  PopupQueue.ins.clear();
  asked();
});

test.each([
  [3 * DAY + 4 * 3600 + 5 * 60, 100 * DAY, '76:05'],
  [59, 100, '00:00'],
  [3600, 3600, '01:00(已满)'],
  [7200, 3600, '02:00(已满)'],
])('%i of %i seconds read %s', (seconds, longest, text) => {
  expect(idleTime(seconds, longest)).toBe(text);
});

test('the pile calls the player after twenty minutes, and begins with the best', () => {
  const pile = [item(3, 2), item(5, 2), item(4, 6)];
  expect([isWorthCollecting(pile, 1200), isWorthCollecting(pile, 1201), isWorthCollecting([], 9999)]).toEqual([
    false,
    true,
    false,
  ]);
  expect(pile.sort(byColor).map(({ id }) => id)).toEqual([4, 5, 3]);
});

test('the last locked item names the chapter', () => {
  const show = (id: number, needChapter: string) => ({ item: item(id), rate: 0, needChapter });
  expect(splitByChapter([show(1, ''), show(2, '3'), show(3, ''), show(4, '5')])).toMatchObject({
    now: [{ id: 1 }, { id: 3 }],
    chapter: '5',
  });
  expect(splitByChapter([show(1, '')]).chapter).toBe('');
});

test.each([
  [{}, true, 'free', '首次免费'],
  [{ freeLeftCnt: 2, extraLeftCnt: 3 }, false, 'free', '免费次数:2'],
  [{ extraLeftCnt: 3, isTqActive: 9 }, false, 'paid', '剩余次数:3'],
  [{ isTqActive: 9 }, false, 'cooling', undefined],
  [{}, false, 'privilege', '剩余次数:0'],
])('quick gathering with %j offers (first time: %s) %s', (counts, isFirst, button, line) => {
  const offer = quickOffer(Object.assign(new JulingLianInfo(), counts), isFirst);
  expect([offer.button, offer.line?.replace(/<[^>]*>/g, '')]).toEqual([button, line]);
});

test('the idle time goes on between the answers, up to its end', () => {
  open({ nowTime: 970, maxTime: 1000 });
  const { txtTime } = juling.ui;
  expect(txtTime.text).toBe('00:16');
  pass(30);
  expect(txtTime.text).toBe('00:16(已满)');
  juling.close();
  pass(60);
  expect(asked()).toEqual([]);
});

test('the privilege is offered, or tells its days; on the last one the server is asked once', () => {
  vi.useFakeTimers({ now: 0 });
  open({}, { buyItem: pack });
  const { price, txtLeft, boxPrivilege, txtPrivilege } = juling.ui;
  expect([price.visible, txtLeft.visible, txtPrivilege.html]).toEqual([true, false, '增益']);
  open({}, { buyItem: pack, isTqActive: 2 * DAY - 1 });
  expect([price.visible, txtLeft.text]).toEqual([false, '剩余时间：1天']);
  asked();
  vi.setSystemTime(1000 * DAY);
  pass(30);
  expect([asked(), txtLeft.text]).toEqual([['CG_STOVE_JULING_QUERY'], '']);
  open({});
  expect([boxPrivilege.visible, txtPrivilege.html]).toEqual([false, '']);
  vi.useRealTimers();
});

test('quick gathering waits for the popups before it, and opens once however often the server tells of it', () => {
  const before = {};
  PopupQueue.ins.setOpen(before);
  const tell = () => bring('GC_STOVE_JULING_LIAN_QUERY', { info: lianData({}), itemShow: [], isFirstFree: 1 });
  tell();
  tell();
  expect(quick.isOpen).toBe(false);
  PopupQueue.ins.shift(before);
  expect(quick.isOpen).toBe(true);
  quick.close();
  expect(quick.isOpen).toBe(false);
});

test('what is gathered for nothing is gathered once, unless the player has to say yes first', () => {
  const free = () =>
    push('GC_STOVE_JULING_LIAN_QUERY', { info: lianData({ freeLeftCnt: 1 }), itemShow: [], isFirstFree: 0 });
  const full = () => push('GC_STOVE_JULING_QINGBAO_FULL', { op: 2, nowQingBao: 95, qingBaoMax: 100 });
  const tap = () => {
    quick.ui.btnFree.emit('click');
    return asked();
  };
  MsgSender.CG_STOVE_JULING_LIAN_QUERY();
  free();
  asked();
  expect(tap()).toEqual(['CG_STOVE_JULING_LIAN']);
  full();
  expect(tap()).toEqual(['CG_STOVE_JULING_LIAN']);
  pass(12);
  expect(tap()).toEqual(['CG_STOVE_JULING_LIAN_QUERY']);
  free();
  expect(tap()).toEqual(['CG_STOVE_JULING_LIAN']);
  full();
  alert.ui.btnGet.emit('click');
  expect(asked()).toEqual(['CG_STOVE_JULING_QINGBAO_FULL 2']);
  push('GC_STOVE_JULING_GET');
  free();
  pass(1);
  expect(tap()).toEqual(['CG_STOVE_JULING_LIAN']);
  // The next question isn't about what he has said yes to.
  full();
  expect(tap()).toEqual(['CG_STOVE_JULING_LIAN']);
});

test('quick gathering that still waited when a new login began opens in that one', () => {
  const tell = () => bring('GC_STOVE_JULING_LIAN_QUERY', { info: lianData({}), itemShow: [], isFirstFree: 1 });
  PopupQueue.ins.setOpen({});
  tell();
  PopupQueue.ins.clear();
  emptyForFreshLogin();
  tell();
  expect(quick.isOpen).toBe(true);
});

test('an answer that comes after the player has closed the pile leaves it closed', () => {
  open({});
  juling.onRefresh();
  juling.close();
  push('GC_STOVE_JULING_QUERY', {});
  expect(juling.isOpen).toBe(false);
  open({});
  expect(juling.isOpen).toBe(true);
});

test.each([
  [1, '领取'],
  [2, '快速领取'],
])('what would overflow in operation %i is confirmed with "%s"', (op, label) => {
  push('GC_STOVE_JULING_QINGBAO_FULL', { op, nowQingBao: 95, qingBaoMax: 100 });
  expect([alert.ui.btnGet.label, alert.ui.txtContent.html]).toEqual([label, expect.stringContaining('95/100')]);
  alert.ui.btnGet.emit('click');
  expect([asked(), alert.isOpen]).toEqual([[`CG_STOVE_JULING_QINGBAO_FULL ${op}`], false]);
});

test('what was collected shows with the experience on its way', () => {
  const info = { ...new JulingGetInfo(), nowTime: 360_000, isTqActive: 1, vipAdd: 50, items: [{ id: 5 }] };
  push('GC_STOVE_JULING_GET', {
    info: { ...info, oldLv: 9, newLv: 10, oldExp: 700, oldExpMax: 1000, newExp: 300, newExpMax: 900 },
  });
  pass(0.3);
  const { txtTime, txtBonus, txtLv, txtExp, boxTalk, list } = reward.ui;
  expect([txtTime.text, txtBonus.html, txtLv.text, boxTalk.visible]).toEqual([
    '100:00:00',
    '当前额外收益为：50%',
    '等级：9',
    false,
  ]);
  expect([list.list.x, list.list.width]).toEqual([195, 110]);
  pass(2);
  expect([txtLv.text, txtExp.html, boxTalk.visible]).toEqual([
    '等级：10',
    expect.stringMatching(/^300\/.*>900</),
    true,
  ]);
  push('GC_STOVE_JULING_GET', { info: { ...info, nowTime: 3600, oldLv: 10, newLv: 10 } });
  pass(0.3);
  expect([txtTime.text, boxTalk.visible]).toEqual(['01:00:00', false]);
  reward.onBgTouch();
  expect(reward.isOpen).toBe(false);
});

test('more than is told of the rates leaves a row without one', () => {
  push('GC_STOVE_JULING_DO', { items: [{ id: 1 }, { id: 2 }], counts: [7], addItem: null });
  expect([rise.isOpen, rise.ui.grid.visible]).toEqual([true, false]);
});

test('an expired privilege: renewing leads there, a tap beside it puts it away', () => {
  const tell = (adID: number, panelID: number) =>
    push('GC_STOVE_TEQUAN_EXPIRE_TIP', { adID, panelID, panelParam: 'x', itemList: [] });
  const outcomes = [1, 0].flatMap((known) => {
    tell(4 * known, 2000 * known);
    expired.ui.btnRenew.emit('click');
    const renewed = asked();
    tell(4 * known, 2000 * known);
    expired.onBgTouch();
    return [renewed, asked()];
  });
  expect(outcomes).toEqual([['CG_PANEL_OPEN 2000 x 0'], ['CG_COMMON_AD_CLOSE 4'], [], []]);
});
