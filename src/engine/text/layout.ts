import { joint, textWidth } from './measure';
import type { Run, TextStyle } from './runs';

export type Align = 'left' | 'center' | 'right';

export interface LayoutOptions {
  /** Lines are broken at this width; without it only where the text says so. */
  wrapWidth?: number;
  align?: Align;
  /** Room between the lines. */
  leading?: number;
  /** The least height of a line. */
  lineHeight?: number;
}

interface Box {
  x: number;
  /** The top of the box's line. */
  y: number;
  width: number;
  /** The height of the box's line. */
  height: number;
  style: TextStyle;
}

export interface TextBox extends Box {
  text: string;
  baseline: number;
}

export interface ImageBox extends Box {
  path: string;
  imageHeight: number;
}

/** A text ready to be painted, in its own size, however much room there is for it. */
export interface TextLayout {
  width: number;
  height: number;
  texts: TextBox[];
  images: ImageBox[];
}

/** In em: the height of a line, and how far an ideograph's middle lies above the baseline. */
const LINE_HEIGHT = 1.1;
const MIDDLE = 0.37;
/** Widths are sums of fractions; a text must fit into its own width all the same. */
const TOLERANCE = 0.01;

/** The height of a line of text alone. */
export function lineHeightOf(fontSize: number) {
  return Math.round(fontSize * LINE_HEIGHT);
}

/** Of the free room, how much lies to the left of a text, or above it. */
export const shares = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/** Places runs on lines. Pure reckoning, so that every size is known in the call that sets a text. */
export function layOut(runs: readonly Run[], options: LayoutOptions = {}): TextLayout {
  const { wrapWidth = Infinity } = options;
  const lines = linesOf(runs, Infinity);
  const isTooWide = lines.some((line) => line.width > wrapWidth + TOLERANCE);
  return stack(isTooWide ? linesOf(runs, wrapWidth) : lines, options);
}

function linesOf(runs: readonly Run[], room: number) {
  const breaker = new LineBreaker(room);
  for (const run of runs) breaker.add(run);
  return breaker.finish();
}

/** The target of the link under a point of the layout, if there is a link. */
export function linkAt({ texts, images }: TextLayout, x: number, y: number) {
  const isHit = (box: Box) =>
    box.style.link !== undefined && x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height;
  return (texts.find(isHit) ?? images.find(isHit))?.style.link;
}

/** What of a run lies together on one line; an image has no text. */
interface Piece {
  run: Exclude<Run, { kind: 'break' }>;
  text: string;
  width: number;
}

interface Line {
  pieces: Piece[];
  width: number;
  /** Gives an empty line its height. */
  style: TextStyle;
}

const closingMarks = new Set('，。、；：？！）】》〉」』”’…—～·％,.;:?!)]}%');
const openingMarks = new Set('（【《〈「『“‘([{');
/** Blanks, single wide characters, and words of all others. */
const smallest = /[ \t]+|[“”…—\u2e80-\ud7ff\uf900-\uffef]|[\ud800-\udbff][\udc00-\udfff]|[^ \t“”…—\u2e80-\uffef]+|./gs;
const wide = /[“”…—\u2e80-\uffef]/;

function wholeOf(run: Piece['run']): Piece {
  if (run.kind === 'image') return { run, text: '', width: run.width };
  return { run, text: run.text, width: textWidth(run.text, run.style) };
}

function isBlank(piece: Piece) {
  return piece.text[0] === ' ' || piece.text[0] === '\t';
}

function mayBreak(before: Piece, after: Piece) {
  if (before.run.style.noWrap && after.run.style.noWrap) return false;
  const last = before.text.at(-1);
  const first = after.text[0];
  if (first !== undefined && closingMarks.has(first)) return false;
  if (last === undefined || first === undefined) return !isBlank(after);
  if (isBlank(after) || last === '\u00a0' || first === '\u00a0' || openingMarks.has(last)) return false;
  return isBlank(before) || wide.test(last) || wide.test(first);
}

/** Two pieces of a run are painted as one text, in which marks may stand closer. */
function gap(before: Piece | undefined, after: Piece) {
  if (before?.run !== after.run || after.run.kind !== 'text') return 0;
  return joint(before.text.at(-1)!, after.text[0], after.run.style);
}

/** The room that letter spacing leaves behind the last character. */
function tail(piece: Piece | undefined) {
  return piece?.run.kind === 'text' ? (piece.run.style.letterSpacing ?? 0) : 0;
}

