import { Color } from 'pixi.js';
import { type Run, type TextStyle, textRuns } from './runs';

type Attributes = Record<string, string>;

interface OpenTag {
  name: string;
  style: TextStyle;
}

const spanTags = new Set(['span', 'font', 'a', 'b', 'i', 'u']);
const blockTags = new Set(['p', 'div']);
const entities: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'", nbsp: '\u00a0' };

const LARGEST_FONT = 200;
const LARGEST_IMAGE = 1000;

/**
 * Reads the game's markup into runs. Tags that it doesn't know are dropped. Broken markup is shown as well as
 * possible and named on the console, never thrown. The time it takes grows evenly with the text, whatever it holds.
 */
export function parseMarkup(markup: string, style: TextStyle): Run[] {
  return new Parser(markup, style).parse();
}

class Parser {
  private readonly runs: Run[] = [];
  private readonly open: OpenTag[] = [];
  /** How often each tag is open: a closing tag without its partner must not search the whole stack. */
  private readonly openCount = new Map<string, number>();
  /** The next run belongs on a line of its own, unless it is the first. */
  private blockEnded = false;
  private broken = false;

  constructor(
    private readonly markup: string,
    private readonly outerStyle: TextStyle,
  ) {}

  parse() {
    const { markup } = this;
    let textStart = 0;
    for (let start = markup.indexOf('<'); start >= 0; ) {
      const end = this.endOfTag(start);
      if (end > 0) {
        this.addText(markup.slice(textStart, start));
        this.readTag(markup.slice(start + 1, end));
        textStart = end + 1;
      }
      start = markup.indexOf('<', end > 0 ? end : start + 1);
    }
    this.addText(markup.slice(textStart));
    if (this.broken || this.open.length) console.warn('Broken markup:', markup.slice(0, 200));
    return this.runs;
  }

  private get style() {
    return this.open.at(-1)?.style ?? this.outerStyle;
  }

  /** -1 if what begins at `start` is no tag but a plain "<". */
  private endOfTag(start: number) {
    if (!/[a-z/!]/i.test(this.markup[start + 1] ?? '')) return -1;
    const end = findTagEnd(this.markup, start + 1);
    if (end < 0) this.broken = true;
    return end;
  }

  private readTag(tag: string) {
    const [, slash, name, rest] = /^(\/?)([a-z\d]*)(.*)$/is.exec(tag)!;
    if (slash) this.close(name.toLowerCase());
    else this.begin(name.toLowerCase(), rest);
  }

