import { isWaiting, onceAtATime } from '../../../core/screen';
import { timers } from '../../../engine/timers';
import type { Node } from '../../../engine/ui';

const PAUSE_MS = 500;

/**
 * Asks again and again until its owner has what he wants. Each request waits for the answer to the one before, however
 * long that takes. One that is refused, or that sends nothing, ends it. Nothing is spent while another page covers its
 * owner.
 */
export class RerollLoop {
  isOn = false;
  /** The last request has had no answer yet. */
  private isAsked = false;
  private readonly send: () => void;

  constructor(
    private readonly owner: Node,
    request: () => void,
    private readonly onRefused: () => void,
  ) {
    this.send = onceAtATime(owner, request, 'GC_LONGHUN_XILIAN_AUTO_DO');
  }

  /** Whoever stops and starts at once gets the answer that is still on its way, and goes on from there. */
  start() {
    this.isOn = true;
    this.isAsked = isWaiting(this.owner);
    this.goOn();
  }

  stop() {
    this.isOn = false;
    timers.clear(this, this.goOn);
  }

  /** An answer has come. One to a loop that was stopped leads to nothing. */
  answered(goesOn: boolean) {
    this.isAsked = false;
    if (!goesOn) this.stop();
    else if (this.isOn) timers.once(PAUSE_MS, this, this.goOn);
  }

  private readonly goOn = () => {
    if (!this.isAsked && !this.owner.inSight) return timers.once(PAUSE_MS, this, this.goOn);
    if (!this.isAsked) this.send();
    this.isAsked = true;
    if (isWaiting(this.owner)) return timers.once(PAUSE_MS, this, this.goOn);
    this.stop();
    this.onRefused();
  };
}
