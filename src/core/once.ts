import type { Node } from '../engine/node';
import { lastRequestNow, type Request, requestsOf } from '../net/requests';
import type { Messages } from '../net/wire/messages';

/** By button: one that gets its handler anew, as in a row that is drawn again, still waits. */
const waits = new WeakMap<Node, readonly Request[]>();

/** What frees a button; any one of several. Unset, the answer to its request, or the proof that none comes. */
type Answer = keyof Messages | readonly (keyof Messages)[];

const listOf = (answer: Answer | undefined) => (answer ? [answer].flat() : undefined);

/** Whether a button has asked for something that hasn't been answered yet. */
export const isWaiting = (button: Node) => waits.get(button)?.some(({ isOver }) => !isOver) ?? false;

/**
 * Lets a tap on a button ask the server for something that must not happen twice: until the answer has come, however
 * long that takes, further taps do nothing. Who has been refused may try again after about a second.
 *
 *     once(this.ui.btnBuy, () => MsgSender.CG_SHOP_BUY(type, id, index, 1), 'GC_SHOP_BUY');
 */
export function once(button: Node, send: () => unknown, answer?: Answer) {
  button.onClick = onceAtATime(button, send, answer);
}

/** The same as a handler, for a button that acts as soon as it is pressed: `button.on('down', onceAtATime(...))`. */
export function onceAtATime(button: Node, send: () => unknown, answer?: Answer) {
  return () => {
    if (isWaiting(button)) return;
    const made = requestsOf(send, listOf(answer));
    if (made.length) waits.set(button, made);
  };
}

/** Lets a button made by `once` wait, too, for what has just been sent after its tap, such as with a question's yes. */
export function hold(button: Node, answer?: Answer) {
  const request = lastRequestNow(listOf(answer));
  if (request) waits.set(button, [request]);
}
