import { clock } from './clock';
import { guarded } from './guard';
import { host } from './host';
import { timers } from './timers';
import { tweens } from './tweens';

/** What runs after timers and tweens, in this order: "update" in every counted frame, the others in every displayed one. */
type Phase = 'update' | 'settle' | 'skeletons' | 'draw';

const TICK = 1000 / 60;
/** In ms: displayed frames come a little early or late. */
const TOLERANCE = 2;
/** In ms from the frame's beginning: later than this nothing is begun that can wait. Each phase has time of its own. */
const LATEST: Record<Phase | 'posted', number> = { posted: 16, update: 16, settle: 22, skeletons: 22, draw: 26 };
/** In ms, what answers, cells and texts each get in every second frame at least, however much else there is. */
const LEAST = 6;

/**
 * The heartbeat of the client. Every displayed frame is drawn, and timers, tweens and figures follow real time. What
 * counts in frames has at most 60 a second, also on faster screens, and none are made up after a stall.
 */
class Frame {
  /** Draws 30 times a second at most; everything else goes on at full rate. */
  slow = false;

  private readonly listeners: Record<Phase, Set<() => void>> = {
    update: new Set(),
    settle: new Set(),
    skeletons: new Set(),
    draw: new Set(),
  };
  private posted: (() => void)[] = [];
  private last: number | undefined;
  private due = 0;
  /** When the displayed frame began; unset between frames. */
  private began: number | undefined;
  /** When no more work is begun that can wait. */
  private end = Infinity;
  /** What had no time at all in the last frame, since something else took it. */
  private readonly lateComers = new Set<Phase | 'posted'>();

  /** Ticks since the start. */
  get count() {
    return clock.frame;
  }

  /** Engine time in ms. */
  get now() {
    return clock.now;
  }

  get wall() {
    return Date.now();
  }

  get visible() {
    return host.visible;
  }

  /**
   * In ms, how long this frame may still go on with what can wait; to be asked before each piece. So slow phones spread
   * the first sight of a screen over several frames. Endless outside displayed ones.
   */
  get room() {
    return this.end - performance.now();
  }

  /** Runs `listener` in every tick; the returned function ends that. */
  on(phase: Phase, listener: () => void) {
    this.listeners[phase].add(listener);
    return () => this.listeners[phase].delete(listener);
  }

  /** Runs `work` between frames: answers and input never arrive inside a caller's call. */
  post(work: () => void) {
    this.posted.push(work);
  }

  /** Called for every displayed frame with the screen's time stamp. */
  display(stamp: number) {
    this.began = performance.now();
    this.advance(stamp);
    this.began = undefined;
    this.end = Infinity;
  }

  private advance(stamp: number) {
    if (this.last === undefined) {
      this.last = stamp;
      this.due = stamp;
    }
    const elapsed = stamp - this.last;
    this.last = stamp;
    if (stamp < this.due - TOLERANCE) {
      this.step(elapsed, false);
      return;
    }
    this.due = Math.max(this.due + TICK, stamp - TICK);
    this.tick(elapsed);
  }

  /** One step of everything; tests call it with the time that has passed. */
  tick(elapsed = TICK) {
    clock.frame++;
    this.step(elapsed, true);
  }

  private step(elapsed: number, isCounted: boolean) {
    clock.now += elapsed;
    this.runPosted();
    timers.run(clock.now, clock.frame);
    tweens.run(clock.now);
    if (isCounted) this.runPhase('update');
    if (this.slow && !(isCounted && this.count % 2 === 0)) return;
    this.runPhase('settle');
    this.runPhase('skeletons');
    this.runPhase('draw');
  }

  private runPosted() {
    this.makeRoom('posted');
    const work = this.posted;
    this.posted = [];
    let done = 0;
    while (done < work.length && this.room > 0) guarded(work[done++]);
    if (done < work.length) this.posted = [...work.slice(done), ...this.posted];
  }

  private makeRoom(phase: Phase | 'posted') {
    if (this.began === undefined) return;
    const now = performance.now();
    this.end = this.began + LATEST[phase];
    if (this.end > now + LEAST) this.lateComers.delete(phase);
    else if (this.lateComers.delete(phase)) this.end = now + LEAST;
    else this.lateComers.add(phase);
  }

  private runPhase(phase: Phase) {
    this.makeRoom(phase);
    for (const listener of this.listeners[phase]) guarded(listener);
  }
}

export const frame = new Frame();
