import type { Button, HtmlText, Label, Node } from '../../../engine/ui';

interface Parts {
  box: Node;
  /** What is seen of it when it is open, and when it is folded. */
  frame: Node;
  strip: Node;
  arrow: Button;
  titles: readonly Label[];
  html: HtmlText;
}

/** A box at the edge of the screen that tells the rules of a fight. Its arrow folds it down to its title. */
export class SideBox {
  private isFolded = false;

  constructor(private readonly parts: Parts) {
    parts.arrow.onClick = () => this.fold(!this.isFolded);
  }

  /** Without a text there is no box. */
  show(title: string, html: string) {
    const { parts } = this;
    parts.box.visible = html !== '';
    parts.html.html = html;
    for (const label of parts.titles) label.text = title;
  }

  fold(isFolded: boolean) {
    const { frame, strip, arrow } = this.parts;
    this.isFolded = isFolded;
    frame.visible = !isFolded;
    strip.visible = isFolded;
    // The arrow stands at the end towards which the box moves.
    arrow.scaleX = isFolded ? -1 : 1;
    arrow.x = isFolded ? strip.x + arrow.width : strip.x + strip.width - arrow.width;
  }
}
