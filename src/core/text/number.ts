import { Global } from '../Global';
import { getLang } from '../LangManager';

/** From each number on, the unit that counts are given in and the decimals that they keep. */
const shortForms = [
  { from: 1e11, unit: 1e8, word: '亿', decimals: 0 },
  { from: 1e10, unit: 1e8, word: '亿', decimals: 1 },
  { from: 1e9, unit: 1e8, word: '亿', decimals: 2 },
  { from: 1e8, unit: 1e8, word: '亿', decimals: 3 },
  { from: 1e7, unit: 1e4, word: '万', decimals: 0 },
  { from: 1e6, unit: 1e4, word: '万', decimals: 1 },
  { from: 1e4, unit: 1e4, word: '万', decimals: 2 },
];

/** A count as short text: 12345 is 1.23万. It is cut, never rounded up: nobody owns more than they read. */
export function txtNum(value: number) {
  const form = shortForms.find(({ from }) => value >= from);
  if (!form || value === 10000) return String(value);
  const precision = 10 ** form.decimals;
  return Math.floor((value * precision) / form.unit) / precision + getLang(form.word);
}

/** 0.256 is 26% or, with one decimal, 25.6%. */
export function toPercent(ratio: number, decimals = 0) {
  return `${(ratio * 100).toFixed(decimals)}%`;
}

/**
 * Spells a whole number with the words for 0 to 9 and those for 10, 100, 1000 and 10000. Up to 9999 it is read place
 * by place, a gap as one zero: 1001 is 一千零一. What lies above is the same again, followed by the word for 10000.
 */
function spell(value: number, digits: readonly string[], places: readonly string[]): string {
  // Below zero there is nothing to count, and no end to what is infinite.
  if (!(value > 0 && value < Infinity)) return digits[0];
  const high = Math.floor(value / 10000);
  let text = high ? spell(high, digits, places) + places[3] : '';
  let gap = false;
  for (let power = 3; power >= 0; power--) {
    const digit = Math.floor(value / 10 ** power) % 10;
    if (digit) text += (gap && text ? digits[0] : '') + digits[digit] + (power ? places[power - 1] : '');
    gap = digit === 0;
  }
  return text;
}

/** The same with 10 to 19 as they are spoken: 十五 in place of 一十五. */
function spellShort(value: number, digits: readonly string[], places: readonly string[]) {
  const text = spell(value, digits, places);
  return value >= 10 && value < 20 ? text.slice(digits[1].length) : text;
}

const digitWords = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九'];
const placeWords = ['十', '百', '千', '万'];

/** Other languages can't put numbers together from such words: from 10 on they show digits. */
const needsDigits = (value: number, digits: readonly string[]) => value >= 10 && digits[1] !== digitWords[1];

/** A number in Chinese, 15 as 一十五. */
export function toChinesNum(value: number) {
  const digits = digitWords.map((word) => getLang(word));
  if (needsDigits(value, digits)) return String(value);
  return spell(
    value,
    digits,
    placeWords.map((word) => getLang(word)),
  );
}

/** A number in Chinese, 15 as 十五. */
export function numberToChinese(value: number) {
  const digits = getLang(digitWords.join()).split(',');
  if (needsDigits(value, digits)) return String(value);
  return spellShort(value, digits, getLang(placeWords.join()).split(','));
}

/** A number from 0 to 99 in the numeral words of `Global`. */
export function getChineseNum(value: number) {
  const words = Global.txtNum;
  return needsDigits(value, words) ? String(value) : spellShort(value, words, words.slice(10));
}
