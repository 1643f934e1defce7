import { expect, test } from 'vitest';
import { ShenmoLevels } from './ShenmoLevels';
import { ENEMY, OWN, TowerDuel } from './TowerDuel';

/** Goes to one floor after the other, and tells what came of each. */
function play(duel: TowerDuel, ...floors: [side: number, slot: number][]) {
  return floors.map(([side, slot]) => {
    const move = duel.drop(side, slot);
    return move && `${duel.fight(side, move.floor)} ${duel.power}${move.sinks ? ', one floor down' : ''}`;
  });
}
const level = (number: number) => new TowerDuel(ShenmoLevels.dataList[number]);

test('the first level is won from the weakest up, and lost with the strongest', () => {
  // The beaten floor goes when he leaves it, and the strong enemy comes down to its place.
  expect(play(level(1), [ENEMY, 0], [OWN, 1], [ENEMY, 0])).toEqual(['stronger 11', 'stronger 16', 'won 30']);
  expect(play(level(1), [ENEMY, 1])).toEqual(['lost 6']);
});

test('an equal is too strong; what has been taken brings nothing more', () => {
  const even = new TowerDuel([
    {
      side: 1,
      nowGridList: [
        { gidID: 1, body: 0, zhandouli: 5 },
        { gidID: 2, body: 1, zhandouli: 1 },
      ],
    },
    { side: 2, nowGridList: [{ gidID: 1, body: 0, zhandouli: 6 }] },
  ]);
  expect(play(even, [OWN, 1], [OWN, 0], [OWN, 1], [ENEMY, 0])).toEqual([
    'stronger 6',
    'nothing 6',
    'nothing 6',
    'lost 6',
  ]);
});

test('whoever goes up from a beaten floor comes down with the one he goes to', () => {
  const duel = level(1);
  play(duel, [ENEMY, 0]);
  expect(duel.drop(ENEMY, 0)).toBeUndefined();
  expect(duel.drop(ENEMY, 2)).toBeUndefined();
  expect(duel.drop(ENEMY, 1)).toMatchObject({ sinks: true, floor: { zhandouli: 14 }, left: { zhandouli: 5 } });
  expect(duel.enemies).toHaveLength(1);
});

test('every level can be won', () => {
  /** Always takes the weakest that he can beat, pickups first. */
  const solve = (duel: TowerDuel, pickups: number) => {
    for (let slot = 0; slot <= pickups; slot++) play(duel, [OWN, slot]);
    for (;;) {
      const alive = duel.enemies.filter((floor) => !duel.isEmpty(floor));
      const weakest = alive.reduce((one, other) => (other.zhandouli < one.zhandouli ? other : one));
      const [outcome] = play(duel, [ENEMY, duel.enemies.indexOf(weakest)]);
      if (!outcome?.startsWith('stronger')) return outcome?.split(' ')[0];
    }
  };
  const outcomes = Object.values(ShenmoLevels.dataList).map((towers) =>
    solve(new TowerDuel(towers), towers[0].nowGridList.length - 1),
  );
  expect(outcomes).toEqual(Array(10).fill('won'));
});
