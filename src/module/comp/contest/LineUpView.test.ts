import { expect, test } from 'vitest';
import { spotsIn } from './LineUpView';

test('a line-up that fits stays as it is; one from another field is moved into the view', () => {
  const near = [
    { px: 60, py: 200 },
    { px: 280, py: 250 },
  ];
  expect(spotsIn(340, near)).toEqual([
    { x: 60, y: 180 },
    { x: 280, y: 225 },
  ]);
  const far = near.map(({ px, py }) => ({ px: 4 * px - 900, py: py + 400 }));
  const spots = spotsIn(340, far);
  expect(spots.map(({ x }) => Math.round(x))).toEqual([40, 300]);
  expect(spots.every(({ y }) => y >= 110 && y <= 250)).toBe(true);
  expect(spotsIn(340, [{ px: -500, py: 900 }])).toEqual([{ x: 170, y: 180 }]);
  expect(spotsIn(340, [])).toEqual([]);
});
