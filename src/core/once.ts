import { frame } from '../engine/frame';
import type { Node } from '../engine/node';
import { countHeard } from '../net/dispatch';
import { MsgSender } from '../net/MsgSender';
import type { Messages } from '../net/wire/messages';
import { BasePanel } from './ui/BasePanel';

/** A player whose request got lost may try again. */
const LONGEST_WAIT = 3000;

interface Wait {
  freeAt: number;
  /** How many answers there had been when it asked. */
  answers: number | undefined;
}

/** By button: one that gets its handler anew, as in a row that is drawn again, still waits. */
const waits = new WeakMap<Node, Wait>();

function panelOf(node: Node): BasePanel | undefined {
  for (let step: Node | null = node; step; step = step.parent) if (step instanceof BasePanel) return step;
  return undefined;
}

/** What frees a button; any one of several. Unset, the next drawing of its panel. */
type Answer = keyof Messages | readonly (keyof Messages)[];

function countAnswers(button: Node, answer: Answer | undefined) {
  if (!answer) return panelOf(button)?.drawings;
  return [answer].flat().reduce((sum, name) => sum + countHeard(name), 0);
}

/**
 * Lets a tap on a button ask the server for something that must not happen twice. Until the answer has come, further
 * taps do nothing. Without the name of the answer the next drawing of the panel counts as one; after three seconds the
 * button is free in any case, and it stays free if `send` has sent nothing.
 *
 *     once(this.ui.btnBuy, () => MsgSender.CG_SHOP_BUY(type, id, index, 1), 'GC_SHOP_BUY');
 */
export function once(button: Node, send: () => unknown, answer?: Answer) {
  button.onClick = onceAtATime(button, send, answer);
}

/** The same as a handler, for a button that acts as soon as it is pressed: `button.on('down', onceAtATime(...))`. */
export function onceAtATime(button: Node, send: () => unknown, answer?: Answer) {
  return () => {
    const wait = waits.get(button);
    if (wait && frame.now < wait.freeAt && countAnswers(button, answer) === wait.answers) return;
    const { sent } = MsgSender;
    const answers = countAnswers(button, answer);
    send();
    if (MsgSender.sent === sent) waits.delete(button);
    else waits.set(button, { answers, freeAt: frame.now + LONGEST_WAIT });
  };
}

/** Lets a button made by `once` wait, too, for what is sent after its tap, such as when a question has been answered. */
export function hold(button: Node, answer?: Answer) {
  waits.set(button, { answers: countAnswers(button, answer), freeAt: frame.now + LONGEST_WAIT });
}
