import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.resetModules());

/** A second on a screen of so many displayed frames: how many are drawn, and what counts in frames. */
async function secondAt(rate: number, slow = false) {
  const { frame } = await import('./frame');
  const { timers } = await import('./timers');
  const { tween } = await import('./tweens');
  const counted = { draws: 0, frames: 0, steps: 0 };
  const ball = { x: 0 };
  frame.slow = slow;
  frame.display(0);
  const start = frame.count;
  frame.on('draw', () => counted.draws++);
  timers.everyFrames(1, ball, () => counted.steps++);
  const places = new Set<number>();
  tween(ball, { x: 1000 }, 1000, { update: () => places.add(ball.x) });
  for (let index = 1; index <= rate; index++) frame.display((index * 1000) / rate);
  counted.frames = frame.count - start;
  return { ...counted, places: places.size };
}

test.each([30, 60, 75, 90, 120, 144])(
  'a screen of %i Hz draws each of its frames, and counts 60 at most',
  async (rate) => {
    const { draws, places, frames, steps } = await secondAt(rate);
    expect([draws, places]).toEqual([rate, rate]);
    expect(Math.abs(frames - Math.min(rate, 60))).toBeLessThanOrEqual(1);
    expect(steps).toBe(frames);
  },
);

test('half as many frames are drawn to save the battery, on fast screens too', async () => {
  expect((await secondAt(60, true)).draws).toBe(30);
  vi.resetModules();
  expect(Math.abs((await secondAt(120, true)).draws - 30)).toBeLessThanOrEqual(1);
});
