import { afterEach, describe, expect, test, vi } from 'vitest';
import { frame } from '../frame';
import { Rect } from '../geometry';
import { onLongPress } from '../input';
import { Node } from '../node';
import { stage } from '../stage';
import { timers } from '../timers';
import { tween } from '../tweens';
import { List } from './List';
import type { ScrollArea } from './ScrollArea';
import { ScrollPanel } from './ScrollPanel';

const open: Node[] = [];

afterEach(() => {
  stage.input.leave();
  for (const node of open.splice(0)) node.destroy();
});

/** A panel of 100 x 100 whose one child is 100 x 500. */
function panel(props: Partial<ScrollPanel> = {}) {
  const area = stage.addChild(new ScrollPanel().setSize(100, 100));
  open.push(area);
  area.content.addChild(new Node().setSize(100, 500));
  Object.assign(area, props);
  frame.tick();
  return area;
}

function wait(ms: number) {
  for (let elapsed = 0; elapsed < ms; elapsed += 20) frame.tick(20);
}

/** Moves the finger there in steps of a frame; it stays down. */
function slide(fromX: number, fromY: number, toX: number, toY: number, frames = 5, ms = 20) {
  stage.input.down(fromX, fromY);
  for (let step = 1; step <= frames; step++) {
    frame.tick(ms);
    stage.input.move(fromX + ((toX - fromX) * step) / frames, fromY + ((toY - fromY) * step) / frames);
  }
}

describe('a finger', () => {
  test.each([
    ['keeps the content beneath it', 90, 30, 60],
    ['pulls it beyond the start at half its speed', 30, 90, -30],
    ['up to the elastic distance', 30, 1200, -200],
  ])('%s', (_name, from, to, value) => {
    const area = panel();
    slide(50, from, 50, to);
    expect(area.scrollValue).toBe(value);
    expect(area.content.y).toBe(-value);
  });

  test('let go beyond an end, the content is back after the elastic time', () => {
    const area = panel();
    slide(50, 30, 50, 90);
    wait(200);
    stage.input.up(50, 90);
    wait(60);
    expect(area.scrollValue).toBeLessThan(0);
    wait(60);
    expect(area.scrollValue).toBe(0);
  });

  test('does not pull it beyond ends without elastic, or when the content fits', () => {
    const stiff = panel({ elasticDistance: 0 });
    slide(50, 30, 50, 90);
    expect(stiff.scrollValue).toBe(0);
    stage.input.leave();
    stiff.content.children[0].height = 90;
    frame.tick();
    slide(50, 90, 50, 20);
    expect(stiff.scrollValue).toBe(0);
  });

  test('throws the content on; a press stops it and is no tap', () => {
    const area = panel();
    const clicked = vi.fn();
    area.content.children[0].on('click', clicked);
    slide(50, 90, 50, 50);
    stage.input.up(50, 50);
    wait(100);
    const thrown = area.scrollValue;
    expect(thrown).toBeGreaterThan(60);
    stage.input.down(50, 50);
    stage.input.up(50, 50);
    wait(100);
    expect(area.scrollValue).toBeCloseTo(thrown, -1);
    expect(clicked).not.toHaveBeenCalled();
    expect(timers.list()).toEqual([]);
  });

  test('throws it also where frames are slow', () => {
    const area = panel();
    slide(50, 90, 50, -60, 3, 120);
    frame.tick(120);
    stage.input.up(50, -60);
    wait(500);
    expect(area.scrollValue).toBeGreaterThan(180);
  });

  test('that rests before it leaves throws nothing', () => {
    const area = panel();
    slide(50, 90, 50, 50);
    wait(200);
    stage.input.up(50, 50);
    wait(200);
    expect(area.scrollValue).toBe(40);
  });
});

test.each([
  ['a slip is a tap, and a long press if it is held', 9, 1],
  ['10 px are a drag and neither', 10, 0],
])('%s', (_name, distance, times) => {
  const clicked = vi.fn();
  const held = vi.fn();
  const [child] = panel().content.children;
  child.on('click', clicked);
  onLongPress(child, 700, held);
  slide(50, 50, 50, 50 + distance, 1);
  wait(700);
  stage.input.up(50, 50 + distance);
  expect(clicked).toHaveBeenCalledTimes(times);
  expect(held).toHaveBeenCalledTimes(times);
});

test('a stopped press scrolls nothing: the control drags itself', () => {
  const area = panel();
  area.content.children[0].on('down', (press) => press.stop());
  slide(50, 90, 50, 30);
  expect(area.scrollValue).toBe(0);
});

