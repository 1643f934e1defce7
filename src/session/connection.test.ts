import { setImmediate as nextTurn } from 'node:timers/promises';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { SocketServer } from '../../protocol/socketServer';
import { Global } from '../core/Global';
import { isWaiting, once } from '../core/once';
import { panel, panels, register } from '../core/panel';
import { Alert } from '../core/ui/Alert';
import { PanelManager, type Screen } from '../core/ui/PanelManager';
import { PopupQueue } from '../core/ui/PopupQueue';
import { showBlank } from '../core/ui/testing';
import { onFreshLogin } from '../data/freshLogin';
import { RoleData } from '../data/RoleData';
import { frame } from '../engine/frame';
import { host } from '../engine/host';
import { Node } from '../engine/node';
import { stage } from '../engine/stage';
import { install, type Socket } from '../net/install';
import { MsgSender } from '../net/MsgSender';
import { routes } from '../net/routes';
import { ConnectHandler } from './ConnectHandler';
import { connectSession } from './connect';
import { ReconnectPanel } from './ReconnectPanel';
import './SessionDispatch';

const RETRY = 3000;
const OUR_ACCOUNT = '12-li';

/** As long as it shows it has a parent. */
const loading = {
  parent: null as Node | null,
  open: vi.fn(() => void (loading.parent = stage)),
  hide: vi.fn(() => void (loading.parent = null)),
};
/** The map scene that every login ends in. */
const city = Object.assign(new Node(), {
  isFull: true,
  isReady: true,
  isScene: () => true,
  onRefresh() {},
  onResize() {},
});
const sceneLayer = {
  GC_ENTER_SCENE() {
    PanelManager.open(city as unknown as Screen);
    panels.SceneLoading.hide();
  },
};
const loginPanel = { close: vi.fn() };
register({
  SceneLoading: { getInstance: () => loading },
  SceneLayer: { getInstance: () => sceneLayer },
  LoginPanel: { getInstance: () => loginPanel },
});

routes({ GC_ROLESYSTEM_LIST: (list) => list.forEach(RoleData.setRedData) });

const channel = { param: { pf: 'own', more: 1 }, report: vi.fn(), reload: vi.fn(() => true), logout: vi.fn() };
const sendLogin2php = vi.fn();
const start = vi.fn();

let server: SocketServer;
/** The client's own end of the latest connection. */
let socket: WebSocket;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  host.global.start = start;
  ReconnectPanel.backToStart();
  PanelManager.clear();
  vi.clearAllMocks();
  connectSession({ platform: { cur: channel, protocolVersion: -1, stampCreateRole: 0 }, sendLogin2php });
  install({
    openSocket(url) {
      socket = new WebSocket(url);
      // An error that nobody hears would end Node.
      socket.on('error', () => {});
      return socket as unknown as Socket;
    },
  });
  showBlank(Alert, 1, '').close();
  server = await SocketServer.open();
  Object.assign(Global, { IP: server.url, ACCOUNT: 'li', GLOBAL_SERVER_ID: 12, LOGIN_TOKEN: '', isFirst: true });
});

afterEach(() => {
  ReconnectPanel.close();
  MsgSender.giveUp();
  MsgSender.clearMsgQueue();
  server.close();
});

const heard = (name: string) => server.received.filter((message) => message.name === name);
const until = (condition: () => unknown) => vi.waitUntil(condition, { interval: 1, timeout: 5000 });

function letIn(loginToken = 'token', more = {}) {
  server.push('GC_ZZ_HUMAN_INFO', { loginToken, protocolVersion: 5, createStamp: 7, ...more });
}

function enterCity(loginToken = 'token', more = {}) {
  letIn(loginToken, more);
  server.push('GC_ENTER_SCENE');
}

const isInCity = () => PanelManager.openList.includes(city as unknown as Screen);

/** The player is in the game. */
async function play() {
  server.onLogin = () => enterCity();
  await ConnectHandler.connect();
  await until(isInCity);
}

/** The connection is lost and comes back; `answer` is what the server then does with the login. */
async function loseConnection(answer: () => void) {
  server.cut();
  await until(() => !MsgSender.isConnect);
  const logins = heard('CG_ASK_LOGIN').length;
  server.onLogin = answer;
  frame.tick(RETRY);
  await until(() => heard('CG_ASK_LOGIN').length > logins);
}

