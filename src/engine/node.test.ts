import { describe, expect, test, vi } from 'vitest';
import { List } from './controls/List';
import { Rect } from './geometry';
import { Node } from './node';
import { Script } from './script';
import { stage } from './stage';

function box(x: number, y: number, width: number, height: number) {
  return new Node().setPos(x, y).setSize(width, height);
}

const at = (node: Node) => [node.x, node.y, node.width, node.height];

describe('layout against the parent', () => {
  const cases: [string, Partial<Node>, number[]][] = [
    ['right and bottom', { right: 10, bottom: 20 }, [290, 160, 100, 20]],
    ['two opposite edges stretch', { left: 10, right: 30 }, [10, 0, 360, 20]],
    ['the middle, moved', { centerX: -50, centerY: 5 }, [100, 95, 100, 20]],
    ['scaled about its anchor', { anchorX: 0.5, scaleX: 2, right: 0 }, [300, 0, 100, 20]],
    ['mirrored', { scaleX: -1, left: 10 }, [110, 0, 100, 20]],
  ];
  test.each(cases)('%s', (_name, props, expected) => {
    const parent = box(0, 0, 400, 200);
    const child = parent.addChild(box(0, 0, 100, 20));
    Object.assign(child, props);
    expect(at(child)).toEqual(expected);
  });

  test('holds in the call that changes a size, through every level', () => {
    const outer = box(0, 0, 100, 100);
    const middle = outer.addChild(new Node());
    const inner = middle.addChild(box(0, 0, 10, 10));
    Object.assign(middle, { left: 0, right: 0 });
    inner.right = 5;
    outer.width = 300;
    expect(inner.x).toBe(285);
    inner.width = 20;
    expect(inner.x).toBe(275);
  });
});

describe('the tree', () => {
  test('adding a child again brings it to the top; pictures and drawings are no children', () => {
    const parent = new Node();
    const [a, b, c] = [new Node(), new Node(), new Node()];
    parent.graphics.rect(0, 0, 5, 5, '#000000');
    for (const child of [a, b, c]) parent.addChild(child);
    parent.addChild(a);
    expect(parent.children).toEqual([b, c, a]);
    parent.arrange([a, b, c]);
    expect(parent.view.children.slice(1)).toEqual([a, b, c].map((node) => node.view));
  });

  test('a destroyed node is refused: one on the stage would stop all drawing', () => {
    const node = new Node();
    node.destroy();
    expect(() => stage.addChild(node)).toThrow('destroyed');
    expect(stage.children).not.toContain(node);
  });

  test('a child that was the mask of its parent stays its child', () => {
    const parent = new Node();
    const [shape, other] = [parent.addChild(new Node()), parent.addChild(new Node())];
    shape.graphics.circle(0, 0, 5, '#ffffff');
    parent.mask = shape;
    parent.mask = null;
    expect(parent.view.children).toEqual([shape.view, other.view]);
  });

  test('points convert through mirrored, scaled and turned parents', () => {
    const parent = stage.addChild(box(100, 200, 0, 0));
    parent.setScale(-2, 1);
    parent.rotation = 90;
    const child = parent.addChild(box(10, 0, 0, 0));
    const point = child.toStage({ x: 5, y: 7 });
    expect(point.x).toBeCloseTo(93);
    expect(point.y).toBeCloseTo(170);
    expect(child.fromStage(point).x).toBeCloseTo(5);
    parent.destroy();
  });

  test('a node in another parent looks as before', () => {
    const disc = stage.addChild(box(50, 60, 0, 0)).setScale(2);
    disc.rotation = 30;
    const node = disc
      .addChild(box(10, 20, 40, 40))
      .setScale(-1, 1)
      .setAnchor(0.5);
    const corners = () => [node.toStage({ x: 0, y: 0 }), node.toStage({ x: 40, y: 10 })];
    const before = corners();
    const layer = stage.addChild(box(300, 0, 0, 0)).setScale(0.5);
    node.reparent(layer);
    expect(node.scaleX).toBeCloseTo(-4);
    corners().forEach((corner, index) => {
      expect(corner.x).toBeCloseTo(before[index].x);
      expect(corner.y).toBeCloseTo(before[index].y);
    });
    disc.destroy();
    layer.destroy();
  });

  test('a path leads through the cells of a list', () => {
    const root = new Node();
    const list = root.addChild(new List());
    list.name = 'list';
    list.template = () => {
      const cell = box(0, 0, 10, 10);
      cell.addChild(new Node()).name = 'icon';
      return cell;
    };
    list.renderHandler = (cell, index) => {
      cell.name = `item${index}`;
    };
    list.array = [1, 2];
    expect(root.find('list/item1/icon')).toBe(list.cellOf(1)?.children[0]);
    expect([root.find('/'), root.find('list/item2'), root.find('list/item2/icon')]).toEqual([root, null, null]);
  });

  test('scripts wake once and follow the stage; moving within it is no leaving', () => {
    const calls: string[] = [];
    class Spy extends Script {
      override onAwake() {
        calls.push('awake');
      }
      override onEnable() {
        calls.push('enable');
      }
      override onDisable() {
        calls.push('disable');
      }
    }
    const [first, second] = [new Node(), new Node()];
    stage.addChild(first);
    stage.addChild(second);
    const child = new Node();
    child.addScript(new Spy());
    first.addChild(child);
    second.addChild(child);
    child.visible = false;
    second.removeSelf();
    stage.addChild(second);
    expect(calls).toEqual(['awake', 'enable', 'disable', 'enable']);
    first.destroy();
    second.destroy();
    expect(calls.at(-1)).toBe('disable');
  });
});

