import { expect, test } from 'vitest';
import { Image } from '../engine/Image';
import { Node } from '../engine/node';
import { stage } from '../engine/stage';
import { attach } from './Attach';
import type { EffectActor } from './actor/EffectActor';

const effectOn = (node: Node) => node.childByName('glow')?.childAt(0) as EffectActor | undefined;

test('an effect plays on through redraws, and ends with its reason', () => {
  const slot = stage.addChild(new Node().setSize(110, 60));
  attach(slot, 'glow', { effect: 600002, scale: 1.2 });
  const effect = effectOn(slot);
  expect(effect).toMatchObject({ bodyID: 600002, isLoop: true, runing: true });
  expect(slot.childByName('glow')).toMatchObject({ x: 55, y: 30, scaleX: 1.2 });
  attach(slot, 'glow', { effect: 600002, scale: 1.2 });
  expect(effectOn(slot)).toBe(effect);
  attach(slot, 'glow', { effect: 600003 });
  expect([effect?.runing, effectOn(slot)?.bodyID]).toEqual([false, 600003]);
  attach(slot, 'glow', false);
  expect(slot.children).toEqual([]);
});

test('an effect rests while its node is off the stage', () => {
  const slot = stage.addChild(new Node());
  attach(slot, 'glow', { effect: 600002, x: 5, y: 6 });
  const effect = effectOn(slot);
  slot.removeSelf();
  expect([effect?.runing, effectOn(slot)]).toEqual([false, undefined]);
  stage.addChild(slot);
  expect(effectOn(slot)).toMatchObject({ bodyID: 600002, runing: true });
});

test('a picture goes where it is told to, beneath what it is told to', () => {
  const button = new Node().setSize(200, 60);
  const label = button.addChild(new Node());
  attach(button, 'ground', { skin: 'a.png', above: 0 });
  attach(button, 'mark', { skin: 'b.png', x: 98, y: 32 });
  expect(button.children.map(({ name }) => name)).toEqual(['ground', '', 'mark']);
  expect(button.childIndex(label)).toBe(1);
  expect(button.childByName('mark')).toMatchObject({ x: 98, y: 32 });
  expect(button.childByName('ground')?.childAt(0)).toBeInstanceOf(Image);
});