/** Fills lines with words: pieces that may not be parted, even across the borders of runs. */
class LineBreaker {
  private readonly lines: Line[] = [];
  private pieces: Piece[] = [];
  private width = 0;
  private word: Piece[] = [];
  /** Blanks behind the last word count only when another word follows on the line. */
  private blank: Piece | undefined;

  constructor(private readonly room: number) {}

  add(run: Run) {
    if (run.kind === 'break') {
      this.endWord();
      this.endLine(run.style);
    } else if (this.room === Infinity) {
      this.put(wholeOf(run));
    } else if (run.kind === 'image') {
      this.addPiece(wholeOf(run));
    } else {
      for (const text of run.text.match(smallest)!) {
        this.addPiece({ run, text, width: textWidth(text, run.style) });
      }
    }
  }

  finish() {
    this.endWord();
    if (this.pieces.length) this.endLine(this.pieces[0].run.style);
    return this.lines;
  }

  private addPiece(piece: Piece) {
    const before = this.word.at(-1);
    if (before && mayBreak(before, piece)) this.endWord();
    this.word.push(piece);
  }

  private endWord() {
    const { word } = this;
    this.word = [];
    const blank = word.length && isBlank(word.at(-1)!) ? word.pop() : undefined;
    if (word.length) this.placeWord(word);
    this.blank = blank ?? this.blank;
  }

  private placeWord(word: Piece[]) {
    if (!this.fits(word) && this.pieces.length) this.endLine(word[0].run.style);
    if (this.fits(word)) for (const piece of word) this.put(piece);
    else for (const piece of word) this.putByCharacter(piece);
  }

  /** For words that are longer than a line, and for texts that run down a narrow column. */
  private putByCharacter(piece: Piece) {
    const { run, text } = piece;
    if (run.kind === 'image') this.putOnFreeLine(piece);
    for (const character of text) {
      this.putOnFreeLine({ run, text: character, width: textWidth(character, run.style) });
    }
  }

  private putOnFreeLine(piece: Piece) {
    if (!this.fits([piece]) && this.pieces.length) this.endLine(piece.run.style);
    this.put(piece);
  }

  private fits(word: readonly Piece[]) {
    let end = this.width + (this.blank?.width ?? 0);
    let before = this.blank ?? this.pieces.at(-1);
    for (const piece of word) {
      end += piece.width + gap(before, piece);
      before = piece;
    }
    return end - tail(before) <= this.room + TOLERANCE;
  }

  private put(piece: Piece) {
    const { blank } = this;
    this.blank = undefined;
    if (blank) this.put(blank);
    const last = this.pieces.at(-1);
    const width = piece.width + gap(last, piece);
    this.width += width;
    if (last?.run === piece.run && piece.text) {
      last.text += piece.text;
      last.width += width;
    } else {
      this.pieces.push({ ...piece });
    }
  }

  private endLine(style: TextStyle) {
    this.lines.push({ pieces: this.pieces, width: this.width - tail(this.pieces.at(-1)), style });
    this.pieces = [];
    this.width = 0;
    this.blank = undefined;
  }
}

function stack(lines: readonly Line[], { align = 'left', leading = 0, lineHeight = 0 }: LayoutOptions): TextLayout {
  const layout: TextLayout = { width: 0, height: 0, texts: [], images: [] };
  for (const line of lines) layout.width = Math.max(layout.width, line.width);
  for (const line of lines) {
    if (layout.height) layout.height += leading;
    const x = (layout.width - line.width) * shares[align];
    layout.height += placeLine(line, x, layout.height, lineHeight, layout);
  }
  return layout;
}

/** Adds a line's boxes to the layout and returns its height. */
function placeLine(line: Line, left: number, top: number, lineHeight: number, { texts, images }: TextLayout) {
  let fontSize = line.pieces.length ? 0 : line.style.fontSize;
  let height = lineHeight;
  for (const { run } of line.pieces) {
    fontSize = Math.max(fontSize, run.style.fontSize);
    if (run.kind === 'image') height = Math.max(height, run.height);
  }
  height = Math.max(height, lineHeightOf(fontSize));
  const baseline = top + height / 2 + fontSize * MIDDLE;
  let x = left;
  for (const { run, text, width } of line.pieces) {
    const box = { x, y: top, width, height, style: run.style };
    if (run.kind === 'image') images.push({ ...box, path: run.path, imageHeight: run.height });
    else texts.push({ ...box, text, baseline });
    x += width;
  }
  return height;
}
