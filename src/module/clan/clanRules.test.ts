import { expect, test } from 'vitest';
import { set } from '../../engine/set';
import {
  RoleBase,
  UnionApplyMsgInfo,
  UnionGujianLevel,
  UnionHongbaoInfo,
  UnionHongbaoTask,
  UnionInfo,
  UnionSimple,
  UnionUpdateMemberMsgInfo,
} from '../../net/wire/records';
import { viewOf } from './clanBattle/battleRules';
import { bestGrab, sendOrder } from './clanFuli/packetRules';
import { applicantOrder, clampLevel, clanOrder, logBlocks, memberOrder } from './clanRules';
import { conditionOf } from './gujian/gujianRules';

const clan = (curCnt: number, maxCnt: number) =>
  set(new UnionInfo(), { unionBase: set(new UnionSimple(), { curCnt, maxCnt }) });
const member = (lastLogoutTime: number, livenessSum: number) =>
  set(new UnionUpdateMemberMsgInfo(), { lastLogoutTime, livenessSum });

test('clans with room come first, those with most members in front', () => {
  const clans = [clan(30, 30), clan(12, 30), clan(29, 30), clan(12, 40)].sort(clanOrder);
  expect(clans.map(({ unionBase }) => `${unionBase.curCnt}/${unionBase.maxCnt}`)).toEqual([
    '29/30',
    '12/30',
    '12/40',
    '30/30',
  ]);
});

test('members who are there come first, then those who were there last', () => {
  const members = [member(0, 50), member(3600, 90), member(-1, 80), member(120, 10)].sort(memberOrder);
  expect(members.map(({ livenessSum }) => livenessSum)).toEqual([80, 50, 10, 90]);
});

test('applicants who are there come first, the strongest in front', () => {
  const applicant = (isOnline: number, zhandouli: number) =>
    set(new UnionApplyMsgInfo(), { isOnline, roleBase: set(new RoleBase(), { zhandouli }) });
  const applicants = [applicant(0, 9), applicant(1, 3), applicant(1, 7)].sort(applicantOrder);
  expect(applicants.map(({ roleBase }) => roleBase.zhandouli)).toEqual([7, 3, 9]);
});

test.each([
  [0, 1],
  [-3, 1],
  [Number.NaN, 1],
  [200, 150],
  [12.5, 12],
])('a clan that asks for level %s asks for %s', (typed, level) => {
  expect(clampLevel(typed)).toBe(level);
});

test('the log begins a new block wherever the day changes', () => {
  const blocks = logBlocks(['一|a', '一|b', '二|c', '一|d'].map((logMsg) => ({ logMsg })));
  expect(blocks).toEqual([
    { day: '一', html: 'a<br/>b<br/>' },
    { day: '二', html: 'c<br/>' },
    { day: '一', html: 'd<br/>' },
  ]);
});

test.each([
  ['the clan alone', 4, 0, '试炼(4/4)'],
  ['the player alone', 0, 2, '试炼<br/>你还未完成该目标(1/2)'],
  ['both', 5, 1, '试炼(4/5)<br/>你已完成了该目标(1/1)'],
])('an objective for %s tells of each on a line of its own', (_, needCnt, myNeedCnt, text) => {
  const level = set(new UnionGujianLevel(), { lvCond: '试炼', nowCnt: 4, needCnt, myNowCnt: 1, myNeedCnt });
  expect(conditionOf(level).replace(/<\/?span[^>]*>/g, '')).toBe(text);
});

test.each([
  [0, '已获得'],
  [1, '已获得'],
  [2, '未获得资格'],
  [4, '轮空'],
])('before the war a clan that stands at %s hears: %s', (subState, word) => {
  expect(viewOf({ state: 2, subState, members: 12, needed: 10 }).text).toContain(word);
});

test('packets that can be sent come first; of equal shares the earlier one is the best', () => {
  const task = (status: number, order: number) => set(new UnionHongbaoTask(), { status, order });
  const tasks = [task(2, 1), task(0, 2), task(1, 4), task(1, 3)].sort(sendOrder);
  expect(tasks.map(({ order }) => order)).toEqual([3, 4, 2, 1]);

  const grab = (zuanshi: number, ts: number) => set(new UnionHongbaoInfo(), { zuanshi, ts });
  expect(bestGrab([grab(5, 9), grab(8, 7), grab(8, 6)])).toMatchObject({ zuanshi: 8, ts: 6 });
});