  private begin(name: string, rest: string) {
    if (name === 'br') this.add({ kind: 'break', style: this.style });
    else if (name === 'img') this.addImage(readAttributes(rest));
    else if (spanTags.has(name) || blockTags.has(name)) {
      if (blockTags.has(name)) this.endBlock();
      if (/(^|[\s"'])\/$/.test(rest)) return;
      this.open.push({ name, style: styleOf(name, readAttributes(rest), this.style) });
      this.openCount.set(name, (this.openCount.get(name) ?? 0) + 1);
    }
  }

  /** Closes a tag and all that were left open within it. */
  private close(name: string) {
    if (!spanTags.has(name) && !blockTags.has(name)) return;
    if (!this.openCount.get(name)) {
      this.broken = true;
      return;
    }
    let closed: string;
    do {
      closed = this.open.pop()!.name;
      this.openCount.set(closed, this.openCount.get(closed)! - 1);
      if (closed !== name) this.broken = true;
    } while (closed !== name);
    if (blockTags.has(name)) this.endBlock();
  }

  private endBlock() {
    const last = this.runs.at(-1);
    this.blockEnded = last !== undefined && last.kind !== 'break';
  }

  private addText(text: string) {
    const isGapOfBlocks = this.blockEnded && text.trim() === '';
    if (text && !isGapOfBlocks) for (const run of textRuns(decodeEntities(text), this.style)) this.add(run);
  }

  private addImage(attributes: Attributes) {
    const path = attributes.src ?? '';
    if (!isResourcePath(path)) {
      this.broken = true;
      return;
    }
    const css = declarations(attributes.style);
    const size = (name: string) =>
      numberWithin(css[name] ?? attributes[name], LARGEST_IMAGE) ?? Math.round(this.style.fontSize);
    this.add({ kind: 'image', path, width: size('width'), height: size('height'), style: this.style });
  }

  private add(run: Run) {
    if (this.blockEnded) this.runs.push({ kind: 'break', style: run.style });
    this.blockEnded = false;
    this.runs.push(run);
  }
}

/** Where the tag ends that began before `from`: signs in quotes don't count. -1 if another tag begins first. */
function findTagEnd(markup: string, from: number) {
  for (let index = from; index < markup.length; index++) {
    const sign = markup[index];
    if (sign === '>') return index;
    if (sign === '<') return -1;
    if (sign === '"' || sign === "'") {
      const closing = markup.indexOf(sign, index + 1);
      if (closing > 0) index = closing;
    }
  }
  return -1;
}

function readAttributes(text: string): Attributes {
  const attributes: Attributes = {};
  const attribute = /[\s/]*([^\s=/]+)\s*(?:=\s*(?:"([^"]*)"?|'([^']*)'?|([^\s"']+)))?/y;
  for (let found = attribute.exec(text); found; found = attribute.exec(text)) {
    attributes[found[1].toLowerCase()] = decodeEntities(found[2] ?? found[3] ?? found[4] ?? '');
  }
  return attributes;
}

/** "font-size:24px;color:#fff" by name. */
function declarations(css = ''): Attributes {
  const found: Attributes = {};
  for (const part of css.split(';')) {
    const colon = part.indexOf(':');
    if (colon > 0) found[part.slice(0, colon).trim().toLowerCase()] = part.slice(colon + 1).trim();
  }
  return found;
}

function styleOf(tag: string, attributes: Attributes, outer: TextStyle): TextStyle {
  const css = declarations(attributes.style);
  const style = { ...outer };
  style.color = validColor(css.color ?? attributes.color) ?? outer.color;
  style.fontSize = numberWithin(css['font-size'] ?? attributes.size, LARGEST_FONT) ?? outer.fontSize;
  style.stroke = numberWithin(css.stroke, LARGEST_FONT) ?? outer.stroke;
  style.strokeColor = validColor(css['stroke-color']) ?? outer.strokeColor;
  if (tag === 'b' || css['font-weight'] === 'bold') style.bold = true;
  if (tag === 'i') style.italic = true;
  if (tag === 'u' || tag === 'a') style.underline = true;
  if (css['text-decoration'] === 'none') style.underline = false;
  if (css['white-space'] === 'nowrap') style.noWrap = true;
  if (tag === 'a') style.link = safeTarget(attributes.href ?? '');
  return style;
}

function validColor(text: string | undefined) {
  if (!text) return undefined;
  try {
    return new Color(text).toHex();
  } catch {
    return undefined;
  }
}

function numberWithin(text: string | undefined, most: number) {
  const value = Number.parseFloat(text ?? '');
  return value > 0 ? Math.min(value, most) : undefined;
}

/** Addresses of any kind but http(s) are left out: markup may come from players. */
function safeTarget(href: string) {
  const target = href.trim();
  return target.includes(':') && !/^https?:\/\//i.test(target) ? '' : target;
}

/** Only pictures of the resource tree are shown: nothing that leads out of it. */
function isResourcePath(path: string) {
  return path !== '' && !/^\/|\/\/|\.\.|[:\\%\n\r\t]/.test(path);
}

function decodeEntities(text: string) {
  if (!text.includes('&')) return text;
  return text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z]{2,4}));/gi, (whole, decimal, hex, name) => {
    if (name) return entities[name.toLowerCase()] ?? whole;
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : whole;
  });
}
