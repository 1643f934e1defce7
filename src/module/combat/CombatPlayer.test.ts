import { Animation, BoneData, SkeletonData } from '@esotericsoftware/spine-core';
import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { makeUnits, places, recordFight } from '../../../sandbox/game/world/fight';
import { buffConfig, buffID, skillConfig, skillID } from '../../../sandbox/game/world/fightLooks';
import { makeHeroes } from '../../../sandbox/game/world/heroes';
import { ActionName } from '../../core/actor/ActionName';
import { ActionState } from '../../core/actor/ActionState';
import { ResCache } from '../../core/ResCache';
import { FloatTip } from '../../core/ui/FloatTip';
import { frame } from '../../engine/frame';
import { SkeletonTemplate } from '../../engine/skeleton/SkeletonTemplate';
import { timers } from '../../engine/timers';
import { tweens } from '../../engine/tweens';
import type { CombatFrame } from '../../net/wire/records';
import { CombatDropItem } from './CombatDropItem';
import './CombatDispatch';
import { CombatManager } from './CombatManager';
import { CombatObj } from './CombatObj';
import { CombatOps } from './CombatOps';
import { CombatPlayer } from './CombatPlayer';
import { CombatTimer } from './CombatTimer';
import { DamageNumberLayer } from './DamageNumberLayer';
import { showEndPanel } from './fightEnd';
import { RoleActor } from './RoleActor';

const { sent, push, cut } = fakeServer();
vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});
vi.spyOn(console, 'log').mockImplementation(() => {});

/** A body whose actions all take half a second. */
function makeTemplate() {
  const data = new SkeletonData();
  data.bones = [new BoneData(0, 'root', null as never)];
  const names = Object.values(ActionName).filter((name) => typeof name === 'string');
  data.animations = names.map((name) => new Animation(name, [], 0.5));
  return new SkeletonTemplate(data);
}
vi.spyOn(ResCache, 'checkRes').mockReturnValue({ data: makeTemplate() } as never);

const stage = {
  combatStart(units: Parameters<typeof CombatObj.createRoles>[0]) {
    CombatObj.clear();
    CombatObj.createRoles(units);
  },
  ...Object.fromEntries(
    'combatNext combatEnd setFilter shakeX shakeY shakeXY clearTimer toggle resume hidden'
      .split(' ')
      .map((name) => [name, vi.fn()]),
  ),
};

const heroes = makeHeroes();
const units = () => makeUnits(heroes.slice(0, 5), heroes.slice(5, 11));
const wholeFight = () => recordFight(units(), true);

interface Options {
  speed?: number;
  isBackground?: number;
  teamIndex?: number;
  showType?: number;
  teams?: number;
}

function begin(frames: CombatFrame[], { speed = 1, isBackground = 0, teamIndex = 1 }: Options = {}) {
  push('GC_COMBAT_FRAME', { frames });
  const fight = { combatType: 1, objList: units(), area: [0, 0], speed, isBackground, teamIndex };
  push('GC_COMBAT_START', { ...fight, scene: null, startEffect: 0 });
}

function finish({ showType = 0, teams = 1 }: Options = {}) {
  const teamList = Array.from({ length: teams }, (_, index) => ({ teamIndex: index + 1 }));
  push('GC_COMBAT_FINISH', { finishData: { combatType: 1, result: 1, showType, teamList }, finishFlag: 0 });
}

/** Lets time pass, in frames of a usual screen or in one. */
function pass(ms: number, step = 16) {
  for (let left = ms; left > 0; left -= step) frame.tick(Math.min(step, left));
}

