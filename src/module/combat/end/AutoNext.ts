import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';

const SECOND = 1000;
const LENGTH = 10;

/** Counts the seconds until the next fight begins by itself. */
export class AutoNext {
  /** Seconds to go; 0 while it doesn't count. */
  left = 0;
  private startedAt = 0;
  private length = LENGTH;

  constructor(
    private readonly show: (seconds: number) => void,
    private readonly go: () => void,
  ) {}

  start(length = LENGTH) {
    this.length = length;
    this.startedAt = frame.now;
    timers.loop(SECOND, this, this.tick, { now: true });
  }

  stop() {
    this.left = 0;
    timers.clearAll(this);
  }

  private tick() {
    this.left = this.length - Math.floor((frame.now - this.startedAt) / SECOND);
    if (this.left > 0) return this.show(this.left);
    this.stop();
    this.go();
  }
}
