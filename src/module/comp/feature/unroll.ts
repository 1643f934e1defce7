import { Rect } from '../../../engine/geometry';
import type { Node, Size } from '../../../engine/node';

/** Effects may stick out of a card that is open. */
const ROOM = 100;

/** Shows so much of a card, from its upper edge on, 0 to 1: animated, the card rolls up or down. */
export function unroll(card: Node, share: number, { width, height }: Size) {
  card.alpha = share;
  if (share >= 1) card.clip = null;
  else {
    card.clip ??= new Rect(-ROOM, 0, width + 2 * ROOM, height);
    card.clip.height = height * share;
  }
}
