import { clock, HAIR } from './clock';
import { type Ease, eases } from './ease';
import { guarded } from './guard';

/** Values by field; any numeric field or setter of the target will do. */
export type Values<Field extends PropertyKey = string> = { readonly [Name in Field]?: number };

export interface TweenStep<Field extends PropertyKey = string> {
  to: Values<Field>;
  ms: number;
  ease?: Ease;
  /** Wait in ms before this step. */
  delay?: number;
  done?: () => void;
}

export interface TweenOptions {
  ease?: Ease;
  /** Wait in ms before the start. */
  delay?: number;
  done?: () => void;
  /** Runs after every change of the values. */
  update?: () => void;
  /** Stops the other tweens of the target first. */
  replace?: boolean;
}

interface Track {
  readonly field: string;
  readonly from: number;
  readonly to: number;
}

/** How many tweens have begun to move so far. */
let begun = 0;

/** One or more steps on one target. Each step starts from the values that it finds. */
export class Tween {
  private readonly steps: TweenStep[];
  private tracks: Track[] | undefined;
  private running = true;
  private completed = false;
  /** Grows with the time at which tweens began to move. */
  private rank = 0;

  constructor(
    readonly target: object,
    steps: readonly TweenStep[],
    private stepStart: number,
    private readonly update?: () => void,
  ) {
    this.steps = steps.slice();
  }

  get active() {
    return this.running;
  }

  /** True once the last step has run to its end. */
  get finished() {
    return this.completed;
  }

  /** Leaves the values as they are; what was to come does not come. */
  stop() {
    if (!this.running) return;
    this.running = false;
    tweens.remove(this);
  }

  /** Jumps to the end of the last step; every step's `done` runs as if its time had come. */
  finish() {
    this.advance(Number.POSITIVE_INFINITY);
  }

  /** Moves on to `now`, through as many steps as have passed by then. */
  advance(now: number) {
    while (this.running) {
      const step = this.steps[0];
      if (!step) return this.stop();
      const begin = this.stepStart + (step.delay ?? 0);
      if (now < begin) return;
      this.tracks ??= this.begin(step, begin);
      const end = begin + (step.ms || 0);
      const ended = now >= end - HAIR;
      this.apply(this.tracks, ended ? 1 : eases[step.ease ?? 'linear']((now - begin) / step.ms));
      if (!ended || !this.running) return;
      this.endStep(step, end);
    }
  }

  /** Another tween has begun to move these fields. */
  yieldFields(fields: readonly string[]) {
    this.tracks = this.tracks?.filter((track) => !fields.includes(track.field));
  }

  /** Whether it moves the field at that time, or will in a later step, and began later than another tween. */
  holds(field: string, time: number, other: Tween) {
    if (!this.rank || this.rank < other.rank) return false;
    const [step, ...later] = this.steps;
    const isAwaited = (this.tracks ? later : this.steps).some(({ to }) => field in to);
    if (isAwaited || !this.tracks?.some((track) => track.field === field)) return isAwaited;
    return this.stepStart + (step.delay ?? 0) + (step.ms || 0) > time;
  }

  private begin(step: TweenStep, time: number) {
    this.rank ||= ++begun;
    const free = tweens.claim(this, Object.keys(step.to), time);
    return Object.entries(step.to).flatMap(([field, to]) => {
      if (to === undefined || !free.includes(field)) return [];
      const from = Reflect.get(this.target, field);
      return { field, from: Number.isFinite(from) ? from : to, to };
    });
  }

  private apply(tracks: readonly Track[], progress: number) {
    for (const { field, from, to } of tracks) {
      Reflect.set(this.target, field, progress === 1 ? to : from + (to - from) * progress);
    }
    if (this.update) guarded(this.update);
  }

  private endStep(step: TweenStep, end: number) {
    this.steps.shift();
    this.tracks = undefined;
    this.stepStart = end;
    if (!this.steps.length) {
      this.completed = true;
      this.stop();
    }
    if (step.done) guarded(step.done);
  }
}

/** All running tweens. They move on in the order in which they were started. */
class Tweens {
  private readonly running = new Set<Tween>();
  private readonly byTarget = new Map<object, Tween[]>();

  get count() {
    return this.running.size;
  }

  add(tween: Tween) {
    this.running.add(tween);
    this.byTarget.set(tween.target, [...this.of(tween.target), tween]);
    return tween;
  }

  remove(tween: Tween) {
    this.running.delete(tween);
    const others = this.of(tween.target).filter((other) => other !== tween);
    if (others.length) this.byTarget.set(tween.target, others);
    else this.byTarget.delete(tween.target);
  }

  /**
   * A field obeys the tween that began last: two at once would make it flicker. Gives the fields that are free for the
   * next step of `tween`, and takes them from the others.
   */
  claim(tween: Tween, fields: readonly string[], time: number) {
    const others = this.of(tween.target).filter((other) => other !== tween);
    const free = fields.filter((field) => !others.some((other) => other.holds(field, time, tween)));
    for (const other of others) other.yieldFields(free);
    return free;
  }

  stop(target: object) {
    for (const tween of this.of(target)) tween.stop();
  }

  finish(target: object) {
    for (const tween of this.of(target)) tween.finish();
  }

  has(target: object) {
    return this.byTarget.has(target);
  }

  /** Moves every tween on. Called by the frame loop. */
  run(now: number) {
    clock.now = now;
    for (const tween of [...this.running]) {
      try {
        tween.advance(now);
      } catch (fault) {
        tween.stop();
        console.error(fault);
      }
    }
  }

  private of(target: object): readonly Tween[] {
    return this.byTarget.get(target) ?? [];
  }
}

export const tweens = new Tweens();

/** Moves fields of `target` to the given values: `tween(node, { x: 100, alpha: 1 }, 200, { ease: 'quadOut' })`. */
export function tween<Target extends object, Field extends keyof Target>(
  target: Target,
  to: Values<Field>,
  ms: number,
  { replace, update, ...step }: TweenOptions = {},
) {
  if (replace) tweens.stop(target);
  return start(target, [{ ...step, to, ms }], update);
}

/** Puts the fields at the given values at once and moves them back to where they were. */
export function tweenFrom<Target extends object, Field extends keyof Target>(
  target: Target,
  from: Values<Field>,
  ms: number,
  options: TweenOptions = {},
) {
  if (options.replace) tweens.stop(target);
  const fields = Object.keys(from) as Field[];
  const to = Object.fromEntries(fields.map((field) => [field, target[field]])) as unknown as Values<Field>;
  Object.assign(target, from);
  return tween(target, to, ms, { ...options, replace: false });
}

/** Steps one after the other. */
export function tweenChain<Target extends object, Field extends keyof Target>(
  target: Target,
  steps: readonly TweenStep<Field>[],
  { replace, update }: Pick<TweenOptions, 'replace' | 'update'> = {},
) {
  if (replace) tweens.stop(target);
  return start(target, steps, update);
}

function start(target: object, steps: readonly TweenStep[], update?: () => void) {
  return tweens.add(new Tween(target, steps, clock.now, update));
}
