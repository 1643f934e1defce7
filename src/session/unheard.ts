import { FloatTip } from '../core/ui/FloatTip';
import { onFreshLogin } from '../data/freshLogin';
import { frame } from '../engine/frame';
import { stage } from '../engine/stage';

/** What comes this soon after a press is mostly the answer to it. */
const ANSWER_MS = 1500;
/** These come at any time, whatever the player does. */
const comesByItself = /^GC_(CHAT|FRIEND)/;
const NEVER = Number.NEGATIVE_INFINITY;

let pressedAt = NEVER;
stage.on('capture:click', () => {
  pressedAt = frame.now;
});
onFreshLogin(() => {
  pressedAt = NEVER;
});

/** No screen takes a message. A player who has asked for it hears that its screen is still to come. */
export function unheard(message: string) {
  if (frame.now - pressedAt > ANSWER_MS || comesByItself.test(message)) return;
  pressedAt = NEVER;
  FloatTip.add('暂未开启');
}
