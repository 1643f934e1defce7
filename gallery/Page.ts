import { ScrollPanel } from '../src/engine/controls/ScrollPanel';
import { spanOf } from '../src/engine/controls/span';
import { Node } from '../src/engine/node';
import type { Label } from '../src/engine/text/Label';
import { colors, text } from './looks';

const MARGIN = 24;
const GAP = 28;
const CAPTION_HEIGHT = 28;

/** One thing to look at, beneath what is said of it. */
class Sample extends Node {
  private readonly caption: Label;

  constructor(
    caption: string,
    private readonly shown: Node,
  ) {
    super();
    this.caption = this.addChild(text(caption, { fontSize: 17, color: colors.faint }));
    this.addChild(shown);
    shown.on('resize', this.fit, this);
    this.fit();
  }

  /** Puts the shown node's upper left corner under the caption, wherever its pivot lies. */
  private fit() {
    const { shown, caption } = this;
    const [x, y] = [spanOf(shown, 'x'), spanOf(shown, 'y')];
    shown.setPos(shown.x - x.from, shown.y - y.from + CAPTION_HEIGHT);
    this.setSize(Math.max(caption.width, x.to - x.from), CAPTION_HEIGHT + y.to - y.from);
  }
}

/** A page of the gallery. Samples stand side by side as long as there is room. */
export class Page extends ScrollPanel {
  /** Begins a new line with a title. */
  heading(title: string) {
    this.place(text(title, { fontSize: 26, font: 'MyFont', color: colors.accent, width: 720 - 2 * MARGIN }));
  }

  note(content: string) {
    const props = { fontSize: 18, color: colors.faint, wordWrap: true, width: 720 - 2 * MARGIN };
    return this.place(text(content, props));
  }

  /** Shows a node that can be touched and changed. */
  add<Shown extends Node>(caption: string, shown: Shown): Shown {
    this.place(new Sample(caption, shown));
    return shown;
  }

  private place<Part extends Node>(part: Part) {
    this.content.addChild(part).on('resize', this.flow, this);
    this.flow();
    return part;
  }

  private flow() {
    let [x, y, bottom] = [MARGIN, MARGIN, MARGIN];
    for (const part of this.content.children) {
      if (x > MARGIN && x + part.width > 720 - MARGIN) [x, y] = [MARGIN, bottom + GAP];
      part.setPos(x, y);
      x += part.width + GAP;
      bottom = Math.max(bottom, y + part.height);
    }
  }

  protected override get contentLength() {
    return super.contentLength + MARGIN;
  }
}
