import { Container, Rectangle, Sprite, type Texture } from 'pixi.js';
import { cutOut } from '../cutOut';
import { Node, type Size } from '../node';
import { Skin } from '../skin';
import { type Align, shares } from './layout';

type Glyphs = Map<string, Texture>;

const cutSheets = new WeakMap<Texture, Map<string, Glyphs>>();

/** The signs of a picture, cut once for all who show numbers with it. */
function glyphsOf(picture: Texture, sheet: string): Glyphs {
  const sheets = cutSheets.get(picture) ?? new Map<string, Glyphs>();
  cutSheets.set(picture, sheets);
  let glyphs = sheets.get(sheet);
  if (!glyphs) {
    const { height } = picture;
    const width = picture.width / sheet.length;
    const glyphAt = (place: number) => cutOut(picture, new Rectangle(place * width, 0, width, height));
    glyphs = new Map([...sheet].map((sign, place) => [sign, glyphAt(place)]));
    sheets.set(sheet, glyphs);
  }
  return glyphs;
}

/**
 * A number in painted digits. They stand side by side in one picture, in the order that `sheet` names: "-0123456789".
 * Signs that the sheet lacks are left out.
 */
export class DigitClip extends Node {
  private readonly source = new Skin(this, () => this.redraw());
  private readonly row = new Container();
  private signs = '0123456789';
  private shown = '';
  private spacing = 0;
  private alignment: Align = 'left';
  private size: Size = { width: 0, height: 0 };

  constructor() {
    super();
    this.setPicture(this.row);
  }

  /** The path of the picture that holds the digits. */
  get skin() {
    return this.source.path;
  }
  set skin(path: string) {
    this.source.path = path;
  }

  get sheet() {
    return this.signs;
  }
  set sheet(signs: string) {
    this.signs = signs;
    this.redraw();
  }

  get value(): string {
    return this.shown;
  }
  set value(value: string | number) {
    const next = String(value);
    if (next === this.shown) return;
    this.shown = next;
    this.redraw();
  }

  /** Added between the digits; below 0 they overlap. */
  get spaceX() {
    return this.spacing;
  }
  set spaceX(spacing: number) {
    this.spacing = spacing;
    this.redraw();
  }

  get align() {
    return this.alignment;
  }
  set align(align: Align) {
    this.alignment = align;
    this.onSized();
  }

  protected override measure(): Size {
    return this.size;
  }

  protected override onSized() {
    this.row.x = (this.width - this.size.width) * shares[this.align];
  }

  protected override onDestroy() {
    this.source.release();
    this.clear();
  }

  private clear() {
    for (const digit of this.row.removeChildren()) digit.destroy();
  }

  private redraw() {
    this.clear();
    const { texture } = this.source;
    const glyphs = texture && glyphsOf(texture, this.sheet);
    let right = 0;
    for (const sign of this.value) {
      const glyph = glyphs?.get(sign);
      if (!glyph) continue;
      const digit = this.row.addChild(new Sprite(glyph));
      digit.x = right && right + this.spacing;
      right = digit.x + glyph.width;
    }
    this.size = { width: right, height: right && texture ? texture.height : 0 };
    this.contentChanged();
    this.onSized();
  }
}
