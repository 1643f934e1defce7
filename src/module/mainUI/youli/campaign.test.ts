import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { ActionState } from '../../../core/actor/ActionState';
import type { EffectActor } from '../../../core/actor/EffectActor';
import { panel, panels, register } from '../../../core/screen';
import '../../../core/ui/Alert';
import { askAgain } from '../../../core/ui/askAgain';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import { tweens } from '../../../engine/tweens';
import { BattleTongguanInfo } from '../../../net/wire/records';
import { DamageNumberLayer } from '../../combat/DamageNumberLayer';
import { RoleActor } from '../../combat/RoleActor';
import { GuideManager } from '../../guide/GuideManager';
import './BattleDispatch';
import { blowTimes, fightLook, idleClock, isFull, isPlenty, monsterSpots, nextGroup, waitText } from './campaignRules';
import { NextZhangOpenPanel } from './NextZhangOpenPanel';
import { PassRewardItem } from './PassRewardItem';
import { PassRewardPanel } from './PassRewardPanel';
import { YouliPanel } from './YouliPanel';

const { sent, bring, push, sentNow } = fakeServer();

const ready = vi.fn();
register({ CombatReady: { getInstance: () => ({ show: ready }) as never } });
register({ HeadBar: { getInstance: () => ({ show() {} }) as never } });
register({ MenuBar: { getInstance: () => ({ show() {}, onResize() {} }) as never } });
const ask = vi.spyOn(panels.Alert, 'open2').mockImplementation(() => {});
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const checked = vi.spyOn(GuideManager, 'check');

const noEffects = { fireEffect: [], hitEffect: 0, flyEffect: 0 };
const skills = [{ action: 1, delayTime: 100, hardTime: 100, hitPos: [{ list: [3] }], ...noEffects }];
const figure = { body: 1001, width: 60, height: 100, skills };
const info = {
  canNextChapter: 0,
  needJuLingTs: 0,
  canBattle: 1,
  canGetTongguan: 2,
  maxTime: 43_200,
  back: 1,
  front: 2,
};
const query = (given = {}, isUpdate = 0, say = bring) =>
  say('GC_BATTLE_QUERY', { info: { ...info, ...given }, isUpdate });

class Elsewhere extends panel({ scene: 'elsewhere.scene', full: true, controls: {} }) {}

const page = showBlank(YouliPanel);
const { ui } = page;
const figures = () => [...ui.boxMap.children, ...ui.boxRole.children].filter((child) => child instanceof RoleActor);
const run = (ms: number) => {
  for (let passed = 0; passed < ms; passed += 20) frame.tick(20);
};

beforeEach(() => {
  page.close();
  // No button waits any more.
  frame.tick(3000);
  push('GC_BATTLE_HANG_FIGHT', { attackerList: [figure], monsterList: [figure, figure, figure, figure] });
  page.open();
  query();
  frame.tick(200);
  sent.length = 0;
  for (const spy of [ready, ask, tips, checked]) spy.mockClear();
});

test('monsters wait round the disc, and the way leads from one group to the next', () => {
  expect(monsterSpots.map((group) => group.length)).toEqual(Array(12).fill(3));
  expect(monsterSpots[0][0]).toEqual({ x: 1136, y: 46 });
  expect(monsterSpots[3][0]).toEqual({ x: 2074, y: 1136 });
  expect([0, -30, -60, -330, -360].map(nextGroup)).toEqual([1, 2, 3, 0, 1]);
  expect(
    blowTimes([
      { delayTime: 100, hardTime: 50 },
      { delayTime: 10, hardTime: 5 },
    ]),
  ).toEqual([100, 160]);
});

test('what has collected, where nothing can be stored as well', () => {
  expect([0, 3900, 360_000].map(idleClock)).toEqual(['00:00', '01:05', '100:00']);
  expect([30, 90, 3570, 7200].map(waitText)).toEqual(['1分钟', '2分钟', '1小时', '2小时']);
  const states = [14_399, 14_400, 43_200].map((time) => [
    isPlenty({ time, maxTime: 43_200 }),
    isFull({ time, maxTime: 43_200 }),
  ]);
  expect(states).toEqual([
    [false, false],
    [true, false],
    [false, true],
  ]);
  expect(isFull({ time: 0, maxTime: 0 })).toBe(false);
  query({ time: 50, maxTime: 0, qingBaoNow: 3, qingBaoMax: 0 });
  expect([ui.imgBar.clip?.width, ui.imgQiyuBar.clip?.width]).toEqual([1, 1]);
});

