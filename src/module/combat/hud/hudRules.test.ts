import { expect, test } from 'vitest';
import { bossLayer, canSkip, followTrail, isSpeedHinted, nextSpeed, petBarWidth, skipRefusal } from './hudRules';

const novice = { lv: 4, vipLv: 9 };
const doubled = { lv: 10, vipLv: 0 };
const rich = { lv: 10, vipLv: 4 };
const old = { lv: 45, vipLv: 0 };

test.each([
  [novice, 1, 1, '通关游历1-3后解锁2倍速'],
  [doubled, 1, 2, undefined],
  [doubled, 2, 1, '45级或仙班四解锁4倍速'],
  [rich, 2, 4, undefined],
  [old, 2, 4, undefined],
  [old, 4, 1, undefined],
])('%o at speed %i goes on with %i', (player, speed, next, tip) => {
  expect(nextSpeed(speed, player)).toEqual(tip ? { speed: next, tip } : { speed: next });
  expect(isSpeedHinted(speed, player)).toBe(next > speed);
});

const condition = { lv: 30, vipLv: 3, charge: 1 };

test('a fight is skipped by whoever meets one of the conditions', () => {
  const player = { lv: 20, vipLv: 2 };
  expect(canSkip(1, condition, player)).toBe(false);
  expect(canSkip(2, condition, player)).toBe(true);
  expect(canSkip(1, null, player)).toBe(true);
  expect(canSkip(1, { ...condition, charge: 0 }, player)).toBe(true);
  expect(canSkip(1, condition, { lv: 30, vipLv: 0 })).toBe(true);
  expect(canSkip(1, condition, { lv: 1, vipLv: 3 })).toBe(true);
  expect(canSkip(1, { lv: 0, vipLv: 0, charge: 1 }, player)).toBe(false);
});

test.each([
  [condition, false, '30级或仙班3可跳过战斗'],
  [condition, true, '30级或仙班3可跳过首领战'],
  [{ lv: 30, vipLv: 0, charge: 1 }, false, '首充或30级可跳过战斗'],
  [{ lv: 0, vipLv: 3, charge: 1 }, true, '首充或仙班3可跳过首领战'],
  [{ lv: 30, vipLv: 0, charge: 0 }, false, '30级可跳过战斗'],
])('%o names itself', (wanted, hasBoss, text) => {
  expect(skipRefusal(wanted, hasBoss)).toBe(text);
});

test('the uppermost layer of a boss holds what the others leave', () => {
  expect(bossLayer(1000, 1000, 3)).toEqual({ layer: 3, fill: 440 });
  expect(bossLayer(600, 1000, 3)).toEqual({ layer: 2, fill: Math.floor((266 / 334) * 440) });
  expect(bossLayer(100, 1000, 3)).toEqual({ layer: 1, fill: Math.floor((100 / 334) * 440) });
  expect(bossLayer(50, 100, 0)).toEqual({ layer: 1, fill: 220 });
});

test('what was lost gives way step by step, and a new layer begins full', () => {
  expect(followTrail(300, 100, true)).toBe(440);
  expect(followTrail(440, 100, false)).toBe(434);
  expect(followTrail(120, 100, false)).toBe(98);
  expect(followTrail(10, 0, false)).toBe(0);
  expect(followTrail(100, 300, false)).toBe(298);
});

test("a pet's bar grows for 20 seconds and begins again", () => {
  expect([0, 10, 19.9, 20, 31].map(petBarWidth)).toEqual([60, 170, 275, 60, 181]);
});
