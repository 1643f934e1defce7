import { expect, test } from 'vitest';
import { CombatFinishTeam, HeroCombatStat, PetCombatStat } from '../../../net/wire/records';
import { expAt, fightersOf, serverTag, shownTeam, standOut, totalsOf } from './endRules';

const fighter = (hurt: number, beHurt = 0, hp = 0, side = 1) =>
  Object.assign(new HeroCombatStat(), { side, hurt, beHurt, hp });

test('of a small team the one with most damage stands out, of equals the last', () => {
  const team = [fighter(5), fighter(9), fighter(9)];
  expect(standOut(team, true, () => 0.95)).toEqual({ hero: team[2], kind: 1 });
  expect(standOut([], true)).toBeUndefined();
});

test.each([
  [0.49, 1, 0],
  [0.5, 2, 1],
  [0.7, 3, 2],
  [0.9, 4, 3],
])('of a full team chance %s praises deed %i', (chance, kind, index) => {
  const team = [fighter(9, 1, 1), fighter(1, 9, 1), fighter(1, 1, 9), fighter(0)];
  expect(standOut(team, true, () => chance)).toEqual({ hero: team[index], kind });
  expect(standOut(team, false, () => chance)?.hero).toBe(team[0]);
});

test('the first team that has won is shown, or the first of all', () => {
  const teams = [0, 0, 1, 1].map((isWin) => Object.assign(new CombatFinishTeam(), { isWin }));
  expect(shownTeam(teams)).toBe(teams[2]);
  expect(shownTeam(teams.slice(0, 2))).toBe(teams[0]);
});

test('the bar of experience runs over its end into the next level', () => {
  const [from, to] = [
    { lv: 10, exp: 800, full: 1000 },
    { lv: 11, exp: 300, full: 1200 },
  ];
  const run = Array.from({ length: 120 }, (_, step) => expAt(step, from, to));
  expect(run[0]).toEqual({ lv: 10, text: '800/1000', share: 0.8, isDone: false });
  const turn = run.findIndex(({ lv }) => lv === 11);
  expect([run[turn - 1].share, run[turn].share]).toEqual([1, 0]);
  expect(run.at(-1)).toEqual({ lv: 11, text: '300/1200', share: 0.25, isDone: true });
  expect(run.filter(({ isDone }) => !isDone)).toHaveLength(81);
});

test.each([
  ['with a new level', 10, 11],
  ['without one', 11, 11],
])('at the highest level the bar ends full, %s', (_, before, lv) => {
  const end = expAt(200, { lv: before, exp: 800, full: 1000 }, { lv, exp: 900, full: 0 });
  expect(end).toEqual({ lv, text: '已满级', share: 1, isDone: true });
});

test('who has won nothing sees a bar that rests', () => {
  const level = { lv: 3, exp: 40, full: 100 };
  expect(expAt(0, level, level)).toEqual({ lv: 3, text: '40/100', share: 0.4, isDone: true });
});

test('the statistics count heroes, pets and helpers of one side', () => {
  const team = Object.assign(new CombatFinishTeam(), {
    objList: [fighter(5, 1), fighter(7, 0, 0, 2), fighter(3, 0, 0, 3)],
    petList: [new PetCombatStat(1, 10, 0, 2)],
    backupList: [fighter(20)],
  });
  const own = fightersOf(team, 1);
  expect(own.map(({ hero, isBackUp, hurt }) => [hero !== undefined, isBackUp, hurt])).toEqual([
    [true, undefined, 5],
    [false, undefined, 10],
    [true, true, 20],
  ]);
  expect(totalsOf(own)).toEqual([35, 1, 2]);
  expect(fightersOf(team, 2)).toHaveLength(1);
});

test.each([
  [7, '[S7]'],
  [1234, '[S1234]'],
  [31234, '[S1234]'],
])('server %i is called %s', (svrIndex, tag) => {
  expect(serverTag(svrIndex)).toBe(tag);
});
