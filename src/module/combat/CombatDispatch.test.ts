import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels, register } from '../../core/screen';
import { UpCheckType } from '../../core/tables/UpCheckType';
import { FloatTip } from '../../core/ui/FloatTip';
import { frame } from '../../engine/frame';
import { asPartOf, presses } from '../../engine/presses';
import { MsgSender } from '../../net/MsgSender';
import { forgetRequests } from '../../net/requests';
import './CombatDispatch';
import { CombatManager } from './CombatManager';
import { CombatPlayer } from './CombatPlayer';
import { CombatTimer } from './CombatTimer';

const { sent, push } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const stage = {
  show: vi.fn(),
  resume: vi.fn(),
  clearTimer: vi.fn(),
  combatStart: vi.fn(),
  combatNext: vi.fn(),
  combatEnd: vi.fn(),
  toggle: vi.fn(),
  hidden: vi.fn(),
};
const endPanel = { open: vi.fn(), prepare: vi.fn(), inStage: () => false, isUnwanted: false };
const kingWar = { show: vi.fn() };
const levels = { checkUp: vi.fn() };
const waves = { qstate: -1, show: vi.fn() };
const ready = { objList: [], prepare: vi.fn(), tweenClose: vi.fn(), close: vi.fn(), open: vi.fn(), isOpen: false };
const hud = {
  ...{
    prepare: vi.fn(),
    show: vi.fn(),
    resume: vi.fn(),
    close: vi.fn(),
    directClose: vi.fn(),
    showTeamLabel: vi.fn(),
    hideTeamLabel: vi.fn(),
  },
  ...{ showTeamResult: vi.fn(), showRoundResult: vi.fn(), showNormalResult: vi.fn() },
};
const screens = {
  CombatPanel: hud,
  CombatReady: ready,
  CombatEndPanel: endPanel,
  KingWarUpPanel: kingWar,
  LeaderUpPanel: levels,
  QingshiBuffSelect: waves,
};
for (const [name, screen] of Object.entries(screens)) register({ [name]: { getInstance: () => screen } } as never);

const begin = (combatType: number, more = {}) => {
  push('GC_COMBAT_FRAME', { frames: [] });
  push('GC_COMBAT_START', { combatType, teamIndex: 1, scene: null, startEffect: 0, objList: [], speed: 1, ...more });
};
const finish = (combatType: number, finishFlag = 0, more = {}) => {
  push('GC_COMBAT_FINISH', {
    finishData: { combatType, result: 1, showType: 1, teamList: [], endParam: '', ...more },
    finishFlag,
  });
};
const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 50) frame.tick(50);
};
const asked = () => sent.map(({ name, fields }) => [name, ...Object.values(fields as object)]);

beforeEach(() => {
  CombatPlayer.stop();
  CombatPlayer.isInCombat = false;
  CombatManager.combatData = null;
  CombatManager.backstage = false;
  CombatManager.gameMap = stage as unknown as typeof CombatManager.gameMap;
  waves.qstate = -1;
  forgetRequests();
  sent.length = 0;
  vi.clearAllMocks();
});

test('one fight at a time: a second start is ignored, the next team is not', () => {
  begin(1);
  push('GC_COMBAT_START', { combatType: 9, teamIndex: 1, scene: null });
  expect(CombatManager.combatData?.combatType).toBe(1);
  expect(stage.combatNext).not.toHaveBeenCalled();
  push('GC_COMBAT_START', { combatType: 1, teamIndex: 2, scene: null, objList: [] });
  expect([CombatManager.combatData?.teamIndex, stage.combatNext.mock.calls.length]).toEqual([2, 1]);
});

test.each([
  { combatType: 9, tips: ['已在后台开始战斗'] },
  { combatType: 58, tips: [] },
])('a fight of kind $combatType begins in the background', ({ combatType, tips }) => {
  begin(combatType, { isBackground: 1 });
  expect(CombatManager.hasCombat(combatType)).toBe(true);
  expect(tip.mock.calls.map(([text]) => text)).toEqual(tips);
});

