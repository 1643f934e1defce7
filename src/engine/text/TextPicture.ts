import { Container, Sprite, type Texture } from 'pixi.js';
import type { Point } from '../geometry';
import type { TextLayout } from './layout';

/** What a picture shows; asked for only when it is about to be drawn. */
export interface ShownText {
  readonly layout: TextLayout;
  /** Where the layout begins in the picture's parent. */
  readonly origin: Point;
  readonly onStage: boolean;
}

/** What holds the painted texts of several pictures. */
interface Page {
  take(picture: TextPicture): void;
  release(picture: TextPicture): void;
}

/** Pictures on the stage that have changed since they were drawn. */
export const waiting = new Set<TextPicture>();

/**
 * Shows a text. It is painted when it is next drawn: off the stage or invisible it costs nothing, and several changes
 * in a frame paint it once.
 */
export class TextPicture extends Container {
  /** The layout that is painted; unset when that is out of date. */
  painted: TextLayout | undefined;
  private readonly pages = new Set<Page>();
  /** What was painted, letter by letter. */
  private print = '';

  constructor(readonly text: ShownText) {
    super();
  }

  /** To be called when the text or its place has changed, and when it joins the stage. */
  update() {
    if (this.text.onStage) waiting.add(this);
  }

  /** To be called when it leaves the stage. */
  rest() {
    waiting.delete(this);
  }

  /** Has the text painted anew; until then the picture stays as it is. */
  repaint() {
    this.painted = undefined;
    this.update();
  }

  /** Ends what it has shown, in favour of what the text says now. */
  renew() {
    this.clear();
    this.painted = this.text.layout;
  }

  /**
   * Whether the text looks other than what is painted. Many a text gets another look and, within the same frame, its
   * former one: tabs do, and the cells of lists.
   */
  looksOther() {
    const { layout } = this.text;
    const print = JSON.stringify(layout.texts);
    const isSame = this.painted !== undefined && print === this.print;
    this.print = print;
    if (isSame) this.painted = layout;
    return !isSame;
  }

  /** Shows a piece of a page. */
  add(page: Page, texture: Texture, x: number, y: number) {
    const sprite = new Sprite({ texture, roundPixels: true });
    sprite.position.set(x, y);
    this.addChild(sprite);
    this.pages.add(page);
    page.take(this);
  }

  clear() {
    this.painted = undefined;
    for (const sprite of this.removeChildren()) sprite.destroy({ texture: true });
    for (const page of this.pages) page.release(this);
    this.pages.clear();
  }

  override destroy() {
    this.rest();
    this.clear();
    super.destroy();
  }
}