describe('login', () => {
  test('the socket opens, the login and a heartbeat leave, the answer fills the role', async () => {
    server.onLogin = () => letIn('secret', { role: { name: '云中君' }, vipLv: 3, createStamp: -5, chargeClose: 1 });
    await ConnectHandler.connect();
    expect(ReconnectPanel.isIn, 'another account would need a login of its own').toBe(true);
    await until(() => Global.LOGIN_TOKEN);

    expect(server.received.map(({ name }) => name)).toEqual(['CG_ASK_LOGIN', 'CG_HEART_BEAT']);
    expect(server.received[0].fields).toMatchObject({ account: OUR_ACCOUNT, loginToken: '' });
    expect(RoleData.data?.name).toBe('云中君');
    expect(RoleData.vipLv).toBe(3);
    expect(Global.chargeClose).toBe(true);
    expect(loading.open).toHaveBeenCalledWith('正在加载游戏...', true);
    expect(loginPanel.close).toHaveBeenCalled();
    expect(sendLogin2php).toHaveBeenCalledWith(12);
    const events = channel.report.mock.calls.map(([event]) => event);
    expect(events).toEqual(['connect_end', 'login', 'share_game', 'enter_game', 'create_role']);
  });

  test("the channel's own parameters take the place of ours", () => {
    expect(ConnectHandler.getJsonDatas()).toBe('{"gamePlatform":"h5","appid":"","pf":"own","phoneSystem":0,"more":1}');
  });

  test('heartbeats: five within 4 s, then one every 30 s, none while the connection is down', async () => {
    ConnectHandler.sendCount = 0;
    await play();
    const seconds: number[] = [];
    for (let second = 1; second <= 64; second++) {
      const before = ConnectHandler.sendCount;
      const { received } = MsgSender;
      frame.tick(1000);
      if (ConnectHandler.sendCount === before) continue;
      seconds.push(second);
      await until(() => MsgSender.received > received);
    }
    expect(seconds).toEqual([1, 2, 3, 4, 34, 64]);
    server.cut();
    await until(() => !MsgSender.isConnect);
    frame.tick(30_000);
    expect(ConnectHandler.sendCount).toBe(7);
  });

  test('an answer in parts', async () => {
    server.onLogin = () => server.pushInParts('GC_ZZ_HUMAN_INFO', { loginToken: 'long', svrName: '区'.repeat(500) });
    await ConnectHandler.connect();
    await until(() => Global.LOGIN_TOKEN);
    expect(RoleData.svrName).toHaveLength(500);
  });

  test.each(['', {}, 2 ** 60])('without an account nobody connects: %s', async (ACCOUNT) => {
    Object.assign(Global, { ACCOUNT });
    await ConnectHandler.connect();
    expect(MsgSender.isConnecting).toBe(false);
  });

  test('nothing of it is written to the console', async () => {
    const lines = (['log', 'warn', 'error'] as const).map((kind) => vi.spyOn(console, kind));
    Global.GLOBAL_AUTHKEY = 'secret key';
    await play();
    Global.IP = 'no address?token=secret';
    await loseConnectionForGood();
    expect(JSON.stringify(lines.map((line) => line.mock.calls))).not.toMatch(/secret|token|"li"/);
    for (const line of lines) line.mockRestore();
  });
});

async function loseConnectionForGood() {
  server.close();
  await until(() => !MsgSender.isConnect);
  frame.tick(RETRY);
}

