import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { DebugKeys } from '../../../core/DebugKeys';
import { panels, register } from '../../../core/screen';
import { askAgain } from '../../../core/ui/askAgain';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { BlackList } from '../../../data/BlackList';
import { emptyForFreshLogin } from '../../../data/freshLogin';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { host } from '../../../engine/host';
import { Button, Label } from '../../../engine/ui';
import { forgetRequests } from '../../../net/requests';
import { type ChatMsg, ItemData, RoleBase } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import '../../clan/UnionDispatch';
import './ChatDispatch';
import './chatKeys';
import { ChatPanel } from './ChatPanel';
import { ChatStore } from './ChatStore';
import { PrivateTalk } from './PrivateTalk';

PlatformData.cur = new PlatformData();
vi.spyOn(console, 'error').mockImplementation(() => {});
vi.spyOn(console, 'warn').mockImplementation(() => {});
const { sent, bring, push } = fakeServer();

const [SYSTEM, WORLD, CLAN, PRIVATE] = [0, 1, 2, 3];
const { CHAT_PUBLIC, CHAT_CLAN, CHAT_PRIVATE } = ChatStore;

const chat = ChatPanel.getInstance();
const { input, btnSend, tab } = showBlank(ChatPanel, WORLD).ui;
for (let index = 0; index < 4; index++) {
  const button = tab.owner.addChild(new Button());
  button.addChild(new Label()).name = 'txtRed';
}

const line = (sender: string, receiver: string, msg = 'hi'): Given<ChatMsg> => ({
  channel: CHAT_PRIVATE,
  msg,
  isJson: 0,
  roleBaseSend: { uuid: sender },
  roleBaseRecv: [{ uuid: receiver }],
});
const partners = (...uuids: string[]) =>
  push('GC_CHAT_PRIVATE_LIST', { flag: 0, list: uuids.map((uuid) => ({ roleInfo: { uuid }, unReadCnt: 2 })) });
const read = (uuid: string, ...msgs: string[]) =>
  push('GC_CHAT_PRIVATE_READ', { curUUID: uuid, list: msgs.map((msg) => line(uuid, 'me', msg)) });
const say = (channel: number) =>
  push('GC_CHAT', { msg: { channel, isJson: 0, msg: 'x', roleBaseSend: { uuid: 'other' } } });
const requests = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
const talk = () => PrivateTalk.records.map(({ msg }) => msg);

function send(text: string) {
  input.text = text;
  btnSend.emit('click');
  return requests();
}

beforeEach(() => {
  chat.close();
  RoleData.data = Object.assign(new RoleBase(), { uuid: 'me', unionUuid: 'c01' });
  BlackList.set([]);
  ChatStore.unread.fill(0);
  frame.tick(5000);
  forgetRequests();
  chat.open(WORLD);
  sent.length = 0;
});

