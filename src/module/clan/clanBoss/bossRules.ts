import type { UnionBossInfo } from '../../../net/wire/records';

/** So many levels show side by side, the current one in the middle as far as the ends allow. */
const SHOWN = 5;

/** The levels to show, and the place of the current one among them. */
export function levelsAround(levels: readonly UnionBossInfo[], level: number) {
  const current = Math.max(
    0,
    levels.findIndex(({ lv }) => lv === level),
  );
  const start = Math.max(0, Math.min(current - 2, levels.length - SHOWN));
  return { shown: levels.slice(start, start + SHOWN), place: current - start };
}

/** How many attempts can be bought now. */
export const mostAttempts = (owned: number, price: number, left: number) =>
  Math.min(left, price > 0 ? Math.floor(owned / price) : left);