describe('faults in what others wrote', () => {
  const fail = () => {
    throw new Error('a fault');
  };

  test('a failing hook or listener is named and holds up nobody else', () => {
    const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
    const calls: string[] = [];
    class Faulty extends Script {
      override onAwake() {
        fail();
      }
      override onEnable() {
        fail();
      }
      override onDisable() {
        fail();
      }
    }
    class Sound extends Script {
      override onEnable() {
        calls.push('enable');
      }
      override onDisable() {
        calls.push('disable');
      }
    }
    const page = new Node();
    const part = page.addChild(new Node());
    part.addScript(new Faulty());
    page.addScript(new Sound());
    page.on('enter', fail).on('enter', () => calls.push('enter'));
    stage.addChild(page);
    page.removeSelf();
    expect(calls).toEqual(['enable', 'enter', 'disable']);
    expect([page.parent, page.onStage, part.onStage]).toEqual([null, false, false]);
    expect(complaints).toHaveBeenCalledTimes(4);
    complaints.mockRestore();
    page.destroy();
  });

  test('a child that takes its parent away while it enters ends the entering', () => {
    const calls: string[] = [];
    const [page, elsewhere] = [new Node(), stage.addChild(new Node())];
    class Spy extends Script {
      override onEnable() {
        calls.push('enable');
      }
      override onDisable() {
        calls.push('disable');
      }
    }
    page.addScript(new Spy());
    page.on('enter', () => calls.push('enter'));
    const child = page.addChild(new Node());
    const later = page.addChild(new Node());
    child.once('enter', () => page.removeSelf());
    stage.addChild(page);
    expect([page.onStage, later.onStage, ...calls]).toEqual([false, false]);

    child.once('enter', () => {
      page.removeSelf();
      elsewhere.addChild(page);
    });
    stage.addChild(page);
    expect([page.parent, later.onStage, ...calls]).toEqual([elsewhere, true, 'enable', 'enter']);
    elsewhere.destroy();
    expect(calls.at(-1)).toBe('disable');
  });
});

