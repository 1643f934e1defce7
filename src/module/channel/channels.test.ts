import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { hosts } from '../../../sandbox/pages/hosts';
import { clipboard, copy } from '../../core/clipboard';
import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { panels, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { FloatTip } from '../../core/ui/FloatTip';
import '../../core/ui/testing';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { host } from '../../engine/host';
import { loader } from '../../engine/loader';
import { BuyItem, RoleBase, YunyingIconInfo } from '../../net/wire/records';
import { ReconnectPanel } from '../../session/ReconnectPanel';
import { YunyingManager } from '../mainUI/Yunying/YunyingManager';
import { PlatformData } from './PlatformData';
import { PlatformManager } from './PlatformManager';
import './PlatformMeituan';

const buy = Object.assign(new BuyItem(), { buyID: 7, cost: 6, name: '月卡', desc: '三十日' });
const { login, server_select, create_role, enter_game, lv_up, change_name, share_game, exit_game } = ReportEvent;
/** A first day in the game; the main screen reports the entry once more. */
const day = [server_select, login, share_game, enter_game, create_role, enter_game, lv_up, change_name, exit_game];

/** What the host has heard. */
let told: { name: string; values: unknown[] }[] = [];
let tips: string[] = [];
const names = () => told.splice(0).map(({ name }) => name);
const bodyOf = (value: unknown) => (typeof value === 'string' && value.startsWith('{') ? JSON.parse(value) : value);

function start(channel: string) {
  Global.GLOBAL_PF = channel;
  Object.assign(
    host.global,
    hosts[channel]?.((name, ...values) => told.push({ name, values }), host.global),
  );
  PlatformManager.init();
  return PlatformData.cur;
}

beforeEach(() => {
  told = [];
  tips = [];
  vi.spyOn(FloatTip, 'add').mockImplementation((text = '') => void tips.push(text));
  Object.assign(Global, { ACCOUNT: 'li', GLOBAL_SERVER_ID: 3, GLOBAL_SERVER_NAME: '甲', GLOBAL_REGION: 'CN' });
  Object.assign(Global, {
    GLOBAL_ENTRY_DOMAIN: 'https://entry.example/',
    GLOBAL_HUAWEI_GOODS: 'hw',
    GAME_PLATFORM: 'h5',
  });
  Object.assign(RoleData, { vipLv: 2, data: Object.assign(new RoleBase(), { name: '云中君', lv: 9 }) });
});

afterEach(() => {
  for (const hosted of Object.values(hosts)) {
    for (const name of Object.keys(hosted(() => {}, {}))) delete host.global[name];
  }
  Object.assign(SoundManager, { proxyPlayMusic: undefined, proxyPlaySound: undefined });
  Object.assign(Global, { GLOBAL_PF: '', GLOBAL_LANG: 'cn', ownerOpenID: '', ACCOUNT: '', GLOBAL_SDK_LOGIN: 0 });
  clipboard.copy = undefined;
  // What the adapters still had to say.
  for (let second = 0; second < 5; second++) frame.tick(1000);
  vi.restoreAllMocks();
});

const publisher = 'serverSelect enterGame roleCreate roleLevelUp changeName';
const android = 'onEnterGame onCreateRole onLevelUp';

/** By channel: what its host hears of a day, where an order goes and what the pack is called there. */
const channels: [channel: string, adapter: string, reports: string, order: string, goods?: unknown][] = [
  ['', 'PlatformData', '', ''],
  ['WX', 'PlatformData', '', ''],
  ['constructor', 'PlatformData', '', ''],
  ['wx', 'PlatformWx', '', ''],
  ['wx_bwk', 'PlatformWxBwk', publisher, 'bwkPay', '7'],
  ['meituan_bwk', 'PlatformWxBwk', publisher, 'bwkPay', '7'],
  ['douyin_bwk', 'PlatformDouyinBwk', publisher, 'bwkPay'],
  ['ali_bwk', 'PlatformAliBwk', publisher, 'bwkPay'],
  ['oppo_bwk', 'PlatformQgBwk', publisher, 'bwkPay'],
  ['vivo_bwk', 'PlatformQgBwk', publisher, 'bwkPay'],
  ['xiaomi_bwk', 'PlatformQgBwk', publisher, 'bwkPay'],
  ['honor_bwk', 'PlatformHonorBwk', publisher, 'bwkPay'],
  ['huawei_bwk_qg', 'PlatformHuaweiQgBwk', publisher, 'pay', 'hw0006'],
  ['h5', 'PlatformH5', publisher, ''],
  ['android_bwk', 'PlatformAndroidBwk', android, 'pay', 'pack6'],
  ['tap_bwk', 'PlatformAndroidBwk', android, 'pay', 'pack6'],
  ['haiwai_bwk', 'PlatformAndroidBwk', android, 'pay', 'pack6'],
  ['ios_bwk', 'PlatformIosBwk', 'serverSelect login createRole levelUp changeName', 'pay', 'pack6'],
];

test.each(channels)('%s runs on %s: it reports, and sells', (channel, adapter, reports, order, goods) => {
  const platform = start(channel);
  expect(platform.constructor.name).toBe(adapter);
  names();

  for (const event of day) platform.report(event);
  const heard = told.splice(0).map(({ name, values }) => {
    const { action = name } = bodyOf(values[0]) as { action?: string };
    return action;
  });
  expect(heard.join(' ')).toBe(reports);

  // The player cancels, which the host keeps to itself, and tries again later.
  platform.pay(buy);
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 5);
  platform.pay(buy);
  const orders = told.splice(0).map(({ name, values }) => ({ name, ...(bodyOf(values[0]) as object) }));
  expect(orders.map(({ name }) => name)).toEqual(order ? [order, order] : []);
  expect(tips).toEqual(order ? [] : Array(2).fill('请使用gm指令充值 buy 7'));
  if (!order) return;
  const [first, second] = orders as Record<string, unknown>[];
  const numberOf = (made: Record<string, unknown>) => String(made.game_order_no ?? made.orderId);
  expect(numberOf(first)).toMatch(/^3-li\.\d+\.7\.CN\.1$/);
  expect(numberOf(second)).not.toBe(numberOf(first));
  expect(first.goods_id ?? first.productId ?? first.goodsId).toBe(goods);
  expect(Number(first.amt ?? first.price)).toBe(6);
});

