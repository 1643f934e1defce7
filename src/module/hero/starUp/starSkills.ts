import type { QianNengInfo } from '../../../net/wire/records';

/** The star skills that come with one star, of which the player uses one. */
export interface StarGroup {
  star: number;
  entries: QianNengInfo[];
}

/** The skills by their stars, the lowest first. */
export function groupByStar(entries: readonly QianNengInfo[]): StarGroup[] {
  const groups = new Map<number, QianNengInfo[]>();
  for (const entry of [...entries].sort((a, b) => a.needStar - b.needStar)) {
    const group = groups.get(entry.needStar);
    if (group) group.push(entry);
    else groups.set(entry.needStar, [entry]);
  }
  return [...groups].map(([star, entries]) => ({ star, entries }));
}

/** The skill of a group that the hero uses. */
export function usedOf({ entries }: StarGroup, star: number, inUse: readonly number[]) {
  const used = entries.filter(({ skill, needStar }) => skill && needStar <= star && inUse.includes(skill.id));
  return used.at(-1)?.skill ?? null;
}
