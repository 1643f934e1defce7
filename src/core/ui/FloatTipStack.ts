import type { TipItem } from './CenterItemTipSingle';
import { TipStack } from './TipStack';

/** Lists what the player gains, however much it is. */
export class FloatTipStack {
  private static readonly stack = new TipStack();

  static get itemList() {
    return FloatTipStack.stack.itemList;
  }

  /** Shows a line of markup or, without one, an item's name and count. */
  static showSingle(text = '', color = '#ffffff', item?: TipItem) {
    FloatTipStack.stack.push(text, color, item);
  }

  /** A line for each text, or else for each item. */
  static showArr(texts: string[] = [], colors: string[] = [], items: TipItem[] = []) {
    for (const [index, text] of texts.entries()) FloatTipStack.showSingle(text, colors[index]);
    if (!texts.length) for (const item of items) FloatTipStack.showSingle('', '', item);
  }
}