const filtering = 'wx_bwk meituan_bwk douyin_bwk ali_bwk oppo_bwk vivo_bwk xiaomi_bwk honor_bwk huawei_bwk_qg h5'.split(
  ' ',
);

test.each(Object.keys(hosts))('%s: texts go out unless the host has something against them', (channel) => {
  Global.GAME_PLATFORM = 'bramwick3';
  const platform = start(channel);
  const pass = vi.fn();
  for (const text of ['你好', '坏话', '出错', '沉默']) platform.chatFilter(text, pass);
  const sent = pass.mock.calls.flat();
  if (!filtering.includes(channel)) {
    expect(sent).toEqual(['你好', '坏话', '出错', '沉默']);
    return;
  }
  expect(sent).toEqual(['你好']);
  const unknown = '文字检查失败，请稍后再试';
  expect(tips).toEqual(['包含敏感词', channel === 'huawei_bwk_qg' ? unknown : '包含敏感词']);
  // Nobody waits for ever for a host that says nothing.
  frame.tick(10_000);
  expect([tips.at(-1), tips.length]).toEqual([unknown, 3]);
});

test('a text that is sent twice while the host looks at it goes out once to each place', () => {
  const platform = start('wx_bwk');
  const answers: ((result: object) => void)[] = [];
  host.global.chatFilter = (_text: string, _scene: string, answer: () => void) => answers.push(answer);
  const pass = vi.fn();
  for (let time = 0; time < 2; time++) platform.chatFilter('你好', () => pass(time));
  platform.chatFilter('你好', () => pass('elsewhere'), undefined, 'clan');
  for (const answer of answers) answer({ data: { pass: true } });
  expect(pass.mock.calls).toEqual([[1], ['elsewhere']]);
});

test('without their hosts all channels run, and texts pass', () => {
  for (const channel of Object.keys(hosts)) {
    Global.GLOBAL_PF = channel;
    PlatformManager.init();
    const { cur } = PlatformData;
    const pass = vi.fn();
    for (const event of day) cur.report(event);
    cur.chatFilter('坏话', pass);
    cur.share();
    cur.logout();
    cur.addToDesktop();
    cur.clickYunyingIcon();
    cur.onLoginShow();
    expect(pass).toHaveBeenCalledExactlyOnceWith('坏话');
  }
});

test.each([
  ['wx_bwk', 'h5'],
  ['douyin_bwk', 'douyin_bwk'],
])('%s thanks whoever has shared the game, if anybody has', (channel, plt) => {
  const platform = start(channel);
  for (const event of day) platform.report(event);
  expect(names()).not.toContain('request');
  Object.assign(Global, { ownerOpenID: 'friend', ownerShareSid: 5 });
  platform.report(share_game);
  platform.report(lv_up);
  const [request] = told.filter(({ name }) => name === 'request');
  expect(request.values[0]).toMatchObject({
    url: 'https://entry.example/game/checkWxShare.php',
    data: { fxID: 'friend', fxSID: 5, sid: 3, openidB: 'li', plt },
  });
  // An account never goes where others read along.
  told = [];
  Global.GLOBAL_ENTRY_DOMAIN = 'http://entry.example/';
  platform.sendShare2Php();
  expect(names()).toEqual([]);
});

