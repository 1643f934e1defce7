import { afterEach, describe, expect, test, vi } from 'vitest';
import { frame } from '../frame';
import { Node } from '../node';
import { stage } from '../stage';
import { tween } from '../tweens';
import { List } from './List';

const open: List[] = [];

afterEach(() => {
  for (const list of open.splice(0)) list.destroy();
});

/** A list of 200 x 300 whose cells are 100 x 50, on the stage. */
function listOf(count: number, props: Partial<List> = {}) {
  const list = stage.addChild(new List());
  open.push(list);
  list.setSize(200, 300);
  list.template = () => new Node().setSize(100, 50);
  Object.assign(list, props);
  list.array = Array.from({ length: count }, (_, index) => `entry ${index}`);
  frame.tick(0);
  return list;
}

const indexes = (list: List) => list.cells.map((cell) => Number(String(cell.dataSource).split(' ')[1]));
const places = (list: List) => list.cells.map((cell) => [cell.x, cell.y]);

function tap(x: number, y: number) {
  stage.input.down(x, y);
  stage.input.up(x, y);
}

describe('cells', () => {
  test.each<[string, Partial<List>, number[][]]>([
    [
      'fill the width',
      {},
      [
        [0, 0],
        [100, 0],
        [0, 50],
      ],
    ],
    [
      'as many side by side as asked for',
      { repeatX: 1 },
      [
        [0, 0],
        [0, 50],
        [0, 100],
      ],
    ],
    [
      'spaced, also below 0',
      { repeatX: 1, spaceY: -10 },
      [
        [0, 0],
        [0, 40],
        [0, 80],
      ],
    ],
    [
      'in columns when scrolled sideways',
      { direction: 'horizontal', height: 100 },
      [
        [0, 0],
        [0, 50],
        [100, 0],
      ],
    ],
  ])('lie %s', (_name, props, expected) => {
    expect(places(listOf(3, props))).toEqual(expected);
  });

  test('follow a new size, spacing or number in the same call', () => {
    const list = listOf(9);
    list.width = 300;
    expect(list.cellOf(2)?.x).toBe(200);
    list.spaceX = 1;
    expect(list.cellOf(2)?.x).toBe(0);
    list.height = 100;
    expect(indexes(list)).toEqual([0, 1, 2, 3]);
    list.array = ['entry 5'];
    expect(indexes(list)).toEqual([5]);
  });

  test('lie in their slots whatever their anchor and scale', () => {
    const list = listOf(2, {
      repeatX: 1,
      template: () => new Node().setSize(100, 50).setAnchor(0.5).setScale(0.8),
    });
    expect(places(list)).toEqual([
      [40, 20],
      [40, 60],
    ]);
  });

  test('of a thousand rows only those in view exist, and they are used again', () => {
    const make = vi.fn(() => new Node().setSize(200, 50));
    const list = listOf(1000, { template: make });
    for (let value = 0; value <= 10000; value += 35) list.scrollValue = value;
    expect(list.startIndex).toBe(199);
    expect(list.cells).toHaveLength(7);
    expect(list.content.children).toHaveLength(7);
    expect(make.mock.calls.length).toBeLessThanOrEqual(8);
  });

  test('hear when they leave and come back, and hold a handler once', () => {
    const heard: string[] = [];
    const clicked = vi.fn();
    const list = listOf(100, { repeatX: 1 });
    list.renderHandler = (cell, index) => {
      cell.name = `item${index}`;
      cell.on('leave', () => heard.push(cell.name), heard).on('click', clicked, list);
    };
    expect(list.find('item3')).toBe(list.cellOf(3));
    list.scrollValue = 100;
    frame.tick(0);
    expect(heard).toEqual(['item0', 'item1']);
    list.refresh();
    frame.tick(0);
    tap(10, 10);
    expect(clicked).toHaveBeenCalledTimes(1);
  });

  test('a cell that leaves while it moves ends up where it was going', () => {
    const list = listOf(100, { repeatX: 1 });
    const cell = list.cellOf(0)!;
    cell.alpha = 0;
    tween(cell, { y: 30 }, 100, { done: () => tween(cell, { alpha: 1, y: 0 }, 100) });
    list.scrollValue = 2000;
    frame.tick(50);
    expect(cell.alpha).toBe(1);
    expect(list.cells.map((other) => other.y)).toEqual([2000, 2050, 2100, 2150, 2200, 2250]);
  });

  test('a movement whose end changes the list, after its cell has been scrolled out, leaves no gap', () => {
    const list = listOf(100, { repeatX: 1 });
    tween(list.cellOf(0)!, { y: 30 }, 100, { done: () => (list.array = list.array.slice(0, 50)) });
    list.scrollValue = 2000;
    expect(indexes(list)).toEqual([40, 41, 42, 43, 44, 45]);
  });

  test('whose size comes late are laid out again', () => {
    const list = listOf(20, { template: () => new Node(), repeatX: 1 });
    for (const cell of list.cells) cell.setSize(200, 150);
    expect(places(list)).toEqual([
      [0, 0],
      [0, 150],
    ]);
  });

  test('a list without a size is as large as its cells', () => {
    const list = listOf(3, { repeatX: 2, spaceY: 10 });
    list.clearSize();
    expect([list.width, list.height]).toEqual([200, 110]);
  });
});

