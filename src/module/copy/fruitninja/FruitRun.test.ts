import { expect, test, vi } from 'vitest';
import { play, screenRates, seeded } from '../../../core/games/testing';
import { FruitNinjaGameInfo } from '../../../net/wire/records';
import { FruitRun } from './FruitRun';

const kind = (id: number, score: number, weight = 1) =>
  Object.assign(new FruitNinjaGameInfo(), { id, score, weight, icon: id, icon1: id, icon2: id, radius: 80 });

function begin(kinds = [kind(1, 10)], { random = seeded(3), pointRate = 10_000 } = {}) {
  const watcher = { wave: vi.fn(), cut: vi.fn(), second: vi.fn(), over: vi.fn() };
  const run = new FruitRun({ kinds, pointRate, bonus: 4, width: 720, height: 880, random }, watcher);
  return { run, watcher };
}

/** Cuts the fruit that lies on top. */
const cutOne = (run: FruitRun) => {
  const fruit = run.fruits.at(-1);
  if (fruit) run.cut(fruit.x, fruit.y);
};

test('from the third cut of a quick chain on there is a bonus, which grows', () => {
  const { run, watcher } = begin(undefined, { random: () => 0.5 });
  run.step();
  for (let cut = 0; cut < 3; cut++) cutOne(run);
  run.step();
  cutOne(run);
  expect(watcher.cut.mock.calls.map(([, points, combo]) => [points, combo])).toEqual([
    [10, 1],
    [10, 2],
    [14, 3],
    [18, 4],
  ]);
  expect(run.halves).toHaveLength(8);
  for (let step = 0; step < 6; step++) run.step();
  expect(run.combo).toBe(0);
});

test('a weapon multiplies what is won, and a bad fruit takes points, though never below 0', () => {
  const { run } = begin([kind(1, 7)], { pointRate: 15_000 });
  run.step();
  cutOne(run);
  expect(run.score).toBe(11);
  const bad = begin([kind(1, -20)], { pointRate: 15_000 });
  bad.run.step();
  cutOne(bad.run);
  expect([bad.run.score, bad.run.combo]).toEqual([0, 0]);
});

test('the blade cuts one fruit at a time, also of those that hang still', () => {
  const { run } = begin();
  run.step();
  run.isFrozen = true;
  const [fruit] = run.fruits;
  for (const other of run.fruits) Object.assign(other, { x: fruit.x, y: fruit.y });
  const { length } = run.fruits;
  run.step();
  run.cut(fruit.x, fruit.y);
  expect(run.fruits).toHaveLength(length - 1);
});

test('it lasts half a minute, in which it does not stand still; without fruits nothing happens', () => {
  const { run, watcher } = begin([]);
  play(run, 10);
  run.isFrozen = true;
  play(run, 10);
  expect(run.leftTime).toBe(20_000);
  run.isFrozen = false;
  play(run, 30);
  expect(watcher.over).toHaveBeenCalledTimes(1);
  expect(run.fruits).toEqual([]);
});

test.each(screenRates)('a run that was recorded ends with the same score at %i frames a second', (rate) => {
  const { run, watcher } = begin([kind(1, 10, 50), kind(2, 25, 10), kind(3, -30, 15)]);
  play(run, 31, rate, (step) => step % 9 === 0 && run.cut(360 + 300 * Math.sin(step), 500));
  expect(watcher.over).toHaveBeenCalledTimes(1);
  expect([run.score, watcher.cut.mock.calls.length]).toEqual([250, 38]);
});
