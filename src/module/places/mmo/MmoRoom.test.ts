import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { type Panels, panels } from '../../../core/screen';
import { NEVER_COVERED, PanelManager } from '../../../core/ui/PanelManager';
import '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { set } from '../../../engine/set';
import { stage } from '../../../engine/stage';
import { Node } from '../../../engine/ui';
import { install } from '../../../net/install';
import { DevilBossEntry, MmoObjInfo } from '../../../net/wire/records';
import { ServerClock } from '../../../session/ServerClock';
import { MapGridData } from './MapGridData';
import './MmoDispatch';
import { MmoRoom, type RoomOwner } from './MmoRoom';
import { PathFinder } from './PathFinder';
import { RoomBoss } from './RoomBoss';
import { RoomHero } from './RoomHero';
import { RoomPlayer } from './RoomPlayer';
import { CELL } from './WalkGrid';

const START = 1_000_000;
const BOSS = 3;

/** The server's clock is 5 s ahead. */
const AHEAD = 5000;
const now = () => Date.now() + AHEAD;

let server: ReturnType<typeof fakeServer>;
let owner: Required<RoomOwner>;

function makeOwner() {
  return {
    onCreateUnit: vi.fn((_stamp: number, data: MmoObjInfo, isSelf: boolean) => {
      const unit = data.type === BOSS ? new RoomBoss() : isSelf ? new RoomHero() : new RoomPlayer();
      unit.setData(data);
      return unit;
    }),
    onEnterOK: vi.fn(),
    onStatusChange: vi.fn(),
    onBodyChange: vi.fn(),
    onDelUnit: vi.fn(),
    onHitFlyEnd: vi.fn(),
    onCollectStart: vi.fn(),
    onCollectFinish: vi.fn(),
    onFrame: vi.fn(),
  };
}

const info = (fields: Partial<MmoObjInfo>) =>
  Object.assign(new MmoObjInfo(), { type: 1, body: 3014, x: 100, y: 100, speed: 200, name: '云中君', ...fields });
const add = (fields: Partial<MmoObjInfo>) => server.push('GC_MMO_OBJ_ADD', { stamp: now(), obj: info(fields) });
const requests = () => server.sent.splice(0).map(({ name }) => name);
const unit = (objID: number) => MmoRoom.instance.findObj(objID) as RoomPlayer;
const place = (objID: number) => [Math.round(unit(objID).x), Math.round(unit(objID).y)];

/** Ground to walk on. */
function openRoom(columns: number, rows: number, isWall = (_x: number, _y: number) => false) {
  const bytes = new Uint8Array(8 + columns * rows);
  const view = new DataView(bytes.buffer);
  view.setUint32(0, columns * CELL);
  view.setUint32(4, rows * CELL);
  for (let cell = 0; cell < columns * rows; cell++) {
    bytes[8 + cell] = isWall(cell % columns, Math.floor(cell / columns)) ? 0 : 3;
  }
  PathFinder.init(bytes);
}

/** Lets time pass for the game and for the clock on the wall. */
function pass(ms: number, step = 20) {
  for (let left = ms; left > 0; left -= step) {
    vi.setSystemTime(Date.now() + Math.min(step, left));
    frame.tick(Math.min(step, left));
  }
}

function enter() {
  MmoRoom.start(owner);
  stage.addChild(MmoRoom.instance);
  MmoRoom.instance.onShow();
  server.push('GC_MMO_SCENE_ENTER', { enterStamp: now(), self: info({ objID: 1 }), area: [7] });
  server.sent.length = 0;
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue(undefined);
  vi.useFakeTimers({ toFake: ['Date'], now: START });
  ServerClock.offset = AHEAD;
  server = fakeServer();
  install({ panel: (name) => panels[name as keyof Panels] });
  owner = makeOwner();
});

