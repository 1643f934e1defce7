import { expect, test } from 'vitest';
import { frame } from '../../engine/frame';
import { stage } from '../../engine/stage';
import type { Image } from '../../engine/ui';
import { HeroBgObj } from './HeroBgObj';

const ground = stage.addChild(new HeroBgObj());
const [first, second] = ground.children as Image[];
const kindOf = ({ skin }: Image) => (skin.includes('bg2') ? 1 : skin.includes('star') ? 2 : 3);
const seen = () => [first, second].filter((picture) => picture.visible && picture.alpha > 0).map(kindOf);

test.each([
  [0, 1, [1], -135],
  [1, 2, [2], -200],
  [2, 3, [3], -200],
  [3, 0, [1], 0],
  [2, 2, [2], -200],
])('from tab %i to %i one picture remains', (from, to, kinds, baseX) => {
  ground.convert(from, to);
  frame.tick(300);
  frame.tick(500);
  expect([seen(), ground.base.x, second.mask]).toEqual([kinds, baseX, null]);
});

test('a change in the middle of another one leaves nothing behind', () => {
  ground.convert(1, 2);
  frame.tick(200);
  expect(second.mask).not.toBeNull();
  ground.convert(2, 1);
  ground.convert(1, 0);
  frame.tick(1000);
  expect([seen(), ground.base.x, first.x, second.mask]).toEqual([[1], 0, 0, null]);
});
