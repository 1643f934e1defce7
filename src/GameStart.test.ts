import { beforeEach, expect, test, vi } from 'vitest';
import { Global } from './core/Global';
import { getLang, LangManager } from './core/LangManager';
import { panels } from './core/panel';
import { SoundManager } from './core/SoundManager';
import { Button } from './engine/controls/Button';
import { List } from './engine/controls/List';
import { frame } from './engine/frame';
import type { Press } from './engine/input';
import { loader } from './engine/loader';
import { Node } from './engine/node';
import { GameStart } from './GameStart';
import './module/server/LoginPanel';

const init = vi.spyOn(GameStart, 'init').mockImplementation(() => LangManager.init(Global.GLOBAL_LANG));
const login = vi.spyOn(panels.LoginPanel, 'open').mockImplementation(() => {});
vi.spyOn(console, 'log').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});
loader.tries = 1;

beforeEach(() => {
  Global.GLOBAL_LANG = 'cn';
  init.mockClear();
  login.mockClear();
});

test.each([
  ['the first start', [1, 0, 1, 1], { starts: true, opens: true, isLocal: false }],
  ['local test mode', [1, 0, 1, 0], { starts: true, opens: true, isLocal: true }],
  ['without a mode', [1, 0, 1], { starts: true, opens: true, isLocal: false }],
  ['back to the login', [0, 0, 1, 0], { starts: false, opens: true, isLocal: true }],
  ['the set-up alone', [1, 0, 0, 1], { starts: true, opens: false, isLocal: false }],
])('%s', (_what, values, { starts, opens, isLocal }) => {
  GameStart.start(...values);
  expect([init.mock.calls.length, login.mock.calls.length]).toEqual([Number(starts), Number(opens)]);
  expect(Global.isLocal).toBe(isLocal);
});

test('between the set-up and the login the page may write further settings', () => {
  GameStart.start(1, 0, 0, 1);
  Object.assign(Global, { GLOBAL_SDK_LOGIN: '0' });
  GameStart.start(0, 0, 1, 1);
  expect(Global.GLOBAL_SDK_LOGIN).toBe(0);
});

test.each([
  ['en', 'its texts', '{"lang":{"良品":"Fine"}}', 'Fine'],
  ['tw', 'a file without any', '{}', '良品'],
  ['hk', 'a file that is not there', undefined, '良品'],
])('the login in "%s" waits for %s', async (language, _what, pack, shown) => {
  Global.GLOBAL_LANG = language;
  const asked: string[] = [];
  loader.read = async (address) => {
    asked.push(address);
    if (!pack) throw new Error('404');
    return new TextEncoder().encode(pack).buffer as ArrayBuffer;
  };
  GameStart.start(1, 0, 1, 1);
  expect(login).not.toHaveBeenCalled();
  await vi.waitFor(() => {
    frame.tick();
    expect(login).toHaveBeenCalledOnce();
  });
  expect(asked).toEqual([`res/image/${language}/${language}.json`]);
  expect(getLang('良品')).toBe(shown);
});

test('what can be pressed clicks, where sounds are allowed before the connection', () => {
  const sound = vi.spyOn(SoundManager, 'playSound').mockReturnValue(undefined);
  const listener = new Node();
  listener.onClick = () => {};
  const heard = (target: Node) => {
    sound.mockClear();
    GameStart.onMouseClick({ target } as Press);
    return sound.mock.calls.flat();
  };
  const list = new List();
  list.template = () => new Node().setSize(100, 100);
  list.array = [1];
  expect([new Button(), listener, new Node(), list.cells[0]].map(heard)).toEqual([['100'], ['100'], [], []]);
  list.selectEnable = true;
  expect(heard(list.cells[0])).toEqual(['100']);
  Global.GLOBAL_LOGIN_AUDIO = 0;
  expect(heard(new Button())).toEqual([]);
});
