import type { ItemData, XilianAttrZdl } from '../../../net/wire/records';

type Line = Pick<XilianAttrZdl, 'color' | 'zdl'>;

/** What becomes of a line. */
export type Change = 'up' | 'down' | 'even';

/** A line that rises in quality or in power is better, whatever becomes of the other of the two. */
export function compareLines(now: Line, next: Line): Change {
  if (next.color > now.color || next.zdl > now.zdl) return 'up';
  return next.color < now.color || next.zdl < now.zdl ? 'down' : 'even';
}

/** Whether a result loses as much as it gains: the player may not want to keep it. */
export function isDoubtful(now: readonly Line[], next: readonly Line[]) {
  const changes = now.map((line, index) => next[index] && compareLines(line, next[index]));
  const count = (wanted: Change) => changes.filter((change) => change === wanted).length;
  return count('up') <= count('down');
}

// Locked lines stay as they are, which costs more

const countLocks = (locks: readonly number[]) => locks.filter((lock) => lock === 1).length;

/** The locks after a tap on one. Nothing if no line would stay free to be rerolled. */
export function toggleLock(locks: readonly number[], index: number): number[] | undefined {
  if (locks[index] !== 1 && countLocks(locks) >= locks.length - 1) return undefined;
  return locks.map((lock, place) => (place === index ? Number(lock !== 1) : lock));
}

/** What the locks add to a price; `surcharges` begin with that of a single one. */
export const surchargeOf = (surcharges: readonly number[], locks: readonly number[]) =>
  surcharges[countLocks(locks) - 1] ?? 0;

/** What one request of the automatic reroll costs. */
export function autoPrice(
  { cnt }: Pick<ItemData, 'cnt'>,
  surcharges: readonly number[],
  { locks, rate }: { locks: readonly number[]; rate: number },
) {
  return (cnt + surchargeOf(surcharges, locks)) * rate;
}

/** Whether the automatic reroll asks once more after an answer: nothing has fitted yet, and the player can pay. */
export const goesOn = ({ hits, owned, price }: { hits: number; owned: number; price: number }) =>
  hits === 0 && owned >= price;

/** The next place to either side in a ring of `count`. */
export const turnRing = (index: number, way: 1 | -1, count: number) => (index + way + count) % count;
