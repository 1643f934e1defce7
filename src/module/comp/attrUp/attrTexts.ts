import { AttrSet } from '../../../data/AttrSet';
import type { AttrPair } from '../../../net/wire/records';

/** What an attribute adds: 气血+120. Nothing for one that has no name. */
export function bonusText({ key, value }: AttrPair) {
  const name = AttrSet.getKey(key);
  return name ? `${name}+${AttrSet.getValue(key, value)}` : '';
}

/** All of them in one, by attribute. */
export function sumAttrs(attrs: readonly AttrPair[]): AttrPair[] {
  const sums = new Map<number, number>();
  for (const { key, value } of attrs) sums.set(key, (sums.get(key) ?? 0) + value);
  return [...sums].sort(([a], [b]) => a - b).map(([key, value]) => ({ key, value }));
}
