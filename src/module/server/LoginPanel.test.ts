import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Global } from '../../core/Global';
import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { loader } from '../../engine/loader';
import { stage } from '../../engine/stage';
import { ConnectHandler } from '../../session/ConnectHandler';
import { PlatformManager } from '../channel/PlatformManager';
import { localAddress } from './entry';
import { FirstNotice } from './FirstNotice';
import { LoginPanel } from './LoginPanel';
import '../channel/mini/MiniGamePanel';
import './OpenServerTip';
import './ReadMePanel';
import { ServerList } from './ServerList';
import './ServerNoticePanel';

PlatformManager.init();
vi.spyOn(ServerList, 'query').mockImplementation(async (ready) => ready(true));
vi.spyOn(loader, 'request');
const connect = vi.spyOn(ConnectHandler, 'connect').mockResolvedValue(undefined);
const tip = vi.spyOn(FloatTip, 'add').mockReturnValue(undefined);
const askConsent = vi.spyOn(panels.ReadMePanel, 'open').mockReturnValue(undefined);
const countdown = vi.spyOn(panels.OpenServerTip, 'inStage');

/** The login screen after the lists have come, with this server as the latest one. */
function loginAt(server: object) {
  const latest = new ServerList({ sid: 1, status: 1, ...server });
  ServerList.last = [latest];
  ServerList.setCurData(latest);
  return showBlank(LoginPanel);
}

const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  vi.clearAllMocks();
  vi.mocked(loader.request).mockImplementation(async (path) => (path.endsWith('.atlas') ? ['a picture'] : undefined));
  Global.isLocal = false;
  countdown.mockReturnValue(false);
});

test.each([
  { privatePolicy: 0, shows: false, ticked: false, asks: 0 },
  { privatePolicy: 1, shows: true, ticked: false, asks: 1 },
  { privatePolicy: 2, shows: true, ticked: true, asks: 0 },
  { privatePolicy: 3, shows: true, ticked: false, asks: 0 },
  { privatePolicy: 4, shows: true, ticked: false, asks: 1 },
])('consent in mode $privatePolicy', ({ privatePolicy, shows, ticked, asks }) => {
  const { boxAgree, ckbAgree } = loginAt({ privatePolicy }).ui;
  expect([boxAgree.visible, ckbAgree.selected, askConsent.mock.calls.length]).toEqual([shows, ticked, asks]);
});

test('it comes back by itself when its files were not to be had, and says so until then', () => {
  const panel = loginAt({});
  const isTold = () => stage.children.some((child) => child instanceof FirstNotice);
  panel.onErr();
  expect([panel.isOpen, isTold(), tip.mock.calls.length]).toEqual([false, true, 1]);
  frame.tick(3000);
  expect([panel.isOpen, isTold()]).toEqual([true, false]);
});

describe('entering', () => {
  test.each([
    ['a server that is open', {}, undefined],
    ['without the consent', { privatePolicy: 3 }, '请先同意用户协议及隐私政策'],
    ['a server under maintenance', { status: 0 }, '请选择服务器'],
    ['another one', { status: 3 }, '请选择服务器'],
    ['a server that should be open by now', { status: 4 }, '服务器已开启，请重启游戏'],
  ])('%s', async (_, server, refusal) => {
    loginAt(server).ui.btnEnter.emit('click');
    await settled();
    expect(tip.mock.calls).toEqual(refusal ? [[refusal]] : []);
    expect(connect).toHaveBeenCalledTimes(refusal ? 0 : 1);
  });

  test.each([
    ['with a countdown', true, false, '明日十点开启'],
    ['without one', false, false, '明日十点开启'],
    ['after the countdown', false, true, '服务器已开启，请重启游戏'],
  ])('a server that opens later says when: %s', (_, isCounting, hasEnded, text) => {
    countdown.mockReturnValue(isCounting);
    panels.OpenServerTip.hasEnded = hasEnded;
    loginAt({ status: 4, name: '灵山四区$明日十点开启' }).ui.btnEnter.emit('click');
    expect(tip).toHaveBeenCalledWith(text);
    panels.OpenServerTip.hasEnded = false;
  });

  test('goes on by itself where the operator wants it, if the server is open, and once', async () => {
    Object.assign(LoginPanel.getInstance(), { hasEntered: false });
    const enter = async (status: number) => {
      const { btnEnter } = loginAt({ directEnter: 1, privatePolicy: 3, status }).ui;
      const isFree = btnEnter.visible;
      await settled();
      return [isFree, connect.mock.calls.length];
    };
    expect(await enter(3)).toEqual([true, 0]);
    expect(await enter(1)).toEqual([false, 1]);
    // He has been thrown out, and is shown the login screen again.
    expect(await enter(1)).toEqual([true, 1]);
  });

  test('nobody enters by himself where a game takes its place', async () => {
    const login = LoginPanel.getInstance();
    Object.assign(login, { hasEntered: false });
    Global.IS_OPENMINIGAME = 1;
    loginAt({ directEnter: 1 });
    await vi.waitFor(() => expect([login.isOpen, panels.MiniGamePanel.isOpen]).toEqual([false, true]));
    expect(connect).not.toHaveBeenCalled();
    Global.IS_OPENMINIGAME = 0;
    panels.MiniGamePanel.close();
  });

  test('whoever comes from the feed is let in at once, but not thrown back in', async () => {
    Object.assign(LoginPanel.getInstance(), { hasEntered: false });
    for (let time = 0; time < 2; time++) {
      loginAt({ privatePolicy: 3 }).platformLoginFun('1');
      await settled();
      expect(connect).toHaveBeenCalledTimes(1);
    }
  });

  test('waits for the pictures of the first screens', async () => {
    let arrive = () => {};
    const pictures = new Promise<string[]>((resolve) => {
      arrive = () => resolve(['a picture']);
    });
    vi.mocked(loader.request).mockReturnValue(pictures);
    loginAt({}).ui.btnEnter.emit('click');
    await settled();
    expect(connect).not.toHaveBeenCalled();
    arrive();
    await settled();
    expect(connect).toHaveBeenCalledTimes(1);
  });

  test('takes what developers type', async () => {
    Global.isLocal = true;
    const { ui } = showBlank(LoginPanel);
    ui.inputAddress.text = '10.0.0.5';
    ui.inputAccount.text = 'li';
    ui.btnEnter.emit('click');
    await settled();
    expect({ ...Global }).toMatchObject({ IP: 'ws://10.0.0.5:8192', ACCOUNT: 'li' });
    expect(localAddress('10.0.0.5:90')).toBe('ws://10.0.0.5:90');
  });
});

test('lists that can not be had leave a button to try again', () => {
  vi.mocked(ServerList.query).mockImplementationOnce(async (ready) => ready(false));
  const { btnEnter } = showBlank(LoginPanel).ui;
  expect([tip.mock.calls.length, btnEnter.visible, btnEnter.label]).toEqual([1, true, '重新加载']);
  btnEnter.emit('click');
  expect(ServerList.query).toHaveBeenCalledTimes(2);
});

test('an empty list of news says so', async () => {
  loginAt({});
  const { read } = loader;
  loader.read = async () => new TextEncoder().encode('[]').buffer;
  const shown = panels.ServerNoticePanel.show();
  await settled();
  frame.tick();
  await shown;
  expect([panels.ServerNoticePanel.isOpen, tip.mock.calls]).toEqual([false, [['暂无公告']]]);
  loader.read = read;
});