describe('a lost connection', () => {
  test('that is resumed: what waited arrives in order, and open panels are told', async () => {
    class Shown extends panel({ scene: 'ui/Shown.scene', controls: {} }) {
      override askAgain = vi.fn();
    }
    await play();
    const shown = showBlank(Shown);
    server.cut();
    await until(() => ReconnectPanel.code === 0);
    for (const id of [1, 2, 3]) MsgSender.CG_ITEM_PATH(id);

    server.onLogin = () => server.push('GC_RECONNECT');
    frame.tick(RETRY);
    await until(() => heard('CG_ITEM_PATH').length === 3);

    expect(heard('CG_ITEM_PATH').map(({ fields }) => Object.values(fields)[0])).toEqual([1, 2, 3]);
    expect(heard('CG_ASK_LOGIN')[1].fields).toMatchObject({ loginToken: 'token' });
    expect(ReconnectPanel.code).toBe(-1);
    expect(shown.askAgain).toHaveBeenCalledOnce();
    expect(loading.parent).toBeNull();
    shown.close();
  });

  test('that ends in a fresh login: everything of the former one is gone before the new role is there', async () => {
    class Talkative extends panel({ scene: 'ui/Talkative.scene', controls: {}, queued: true }) {
      override onClose() {
        MsgSender.CG_ITEM_PATH(99);
      }
    }
    await play();
    const talkative = showBlank(Talkative);
    const nextPopup = vi.fn();
    PopupQueue.ins.push(nextPopup);
    const namesWhenEmptied: unknown[] = [];
    onFreshLogin(() => namesWhenEmptied.push(RoleData.data?.name));
    RoleData.data!.name = 'old';

    server.cut();
    await until(() => !MsgSender.isConnect);
    MsgSender.CG_ITEM_PATH(1);
    server.onLogin = () => letIn('second', { role: { name: 'new' } });
    frame.tick(RETRY);
    await until(() => Global.LOGIN_TOKEN === 'second');
    MsgSender.CG_ITEM_PATH(2);
    await until(() => heard('CG_ITEM_PATH').length);

    expect(heard('CG_ITEM_PATH').map(({ fields }) => Object.values(fields)[0])).toEqual([2]);
    expect(talkative.isOpen).toBe(false);
    expect(Talkative.getInstance(), 'whoever comes next finds nothing on it').not.toBe(talkative);
    expect(nextPopup).not.toHaveBeenCalled();
    expect(PopupQueue.ins.isOpen).toBe(false);
    expect(namesWhenEmptied).toEqual(['old']);
    expect(RoleData.data?.name).toBe('new');
  });

  test('that does not come back within 300 s: the player is told, and only the button leads on', async () => {
    await play();
    await loseConnectionForGood();
    for (let passed = RETRY; passed < 300_000; passed += RETRY) {
      expect(panels.Alert.isOpen).toBe(false);
      frame.tick(RETRY);
      await until(() => !MsgSender.isConnecting);
    }
    expect(panels.Alert.ui.txt.html).toBe('连接服务器失败');
    panels.Alert.onBgTouch();
    expect(start).not.toHaveBeenCalled();

    panels.Alert.ui.btnOK.onClick!();
    expect(start).toHaveBeenCalledExactlyOnceWith(0, 0, 1, 1);
    expect(channel.logout).toHaveBeenCalledOnce();
    expect(panels.Alert.isOpen).toBe(false);
    expect(Global.isFirst).toBe(true);
  });

  test('while the phone slept for an hour: it is sought before anybody gives up', async () => {
    await play();
    server.cut();
    await until(() => !MsgSender.isConnect);
    server.onLogin = () => server.push('GC_RECONNECT');
    frame.tick(3_600_000);
    expect(panels.Alert.isOpen).toBe(false);
    await until(() => MsgSender.isConnect);
    expect(ReconnectPanel.code).toBe(-1);
  });

  test('an attempt that succeeds after the 300 s takes the alert away', async () => {
    await play();
    let open = () => {};
    server.door = new Promise((resolve) => {
      open = resolve;
    });
    server.cut();
    await until(() => !MsgSender.isConnect);
    for (let passed = 0; passed < 300_000; passed += RETRY) frame.tick(RETRY);
    expect(panels.Alert.isOpen).toBe(true);

    server.onLogin = () => server.push('GC_RECONNECT');
    open();
    await until(() => MsgSender.isConnect);
    expect(panels.Alert.isOpen).toBe(false);
    expect(ReconnectPanel.code).toBe(-1);
    expect(start).not.toHaveBeenCalled();
  });
});