/** What the fight has made of everybody, as it is when the field is cleared. */
function stateAtEnd(step: number, options: Options) {
  let state: unknown[] = [];
  const clear = vi.spyOn(CombatObj, 'clear').mockImplementationOnce(CombatObj.clear.bind(CombatObj));
  begin(wholeFight(), options);
  finish(options);
  clear.mockRestore();
  const ending = vi.spyOn(CombatPlayer, 'stop').mockImplementation(() => {
    const roles = CombatObj.objList.filter((object) => object instanceof RoleActor);
    state = roles
      .sort((a, b) => a.objID - b.objID)
      .map(({ objID, hp, hpSync, hpMax, mp, hudun, speed, x, y, way, visible, alpha, buffList, state }) => ({
        ...{ objID, hp, hpSync, hpMax, mp, hudun, speed, x, y, way, visible, alpha },
        ...{ isDead: state === ActionState.DEAD, buffs: buffList.map(({ id }) => id) },
      }));
    ending.mockRestore();
    CombatPlayer.stop();
  });
  for (let frames = 0; CombatManager.combatData && frames < 20_000; frames++) frame.tick(step);
  return state;
}

beforeEach(() => {
  CombatPlayer.stop();
  CombatObj.clear();
  CombatPlayer.isInCombat = false;
  CombatManager.combatData = null;
  CombatManager.gameMap = stage as unknown as typeof CombatManager.gameMap;
  const { skillDict, buffDict } = CombatOps;
  for (let id = 9100; id < 9130; id++) skillDict.set(id, skillConfig(id));
  for (let id = 9200; id < 9220; id++) buffDict.set(id, buffConfig(id));
  sent.length = 0;
});

test('every kind of move is in the fight, and it ends alike however it is watched', () => {
  const kinds = new Set(wholeFight().map(({ op }) => op));
  const known = Object.entries(CombatOps).flatMap(([name, op]) => (/^OP_/.test(name) && op > 0 ? [op] : []));
  expect([...kinds].sort((a, b) => a - b)).toEqual(known.sort((a, b) => a - b));

  const watched = stateAtEnd(16, {});
  expect(watched).toHaveLength(11);
  expect(watched).toContainEqual(expect.objectContaining({ objID: 11, isDead: true, hp: 0 }));
  expect(stateAtEnd(16, { speed: 4 })).toEqual(watched);
  expect(stateAtEnd(50, { isBackground: 1 })).toEqual(watched);
  // A stall in the middle, and nothing but one.
  expect(stateAtEnd(9000, {})).toEqual(watched);
  expect(stateAtEnd(3_600_000, {})).toEqual(watched);
});

test('a frame gives as many steps as its time, and the rest is carried on', () => {
  const frames = [{ op: CombatOps.OP_MP, ts: 9000, id: 1, args: [1] }];
  begin(frames, { speed: 2 });
  pass(100, 100);
  const times = Array.from({ length: 3 }, () => {
    frame.tick(50);
    return CombatTimer.time;
  });
  expect(times).toEqual([40, 100, 160]);
});

test.each([0, 3, 99])('a speed of %i is the plain one', (speed) => {
  begin([{ op: CombatOps.OP_MP, ts: 900, id: 1, args: [1] }], { speed });
  expect([CombatPlayer.getSpeed(), CombatPlayer.combatSpeed]).toEqual([1, 0.8]);
});

test('teams follow each other, and the last brings the result', () => {
  const shown = vi.fn();
  const frames = () => [{ op: CombatOps.OP_MP, ts: 100, id: 1, args: [1] }];
  const reports = () => sent.filter(({ name }) => name === 'CG_COMBAT_CLIENT_FINISH').length;
  for (const teamIndex of [1, 2]) {
    begin(frames(), { teamIndex });
    if (teamIndex === 1) finish({ teams: 2, showType: 1 });
    CombatPlayer.showEndPanel = shown;
    pass(1600);
    expect(shown).toHaveBeenCalledTimes(teamIndex - 1);
    pass(800);
  }
  expect([reports(), CombatManager.combatData, CombatPlayer.isInCombat]).toEqual([1, null, false]);
});

test.each([
  ['never comes', () => {}],
  ['is lost with the connection before its start', () => push('GC_COMBAT_FRAME', { frames: [] })],
])('a next team that %s leaves the result, and the next fight can begin', (_, come) => {
  begin([], {});
  finish({ teams: 2, showType: 1 });
  const shown = vi.fn();
  CombatPlayer.showEndPanel = shown;
  pass(4000);
  expect([CombatManager.awaitsTeam, shown.mock.calls.length]).toEqual([true, 0]);
  come();
  pass(16_000);
  expect([CombatManager.awaitsTeam, shown.mock.calls.length]).toEqual([false, 1]);
});

