import { expect, test, vi } from 'vitest';
import { LineTo, Motion } from './LineTo';

function way(type: number, tx = 300, ty = 400) {
  const line = new LineTo();
  line.init(0, 0, tx, ty, 1000, 500, type);
  return line;
}

test('the distance gives the time, and a step is no way at all', () => {
  expect(way(Motion.STRAIGHT).time).toBe(1000);
  const near = way(Motion.STRAIGHT, 4, 0);
  expect([near.time, near.run(1000), near.x]).toEqual([0, 1, 4]);
});

test('every motion begins at the start and ends at the target', () => {
  for (const type of Object.values(Motion)) {
    const line = way(type);
    line.run(1000);
    expect([line.x, line.y].map(Math.round)).toEqual([0, 0]);
    expect(line.run(2500)).toBe(1.5);
    expect([line.x, line.y]).toEqual([300, 400]);
  }
});

test('a cubic one is slow at first', () => {
  const line = way(Motion.CUBIC);
  line.run(1500);
  expect([line.x, line.y]).toEqual([38, 50]);
});

test('a jump flies over the ground and looks where it goes', () => {
  const jump = way(Motion.JUMP, 700, 0);
  jump.run(1700);
  expect(jump).toMatchObject({ x: 350, ry: 0, vy: 200, y: -200, rotation: 0 });
  jump.run(1200);
  expect(jump.rotation).toBeLessThan(0);
});

test('a curve bends to a random side', () => {
  const random = vi.spyOn(Math, 'random').mockReturnValueOnce(0.5).mockReturnValueOnce(0.9);
  const curve = way(Motion.CURVE, 100, 0);
  expect([curve.a, curve.b]).toEqual([50, 150]);
  random.mockReturnValueOnce(0.5).mockReturnValueOnce(0.1);
  curve.init(0, 0, 100, 0, 0, 500, Motion.CURVE);
  expect(curve.b).toBe(-150);
  random.mockRestore();
});
