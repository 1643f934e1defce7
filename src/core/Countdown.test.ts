import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { frame } from '../engine/frame';
import { timers } from '../engine/timers';
import { Countdown } from './Countdown';
import { getStamp } from './text/time';

const owner = {};
let line = '';
const show = (next: string) => {
  line = next;
};
const onEnd = vi.fn();

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: 1_000_000 });
  onEnd.mockReset();
});

afterEach(() => {
  timers.clearAll(owner);
  vi.useRealTimers();
});

function pass(ms: number) {
  vi.setSystemTime(Date.now() + ms);
  frame.tick(ms);
}

it('shows the time that is left and ends once', () => {
  const countdown = new Countdown(owner, { text: '剩余时间：{1}', show, onEnd });
  const end = getStamp(61);
  countdown.start(end);
  expect(line).toBe('剩余时间：1分1秒');
  pass(1000);
  expect(line).toBe('剩余时间：1分0秒');
  pass(60_000);
  expect(line).toBe('');
  pass(5000);
  countdown.start(end);
  pass(5000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  expect(timers.list().filter((timer) => timer.owner === owner)).toEqual([]);
});

it('counts nothing where there is no end', () => {
  const countdown = new Countdown(owner, { show, onEnd });
  countdown.start(getStamp(9));
  expect(line).toBe('9秒');
  countdown.start(getStamp(0));
  expect(line).toBe('');
  pass(10_000);
  expect(onEnd).not.toHaveBeenCalled();
});

it('asks at most once a second when every answer is over already', () => {
  const countdown = new Countdown(owner, { show, onEnd });
  countdown.start(Date.now());
  for (let time = 0; time < 3000; time += 50) {
    pass(50);
    countdown.start(Date.now());
  }
  expect(onEnd).toHaveBeenCalledTimes(4);
});
