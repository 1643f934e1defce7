import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { frame } from '../engine/frame';
import { Node } from '../engine/node';
import { stage } from '../engine/stage';
import { Label } from '../engine/text/Label';
import { timers } from '../engine/timers';
import { Countdown, countDown } from './Countdown';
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

it('asks ever more slowly as long as every answer is over already', () => {
  const countdown = new Countdown(owner, { show, onEnd });
  const asked = (ms: number) => {
    onEnd.mockReset();
    for (let time = 0; time < ms; time += 100) {
      pass(100);
      countdown.start(Date.now());
    }
    return onEnd.mock.calls.length;
  };
  countdown.start(Date.now());
  expect(asked(10_000)).toBe(3);
  expect(asked(600_000)).toBeLessThan(15);
  countdown.start(getStamp(3600));
  pass(3_600_000);
  expect(asked(2000)).toBe(1);
});

it('asks ever more slowly on a bad line, too', () => {
  const countdown = new Countdown(owner, { show, onEnd: () => timers.once(3000, owner, answer) });
  let count = 0;
  function answer() {
    count++;
    countdown.start(Date.now() + 1000);
  }
  answer();
  for (let second = 0; second < 600; second++) pass(1000);
  expect(count).toBeLessThan(20);
});

it('is over in time, however often it is told anew until the last second', () => {
  const countdown = new Countdown(owner, { show, onEnd });
  for (let round = 1; round < 10; round++) {
    for (let left = 20; left > 0; left--) {
      countdown.start(getStamp(left) - left);
      pass(1000);
    }
    pass(1000);
    expect(onEnd).toHaveBeenCalledTimes(round);
  }
});

it('counts and asks as ever where the device’s clock is set back after an end', () => {
  const countdown = new Countdown(owner, { show, over: '已结束', onEnd });
  countdown.start(getStamp(1));
  pass(1000);
  vi.setSystemTime(Date.now() - 3_600_000);
  const end = getStamp(5);
  countdown.start(end);
  pass(1000);
  countdown.start(end);
  expect(line).toBe('4秒');
  pass(4000);
  expect([line, onEnd.mock.calls.length]).toEqual(['已结束', 2]);
});

it('counts on a label until that leaves the stage, with what was asked for last', () => {
  const label = stage.addChild(new Label());
  const end = getStamp(3);
  countDown(label, end, { text: '剩余时间：{1}' });
  countDown(label, end, { over: '已结束', onEnd });
  expect(label.text).toBe('3秒');
  pass(3000);
  countDown(label, end, { over: '已结束', onEnd });
  pass(5000);
  expect([label.text, onEnd.mock.calls.length]).toEqual(['已结束', 1]);
  countDown(label, getStamp(9));
  label.removeSelf();
  pass(3000);
  expect(label.text).toBe('9秒');
});

it('leaves no strip without a time, and nothing of a former end', () => {
  const strip = stage.addChild(new Node());
  strip.name = 'timeStrip';
  const label = strip.addChild(new Label());
  countDown(label, getStamp(3), { stays: true });
  pass(2000);
  pass(2000);
  expect([label.text, strip.visible]).toEqual(['1秒', true]);
  countDown(label, Date.now() - 500, { stays: true });
  expect([label.text, strip.visible]).toEqual(['', false]);
  countDown(label, getStamp(3), { stays: true });
  expect([label.text, strip.visible]).toEqual(['3秒', true]);
});

it('waits for a label that is not on the stage yet', () => {
  const label = new Label();
  countDown(label, getStamp(5));
  pass(2000);
  expect(label.text).toBe('5秒');
  stage.addChild(label);
  expect(label.text).toBe('3秒');
  label.removeSelf();
  pass(2000);
  expect(label.text).toBe('3秒');
});
