import type { TipItem } from './CenterItemTipSingle';
import { TipStack } from './TipStack';

/** Short answers to what the player does: refusals, confirmations. */
export class FloatTip {
  private static readonly stack = new TipStack(5);

  static get itemList() {
    return FloatTip.stack.itemList;
  }

  /** Shows a line of markup or, without one, an item's name and count. */
  static add(text = '', color = '#beb8a6', item?: TipItem) {
    FloatTip.stack.push(text, color, item);
  }
}
