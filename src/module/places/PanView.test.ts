import { beforeEach, expect, test, vi } from 'vitest';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import { Node } from '../../engine/ui';
import { PanView } from './PanView';

let page: Node;

beforeEach(() => {
  stage.removeChildren();
  page = stage.addChild(new Node()).setSize(720, 1280);
});

const cornerOf = ({ x, y }: Node) => [0 - x, 0 - y];

test('a map ends at its edges, also when the screen changes, and one smaller than the view stays in its corner', () => {
  const map = page.addChild(new PanView(1000, 2048));
  expect(cornerOf(map)).toEqual([0, 0]);
  map.watch(500, 1000);
  expect(cornerOf(map)).toEqual([140, 360]);
  map.watch(5000, 5000);
  expect(cornerOf(map)).toEqual([280, 768]);
  page.setSize(720, 1680);
  expect(cornerOf(map)).toEqual([280, 368]);
  expect(cornerOf(page.addChild(new PanView(100, 100)))).toEqual([0, 0]);
});

test('a drag moves the map with the finger and is no tap; from the edge it comes back at once', () => {
  const map = page.addChild(new PanView(720, 3000));
  const tap = vi.fn();
  map.addChild(new Node()).setSize(720, 3000).on('click', tap);
  stage.input.down(300, 600);
  stage.input.move(300, 900);
  expect(cornerOf(map)).toEqual([0, 0]);
  stage.input.move(300, 500);
  stage.input.up(300, 500);
  expect(cornerOf(map)).toEqual([0, 100]);
  expect(tap).not.toHaveBeenCalled();

  stage.input.down(300, 600);
  stage.input.move(300, 604);
  stage.input.up(300, 604);
  expect(tap).toHaveBeenCalledOnce();
});

test('after a flick the view glides on, unless it is sent elsewhere', () => {
  const map = page.addChild(new PanView(720, 9000));
  const flick = () => {
    stage.input.down(300, 900);
    for (const y of [860, 820, 780]) {
      stage.input.move(300, y);
      frame.tick(16);
    }
    stage.input.up(300, 780);
  };
  flick();
  const [, left] = cornerOf(map);
  frame.tick(16);
  expect(cornerOf(map)[1]).toBeGreaterThan(left + 20);

  map.lookAt({ x: 360, y: 5000 });
  frame.tick(16);
  expect(map.ty).toBe(5000);
});
