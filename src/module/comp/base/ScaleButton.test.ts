import { afterEach, expect, test } from 'vitest';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { Node } from '../../../engine/ui';
import { ScaleButton } from './ScaleButton';

const button = new Node().setSize(100, 50).setPos(200, 300);
const look = () => [button.x, button.y, button.scaleX];

button.addScript(new ScaleButton());
stage.addChild(button);

afterEach(() => {
  stage.input.leave();
  frame.tick(100);
});

test('grows about its middle and comes back when the finger goes, wherever that is', () => {
  stage.input.down(210, 310);
  frame.tick(80);
  expect(look()).toEqual([198.5, 299.25, 1.03]);
  stage.input.up(700, 1000);
  frame.tick(80);
  expect(look()).toEqual([200, 300, 1]);
});

test('a tap within one frame leaves it as it was', () => {
  stage.input.down(210, 310);
  stage.input.up(210, 310);
  frame.tick(100);
  frame.tick(100);
  expect(look()).toEqual([200, 300, 1]);
});

test('fast taps never move it, and one that was laid out anew grows where it is', () => {
  for (let tap = 0; tap < 5; tap++) {
    stage.input.down(210, 310);
    frame.tick(30);
    stage.input.up(210, 310);
    frame.tick(20);
  }
  frame.tick(80);
  expect(look()).toEqual([200, 300, 1]);
  button.setPos(220, 300);
  stage.input.down(230, 310);
  frame.tick(80);
  expect(button.x).toBe(218.5);
});

test('a panel that closes puts back a pressed button, and leaves one that was laid out anew', () => {
  button.setPos(200, 300);
  stage.input.down(210, 310);
  frame.tick(80);
  button.removeSelf();
  expect(look()).toEqual([200, 300, 1]);
  stage.addChild(button);
  button.setPos(200, 400);
  button.removeSelf();
  expect(look()).toEqual([200, 400, 1]);
  stage.addChild(button);
});

test('an owner that places it anew while it is pressed finds it at its own size', () => {
  button.setPos(200, 300);
  const script = button.getComponent(ScaleButton)!;
  for (const x of [200, 250]) {
    stage.input.down(260, 310);
    frame.tick(80);
    if (x !== 200) button.x = x;
    script.onEnable();
    expect(look()).toEqual([x, 300, 1]);
    stage.input.up(260, 310);
    frame.tick(100);
    expect(look()).toEqual([x, 300, 1]);
  }
});
