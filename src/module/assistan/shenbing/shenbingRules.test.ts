import { describe, expect, test } from 'vitest';
import type { HeroSimple } from '../../../net/wire/records';
import { candidatesFor, chooseCarrier, payWith, splitStacks } from './shenbingRules';

const [A, B, C] = [8101, 8102, 8103];
type Stacks = [id: number, cnt: number][];
const stacks = (pairs: Stacks) => pairs.map(([id, cnt]) => ({ id, cnt }));

describe('materials', () => {
  test.each<[Stacks, number, Stacks | undefined]>([
    [
      [
        [A, 50],
        [A, 50],
      ],
      60,
      [[A, 60]],
    ],
    [
      [
        [A, 50],
        [B, 20],
      ],
      60,
      [
        [A, 50],
        [B, 10],
      ],
    ],
    // What is too much takes all of the last one, and the rest from the one before.
    [
      [
        [A, 50],
        [B, 5],
        [A, 50],
      ],
      60,
      [[A, 60]],
    ],
    [
      [
        [A, 10],
        [B, 50],
        [C, 50],
        [B, 5],
      ],
      65,
      [
        [A, 10],
        [B, 55],
      ],
    ],
    [
      [
        [A, 30],
        [B, 30],
      ],
      60,
      [
        [A, 30],
        [B, 30],
      ],
    ],
    [[[A, 50]], 60, undefined],
    [[], 60, undefined],
    [[], 0, []],
    [[[A, 50]], 0, []],
  ])('of %j for a need of %i, %j is sent', (chosen, need, paid) => {
    expect(payWith(stacks(chosen), need)).toEqual(paid && stacks(paid));
  });

  test('they are offered in stacks of fifty', () => {
    const offer = splitStacks(
      stacks([
        [A, 120],
        [B, 50],
        [C, 7],
      ]),
    );
    expect(offer).toEqual(
      stacks([
        [A, 50],
        [A, 50],
        [A, 20],
        [B, 50],
        [C, 7],
      ]),
    );
  });
});

describe('carriers', () => {
  const hero = (name: string, star: number, shenBingGroupID: number) => ({ name, star, shenBingGroupID }) as HeroSimple;

  test('those who carry the skill come first, then who would give up another; the weak are left out', () => {
    const roster = [hero('free', 9, 0), hero('other', 5, 2), hero('weak', 4, 1), hero('own', 6, 1), hero('late', 7, 3)];
    expect(candidatesFor(1, roster).map(({ name }) => name)).toEqual(['own', 'late', 'other', 'free']);
  });

  test('a tap chooses, frees, and takes the place of the only one; a third of two changes nothing', () => {
    const tapAll = (most: number, taps: string) =>
      [...taps].reduce<readonly string[]>((chosen, hero) => chooseCarrier(chosen, hero, most), []);
    expect([tapAll(1, 'ab'), tapAll(1, 'aa'), tapAll(2, 'abc'), tapAll(2, 'aba')]).toEqual([
      ['b'],
      [],
      ['a', 'b'],
      ['b'],
    ]);
  });
});