test.each([
  ['the first team', 2],
  ['the last team', 1],
])('the end of %s is reported again over the next connection, as long as no other one has come', (_, teams) => {
  const reports = () => sent.filter(({ name }) => name === 'CG_COMBAT_CLIENT_FINISH').length;
  CombatPlayer.showEndPanel = showEndPanel;
  begin([], {});
  finish({ teams });
  while (!reports()) pass(100);
  cut()();
  expect(reports()).toBe(2);
  begin([], { teamIndex: teams });
  cut()();
  expect(reports()).toBe(2);
});

test('a team that comes sooner than expected fights, and is not over at once', () => {
  begin([], {});
  begin([], { teamIndex: 2 });
  expect([CombatManager.combatData?.teamIndex, sent.length]).toEqual([2, 0]);
});

test('without a result of its own a fight ends without one, and the next can begin', () => {
  begin([], {});
  finish({ showType: 1 });
  CombatPlayer.finishFlag = 2;
  pass(2000);
  expect(CombatManager.combatData).toBeNull();

  begin([], {});
  const shown = vi.fn();
  CombatPlayer.showEndPanel = shown;
  pass(2000);
  expect(shown).not.toHaveBeenCalled();
  pass(5000);
  expect(shown).toHaveBeenCalledExactlyOnceWith(undefined, 1, 0);
  expect(CombatManager.combatData).toBeNull();
});

test('it waits for what skills look like, asks again after a lost connection, and goes on without', () => {
  CombatOps.skillDict.clear();
  const frames = wholeFight();
  const asked = () => sent.filter(({ name }) => name === 'CG_COMBAT_BUFF_QUERY').length;
  begin(frames, {});
  pass(1000);
  expect([asked(), CombatPlayer.frameIndex, timers.has(CombatPlayer, CombatPlayer.onFrame)]).toEqual([1, 0, false]);
  CombatPlayer.onReconnect();
  expect(asked()).toBe(2);
  pass(9000);
  expect(timers.has(CombatPlayer, CombatPlayer.onFrame)).toBe(true);
  // Late answers don't begin it anew.
  pass(2000);
  const { time } = CombatTimer;
  push('GC_COMBAT_BUFF_QUERY', { buffs: [] });
  expect(CombatTimer.time).toBe(time);
});

test('a great moment holds the clock, and buffs have their looks again after it', () => {
  const cast = { op: CombatOps.OP_FIRE, ts: 500, id: 2, args: [skillID('great'), 400, 900, 1, 10_000] };
  const stone = { op: CombatOps.OP_BUFFADD, ts: 100, id: 11, args: [buffID('stone'), -1] };
  const wisp = { op: CombatOps.OP_MAGICFLY, ts: 300, id: 1, args: [skillID('wisp'), 0, 900, 2000, 900] };
  const last = { op: CombatOps.OP_MP, ts: 9000, id: 1, args: [1] };
  begin([stone, wisp, cast, last], { speed: 2 });
  pass(1000);
  const held = CombatTimer.time;
  expect([held, CombatPlayer.timeSpeed, CombatOps.drakFlag]).toEqual([500, 0, true]);
  pass(300);
  expect(CombatTimer.time).toBe(held);
  pass(1200);
  const look = CombatObj.getObjByID(11)!.filters;
  expect([CombatPlayer.timeSpeed, CombatOps.drakFlag]).toEqual([1, false]);
  expect(look?.[0][0]).toBeCloseTo(0.3086);
  expect(CombatTimer.time).toBeGreaterThan(held);
  expect(CombatObj.objList.filter(({ layer }) => layer === 2)).toHaveLength(1);
});

