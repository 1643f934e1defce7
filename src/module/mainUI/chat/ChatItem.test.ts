import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { scene as itemScene } from '../../../../sandbox/scenes/ui/panel/mainUI/chat/ChatItem';
import { registerClasses } from '../../../core/registry';
import { LangManager } from '../../../core/screen';
import '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { loader } from '../../../engine/loader';
import type { SceneEntry } from '../../../engine/scene/format';
import { stage } from '../../../engine/stage';
import { HtmlText, Label, type Node } from '../../../engine/ui';
import { type ChatMsg, type PaomaMsg, RoleBase } from '../../../net/wire/records';
import { lineOf } from '../../comp/jjcChat/JjcChatItem';
import { TalkBubble } from '../../places/TalkBubble';
import '../../social/friend/FriendDispatch';
import { ChatItem } from './ChatItem';
import { ChatStore } from './ChatStore';
import './ChatDispatch';
import { getRollText } from './chatMarkup';
import { hostileTexts } from './hostileTexts';
import { MiniChatLine } from './MiniChatLine';

registerClasses(import.meta.glob(['./module/comp/**/*.ts', '!**/*.test.ts'], { base: '../../..', eager: true }));

loader.keep(ChatItem.scene, itemScene);

const { push, sent } = fakeServer();
const WORLD = 1;
const ROBBER = { uuid: 'robber', name: '<b>||</b>确定' };

/** What a text shows, read from its lines. Blanks at their ends are not drawn. */
function read(text: HtmlText) {
  const { texts, images } = text.layout;
  const faces = images.map(({ path, x, y }) => ({ x, y, text: `{${/(\d\d)\.png/.exec(path)?.[1] ?? path}}` }));
  const parts = [...texts, ...faces].sort((one, other) => one.y - other.y || one.x - other.x);
  return parts.map((part) => part.text).join('');
}

const markup = (html: string) => read(Object.assign(new HtmlText(), { raw: true, html }));
const bare = (text: string) => text.replace(/\s+/g, '');

function chatItem(entry: ChatMsg | PaomaMsg) {
  const item = stage.addChild(new ChatItem());
  item.data = entry;
  return item;
}

/** The text of a message in the chat panel, from a player or from the one who plays. */
const inPanel = (record: ChatMsg, side: 'type1' | 'type2') => {
  const item = chatItem(record);
  const text = item.ui[side].find('txtMsg') as HtmlText;
  const isHigh = item.height >= text.contentHeight + 80;
  const seen = read(text);
  item.destroy();
  return isHigh ? seen : 'The row is too low';
};

beforeAll(() => {
  LangManager.init('en');
  LangManager.initText({ lang: { 确定: 'OK' } });
});
afterAll(() => LangManager.init('cn'));

beforeEach(() => {
  ChatStore.clear(WORLD);
  RoleData.data = Object.assign(new RoleBase(), { uuid: 'me' });
});

const said = () => ChatStore.data[WORLD].at(-1) as ChatMsg;

test.each(hostileTexts)("a player's text shows as what it is in every place: %s", (_, text, seen = text) => {
  push('GC_CHAT', { msg: { channel: WORLD, isJson: 0, msg: text, roleBaseSend: { uuid: 'x', name: '甲' } } });
  expect(bare(inPanel(said(), 'type1'))).toBe(bare(seen));
  expect(bare(markup(lineOf(said())))).toBe(bare(`[甲]${seen}`));
  expect(bare(read(Object.assign(new MiniChatLine(), { data: said() })))).toBe(bare(`[公][甲]:${seen}`));
  const bubble = new TalkBubble();
  bubble.show(text, false);
  expect(bare(read(bubble.children.find((part) => part instanceof HtmlText)!))).toBe(bare(seen));
  Object.assign(said().roleBaseSend, { uuid: 'me' });
  expect(bare(inPanel(said(), 'type2'))).toBe(bare(seen));
});

