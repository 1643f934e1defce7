import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ActionState } from '../../core/actor/ActionState';
import type { EffectActor } from '../../core/actor/EffectActor';
import { darkFilter } from '../../core/display/filters';
import { stage } from '../../engine/stage';
import { BuffConfig, PosList } from '../../net/wire/records';
import { Buff } from './Buff';
import { RoleActor } from './RoleActor';

let role: RoleActor;

const buff = (fields: Partial<BuffConfig>) =>
  Object.assign(new BuffConfig(), { keepPos: 1, scale: 100, pos: [], replaceBody: [], ...fields });
const anchor = (...list: number[]) => Object.assign(new PosList(), { list });

beforeEach(() => {
  role = stage.addChild(new RoleActor());
  role.setSize(100, 180);
  role.loadBody(1001);
  role.show();
});

afterEach(() => role.dispose());

test.each([
  [[0], 'body', 0],
  [[1, 0, 5], 'body', -115],
  [[2], 'behind', 0],
  [[3], 'body', -90],
  [[4], 'body', -210],
  [[5], 'actor', 0],
  [[6], 'actor', -210],
])('an effect at %j hangs on the %s at %i', (list, place, y) => {
  const effect = role.addFx(610001, true, anchor(...list))!;
  expect(effect.parent).toBe(place === 'actor' ? role : role.bodySp);
  expect(effect.y).toBe(y);
  expect(role.fxList).toEqual([effect]);
});

test('an effect lies before its figure whichever way that looks; an unknown place is none', () => {
  role.way = 1;
  expect(role.addFx(610001, true, anchor(0, 20))!.x).toBe(-20);
  expect(role.bodySp.scaleX).toBe(-1);
  expect(role.addFx(610001, true, anchor(7))!.parent).toBeNull();
  expect(role.addFx(0)).toBeUndefined();
});

test('an effect that has played once is forgotten, and its owner told before', () => {
  const done = vi.fn(() => expect(role.fxList).toHaveLength(1));
  const effect = role.addFx(610001, false, undefined, 0, done)!;
  effect.onPlayEnd();
  expect(done).toHaveBeenCalledExactlyOnceWith(effect);
  expect(role.fxList).toEqual([]);
  expect(effect.parent).toBeNull();
});

test('the dead and those who rise keep their direction', () => {
  role.way = 1;
  role.state = ActionState.DEAD;
  role.way = -1;
  expect(role.way).toBe(1);
});

test('speed is made of four factors; effects share the first two', () => {
  const effect = role.addFx(610001, true)!;
  role.play('attack', false, undefined, 0, 2);
  role.setInheritScaleTime(0.5, 1.2);
  expect([role.scaleTime, effect.scaleTime]).toEqual([1.2, 0.6]);
  role.setBodyScaleTime(0);
  expect([role.scaleTime, effect.scaleTime]).toEqual([0, 0.6]);
  role.setBodyScaleTime(1);
  role.play('idle');
  expect(role.scaleTime).toBe(0.6);
});

test('a buff that comes again begins anew as the newest, without its first effect', () => {
  const config = buff({ hitEffect: 1, keepEffect: 2 });
  role.addBuff(7, config, 100, 0);
  role.addBuff(8, buff({ keepPos: 0 }), -1, 0);
  role.addBuff(7, config, 100, 50);
  expect(role.buffList.map(({ id, stamp }) => [id, stamp])).toEqual([
    [8, Number.MAX_SAFE_INTEGER],
    [7, 150],
  ]);
  expect(role.fxList.map(({ bodyID }) => bodyID)).toEqual([1, 2]);
  role.refreshBuffList(151);
  expect(role.buffList.map(({ id }) => id)).toEqual([8]);
  expect(role.findPosEffect(1)).toBeUndefined();
});

test('buffs that share a place show the newest, and what lies beneath comes back', () => {
  for (const id of [1, 2, 3]) role.addBuff(id, buff({ keepEffect: 100 + id }), -1, 0);
  expect(role.fxList.map(({ bodyID }) => bodyID)).toEqual([103]);
  role.removeBuff(2);
  expect(role.findPosEffect(1)?.bodyID).toBe(103);
  role.removeBuff(3);
  expect(role.findPosEffect(1)?.bodyID).toBe(101);
  role.removeBuff(1);
  expect(role.fxList).toEqual([]);
});

test('a figure of stone is grey and still until the last such buff has gone', () => {
  const stone = buff({ keepPos: Buff.POS_SPECIAL, buffType: Buff.TYPE_FOSSILIZE });
  const veil = buff({ keepPos: Buff.POS_SPECIAL, buffType: Buff.TYPE_INVISIBLE });
  role.addBuff(1, stone, -1, 0);
  role.addBuff(2, veil, -1, 0);
  expect([role.alpha, role.bodyScaleTime, role.filters]).toEqual([0.4, 1, null]);
  role.removeBuff(2);
  expect([role.alpha, role.bodyScaleTime]).toEqual([1, 0]);
  expect(role.filters).not.toBeNull();
  role.removeBuff(1);
  expect([role.alpha, role.bodyScaleTime, role.filters]).toEqual([1, 1, null]);
});

test('death takes the buffs that do not outlast it', () => {
  role.addBuff(1, buff({ holdOnDie: 0, keepEffect: 5 }), -1, 0);
  role.addBuff(2, buff({ holdOnDie: 1, keepPos: 2, keepEffect: 6 }), -1, 0);
  role.clearBuffsOnDie();
  expect(role.fxList.map(({ bodyID }) => bodyID)).toEqual([6]);
});

test('rage grows up to its most, and not in the dead', () => {
  Object.assign(role, { mp: 95, mpMax: 100, mpPerSec: 4 });
  role.refreshMp();
  role.refreshMp();
  expect(role.mp).toBe(100);
  Object.assign(role, { mp: 0, state: ActionState.DEAD });
  role.refreshMp();
  expect(role.mp).toBe(0);
});

test('nothing is left of a figure that has gone', () => {
  role.filters = darkFilter;
  role.showBloodBar(3, 1);
  role.showSkillName('万剑归宗');
  const effects = [role.addFx(610001, true)!, role.addFx(610002)!];
  role.dispose();
  expect([role.fxList, role.bloodBar, role.txtSkill, role.filters]).toEqual([[], undefined, undefined, null]);
  expect(effects.some((effect: EffectActor) => effect.runing || effect.parent)).toBe(false);
  expect([role.bodySp.children, role.children]).toEqual([[], [role.bodySp]]);
});
