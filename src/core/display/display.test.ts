import { describe, expect, it, vi } from 'vitest';
import { List } from '../../engine/controls/List';
import { frame } from '../../engine/frame';
import { Rect } from '../../engine/geometry';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { Label } from '../../engine/text/Label';
import { setFaxiangIcon } from './badges';
import { milestoneLength, setBarHeight, setBarWidth, setBarWidthRight } from './bar';
import { effect1List, setListCenter, setListCenterWidth } from './list';
import { getNumPos, setCenter1 } from './place';
import { setShake, setShakeY } from './shake';
import { setLongPress } from './touch';

describe('bars', () => {
  it.each([
    ['a part', 54, 54],
    ['nothing', 0, 1],
    ['less than nothing', -3, 1],
    ['0 of 0', 0 / 0, 1],
  ])('show %s', (_what, length, shown) => {
    const bar = new Node();
    setBarWidth(bar, length);
    expect(bar.clip?.width).toBe(shown);
    setBarWidthRight(bar, length, 100);
    expect(bar.clip).toMatchObject({ x: 100 - shown, width: shown });
    const upright = new Node();
    setBarHeight(upright, length);
    expect(upright.clip?.height).toBe(shown);
  });

  it('can be set before their picture has a size', () => {
    const bar = new Image();
    setBarWidth(bar, 50);
    expect(bar.clip?.contains(49, 30)).toBe(true);
    expect(bar.clip?.contains(51, 30)).toBe(false);
  });

  it('fill stretch by stretch between milestones', () => {
    const lengthAt = (value: number) => milestoneLength(value, [10, 20, 60], [100, 50, 40]);
    expect([0, 5, 10, 15, 40, 60, 99].map(lengthAt)).toEqual([0, 50, 100, 125, 170, 190, 190]);
    expect(milestoneLength(0, [0, 5], [10, 10])).toBe(10);
  });
});

it('places up to five below each other and more in two columns', () => {
  const box = new Rect(0, 0, 100, 100);
  expect(getNumPos(box, 0)).toEqual([]);
  expect(getNumPos(box, 2)).toEqual([
    { x: 50, y: -25 },
    { x: 50, y: 125 },
  ]);
  expect(getNumPos(box, 5).map(({ y }) => y)).toEqual([-110, -30, 50, 130, 210]);
  expect(getNumPos(box, 6).slice(0, 4)).toEqual([
    { x: 50, y: 10 },
    { x: 61, y: 30 },
    { x: 50, y: 50 },
    { x: 49, y: 70 },
  ]);
});

it('centres a scaled picture and its text together', () => {
  const picture = new Node().setSize(100, 50).setScale(0.5);
  const text = new Label('三界');
  setCenter1(200, picture, text, 10);
  expect([picture.x, text.x]).toEqual([65, 115]);
});

describe('lists', () => {
  const makeList = (count: number) => {
    const list = new List();
    list.spaceX = 10;
    list.repeatX = 4;
    list.template = () => new Node().setSize(100, 50);
    list.array = Array.from({ length: count });
    return list;
  };

  it('are as wide as their entries, and grow again', () => {
    const list = makeList(2);
    setListCenter(list, 360, 4);
    expect([list.x, list.width]).toEqual([255, 210]);
    list.array = [1, 2, 3, 4, 5];
    setListCenter(list, 360, 4);
    expect([list.x, list.width]).toEqual([145, 430]);
    setListCenterWidth(list, 5, 600);
    expect(list.width).toBe(600);
    setListCenterWidth(list, 6, 600);
    expect(list.width).toBe(540);
  });

  it('let their cells slide to where they belong', () => {
    const list = makeList(3);
    const places = list.cells.map((cell) => cell.x);
    effect1List(list, true);
    frame.tick(150);
    effect1List(list, true);
    expect(list.cells.map((cell) => [cell.x, cell.alpha])).toEqual(places.map(() => [-10, 0]));
    frame.tick(1000);
    expect(list.cells.map((cell) => [cell.x, cell.alpha])).toEqual(places.map((x) => [x, 1]));
  });
});

it('writes the level on a faxiang badge that has room for it', () => {
  const badge = new Image();
  setFaxiangIcon(badge, 15, 1);
  const text = badge.addChild(new Label());
  text.name = 'txt';
  setFaxiangIcon(badge, 15, 1);
  expect([badge.skin, text.text, text.strokeColor]).toEqual(['ui/com/common/icon_faxiang_s4.png', '15转', '#523434']);
});

it('calls back once for a press of 700 ms, however often the callback was set', () => {
  const node = new Node();
  const held = vi.fn();
  setLongPress(node, held);
  setLongPress(node, held);
  node.emit('down');
  frame.tick(699);
  node.emit('up');
  frame.tick(700);
  expect(held).not.toHaveBeenCalled();
  node.emit('down');
  frame.tick(700);
  frame.tick(700);
  expect(held.mock.calls).toEqual([[node]]);
});

it('puts a shaken node back', () => {
  const node = new Node().setPos(5, 50);
  const done = vi.fn();
  const seen = new Set<number>();
  setShakeY(node, 20, 10, done);
  for (let time = 0; time < 390; time += 10) {
    frame.tick(10);
    seen.add(node.y);
  }
  expect(done).not.toHaveBeenCalled();
  expect(seen.size).toBeGreaterThan(5);
  expect([...seen].every((y) => y >= 30 && y <= 70)).toBe(true);
  frame.tick(10);
  expect([node.x, node.y]).toEqual([5, 50]);
  expect(done.mock.calls).toEqual([[node]]);
});

it('puts a node back that is shaken twice at once', () => {
  const node = new Node().setPos(5, 50);
  setShake(node);
  frame.tick(100);
  expect(node.x).not.toBe(5);
  setShake(node);
  for (let time = 0; time < 1000; time += 10) frame.tick(10);
  expect([node.x, node.y]).toEqual([5, 50]);
});