test.each(hostileTexts)('it does so within a text of the server: %s', (_, text, seen = text) => {
  const news = JSON.stringify({ desc: '恭喜{1}<a href="x">前往</a>', arg1: text });
  push('GC_CHAT_PAOMA_LIST', { list: [{ channel: WORLD, isJson: 2, msg: news, effect: 0 }] });
  const record = ChatStore.data[WORLD].at(-1) as PaomaMsg;
  const withoutFaces = bare(seen).replace('{05}', '#05#');
  const item = chatItem(record);
  expect(bare(read(item.ui.type0.find('txtLine') as HtmlText))).toBe(`恭喜${withoutFaces}前往`);
  expect(bare(markup(getRollText(record)))).toBe(`恭喜${withoutFaces}`);
  item.destroy();

  // The server's own sign for the arguments within an argument.
  const unsigned = (words: string) => words.replace('|j|', '');
  const card = JSON.stringify({ desc: '<font color="#0a0">{1}</font>!', 1: unsigned(text) });
  push('GC_CHAT', { msg: { channel: WORLD, isJson: 3, msg: card, roleBaseSend: { uuid: 'x' } } });
  expect(bare(inPanel(said(), 'type1'))).toBe(`${text === '确定' ? 'OK' : bare(unsigned(seen))}!`);
});

test('names are no markup either, and links of the server lead to the web alone', () => {
  push('GC_CHAT', { msg: { channel: WORLD, isJson: 0, msg: '好', roleBaseSend: ROBBER } });
  const name = said().roleBaseSend.name;
  expect(markup(lineOf(said()))).toBe(`[${name}]好`);
  const desc =
    '<a href="javascript:x()">一</a><a href="https://a.cn">二</a><script>三</script><img src="http://x/y.png"/>';
  push('GC_CHAT_PAOMA_LIST', { list: [{ channel: WORLD, isJson: 0, msg: desc }] });
  const { texts, images } = Object.assign(new HtmlText(), { html: ChatStore.getMsg(said()) }).layout;
  expect(texts.map(({ style }) => style.link)).toEqual(['', 'https://a.cn', undefined]);
  expect(images).toEqual([]);
});

const sender = { uuid: 'x', name: '甲', svrIndex: 3, systemSet: 0 };

/** A record of another player's, and what a tap on it asks for. */
const cards: [kind: string, isJson: number, card: object, asks: string, shows: string[]][] = [
  ['a hero', 1, { zhandouli: 12_300, heroUuid: 'h' }, 'CG_HERO_SHARE_DATA 0 x 3 h', ['boxHero', '1.23万']],
  ['a clan', 2, { isUnionCreate: 2, cnt: 12, maxCnt: 30, panelID: 8, param: 'p' }, 'CG_PANEL_OPEN 8 p 0', ['boxClan']],
  ['a red packet', 2, { redBagType: 1, panelID: 14 }, 'CG_PANEL_OPEN 14  0', ['imgPacket']],
  ['a game of hands', 2, { isFingerGuess: 1, tip: '来', panelID: 9 }, 'CG_PANEL_OPEN 9  0', ['boxHands', '来']],
  ['a team', 2, { jjcTeamType: 1, teamName: '<b>', panelID: 9 }, 'CG_PANEL_OPEN 9  0', ['boxTeam', '<b>']],
  ['a link that leads nowhere', 2, {}, '', []],
  ['what only looks like a clan', 2, { isUnionCreate: 2, unionName: { toString: 1 }, cnt: { valueOf: 1 } }, '', []],
  ['a wish for friends', 3, {}, 'CG_FRIEND_ADD x', ['btnFriend', '征友']],
  [
    'a lost fight',
    4,
    { isWin: 0, 2: '甲', 3: '乙', videoUuid: 'v' },
    'CG_COMBAT_VIDEO_REPEAT v 0',
    ['boxReport', '败', '胜'],
  ],
  ["a team's fight", 4, { jjcTeamType: 1, videoUuid: 'v' }, 'CG_JJCTEAM_VIDEO v', ['boxReport', '【决战武神】战报']],
  ['an item', 5, { equipID: 7, index: 2 }, 'CG_BAG_SHARE_DATA x 3 7|2', []],
  ['a call for protectors', 7, { id: 4 }, 'CG_THRONE_HUFA_QUERY 4 x', ['imgRecruit', '招募护法']],
];

/** The names and texts of all that is seen within a node. */
function seenIn(node: Node): string[] {
  if (!node.visible) return [];
  const text = node instanceof Label ? [node.text] : [];
  return [node.name, ...text, ...node.children.flatMap(seenIn)];
}

