import type { Node } from '../engine/node';
import { isOpen, lastRequestNow, type Request, requestsOf } from '../net/requests';
import type { Messages } from '../net/wire/messages';
import { entryAt } from './entries';
import type { Area } from './ui/controls';

/** What a button has asked, and for which entry of its list: cells come back for others. */
interface Wait {
  readonly requests: readonly Request[];
  readonly entry: string;
}

/** By button: one that gets its handler anew, as in a row that is drawn again, still waits. */
const waits = new WeakMap<Node, Wait>();

/** What frees a button; any one of several. Unset, the answer of its request's own name. */
type Answer = keyof Messages | readonly (keyof Messages)[];

const listOf = (answer: Answer | undefined) => (answer ? [answer].flat() : undefined);

/** Whether a button has asked for something that hasn't been answered yet. */
export function isWaiting(button: Node) {
  const wait = waits.get(button);
  if (!wait || wait.entry !== entryAt(button)) return false;
  return wait.requests.some(isOpen);
}

function wait(button: Node, requests: readonly Request[]) {
  for (const request of requests) request.isHeld = true;
  if (requests.length) waits.set(button, { requests, entry: entryAt(button) });
}

/**
 * Lets a tap on a button ask the server for something that must not happen twice: until the answer has come, or a word
 * that says why not, further taps do nothing. Where neither comes, the pages are told anew, which frees the button, too.
 * Deeds that exclude each other, such as a single draw and ten, wait `together`: for the node that all of them name.
 *
 *     once(this.ui.btnBuy, () => MsgSender.CG_SHOP_BUY(type, id, index, 1), 'GC_SHOP_BUY');
 *     once(this.ui.btnTen, () => MsgSender.CG_RUYIPAINT_DO(TEN), 'GC_RUYIPAINT_DO', this);
 */
export function once(button: Area, send: () => unknown, answer?: Answer, together: Node = button) {
  button.onClick = onceAtATime(together, send, answer);
}

/** The same as a handler, for a button that acts as soon as it is pressed: `button.on('down', onceAtATime(...))`. */
export function onceAtATime(button: Node, send: () => unknown, answer?: Answer) {
  return () => {
    if (!isWaiting(button)) wait(button, requestsOf(send, listOf(answer)));
  };
}

/** Lets a button made by `once` wait, too, for what has just been sent after its tap, such as with a question's yes. */
export function hold(button: Node, answer?: Answer) {
  wait(button, lastRequestNow(listOf(answer)));
}
