export interface PlayOptions {
  /** True unless said otherwise. */
  loop?: boolean;
  /** Where the play begins, in ms; 0 is the action's beginning, or its end when played backwards. */
  start?: number;
  /** Where the play ends, in ms; 0 is the action's end. */
  end?: number;
  /** 1 is the natural speed, 0 and next to nothing stand still, below 0 plays backwards. */
  rate?: number;
}

export type PlaybackEvent = 'loopEnd' | 'stopped';

/** Rates are often the result of a division; beyond this an action is over in its first frame anyway. */
const FASTEST = 1e6;

/** The clock of one play of one action. It only counts: drawing the pose of its time is its owner's work. */
export class Playback {
  /** In ms from the action's beginning. */
  time = 0;
  loop = true;
  private speed = 1;
  private end = 0;
  private over = true;

  get rate() {
    return this.speed;
  }
  set rate(rate: number) {
    this.speed = Math.max(-FASTEST, Math.min(rate || 0, FASTEST));
  }

  /** `duration` is 0 for an action that does not exist: played once, it is over at the next step. */
  start(duration: number, { loop = true, start = 0, end = 0, rate = 1 }: PlayOptions = {}) {
    this.end = end > 0 ? Math.min(end, duration) : duration;
    this.loop = loop;
    this.rate = rate;
    if (duration > 0) this.time = Math.min(start || (rate < 0 ? this.end : 0), this.end);
    // A loop that begins where it ends is a way to hold one pose.
    this.over = loop && (this.end <= 0 || (start > 0 && start >= this.end));
  }

  /** Moves the clock and tells what came to its end on the way: several rounds at once count as one. */
  advance(elapsed: number): PlaybackEvent | undefined {
    if (this.over) return undefined;
    this.time += elapsed * this.rate;
    return this.loop ? this.wrap() : this.stop();
  }

  seek(time: number) {
    this.time = Math.max(0, Math.min(time, this.end));
    if (!this.loop && this.end > 0) this.over = false;
  }

  private wrap(): PlaybackEvent | undefined {
    if (this.time >= 0 && this.time < this.end) return undefined;
    this.time = ((this.time % this.end) + this.end) % this.end;
    return 'loopEnd';
  }

  private stop(): PlaybackEvent | undefined {
    if (this.end > 0) {
      const backwards = this.rate < 0;
      if (backwards ? this.time > 0 : this.time < this.end) return undefined;
      this.time = backwards ? 0 : this.end;
    }
    this.over = true;
    return 'stopped';
  }
}
