import { guarded } from '../../engine/guard';
import type { Values } from '../../engine/tweens';

// biome-ignore lint/suspicious/noExplicitAny: whatever its caller gives it
type Method = (...args: any[]) => void;

interface Entry {
  /** When it is due, in ms of the fight. */
  stamp: number;
  readonly caller: object | undefined;
  readonly method: Method;
  readonly args: readonly unknown[];
  /** 0 for what runs once. */
  readonly delay: number;
}

interface Tween {
  readonly start: number;
  readonly duration: number;
  readonly from: Record<string, number>;
  readonly to: Record<string, number>;
  readonly done: () => void;
}

/** One step of the fight's clock, in ms. */
export const STEP = 10;

/**
 * The clock of the fight and all that is timed by it. It moves in steps as fast as the fight is played, and stands still
 * during close-ups.
 */
export class CombatTimer {
  static time = 0;
  static list: Entry[] = [];
  static removeList: Entry[] = [];

  private static readonly tweens = new Map<object, Tween>();

  static once<Args extends unknown[]>(
    delay: number,
    caller: object | undefined,
    method: (...args: Args) => void,
    args?: Args,
  ) {
    CombatTimer.add(delay, 0, caller, method, args);
  }

  static loop<Args extends unknown[]>(
    delay: number,
    caller: object | undefined,
    method: (...args: Args) => void,
    args?: Args,
  ) {
    CombatTimer.add(delay, delay, caller, method, args);
  }

  /** Moves fields of `target` to the given values. A newer one takes the place of the present one. */
  static tween<Target extends object, Field extends keyof Target, Args extends unknown[]>(
    target: Target,
    values: Values<Field>,
    duration: number,
    caller?: object,
    method?: (...args: Args) => void,
    args?: Args,
  ) {
    CombatTimer.clearTween(target);
    const to = values as Record<string, number>;
    const from = Object.fromEntries(Object.keys(to).map((field) => [field, Reflect.get(target, field) as number]));
    const done = () => method?.apply(caller, args ?? ([] as unknown as Args));
    CombatTimer.tweens.set(target, { start: CombatTimer.time, duration, from, to, done });
    CombatTimer.loop(STEP, target, moveOn, [target]);
  }

  /** Ends what an object has waiting of one method; inside `run` it still gets what is due in this round. */
  static clear(caller: object | undefined, method: Method) {
    for (const entry of CombatTimer.list) {
      if (entry.caller === caller && entry.method === method) CombatTimer.removeList.push(entry);
    }
  }

  static clearObj(caller: object) {
    for (const entry of CombatTimer.list) if (entry.caller === caller) CombatTimer.removeList.push(entry);
    CombatTimer.tweens.delete(caller);
  }

  static clearTween(target: object) {
    if (!CombatTimer.tweens.delete(target)) return;
    CombatTimer.clear(target, moveOn);
  }

  /** Drops all that waits; the clock keeps its time. */
  static reset() {
    CombatTimer.list = [];
    CombatTimer.removeList = [];
    CombatTimer.tweens.clear();
  }

  /** Runs what is due. What is added meanwhile waits for the next round. */
  static run() {
    CombatTimer.remove();
    const { list, time } = CombatTimer;
    for (let place = list.length - 1; place >= 0; place--) {
      const entry = list[place];
      if (!entry || entry.stamp > time) continue;
      if (entry.delay) entry.stamp += entry.delay;
      else takeOut(list, place);
      guarded(() => entry.method.apply(entry.caller, entry.args as unknown[]));
      // A reset has ended the fight.
      if (CombatTimer.list !== list) return;
    }
    CombatTimer.remove();
  }

  /** One step of a tween; called by the loop that `tween` starts. */
  static step(target: object) {
    const tween = CombatTimer.tweens.get(target);
    if (!tween) return;
    const { start, duration, from, to, done } = tween;
    const progress = duration > 0 ? (CombatTimer.time - start) / duration : 1;
    for (const field of Object.keys(to)) {
      const value = progress >= 1 ? to[field] : from[field] * (1 - progress) + to[field] * progress;
      Reflect.set(target, field, value);
    }
    if (progress < 1) return;
    CombatTimer.clearTween(target);
    done();
  }

  private static add(
    delay: number,
    period: number,
    caller: object | undefined,
    method: Method,
    args: readonly unknown[] = [],
  ) {
    CombatTimer.list.push({ stamp: CombatTimer.time + delay, caller, method, args, delay: period });
  }

  private static remove() {
    const { list, removeList } = CombatTimer;
    if (!removeList.length) return;
    CombatTimer.removeList = [];
    for (const entry of removeList) {
      const place = list.indexOf(entry);
      if (place >= 0) takeOut(list, place);
    }
  }
}

/** Known by its name, so that a tween can be told from the other work of its target. */
function moveOn(target: object) {
  CombatTimer.step(target);
}

function takeOut(list: Entry[], place: number) {
  const last = list.pop()!;
  if (place < list.length) list[place] = last;
}
