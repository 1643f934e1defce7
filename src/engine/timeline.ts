import { clock } from './clock';
import type { Ease } from './ease';
import { Tween, type TweenStep, tweens, type Values } from './tweens';

/** Ms from the start, or '+20' for 20 ms after the end of the step added before. */
export type Moment = number | `+${number}`;

interface Entry {
  readonly target: object;
  readonly at: number;
  readonly step: TweenStep;
  tween?: Tween;
}

/**
 * Steps on any targets at given times: `new Timeline().to(a, { x: 9 }, 200).to(b, { y: 0 }, 100, { at: '+20' }).play()`.
 * Without a time a step follows the one before.
 */
export class Timeline {
  /** Runs after the last step; a time line that repeats has none. */
  onComplete: (() => void) | undefined;

  private entries: Entry[] = [];
  private running: Tween[] = [];
  private lastEnd = 0;
  private length = 0;
  private repeats = false;

  to<Target extends object, Field extends keyof Target>(
    target: Target,
    to: Values<Field>,
    ms: number,
    { at, ease }: { at?: Moment; ease?: Ease } = {},
  ) {
    return this.add(target, { to, ms, ease }, at);
  }

  call(done: () => void, at?: Moment) {
    return this.add(this, { to: {}, ms: 0, done }, at);
  }

  /** Nothing moves for a while; at the end it parts one cycle from the next. */
  hold(ms: number) {
    return this.add(this, { to: {}, ms });
  }

  /** Starts from the beginning, once or without end. */
  play(repeats = false) {
    this.stop();
    this.repeats = repeats;
    this.entries.sort((a, b) => a.at - b.at);
    this.start(clock.now);
    return this;
  }

  stop() {
    for (const tween of this.running) tween.stop();
    this.running = [];
  }

  destroy() {
    this.stop();
    this.entries = [];
    this.onComplete = undefined;
  }

  private add(target: object, step: TweenStep, at: Moment = '+0') {
    const begin = typeof at === 'number' ? at : this.lastEnd + Number(at);
    this.entries.push({ target, at: begin, step });
    this.lastEnd = begin + step.ms;
    this.length = Math.max(this.length, this.lastEnd);
    return this;
  }

  private start(begin: number) {
    const end: TweenStep = { to: {}, ms: 0, delay: this.length, done: () => this.endCycle(begin + this.length) };
    for (const entry of this.entries) {
      entry.tween = tweens.add(new Tween(entry.target, [{ ...entry.step, delay: entry.at }], begin));
    }
    this.running = [...this.entries.map((entry) => entry.tween!), tweens.add(new Tween(this, [end], begin))];
  }

  private endCycle(end: number) {
    this.running = [];
    if (!this.repeats) this.onComplete?.();
    else if (this.dropStopped() && this.length > 0) this.start(end + this.cyclesMissed(end) * this.length);
  }

  /** A target whose tweens were stopped stays out of the next cycles. False once the last of them has gone. */
  private dropStopped() {
    const left = this.entries.filter((entry) => entry.tween?.finished);
    const isWhole = left.length === this.entries.length;
    this.entries = left;
    return isWhole || left.some((entry) => entry.target !== this);
  }

  private cyclesMissed(end: number) {
    return Math.floor((clock.now - end) / this.length);
  }
}
