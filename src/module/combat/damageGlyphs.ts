import { getBitBool } from '../../core/bits';
import { getLang, LangManager } from '../../core/screen';
import { txtNum } from '../../core/text';

/** The bits that tell what kind of blow it was. */
const CRITICAL = [1, 5];
const DODGED = [2, 6];
const MARKED = [4, 5];

/** Neighbouring digits lie over each other by a fifth. */
const STEP = 0.8;
const MARK_WIDTH = 40;
const MARK_Y = -10;
const DODGE_X = -82;

export interface HitLook {
  isCritical: boolean;
  isDodged: boolean;
  isMarked: boolean;
}

const hasAny = (flags: number, bits: readonly number[]) => bits.some((bit) => getBitBool(flags, bit));

export const lookOfHit = (flags: number): HitLook => ({
  isCritical: hasAny(flags, CRITICAL),
  isDodged: hasAny(flags, DODGED),
  isMarked: hasAny(flags, MARKED),
});

/** What the digits are painted like: losses of one's own side differ from the other's, and what heals from both. */
function digitsOf(value: number, { isCritical }: HitLook, side: number) {
  if (value <= 0) return 'r';
  if (isCritical) return 'y';
  return side === 1 ? 'red' : 'w';
}

/** The signs that have pictures of another name. */
const nameOf = (sign: string) => ({ '.': 'd', [getLang('万')]: 'w', [getLang('亿')]: 'y' })[sign] ?? sign;

function markOf({ isCritical }: HitLook, side: number) {
  if (isCritical) return 'ui/com/combat/ws_baoji.png';
  return `ui/com/combat/ws_${side === 1 ? 2 : 1}.png`;
}

export interface Glyph {
  path: string;
  x: number;
  y: number;
}

/** The pictures of a number, from right to left, and the width that they take. `widthOf` knows the loaded pictures. */
export function glyphsOf(value: number, look: HitLook, side: number, widthOf: (path: string) => number) {
  if (look.isDodged) {
    const path = LangManager.getUIPath('combat/zd_txt_shan.png');
    return { glyphs: [{ path, x: DODGE_X, y: 0 }], width: widthOf(path) };
  }
  const prefix = LangManager.getUIPath(`combat/${digitsOf(value, look, side)}`);
  const glyphs: Glyph[] = [];
  let width = 0;
  for (const sign of [...txtNum(Math.abs(value))].reverse()) {
    const path = `${prefix}${nameOf(sign)}.png`;
    width += widthOf(path) * STEP;
    glyphs.push({ path, x: -width, y: 0 });
  }
  if (look.isMarked) {
    width += MARK_WIDTH;
    glyphs.push({ path: markOf(look, side), x: -width, y: MARK_Y });
  }
  return { glyphs, width };
}