describe('a private text goes to whom the player has chosen', () => {
  beforeEach(() => {
    tab.selectedIndex = PRIVATE;
  });

  test('to nobody before there is a choice, and to the new partner before his answer has come', () => {
    expect(send('early')).toEqual(['CG_CHAT_PRIVATE_LIST 0']);
    partners('a', 'b');
    read('a', 'old');
    requests();
    PrivateTalk.choose(PrivateTalk.partners![1]);
    expect(send('for b')).toEqual(['CG_CHAT_PRIVATE_READ b', 'CG_CHAT_PRIVATE b for b']);
    read('a', 'late');
    expect(talk()).toEqual([]);
    read('b', 'new');
    expect(talk()).toEqual(['new']);
  });

  test('a second list of partners turns him from nobody', () => {
    partners('a', 'b');
    PrivateTalk.choose(PrivateTalk.partners![1]);
    partners('c', 'a', 'b');
    expect(send('still for b')).toContain('CG_CHAT_PRIVATE b still for b');
    partners();
    expect(send('for nobody').join()).not.toContain('CG_CHAT_PRIVATE b');
  });

  test('what he has missed of the open talk is asked for, which stays open meanwhile', () => {
    partners('a', 'b');
    read('a', 'old');
    requests();
    askAgain(chat);
    expect([requests(), talk()]).toEqual([['CG_CHAT_PRIVATE_LIST 0'], ['old']]);
    partners('a', 'b');
    expect([requests(), PrivateTalk.curUUID]).toEqual([['CG_CHAT_PRIVATE_READ a'], 'a']);
  });

  test('late answers change no other tab', () => {
    tab.selectedIndex = WORLD;
    partners('a');
    read('a', 'secret');
    frame.tick();
    expect([PrivateTalk.curUUID, talk(), requests()]).toEqual(['', [], ['CG_CHAT_PRIVATE_LIST 0']]);
    expect(send('to all')).toEqual(['CG_CHAT 1 to all']);
  });

  test('who talks to nobody is led to his friends', () => {
    partners();
    expect(requests().at(-1)).toBe('CG_FRIEND_LIST');
    expect(send('to nobody')).toEqual(['CG_FRIEND_LIST']);
  });

  test('a talk begun elsewhere opens with its partner', () => {
    tab.selectedIndex = WORLD;
    push('GC_CHAT_HUIMIAN', { targetUuid: 'b' });
    bring('GC_CHAT_QUERY', { msgType: 4, flag: 1 });
    partners('a', 'b');
    expect([tab.selectedIndex, PrivateTalk.curUUID]).toEqual([PRIVATE, 'b']);
    push('GC_CHAT_HUIMIAN', { targetUuid: 'g' });
    bring('GC_CHAT_QUERY', { msgType: 4, flag: 1 });
    partners(...'abcdefg');
    expect([PrivateTalk.partners!.length, PrivateTalk.curUUID]).toEqual([5, 'g']);
  });

  test('a partner that the player blocks is gone, the others stay as they are', () => {
    partners('a', 'b', 'c');
    PrivateTalk.choose(PrivateTalk.partners![1]);
    push('GC_CHAT_RECORD_DEL', { uuid: 'x' });
    partners('a', 'b', 'c');
    expect(PrivateTalk.curUUID).toBe('b');
    BlackList.add('b');
    frame.tick();
    expect(send('hey')).toContain('CG_CHAT_PRIVATE_LIST 0');
    partners('a', 'b', 'c');
    expect(PrivateTalk.partners!.map(({ roleInfo }) => roleInfo.uuid)).toEqual(['a', 'c']);
    expect(PrivateTalk.curUUID).toBe('a');
  });

  test('what others whisper counts with them; the open talk and the own words never do', () => {
    partners('a', 'b');
    read('a');
    for (const [from, to] of ['a me', 'me a', 'b me', 'b me', 'me b'].map((way) => way.split(' '))) {
      push('GC_CHAT_PRIVATE', { msg: line(from, to) });
    }
    expect(PrivateTalk.partners!.map(({ unReadCnt }) => unReadCnt)).toEqual([0, 4]);
    expect([talk().length, PrivateTalk.unread]).toEqual([2, 4]);
    requests();
    chat.close();
    expect(requests()).toEqual(['CG_CHAT_PRIVATE_READ a', 'CG_CHAT_PRIVATE_LIST 1']);
  });
});

test('a text is sent once unless it is refused, stays until the server takes it, and leaves the next one alone', () => {
  expect(send('hi')).toEqual(['CG_CHAT 1 hi']);
  expect(send('hi')).toEqual([]);
  push('GC_BROADCAST', { text: 'too often' });
  expect(send('hi')).toEqual(['CG_CHAT 1 hi']);
  expect(send('hi')).toEqual([]);
  push('GC_CHAT_OK');
  frame.tick();
  expect(input.text).toBe('');
  expect(send('hi')).toEqual(['CG_CHAT 1 hi']);
  input.text = 'hi again';
  push('GC_CHAT_OK');
  frame.tick();
  expect(input.text).toBe('hi again');
  expect([send(' '), send('')]).toEqual([[], []]);
});

test('the text goes where the player was when he sent it, however long the channel looks at it', () => {
  let pass = (_text: string) => {};
  vi.spyOn(PlatformData.cur, 'chatFilter').mockImplementationOnce((_text, allow) => {
    pass = allow;
  });
  expect(send('clan only')).toEqual([]);
  tab.selectedIndex = CLAN;
  requests();
  pass('clan only');
  expect(requests()).toEqual(['CG_CHAT 1 clan only']);
});