test('other nodes keep their place behind and above the cells', () => {
  const list = listOf(100, { repeatX: 1 });
  const [bar, arrow] = [new Node(), new Node()];
  list.content.addChildAt(bar, 0);
  list.content.addChild(arrow);
  for (const value of [60, 3000, 2980, 0]) {
    list.scrollValue = value;
    frame.tick(0);
    expect(list.content.children).toEqual([bar, ...list.cells, arrow]);
  }
  list.array = [];
  list.array = ['entry 0'];
  expect(list.content.children).toEqual([bar, ...list.cells, arrow]);
});

describe('new data', () => {
  test('keep scroll and selection as far as they reach', () => {
    const list = listOf(100, { repeatX: 1 });
    const selected = vi.fn();
    list.selectedIndex = 50;
    list.selectHandler = selected;
    list.scrollValue = 1000;
    list.array = list.array.slice(0, 60);
    expect([list.scrollValue, list.selectedIndex]).toEqual([1000, 50]);
    list.array = list.array.slice(0, 10);
    expect([list.scrollValue, list.selectedIndex]).toEqual([200, -1]);
    expect(selected).not.toHaveBeenCalled();
  });

  test('draw each cell once; one entry can be drawn alone', () => {
    const list = listOf(0, { repeatX: 1 });
    const render = vi.fn();
    list.renderHandler = render;
    list.array = ['entry 7'];
    list.spaceY = 3;
    list.array = ['entry 0', 'entry 1'];
    expect(render).not.toHaveBeenCalled();
    frame.tick(0);
    expect(render.mock.calls.map(([, index, entry]) => [index, entry])).toEqual([
      [0, 'entry 0'],
      [1, 'entry 1'],
    ]);
    list.refreshCell(1);
    list.refreshCell(7);
    expect(render).toHaveBeenCalledTimes(3);
  });

  test('set from within a render handler wins', () => {
    const list = listOf(5, { repeatX: 1 });
    list.renderHandler = () => {
      if (list.array.length === 5) list.array = ['entry 8'];
    };
    expect(indexes(list)).toEqual([8]);
  });

  test('are kept from before the list had cells or a stage', () => {
    const list = new List();
    open.push(list);
    list.renderHandler = (cell, index) => (cell.name = `item${index}`);
    list.array = ['entry 0'];
    list.template = () => new Node().setSize(10, 10);
    stage.addChild(list);
    expect(list.cells.map((cell) => cell.name)).toEqual(['item0']);
  });
});

test('what is seen of a cell can be pressed beneath the empty part of the next one', () => {
  const pressed: unknown[] = [];
  const list = listOf(2, { repeatX: 1, spaceY: -20 });
  list.template = () => {
    const cell = new Node().setSize(100, 50);
    const button = cell.addChild(new Node().setPos(0, 30).setSize(20, 20));
    button.on('click', () => pressed.push(cell.dataSource));
    return cell;
  };
  frame.tick(0);
  tap(10, 40);
  expect(pressed).toEqual(['entry 0']);
});

describe('selection', () => {
  test('the handler runs for another entry only, -1 included, unless forced', () => {
    const list = listOf(5);
    const calls: number[] = [];
    list.selectHandler = (index) => calls.push(index);
    list.selectedIndex = 1;
    list.selectedIndex = 1;
    list.selectSilently(2);
    list.selectedIndex = -1;
    list.forceSelect(3);
    list.forceSelect(3);
    expect(calls).toEqual([1, -1, 3, 3]);
  });

  test('a handler that sets -1 lets the same cell fire again', () => {
    const list = listOf(5, { selectEnable: true });
    const calls: number[] = [];
    list.selectHandler = (index) => {
      calls.push(index);
      if (index >= 0) list.selectedIndex = -1;
    };
    tap(150, 10);
    tap(150, 10);
    expect(calls).toEqual([1, -1, 1, -1]);
  });

  test('taps select only where that is enabled; the mouse handler tells them apart', () => {
    const list = listOf(5, { x: 100 });
    const heard: unknown[] = [];
    list.mouseHandler = (kind, index) => heard.push(kind, index, list.selectedIndex);
    tap(110, 60);
    list.selectEnable = true;
    tap(110, 60);
    expect(heard).toEqual(['down', 2, -1, 'up', 2, -1, 'click', 2, -1, 'down', 2, -1, 'up', 2, -1, 'click', 2, 2]);
    list.mouseHandler = undefined;
    list.selectEnable = false;
    heard.length = 0;
    tap(110, 10);
    expect([heard, list.selectedIndex]).toEqual([[], 2]);
  });

  test('cells are drawn anew after the handler, also after a silent change', () => {
    const list = listOf(3, { repeatX: 1 });
    let chosen = 0;
    list.selectHandler = (index) => (chosen = index);
    list.renderHandler = (cell, index) => (cell.alpha = index === chosen ? 1 : 0.5);
    list.selectedIndex = 2;
    expect(list.cells.map((cell) => cell.alpha)).toEqual([0.5, 0.5, 1]);
  });

  test('a list that nobody taps leaves presses to what lies beneath', () => {
    const clicked = vi.fn();
    const beneath = stage.addChild(new Node().setSize(200, 300)).on('click', clicked);
    listOf(2);
    tap(10, 10);
    expect(clicked).toHaveBeenCalledTimes(1);
    beneath.destroy();
  });
});
