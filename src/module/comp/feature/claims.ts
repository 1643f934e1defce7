import type { EntryMarks } from '../entryMarks';

/** How it stands with a reward, as most messages tell it. */
export const OPEN = 0;
export const READY = 1;
export const CLAIMED = 2;

const order = [READY, OPEN, CLAIMED];

/** Those that can be claimed come first, then those to come; equals stay as they are: `[...tasks].sort(claimableFirst)`. */
export function claimableFirst(one: { state: number }, other: { state: number }) {
  return order.indexOf(one.state) - order.indexOf(other.state);
}

/** How a slot shows its reward: it glows, or is ticked. */
export function claimMarks(state: number): EntryMarks {
  return { glow: state === READY, select: state === CLAIMED };
}
