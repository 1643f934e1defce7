import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { hosts } from '../../../sandbox/pages/hosts';
import { Global } from '../../core/Global';
import { panels } from '../../core/screen';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { host } from '../../engine/host';
import { loader } from '../../engine/loader';
import { install, type Socket } from '../../net/install';
import { giveUp, isConnecting } from '../../net/socket';
import { connectSession } from '../../session/connect';
import { PlatformData } from '../channel/PlatformData';
import { PlatformManager } from '../channel/PlatformManager';
import { LoginPanel } from './LoginPanel';
import './ServerSelectPanel';

// Wang stands before the game, or is on his way into it, when the app shell brings Li, who plays on another server.

const servers: Record<string, number> = { wang: 3, li: 7 };
/** The questions about Li. */
const waiting: (() => void)[] = [];

async function read(address: string) {
  const query = new URL(address, 'https://a').searchParams;
  const account = query.get('access_token') ?? query.get('ac') ?? '';
  const sid = servers[account];
  // Pictures never come.
  if (sid !== servers.wang) await new Promise<void>((resolve) => sid && waiting.push(resolve));
  const known = query.has('lst') ? [{ sid, status: 1, server: `ws://${sid}` }] : { code: 200, openid: account };
  return new TextEncoder().encode(JSON.stringify(known)).buffer;
}

async function settle() {
  for (let turn = 0; turn < 20; turn++) {
    await new Promise((resolve) => setTimeout(resolve));
    frame.tick(1);
  }
}

async function answer() {
  for (const resolve of waiting.splice(0)) resolve();
  await settle();
}

async function come(account: string) {
  const { login } = host.global.PlatformJava as { login(...values: string[]): Promise<void> };
  void login(account, '1', '2', 'https://a');
  await settle();
}

let socket: Partial<Socket>;
const openSocket = vi.fn((_url: string) => {
  socket = { readyState: 3, close() {} };
  return socket as Socket;
});
let havePictures = () => {};

beforeEach(async () => {
  const pictures = new Promise<string[]>((resolve) => (havePictures = () => resolve([])));
  vi.spyOn(loader, 'request').mockReturnValue(pictures);
  loader.read = read;
  connectSession({ platform: PlatformData, sendLogin2php() {} });
  install({ openSocket });
  Object.assign(
    host.global,
    hosts.android_bwk(() => {}, host.global),
    { start: () => LoginPanel.getInstance().open() },
  );
  host.global.PlatformScript = {};
  Global.GLOBAL_PF = 'android_bwk';
  PlatformManager.init();
  showBlank(LoginPanel);
  await come('wang');
  openSocket.mockClear();
});

afterEach(giveUp);

const ui = () => LoginPanel.getInstance().ui;

test('until Li is confirmed, Wang can read his button', async () => {
  await come('li');
  expect([ui().btnEnter.visible, ui().txtWait.text]).toEqual([true, '']);
});

test.each(['pictures', 'the socket'])('who waits for %s may still look for another server', async (what) => {
  ui().btnEnter.emit('click');
  if (what === 'pictures') ui().boxServer.emit('click');
  havePictures();
  await settle();
  if (what !== 'pictures') ui().boxServer.emit('click');
  const { isOpen } = panels.ServerSelectPanel;
  expect([isOpen, isConnecting, ui().btnEnter.visible]).toEqual([true, false, true]);
  panels.ServerSelectPanel.close();
  ui().btnEnter.emit('click');
  await settle();
  expect(isConnecting).toBe(true);
});

test.each(['while pictures are on their way', 'while his server is down'])('Wang has pressed: %s', async (when) => {
  ui().btnEnter.emit('click');
  if (when === 'while his server is down') {
    havePictures();
    await settle();
    socket.onerror?.call(socket as WebSocket, {} as Event);
  }
  await come('li');
  openSocket.mockClear();
  await answer();
  havePictures();
  await settle();
  frame.tick(3000);
  expect([Global.ACCOUNT, ui().btnEnter.visible, openSocket.mock.calls]).toEqual(['li', false, []]);

  await answer();
  ui().btnEnter.emit('click');
  await settle();
  expect([Global.getAccount(), openSocket.mock.calls]).toEqual(['7-li', [['ws://7']]]);
});