test('the hero walks, meets three, beats them all and walks on', () => {
  expect([figures().length, ui.boxRole.children.includes(figures().at(-1)!)]).toEqual([4, true]);
  run(3800);
  expect(ui.boxMap.rotation).toBeCloseTo(-30);
  expect(ui.boxBack.rotation).toBeCloseTo(-15);
  const foes = figures().filter((actor) => (actor as RoleActor).way !== 1);
  expect(foes.map(({ parent, rotation }) => [parent === ui.boxRole, rotation])).toEqual(Array(3).fill([true, 0]));
  run(30_000);
  expect(ui.boxMap.rotation).toBeLessThan(-30);
  expect(figures().length).toBeLessThanOrEqual(4);
});

test('hours leave nothing behind, and hiding clears everything', () => {
  run(200_000);
  const left = () => [
    ui.boxRole.children.length < 40,
    ui.boxMap.children.length <= 7,
    DamageNumberLayer.list.length < 9,
  ];
  expect(left()).toEqual([true, true, true]);
  page.onHide();
  expect([figures().length, ui.boxRole.children.length, DamageNumberLayer.list.length]).toEqual([0, 0, 0]);
  const running = timers.list().length;
  run(5000);
  expect([figures().length, timers.list().length]).toEqual([0, running]);
  page.onRefresh();
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', 1036, '1', 0]]);
  query({}, 1);
  expect(figures()).toHaveLength(4);
  page.close();
  const count = tweens.count;
  run(2000);
  expect([figures().length, tweens.count <= count]).toEqual([0, true]);
});

test('whoever comes back finds the campaign going on, also where nothing has changed', () => {
  const elsewhere = showBlank(Elsewhere);
  const comeBack = () => {
    elsewhere.open();
    elsewhere.close();
    query({}, 1, push);
    return figures().length;
  };
  expect([comeBack(), comeBack()]).toEqual([4, 4]);
});

test('nobody has told who fights: the player himself walks on', () => {
  push('GC_BATTLE_HANG_FIGHT', { attackerList: [], monsterList: [] });
  query();
  run(12_000);
  expect(figures()).toHaveLength(1);
  expect(ui.boxMap.rotation).toBeLessThan(-55);
  // Those who are told of only now come on the next stretch of the way.
  push('GC_BATTLE_HANG_FIGHT', { attackerList: [figure], monsterList: [figure, figure] });
  for (let seconds = 0; seconds < 12 && figures().length < 3; seconds++) run(1000);
  expect(figures()).toHaveLength(3);
});

test('late answers open nothing, and an update nobody waits for is dropped', () => {
  page.open();
  page.close();
  query({}, 0, push);
  expect(page.isOpen).toBe(false);
  query({}, 1);
  expect(page.isOpen).toBe(false);
  page.open();
  query();
  expect(page.isOpen).toBe(true);
});

test('an update that comes while a fight covers it starts nothing', () => {
  page.visible = false;
  page.onHide();
  query({ canNextChapter: 1 }, 1);
  expect(figures()).toHaveLength(0);
  const forward = vi.spyOn(page, 'comeForward').mockImplementation(() => {
    page.visible = true;
  });
  query();
  expect(forward).toHaveBeenCalledOnce();
});

test.each([
  [{}, () => expect(ready.mock.calls).toEqual([[1, '']])],
  [{ canBattle: 0 }, () => expect(sentNow()).toEqual([['CG_PANEL_OPEN', 1020, '', 0]])],
  [{ canBattle: 3 }, () => expect([ready.mock.calls, sentNow()]).toEqual([[], []])],
  [{ canNextChapter: 1 }, () => expect(ready.mock.calls).toEqual([[1, '']])],
  [{ canNextChapter: 2 }, () => expect(tips.mock.calls).toEqual([['敬请期待']])],
  [
    { canNextChapter: 1, canGetTongguan: 0 },
    () => {
      expect(ready).not.toHaveBeenCalled();
      const [, yes, no, onYes, onNo] = ask.mock.lastCall!;
      expect([yes, no]).toEqual(['前往领取', '下一章']);
      onYes?.();
      onNo?.();
      expect([sentNow(), ready.mock.calls]).toEqual([[['CG_BATTLE_TONGGUAN_QUERY']], [[1, '']]]);
    },
  ],
])('the fight button with %j', (given, check) => {
  query(given);
  ui.btnFight.emit('click');
  check();
  expect(checked).toHaveBeenCalledWith(15);
  expect(ui.txtFight.text).toBe(fightLook((given as { canNextChapter?: number }).canNextChapter ?? 0).label);
});

