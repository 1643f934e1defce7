import { Animation, BoneData, SkeletonData } from '@esotericsoftware/spine-core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { frame } from '../../engine/frame';
import { Node } from '../../engine/node';
import { SkeletonTemplate } from '../../engine/skeleton/SkeletonTemplate';
import { stage } from '../../engine/stage';
import { ResCache, type ResCacheItem } from '../ResCache';
import { ActionName } from './ActionName';
import { ActionState } from './ActionState';
import { EffectActor } from './EffectActor';
import { addEff } from './effects';
import { SpineActor } from './SpineActor';
import { SpineBody } from './SpineBody';

const ACTION_MS = 500;

/** A body whose actions all take half a second. */
function makeTemplate() {
  const data = new SkeletonData();
  data.bones = [new BoneData(0, 'root', null as never)];
  const names = Object.values(ActionName).filter((name) => typeof name === 'string');
  data.animations = names.map((name) => new Animation(name, [], ACTION_MS / 1000));
  data.width = 100;
  data.height = 200;
  return new SkeletonTemplate(data);
}

/** What the cache answers for every body. */
let entry: Partial<ResCacheItem>;
let actor: SpineActor;

beforeEach(() => {
  entry = { data: makeTemplate() };
  vi.spyOn(ResCache, 'checkRes').mockImplementation(() => entry as ResCacheItem);
  actor = stage.addChild(new SpineActor());
  actor.loadBody(1001);
  actor.speed = 100;
  actor.show();
});

afterEach(() => actor.dispose());

test('what was asked for before the body came is made up for', () => {
  const template = entry.data;
  const done = vi.fn();
  entry = {};
  actor.play('attack', false, done, 0, 2);
  actor.setScale(0.5);
  actor.pause();
  frame.tick();
  expect(actor.body).toBeUndefined();
  entry = { data: template };
  frame.tick();
  expect(actor.body).toMatchObject({ rate: 2, scaleX: 0.5 });
  expect([actor.width, actor.height]).toEqual([100, 200]);
  expect(actor.hitArea?.contains(0, -150), 'who touches him presses him').toBe(true);
  frame.tick(ACTION_MS);
  expect(done).not.toHaveBeenCalled();
  actor.resume();
  frame.tick(ACTION_MS);
  expect(done).toHaveBeenCalledExactlyOnceWith(actor);
});

test('the same body stays, another takes its place at once', () => {
  frame.tick();
  const { body } = actor;
  actor.loadBody(1001);
  expect(actor.body).toBe(body);
  actor.loadBodySmall(1001);
  expect([actor.body, actor.bodyID, body?.destroyed]).toEqual([undefined, '1001s', true]);
});

test.each([
  { state: ActionState.ATTACK, action: 'attack', isHorse: false, next: 'idle1' },
  { state: ActionState.ATTACK, action: 'attack', isHorse: true, next: 'idle1_ride' },
  { state: ActionState.HIT, action: 'hit', isHorse: true, next: 'idle1' },
  { state: ActionState.SKILL, action: 'skill1', isHorse: true, next: 'idle_ride' },
  { state: ActionState.COLLECT, action: 'collect', isHorse: false, next: 'fish' },
  { state: ActionState.DEAD, action: 'dead', isHorse: false, next: 'dead' },
])('after $action (riding: $isHorse) it plays $next', ({ state, action, isHorse, next }) => {
  actor.isHorse = isHorse;
  actor.defaultStandAction = 'fish';
  frame.tick();
  let seen: unknown;
  actor.playState(state, action, false, () => {
    seen = actor.action;
  });
  frame.tick(ACTION_MS);
  expect([actor.action, seen]).toEqual([next, next]);
  expect(actor.state).toBe(state === ActionState.DEAD ? state : ActionState.STAND);
});

test('nobody waits for a body that can not be had', () => {
  entry = { isFailed: true };
  const done = vi.fn();
  actor.playState(ActionState.DEAD, 'dead', false, done);
  frame.tick();
  frame.tick();
  expect(done).toHaveBeenCalledOnce();
});

test('a walk turns the figure and ends at the target', () => {
  const arrived = vi.fn();
  actor.setPos(100, 0);
  expect(actor.moveTo(1000, 0, 0, ActionState.MOVE, arrived)).toBe(1000);
  expect([actor.getWay(), actor.action, actor.bodySp.scaleX]).toEqual([-1, 'move', 1]);
  actor.refresh(1500);
  expect([actor.x, arrived.mock.calls.length]).toEqual([50, 0]);
  actor.refresh(2000);
  expect([actor.x, actor.state, actor.action]).toEqual([0, ActionState.STAND, 'idle']);
  actor.refresh(2100);
  expect(arrived).toHaveBeenCalledOnce();
});

test('a walk ends at the last point within its bounds', () => {
  const arrived = vi.fn();
  actor.moveTo(0, 100, 0, ActionState.MOVE, arrived);
  actor.refresh(400, [-1, -1, 50, 1]);
  actor.refresh(500, [-1, -1, 50, 1]);
  expect([actor.x, arrived.mock.calls.length]).toEqual([40, 1]);
});

test('a small correction neither turns the figure nor makes it step', () => {
  actor.setWay(1);
  actor.displaceTo(0, -10, 0);
  expect([actor.getWay(), actor.action]).toEqual([1, 0]);
  actor.displaceTo(0, -20, 0);
  expect([actor.getWay(), actor.action]).toEqual([-1, 'move']);
});

test('it speaks on its side, or on the one that it is told', () => {
  frame.tick();
  actor.setWay(1);
  expect(actor.talk('text').x).toBe(100);
  expect(actor.talk('text', 0, 0).x).toBe(-100);
  expect(actor.talk('text', 1000, 1)).toMatchObject({ x: 100, y: -200, parent: actor });
  for (const passed of [1000, 200]) frame.tick(passed);
  expect(actor.talk('text').parent).toBe(actor);
});

test('effects play their one action and go', () => {
  const linked = new EffectActor();
  linked.link = actor;
  linked.loadBody(600001);
  linked.playState(ActionState.SKILL, 'skill1', false);
  const effect = addEff(stage, 600001, 5, 6);
  frame.tick();
  expect(linked.action).toBe('animation');
  frame.tick(ACTION_MS);
  expect([effect.parent, effect.runing, linked.runing]).toEqual([null, false, false]);
});

test('what runs off the stage ends when a panel closes, unless it is kept', () => {
  const kept = new SpineActor();
  kept.autoClear = false;
  kept.show();
  frame.tick();
  actor.removeSelf();
  SpineBody.clearDetached();
  expect([actor.runing, actor.body, kept.runing]).toEqual([false, undefined, true]);
  kept.dispose();
});

test('an effect that its panel does not outlast leaves no empty node there', () => {
  const panel = stage.addChild(new Node());
  addEff(panel, 600001, 5, 6);
  frame.tick();
  panel.removeSelf();
  SpineBody.clearDetached();
  expect(panel.children).toEqual([]);
});