describe('areas within each other', () => {
  function nested(inner: Partial<ScrollPanel>) {
    const outer = panel();
    const row = outer.content.addChild(new ScrollPanel().setSize(100, 100));
    Object.assign(row, inner);
    row.content.addChild(new Node().setSize(500, 500));
    frame.tick();
    return [outer, row];
  }

  test.each<[string, Partial<ScrollPanel>, number, number, number[]]>([
    ['a drag along the inner one', { direction: 'horizontal' }, 30, 80, [0, 60]],
    ['a drag along the outer one', { direction: 'horizontal' }, 80, 30, [60, 0]],
    ['both of one direction: the inner one', {}, 80, 30, [0, 60]],
    ['an inner one that is not to be dragged', { dragEnabled: false }, 80, 30, [60, 0]],
  ])('%s', (_name, inner, toX, toY, expected) => {
    const areas: ScrollArea[] = nested(inner);
    slide(90, 90, toX, toY);
    // What the drag does not belong to stays still, however the finger goes on.
    stage.input.move(30, 30);
    expect(areas.map((area) => area.scrollValue)).toEqual(expected);
  });
});

describe('by code', () => {
  function rows() {
    const list = stage.addChild(new List().setSize(100, 100));
    open.push(list);
    list.template = () => new Node().setSize(100, 50);
    list.array = Array.from({ length: 20 });
    return list;
  }

  test.each([
    ['an entry', 5, 250],
    ['near the end', 19, 900],
    ['before the start', -3, 0],
  ])('to %s', (_name, index, value) => {
    const list = rows();
    const scrolled = vi.fn();
    list.on('scroll', scrolled);
    list.scrollTo(index);
    expect(list.scrollValue).toBe(value);
    if (value) expect(scrolled).toHaveBeenLastCalledWith(value);
    list.scrollTo(0);
    list.tweenTo(index, 100);
    wait(100);
    expect(list.scrollValue).toBe(value);
  });

  test('the end of a tween is told once, also when a finger takes over', () => {
    const list = rows();
    const done = vi.fn();
    list.tweenTo(10, 200, done);
    wait(60);
    expect(done).not.toHaveBeenCalled();
    slide(50, 50, 50, 70, 1);
    expect(done).toHaveBeenCalledTimes(1);
    wait(400);
    expect(done).toHaveBeenCalledTimes(1);
  });

  test('the value is a tween target, and a list that gets shorter on the way stops at its end', () => {
    const list = rows();
    tween(list, { scrollValue: 600 }, 100);
    wait(100);
    expect(list.scrollValue).toBe(600);
    list.tweenTo(18, 100);
    list.array = list.array.slice(0, 16);
    wait(100);
    expect(list.scrollValue).toBe(700);
  });

  test('a range set by hand holds until the content changes its length', () => {
    const list = rows();
    list.scrollMax = 23;
    list.scrollTo(10);
    list.refresh();
    expect(list.scrollValue).toBe(23);
    list.array = list.array.slice(0, 10);
    expect(list.scrollMax).toBe(400);
  });
});

test.each([
  ['the start', 0, -20, 100],
  ['the middle', 300, 0, 100],
  ['the end', 900, 0, 120],
])('marks that stick out of cells are seen at %s', (_name, value, top, bottom) => {
  const list = stage.addChild(new List().setSize(100, 100));
  open.push(list);
  list.template = () => new Node().setSize(100, 50);
  list.array = Array.from({ length: 20 });
  list.scrollValue = value;
  expect([list.clip?.y, list.clip?.bottom]).toEqual([top, bottom]);
});

test('a clip that somebody else sets stays', () => {
  const area = panel();
  expect(area.clip).toMatchObject({ width: 100, height: 100 });
  const curtain = new Rect(0, 0, 10, 10);
  area.clip = curtain;
  area.height = 200;
  expect(area.clip).toBe(curtain);
});

describe('a panel of free children', () => {
  test('follows them in the same call', () => {
    const area = panel();
    const more = area.content.addChild(new Node().setPos(0, 500).setSize(100, 200));
    area.scrollValue = 1000;
    expect(area.scrollValue).toBe(600);
    more.visible = false;
    frame.tick();
    expect(area.scrollValue).toBe(400);
  });

  test('hides those outside the window and counts them all the same', () => {
    const area = panel({ culling: true });
    const last = area.content.addChild(new Node().setPos(0, 500).setSize(100, 50));
    frame.tick();
    expect([last.visible, area.scrollMax]).toEqual([false, 450]);
    area.scrollValue = 420;
    frame.tick();
    expect(area.content.children.map((child) => child.visible)).toEqual([true, true]);
  });
});
