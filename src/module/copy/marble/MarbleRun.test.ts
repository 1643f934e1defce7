import { expect, test } from 'vitest';
import { play, screenRates } from '../../../core/games/testing';
import { MarbleGameInfo, MarbleUnitInfo } from '../../../net/wire/records';
import { MarbleRun } from './MarbleRun';
import { Vector2 } from './Vector2';

const [BOSS, MONSTER, DAMAGE, SPEED] = [1, 2, 3, 4];

const unit = (id: number, unitType: number, x: number, y: number, more: Partial<MarbleUnitInfo> = {}) =>
  Object.assign(new MarbleUnitInfo(), {
    ...{ id, unitType, x, y, curHp: 3, maxHp: 3 },
    bodyRadius: 40,
    hitScore: 10,
    killScore: 50,
    ...more,
  });

/** A ball in the lower middle of the field, and what has happened to it. */
function begin(list: MarbleUnitInfo[], more: Partial<MarbleGameInfo> = {}) {
  const told: string[] = [];
  const run = new MarbleRun(
    Object.assign(new MarbleGameInfo(), {
      x: 278,
      y: 600,
      curCnt: 0,
      maxCnt: 5,
      gamePoint: 0,
      atkBufValue: 0,
      list,
      ...more,
    }),
    {
      hit: ({ id, curHp }, points) => told.push(`hit ${id}: ${curHp} left, ${points}`),
      pick: ({ id }) => told.push(`pick ${id}`),
      rest: () => told.push('rest'),
      over: () => told.push('over'),
    },
  );
  return { run, told };
}

const below = (y: number) => new Vector2(278, 600 + y);

test('a shot goes away from the finger, and not before that has left the ball', () => {
  const { run } = begin([]);
  expect(run.shoot(below(45))).toBe(false);
  expect(run.shoot(below(46))).toBe(true);
  expect(run.velocity.y).toBeCloseTo(-17.3);
  expect(run.shoot(below(100))).toBe(false);
  const { run: strong } = begin([]);
  strong.shoot(below(400));
  expect(strong.velocity.y).toBeCloseTo(-20);
});

test('a damage buff counts for the next monster alone, and a slow one takes speed at once', () => {
  const { run, told } = begin([
    unit(1, SPEED, 278, 520, { effect: 50 }),
    unit(2, DAMAGE, 278, 430, { effect: 2 }),
    unit(3, MONSTER, 278, 260, { curHp: 9 }),
  ]);
  run.shoot(below(100));
  run.step();
  expect(run.velocity.y).toBeCloseTo(-9.8);
  play(run, 10);
  expect(told.slice(0, 3)).toEqual(['pick 1', 'pick 2', 'hit 3: 6 left, 10']);
  expect(run.bonus).toBe(0);
  expect(run.units.map(({ id }) => id)).toEqual([3]);
});

test('monsters met in the same step all suffer, the last one first', () => {
  const { run, told } = begin([unit(1, MONSTER, 195, 500), unit(2, MONSTER, 361, 500)]);
  run.shoot(below(100));
  play(run, 1);
  expect(told.slice(0, 2)).toEqual(['hit 2: 2 left, 10', 'hit 1: 2 left, 10']);
});

test('a run ends with its last shot, or when a dead boss has seen the ball come to rest', () => {
  const last = begin([unit(1, MONSTER, 100, 100)], { curCnt: 4 });
  last.run.shoot(new Vector2(278, 500));
  play(last.run, 10);
  expect(last.told.slice(-2)).toEqual(['rest', 'over']);
  const boss = begin([unit(1, BOSS, 278, 400, { curHp: 1 })]);
  boss.run.shoot(below(100));
  play(boss.run, 1);
  expect(boss.told).toEqual(['hit 1: 0 left, 50']);
  play(boss.run, 10);
  expect(boss.told).toContain('over');
  expect(boss.run.shoot(below(100))).toBe(false);
});

test('a ball that rests in a monster is taken out of it, and meets it once more after its report', () => {
  const { run, told } = begin([unit(1, MONSTER, 278, 560)]);
  run.makeRoom();
  expect(run.position).toEqual(new Vector2(278, 646));
  run.shoot(new Vector2(278, 500));
  play(run, 10);
  expect(run.position.x).toBeCloseTo(278);
  expect(told.filter((line) => line === 'rest')).toHaveLength(1);
});

test('the line of aim tells the walls, and the monsters in the way', () => {
  const { run } = begin([unit(1, MONSTER, 278, 300), unit(2, MONSTER, 60, 60), unit(3, DAMAGE, 278, 420)]);
  const line = run.aim(below(100));
  expect(line?.bounces).toHaveLength(2);
  expect(line?.bounces[0].y).toBeCloseTo(380);
  expect(line?.inTheWay.map(({ id }) => id)).toEqual([1]);
  expect(run.aim(below(20))).toBeUndefined();
});

test.each(screenRates)('a run that was recorded ends with the same score at %i frames a second', (rate) => {
  const monsters = [1, 2, 3, 4, 5, 6].map((id) => unit(id, MONSTER, 90 * id - 40, 120 + 70 * (id % 3), { curHp: 2 }));
  const { run } = begin([...monsters, unit(7, DAMAGE, 278, 420, { effect: 1 })], { maxCnt: 3 });
  const fingers: Record<number, Vector2> = {
    10: new Vector2(240, 700),
    800: new Vector2(300, 700),
    1600: new Vector2(100, 700),
  };
  play(run, 40, rate, (step) => fingers[step] && run.shoot(fingers[step]));
  expect([run.points, run.isOver]).toEqual([70, true]);
});
