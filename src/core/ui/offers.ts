import type { Node } from '../../engine/node';
import { renew } from './askAgain';

/** Those that have been taken, by the record that told of them. */
const taken = new WeakSet<object>();

/**
 * Takes what has another price the next time, such as what is free once. An offer is good for one time: whoever presses
 * again before the server has told anew, as after a lost answer, only has it told.
 *
 *     once(btnRefresh, () => takeOffer(this, this.offer, MsgSender.CG_CAMPTOWER_KUITAN_REFRESH), 'GC_CAMPTOWER_KUITAN_QUERY');
 */
export function takeOffer(page: Node, offer: object, send: () => unknown) {
  if (taken.has(offer) && renew(page)) return;
  taken.add(offer);
  send();
}
