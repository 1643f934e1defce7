import { DOMAdapter } from 'pixi.js';
import { noteMeasured, noteUsed, onFaceCome } from './lateFaces';

/** What decides how wide a text is. */
export interface Face {
  font: string;
  fontSize: number;
  bold?: boolean;
  italic?: boolean;
  /** Added after every character. */
  letterSpacing?: number;
}

/** Widths are measured at one size and scaled: faces grow evenly. */
const REFERENCE_SIZE = 100;
const MOST_WIDTHS = 20_000;

type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

/** The face of texts that name none. It also has the characters that others lack. */
export const textFace = { font: 'Microsoft YaHei' };

let context: Context | undefined;
let measuredFont = '';
const widths = new Map<string, Map<string, number>>();
/** The one width of a face's ideographs: a screen brings hundreds of new ones. */
const ideographs = new Map<string, number>();

/** The canvas's name for a face, "bold 22px "Microsoft YaHei", sans-serif". */
export function canvasFont(face: Face, size = face.fontSize) {
  const slant = face.italic ? 'italic ' : '';
  const weight = face.bold ? 'bold ' : '';
  const reserve = face.font === textFace.font ? '' : `, "${textFace.font}"`;
  return `${slant}${weight}${size}px "${face.font}"${reserve}, sans-serif`;
}

onFaceCome((font, words) => {
  // A canvas goes on with the face that it has found for a name until it has heard another one.
  if (context) context.font = '10px serif';
  measuredFont = '';
  ideographs.delete(font);
  const known = widths.get(font);
  let hasChanged = false;
  for (const word of words) {
    const width = widthOf(word, font);
    hasChanged ||= known?.get(word) !== width;
    known?.set(word, width);
  }
  return hasChanged;
});

function measure(text: string, font: string) {
  context ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d') as Context;
  if (font !== measuredFont) {
    context.font = font;
    measuredFont = font;
  }
  return context.measureText(text).width / REFERENCE_SIZE;
}

function widthOf(text: string, font: string) {
  if (text.length > 1 || !isIdeograph(text.charCodeAt(0))) return measure(text, font);
  const width = ideographs.get(font) ?? measure(text, font);
  ideographs.set(font, width);
  return width;
}

/** In em, kept: the same few thousand characters and words come again and again. */
function keptWidth(text: string, font: string) {
  let known = widths.get(font);
  if (!known || known.size > MOST_WIDTHS) {
    known = new Map();
    widths.set(font, known);
  }
  let width = known.get(text);
  if (width === undefined) {
    width = widthOf(text, font);
    known.set(text, width);
    noteMeasured(text, font);
  } else noteUsed(text, font);
  return width;
}

const isIdeograph = (code: number) => code >= 0x3400 && code <= 0x9fff;

/** Blanks, digits and ideographs are as wide in any company; other neighbours are drawn closer to each other. */
function standsAlone(code: number) {
  return code === 0x20 || (code >= 0x30 && code <= 0x39) || isIdeograph(code);
}

function widthInEm(text: string, font: string) {
  let width = 0;
  let start = 0;
  for (let index = 0; index < text.length; index++) {
    if (!standsAlone(text.charCodeAt(index))) continue;
    if (index > start) width += keptWidth(text.slice(start, index), font);
    width += keptWidth(text[index], font);
    start = index + 1;
  }
  return start < text.length ? width + keptWidth(text.slice(start), font) : width;
}

/** How far the next text begins behind the start of this one. */
export function textWidth(text: string, face: Face) {
  const font = canvasFont(face, REFERENCE_SIZE);
  if (!face.letterSpacing) return widthInEm(text, font) * face.fontSize;
  let width = 0;
  for (const character of text) width += keptWidth(character, font) * face.fontSize + face.letterSpacing;
  return width;
}

const fullWidthMark = /[“”\u3000-\u303f\uff00-\uffef]/;

/** Two marks in a row, "】（", share the room between them: how much wider they are together than one by one. */
export function joint(before: string, after: string, face: Face) {
  if (face.letterSpacing || !fullWidthMark.test(before) || !fullWidthMark.test(after)) return 0;
  return textWidth(before + after, face) - textWidth(before, face) - textWidth(after, face);
}
