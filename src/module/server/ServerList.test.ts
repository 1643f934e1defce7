import { beforeEach, expect, test, vi } from 'vitest';
import { Global } from '../../core/Global';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { loader } from '../../engine/loader';
import { PlatformManager } from '../channel/PlatformManager';
import { ServerList } from './ServerList';
import { ServerSelectPanel } from './ServerSelectPanel';

PlatformManager.init();

/** What the service answers to each list; an answer may be late. */
let answers: { all: unknown; last: unknown };
const asked: URL[] = [];

loader.read = async (address) => {
  const url = new URL(address, 'http://x');
  asked.push(url);
  const answer = await answers[url.searchParams.get('lst') as 'all' | 'last'];
  if (answer === undefined) throw new Error('no answer');
  return new TextEncoder().encode(typeof answer === 'string' ? answer : JSON.stringify(answer)).buffer;
};

/** Lets everything come in that is on its way. */
async function settle() {
  for (let step = 0; step < 5; step++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick();
  }
}

async function query() {
  const ready = vi.fn();
  ServerList.query(ready);
  await settle();
  return ready.mock.calls.flat();
}

const servers = (count: number) => Array.from({ length: count }, (_, index) => ({ id: index + 1, sid: index + 1 }));
const ids = (list: readonly ServerList[] = []) => list.map(({ id }) => id);
const countdown = (from: number, to: number) => Array.from({ length: from - to + 1 }, (_, index) => from - index);

beforeEach(() => {
  asked.length = 0;
  Global.ACCOUNT = 'ann & bob';
  ServerList.curServerData = undefined;
  Global.TARGET_SERVER_ID = 0;
});

test('45 servers make three pages, the last of the list first, and all of them can be reached', async () => {
  answers = { all: servers(45), last: [] };
  expect(await query()).toEqual([true]);
  const pages = [countdown(45, 41), countdown(40, 21), countdown(20, 1)];
  expect([...ServerList.index2datas.values()].map(ids)).toEqual(pages);
  const { tab, list } = showBlank(ServerSelectPanel).ui;
  tab.selectedIndex = 1;
  expect(ids(list.array as ServerList[])).toEqual(pages.flat());
  expect(ServerList.curServerData).toBeUndefined();
});

test.each([
  ['三界一区$明日十点开启', '三界一区', '明日十点开启'],
  ['三界一区', '三界一区', ''],
  [undefined, '', ''],
])('the name %s', (name, serverName, openSeverTip) => {
  expect(new ServerList({ name })).toMatchObject({ serverName, openSeverTip });
});

test('a server can be chosen; the settings of the screen stay those of the latest one', async () => {
  const last = { id: 3, sid: 3, name: '甲', server: 'ws://a', tips: 'x', privatePolicy: '2', directEnter: null };
  answers = { all: [{ id: 9, sid: '109', name: '乙$', server: 'ws://b', tips: 'y', cadpa: 0 }], last: [last] };
  await query();
  expect({ ...Global }).toMatchObject({
    IP: 'ws://a',
    GLOBAL_SERVER_ID: 3,
    GLOBAL_PRIVATE_POLICY: 2,
    GLOBAL_DIRECT_ENTER: 0,
  });
  ServerList.setCurData(ServerList.all[0]);
  expect({ ...Global }).toMatchObject({ IP: 'ws://b', GLOBAL_SERVER_ID: 109, GLOBAL_SERVER_INDEX: 9 });
  expect({ ...Global }).toMatchObject({ GLOBAL_SERVER_NAME: '乙', GLOBAL_SERVER_TIPS: 'x', GLOBAL_AGE_NOTICE: 1 });

  await query();
  expect(Global.GLOBAL_SERVER_ID).toBe(109);
  Global.ACCOUNT = 'another';
  await query();
  expect(Global.GLOBAL_SERVER_ID).toBe(3);
});

test('a new account finds the settings of the server that it chooses', async () => {
  Global.ACCOUNT = 'new';
  answers = { all: [{ id: 9, sid: 9, privatePolicy: 3, tips: 'y' }], last: [] };
  await query();
  ServerList.setCurData(ServerList.all[0]);
  expect({ ...Global }).toMatchObject({ GLOBAL_PRIVATE_POLICY: 3, GLOBAL_SERVER_TIPS: 'y' });
});

test.each([
  ['no answer', undefined],
  ['no JSON', '<html>502 Bad Gateway</html>'],
  ['no list', { error: 'closed' }],
])('a list that is %s changes nothing, and that is told', async (_, broken) => {
  answers = { all: servers(2), last: servers(1) };
  await query();
  for (const lists of [
    { all: broken, last: [] },
    { all: [], last: broken },
  ]) {
    answers = lists;
    expect(await query()).toEqual([false]);
    expect([ServerList.all.length, ServerList.last.length]).toEqual([2, 1]);
  }
});

test('a server whose entry says nonsense hides no other one', async () => {
  const nonsense = { toString: 1 };
  answers = { all: [{ id: nonsense, sid: 7, name: nonsense, server: nonsense }, ...servers(2)], last: servers(1) };
  expect(await query()).toEqual([true]);
  expect(ServerList.all.map(({ sid, serverName }) => [sid, serverName])).toEqual([
    [7, ''],
    [1, ''],
    [2, ''],
  ]);
});

test('answers to an earlier question are not mixed with those to the next', async () => {
  const late = new Promise((resolve) => setTimeout(() => resolve(servers(1)), 20));
  answers = { all: servers(7), last: late };
  const first = vi.fn();
  ServerList.query(first);
  answers = { all: servers(3), last: servers(2) };
  expect(await query()).toEqual([true]);
  await late;
  await settle();
  expect(first).not.toHaveBeenCalled();
  expect([ServerList.all.length, ServerList.last.length]).toEqual([3, 2]);
});

test.each([0, 12])('the recent servers are asked for, with the wanted one %i', async (wanted) => {
  Global.TARGET_SERVER_ID = wanted;
  answers = { all: [], last: [] };
  await query();
  const keys = ['lst', 'ac', 'plt', 'v', 'platform', 'appid', 'envVersion'];
  expect(asked.map((url) => [...url.searchParams.keys()])).toEqual([keys, wanted ? [...keys, 'sid'] : keys]);
  expect(asked[1].search).toContain('?lst=last&ac=ann%20%26%20bob&');
});
