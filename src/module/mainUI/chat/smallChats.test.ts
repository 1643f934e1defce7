import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Global } from '../../../core/Global';
import { blankWidget, showBlank, tap } from '../../../core/ui/testing';
import { BlackList } from '../../../data/BlackList';
import { RoleData } from '../../../data/RoleData';
import type { RowList } from '../../../engine/controls/RowList';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { ChatMsg, ChatQuickInfo, RoleBase } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import { JjcChatItem } from '../../comp/jjcChat/JjcChatItem';
import { ChatPanel } from './ChatPanel';
import { ChatQuickPanel } from './ChatQuickPanel';
import { ChatStore } from './ChatStore';
import { MarqueeBanner } from './MarqueeBanner';
import { MiniChat } from './MiniChat';
import type { MiniChatLine } from './MiniChatLine';

PlatformData.cur = new PlatformData();
const { sent, sentNow } = fakeServer();

const said = (msg: string, uuid = 'other') =>
  Object.assign(new ChatMsg(), { channel: 1, msg, roleBaseSend: Object.assign(new RoleBase(), { uuid, name: uuid }) });

/** Lets time pass in steps as short as those of the screen. */
function pass(ms: number) {
  for (let left = ms; left > 0; left -= 50) frame.tick(Math.min(left, 50));
}

beforeEach(() => {
  RoleData.data = Object.assign(new RoleBase(), { uuid: 'me' });
  BlackList.set([]);
});

test('a small chat shows the last three lines, no blocked player, and leads to the chat', () => {
  const mini = stage.addChild(blankWidget(MiniChat));
  const { chatPanel, iconRed, txtRed } = mini.ui;
  const lines = () => (chatPanel.children as MiniChatLine[]).map(({ data }) => data?.msg);
  BlackList.add('robber');
  ChatStore.unread[ChatStore.CHAT_CLAN] = 4;
  frame.tick();
  for (const [text, sender] of ['a', 'b', 'x robber', 'c', 'd'].map((line) => line.split(' '))) {
    mini.addChat(said(text, sender));
  }
  expect([lines(), iconRed.visible, txtRed.text]).toEqual([['b', 'c', 'd'], true, '4']);
  BlackList.add('other');
  frame.tick();
  expect(lines()).toEqual([]);

  const open = vi.spyOn(ChatPanel.getInstance(), 'open').mockImplementation(() => {});
  mini.emit('click');
  expect(open).toHaveBeenCalledWith(1);
  ChatStore.unread.fill(0);
  frame.tick();
  expect(iconRed.visible).toBe(false);
  mini.destroy();
});

test('however long the newest line is, the small chat shows its beginning', () => {
  const mini = stage.addChild(blankWidget(MiniChat));
  const { chatPanel } = mini.ui;
  chatPanel.height = 54;
  for (const text of ['a', '长'.repeat(500)]) mini.addChat(said(text));
  const [first, last] = chatPanel.children;
  expect([last.y, first.y < 0]).toEqual([0, true]);
  mini.destroy();
});

test('the talk of a contest is empty, and takes nothing, until the contest has told where it is', () => {
  const chat = stage.addChild(blankWidget(JjcChatItem));
  const { boxList, input, btnSend } = chat.ui;
  const list = boxList.children[0] as RowList<ChatMsg>;
  const write = () => {
    input.text = 'a';
    tap(btnSend);
    return sentNow();
  };
  ChatStore.addChat(Object.assign(said('broadcast'), { channel: ChatStore.CHAT_SYSTEM }));
  frame.tick();
  expect([list.entries.length, write()]).toEqual([0, []]);
  chat.type = ChatStore.CHAT_ZHUTIAN;
  expect(write()).toEqual([['CG_CHAT', ChatStore.CHAT_ZHUTIAN, 'a']]);
  chat.destroy();
});

const banner = MarqueeBanner.getInstance();
const text = banner.txt;
const rolling = () => (banner.parent === Global.topLayer ? text.html : '');

afterEach(() => banner.clear());

test('broadcasts roll one after the other, each after the last has gone', () => {
  banner.data = '一';
  banner.data = '二';
  pass(500 + 1000 + 3800 - 100);
  expect(rolling()).toBe('一');
  pass(100 + 500 + 100);
  expect(rolling()).toBe('二');
  pass(6000);
  expect(banner.parent).toBeNull();
});

test('a broadcast in a style slides in, a long one runs through at one pace', () => {
  banner.data = '一$$$2';
  pass(50);
  expect([text.html, banner.x > Global.STAGE_WIDTH - 50]).toEqual(['一', true]);
  pass(3000);
  expect(banner.x).toBe((Global.STAGE_WIDTH - 634) / 2);
  banner.clear();

  banner.data = '长'.repeat(100);
  const width = text.contentWidth;
  pass(500 + 4 * width - 100);
  expect([width > 1000, text.html !== '']).toEqual([true, true]);
  pass(200);
  expect([text.x, text.html]).toEqual([100 - width, '']);
});

test('clearing in the middle of a roll loses nothing that comes after', () => {
  for (const ms of [200, 1000, 5500]) {
    banner.data = '一';
    banner.data = '二';
    pass(ms);
    banner.clear();
    expect(banner.parent).toBeNull();
    banner.data = '三';
    pass(1000);
    expect(rolling()).toBe('三');
    banner.clear();
  }
});

test('quick phrases are asked for once, and said in the room', () => {
  const phrases = ChatQuickPanel.getInstance();
  const requests = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
  phrases.show();
  phrases.GC_CHAT_QUICK_LIST(['快来', '<b>'].map((content) => new ChatQuickInfo(content)));
  const { list, btnSend } = showBlank(ChatQuickPanel).ui;
  expect([requests(), list.selectedIndex]).toEqual([['CG_CHAT_QUICK_LIST'], 0]);
  list.selectedIndex = 1;
  const passes: (() => void)[] = [];
  const filter = vi.spyOn(PlatformData.cur, 'chatFilter').mockImplementation((text, pass) => {
    passes.push(() => pass(text));
  });
  for (const _ of [1, 2]) btnSend.emit('click');
  for (const pass of passes) pass();
  filter.mockRestore();
  expect([requests(), phrases.isOpen]).toEqual([['CG_CHAT 3 <b>'], false]);
  phrases.show();
  expect([requests(), phrases.isOpen, list.selectedIndex]).toEqual([[], true, 0]);
  phrases.close();
});
