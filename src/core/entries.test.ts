import { expect, test } from 'vitest';
import { DailyTask, GcldDispatchInfo, HeroSimple, PataRewardInfo, RoleBase } from '../net/wire/records';
import { keyOf } from './entries';

const hero = (heroUuid: string, lv: number) => Object.assign(new HeroSimple(), { id: 7, heroUuid, lv });
const player = (uuid: string, zhandouli: number) =>
  Object.assign(new GcldDispatchInfo(), { roleBase: Object.assign(new RoleBase(), { uuid, zhandouli }) });

test.each([
  ['heroes', hero('a', 1), hero('a', 2), hero('b', 1)],
  ['what a player has to offer', player('li', 5), player('li', 6), player('wu', 5)],
  ['floors', new PataRewardInfo(10, 1), new PataRewardInfo(10, 2), new PataRewardInfo(20, 1)],
  ['chests', new DailyTask(1, 20, 0), new DailyTask(1, 20, 1), new DailyTask(2, 20, 0)],
  ['marked heroes', { hero: hero('a', 1), isNew: true }, { hero: hero('a', 1) }, { hero: hero('b', 1), isNew: true }],
  ['pairs', [hero('a', 1), null], [hero('a', 2), null], [hero('b', 1), null]],
  ['goals', { key: 1, items: [], state: 1 }, { key: 1, items: [], state: 2 }, { key: 2, items: [], state: 1 }],
  ['tiers of a pass', { value: 10, free: [] }, { value: 10, free: [1] }, { value: 20, free: [] }],
  ['names', 'a', 'a', 'b'],
])('%s are told apart, whatever has changed about them', (_, entry, same, other) => {
  expect(keyOf(same)).toBe(keyOf(entry));
  expect(keyOf(other)).not.toBe(keyOf(entry));
});