test.each([
  ['a result at once', 1, 1, { endParam: '' }],
  ['a ranked fight that changes nothing', 15, 1, { endParam: '0|0|0|0|3|5|6|0|3' }],
  ['a ranked fight whose end is known already', 15, 2, { endParam: '0|0|0|0|3|5|6|0|4' }],
])('%s shows without a new division', (_, combatType, flag, more) => {
  begin(combatType);
  finish(combatType, flag, more);
  if (flag !== 1) pass(2000);
  expect(endPanel.open).toHaveBeenCalledExactlyOnceWith(expect.objectContaining(more), combatType, flag, undefined);
});

test.each([
  ['4', '1'],
  ['2', '0'],
])('a ranked fight that ends at step %s leads to the new division', (step, flag) => {
  begin(15);
  finish(15, 0, { endParam: `0|0|0|0|3|old|new|0|${step}` });
  pass(2000);
  endPanel.open.mock.calls[0][3]();
  expect(kingWar.show).toHaveBeenCalledExactlyOnceWith(flag, 'old', 'new');
});

test('whoever watches a replay learns of his new division after it', () => {
  begin(15);
  finish(15, 0, { endParam: '0|0|0|0|3|old|new|0|4' });
  pass(2000);
  begin(9, { isBackground: 0 });
  endPanel.open.mock.calls[0][3]();
  pass(1000);
  expect(kingWar.show).not.toHaveBeenCalled();
  finish(9);
  pass(2000);
  expect(kingWar.show).toHaveBeenCalledOnce();
});

test('a replay is not shown to whoever has gone elsewhere since he asked for it, nor is its next team', () => {
  const ask = (page: number) => {
    asPartOf(++presses.count, () => MsgSender.CG_COMBAT_VIDEO_REPEAT('a', 0), true);
    presses.moved = presses.count + page;
    sent.length = 0;
    begin(1, { isBackground: 0 });
  };
  ask(1);
  expect([CombatManager.isPlaying, asked()]).toEqual([false, [['CG_COMBAT_CLIENT_FINISH', 1]]]);
  begin(1, { isBackground: 0, teamIndex: 2 });
  expect(CombatManager.isPlaying).toBe(false);
  ask(0);
  expect(CombatManager.isPlaying).toBe(true);
});

test('a fight is shown to whoever has gone elsewhere after a replay that was refused', () => {
  asPartOf(++presses.count, () => MsgSender.CG_COMBAT_VIDEO_REPEAT('a', 0), true);
  push('GC_BROADCAST', { text: '战报已过期' });
  pass(5000);
  presses.moved = ++presses.count;
  begin(9, { isBackground: 0 });
  expect(CombatManager.isPlaying).toBe(true);
});

test('a fight that begins after the player has left its preparation brings the place back', () => {
  const lastPlace = { scene: { sceneID: 3, sceneType: 1, id: 7, sceneName: '' }, x: 1, y: 2, y1: 3 };
  CombatManager.gameMap = { ...stage, lastPlace } as unknown as typeof CombatManager.gameMap;
  begin(1, { isBackground: 0 });
  expect(stage.show).toHaveBeenCalledExactlyOnceWith(lastPlace.scene, expect.any(Function));
});

test('a fight without a panel of its own is reported at its end', () => {
  begin(7);
  finish(7, 0, { showType: 0 });
  pass(500);
  expect([asked(), endPanel.open.mock.calls, stage.hidden.mock.calls]).toEqual([
    [['CG_COMBAT_CLIENT_FINISH', 7]],
    [],
    [],
  ]);
});

test('where the tutorial wants no result, the player comes back and hears of a new level all the same', () => {
  endPanel.isUnwanted = true;
  begin(1);
  finish(1);
  pass(2000);
  endPanel.isUnwanted = false;
  expect([asked(), stage.hidden.mock.calls.length]).toEqual([[['CG_COMBAT_CLIENT_FINISH', 1]], 1]);
  expect(levels.checkUp).toHaveBeenCalledWith(UpCheckType.COMBAT);
});

