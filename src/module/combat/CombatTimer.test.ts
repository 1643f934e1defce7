import { beforeEach, expect, test } from 'vitest';
import { CombatTimer } from './CombatTimer';

let done: string[];
const note = (name: string) => done.push(`${name} ${CombatTimer.time}`);

/** Goes on in steps, as the fight does. */
function goOn(ms: number) {
  for (const end = CombatTimer.time + ms; CombatTimer.time < end; ) {
    CombatTimer.time += 10;
    CombatTimer.run();
  }
}

beforeEach(() => {
  CombatTimer.reset();
  CombatTimer.time = 0;
  done = [];
});

test('what is due runs, and what is added meanwhile waits for the next round', () => {
  const owner = {};
  const beginLater = () => {
    note('first');
    CombatTimer.once(0, owner, note, ['second']);
  };
  CombatTimer.once(0, owner, beginLater);
  CombatTimer.loop(20, owner, note, ['loop']);
  goOn(40);
  expect(done.sort()).toEqual(['first 10', 'loop 20', 'loop 40', 'second 20']);
  CombatTimer.clear(owner, note);
  goOn(40);
  expect(done).toHaveLength(4);
});

test('somebody who dies in a round has nothing left in the next', () => {
  const unit = {};
  CombatTimer.loop(10, unit, note, ['loop']);
  CombatTimer.tween({ x: 0 }, { x: 1 }, 100, unit, note, ['tween']);
  CombatTimer.once(20, undefined, () => CombatTimer.clearObj(unit));
  goOn(50);
  expect(done.filter((entry) => entry.startsWith('loop')).length).toBeLessThanOrEqual(2);
});

test('a tween ends exactly, and a newer one takes its place', () => {
  const effect = { scaleX: 0.1, alpha: 1 };
  CombatTimer.tween(effect, { alpha: 0 }, 100, undefined, note, ['replaced']);
  CombatTimer.tween(effect, { scaleX: 1 }, 200, undefined, note, ['grown']);
  goOn(100);
  expect(effect).toEqual({ scaleX: expect.closeTo(0.55), alpha: 1 });
  goOn(200);
  expect([effect.scaleX, done, CombatTimer.list]).toEqual([1, ['grown 200'], []]);
});

test('a reset inside a round ends it, and the clock stays', () => {
  CombatTimer.once(10, undefined, note, ['never']);
  CombatTimer.once(10, undefined, () => CombatTimer.reset());
  goOn(30);
  expect([done, CombatTimer.time]).toEqual([[], 30]);
});
