import { brief, keepColors, literal } from '../engine/text/written';
import { outside } from './install';

/** Separates the template of a server's text from its arguments. */
export const SEPARATOR = '||';

let bytes = new Uint8Array(0);
let view = new DataView(bytes.buffer);
let at = 0;

/** The readers below take their values from here. They throw a RangeError past the end. */
export function startReading(data: ArrayBuffer) {
  view = new DataView(data);
  bytes = new Uint8Array(data);
  at = 0;
}

export function int8() {
  return view.getInt8(at++);
}

export function int16() {
  at += 2;
  return view.getInt16(at - 2);
}

export function int32() {
  at += 4;
  return view.getInt32(at - 4);
}

export function uint32() {
  at += 4;
  return view.getUint32(at - 4);
}

export function float64() {
  at += 8;
  const value = view.getFloat64(at - 8);
  // Whatever is reckoned or drawn with an infinite one breaks.
  return Number.isFinite(value) ? value : 0;
}

/** A number that stands for a short text. */
export function radix36() {
  const value = uint32();
  return value === 0 ? '' : value.toString(36);
}

export function array<T>(read: () => T): T[] {
  const count = int16();
  const values: T[] = [];
  for (let index = 0; index < count; index++) values.push(read());
  return values;
}

export function optional<T>(read: () => T): T | null {
  return int8() === 0 ? null : read();
}

/** What the frame still holds. */
export function rest() {
  return bytes.subarray(at);
}

/** Reused by every text; a text longer than this is put together from pieces. */
const units: number[] = [];
const PIECE = 4096;

/** What a player calls himself, or something of his. */
export function text() {
  return brief(speech());
}

/** A text as somebody wrote it, however long that is. */
export function speech() {
  at += 2;
  const end = at + view.getUint16(at - 2);
  if (end > bytes.length) throw new RangeError('A text runs past the end of the frame');
  let whole = '';
  while (at < end) whole += readPiece(end);
  at = end;
  return whole;
}

/** A server's text in the language of the player. */
export function string() {
  return stringFormat(speech());
}

/** Decodes 16-bit units of 1 to 3 bytes each; the sums take the marker bits off. */
function readPiece(end: number) {
  let count = 0;
  let next = at;
  while (next < end && count < PIECE) {
    const first = bytes[next++];
    if (first < 0x80) {
      units[count++] = first;
    } else if (first < 0xe0) {
      units[count++] = (first << 6) + bytes[next++] - 0x3080;
    } else {
      units[count++] = (first << 12) + (bytes[next] << 6) + bytes[next + 1] - 0xe2080;
      next += 2;
    }
  }
  at = next;
  units.length = count;
  return String.fromCharCode.apply(null, units);
}

/**
 * Translates a server's text: whole, or as a template "{1} ... {9}" followed by its arguments. Those are often what
 * players call themselves: of all markup only colours count in them.
 */
export function stringFormat(text: string) {
  if (text === '') return '';
  if (!text.includes(SEPARATOR)) return outside.getLang(text);
  const [template, ...values] = text.split(SEPARATOR);
  return outside.getLang(template).replace(/\{([1-9])\}/g, (_, place) => {
    const value = values[place - 1];
    return value ? keepColors(outside.getLang(value), literal) : '';
  });
}
