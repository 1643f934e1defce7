import type { Node } from '../engine/node';
import { timers } from '../engine/timers';
import { isWaiting, onceAtATime } from './once';

/** In ms. */
const PAUSE = 2000;

/**
 * Asks anew for what many players change all the time: at once, then not before a pause is over and the last answer has
 * come, however much changes in between. It stops with its owner's timers.
 *
 *     private readonly news = new Refresh(this, () => MsgSender.CG_XMWAR_MAP_QUERY());
 */
export class Refresh {
  private readonly ask: () => void;
  private isDue = false;

  constructor(
    private readonly owner: Node,
    send: () => unknown,
  ) {
    this.ask = onceAtATime(owner, send);
  }

  /** Something has changed. */
  request() {
    this.isDue = true;
    if (!timers.has(this.owner, this.next)) this.next();
  }

  private readonly next = () => {
    if (!this.isDue) return;
    this.isDue = isWaiting(this.owner);
    if (!this.isDue) this.ask();
    timers.once(PAUSE, this.owner, this.next);
  };
}