test.each(cards)('a player shares %s', (_, isJson, card, asks, shows) => {
  push('GC_CHAT', {
    msg: { channel: WORLD, isJson, msg: JSON.stringify({ desc: '看', ...card }), roleBaseSend: sender },
  });
  const item = chatItem(said());
  expect(seenIn(item.ui.type1)).toEqual(expect.arrayContaining(shows));
  sent.length = 0;
  for (const _ of [1, 2]) item.ui.type1.find('imgBubble')!.emit('click');
  expect(sent.map(({ name, fields }) => [name, ...Object.values(fields)].join(' ')).join()).toBe(asks);

  // The same row for somebody who only talks, and for what nobody can read.
  sent.length = 0;
  for (const kind of [0, isJson]) {
    push('GC_CHAT', { msg: { channel: WORLD, isJson: kind, msg: '{', roleBaseSend: sender } });
    item.data = said();
    item.ui.type1.find('imgBubble')!.emit('click');
  }
  expect(sent).toEqual([]);
  item.destroy();
});

test('whose call for friends has led to nothing can be asked again at once', () => {
  const card = { desc: '看' };
  push('GC_CHAT', { msg: { channel: WORLD, isJson: 3, msg: JSON.stringify(card), roleBaseSend: sender } });
  const item = chatItem(said());
  sent.length = 0;
  for (const _ of [1, 2]) {
    item.ui.type1.find('imgBubble')!.emit('click');
    push('GC_FRIEND_ADD_FAIL', { uuid: sender.uuid });
  }
  expect(sent.map(({ name }) => name)).toEqual(['CG_FRIEND_ADD', 'CG_FRIEND_ADD']);
  item.destroy();
});

test.each([
  ['its level', 3, 0, '[仙班三级]'],
  ['no level', 0, 0, ''],
  ['a hidden one', 3, 1 << 3, ''],
])('a sender shows %s', (_, vipLv, systemSet, seen) => {
  push('GC_CHAT', {
    msg: { channel: WORLD, isJson: 0, vipLv, svrName: '一区', roleBaseSend: { ...sender, systemSet } },
  });
  const item = chatItem(said());
  const text = (name: string) => (item.ui.type1.find(name) as Label).text;
  expect([text('txtVip'), text('txtName')]).toEqual([seen, '一区 甲']);
  item.destroy();
});

/** A scene whose parts lie in a box each. */
const boxed = (entry: SceneEntry): SceneEntry => ({
  ...entry,
  child: entry.child?.map((part) => ({ type: 'Box', child: [boxed(part)] })),
});

function partOf(node: Node, name: string): Node | undefined {
  return node.name === name ? node : node.children.map((part) => partOf(part, name)).find(Boolean);
}

test.each([
  ['with the parts where they are', itemScene],
  ['with each in a box', boxed(itemScene)],
])('a row builds what its records show, and keeps that for others: a scene %s', (_, scene) => {
  loader.keep(ChatItem.scene, scene);
  const item = stage.addChild(new ChatItem());
  const { type0, type1, type2 } = item.ui;
  const show = (uuid: string, isJson: number) => {
    push('GC_CHAT', { msg: { channel: WORLD, isJson, msg: '{"zhandouli":1}', roleBaseSend: { ...sender, uuid } } });
    item.data = said();
    const parts = [type0, type1, type2, ...[type1, type2].flatMap((talk) => partOf(talk, 'boxHero') ?? [])];
    const namesOf = (nodes: Node[]) => nodes.map(({ name }) => name).join();
    return [
      namesOf(parts.filter(({ children }) => children.length)),
      namesOf(parts.slice(0, 3).filter(({ visible }) => visible)),
    ];
  };
  expect(show('x', 0)).toEqual(['type1', 'type1']);
  expect(show('x', 1)).toEqual(['type1,boxHero', 'type1']);
  const head = partOf(type1, 'heroHead');
  expect(show('me', 0)).toEqual(['type1,type2,boxHero', 'type2']);
  expect(show('x', 6)).toEqual(['type0,type1,type2,boxHero', 'type0']);
  show('x', 1);
  expect(seenIn(type1)).toContain('heroHead');
  expect(partOf(type1, 'heroHead')).toBe(head);
  item.destroy();
});