describe('on the way into the game', () => {
  test('the loading screen stays until there is a city, whatever happens to the connection', async () => {
    server.onLogin = () => server.cut();
    await ConnectHandler.connect();
    await until(() => ReconnectPanel.code === 0);
    expect(loading.hide).not.toHaveBeenCalled();

    server.onLogin = () => letIn();
    frame.tick(RETRY);
    await until(() => Global.LOGIN_TOKEN);
    expect(loading.hide).not.toHaveBeenCalled();
  });

  test('a scene that was lost between login and city brings a new login, also for a token of the page', async () => {
    Global.LOGIN_TOKEN = 'from the page';
    server.onLogin = () => {
      letIn('lost');
      server.cut();
    };
    await ConnectHandler.connect();
    await until(() => ReconnectPanel.code === 0);
    server.onLogin = ({ loginToken }) => (loginToken === 'lost' ? server.push('GC_RECONNECT') : enterCity('new'));
    frame.tick(RETRY);
    await until(isInCity);
    const tokens = heard('CG_ASK_LOGIN').map(({ fields }) => (fields as { loginToken: string }).loginToken);
    expect(tokens).toEqual(['from the page', 'lost', 'from the page']);
  });

  test('a server that goes on with what was lost, whatever it is asked, leads back to the login screen', async () => {
    server.onLogin = () => {
      letIn('lost');
      server.cut();
    };
    await ConnectHandler.connect();
    await until(() => ReconnectPanel.code === 0);
    server.onLogin = () => server.push('GC_RECONNECT');
    frame.tick(RETRY);
    await until(() => panels.Alert.isOpen);
    expect(heard('CG_ASK_LOGIN').at(-1)!.fields).toMatchObject({ loginToken: '' });
    panels.Alert.ui.btnOK.onClick!();
    expect(start).toHaveBeenCalledOnce();
  });

  test('what the server tells before it confirms the login counts, what was known before does not', async () => {
    await play();
    RoleData.setRedData({ id: 1, state: 1, level: 1 });
    const login = () => {
      server.push('GC_ROLESYSTEM_LIST', { list: [{ id: 2, state: 1 }] });
      enterCity('second');
      server.push('GC_ROLESYSTEM_LIST', { list: [{ id: 3, state: 1 }] });
    };
    await loseConnection(login);
    await until(() => RoleData.getSys(3));
    expect(RoleData.systemList.list.map(({ id }) => id)).toEqual([2, 3]);
  });

  test.each([
    ['that is not there', () => server.close()],
    ['that shuts the door at once', () => (server.onLogin = () => server.cut())],
  ])('a server %s gives the login screen back after a few attempts', async (_, fail) => {
    fail();
    await ConnectHandler.connect();
    for (let attempt = 0; !start.mock.calls.length; attempt++) {
      expect(attempt).toBeLessThan(10);
      await until(() => ReconnectPanel.code === 0);
      frame.tick(RETRY);
      await until(() => !MsgSender.isConnecting);
    }
    expect([ReconnectPanel.code, loading.parent, Global.isFirst]).toEqual([-1, null, true]);
    expect(channel.logout).not.toHaveBeenCalled();
  });
});

