import { Image } from '../Image';
import type { Press } from '../input';
import { Node } from '../node';
import { linkAt, type TextLayout } from './layout';
import { parseMarkup } from './markup';
import type { Run } from './runs';
import { TextNode } from './TextNode';

/** What of a markup text can be styled. */
export type HtmlStyle = Pick<
  HtmlText,
  | 'width'
  | 'height'
  | 'font'
  | 'fontSize'
  | 'color'
  | 'bold'
  | 'stroke'
  | 'strokeColor'
  | 'letterSpacing'
  | 'leading'
  | 'lineHeight'
  | 'align'
  | 'valign'
  | 'wordWrap'
>;

/** A text with markup. A press on one of its links raises "link" with the link's target. */
export class HtmlText extends TextNode {
  private markup = '';
  private inlay: Inlay | undefined;

  constructor() {
    super();
    this.wordWrap = true;
  }

  /** The markup as it was assigned; what is shown is its translation as a whole. */
  get html(): string {
    return this.markup;
  }
  set html(html: string | number) {
    const next = String(html ?? '');
    if (next === this.markup) return;
    this.markup = next;
    this.textChanged();
  }

  /** The element's own properties under the name that scenes and panels know them by. */
  get style(): HtmlStyle {
    return this;
  }

  /** As wide as the widest line; the whole width where the lines are aligned within it. */
  get contentWidth() {
    return this.align === 'left' || !this.hasOwnWidth ? this.layout.width : this.width;
  }

  get contentHeight() {
    return this.valign === 'top' || !this.hasOwnHeight ? this.layout.height : this.height;
  }

  override reflow() {
    super.reflow();
    this.placeInlay();
  }

  protected override readRuns(): Run[] {
    return parseMarkup(this.translated(this.markup), this.look);
  }

  protected override onSized() {
    super.onSized();
    this.placeInlay();
  }

  private placeInlay() {
    if (!this.inlay && !/<(a|img)\b/i.test(this.markup)) return;
    this.inlay ??= this.addChild(new Inlay(this));
    this.inlay.show(this.layout);
    this.inlay.setPos(this.origin.x, this.origin.y);
  }
}

/** Lies over a text with its pictures, and takes the presses on its links while somebody listens for them. */
class Inlay extends Node {
  private layout: TextLayout | undefined;

  constructor(private readonly text: HtmlText) {
    super();
    this.hitArea = { contains: (x, y) => this.linkAt(x, y) !== undefined };
    this.on('click', (press: Press) => {
      const { x, y } = press.at(this);
      const target = this.linkAt(x, y);
      if (target !== undefined) this.text.emit('link', target);
    });
  }

  override has(type: string) {
    return type === 'click' ? this.text.has('link') : super.has(type);
  }

  show(layout: TextLayout) {
    if (layout === this.layout) return;
    this.layout = layout;
    for (const image of this.children.slice()) image.destroy();
    for (const { path, x, y, width, height, imageHeight } of layout.images) {
      const image = this.addChild(new Image(path)).setSize(width, imageHeight);
      image.setPos(x, y + (height - imageHeight) / 2);
    }
  }

  private linkAt(x: number, y: number) {
    return this.layout && linkAt(this.layout, x, y);
  }
}