test('a tap on the gourd is answered once, whatever falls into it before it has opened', () => {
  const gourd = ui.boxLeft.children[0] as EffectActor;
  for (const _tap of [1, 2]) ui.btnHang.emit('click');
  page.startDrop();
  page.onDie(page.addRightRole(2002, 1236, 72));
  run(4000);
  query({}, 1);
  expect(sentNow()).toEqual([]);
  gourd.onPlayEnd();
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', 1020, '', 0]]);
});

test('a second tap on the fight button waits for the answer to the first', () => {
  query({ canBattle: 0 });
  const tap = () => ui.btnFight.emit('click');
  tap();
  tap();
  expect(sentNow()).toHaveLength(1);
  push('GC_BATTLE_CHAPTER_QUERY', { chapter: { chapterID: 1, name: '云栈', canGo: 0 } });
  panels.NextZhangOpenPanel.close();
  tap();
  expect(sentNow()).toHaveLength(1);
});

test('a fight that has to be waited for opens by itself, once', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  query({ canBattle: 0, needLv: 20, needJuLingTs: 90 });
  expect([ui.boxQipao.visible, ui.htmlCond.html]).toEqual([true, expect.stringContaining('2分钟')]);
  vi.advanceTimersByTime(91_000);
  frame.tick(1000);
  frame.tick(1000);
  expect([ui.boxQipao.visible, sentNow()]).toEqual([false, [['CG_PANEL_OPEN', 1036, '1', 0]]]);
  vi.useRealTimers();
});

test('the opening story has the stage to itself', () => {
  page.setGuideMode(true);
  expect(figures()).toHaveLength(0);
  const [left, right] = [page.addLeftRole(3002, 320, 150), page.addRightRole(2002, 1236, 72, 30)];
  expect([left.parent, right.parent]).toEqual([ui.boxRole, ui.boxMap]);
  const done = vi.fn();
  page.setSpeed(0.016);
  page.start(done);
  run(1860);
  expect(done).not.toHaveBeenCalled();
  run(60);
  expect([done.mock.calls.length, right.parent, figures().length]).toEqual([1, ui.boxRole, 2]);
  const taken = vi.fn();
  page.startDrop(taken);
  page.onDie(right);
  expect(right.state).toBe(ActionState.DEAD);
  run(4000);
  expect(taken.mock.calls.length).toBeGreaterThan(0);
  page.delLeftRole(left);
  page.setGuideMode(false);
  page.setSpeed();
  page.start();
  expect(figures()).toHaveLength(4);
});

test('the beginning of a chapter is asked for once and can not be tapped away', () => {
  const dialog = showBlank(NextZhangOpenPanel);
  dialog.close();
  push('GC_BATTLE_CHAPTER_QUERY', { chapter: { chapterID: 12, name: '黄风岭上下', canGo: 1 } });
  expect(sentNow()).toEqual([['CG_BATTLE_CHAPTER_NEXTGO']]);
  frame.tick(1500);
  dialog.onBgTouch();
  expect([dialog.isOpen, dialog.ui.txtChapter.text, dialog.ui.txtName4.text]).toEqual([true, '第一十二回', '上']);
  frame.tick(600);
  dialog.onBgTouch();
  expect(dialog.isOpen).toBe(false);
  push('GC_BATTLE_CHAPTER_QUERY', { chapter: { chapterID: 1, name: 'The Ridge of Yellow Wind', canGo: 0 } });
  expect([dialog.ui.txtName1.text, dialog.ui.txtName3.text]).toEqual(['The Ridge', 'Wind']);
  dialog.onBgTouch();
  expect([dialog.isOpen, sentNow()]).toEqual([false, []]);
});

test('a reward is claimed once however often it is tapped, and the list that was closed stays closed', () => {
  const row = blankWidget(PassRewardItem);
  row.setData(Object.assign(new BattleTongguanInfo(), { id: 3, status: 1 }));
  for (const _tap of [1, 2]) row.ui.btnGet.emit('click');
  expect(sentNow()).toEqual([['CG_BATTLE_TONGGUAN_GET', 3]]);
  const list = [{ id: 3, status: 2 }];
  bring('GC_BATTLE_TONGGUAN_QUERY', { list });
  row.ui.btnGet.emit('click');
  expect(sentNow()).toHaveLength(1);

  const dialog = showBlank(PassRewardPanel);
  dialog.show();
  dialog.close();
  push('GC_BATTLE_TONGGUAN_QUERY', { list });
  expect(dialog.isOpen).toBe(false);
});

test('whoever leaves while the page is told anew stays away, whatever the server has told of it before', () => {
  askAgain(page);
  query({}, 1, push);
  page.close();
  query({}, 0, push);
  expect(page.isOpen).toBe(false);
});