test('whoever dies in the air lies on the ground', () => {
  const ground = places[0].y;
  const blow = { op: CombatOps.OP_HITFLY, ts: 100, id: 11, args: [300, ground] };
  begin([blow, { op: CombatOps.OP_OBJDIE, ts: 250, id: 11, args: [] }], {});
  pass(1000);
  const { x, y, state } = CombatObj.getObjByID(11)!;
  expect([x > 300, y, state]).toEqual([true, ground, ActionState.DEAD]);
});

test.each([
  ['pushes him', { op: CombatOps.OP_HITFLY, args: [500, 700] }],
  ['drives him away', { op: CombatOps.OP_SHIFT, args: [500, 700] }],
  ['interrupts him', { op: CombatOps.OP_BREAK, args: [] }],
  ['ends his stupor', { op: CombatOps.OP_BUFFDEL, args: [buffID('stone')] }],
])('whoever is killed by a blow that also %s lies until he is revived', (_, more) => {
  const death = { op: CombatOps.OP_OBJDIE, ts: 100, id: 11, args: [] };
  const revival = { op: CombatOps.OP_REVIVE, ts: 3000, id: 11, args: [0, 50] };
  begin([death, { ts: 100, id: 11, ...more }, revival, { op: CombatOps.OP_MP, ts: 9000, id: 1, args: [1] }], {});
  pass(2500);
  const unit = CombatObj.getObjByID(11)!;
  expect([unit.state, unit.action]).toEqual([ActionState.DEAD, ActionName.DEAD]);
  pass(3000);
  expect(unit.state).toBe(ActionState.STAND);
});

test('loot falls once for each fight, however often somebody dies', () => {
  const drop = vi.spyOn(CombatDropItem, 'start').mockImplementation(() => {});
  const death = (ts: number) => ({ op: CombatOps.OP_OBJDIE, ts, id: 11, args: [] });
  begin([death(100), { op: CombatOps.OP_REVIVE, ts: 500, id: 11, args: [0, 50] }, death(900)], {});
  finish({});
  pass(300);
  CombatObj.getObjByID(11)!.isDrop = true;
  pass(3000);
  expect(drop).toHaveBeenCalledOnce();
  drop.mockRestore();
});

test('after a great moment out of sight the figures are as fast as the player wishes', () => {
  const cast = { op: CombatOps.OP_FIRE, ts: 500, id: 2, args: [skillID('great'), 400, 900, 1, 10_000] };
  begin([cast, { op: CombatOps.OP_MP, ts: 9000, id: 1, args: [1] }], { speed: 4 });
  pass(600);
  const unit = CombatObj.getObjByID(1)!;
  const scale = vi.spyOn(unit, 'setInheritScaleTime');
  CombatManager.backstage = true;
  pass(3000);
  CombatManager.backstage = false;
  expect(scale.mock.lastCall).toEqual([1, 1.7]);
});

test('a hundred fights leave nothing behind, skipped or not', () => {
  const left = () => [timers.list().length, tweens.count, CombatObj.objList.length, DamageNumberLayer.list.length];
  const playOne = (isSkipped: boolean) => {
    begin(wholeFight(), { speed: 4 });
    finish({});
    pass(isSkipped ? 3000 : 40_000, isSkipped ? 50 : 2000);
    CombatPlayer.onEnd();
    pass(11_000, 500);
  };
  playOne(false);
  const before = left();
  for (let fight = 0; fight < 100; fight++) playOne(fight % 10 !== 0);
  expect(left()).toEqual(before);
});

test('after a long time out of sight the fight ends in one frame', () => {
  const part = recordFight(units(), true);
  const frames = Array.from({ length: 20 }, (_, round) => {
    return part.map((entry) => ({ ...entry, ts: round * 4500 + Math.round(entry.ts / 7) }));
  }).flat();
  expect(frames.length).toBeGreaterThan(1900);
  begin(frames, {});
  finish({});
  pass(500);
  const step = vi.spyOn(CombatPlayer, 'stepping');
  frame.tick(8 * 3_600_000);
  expect(CombatManager.combatData).toBeNull();
  expect(step.mock.calls.length).toBeLessThan(frames.at(-1)!.ts / 10 + 10);
});
