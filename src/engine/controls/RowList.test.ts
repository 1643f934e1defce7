import { expect, test, vi } from 'vitest';
import { frame } from '../frame';
import { Node } from '../node';
import { stage } from '../stage';
import { RowList } from './RowList';

interface Line {
  id: number;
  height: number;
}

const lines = (from: number, count: number, height = 50): Line[] =>
  Array.from({ length: count }, (_, index) => ({ id: from + index, height }));

function listOf(entries: Line[], grow = 0) {
  const show = vi.fn((row: Node, line: Line) => {
    row.dataSource = line.id;
    row.height = line.height + grow;
  });
  const list = stage.addChild(new RowList<Line>({ make: () => new Node(), heightOf: ({ height }) => height, show }));
  list.setSize(100, 120);
  list.followsEnd = true;
  list.entries = entries;
  frame.tick();
  return { list, show, ids: () => list.cells.map((row) => row.dataSource) };
}

test('only rows in view exist, and a row that stays is not drawn again', () => {
  const all = lines(0, 1000);
  const { list, show, ids } = listOf(all);
  expect(ids()).toEqual([997, 998, 999]);
  show.mockClear();
  for (const line of lines(1000, 20)) all.push(line);
  for (let step = 0; step < 20; step++) list.entries = all.slice(step + 1, 1001 + step);
  expect(show).not.toHaveBeenCalled();
  list.entries = all.slice(1, 1001);
  frame.tick();
  expect(ids()).toEqual([998, 999, 1000]);
  expect(show).toHaveBeenCalledOnce();
  list.scrollValue = 25;
  frame.tick();
  expect(ids()).toEqual([1, 2, 3]);
  list.destroy();
});

test('the row of an entry comes to the start of the view, also of what has just been set', () => {
  const { list, ids } = listOf(lines(0, 3));
  const all = lines(0, 1000);
  list.followsEnd = false;
  list.entries = all;
  list.scrollTo(all[500]);
  expect([list.scrollValue, ids()]).toEqual([25_000, [500, 501, 502]]);
  list.scrollTo(all[999]);
  expect(ids()).toEqual([997, 998, 999]);
  list.destroy();
});

test('rows of other heights than was thought move those below, also later', () => {
  const { list } = listOf(lines(0, 2), 10);
  expect(list.cells.map(({ y }) => y)).toEqual([0, 60]);
  list.cells[0].height = 100;
  frame.tick();
  expect(list.cells.map(({ y }) => y)).toEqual([0, 100]);
  expect(list.scrollValue).toBe(40);
  list.destroy();
});

test('an entry that has no height is missing alone', () => {
  const fault = vi.spyOn(console, 'error').mockImplementation(() => {});
  const [first, second, third] = lines(0, 3);
  const broken = Object.defineProperty({ ...second }, 'height', {
    get() {
      throw new Error('no height');
    },
  });
  const { list } = listOf([first, broken, third]);
  expect(list.cells.filter(({ visible }) => visible).map(({ y }) => y)).toEqual([0, 50]);
  expect(fault).toHaveBeenCalled();
  fault.mockRestore();
  list.destroy();
});

test('what a finger rests on stays there until it has tapped', () => {
  const { list } = listOf(lines(0, 10));
  const tapped = vi.fn();
  list.cells[1].setSize(100, 50).on('click', tapped);
  stage.input.down(50, 60);
  list.entries = [...list.entries, ...lines(10, 3)];
  frame.tick();
  stage.input.up(50, 60);
  expect(tapped).toHaveBeenCalledOnce();
  frame.tick();
  expect(list.scrollValue).toBe(530);
  list.destroy();
});

test('news does not pull the list away from under the finger', () => {
  const { list } = listOf(lines(0, 10));
  stage.input.down(50, 20);
  stage.input.move(50, 80);
  const held = list.scrollValue;
  expect(held).toBeLessThan(list.scrollMax);
  list.entries = [...list.entries, ...lines(10, 1)];
  frame.tick();
  expect(list.scrollValue).toBe(held);
  stage.input.up(50, 80);
  list.entries = [...list.entries, ...lines(11, 1)];
  frame.tick();
  expect(list.scrollValue).toBe(list.scrollMax);
  list.destroy();
});
