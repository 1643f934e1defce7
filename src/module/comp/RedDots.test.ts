import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import { Image, Node } from '../../engine/ui';
import { RedDots } from './RedDots';
import '../social/role/RoleSystemDispatch';

const { push } = fakeServer();

function setStates(...states: [id: number, state: number][]) {
  push('GC_ROLESYSTEM_LIST', { list: states.map(([id, state]) => ({ id, state })) });
  frame.tick();
}

let page: Node;
let dot: Node;
beforeEach(() => {
  page = stage.addChild(new Node());
  dot = page.addChild(new Node());
});

test('one change of a system reaches every dot that shows it', () => {
  const other = stage.addChild(new Node());
  RedDots.bind(dot, 104);
  RedDots.bind(other, 104);
  expect([dot.visible, other.visible]).toEqual([false, false]);
  setStates([104, 1]);
  expect([dot.visible, other.visible]).toEqual([true, true]);
  setStates([104, 3]);
  expect([dot.visible, other.visible]).toEqual([false, false]);
});

test.each([
  [true, true],
  [1, true],
  [0, false],
  [-1, false],
  [undefined as unknown as number, false],
])('a rule that gives %s lights a dot: %s', (value, isLit) => {
  RedDots.bind(dot, () => value);
  expect(dot.visible).toBe(isLit);
});

test('a dot rests while its page is closed and is right again when it opens', () => {
  let count = 1;
  const rule = vi.fn(() => count);
  RedDots.bind(dot, rule);
  page.removeSelf();
  count = 0;
  rule.mockClear();
  frame.tick();
  expect(rule).not.toHaveBeenCalled();
  stage.addChild(page);
  expect(dot.visible).toBe(false);
});

test('a rule whose data is still on its way is told of once, stops no other, and counts from then on', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const other = page.addChild(new Node());
  let info: { red: number } | undefined;
  RedDots.bind(dot, () => info!.red);
  RedDots.bind(other, () => !info);
  frame.tick();
  expect(other.visible).toBe(true);
  info = { red: 0 };
  frame.tick();
  expect([dot.visible, other.visible]).toEqual([false, false]);
  expect(report).toHaveBeenCalledOnce();
});

test('a recycled row binds its dot anew', () => {
  RedDots.bind(dot, () => 1);
  RedDots.bind(dot, () => 0);
  frame.tick();
  expect(dot.visible).toBe(false);
});

test.each([
  [0, ''],
  [1, 'ui/com/common/cm_icon_hongdian.png'],
  [2, ''],
  [3, 'ui/cn/common/img_xin.png'],
  [6, ''],
  [9, 'ui/cn/common/img_fighting.png'],
])('the badge of a system in state %i is %s', (state, skin) => {
  const image = page.addChild(new Image());
  RedDots.badge(image, 102);
  setStates([102, state]);
  expect(image.skin).toBe(skin);
  expect(image.visible).toBe(skin !== '');
});
