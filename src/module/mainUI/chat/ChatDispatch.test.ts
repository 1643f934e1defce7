import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { register } from '../../../core/screen';
import { BlackList } from '../../../data/BlackList';
import { RoleData } from '../../../data/RoleData';
import { type ChatMsg, type PaomaMsg, RoleBase } from '../../../net/wire/records';
import './ChatDispatch';
import { ChatStore } from './ChatStore';
import { getMsg } from './chatMarkup';

const { push } = fakeServer();
const { CHAT_PUBLIC: WORLD, CHAT_CLAN: CLAN, CHAT_PRIVATE: PRIVATE, CHAT_XUMI: XUMI } = ChatStore;

const main = { addChat: vi.fn() };
const quiz = { inStage: vi.fn(() => false) };
const rolled: string[] = [];
const heard = vi.fn();
register({
  TiangongPanel: { getInstance: () => main },
  ClanMJPanel: { getInstance: () => quiz },
  MarqueeBanner: {
    getInstance: () => ({
      set data(text: string) {
        rolled.push(text);
      },
    }),
  },
});

const line = (channel: number, msg: string, sender = 'other', isJson = 0): Given<ChatMsg> => ({
  channel,
  msg,
  isJson,
  roleBaseSend: { uuid: sender },
});
const say = (...words: Parameters<typeof line>) => push('GC_CHAT', { msg: line(...words) });
const news = (msg: string, given: Given<PaomaMsg> = {}) =>
  push('GC_CHAT_PAOMA', { msg: { channel: 0, msg, isJson: 0, isRoll: 1, effect: 0, ...given } });
const texts = (channel: number) => ChatStore.data[channel].map(({ msg }) => msg);

beforeEach(() => {
  for (const channel of ChatStore.data.keys()) ChatStore.clear(channel);
  ChatStore.unread.fill(0);
  RoleData.data = Object.assign(new RoleBase(), { uuid: 'me' });
  RoleData.isRedbag = false;
  BlackList.set([]);
  rolled.length = 0;
  vi.clearAllMocks();
  ChatStore.on(heard, heard);
});

describe('what is kept', () => {
  test('a channel keeps its last 51 records', () => {
    for (let count = 1; count <= 60; count++) say(WORLD, String(count));
    expect([texts(WORLD).length, texts(WORLD)[0], texts(WORLD).at(-1)]).toEqual([51, '10', '60']);
  });

  test('a record that says nonsense is alone with it', () => {
    for (const value of ['{"toString":1}', '[[]]', 'null']) say(WORLD, `{"desc":${value},"1":${value}}`, 'other', 1);
    say(WORLD, '你好');
    expect(ChatStore.data[WORLD].map(getMsg)).toEqual(['', '', '', '你好']);
  });

  test('a history begins the channel of its first record anew; private records only come on top', () => {
    for (const channel of [WORLD, PRIVATE, XUMI]) say(channel, 'old');
    push('GC_CHAT_LIST', { list: [line(XUMI, 'a'), line(WORLD, 'b')] });
    push('GC_CHAT_LIST', { list: [line(PRIVATE, 'c')] });
    push('GC_CHAT_LIST', { list: [] });
    expect([texts(WORLD), texts(PRIVATE), texts(XUMI)]).toEqual([['old', 'b'], ['old', 'c'], ['a']]);
  });

  test('what a player has said can be taken away; broadcasts stay', () => {
    say(WORLD, 'bad', 'robber');
    say(WORLD, 'good');
    news('news', { channel: WORLD });
    push('GC_CHAT_RECORD_DEL', { uuid: 'robber' });
    expect(texts(WORLD)).toEqual(['good', 'news']);
  });

  test('a blocked player is neither kept, counted nor told of, in private either', () => {
    BlackList.add('robber');
    say(WORLD, 'x', 'robber');
    push('GC_CHAT_PRIVATE', { msg: line(PRIVATE, 'x', 'robber') });
    expect([texts(WORLD), ChatStore.redCnt, ChatStore.unread[WORLD], ChatStore.unread[PRIVATE]]).toEqual([[], 0, 0, 0]);
    expect([main.addChat, heard].map((told) => told.mock.calls.length)).toEqual([0, 0]);
  });
});

test('others count as unread and light the main screen, the player does not', () => {
  say(WORLD, 'a');
  say(CLAN, 'b', 'me');
  expect([ChatStore.redCnt, main.addChat.mock.calls.length, heard.mock.calls.length]).toEqual([1, 1, 2]);
  const packet = JSON.stringify({ desc: '', panelID: 1014 });
  RoleData.isRedbag = true;
  say(CLAN, packet, 'other', 2);
  expect([ChatStore.redCnt, main.addChat.mock.calls.length]).toEqual([2, 1]);
  RoleData.isRedbag = false;
  say(CLAN, packet, 'other', 2);
  expect(main.addChat).toHaveBeenCalledTimes(2);
});

describe('broadcasts', () => {
  const json = (card: object, given: Given<PaomaMsg> = {}) => news(JSON.stringify(card), { isJson: 2, ...given });

  test.each<[string, () => void, string[]]>([
    ['a text', () => news('恭喜'), ['恭喜']],
    ['one in a style', () => news('恭喜', { effect: 2 }), ['恭喜$$$2']],
    ['only some roll', () => news('恭喜', { isRoll: 0 }), []],
    ['a template, up to its link', () => json({ desc: '{1}得{2}{3}<a>看</a>', arg1: '甲', arg2: 0 }), ['甲得{2}{3}']],
    ['values are no places for others', () => json({ desc: '{1}{2}', arg1: '{2}', arg2: '乙' }), ['{2}乙']],
    [
      'colours of the server, no other markup',
      () => json({ desc: '得{1}', arg1: '<font color="#bd4b50">剑</font><b>' }),
      ['得<font color="#bd4b50">剑</font>&lt;b&gt;'],
    ],
    ['ten values', () => json({ desc: '{10}{1}', arg1: '甲', arg10: '癸' }), ['癸甲']],
    ['nothing that can not be read', () => news('{', { isJson: 2 }), []],
  ])('roll over the screen: %s', (_, send, expected) => {
    send();
    expect(rolled).toEqual(expected);
  });

  test('one that is only to roll is kept nowhere, and the quiz stays undisturbed', () => {
    news('恭喜', { channel: -1 });
    expect([ChatStore.data.flat(), rolled, heard.mock.calls.length]).toEqual([[], ['恭喜'], 1]);
    quiz.inStage.mockReturnValueOnce(true);
    news('静');
    expect([texts(0), rolled]).toEqual([['静'], ['恭喜']]);
  });
});

test('a value of the server may be a template with values of its own', () => {
  const { repeatSeparator } = ChatStore;
  expect(['{1}的{2}|j|甲', '{1}|j|甲|j|乙', '甲', undefined].map(repeatSeparator)).toEqual([
    '甲的',
    '甲|j|乙',
    '甲',
    undefined,
  ]);
});