describe('a connection that only seems to be there', () => {
  test('an attempt that hangs makes room for the next', async () => {
    await play();
    server.cut();
    await until(() => !MsgSender.isConnect);
    server.door = new Promise(() => {});
    const { knocks } = server;
    frame.tick(RETRY);
    await until(() => server.knocks > knocks);
    server.door = Promise.resolve();
    server.onLogin = () => server.push('GC_RECONNECT');
    for (let passed = 0; passed < 12_000; passed += RETRY) frame.tick(RETRY);
    await until(() => ReconnectPanel.code === -1);
  });

  test.each([
    ['no', () => false],
    ['each third', (beat: number) => beat % 3 === 2],
  ])('a server that answers %s heartbeat is left only if it answers no question either', async (_, answers) => {
    server.isSilent = true;
    await play();
    let beats = 0;
    for (let second = 0; second < 300; second++) {
      frame.tick(1000);
      await nextTurn();
      const { received } = MsgSender;
      const isDue = heard('CG_HEART_BEAT').length > beats && answers(beats++);
      if (!isDue) continue;
      server.push('GC_HEART_BEAT');
      await until(() => MsgSender.received > received);
    }
    expect([MsgSender.isConnect, heard('CG_ASK_LOGIN').length]).toEqual([true, 1]);
    const button = new Node();
    once(button, () => MsgSender.CG_MAIL_QUERY(1), 'GC_MAIL_QUERY');
    button.onClick!();
    for (let second = 0; second < 46; second++) frame.tick(1000);
    expect([MsgSender.isConnect, ReconnectPanel.code]).toEqual([false, 0]);
  });

  test('nor is a server kept that has never said a word', async () => {
    server.isSilent = true;
    await ConnectHandler.connect();
    await until(() => MsgSender.isConnect);
    for (let second = 0; second < 20; second++) frame.tick(1000);
    expect([MsgSender.isConnect, ReconnectPanel.code]).toEqual([false, 0]);
  });

  test('a server that falls silent is left for a new connection', async () => {
    await play();
    server.isSilent = true;
    for (let second = 0; second < 50; second++) frame.tick(1000);
    expect([MsgSender.isConnect, ReconnectPanel.code]).toEqual([false, 0]);
  });

  describe('where something else has come since the last heartbeat', () => {
    const hear = async (say: () => void) => {
      const { received } = MsgSender;
      say();
      await until(() => MsgSender.received > received);
    };
    const pass = (seconds: number) => {
      for (let second = 0; second < seconds; second++) frame.tick(1000);
    };
    const state = () => [MsgSender.isConnect, ReconnectPanel.code];

    beforeEach(async () => {
      await play();
      for (let answers = 0; answers < 3; answers++) await hear(() => ConnectHandler.HEART_BEAT());
      server.isSilent = true;
      ConnectHandler.HEART_BEAT();
    });

    test('its answer may be late, but not that to the next one', async () => {
      await hear(() => server.push('GC_BROADCAST', { text: 'news' }));
      pass(25);
      expect(state()).toEqual([true, -1]);
      pass(25);
      expect(state()).toEqual([false, 0]);
    });

    test('a question tells sooner', async () => {
      await hear(() => server.push('GC_BROADCAST', { text: 'news' }));
      const button = new Node();
      once(button, () => MsgSender.CG_MAIL_QUERY(1), 'GC_MAIL_QUERY');
      button.onClick!();
      pass(17);
      expect(state()).toEqual([false, 0]);
    });

    test('also on a slow line, where it was the answer to the one before', async () => {
      pass(8);
      await hear(() => server.push('GC_HEART_BEAT'));
      pass(45);
      expect(state()).toEqual([false, 0]);
    });
  });

  test('and what is refused over the new one frees its button after a moment', async () => {
    await play();
    server.isSilent = true;
    const { received } = MsgSender;
    server.pushInParts('GC_MAIL_DEL', { uuid: 'half'.repeat(100) }, 1);
    await until(() => MsgSender.received > received);
    for (let second = 0; second < 50; second++) frame.tick(1000);
    server.isSilent = false;
    server.onLogin = () => server.push('GC_RECONNECT');
    frame.tick(RETRY);
    await until(() => MsgSender.isConnect && ReconnectPanel.code === -1);
    const button = new Node();
    once(button, () => MsgSender.CG_ITEM_PATH(1));
    button.onClick!();
    for (let second = 0; second < 11 && isWaiting(button); second++) {
      frame.tick(1000);
      await new Promise((resolve) => setTimeout(resolve, 30));
    }
    expect(isWaiting(button)).toBe(false);
  });
});