test('a story fight that was won never shows the result of the one before', () => {
  begin(1);
  finish(1);
  pass(2000);
  endPanel.open.mockClear();
  begin(51);
  finish(51);
  pass(2000);
  expect(endPanel.open).not.toHaveBeenCalled();
  expect(asked()).toEqual([['CG_COMBAT_CLIENT_FINISH', 51]]);
  expect(CombatManager.combatData).toBeNull();
});

test('waves follow each other, in the background too, or wait for a choice', () => {
  begin(58, { isBackground: 1 });
  finish(58);
  waves.qstate = 1;
  pass(2000);
  expect(asked()).toEqual([
    ['CG_COMBAT_CLIENT_FINISH', 58],
    ['CG_COMBAT_READY', 58, '', 0, 1],
  ]);
  expect(panels.QingshiBuffSelect.qstate).toBe(-1);

  begin(58);
  finish(58);
  waves.qstate = 2;
  pass(2000);
  expect([waves.show.mock.calls.length, endPanel.open.mock.calls.length]).toEqual([1, 0]);
});

test('whoever has gone elsewhere after asking for a fight is not called back', () => {
  const answer = () => push('GC_COMBAT_READY', { info: { combatType: 33 }, scene: { sceneID: 2 } });
  const goElsewhere = () => {
    presses.moved = ++presses.count;
  };
  CombatManager.ready(33, '', 0);
  goElsewhere();
  answer();
  expect([asked().at(-1), stage.show.mock.calls]).toEqual([['CG_COMBAT_READY_CLOSE', 33], []]);
  // The next preparation is wanted again, whoever asks for it; also if the one before was refused.
  answer();
  CombatManager.ready(33, '', 0);
  goElsewhere();
  CombatManager.ready(9, '', 0);
  answer();
  expect(stage.show).toHaveBeenCalledTimes(2);
});

test('nor is he by a preparation that comes late, whatever the server has said meanwhile', () => {
  CombatManager.ready(33, '', 0);
  push('GC_BROADCAST', { text: '云中君获得神器' });
  pass(3000);
  presses.moved = ++presses.count;
  push('GC_COMBAT_READY', { info: { combatType: 33 }, scene: { sceneID: 2 } });
  expect(stage.show).not.toHaveBeenCalled();
});

test('the player finds a fight that has begun in the background where it takes place', () => {
  const scene = { sceneID: 7, sceneType: 2, id: 104, sceneName: '' };
  begin(1, { isBackground: 1, scene, x: 300, y: 900, y1: 950 });
  CombatManager.resume();
  expect(stage.resume).toHaveBeenLastCalledWith({ scene: expect.objectContaining(scene), x: 300, y: 900, y1: 950 });
  CombatManager.backstage = true;
  CombatManager.resume();
  expect(stage.resume).toHaveBeenLastCalledWith(undefined);
});

test('a fight that begins out of sight takes the stage of its preparation away', () => {
  ready.isOpen = true;
  begin(9, { isBackground: 1 });
  expect(stage.toggle).toHaveBeenCalledOnce();
  ready.isOpen = false;
});

test('whoever leaves between two teams hears of the next one in the background', () => {
  begin(9);
  pass(500);
  finish(9, 0, { teamList: [{ teamIndex: 1 }, { teamIndex: 2 }] });
  CombatPlayer.onEnd();
  pass(2000);
  expect(asked()).toContainEqual(['CG_COMBAT_CLIENT_FINISH', 9]);
  CombatManager.toggle();
  expect(CombatManager.backstage).toBe(true);
  begin(9, { teamIndex: 2 });
  expect(hud.show.mock.lastCall?.[1]).toBe(false);
});

test('a fight begins with a clock of its own, and marks of teams come with the result', () => {
  begin(9);
  CombatTimer.time = 45_000;
  begin(9);
  expect(CombatTimer.time).toBe(0);
  let teams = 0;
  hud.showTeamResult.mockImplementation(() => {
    teams = CombatPlayer.finishData?.teamList.length ?? 0;
  });
  finish(9, 0, { mode: 1, teamList: [{ teamIndex: 1 }, { teamIndex: 2 }] });
  expect(teams).toBe(2);
});
