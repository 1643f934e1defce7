import { Texture, TextureSource } from 'pixi.js';
import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { frame } from '../frame';
import { loader } from '../loader';
import { Node } from '../node';
import { set } from '../set';
import { stage } from '../stage';
import { Label } from '../text/Label';
import { Button } from './Button';
import type { ButtonGroup } from './ButtonGroup';
import { CheckBox } from './CheckBox';
import { dropDown } from './dropDown';
import { RadioGroup } from './RadioGroup';
import { splitStates } from './states';
import { TabStrip } from './TabStrip';

const open: Node[] = [];

function show<T extends Node>(node: T): T {
  open.push(node);
  return stage.addChild(node);
}

beforeAll(() => {
  loader.keep('tab.png', new Texture({ source: new TextureSource({ width: 100, height: 120 }) }));
});

afterEach(() => {
  for (const node of open.splice(0)) node.destroy();
});

function tap(x: number, y: number) {
  stage.input.down(x, y);
  stage.input.up(x, y);
}

test('states are cut from pictures whose empty edges an atlas has cut off', () => {
  const source = new TextureSource({ width: 500, height: 500 });
  const trimmed = new Texture({
    source,
    frame: { x: 10, y: 20, width: 80, height: 90 } as Texture['frame'],
    orig: { x: 0, y: 0, width: 100, height: 120 } as Texture['orig'],
    trim: { x: 5, y: 10, width: 80, height: 90 } as Texture['trim'],
  });
  const cuts = splitStates(trimmed, 2).map(({ frame, trim, orig }) => [frame.y, frame.height, trim.y, orig.height]);
  expect(cuts).toEqual([
    [20, 50, 10, 60],
    [70, 40, 0, 60],
  ]);
});

describe('a button', () => {
  test('is as large as one state of its picture, and its text follows its size', () => {
    const button = new Button('tab.png');
    Object.assign(button, { stateNum: 3, label: '确定', labelPadding: '0,0,0,20' });
    expect([button.width, button.height]).toEqual([100, 40]);
    button.width = 300;
    expect([button.labelNode.x, button.labelNode.width]).toEqual([20, 280]);
  });

  test('without a picture is as large as its text', () => {
    const button = new Button();
    button.label = '确定';
    button.labelSize = 30;
    expect(button.width).toBe(60);
  });

  test.each([
    ['#111', ['#111', '#111', '#111']],
    ['#111,#222', ['#111', '#222', '#222']],
    ['#111,#222,#333', ['#111', '#222', '#333']],
  ])('colours its text by its state: %s', (colors, expected) => {
    const button = show(new Button('tab.png'));
    Object.assign(button, { label: '确定', labelColors: colors });
    const seen = [button.labelNode.color];
    stage.input.down(10, 10);
    seen.push(button.labelNode.color);
    stage.input.leave();
    button.selected = true;
    seen.push(button.labelNode.color);
    expect(seen).toEqual(expected);
  });
});

test('a check box tells of taps alone, and of none that only looks like one', () => {
  const box = show(new CheckBox('tab.png'));
  const changed = vi.fn();
  box.on('change', changed);
  box.selected = true;
  tap(10, 10);
  expect(changed.mock.calls).toEqual([[false]]);
  box.displayOnly = true;
  tap(10, 10);
  expect([box.selected, changed.mock.calls.length]).toEqual([false, 1]);
});

test('a tick box at the right edge stays there when its text proves wider', () => {
  const room = show(new Node().setSize(400, 200));
  const box = room.addChild(new CheckBox('tab.png'));
  set(box, { label: '屏蔽', right: 10 });
  box.labelNode.text = '屏蔽其他玩家';
  expect(box.x + box.width).toBe(390);
});