test('WeChat shares, copies and plays by its runtime', () => {
  const platform = start('wx');
  platform.share();
  expect(told.pop()!.values[0]).toMatchObject({ title: '与好友结伴，踏上仙途！', query: 'openid=li&sid=3' });
  copy('abc');
  expect(told.pop()).toEqual({ name: 'setClipboardData', values: [{ data: 'abc' }] });
  expect(tips).toEqual([]);
  SoundManager.playMusic(4711);
  SoundManager.playMusic(4712);
  SoundManager.endMusic();
  expect(names()).toEqual(['play', 'destroy', 'play', 'destroy']);
});

test('a runtime that has no player left stays silent', () => {
  start('wx');
  const complaint = vi.spyOn(console, 'warn').mockReturnValue(undefined);
  vi.spyOn(host.global.wx as { createInnerAudioContext(): void }, 'createInnerAudioContext').mockImplementation(() => {
    throw new Error('too many');
  });
  expect(SoundManager.playSound(4711, false, 1, false)).toBeUndefined();
  expect(complaint).toHaveBeenCalledOnce();
});

test('Alipay plays the files that it has stored', async () => {
  start('ali_bwk');
  const download = vi.spyOn(host.global.my as { downloadFile(): void }, 'downloadFile');
  const sound = SoundManager.playSound(4711, false, 1, false);
  SoundManager.playSound(4711, false, 1, false);
  await Promise.resolve();
  sound?.stop();
  sound?.stop();
  expect(names()).toEqual(['play', 'play', 'destroy']);
  expect(download).toHaveBeenCalledOnce();
});

test('Douyin: icons that lead nowhere go, and players from the feed are let in', () => {
  const platform = start('douyin_bwk');
  const icons = [PanelId.PANEL_ID_2032, PanelId.PANEL_ID_2033, PanelId.PANEL_ID_2034];
  YunyingManager.GC_YUNYING_LIST(icons.map((panelID, id) => Object.assign(new YunyingIconInfo(), { id, panelID })));
  expect(YunyingManager.datas.map(({ panelID }) => panelID)).toEqual([PanelId.PANEL_ID_2034]);

  const enter = vi.fn();
  const arrive = () => platform.report(ReportEvent.douyin_scene, 1, enter);
  arrive();
  PlatformManager.onShow({ scene: '023041' });
  arrive();
  PlatformManager.onShow({ scene: '023041', query: { feed_game_channel: '1' } });
  arrive();
  expect(enter).toHaveBeenCalledExactlyOnceWith('1');
  names();
  for (let time = 0; time < 2; time++) platform.report(ReportEvent.douyin_scene, 2);
  expect(names()).toEqual(['onReportScene']);
});

