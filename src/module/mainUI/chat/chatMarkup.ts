import { parseJson, textOf } from '../../../core/json';
import { getLang } from '../../../core/screen';
import { esc, font, SPACE } from '../../../core/text';
import { brief, keepColors, oneLine } from '../../../engine/text/written';
import { MsgHandler } from '../../../net/MsgHandler';
import { type ChatMsg, PaomaMsg } from '../../../net/wire/records';
import { withEmoji } from './emoji';

// Turns chat records into markup. Only templates of the server carry markup of their own, of which the texts on the
// screen know a few harmless tags. Whatever players wrote or call themselves shows as it is, with faces.

export type ChatRecord = ChatMsg | PaomaMsg;

/** What a structured record holds besides its text: plain values, whatever else stood there. */
export type Card = Readonly<Record<string, string | number | boolean | undefined>>;

/** Of the arguments of a player's record, the others are for its card alone. */
const LAST_ARGUMENT = 6;
const JSON_BROADCAST = 2;

const MESSAGE_EMOJI = 36;
const MINI_EMOJI = 20;
const PHRASE_EMOJI = 22;

const MINI_NAME = '#4f8b85';
export const miniColor = '#d1d1d1';
/** By channel. Those of the contests have none. */
export const miniHead = ['系', '公', '部', '场', '私'];

const cards = new WeakMap<ChatRecord, Card | null>();

/** Nothing for a plain record, and for one that can't be read. */
export function cardOf(record: ChatRecord): Card | null {
  const isStructured = record instanceof PaomaMsg ? record.isJson === JSON_BROADCAST : record.isJson > 0;
  if (!isStructured) return null;
  let card = cards.get(record);
  if (card === undefined) {
    const parsed = parseJson(record.msg);
    card = typeof parsed === 'object' && parsed ? plainValues(parsed) : null;
    cards.set(record, card);
  }
  return card;
}

const plainValues = (read: object): Card =>
  Object.fromEntries(Object.entries(read).filter(([, value]) => typeof value !== 'object'));

/** A player's text is one line of sane length, however he has broken it. "$" is encoded, too: it means something to the banner. */
export const asWritten = (text: string) => esc(brief(oneLine(text))).replaceAll('$', '&#36;');

const asValue = (text: string) => keepColors(brief(oneLine(text)), asWritten);

const argument = (value: unknown) => asValue(getLang(textOf(value)));

/** Puts values into the places {1} to {10}. They are not looked through for further places. */
const fillIn = (template: string, valueAt: (place: number, token: string) => string) =>
  template.replace(/\{(10|[1-9])\}/g, (token, place) => valueAt(Number(place), token));

/** A text of the server: whole, or a template and what fills it in, which may come from players. */
function serverText(text: string) {
  const [template, ...values] = text.split(MsgHandler.SEPARATOR);
  return values.length ? fillIn(getLang(template), (place) => argument(values[place - 1])) : getLang(template);
}

/** One value of a structured record. It may be a template of the server with values of its own. */
export function repeatSeparator(value: unknown): string | undefined {
  if (value === undefined || value === null) return undefined;
  const text = textOf(value);
  if (!text.includes(MsgHandler.SEPARATOR_JSON)) return argument(text);
  return serverText(text.replace(MsgHandler.SEPARATOR_JSON, MsgHandler.SEPARATOR));
}

function broadcast(record: PaomaMsg) {
  if (record.isJson !== JSON_BROADCAST) return serverText(record.msg);
  const { desc = '', ...values } = cardOf(record) ?? {};
  return fillIn(getLang(textOf(desc)), (place, token) => {
    const value = values[`arg${place}`];
    return value ? asValue(textOf(value)) : token;
  });
}

/** What a record says, without its faces. */
export function getRealContent(record: ChatRecord) {
  if (record instanceof PaomaMsg) return broadcast(record);
  // Without a sender it is the server that speaks.
  if (record.isJson <= 0) return record.roleBaseSend.uuid ? asWritten(record.msg) : serverText(record.msg);
  const card = cardOf(record);
  if (!card) return '';
  return fillIn(getLang(textOf(card.desc)), (place) =>
    place <= LAST_ARGUMENT ? (repeatSeparator(card[place]) ?? '') : '',
  );
}

export const getMsg = (record: ChatRecord) => withEmoji(getRealContent(record), MESSAGE_EMOJI);

/** A text of the game's own, such as a quick phrase. */
export const getMsgByStr = (text: string) => withEmoji(asWritten(text), PHRASE_EMOJI);

export const getMiniMsg = (record: ChatRecord) => font(withEmoji(getRealContent(record), MINI_EMOJI), miniColor);

/** "[公] [name]: "; nothing for a record without a sender. */
export function getMiniHead(record: ChatRecord) {
  if (record instanceof PaomaMsg) return '';
  const letter = miniHead[record.channel];
  const channel = letter ? `[${getLang(letter)}]${SPACE}` : '';
  const name = font(asWritten(record.roleBaseSend.name), MINI_NAME);
  return `${channel}${font('[', miniColor)}${name}${font(`]:${SPACE}`, miniColor)}`;
}

/** What rolls over the screen of a broadcast: links can't be pressed there. Nothing for one that can't be read. */
export function getRollText(record: PaomaMsg) {
  if (record.isJson === JSON_BROADCAST && !cardOf(record)) return '';
  const text = broadcast(record);
  const line = record.isJson === JSON_BROADCAST ? text.split('<a')[0] : text;
  return record.effect > 0 ? `${line}$$$${record.effect}` : line;
}
