import { expect, test } from 'vitest';
import { FriendData, RoleBase } from '../../../net/wire/records';
import { daysAway, deleteOrder, friendOrder, hasHeart, joinIds } from './friendRules';

const HOUR = 3600;
const DAY = 24 * HOUR;

const friend = (uuid: string, fields: Partial<FriendData>, zhandouli = 0) =>
  Object.assign(new FriendData(), { roleBase: Object.assign(new RoleBase(), { uuid, zhandouli }) }, fields);

test('those who were there last are listed first, and are parted with last', () => {
  const friends = [
    friend('2 days', { logoutSecond: 2 * DAY }),
    friend('weak', { online: 1 }, 5),
    friend('3 hours', { logoutSecond: 3 * HOUR }, 99),
    friend('strong', { online: 1 }, 50),
  ];
  const uuids = (order: typeof friendOrder) => [...friends].sort(order).map(({ roleBase }) => roleBase.uuid);
  expect(uuids(friendOrder)).toEqual(['strong', 'weak', '3 hours', '2 days']);
  expect(uuids(deleteOrder)).toEqual(['2 days', '3 hours', 'strong', 'weak']);
});

test('only whole days away count, and none for whoever is there', () => {
  const seconds = [7 * DAY - HOUR, 7 * DAY];
  expect(seconds.map((logoutSecond) => daysAway(friend('a', { logoutSecond })))).toEqual([6, 7]);
  expect(daysAway(friend('a', { online: 1, logoutSecond: 9 * DAY }))).toBe(0);
});

test.each([
  ['nobody', [], 0, false],
  ['one to send', [{ sendHeartState: 1, getHeartState: 2 }], 20, true],
  ['one that waits', [{ sendHeartState: 2, getHeartState: 1 }], 19, true],
  ['one that waits for tomorrow', [{ sendHeartState: 2, getHeartState: 1 }], 20, false],
])('a heart calls the player: %s', (_, states, received, isCalling) => {
  const friends = states.map((state, index) => friend(String(index), state));
  expect(hasHeart(friends, received, 20)).toBe(isCalling);
});

test('any number of ids goes out in texts that fit into messages', () => {
  const uuids = Array.from({ length: 100 }, (_, index) => `6f1c0d8e-5b1f-4f0e-9d3c-${String(index).padStart(12, '0')}`);
  const texts = joinIds(uuids);
  expect(texts.join('|')).toBe(uuids.join('|'));
  expect(Math.max(...texts.map(({ length }) => length))).toBeLessThan(1018);
  expect(joinIds(['a'])).toEqual(['a']);
  expect(joinIds([])).toEqual([]);
});
