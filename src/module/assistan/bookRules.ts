import { BR, font } from '../../core/text';
import { AttrSet } from '../../data/AttrSet';
import type { AttrPair } from '../../net/wire/records';

/** What the books of all assistant systems tell of an entry. */
export interface BookEntry {
  base: { id: number; color: number; name: string };
  attrs: AttrPair[];
  nextAttrs: AttrPair[];
  /** The star, or the stage, of the next step; 0 until the entry is activated. */
  needStar: number;
  /** 0: the next step can't be done yet. */
  status: number;
}

export const READY = 1;
export const DONE = 2;

/** What can be done comes first, then the best. */
export function sortBook<Entry extends BookEntry>(entries: readonly Entry[]) {
  const isReady = ({ status }: Entry) => Number(status === READY);
  return [...entries].sort((a, b) => isReady(b) - isReady(a) || b.base.color - a.base.color || a.base.id - b.base.id);
}

/** As many attributes as a card has room for. */
const LINES = 2;

/** The bonus, a line for each attribute, with what the next step adds. */
export function bonusLines({ attrs, nextAttrs, needStar }: BookEntry) {
  const lines = attrs.slice(0, LINES).map(({ key, value }, index) => {
    const next = needStar > 0 ? nextAttrs[index] : undefined;
    const rise = next && font(`(+${AttrSet.getValue(key, next.value - value)})`, '#48765f', 22);
    return `${AttrSet.getKey(key) ?? ''} ${AttrSet.getValue(key, value)}${rise ?? ''}`;
  });
  return lines.join(BR);
}
