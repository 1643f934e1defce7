import { type Run, textRuns } from './runs';
import { TextNode } from './TextNode';
import { oneLine } from './written';

/** A text in one look. */
export class Label extends TextNode {
  private assigned = '';

  constructor(text = '') {
    super();
    if (text) this.text = text;
  }

  /** The text as it was assigned; what is shown is its translation. */
  get text(): string {
    return this.assigned;
  }
  set text(text: string | number) {
    const next = String(text ?? '');
    if (next === this.assigned) return;
    this.assigned = next;
    this.textChanged();
  }

  get textWidth() {
    return this.layout.width;
  }

  get textHeight() {
    return this.layout.height;
  }

  protected override readRuns(): Run[] {
    const text = this.translated(this.assigned);
    // What players call themselves is one line, however they have broken it.
    const isName = this.raw && this.fit && !this.wordWrap;
    return textRuns(isName ? oneLine(text) : text, this.look);
  }
}
