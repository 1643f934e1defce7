import type { Key } from '../format/skeletonFile';

/** Leaves out every key that a straight line between its neighbours gives as well, up to a tolerance. */
export function thinned(keys: Key[], tolerance: number): Key[] {
  if (keys.length < 3) return keys;
  const kept = new Set([0, keys.length - 1]);
  const open = [[0, keys.length - 1]];
  for (let span = open.pop(); span; span = open.pop()) {
    const [from, to] = span;
    let [worst, index] = [tolerance, -1];
    for (let at = from + 1; at < to; at++) {
      const error = errorOf(keys[from], keys[at], keys[to]);
      if (error > worst) [worst, index] = [error, at];
    }
    if (index < 0) continue;
    kept.add(index);
    open.push([from, index], [index, to]);
  }
  return keys.filter((_, index) => kept.has(index));
}

function errorOf(from: Key, at: Key, to: Key) {
  const way = (at[0] - from[0]) / (to[0] - from[0]);
  let worst = 0;
  for (let value = 1; value < at.length; value++) {
    worst = Math.max(worst, Math.abs(from[value] + (to[value] - from[value]) * way - at[value]));
  }
  return worst;
}

/** Whether the keys never leave the value that a bone has anyway. */
export function idle(keys: Key[], resting: number, tolerance: number) {
  return keys.every(([, ...values]) => values.every((value) => Math.abs(value - resting) <= tolerance));
}
