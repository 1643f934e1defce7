import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { MsgSender } from '../src/net/MsgSender';
import { messageNames, messageOf } from './game/catalogue';
import { startSandbox } from './server';
import { answer, closed, enter, exchange, heard } from './testClient';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

const get = (path: string) => fetch(sandbox.url + path);

test('a client logs in, plays, and finds the same world after a lost connection', async () => {
  await enter(sandbox.socket, '3-test', 'GC_ENTER_SCENE');
  expect(heard[0].name).toBe('GC_ZZ_HUMAN_INFO');
  const [bag] = await answer('GC_ITEM_LIST');
  const gifts = bag.find(({ name }) => name === '新春贺礼')!;

  const answers = await exchange(() => MsgSender.CG_ITEM_USE(gifts.id, 1), 'GC_ITEM_GET_LIST');
  expect(answers.slice(0, 2)).toEqual(['GC_ITEM_CHANGE', 'GC_ITEM_USE']);

  await sandbox.command('cut');
  await closed();
  await enter(sandbox.socket, '3-test', 'GC_RECONNECT');
  expect(heard.map(({ name }) => name)).not.toContain('GC_ZZ_HUMAN_INFO');
  MsgSender.CG_ITEM_USE(gifts.id, 1);
  const [, count] = await answer('GC_ITEM_CHANGE');
  expect(count).toBe(gifts.cnt - 2);
});

test('a reward that was claimed stays claimed', async () => {
  await enter(sandbox.socket, '3-claim', 'GC_ENTER_SCENE');
  const open = () => MsgSender.CG_PANEL_OPEN(2313, '102313');
  await exchange(open, 'GC_ABS_QUNXING_QUERY');
  const answers = await exchange(() => MsgSender.CG_ABS_QUNXING_GET(102313, 2), 'GC_ITEM_GET_LIST');
  expect(answers.slice(-2)).toEqual(['GC_ABS_QUNXING_QUERY', 'GC_ITEM_GET_LIST']);

  await enter(sandbox.socket, '3-claim', 'GC_RECONNECT');
  await exchange(open, 'GC_ABS_QUNXING_QUERY');
  const [{ absID, panelID, task }] = await answer('GC_ABS_QUNXING_QUERY');
  expect([absID, panelID, task[1].state]).toEqual([102313, 2313, 2]);
});

test('every request and every panel can be asked for', { timeout: 120_000 }, async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const problems = [vi.spyOn(console, 'error'), vi.spyOn(console, 'warn')];
  await enter(sandbox.socket, '3-all', 'GC_ENTER_SCENE');
  const senders = MsgSender as unknown as Record<string, (...values: unknown[]) => void>;
  for (const name of messageNames('CG_')) {
    if (name === 'CG_ASK_LOGIN' || name === 'CG_HEART_BEAT') continue;
    const { fields } = messageOf(name)!;
    senders[name](...fields.map(({ type, form }) => (form === 'list' ? [1] : type === 'string' ? 'hero000001' : 1)));
  }
  for (let panelID = 1001; panelID < 3007; panelID++) MsgSender.CG_PANEL_OPEN(panelID, '');
  const answers = await exchange(() => MsgSender.CG_HEART_BEAT(), 'GC_HEART_BEAT');
  expect(problems.flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(new Set(answers).size).toBeGreaterThan(700);
  vi.restoreAllMocks();
});

test('the command "push" sends any message', async () => {
  await enter(sandbox.socket, '3-push', 'GC_ENTER_SCENE');
  await exchange(() => MsgSender.CG_CHAT(1, '/push VIP_CHANGE'), 'GC_VIP_CHANGE');
  await exchange(() => MsgSender.CG_CHAT(1, '/push MAIL_DEL {"uuid":"m1"}'), 'GC_MAIL_DEL');
  expect(await answer('GC_MAIL_DEL')).toEqual(['m1']);
  expect(await sandbox.command('push MAIL_DEL {"id":1}')).toContain('has no field id');
});

