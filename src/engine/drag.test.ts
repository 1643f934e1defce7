import { afterEach, expect, test, vi } from 'vitest';
import { ScrollPanel } from './controls/ScrollPanel';
import { onDrag } from './drag';
import { frame } from './frame';
import { Node } from './node';
import { stage } from './stage';

const root = stage.addChild(new Node());

afterEach(() => {
  stage.input.leave();
  root.removeChildren();
});

function box(parent: Node, x: number) {
  return parent.addChild(new Node()).setPos(x, 0).setSize(50, 50);
}

function slide(...places: number[]) {
  stage.input.down(places[0], 25);
  for (const x of places.slice(1)) stage.input.move(x, 25);
  stage.input.up(places.at(-1)!, 25);
}

test('a slip stays a tap; a drag is none, and ends over what it was let go on', () => {
  const node = box(root, 0);
  const target = box(root, 100);
  target.mouseEnabled = true;
  const heard: string[] = [];
  node.on('click', () => heard.push('click'));
  const end = vi.fn();
  onDrag(node, { move: () => heard.push('replaced') });
  onDrag(node, { begin: () => heard.push('begin'), move: ({ stageX }) => heard.push(`${stageX}`), end });
  slide(10, 19);
  expect(heard).toEqual(['click']);
  expect(end).not.toHaveBeenCalled();
  slide(10, 60, 120);
  expect(heard).toEqual(['click', 'begin', '60', '120']);
  expect(end.mock.calls[0][0].target).toBe(target);
});

test('a panel around stays still, and a node that goes ends its drag', () => {
  const panel = root.addChild(new ScrollPanel().setSize(100, 100));
  panel.direction = 'horizontal';
  const node = box(panel.content, 0);
  box(panel.content, 300);
  frame.tick();
  const end = vi.fn();
  onDrag(node, { move: () => {}, end });
  stage.input.down(40, 25);
  stage.input.move(10, 25);
  expect(panel.scrollValue).toBe(0);
  panel.removeSelf();
  expect(end).toHaveBeenCalledWith(undefined);
});
