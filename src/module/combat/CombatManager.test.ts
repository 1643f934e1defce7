import { beforeEach, expect, test, vi } from 'vitest';
import { complete } from '../../../protocol/codec';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { CombatManager } from './CombatManager';

const { sent } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const stage = { toggle: vi.fn(), resume: vi.fn(), hidden: vi.fn(), isAwaited: false };

const play = (combatType: number) => {
  CombatManager.combatData = complete('GC_COMBAT_START', { combatType });
};

const show = (name: 'CombatReady' | 'CombatEndPanel', isOpen = true) => Object.assign(panels[name], { isOpen });

beforeEach(() => {
  CombatManager.combatData = null;
  CombatManager.awaitsTeam = false;
  CombatManager.leaveBackstage();
  show('CombatReady', false);
  show('CombatEndPanel', false);
  stage.isAwaited = false;
  CombatManager.gameMap = stage as unknown as typeof CombatManager.gameMap;
  sent.length = 0;
  vi.clearAllMocks();
});

test.each<[ask: () => void, message: string, refusal: string]>([
  [() => CombatManager.ready(1, '', 0), 'CG_COMBAT_READY', '当前有战斗进行中，无法挑战'],
  [() => CombatManager.ready(9, '', 1), 'CG_COMBAT_READY', '当前有战斗进行中，无法查看'],
  [() => CombatManager.ready(9, '', 2), 'CG_COMBAT_READY', '当前有战斗进行中，无法布阵'],
  [() => CombatManager.CG_FUBEN_ENTER(3), 'CG_COMBAT_READY', '当前有战斗进行中，无法挑战'],
  [() => CombatManager.start(1, '', ''), 'CG_COMBAT_START', '当前有战斗进行中，无法挑战'],
  [() => CombatManager.CG_HERO_COMBAT_VIDEO(1), 'CG_HERO_COMBAT_VIDEO', '当前有战斗进行中，无法查看'],
  [() => CombatManager.CG_COMBAT_VIDEO_REPEAT('a', 0), 'CG_COMBAT_VIDEO_REPEAT', '当前有战斗进行中，无法挑战'],
  [() => CombatManager.CG_KINGBATTLE_MATCH(), 'CG_KINGBATTLE_MATCH', '当前有战斗进行中，无法挑战'],
])('%o asks unless a fight plays', (ask, message, refusal) => {
  ask();
  expect(sent.map(({ name }) => name)).toEqual([message]);
  play(1);
  ask();
  expect(sent).toHaveLength(1);
  expect(tip).toHaveBeenCalledExactlyOnceWith(refusal);
});

test.each<[string, isPlaying: boolean, isBusy: boolean, begin: () => void]>([
  ['nothing', false, false, () => {}],
  ['a fight', true, true, () => play(1)],
  ['a next team', true, true, () => (CombatManager.awaitsTeam = true)],
  ['a next wave', true, true, () => CombatManager.nextWave()],
  ['a fight in the background', true, false, () => [play(1), CombatManager.toggle()]],
  ['a preparation that loads', false, true, () => Object.assign(stage, { isAwaited: true })],
  ['a preparation', false, true, () => show('CombatReady')],
  ['a result', false, true, () => show('CombatEndPanel')],
])('%s: does a fight play, and is the player busy with one?', (_, isPlaying, isBusy, begin) => {
  begin();
  expect([CombatManager.isPlaying, CombatManager.isBusy]).toEqual([isPlaying, isBusy]);
});

test('the stage of a preparation or a result would hide the city: whoever goes there leaves it, unless it is still to come', () => {
  for (const isAwaited of [true, false]) {
    stage.isAwaited = isAwaited;
    CombatManager.toggle();
    expect(stage.hidden).toHaveBeenCalledTimes(isAwaited ? 0 : 1);
  }
});

test("a feature's panel brings back its own fight from the background", () => {
  play(9);
  expect(CombatManager.hasCombat()).toBe(false);
  CombatManager.toggle();
  expect(stage.toggle).toHaveBeenCalledOnce();
  expect([0, 9, 5].map((combatType) => CombatManager.hasCombat(combatType))).toEqual([true, true, false]);

  expect(CombatManager.CG_PANEL_OPEN(2204, '')).toBe(true);
  expect(CombatManager.CG_PANEL_OPEN(1021, '')).toBe(true);
  expect(sent).toHaveLength(2);
  expect(CombatManager.CG_PANEL_OPEN(1013, '')).toBe(false);
  expect(sent).toHaveLength(2);
  expect(stage.resume).toHaveBeenCalledOnce();
  expect(CombatManager.backstage).toBe(false);
});