test('commands bring about troubles', async () => {
  await enter(sandbox.socket, '3-troubles', 'GC_ENTER_SCENE');
  await sandbox.command('refuse');
  expect(await exchange(() => MsgSender.CG_PANEL_OPEN(1071, ''), 'GC_BROADCAST')).toEqual(['GC_BROADCAST']);
  await sandbox.command('split');
  await exchange(() => MsgSender.CG_PANEL_OPEN(1071, ''), 'GC_PET_LIST');
  await sandbox.command('delay 60');
  const start = Date.now();
  await exchange(() => MsgSender.CG_HEART_BEAT(), 'GC_HEART_BEAT');
  expect(Date.now() - start).toBeGreaterThan(50);

  const askInVain = () => {
    MsgSender.CG_CHAT(1, '/drop');
    MsgSender.CG_PANEL_OPEN(1071, '');
    MsgSender.CG_CHAT(1, '/drop');
    MsgSender.CG_HEART_BEAT();
  };
  expect(await exchange(askInVain, 'GC_HEART_BEAT')).toEqual(['GC_BROADCAST', 'GC_CHAT_OK', 'GC_HEART_BEAT']);

  await exchange(() => sandbox.command('kick 8'), 'GC_DISCONNECT');
  await closed();
  await enter(sandbox.socket, '3-troubles', 'GC_ENTER_SCENE');
  const { fields: before } = heard[0];
  await sandbox.command('version');
  await closed();
  await enter(sandbox.socket, '3-troubles', 'GC_ENTER_SCENE');
  expect(heard[0].name).toBe('GC_ZZ_HUMAN_INFO');
  expect(heard[0].fields[11]).toBe((before[11] as number) + 1);
});

// The first request of all draws a whole atlas.
test('files have exact names', { timeout: 60_000 }, async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const { frames, meta } = await (await get('ui/com/common.atlas')).json();
  expect(Object.keys(frames)).toContain('cm_loading_quan1.png');
  const found = [`ui/com/${meta.image}`, 'res/image/com/item/a%20b.png', 'res/map/data/1.json', 'res/image/en/en.json'];
  for (const path of found) expect([path, (await get(path)).status]).toEqual([path, 200]);
  const lost = ['ui/com/Common.atlas', 'ui/panel/nothing.scene', 'res/image/en/tw.json', 'ui/%2e%2e%2fserver.scene'];
  for (const path of lost) expect([path, (await get(path)).status]).toEqual([path, 404]);
  vi.restoreAllMocks();
});

test('the service pages offer servers of every kind', async () => {
  const list = async (query: string) => (await get(`game/getServerList.php?lst=${query}`)).json();
  const all = await list('all');
  expect(all).toHaveLength(45);
  expect(new Set(all.map(({ status }: { status: number }) => status))).toEqual(new Set([0, 1, 2, 3, 4]));
  expect((await list('last&sid=6'))[0]).toMatchObject({ sid: 6, directEnter: 1, server: sandbox.socket });
});

test('a fight comes with its looks, and the next team when the one before has finished', async () => {
  await enter(sandbox.socket, '3-fight', 'GC_ENTER_SCENE');
  await sandbox.command('teams 2');
  const start = () => MsgSender.CG_COMBAT_START(7, '1,hero000002,300,900|@', '');
  const played = (await exchange(start, 'GC_COMBAT_FINISH')).filter((name) => name.startsWith('GC_COMBAT_'));
  expect(played).toEqual(['GC_COMBAT_FRAME', 'GC_COMBAT_START', 'GC_COMBAT_FINISH']);
  const [, units] = await answer('GC_COMBAT_START');
  expect(units[0]).toMatchObject({ name: '杨戬', x: 300, y: 900 });

  const ask = () => {
    MsgSender.CG_COMBAT_SKILL_QUERY([9101], 1, 1);
    MsgSender.CG_COMBAT_BUFF_QUERY([9201], 1, 0);
    MsgSender.CG_COMBAT_BUFF_QUERY([9202], 0, 1);
    MsgSender.CG_HEART_BEAT();
  };
  expect(await exchange(ask, 'GC_HEART_BEAT')).toEqual([
    'GC_COMBAT_SKILL_QUERY',
    'GC_COMBAT_BUFF_QUERY',
    'GC_HEART_BEAT',
  ]);
  const finish = () => MsgSender.CG_COMBAT_CLIENT_FINISH(1);
  expect(await exchange(finish, 'GC_COMBAT_START')).toEqual(['GC_COMBAT_FRAME', 'GC_COMBAT_START']);
});
