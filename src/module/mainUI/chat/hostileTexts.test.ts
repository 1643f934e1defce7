import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { scene as itemScene } from '../../../../sandbox/scenes/ui/panel/mainUI/chat/ChatItem';
import { LangManager } from '../../../core/LangManager';
import { registerClasses } from '../../../core/registry';
import '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { buildScene, type Vars } from '../../../engine/scene/build';
import { stage } from '../../../engine/stage';
import { HtmlText } from '../../../engine/text/HtmlText';
import { type ChatMsg, type PaomaMsg, RoleBase } from '../../../net/wire/records';
import { lineOf } from '../../comp/jjcChat/JjcChatItem';
import { ChatItem } from './ChatItem';
import { ChatStore } from './ChatStore';
import './ChatDispatch';
import { getRollText } from './chatMarkup';
import { MiniChatLine } from './MiniChatLine';

registerClasses(import.meta.glob(['./module/comp/**/*.ts', '!**/*.test.ts'], { base: '../../..', eager: true }));

const { push } = fakeServer();
const WORLD = 1;
const ROBBER = { uuid: 'robber', name: '<b>||</b>确定' };

/** Each with what the player must see of it: its letters, and its faces in braces. */
const hostile: [kind: string, text: string, seen?: string][] = [
  ['markup', '</span><font color="#f00" size="200">红</font><img src="ui/com/a.png"/><br/>&lt;'],
  ['a link', '<a href="javascript:alert(1)">点我</a> <a href="https://example.org">领奖</a>'],
  ["the formatter's signs", '你好||{1}|j|$$$1'],
  ['a text that the game translates', '确定'],
  ['2,000 characters', '长a '.repeat(667).slice(0, 2000)],
  ['right to left', '\u202eשלום עולם مرحبا\u202c'],
  ['faces', '#05#好#99##5#', '{05}好#99##5#'],
  ['many lines', `上${'\n'.repeat(500)}下`, '上 下'],
];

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
  const vars: Vars = new Map();
  item.addChild(buildScene(itemScene, vars));
  item.onBuilt(vars);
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

test.each(hostile)("a player's text shows as what it is in every place: %s", (_, text, seen = text) => {
  push('GC_CHAT', { msg: { channel: WORLD, isJson: 0, msg: text, roleBaseSend: { uuid: 'x', name: '甲' } } });
  expect(bare(inPanel(said(), 'type1'))).toBe(bare(seen));
  expect(bare(markup(lineOf(said())))).toBe(bare(`[甲]${seen}`));
  expect(bare(read(Object.assign(new MiniChatLine(), { data: said() })))).toBe(bare(`[公][甲]:${seen}`));
  Object.assign(said().roleBaseSend, { uuid: 'me' });
  expect(bare(inPanel(said(), 'type2'))).toBe(bare(seen));
});

test.each(hostile)('it does so within a text of the server: %s', (_, text, seen = text) => {
  const news = JSON.stringify({ desc: '恭喜{1}<a href="x">前往</a>', arg1: text });
  push('GC_CHAT_PAOMA_LIST', { list: [{ channel: WORLD, isJson: 2, msg: news, effect: 0 }] });
  const record = ChatStore.data[WORLD].at(-1) as PaomaMsg;
  const withoutFaces = bare(seen).replace('{05}', '#05#');
  const item = chatItem(record);
  expect(bare(read(item.ui.txtLine))).toBe(`恭喜${withoutFaces}前往`);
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
