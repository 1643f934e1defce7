import { beforeEach, expect, test, vi } from 'vitest';
import type { ServerClock as Clock } from './ServerClock';

let ServerClock: typeof Clock;

beforeEach(async () => {
  vi.resetModules();
  ({ ServerClock } = await import('./ServerClock'));
});

function beat(sent: number, received: number, stamp: number) {
  const now = vi.spyOn(Date, 'now').mockReturnValue(sent);
  ServerClock.setSendStamp();
  now.mockReturnValue(received);
  ServerClock.setReceiveStamp(stamp);
  return ServerClock.offset;
}

test.each([
  ['clocks that agree', [[1000, 1100, 1040]], 0],
  ['a server ahead: the middle of the round trip counts', [[1000, 1100, 5050]], 4000],
  [
    'a second answer that narrows the first',
    [
      [1000, 1100, 5050],
      [2000, 2060, 6040],
    ],
    4010,
  ],
  [
    'a second answer that contradicts the first',
    [
      [1000, 1100, 5050],
      [2000, 2060, 9030],
    ],
    7000,
  ],
  ['halves are cut towards zero', [[1000, 1005, 1000_000]], 998_997],
  ['also below zero', [[1000_000, 1000_005, 1000]], -999_002],
])('%s', (_, beats, offset) => {
  const offsets = beats.map(([sent, received, stamp]) => beat(sent, received, stamp));
  expect(offsets.at(-1)).toBe(offset);
});

test('a room follows a new estimate by 1 ms a frame', () => {
  beat(1000, 1100, 5050);
  ServerClock.setOffsetApply();
  beat(2000, 2060, 6040);
  const times = [1, 2, 3].map(() => ServerClock.verifyClock());
  expect(times).toEqual([2060 + 4001, 2060 + 4002, 2060 + 4003]);
});

test('nothing in it jumps where an answer was late, and comes after the next heartbeat has gone out', () => {
  beat(10_000, 10_100, 10_050);
  ServerClock.setOffsetApply();
  beat(47_000, 54_000, 40_050);
  expect(ServerClock.offset).toBeLessThan(-10_000);
  expect(ServerClock.verifyClock()).toBe(54_000 - 1);
});

test.each([
  ['is set back', 400_000],
  ['is set back while a heartbeat is on its way', 1030_000],
])('where the device’s clock %s a room follows at once', (_, sent) => {
  beat(1000_000, 1000_100, 1000_050);
  ServerClock.setOffsetApply();
  beat(sent, 400_100, 1030_050);
  expect(Math.abs(ServerClock.verifyClock() - 1030_100)).toBeLessThan(100);
});

test('before the first answer the device has the time, and the first estimate counts at once', () => {
  vi.spyOn(Date, 'now').mockReturnValue(500);
  ServerClock.setOffsetApply();
  expect(ServerClock.verifyClock()).toBe(500);
  beat(1000, 1100, 5050);
  expect(ServerClock.verifyClock()).toBe(5100);
});