describe('presses', () => {
  function record(nodes: Record<string, Node>, ...types: string[]) {
    const heard: string[] = [];
    for (const [name, node] of Object.entries(nodes)) {
      for (const type of types) node.on(type, () => heard.push(`${name} ${type}`));
    }
    return heard;
  }

  function tap(x: number, y: number) {
    stage.input.down(x, y);
    stage.input.up(x, y);
  }

  test('go to the deepest node that is listened to, then outward until stopped', () => {
    const panel = stage.addChild(box(0, 0, 200, 200));
    const button = panel.addChild(box(50, 50, 100, 100));
    panel.addChild(box(50, 50, 100, 100)).name = 'a picture laid over the button';
    const heard = record({ panel, button }, 'click');
    tap(60, 60);
    button.on('click', (press) => press.stop());
    tap(60, 60);
    expect(heard).toEqual(['button click', 'panel click', 'button click']);
    panel.destroy();
  });

  test.each<[string, (node: Node) => void, boolean]>([
    ['a transparent node', (node) => (node.alpha = 0), true],
    ['an invisible one', (node) => (node.visible = false), false],
    ['a greyed one', (node) => (node.gray = true), true],
    ['a disabled one', (node) => (node.disabled = true), false],
    ['one clipped away there', (node) => (node.clip = new Rect(0, 0, 5, 5)), false],
    ['one that lets presses through', (node) => (node.mouseThrough = true), false],
    ['one in a switched-off tree', (node) => (node.parent!.mouseEnabled = false), false],
    ['one whose own area lies elsewhere', (node) => (node.hitArea = new Rect(-50, -50, 40, 40)), false],
  ])('%s', (_name, change, expected) => {
    const parent = stage.addChild(new Node());
    const node = parent.addChild(box(0, 0, 100, 100));
    const heard = record({ node }, 'click');
    change(node);
    tap(50, 50);
    expect(heard.length > 0).toBe(expected);
    parent.destroy();
  });

  test('a pointer that leaves the stage releases without a click; a drag is none either', () => {
    const node = stage.addChild(box(0, 0, 100, 100));
    const heard = record({ node }, 'down', 'up', 'click', 'out');
    stage.input.down(10, 10);
    stage.input.leave();
    stage.input.down(10, 10);
    stage.input.cancelClick();
    stage.input.up(90, 90);
    expect(heard).toEqual(['node down', 'node up', 'node out', 'node down', 'node up']);
    node.destroy();
  });
});

test('one function of one owner is bound once, and a destroyed node is silent', () => {
  const node = stage.addChild(new Node());
  let count = 0;
  const bump = () => count++;
  node
    .on('change', bump)
    .on('change', bump)
    .once('change', () => count++);
  node.emit('change');
  node.emit('change');
  expect(count).toBe(3);
  node.destroy();
  node.emit('change');
  expect(count).toBe(3);
});

test('a listener for once leaves the same function of other owners bound', () => {
  const node = new Node();
  const heard = vi.fn();
  const owner = {};
  node.on('change', heard, owner).once('change', heard);
  node.emit('change');
  node.emit('change');
  expect(heard).toHaveBeenCalledTimes(3);
});

test.each([
  [1080, 1920, 720, 1280],
  [1080, 2200, 720, 1466.67],
])('the stage follows a screen of %i x %i', (width, height, stageWidth, stageHeight) => {
  stage.resize(width, height);
  expect(stage.width).toBeCloseTo(stageWidth, 1);
  expect(stage.height).toBeCloseTo(stageHeight, 1);
});

test('on a phone that lies on its side the picture stands upright', () => {
  Object.assign(stage, { staysUpright: true });
  stage.resize(2400, 1080);
  expect([stage.width, stage.height, stage.screenWidth]).toEqual([720, 1600, 1080]);
  expect(stage.toScreen({ x: 720, y: 1600 })).toEqual({ x: 2400, y: 0 });
  stage.resize(1080, 2400);
  expect(stage.toScreen({ x: 720, y: 1600 })).toEqual({ x: 1080, y: 2400 });
  Object.assign(stage, { staysUpright: false });
});
