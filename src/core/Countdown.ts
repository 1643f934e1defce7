import { timers } from '../engine/timers';
import { getLang } from './LangManager';
import { toDateTwo2 } from './text/time';

export interface CountdownOptions {
  /** The line, with {1} for the time that is left. Without it the line is the time alone. */
  text?: string;
  /** Writes the time, given in seconds; as its two largest units unless set. */
  format?: (seconds: number) => string;
  /** Gets the line every second, with the ms that are left. It is empty when the time is over or there is none. */
  show: (line: string, left: number) => void;
  /** The time is over. */
  onEnd?: () => void;
}

const SECOND = 1000;

/**
 * Counts down to a moment, second by second. It belongs to a panel or a row and stops with its owner's timers.
 *
 *     private readonly time = new Countdown(this, { text: '剩余时间：{1}', show: (line) => (this.ui.txtTime.text = line) });
 */
export class Countdown {
  private end = -1;
  private endedAt = 0;

  constructor(
    private readonly owner: object,
    private readonly options: CountdownOptions,
  ) {}

  /** Counts to a moment in ms, as `getStamp` gives it; -1 is none. What was counted before is forgotten. */
  start(end: number) {
    const isOver = end === this.end && this.endedAt >= end;
    this.end = end;
    if (end === -1 || isOver) {
      this.stop();
      this.options.show('', 0);
    } else timers.loop(SECOND, this.owner, this.tick, { now: true });
  }

  stop() {
    timers.clear(this.owner, this.tick);
  }

  private readonly tick = () => {
    const left = this.end - Date.now();
    if (left > 0) this.options.show(this.lineFor(left), left);
    else this.finish();
  };

  private lineFor(left: number) {
    const { text, format = toDateTwo2 } = this.options;
    const time = format(Math.floor(left / SECOND));
    return text ? getLang(text, [time]) : time;
  }

  /** The end mostly asks the server again. If its answer is over as well, the next question waits for a second. */
  private finish() {
    this.options.show('', 0);
    const now = Date.now();
    if (now - this.endedAt < SECOND) return;
    this.endedAt = now;
    this.stop();
    this.options.onEnd?.();
  }
}
