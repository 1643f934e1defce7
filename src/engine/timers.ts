import { clock, HAIR } from './clock';
import { guarded } from './guard';

export interface TimerOptions {
  /** Names the timer where the function is a closure made anew each time. */
  key?: string;
  /** False lets the timer run beside a pending one of the same owner and function. */
  replace?: boolean;
}

export interface LoopOptions extends TimerOptions {
  /** The first run comes at once, inside this call. */
  now?: boolean;
  /** Runs as often as the time asks, even several times a frame. */
  catchUp?: boolean;
}

type Callback<Owner> = (this: Owner) => void;
type Name = string | Callback<never>;
type Unit = 'ms' | 'frames';

interface Timer {
  readonly owner: object;
  readonly name: Name;
  readonly callback: () => void;
  readonly unit: Unit;
  readonly interval: number;
  readonly repeats: boolean;
  readonly catchUp: boolean;
  due: number;
  cleared: boolean;
}

/** More runs than this are never made up in one frame. */
const MOST_RUNS = 100;

/**
 * Delays and repetitions. A timer is known by its owner and its function (or key): a new one replaces
 * the pending one. Callbacks run with the owner as `this`.
 */
class Timers {
  private readonly byOwner = new Map<object, Timer[]>();

  /** Runs `callback` once, `ms` from now. */
  once<Owner extends object>(ms: number, owner: Owner, callback: Callback<Owner>, options?: TimerOptions) {
    this.add('ms', ms, false, owner, callback, options);
  }

  /** Runs `callback` every `ms`, at most once a frame unless it catches up. */
  loop<Owner extends object>(ms: number, owner: Owner, callback: Callback<Owner>, options?: LoopOptions) {
    this.add('ms', ms, true, owner, callback, options);
  }

  /** Runs `callback` once, after `count` frames. */
  frames<Owner extends object>(count: number, owner: Owner, callback: Callback<Owner>, options?: TimerOptions) {
    this.add('frames', count, false, owner, callback, options);
  }

  /** Runs `callback` every `count` frames. */
  everyFrames<Owner extends object>(count: number, owner: Owner, callback: Callback<Owner>, options?: LoopOptions) {
    this.add('frames', count, true, owner, callback, options);
  }

  clear<Owner extends object>(owner: Owner, name: string | Callback<Owner>) {
    for (const timer of this.byOwner.get(owner)?.slice() ?? []) {
      if (timer.name === name) this.remove(timer);
    }
  }

  clearAll(owner: object) {
    for (const timer of this.byOwner.get(owner) ?? []) timer.cleared = true;
    this.byOwner.delete(owner);
  }

  has<Owner extends object>(owner: Owner, name: string | Callback<Owner>) {
    return this.byOwner.get(owner)?.some((timer) => timer.name === name) ?? false;
  }

  /** Every pending timer, for tests and for finding what was left running. */
  list(): { owner: object; name: string; unit: Unit; interval: number; repeats: boolean }[] {
    return [...this.byOwner.values()].flat().map(({ owner, name, unit, interval, repeats }) => ({
      owner,
      name: typeof name === 'string' ? name : name.name,
      unit,
      interval,
      repeats,
    }));
  }

  /** Runs what is due, in the order of their times. Called by the frame loop. */
  run(now: number, frame: number) {
    clock.now = now;
    clock.frame = frame;
    const due: Timer[] = [];
    for (const timers of this.byOwner.values()) {
      for (const timer of timers) if (lateness(timer) >= 0) due.push(timer);
    }
    due.sort((a, b) => (a.unit === b.unit ? a.due - b.due : a.unit === 'ms' ? -1 : 1));
    for (const timer of due) if (!timer.cleared) this.fire(timer);
  }

  private add<Owner extends object>(
    unit: Unit,
    interval: number,
    repeats: boolean,
    owner: Owner,
    callback: Callback<Owner>,
    { key, replace = true, now = false, catchUp = false }: LoopOptions = {},
  ) {
    const name = key ?? callback;
    const wait = Math.max(interval, 0) || 0;
    if (replace) this.clear(owner, name);
    const timer: Timer = {
      owner,
      name,
      callback: () => callback.call(owner),
      unit,
      interval: wait,
      repeats,
      catchUp,
      due: present(unit) + wait,
      cleared: false,
    };
    const siblings = this.byOwner.get(owner);
    if (siblings) siblings.push(timer);
    else this.byOwner.set(owner, [timer]);
    if (now) callback.call(owner);
  }

  private remove(timer: Timer) {
    timer.cleared = true;
    const siblings = this.byOwner.get(timer.owner);
    if (!siblings) return;
    siblings.splice(siblings.indexOf(timer), 1);
    if (!siblings.length) this.byOwner.delete(timer.owner);
  }

  private fire(timer: Timer) {
    if (!timer.repeats) {
      this.remove(timer);
      guarded(timer.callback);
      return;
    }
    const runs = runsDue(timer);
    timer.due += runs * timer.interval;
    const wanted = timer.catchUp ? Math.min(runs, MOST_RUNS) : 1;
    for (let run = 0; run < wanted && !timer.cleared; run++) guarded(timer.callback);
  }
}

const present = (unit: Unit) => (unit === 'ms' ? clock.now : clock.frame);

const lateness = (timer: Timer) => present(timer.unit) - timer.due + HAIR;

/** How often a loop should have run by now. The next run stays on the beat, which keeps the mean period. */
const runsDue = (timer: Timer) => (timer.interval > 0 ? Math.floor(lateness(timer) / timer.interval) + 1 : 1);

export const timers = new Timers();
