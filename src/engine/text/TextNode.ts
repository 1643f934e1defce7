import type { Point } from '../geometry';
import { installed } from '../install';
import { Node, type Size } from '../node';
import { type Fit, layOutWithin } from './fit';
import { watchFaces } from './lateFaces';
import { type Align, type LayoutOptions, layOut, shares, type TextLayout } from './layout';
import { textFace } from './measure';
import './painter';
import type { Run, TextStyle } from './runs';
import { type ShownText, TextPicture } from './TextPicture';

export type VerticalAlign = 'top' | 'middle' | 'bottom';

/**
 * What labels and markup have in common: how the text looks and how it lies in the node. The node is as large as its
 * text unless a size is set; then the text is aligned in it, and may reach out of it.
 */
export abstract class TextNode extends Node implements ShownText {
  protected readonly look: Required<Omit<TextStyle, 'link' | 'noWrap'>> = {
    font: textFace.font,
    fontSize: 20,
    color: '#ffffff',
    bold: false,
    italic: false,
    underline: false,
    stroke: 0,
    strokeColor: '#000000',
    letterSpacing: 0,
  };
  private readonly flow: Required<Omit<LayoutOptions, 'wrapWidth'>> = { align: 'left', leading: 0, lineHeight: 0 };
  private verticalAlign: VerticalAlign = 'top';
  private wraps = false;
  private fitting: Fit = false;
  private hasOwnFont = false;
  private isTextVisible = true;
  private isRaw = false;
  private runs: readonly Run[] | undefined;
  private laidOut: TextLayout | undefined;
  private wrapWidth: number | undefined;
  private painting: TextPicture | undefined;

  /** The face of texts that have none of their own when they are set. */
  static get defaultFont() {
    return textFace.font;
  }
  static set defaultFont(font: string) {
    textFace.font = font;
  }

  get font() {
    return this.look.font;
  }
  set font(font: string) {
    this.hasOwnFont = font !== '';
    this.setLook('font', font || textFace.font);
  }

  get fontSize() {
    return this.look.fontSize;
  }
  set fontSize(size: number) {
    this.setLook('fontSize', size);
  }

  get color() {
    return this.look.color;
  }
  set color(color: string) {
    this.setLook('color', color);
  }

  get bold() {
    return this.look.bold;
  }
  set bold(bold: boolean) {
    this.setLook('bold', bold);
  }

  get underline() {
    return this.look.underline;
  }
  set underline(underline: boolean) {
    this.setLook('underline', underline);
  }

  /** The width of the outline; 0 for none. */
  get stroke() {
    return this.look.stroke;
  }
  set stroke(width: number) {
    this.setLook('stroke', width);
  }

  get strokeColor() {
    return this.look.strokeColor;
  }
  set strokeColor(color: string) {
    this.setLook('strokeColor', color);
  }

  get letterSpacing() {
    return this.look.letterSpacing;
  }
  set letterSpacing(spacing: number) {
    this.setLook('letterSpacing', spacing);
  }

  get align() {
    return this.flow.align;
  }
  set align(align: Align) {
    this.setFlow('align', align);
  }

  get valign() {
    return this.verticalAlign;
  }
  set valign(align: VerticalAlign) {
    this.verticalAlign = align;
    this.painting?.update();
  }

  /** Room between the lines. */
  get leading() {
    return this.flow.leading;
  }
  set leading(leading: number) {
    this.setFlow('leading', leading);
  }

  /** The least height of a line. */
  get lineHeight() {
    return this.flow.lineHeight;
  }
  set lineHeight(height: number) {
    this.setFlow('lineHeight', height);
  }

  /** Breaks lines at the width that is set; without one the text goes on. */
  get wordWrap() {
    return this.wraps;
  }
  set wordWrap(wraps: boolean) {
    if (wraps === this.wraps) return;
    this.wraps = wraps;
    this.contentChanged();
    this.painting?.update();
  }

  /**
   * Keeps a text of any length within the width that is set: it gets smaller, down to what can be read, and then ends
   * in "…", or, if it must stay `'whole'`, as small as it takes. One that wraps gets smaller until the height that is
   * set is enough, and is never cut.
   */
  get fit(): Fit {
    return this.fitting;
  }
  set fit(fit: Fit) {
    if (fit === this.fitting) return;
    this.fitting = fit;
    this.reflow();
  }

  /** Shows the text as it is, without a translation: for names and whatever else players wrote. */
  get raw() {
    return this.isRaw;
  }
  set raw(raw: boolean) {
    this.isRaw = raw;
    this.textChanged();
  }

  /** The text's lines, made when somebody asks for them. */
  get layout(): TextLayout {
    const wrapWidth = this.wraps && this.hasOwnWidth ? this.width : undefined;
    if (!this.laidOut || wrapWidth !== this.wrapWidth) {
      const runs = this.runs ?? this.readRuns();
      this.runs = runs;
      this.wrapWidth = wrapWidth;
      this.laidOut = watchFaces(this, () => this.layOut(runs, { ...this.flow, wrapWidth }));
    }
    return this.laidOut;
  }

  /** Where the text begins in the node. */
  get origin(): Point {
    const { layout } = this;
    return {
      x: (this.width - layout.width) * shares[this.align],
      y: (this.height - layout.height) * shares[this.valign],
    };
  }

  /** Lays the text out anew. */
  reflow() {
    this.runs = undefined;
    this.laidOut = undefined;
    this.painting?.update();
    if (!this.hasOwnWidth || !this.hasOwnHeight) this.contentChanged();
  }

  /** The letters look other now, even if each is as wide as before. */
  faceCame() {
    this.painting?.repaint();
    this.reflow();
  }

  protected translated(text: string) {
    return this.isRaw ? text : installed.translate(text);
  }

  /** The present text as runs. */
  protected abstract readRuns(): Run[];

  /** To be called when the text itself has changed. */
  protected textChanged() {
    if (!this.hasOwnFont) this.look.font = textFace.font;
    if (!this.painting) {
      this.painting = new TextPicture(this);
      this.painting.visible = this.isTextVisible;
      this.setPicture(this.painting);
    }
    this.reflow();
  }

  /** Hides the text, not its size. */
  protected get textVisible() {
    return this.isTextVisible;
  }
  protected set textVisible(visible: boolean) {
    this.isTextVisible = visible;
    if (this.painting) this.painting.visible = visible;
  }

  protected override measure(): Size {
    return this.layout;
  }

  protected override onSized() {
    if (this.fitting) this.laidOut = undefined;
    this.painting?.update();
  }

  protected override onEnter() {
    this.painting?.update();
  }

  protected override onLeave() {
    this.painting?.rest();
  }

  private layOut(runs: readonly Run[], options: LayoutOptions) {
    if (!this.fitting || !this.hasOwnWidth) return layOut(runs, options);
    const room = { width: this.width, height: this.hasOwnHeight ? this.height : Infinity };
    return layOutWithin(room, runs, options, this.fitting);
  }

  private setLook<Key extends keyof typeof this.look>(key: Key, value: (typeof this.look)[Key]) {
    if (value === this.look[key]) return;
    this.look[key] = value;
    this.reflow();
  }

  private setFlow<Key extends keyof typeof this.flow>(key: Key, value: (typeof this.flow)[Key]) {
    if (value === this.flow[key]) return;
    this.flow[key] = value;
    this.reflow();
  }
}
