import { getLang } from '../../../core/screen';
import { BR, font, greenColor } from '../../../core/text';
import { HtmlText } from '../../../engine/ui';
import type { ChatMsg } from '../../../net/wire/records';
import { type Card, cardOf, getMsg } from './chatMarkup';

// How a player's record is laid out. Figures come in pairs where what others say lies elsewhere than the own.

type Pair = readonly [other: number, own: number];

/** What of a row's layout shows beside the text. */
export type CardPart =
  'boxHero' | 'boxClan' | 'imgPacket' | 'boxHands' | 'boxTeam' | 'btnFriend' | 'boxReport' | 'imgRecruit';

interface CardLook {
  frame: string | ((card: Card) => string);
  /** How large the frame is; without it, as large as the text. */
  size?: readonly [width: number, height: number];
  /** Where the frame begins. */
  x?: Pair;
  /** Room below the text, within the frame. */
  room?: number;
  title?: (card: Card) => string;
  titleX?: Pair;
  titleY?: number;
  textX?: Pair;
  textY?: number;
  textWidth?: number;
  textSize?: number;
  textColor?: string;
  /** The text, where it is not what the record says. */
  text?: (message: string, card: Card) => string;
  part?: CardPart;
}

const picture = (name: string) => `ui/com/chat/${name}.png`;
const WIDE: Pair = [99, 2];

const link: CardLook = { frame: picture('ly_frame_ltk'), x: WIDE };

const members = ({ cnt, maxCnt }: Card) =>
  font(getLang('人数：{1}', [`${Number(cnt)}/${Number(maxCnt)}`]), greenColor, 20);

const looks = {
  plain: { frame: picture('ly_frame_ltk') },
  hero: { frame: picture('y_frame_yxdi'), size: [409, 153], x: WIDE, room: 80, part: 'boxHero' },
  clan: {
    frame: picture('m_frame_ghdi'),
    size: [409, 159],
    x: WIDE,
    title: ({ unionName }) => String(unionName ?? ''),
    titleX: [185, 89],
    textX: [185, 89],
    textY: 115,
    textWidth: 315,
    textSize: 20,
    text: (message, card) => (Number(card.isUnionCreate) === 2 ? members(card) + BR + message : message),
    part: 'boxClan',
  },
  packet: { frame: picture('h_frame_hbdi'), size: [411, 114], x: WIDE, part: 'imgPacket', textWidth: 290 },
  hands: {
    frame: picture('b_frame_fxdi'),
    size: [252, 138],
    x: [99, 154],
    textX: [235, 288],
    textY: 115,
    textWidth: 100,
    textSize: 20,
    textColor: '#9b4e41',
    part: 'boxHands',
  },
  team: { frame: picture('b_frame_swdi'), size: [409, 138], x: WIDE, text: () => '', part: 'boxTeam' },
  link,
  friends: {
    frame: picture('h_frame_zydi'),
    size: [409, 128],
    x: WIDE,
    title: () => '征友',
    textY: 124,
    part: 'btnFriend',
  },
  report: {
    frame: ({ isWin }) => picture(`z_frame_sbdi${isWin ? 1 : 2}`),
    size: [406, 146],
    x: WIDE,
    text: () => '',
    part: 'boxReport',
  },
  item: { frame: picture('ly_frame_ltk'), room: 80, textY: 111 },
  protectors: {
    frame: picture('zzddhf_frame_zhaomu'),
    size: [406, 124],
    x: WIDE,
    title: () => '招募护法',
    titleY: 83,
    textY: 124,
    part: 'imgRecruit',
  },
} satisfies Record<string, CardLook>;

type CardKind = keyof typeof looks;

const kinds: Record<number, CardKind> = { 1: 'hero', 3: 'friends', 4: 'report', 5: 'item', 7: 'protectors' };

function kindOf({ isJson }: ChatMsg, card: Card | null): CardKind {
  if (isJson <= 0) return 'plain';
  if (!card) return 'link';
  if (isJson !== 2) return kinds[isJson] ?? 'link';
  if (card.isUnionCreate) return 'clan';
  if (card.redBagType) return 'packet';
  if (card.isFingerGuess) return 'hands';
  return card.jjcTeamType ? 'team' : 'link';
}

/** Measures texts before any row shows them. */
const ruler = new HtmlText();
Object.assign(ruler, { raw: true, leading: 6 });

export const LEADING = 6;
const OWN_TEXT_END = 396;
const OWN_FRAME_END = 411;

/** Where all of a record lies in its row, which is as high as it says. */
export function layOutTalk(record: ChatMsg, isOwn: boolean) {
  const card = cardOf(record);
  const kind = kindOf(record, card);
  const look: CardLook = looks[kind];
  const side = Number(isOwn) as 0 | 1;
  const message = getMsg(record);
  const html = card && look.text ? look.text(message, card) : message;
  const { textWidth: width = 382, textSize: fontSize = 22, textY = 82, room = 22 } = look;
  Object.assign(ruler, { width, fontSize, html });
  const textWidth = html ? ruler.contentWidth : 0;
  const textHeight = html ? ruler.contentHeight : 0;
  const [frameWidth, leastHeight] = look.size ?? [Math.max(textWidth + 30, 78), 42];
  // However long a text is, it stays within its frame.
  const frameHeight = Math.max(leastHeight, textHeight + (look.size ? textY - 60 : room));
  const { frame, x, textX, titleX = [169, 73], titleY = 80 } = look;
  return {
    kind,
    card,
    part: card ? look.part : undefined,
    frame: {
      skin: typeof frame === 'string' ? frame : frame(card ?? {}),
      x: isOwn && !look.size ? OWN_FRAME_END - frameWidth : (x?.[side] ?? 99),
      width: frameWidth,
      height: frameHeight,
    },
    title: { text: (card && look.title?.(card)) ?? '', x: titleX[side], y: titleY },
    text: {
      html,
      width,
      fontSize,
      color: look.textColor ?? (isOwn ? '#747372' : '#5f5c56'),
      x: textX?.[side] ?? (isOwn ? OWN_TEXT_END - textWidth : 112),
      y: textY,
    },
    height: Math.max(frameHeight + 80, 130),
  };
}

export type TalkLayout = ReturnType<typeof layOutTalk>;

/** How high a text is that tells something of the game. */
export function heightOfLine(html: string) {
  Object.assign(ruler, { width: 430, fontSize: 22, html });
  return ruler.contentHeight;
}
