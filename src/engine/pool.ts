import { timers } from './timers';
import { tweens } from './tweens';

interface Pooled {
  readonly destroyed?: boolean;
  removeSelf?(): unknown;
}

const pools = new Map<string, Pooled[]>();

/** Used objects by a text key, kept for their next use. */
export const pool = {
  /** The object put back last, or a new one. */
  take<Item extends Pooled>(key: string, create: () => Item): Item {
    return (pools.get(key)?.pop() as Item | undefined) ?? create();
  },

  /** Takes the object off its parent and ends its timers and tweens. Its looks are its owner's to reset. */
  put(key: string, item: Pooled) {
    item.removeSelf?.();
    timers.clearAll(item);
    tweens.stop(item);
    // Whatever it lay in may have taken it along.
    if (item.destroyed) return;
    const items = pools.get(key);
    if (!items) pools.set(key, [item]);
    else if (!items.includes(item)) items.push(item);
  },

  size(key: string) {
    return pools.get(key)?.length ?? 0;
  },

  clear(key: string) {
    pools.delete(key);
  },
};