test('all who tell of unread texts tell the same, until they are read or none of the player’s', () => {
  const city = { addChat: vi.fn(), refreshRed: vi.fn() };
  register({ TiangongPanel: { getInstance: () => city as never } });
  const unread = () => [CHAT_PUBLIC, CHAT_CLAN, CHAT_PRIVATE].map((channel) => ChatStore.unread[channel]);
  const told = () => [unread(), city.refreshRed.mock.lastCall?.[0]];
  for (const channel of [CHAT_CLAN, CHAT_CLAN, CHAT_PUBLIC]) say(channel);
  push('GC_CHAT', { msg: { channel: CHAT_CLAN, isJson: 0, msg: 'x', roleBaseSend: { uuid: 'me' } } });
  push('GC_UNION_WISH_MSG_ADD');
  push('GC_CHAT_PRIVATE', { msg: line('a', 'me') });
  frame.tick();
  chat.close();
  expect(told()).toEqual([[0, 3, 1], 4]);
  chat.open(PRIVATE);
  partners('a', 'b');
  chat.close();
  expect(told()).toEqual([[0, 3, 2], 5]);
  push('GC_CHAT_PRIVATE_LIST', { flag: 1, list: [{ roleInfo: { uuid: 'b' }, unReadCnt: 7 }] });
  expect(told()).toEqual([[0, 3, 7], 10]);
  push('GC_UNION_LEAVE');
  expect(told()).toEqual([[0, 0, 7], 7]);
  say(CHAT_CLAN);
  emptyForFreshLogin();
  expect([unread(), ChatStore.data[CHAT_CLAN]]).toEqual([[0, 0, 0], []]);
});

test('without a clan its tab stays closed, and the system only talks', () => {
  const tips = vi.spyOn(FloatTip, 'add');
  RoleData.data!.unionUuid = '';
  tab.onSelect(CLAN);
  expect([tab.selectedIndex, tips.mock.lastCall?.[0]]).toEqual([WORLD, '需要先加入门派']);
  tab.selectedIndex = SYSTEM;
  expect(send('hello?')).toEqual([]);
});

test('a wish that was refused can be made again', () => {
  const choose = vi.spyOn(panels.ClanWishSelectPanel, 'open').mockImplementation(() => {});
  const { btnAdd1 } = chat.ui.wishBar.ui;
  const tellWishes = () => {
    push('GC_UNION_WISH_QUERY', { source: 0, wishItems: [] });
    frame.tick();
  };
  tab.selectedIndex = CLAN;
  tellWishes();
  btnAdd1.emit('click');
  requests();
  choose.mock.lastCall![0]!(...[1, 2].map((index) => ({ index, item: new ItemData() })));
  frame.tick();
  expect(btnAdd1.visible).toBe(false);
  push('GC_BROADCAST', { text: 'no' });
  expect(requests()).toEqual(['CG_UNION_WISH_SELECTED 1,2 0', 'CG_UNION_WISH_QUERY 0']);
  tellWishes();
  expect(btnAdd1.visible).toBe(true);
});

test('20 texts in a frame are drawn once', () => {
  frame.tick();
  const { drawings } = chat;
  for (let count = 0; count < 20; count++) say(CHAT_PUBLIC);
  frame.tick();
  expect(chat.drawings).toBe(drawings + 1);
});

test('the keyboard opens the chat, sends, looks back and closes', () => {
  const listen = vi.spyOn(host, 'onKey').mockImplementation(() => {});
  DebugKeys.init();
  const press = (code: string) => {
    listen.mock.lastCall![0]('down', { code, ctrl: false, typing: chat.inputFocus() });
    frame.tick();
  };
  chat.close();
  const me = RoleData.data;
  RoleData.data = undefined;
  press('Enter');
  expect(chat.isOpen).toBe(false);
  RoleData.data = me;
  press('Enter');
  frame.tick();
  expect([tab.selectedIndex, chat.inputFocus()]).toEqual([WORLD, true]);
  for (const text of ['one', 'two']) {
    input.text = text;
    requests();
    press('Enter');
    expect(requests()).toEqual([`CG_CHAT 1 ${text}`]);
  }
  const oldest = () => {
    press('ArrowUp');
    return input.text;
  };
  const texts = [oldest(), oldest()];
  press('ArrowDown');
  expect([input.text, texts[0] !== texts[1]]).toEqual([texts[0], true]);
  input.text = '';
  press('Enter');
  expect(chat.isOpen).toBe(false);
});
