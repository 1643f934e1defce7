import { beforeEach, expect, test, vi } from 'vitest';
import { timers } from './timers';

let now = 0;
let frame = 0;
const owner = { name: 'owner' };

/** Lets time pass in frames of the given length. */
function pass(ms: number, step = 1000 / 60) {
  for (const end = now + ms; now < end - 0.001; ) {
    now = Math.min(now + step, end);
    timers.run(now, ++frame);
  }
}

beforeEach(() => timers.clearAll(owner));

test('a new timer replaces the pending one of the same owner and function, or key', () => {
  const plain = vi.fn();
  timers.once(100, owner, plain);
  pass(60);
  timers.once(100, owner, plain);
  pass(60);
  expect(plain).not.toHaveBeenCalled();
  pass(60);
  expect(plain).toHaveBeenCalledTimes(1);

  const heard: string[] = [];
  timers.once(50, owner, () => heard.push('old'), { key: 'k' });
  timers.once(50, owner, () => heard.push('new'), { key: 'k' });
  timers.once(50, owner, () => heard.push('beside'), { key: 'k', replace: false });
  pass(60);
  expect(heard).toEqual(['new', 'beside']);
});

test.each([
  { ms: 30, options: {}, runs: 100 },
  { ms: 10, options: {}, runs: 180 },
  { ms: 10, options: { catchUp: true }, runs: 300 },
  { ms: 1000, options: { now: true }, runs: 4 },
])('a loop of $ms ms with $options runs $runs times in 3 s', ({ ms, options, runs }) => {
  const run = vi.fn();
  timers.loop(ms, owner, run, options);
  pass(3000);
  expect(run).toHaveBeenCalledTimes(runs);
});

test('after a stall each timer runs once, in the order of their times, and the beat goes on', () => {
  const heard: string[] = [];
  timers.loop(30, owner, () => heard.push('loop'), { key: 'loop' });
  timers.once(900, owner, () => heard.push('late'), { key: 'late' });
  timers.once(500, owner, () => heard.push('early'), { key: 'early' });
  pass(10_000, 10_000);
  expect(heard).toEqual(['loop', 'early', 'late']);
  pass(300);
  expect(heard.length).toBe(13);

  const eager = vi.fn();
  timers.loop(10, owner, eager, { catchUp: true });
  pass(10_000, 10_000);
  expect(eager).toHaveBeenCalledTimes(100);
});

test('what is cleared inside a callback does not run any more', () => {
  const other = vi.fn();
  const self = vi.fn(() => timers.clear(owner, self));
  timers.once(10, owner, () => timers.clear(owner, other), { key: 'clears' });
  timers.once(11, owner, other);
  timers.loop(1, owner, self, { catchUp: true });
  pass(100, 50);
  expect(other).not.toHaveBeenCalled();
  expect(self).toHaveBeenCalledTimes(1);

  timers.once(10, owner, () => timers.clearAll(owner), { key: 'all' });
  timers.once(11, owner, other);
  timers.frames(1, owner, other, { key: 'frames' });
  pass(100, 50);
  expect(other).not.toHaveBeenCalled();
  expect(timers.list()).toEqual([]);
});

test('frame timers count ticks, and a method runs with its owner as this', () => {
  const counter = {
    count: 0,
    step() {
      this.count++;
    },
  };
  timers.everyFrames(2, counter, counter.step);
  for (let tick = 0; tick < 7; tick++) timers.run(now, ++frame);
  expect(counter.count).toBe(3);
  expect(timers.has(counter, counter.step)).toBe(true);
  timers.clear(counter, counter.step);
});

test('a fault in one callback leaves the others their turn', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const next = vi.fn();
  timers.once(1, owner, () => {
    throw new Error('fault');
  });
  timers.once(2, owner, next);
  pass(20);
  expect(next).toHaveBeenCalled();
  expect(report).toHaveBeenCalledTimes(1);
  report.mockRestore();
});