afterEach(() => {
  MmoRoom.instance.close();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('messages about units mean nothing before there is a room', () => {
  expect(() => {
    add({ objID: 2 });
    server.push('GC_MMO_OBJ_MOVE', { objID: 2 });
    server.push('GC_MMO_SHIFT', { objID: 2 });
  }).not.toThrow();
  MmoRoom.start(owner);
  add({ objID: 2 });
  expect(MmoRoom.instance.objList).toEqual([]);
});

test.each([
  ['the server first', ['server', 'screen']],
  ['the screen first', ['screen', 'server']],
])('the player is in when screen and server are ready: %s', (_, order) => {
  MmoRoom.start(owner);
  for (const part of order) {
    expect(requests()).toEqual([]);
    if (part === 'screen') MmoRoom.instance.onShow();
    else server.push('GC_MMO_SCENE_ENTER', { enterStamp: 5, self: info({ objID: 1 }), area: [7, 8] });
  }
  expect(requests()).toEqual(['CG_MMO_SCENE_ENTER_OK']);
  expect(owner.onEnterOK).toHaveBeenCalledExactlyOnceWith(5, MmoRoom.instance.hero, [7, 8]);
  expect(unit(1)).toBe(MmoRoom.instance.hero);
});

test('whoever has left while the line was down is gone when the player is let in anew', () => {
  enter();
  for (const objID of [2, 3]) add({ objID });
  server.push('GC_MMO_SCENE_ENTER', { enterStamp: now(), self: info({ objID: 1 }), area: [7] });
  add({ objID: 3 });
  expect(MmoRoom.instance.objList).toEqual([unit(1), unit(3)]);
});

test('fifty players are where the server has them, at any moment and after a line that was dead for 3 s', () => {
  enter();
  const ids = Array.from({ length: 50 }, (_, index) => index + 2);
  for (const objID of ids) add({ objID, x: 10 * objID, y: 100 });
  const begin = now();
  const straight = (objID: number) => objID % 2 === 0;
  const move = (objID: number, stamp: number) => {
    if (straight(objID)) server.push('GC_MMO_OBJ_MOVE', { stamp, objID, x: 10 * objID, y: 1700 });
    else server.push('GC_MMO_OBJ_ROUTE', { stamp, objID, route: [10 * objID + 400, 100, 10 * objID + 400, 1300] });
  };
  /** Where the server has a unit that set out at `stamp`, with 200 pixels a second. */
  const expected = (objID: number, stamp: number) => {
    const way = Math.min(1600, ((now() - stamp) / 1000) * 200);
    if (straight(objID)) return [10 * objID, Math.round(100 + way)];
    return [Math.round(10 * objID + Math.min(400, way)), Math.round(100 + Math.max(0, way - 400))];
  };

  // Half of them set out in time, the others are heard of 3 s late.
  for (const objID of ids.slice(0, 25)) move(objID, begin);
  for (let second = 0; second < 3; second++) {
    pass(1000);
    for (const objID of ids.slice(0, 25)) expect(place(objID)).toEqual(expected(objID, begin));
  }
  for (const objID of ids.slice(25)) move(objID, begin);
  pass(20);
  for (const objID of ids.filter((id) => !straight(id))) expect(place(objID)).toEqual(expected(objID, begin));
  // Whoever walks straight on makes up for it at a run, and is there in time or soon after.
  pass(8000);
  for (const objID of ids) expect(place(objID)).toEqual(expected(objID, begin));
  pass(100);
  expect(ids.every((objID) => unit(objID).action === 'idle')).toBe(true);
});

test('who is told late that he has gone sideways arrives all the same', () => {
  enter();
  add({ objID: 2 });
  server.push('GC_MMO_OBJ_MOVE', { stamp: now() - 3000, objID: 2, x: 500, y: 100 });
  pass(3000);
  expect(place(2)).toEqual([500, 100]);
});

test('a move to come is waited for, a stop pulls the figure back', () => {
  enter();
  add({ objID: 2 });
  server.push('GC_MMO_OBJ_MOVE', { stamp: now() + 200, objID: 2, x: 500, y: 100 });
  pass(180);
  expect([...place(2), unit(2).action]).toEqual([100, 100, 'move']);
  pass(1020);
  expect(place(2)).toEqual([300, 100]);
  unit(2).stop(now() - 300);
  expect(place(2)).toEqual([270, 100]);
  unit(2).setPos(500, 100);
  unit(2).stop(now());
  expect(place(2)).toEqual([240, 100]);
  pass(20);
  expect(unit(2).action).toBe('idle');
});

test('a unit without a speed is at its target at once', () => {
  enter();
  add({ objID: 2, speed: 0 });
  server.push('GC_MMO_OBJ_MOVE', { stamp: now(), objID: 2, x: 500, y: 300 });
  pass(20);
  expect(place(2)).toEqual([500, 300]);
  server.push('GC_MMO_OBJ_ROUTE', { stamp: now(), objID: 2, route: [500, 300, 10, 20] });
  pass(40);
  expect([...place(2), unit(2).action]).toEqual([10, 20, 'idle']);
});

test('a blow throws a unit back when it is time, in a bow', () => {
  enter();
  add({ objID: 2 });
  server.push('GC_MMO_SHIFT', { stamp: now() + 200, objID: 2, x: 400, y: 100 });
  pass(190, 10);
  expect(place(2)).toEqual([100, 100]);
  pass(160, 10);
  expect([...place(2), unit(2).action, unit(2).getWay()]).toEqual([250, 40, 'hit', -1]);
  pass(160, 10);
  expect([...place(2), unit(2).action]).toEqual([400, 100, 'idle']);
  expect(owner.onHitFlyEnd).toHaveBeenCalledExactlyOnceWith(START + AHEAD + 200, unit(2));
});

test('a unit that comes under the id of another takes its place, and one that goes is released', () => {
  enter();
  add({ objID: 2 });
  const former = unit(2);
  former.say('<b>');
  add({ objID: 2, y: 50 });
  add({ objID: 3, y: 50 });
  pass(20);
  expect([former.parent, former.runing]).toEqual([null, false]);
  expect(MmoRoom.instance.objList.map(({ objID }) => objID)).toEqual([2, 3, 1]);
  const [second, third] = [unit(2), unit(3)];
  server.push('GC_MMO_OBJ_DEL', { objID: 2 });
  expect(second.parent).toBeNull();
  expect(owner.onDelUnit).toHaveBeenCalledOnce();
  MmoRoom.instance.delUnit(third, true);
  pass(400);
  expect(unit(3)).toBe(third);
  pass(200);
  expect(unit(3)).toBeUndefined();
});

test('whoever is beyond the edges of the screen is neither drawn nor posed until he comes', () => {
  enter();
  add({ objID: 2, x: stage.width + 1000 });
  const seen = () => [1, 2].map((objID) => unit(objID).inSight);
  pass(20);
  expect(seen()).toEqual([true, false]);
  server.push('GC_MMO_OBJ_MOVE', { stamp: now(), objID: 2, x: 300, y: 100 });
  pass(6000);
  expect(seen()).toEqual([true, true]);
});

test('a tap asks for the way, and the figure goes when the server says so', () => {
  enter();
  openRoom(40, 40);
  RoomHero.heroMove(300.7, 100);
  expect(server.sent.pop()?.fields).toEqual({ route: [300, 100] });
  pass(100);
  expect(place(1)).toEqual([100, 100]);
  server.push('GC_MMO_SHIFT', { stamp: now(), objID: 1, x: 100, y: 100 });
  unit(1).playCollect(5);
  RoomHero.heroMove(300, 100);
  expect(requests()).toEqual([]);
});

test('a way of too many corners is not asked for', () => {
  enter();
  const comb = (x: number, y: number) => x % 2 === 1 && y !== (x % 4 === 1 ? 9 : 0);
  openRoom(100, 10, comb);
  unit(1).setPos(12, 12);
  // Two corners for each wall, and the end.
  RoomHero.heroMove(12 + 50 * 31, 12);
  const { fields } = server.sent.pop()!;
  expect((fields as { route: number[] }).route.length).toBeLessThan(128);
  RoomHero.heroMove(12 + 50 * 36, 12);
  expect(requests()).toEqual([]);
});

test('a boss out of reach is walked to, and shown on arrival unless it has gone or something lies above the room', () => {
  enter();
  openRoom(60, 40);
  MapGridData.nowCnt = 0;
  for (const objID of [8, 9]) add({ objID, type: BOSS, x: 800, args: [4, 100, 0] });
  const packet = set(new Node(), { name: NEVER_COVERED });
  const cases = [
    { above: [], isShown: true },
    { above: [packet], isShown: true },
    { above: [new Node()], isShown: false },
    { above: [], isGone: true, isShown: false },
  ];
  for (const { above, isGone, isShown } of cases) {
    const target = MmoRoom.instance.findObj(8) as RoomBoss;
    unit(1).setPos(100, 100);
    target.setBossData(Object.assign(new DevilBossEntry(), { bossID: 4, hpRate: 50 }));
    target.touch();
    expect(server.sent.pop()).toMatchObject({ name: 'CG_MMO_OBJ_ROUTE', fields: { route: [650, 100] } });
    server.push('GC_MMO_OBJ_ROUTE', { stamp: now(), objID: 1, route: [650, 100] });
    if (isGone) server.push('GC_MMO_OBJ_DEL', { objID: 8 });
    PanelManager.openList = above as never[];
    pass(3000);
    expect(requests()).toEqual(isShown ? ['CG_DEVIL_BOSS_DETAIL'] : []);
  }
});

test('a boss behind a wall is walked towards once', () => {
  enter();
  openRoom(60, 8, (x) => x === 12);
  MapGridData.nowCnt = 0;
  add({ objID: 8, type: BOSS, x: 1200, args: [4, 100, 0] });
  (MmoRoom.instance.findObj(8) as RoomBoss).touch();
  const { route } = server.sent.pop()!.fields as { route: number[] };
  server.push('GC_MMO_OBJ_ROUTE', { stamp: now(), objID: 1, route });
  pass(3000);
  expect([unit(1).action, requests()]).toEqual(['idle', []]);
});

test('whoever stands beside a boss is shown it, not again for 30 s', () => {
  enter();
  MapGridData.nowCnt = 1;
  RoomBoss.triggerStamp = Number.NEGATIVE_INFINITY;
  add({ objID: 8, type: BOSS, x: 200, y: 200, args: [4, 100, 0] });
  pass(100);
  expect(requests()).toEqual(['CG_DEVIL_BOSS_DETAIL']);
  pass(29_000, 500);
  expect(requests()).toEqual([]);
  vi.setSystemTime(Date.now() - 3_600_000);
  pass(2000, 500);
  expect(requests(), 'also where the device’s clock is set back').toEqual(['CG_DEVIL_BOSS_DETAIL']);
  MapGridData.nowCnt = 0;
});
