import { afterEach, expect, test, vi } from 'vitest';
import { ActionState } from '../../core/actor/ActionState';
import { EffectActor } from '../../core/actor/EffectActor';
import { frame } from '../../engine/frame';
import { pool } from '../../engine/pool';
import { timers } from '../../engine/timers';
import { tweens } from '../../engine/tweens';
import { Node } from '../../engine/ui';
import { CombatObjInfo } from '../../net/wire/records';
import { CombatDropItem } from './CombatDropItem';
import { CombatObj } from './CombatObj';
import { CombatTimer } from './CombatTimer';
import { DamageNumberLayer } from './DamageNumberLayer';
import { glyphsOf, lookOfHit } from './damageGlyphs';
import type { RoleActor } from './RoleActor';

const unit = (objID: number, fields: Partial<CombatObjInfo> = {}) =>
  Object.assign(new CombatObjInfo(), { objID, side: 1, bodyRate: 100, body: 1001, width: 100, height: 180, ...fields });

afterEach(() => {
  CombatObj.clear();
  DamageNumberLayer.clear();
  CombatTimer.reset();
});

test('whoever stands further down stands in front, and a higher layer before all', () => {
  CombatObj.createRoles([unit(1, { y: 300 }), unit(2, { y: 100 }), unit(3, { y: 200 })]);
  const effect = new EffectActor().setPos(0, 150);
  CombatObj.addObj(effect);
  CombatObj.getObjByID(2)!.layer = 3;
  CombatObj.update();
  const order = CombatObj.objLayer.children.map((object) => (object as RoleActor).objID);
  expect(order).toEqual([undefined, 3, 1, 2]);
  expect(CombatObj.objLayer.children).toEqual(CombatObj.objList);
});

test('a unit stands as its record says; a helper is not seen yet', () => {
  const [x, y] = [200, 800];
  CombatObj.createRoles([unit(4, { x, y, side: 2, isDrop: 1, hp: 50, speed: 90 }), unit(5, { objType: 13 })]);
  const role = CombatObj.getObjByID(4)!;
  expect(role).toMatchObject({
    x,
    y,
    way: 0,
    isDrop: true,
    hpSync: 50,
    speedAttr: 90,
    bodyScale: 0.35,
    bodyID: '1001s',
  });
  expect(CombatObj.getObjByID(5)!.visible).toBe(false);
  expect(CombatObj.getObjByID(6)).toBeUndefined();
});

test('a figure that fades stays on the field until it is gone', () => {
  CombatObj.createRoles([unit(1)]);
  const role = CombatObj.getObjByID(1)!;
  CombatObj.delObj(role, true);
  frame.tick(400);
  expect([role.state, CombatObj.objList.length]).toEqual([ActionState.LEAVE, 1]);
  frame.tick(200);
  expect([role.parent, CombatObj.objList]).toEqual([null, []]);
});

test('dropped items leave one after the other and land 600 ms later', () => {
  CombatTimer.time = 1000;
  CombatDropItem.start([{ icon: 1 }, { icon: 2 }], 1000, 300, 800, -90);
  const drops = CombatObj.objList.slice();
  const go = (time: number) => {
    CombatTimer.time = time;
    CombatTimer.run();
    for (const drop of drops) drop.refresh(time);
    return drops.map((drop) => drop.state === ActionState.STAND);
  };
  go(1050);
  expect(drops.map(({ x, y }) => x === 300 && y === 710)).toEqual([false, true]);
  expect(go(1300)).toEqual([false, false]);
  expect(go(1650)).toEqual([true, false]);
  expect(go(1700)).toEqual([true, true]);
  for (const { x, y } of drops) {
    expect(Math.abs(x - 300)).toBeLessThanOrEqual(80);
    expect(y).toBeGreaterThan(800);
  }
});

test('outside of a fight items follow real time, in a place of the caller', () => {
  const box = new Node();
  const drops = CombatDropItem.show([{ icon: 1 }, { icon: 2 }], frame.now, 0, 0, 0, box);
  expect(box.children).toEqual(drops);
  frame.tick(150);
  frame.tick(600);
  for (const drop of drops) drop.refresh(frame.now);
  expect(drops.every(({ state }) => state === ActionState.STAND)).toBe(true);
});

const widthOf = () => 50;
const names = (value: number, flags: number, side: number) => {
  const { glyphs, width } = glyphsOf(value, lookOfHit(flags), side, widthOf);
  return { width, names: glyphs.map(({ path }) => path.replace(/^ui\/|\.png$/g, '')).join(' ') };
};

test.each([
  [12345, 0, 2, 'cn/combat/ww cn/combat/w3 cn/combat/w2 cn/combat/wd cn/combat/w1', 200],
  [17, 0, 1, 'cn/combat/red7 cn/combat/red1', 80],
  [17, 2, 1, 'cn/combat/y7 cn/combat/y1', 80],
  [-3, 2, 1, 'cn/combat/r3', 40],
  [0, 0, 2, 'cn/combat/r0', 40],
  [5, 16, 1, 'cn/combat/w5 com/combat/ws_2', 80],
  [5, 32, 2, 'cn/combat/y5 com/combat/ws_baoji', 80],
  [5, 64 + 16, 2, 'cn/combat/zd_txt_shan', 50],
])('%i with the flags %i on side %i is painted as %s', (value, flags, side, expected, width) => {
  expect(names(value, flags, side)).toEqual({ width, names: side === 1 ? expected.replace('/w5', '/red5') : expected });
});

test('a number grows or shrinks, flies off and is used again', () => {
  const show = (start: number, now = start) => DamageNumberLayer.showNum(5, 0, 1, 100, 200, start, now, 1);
  expect(show(0, 801)).toBeUndefined();
  const first = show(1000)!;
  const second = show(1400)!;
  expect(first.visible).toBe(false);
  DamageNumberLayer.run(1300);
  expect([first.visible, first.scaleX, first.x]).toEqual([true, 0.455, 100]);
  DamageNumberLayer.run(1790);
  expect(first.x).toBeLessThan(85);
  expect(first.alpha).toBeLessThan(0.6);
  DamageNumberLayer.run(1801);
  expect(DamageNumberLayer.list).toEqual([second]);
  expect(CombatObj.topLayer.children).toEqual([second]);
  expect(show(1801)).toBe(first);
  expect(first.alpha).toBe(1);
});

test('a hundred fights leave nothing behind', () => {
  const fight = () => {
    CombatObj.createRoles(Array.from({ length: 12 }, (_, index) => unit(index + 1, { y: index * 20 })));
    for (const role of CombatObj.objList.slice() as RoleActor[]) {
      role.addFx(610001);
      DamageNumberLayer.showNum(9, 0, 0, role.x, role.y, frame.now, frame.now, 1);
      role.addTeamHead(1);
    }
    CombatDropItem.start([{ icon: 1 }], 0, 0, 0, 0);
    frame.tick();
    CombatObj.update();
    DamageNumberLayer.clear();
    CombatTimer.reset();
    CombatObj.clear();
    frame.tick(2000);
  };
  const left = () => [timers.list().length, tweens.count, pool.size('dmPool'), CombatObj.layer.children.length];
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  fight();
  const before = left();
  for (let round = 0; round < 100; round++) fight();
  expect(left()).toEqual(before);
});
