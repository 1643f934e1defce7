import { getLang } from '../../core/screen';
import { font } from '../../core/text';
import type { ItemData } from '../../net/wire/records';
import type { RandomAttr } from './gear';

const MOST_LOCKS = 2;
const COUNT = '#7eb7b4';

interface LockChange {
  locks: readonly number[];
  tip: string;
}

/** What a tap on an attribute does to the locks, which are places in the list. Nothing on one that isn't there yet. */
export function toggleLock(entries: readonly RandomAttr[], locks: readonly number[], place: number): LockChange | null {
  if (!entries[place]?.attr) return null;
  if (locks.includes(place)) {
    return { locks: locks.filter((other) => other !== place), tip: getLang('该属性已解锁，洗炼时随机变化') };
  }
  if (locks.length >= MOST_LOCKS) return { locks, tip: getLang('最多锁定{1}条随机属性', [locks.length]) };
  const next = [...locks, place];
  const isAnyFree = entries.some(({ attr }, index) => attr && !next.includes(index));
  if (!isAnyFree) return { locks, tip: getLang('请选择一条属性进行洗练') };
  return { locks: next, tip: getLang('该属性已锁定，洗炼时将不再变化') };
}

/** Each lock doubles the price. */
export const priced = (costs: readonly ItemData[], locks: number) =>
  costs.map(
    (cost) =>
      Object.assign(Object.create(Object.getPrototypeOf(cost)), cost, { cnt: cost.cnt * (2 * locks || 1) }) as ItemData,
  );

/** How far a perfect attribute is, in markup. */
export function washHint(
  entries: readonly RandomAttr[],
  locks: readonly number[],
  mustPerfect: readonly number[],
  topPerfect: number,
) {
  const kept = locks.filter((place) => entries[place]?.isPerfect).length;
  if (kept >= topPerfect) return getLang('每个兽灵最多洗出{1}条完美属性', [font(topPerfect, COUNT)]);
  const times = font(mustPerfect[locks.length] ?? 0, COUNT);
  return getLang('再次洗炼{1}次必出{2}', [times, font(getLang('完美属性'), COUNT)]);
}

/** Whether a perfect attribute would be lost. */
export const hasFreePerfect = (entries: readonly RandomAttr[], locks: readonly number[]) =>
  entries.some(({ attr, isPerfect }, place) => attr && isPerfect && !locks.includes(place));