test('an app shell lets the player in once the login service knows him', async () => {
  const panel = { sdkLogin: () => {}, playAudio: vi.fn(), showServerInfo: vi.fn(), showCheck: vi.fn() };
  register({ LoginPanel: { getInstance: () => panel } });
  const asked: string[] = [];
  let answer: object = { code: 403 };
  vi.spyOn(loader, 'read').mockImplementation(async (address) => {
    asked.push(address);
    return new TextEncoder().encode(JSON.stringify(answer)).buffer;
  });
  const settled = async () => {
    for (let turn = 0; turn < 10; turn++) {
      await Promise.resolve();
      frame.tick(0);
    }
  };
  Global.ACCOUNT = '';
  const platform = start('android_bwk');
  for (let second = 0; second < 5; second++) frame.tick(1000);
  expect(names()).toEqual(Array(4).fill('jsReady'));

  platform.onLoginShow();
  await settled();
  expect(asked).toEqual(['https://login.example.com/checkLogin.php?gid=12&pid=34&access_token=a%20token']);
  expect(panel.showServerInfo).not.toHaveBeenCalled();
  expect(Global.GLOBAL_SDK_LOGIN, 'the screen offers to try again').toBe(1);

  answer = { code: 200, openid: 'wang', audio: '0', entry_domain: 'https://e/' };
  panels.LoginPanel.sdkLogin?.();
  await settled();
  const { ACCOUNT, GLOBAL_OPENID, GLOBAL_LOGIN_AUDIO, bwk_gid } = Global;
  expect([ACCOUNT, GLOBAL_OPENID, GLOBAL_LOGIN_AUDIO, bwk_gid]).toEqual(['wang', 'wang', 0, '12']);
  expect([panel.playAudio, panel.showServerInfo].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  // A login that comes during the game: the same player goes on, another one finds the login screen.
  const shell = host.global.PlatformJava as { login(...values: string[]): void };
  const leave = vi.spyOn(ReconnectPanel, 'showLogin').mockImplementation(() => {});
  const isIn = vi.spyOn(ReconnectPanel, 'isIn', 'get').mockReturnValue(true);
  shell.login('again', '1', '2', 'https://login.example.com');
  await settled();
  expect([panel.showServerInfo.mock.calls.length, leave.mock.calls.length]).toEqual([1, 0]);
  answer = { code: 200, openid: 'li' };
  shell.login('other', '1', '2', 'https://login.example.com');
  await settled();
  expect([Global.ACCOUNT, leave.mock.calls.length]).toEqual(['li', 1]);
  isIn.mockReturnValue(false);
  asked.length = 0;

  // However often the shell calls, a slow service is asked one question at a time, and each of its answers counts.
  panel.showServerInfo.mockClear();
  for (const _ of [1, 2, 3]) shell.login('slow', '1', '2', 'https://login.example.com');
  await settled();
  expect([asked.splice(0).length, panel.showServerInfo.mock.calls.length]).toEqual([1, 1]);
  expect(panel.showCheck.mock.calls.slice(-2)).toEqual([[true], [false]]);

  // A shell that knows no service of its own says nothing.
  Global.GLOBAL_LOGIN_SERVICE = 'https://service.example.com';
  shell.login('t', '1', '2', '');
  await settled();
  expect(asked.pop()).toBe('https://service.example.com/checkLogin.php?gid=1&pid=2&access_token=t');
  Global.GLOBAL_LOGIN_SERVICE = '';

  // A token never goes where others read along.
  const complaint = vi.spyOn(console, 'error').mockReturnValue(undefined);
  shell.login('secret', '1', '2', 'http://login.example.com');
  await settled();
  expect(asked).toEqual([]);
  expect(complaint.mock.calls.flat().join()).not.toContain('secret');
});

test.each([
  ['android_bwk', 'PlatformJava'],
  ['ios_bwk', 'PlatformIos'],
])('%s: prices are those of the store, and a share is thanked for once', (channel, callbacks) => {
  const isApple = channel === 'ios_bwk';
  expect(start(channel).getPrice(buy)).toBeNull();
  names();
  Global.GLOBAL_LANG = 'en';
  const platform = start(channel);
  expect(told.find(({ name }) => /price/i.test(name))?.values[0]).toEqual(
    isApple ? ['pack6', 'pack30'] : '["pack6","pack30"]',
  );
  expect(platform.getPrice(buy)).toBeNull();
  const shell = host.global[callbacks] as Record<string, (...values: unknown[]) => void>;
  if (isApple) shell.setPriceList('{"pack6":"$0.99"}', 0);
  else shell.setPriceList('ok', '[{"productId":"pack6","price":"$0.99"},null,{"productId":"pack30","price":null}]');
  expect(platform.getPrice(buy)).toBe('$0.99');
  for (const cost of [30, 648]) expect(platform.getPrice(Object.assign(new BuyItem(), { cost }))).toBeNull();

  const done = vi.fn();
  platform.fbShare('https://a', '', done);
  shell.shareRes();
  shell.shareRes();
  expect(done).toHaveBeenCalledOnce();
  names();
  for (const url of ['intent://x', 'javascript:1', 'https://a']) platform.openWindow(url);
  expect(told).toEqual([{ name: 'openWindow', values: ['https://a'] }]);
});

test('Meituan hears of a task that is done', () => {
  const read = vi.spyOn(loader, 'read').mockReturnValue(new Promise(() => {}));
  start('meituan_bwk');
  panels.PlatformMeituan.onMeituanTaskSend();
  Global.GLOBAL_MEITUAN_TASK = 'a1';
  panels.PlatformMeituan.onMeituanTaskSend();
  expect(read).toHaveBeenCalledExactlyOnceWith(
    'https://entry.example/bramwick/meituanReport.php?mgcId=m1&actionCode=a1',
  );
  Global.GLOBAL_MEITUAN_TASK = '';
});

test('a client that is too old starts anew where there is a page, else the player has to', () => {
  const reload = vi.spyOn(host, 'reload').mockReturnValue(true);
  const results = Object.keys(hosts).map((channel) => [channel, start(channel).reload()]);
  const games = results.filter(([, restarts]) => !restarts).map(([channel]) => channel);
  expect(games).toEqual(Object.keys(hosts).slice(0, 10));
  expect(reload).toHaveBeenCalledTimes(5);
});
