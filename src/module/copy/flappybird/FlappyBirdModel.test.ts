import { expect, test, vi } from 'vitest';
import { play, screenRates, seeded } from '../../../core/games/testing';
import { FlappyBirdModel } from './FlappyBirdModel';

function begin(gaps = [{ weight: 1, y: 0 }], { itemsLeft = 5, random = seeded(5) } = {}) {
  const watcher = { catch: vi.fn(), over: vi.fn() };
  return { bird: new FlappyBirdModel({ gaps, itemsLeft, width: 720, height: 1000, random }, watcher), watcher };
}

/** Keeps the bird in the gap that comes next. */
function steer(bird: FlappyBirdModel) {
  const next = bird.pipes.find(({ x, isUpper }) => isUpper && x + 145 > bird.x - 40);
  const middle = next ? next.y + 906 + 200 : 500;
  if (bird.y > middle + 100 && bird.velocity > 0) bird.flap();
}

test('the first pipes come after a second and a half, then a pair every three seconds', () => {
  const { bird } = begin([]);
  play(bird, 1);
  expect(bird.pipes).toHaveLength(0);
  play(bird, 1);
  expect(bird.pipes).toHaveLength(2);
  bird.y = 500;
  play(bird, 2.75, 60, () => steer(bird));
  expect(bird.pipes).toHaveLength(4);
});

test('neither the sky nor the ground ends a run; a pipe does, once', () => {
  const { bird, watcher } = begin();
  play(bird, 2);
  expect(bird.y).toBe(1000);
  bird.y = 200;
  play(bird, 1, 60, () => bird.flap());
  expect(bird.y).toBe(150);
  expect(watcher.over).not.toHaveBeenCalled();
  play(bird, 10, 60, () => bird.flap());
  expect(watcher.over).toHaveBeenCalledTimes(1);
  expect(bird.nowScore).toBe(0);
});

test('items are caught up to the number of the day', () => {
  const { bird } = begin(undefined, { itemsLeft: 1, random: () => 0.49 });
  play(bird, 60, 60, () => steer(bird));
  expect(bird.isOver).toBe(false);
  const { bird: lucky, watcher } = begin(undefined, { itemsLeft: 2, random: seeded(11) });
  play(lucky, 90, 60, () => steer(lucky));
  expect(lucky.itemCnt).toBe(2);
  expect(watcher.catch.mock.calls.filter(([{ type }]) => type === 3)).toHaveLength(2);
});

test.each(screenRates)('a run that was recorded ends with the same score at %i frames a second', (rate) => {
  const gaps = [
    { weight: 1, y: -100 },
    { weight: 3, y: 100 },
  ];
  const { bird } = begin(gaps, { random: seeded(11) });
  play(bird, 40, rate, () => steer(bird));
  expect([bird.nowScore, bird.itemCnt, bird.isOver]).toEqual([47, 1, false]);
});
