import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';

const PAUSE_MS = 500;
/** An answer that hasn't come by then got lost. */
const LONGEST_WAIT = 3000;

/** Asks again and again until its owner has what he wants. Each request waits for the answer to the one before. */
export class RerollLoop {
  isOn = false;
  private askedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly request: () => void) {}

  start() {
    this.isOn = true;
    this.ask();
  }

  stop() {
    this.isOn = false;
    timers.clear(this, this.ask);
  }

  /** An answer has come. One to a loop that was stopped leads to nothing. */
  answered(goesOn: boolean) {
    this.askedAt = Number.NEGATIVE_INFINITY;
    if (!goesOn) this.stop();
    else if (this.isOn) timers.once(PAUSE_MS, this, this.ask);
  }

  /** The connection was lost, and the answer with it. */
  reset() {
    this.stop();
    this.askedAt = Number.NEGATIVE_INFINITY;
  }

  /** Whoever stops and starts at once gets the answer that is still on its way, and goes on from there. */
  private readonly ask = () => {
    const wait = this.askedAt + LONGEST_WAIT - frame.now;
    if (wait > 0) return timers.once(wait, this, this.ask);
    this.askedAt = frame.now;
    this.request();
  };
}
