import { AttrSet } from '../../../data/AttrSet';
import type { AttrPair } from '../../../net/wire/records';

/** One attribute before and after something that changes it, as the player reads it. */
export interface AttrChange {
  id: number;
  name: string;
  now: string;
  /** "" unless it rises. */
  rise: string;
  /** "" if nothing is known of what comes. */
  next: string;
}

/**
 * What becomes of each attribute. The two lists are matched by attribute, in whatever order they come. Without the first
 * list all that the second one has is new.
 */
export function compareAttrs(before: readonly AttrPair[], after: readonly AttrPair[]): AttrChange[] {
  const later = new Map(after.map(({ key, value }) => [key, value]));
  const rows = before.length ? before : after.map(({ key }) => ({ key, value: 0 }));
  return rows.map(({ key: id, value }) => {
    const next = later.get(id) ?? 0;
    return {
      id,
      name: AttrSet.getKey(id) ?? '',
      now: AttrSet.getValue(id, value),
      rise: next > value ? `+${AttrSet.getValue(id, next - value)}` : '',
      next: after.length ? AttrSet.getValue(id, next) : '',
    };
  });
}

/** How much each attribute changes; those that stay are left out. */
export function diffAttrs(before: readonly AttrPair[], after: readonly AttrPair[]): AttrPair[] {
  const changes = new Map<number, number>();
  const add = (id: number, value: number) => changes.set(id, (changes.get(id) ?? 0) + value);
  for (const { key, value } of after) add(key, value);
  for (const { key, value } of before) add(key, -value);
  return [...changes].filter(([, value]) => value).map(([key, value]) => ({ key, value }));
}
