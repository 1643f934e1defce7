import { FloatTip } from '../core/ui/FloatTip';
import { onFreshLogin } from '../data/freshLogin';
import { frame } from '../engine/frame';
import { stage } from '../engine/stage';
import { sent } from '../net/socket';
import { ConnectHandler } from './ConnectHandler';

const ANSWER_MS = 1500;
/** Messages that fill a screen. All others bring news, such as red dots, at any time and whatever the player does. */
const screens = /^GC_(?!CHAT|FRIEND).*_(QUERY|LIST|INFO|MAIN|ENTER)$/;
const NEVER = Number.NEGATIVE_INFINITY;

let pressedAt = NEVER;
let requests = 0;

/** How often the client has asked for something. */
const countRequests = () => sent - ConnectHandler.sendCount;

stage.on('capture:click', () => {
  pressedAt = frame.now;
  requests = countRequests();
});
onFreshLogin(() => {
  pressedAt = NEVER;
});

/** No screen takes a message. A player who has asked for it hears that its screen is still to come. */
export function unheard(message: string) {
  const isAnswer = frame.now - pressedAt <= ANSWER_MS && countRequests() > requests;
  if (!isAnswer || !screens.test(message)) return;
  pressedAt = NEVER;
  FloatTip.add('暂未开启');
}
