import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { skillConfig } from '../../../sandbox/game/world/fightLooks';
import type { CombatFrame } from '../../net/wire/records';
import { CombatOps } from './CombatOps';

const { sent } = fakeServer();
const { OP_HIT, OP_FIRE, OP_BOMB, OP_MOVE, OP_BUFFADD, OP_BUFFHIT, OP_HITFLY, OP_EFFECT } = CombatOps;

const frame = (op: number, ts: number, ...args: number[]): CombatFrame => ({ op, ts, id: 1, args });
const know = (skillID: number, more: object) =>
  CombatOps.GC_COMBAT_SKILL_QUERY([{ ...skillConfig(0), skillID, hitAhead: 0, ...more }]);

beforeEach(() => {
  CombatOps.skillDict.clear();
  CombatOps.buffDict.clear();
  sent.length = 0;
});

test('the server is asked for what is not known, in parts, and last for buffs', () => {
  const casts = Array.from({ length: 250 }, (_, index) => frame(OP_FIRE, 0, index + 1));
  const others = [frame(OP_HITFLY, 0, 900), frame(OP_BUFFHIT, 0, 7), frame(OP_FIRE, 0, 1), frame(OP_FIRE, 0, 0)];
  expect(CombatOps.lookup([...casts, ...others])).toBe(false);
  const asked = sent.map(({ name, fields }) => [name, ...Object.values(fields as Record<string, unknown>)]);
  expect(asked.map(([name, ids, ...flags]) => [name, (ids as number[]).length, ...flags])).toEqual([
    ['CG_COMBAT_SKILL_QUERY', 100, 1, 0],
    ['CG_COMBAT_SKILL_QUERY', 100, 0, 0],
    ['CG_COMBAT_SKILL_QUERY', 50, 0, 1],
    ['CG_COMBAT_BUFF_QUERY', 0, 1, 1],
  ]);

  sent.length = 0;
  know(5, {});
  expect(CombatOps.lookup([frame(OP_FIRE, 0, 5), frame(OP_MOVE, 0, 300, 300)])).toBe(true);
  expect(sent).toEqual([]);
  CombatOps.lookup([frame(OP_BUFFADD, 0, 9, -1)]);
  expect(sent.map(({ name }) => name)).toEqual(['CG_COMBAT_BUFF_QUERY']);
});

test.each<[string, CombatFrame[], [op: number, ts: number][]]>([
  [
    'an effect begins before its hit',
    [frame(OP_MOVE, 800), frame(OP_MOVE, 900), frame(OP_HIT, 1000, 1)],
    [
      [OP_MOVE, 800],
      [OP_EFFECT, 800],
      [OP_MOVE, 900],
      [OP_HIT, 1000],
    ],
  ],
  [
    'a bomb falls earlier',
    [frame(OP_MOVE, 600), frame(OP_MOVE, 900), frame(OP_BOMB, 1000, 2)],
    [
      [OP_MOVE, 600],
      [OP_BOMB, 700],
      [OP_MOVE, 900],
    ],
  ],
  [
    'what would begin before the fight comes first, and takes nothing with it',
    [frame(OP_MOVE, 0), frame(OP_HIT, 100, 1), frame(OP_HIT, 120, 1), frame(OP_HIT, 700, 1)],
    [
      [OP_EFFECT, -100],
      [OP_EFFECT, -80],
      [OP_MOVE, 0],
      [OP_HIT, 100],
      [OP_HIT, 120],
      [OP_EFFECT, 500],
      [OP_HIT, 700],
    ],
  ],
  [
    'different leads keep the order of time',
    [frame(OP_MOVE, 0), frame(OP_MOVE, 750), frame(OP_HIT, 900, 1), frame(OP_BOMB, 950, 2)],
    [
      [OP_MOVE, 0],
      [OP_BOMB, 650],
      [OP_EFFECT, 700],
      [OP_MOVE, 750],
      [OP_HIT, 900],
    ],
  ],
])('%s', (_, frames, expected) => {
  know(1, { hitAhead: 200 });
  know(2, { bombAhead: 300 });
  CombatOps.preprocess(frames);
  expect(frames.map(({ op, ts }) => [op, ts])).toEqual(expected);
});

test('a hit of an unknown skill stays as it is', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const frames = [frame(OP_HIT, 100, 77), frame(OP_BOMB, 200, 77)];
  CombatOps.preprocess(frames);
  expect(frames).toHaveLength(2);
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});