describe('the server ends the login', () => {
  test('and lets the player in again while he still reads why', async () => {
    await play();
    server.push('GC_DISCONNECT', { code: 1, text: 'why' });
    await until(() => panels.Alert.isOpen);
    enterCity('again');
    await until(() => Global.LOGIN_TOKEN === 'again' && isInCity());
    expect([MsgSender.isConnect, panels.Alert.isOpen, start.mock.calls]).toEqual([true, false, []]);
  });

  test('for good, with any code but 0: nothing connects behind the reason', async () => {
    await play();
    server.push('GC_DISCONNECT', { code: -1, text: 'why' });
    server.cut();
    await until(() => !MsgSender.isConnect);
    frame.tick(RETRY);
    expect([MsgSender.isConnecting, panels.Alert.isOpen]).toEqual([false, true]);
  });

  test('at once: the reason shows above the loading screen', async () => {
    server.onLogin = () => {
      server.push('GC_DISCONNECT', { code: 2, text: '帐号已被封禁' });
      server.cut();
    };
    await ConnectHandler.connect();
    await until(() => panels.Alert.isOpen && !MsgSender.isConnect);
    expect(panels.Alert.ui.txt.html).toBe('帐号已被封禁');
    expect(panels.Alert.parent).toBe(stage);

    frame.tick(RETRY);
    expect(MsgSender.isConnecting).toBe(false);
  });

  test('in the middle of the game: no other alert takes the place of the reason', async () => {
    await play();
    server.push('GC_DISCONNECT', { code: 1, text: '您的帐号已在别处登录' });
    server.push('GC_DISCONNECT', { code: 8, text: 'another' });
    server.push('GC_HEART_BEAT');
    await until(() => panels.Alert.isOpen);
    panels.Alert.open(1, 'less important');
    expect(panels.Alert.ui.txt.html).toBe('您的帐号已在别处登录');
    // Nothing else on the stage keeps him from it, like the tutorial.
    expect(panels.Alert.parent).toBe(stage);

    panels.Alert.ui.btnOK.onClick!();
    expect(start).toHaveBeenCalledOnce();
    await until(() => socket.readyState === WebSocket.CLOSED);
  });

  test('the way back is open even if the alert cannot be loaded', async () => {
    await play();
    server.push('GC_DISCONNECT', { code: 2, text: '' });
    await until(() => panels.Alert.isOpen);
    panels.Alert.onErr();
    expect(start).toHaveBeenCalledOnce();
  });

  test.each([
    ['reloads the page', true],
    ['tells the player to restart where there is none', false],
  ])('with a newer protocol: %s', async (_, canReload) => {
    channel.reload.mockReturnValue(canReload);
    await play();
    await loseConnection(() => letIn('unknown', { protocolVersion: 6 }));
    await until(() => channel.reload.mock.calls.length);
    expect(Global.LOGIN_TOKEN).toBe('token');
    expect(MsgSender.isConnect).toBe(false);
    expect(panels.Alert.isOpen).toBe(!canReload);
  });

  test('an equal or older protocol changes nothing', async () => {
    await play();
    await loseConnection(() => letIn('second', { protocolVersion: 4 }));
    await until(() => Global.LOGIN_TOKEN === 'second');
    expect(channel.reload).not.toHaveBeenCalled();
  });
});

/** By hand: `CUTS=500 npx vitest run --project unit src/session/connection`. */
test('cut anywhere: what waited arrives once and in order after a resume, never after a fresh login', {
  timeout: 600_000,
}, async () => {
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  let number = 0;
  let waiting: number[] = [];
  const dropped: number[] = [];
  const say = () => {
    const goesOut = MsgSender.isConnect && socket.readyState === WebSocket.OPEN;
    if (!goesOut) waiting.push(++number);
    else number++;
    MsgSender.CG_LIMIT_SALE_BUY(number);
  };
  const arrived = () => heard('CG_LIMIT_SALE_BUY').map(({ fields }) => Number(Object.values(fields)[0]));

  await play();
  for (let run = 0; run < Number(process.env.CUTS ?? 30); run++) {
    const cutAt = random(10);
    for (let step = 0; step < 20; step++) {
      if (step === cutAt) server.cut();
      say();
      if (random(3) === 0) await nextTurn();
    }
    await until(() => !MsgSender.isConnect);
    say();

    if (random(3) === 0) await loseConnection(() => server.cut());
    await until(() => !MsgSender.isConnect);

    const isFresh = random(4) === 0;
    const token = `token ${run}`;
    server.onLogin = () => (isFresh ? enterCity(token) : server.push('GC_RECONNECT'));
    frame.tick(RETRY);
    if (isFresh) await until(() => Global.LOGIN_TOKEN === token && isInCity());
    else await until(() => arrived().includes(waiting.at(-1)!));

    const all = arrived();
    expect(new Set(all).size).toBe(all.length);
    if (isFresh) dropped.push(...waiting);
    else expect(all.filter((one) => waiting.includes(one))).toEqual(waiting);
    waiting = [];
  }
  say();
  await until(() => arrived().includes(number));
  expect(arrived().filter((one) => dropped.includes(one))).toEqual([]);
});