describe('a group', () => {
  function tabs(labels: string | string[] = '装备,强化,分解') {
    const strip = show(new TabStrip());
    Object.assign(strip, { labels, skin: 'tab.png', stateNum: 3, space: 5 });
    return strip;
  }
  const selected = (group: ButtonGroup) => group.items.map((item) => (item as Button).selected);

  test('places its buttons, whatever is set first', () => {
    const strip = tabs();
    expect(strip.items.map((item) => item.x)).toEqual([0, 105, 210]);
    strip.buttonAt(1)!.x += 7;
    strip.buttonAt(0)!.width = 110;
    expect(strip.items.map((item) => item.x)).toEqual([0, 122, 220]);
    strip.direction = 'vertical';
    expect([strip.width, strip.height]).toEqual([110, 130]);
  });

  test('selects by taps, tells of changes alone, and takes a refusal', () => {
    const strip = tabs();
    const calls: number[] = [];
    strip.selectHandler = (index) => {
      calls.push(index);
      if (index === 2) strip.selectSilently(0);
    };
    tap(110, 10);
    tap(110, 10);
    strip.addChild(strip.buttonAt(0)!);
    tap(215, 10);
    expect([calls, selected(strip)]).toEqual([
      [1, 2],
      [true, false, false],
    ]);
  });

  test('keeps its buttons when it gets other labels', () => {
    const strip = tabs();
    strip.selectedIndex = 2;
    const first = strip.buttonAt(0)!;
    first.skin = '';
    strip.labels = ['甲', '乙'];
    expect([strip.buttonAt(0), first.label, strip.selectedIndex]).toEqual([first, '甲', -1]);
    expect(strip.children).toHaveLength(2);
  });

  test('takes the nodes that a scene puts into it', () => {
    const strip = new TabStrip();
    for (const x of [0, 100]) strip.addChild(new Label('甲')).setPos(x, 0);
    show(strip);
    tap(105, 5);
    expect(strip.selectedIndex).toBe(1);
  });

  test('of radio buttons has one ticked, also after a second tap', () => {
    const group = show(new RadioGroup());
    Object.assign(group, { skin: 'tab.png', labels: '显示,隐藏' });
    const changed = vi.fn();
    group.on('change', changed);
    tap(10, 10);
    tap(10, 10);
    expect([selected(group), changed.mock.calls]).toEqual([[true, false], [[0]]]);
  });
});

describe('a drop-down menu', () => {
  function menuOf() {
    const panel = show(new Node().setPos(50, 50).setSize(300, 300));
    const button = panel.addChild(new Node().setSize(100, 40));
    const menu = panel.addChild(new Node().setSize(100, 80));
    Object.assign(menu, { right: 0, top: 40, visible: false });
    const entries = [0, 40].map((y) => menu.addChild(new Node().setPos(0, y).setSize(100, 40)));
    panel.addChild(new Node().setSize(300, 300)).on('click', () => {});
    const heard: unknown[] = [];
    button.on('click', () => heard.push('button'));
    const options = { choose: (index: number) => heard.push(index), closed: () => heard.push('closed') };
    return { panel, menu, heard, open: () => dropDown(menu, entries, options) };
  }

  test.each<[string, number, number, unknown[]]>([
    ['on an entry chooses it', 260, 135, ['closed', 1]],
    ['outside only closes', 60, 60, ['closed']],
  ])('a tap %s', (_name, x, y, expected) => {
    const { panel, menu, heard, open } = menuOf();
    open();
    expect(menu.toStage({ x: 0, y: 0 })).toEqual({ x: 250, y: 90 });
    tap(x, y);
    expect(heard).toEqual(expected);
    expect([menu.parent, panel.childIndex(menu), menu.visible]).toEqual([panel, 1, false]);
  });

  test('closes with its panel', () => {
    const { panel, menu, heard, open } = menuOf();
    const before = stage.children.length;
    open();
    panel.removeSelf();
    frame.tick();
    expect([heard, menu.parent, stage.children.length]).toEqual([['closed'], panel, before - 1]);
  });
});
