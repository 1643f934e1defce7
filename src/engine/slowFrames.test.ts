import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { List } from './controls/List';
import { RowList } from './controls/RowList';
import { frame } from './frame';
import { host } from './host';
import { Node } from './node';
import { buildInFrames } from './scene/build';
import { element } from './scene/builder';
import { classes } from './scene/classes';
import { set } from './set';
import { stage } from './stage';
import { Label } from './text/Label';

let time = 0;
let stamp = 0;

/** What takes a slow phone 10 ms. */
const work = () => (time += 10);
const show = () => frame.display((stamp += 50));

beforeEach(() => void vi.spyOn(performance, 'now').mockImplementation(() => time));
afterEach(() => void vi.restoreAllMocks());

function cellsOf() {
  const list = new List();
  list.template = () => new Node().setSize(100, 50);
  list.renderHandler = work;
  list.array = [0, 1, 2, 3, 4, 5];
  return list;
}

function rowsOf() {
  const list = new RowList<object>({ make: () => new Node().setSize(100, 50), heightOf: () => 50, show: work });
  list.entries = [{}, {}, {}, {}, {}, {}];
  return list;
}

test.each([
  ['cells', cellsOf],
  ['rows', rowsOf],
])('a slow phone makes %s over several frames, or all at once for who asks for them', (_, make) => {
  const lists = [make(), make()].map((list) => stage.addChild(list).setSize(100, 300) as ReturnType<typeof make>);
  const made = () => lists.map((list) => list.content.children.length);
  show();
  expect(made()[0]).toBeGreaterThan(0);
  expect(made()[0]).toBeLessThan(6);
  expect(lists[1].cells).toHaveLength(6);
  for (let index = 0; index < 6; index++) show();
  expect(made()).toEqual([6, 6]);
  for (const list of lists) list.destroy();
});

test('a slow phone builds a large scene over several frames, and tells when it fails there', () => {
  class Slow extends Node {
    constructor() {
      super();
      work();
    }
  }
  class Faulty extends Node {
    constructor() {
      super();
      throw new Error('no picture');
    }
  }
  classes.register('slow', Slow);
  classes.register('faulty', Faulty);
  const complain = vi.spyOn(console, 'error').mockReturnValue();
  const built: (number | undefined)[] = [];
  const build = (last: string) => {
    const elements = ['slow', 'slow', last].map((runtime) => element('Box', { runtime }));
    frame.post(() =>
      buildInFrames(element('View', {}, ...elements), new Map(), (node) => built.push(node?.children.length)),
    );
    show();
    expect(built).toEqual([]);
    show();
    return built.pop();
  };
  expect(build('slow')).toBe(3);
  expect(build('faulty')).toBeUndefined();
  expect(complain).toHaveBeenCalledTimes(1);
});

test('a face that comes before a slow phone has asked for it has its texts drawn anew', () => {
  const isThere = vi.spyOn(host, 'hasFont').mockImplementation(() => work() > 0);
  const labels = ['One', 'Two', 'Three'].map((font) => set(stage.addChild(new Label('云栈')), { font }));
  const layouts = labels.map(({ layout }) => layout);
  show();
  expect(isThere).toHaveBeenCalledTimes(2);
  show();
  expect(labels[2].layout).not.toBe(layouts[2]);
  for (const label of labels) label.destroy();
});

test('answers keep their order when they have to wait for a frame', () => {
  const heard: number[] = [];
  for (const index of [0, 1, 2, 3, 4]) frame.post(() => heard.push(index) && work());
  show();
  expect(heard).toEqual([0, 1]);
  frame.post(() => heard.push(5));
  show();
  show();
  expect(heard).toEqual([0, 1, 2, 3, 4, 5]);
});
