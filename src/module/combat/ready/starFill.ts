import type { ReadyHero, StarCond } from '../../../net/wire/records';
import { fill } from '../lineUp/lineUpRules';

/** So many heroes of a camp or a job. An exact rule wants one at least, and no more than that. */
interface StarRule {
  count: number;
  isExact: boolean;
  fits(hero: ReadyHero): boolean;
}

/** What the types of conditions ask about; all others can't be met by the choice of heroes. */
const kinds: Record<number, { field: 'camp' | 'job'; isExact: boolean }> = {
  5: { field: 'camp', isExact: false },
  6: { field: 'job', isExact: false },
  7: { field: 'camp', isExact: true },
  8: { field: 'job', isExact: true },
};

function rulesOf(conds: readonly StarCond[]): StarRule[] {
  const read = conds.flatMap(({ type, args: [count, value] }) => {
    const kind = kinds[type];
    return kind ? [{ ...kind, count, fits: ({ heroSimple }: ReadyHero) => heroSimple[kind.field] === value }] : [];
  });
  return (['camp', 'job'] as const).flatMap((field) => read.find((rule) => rule.field === field) ?? []);
}

/**
 * The heroes who bring the stars of a stage, the best first, and with them the best of the others. Nobody if there are
 * no such conditions, or if they can't be met.
 */
export function starFill(
  conds: readonly StarCond[],
  shown: readonly ReadyHero[],
  placed: readonly ReadyHero[],
  room: number,
) {
  const rules = rulesOf(conds);
  if (!rules.length) return [];
  const chosen: ReadyHero[] = [];
  const countOf = ({ fits }: StarRule) => [...placed, ...chosen].filter(fits).length;
  const allows = (hero: ReadyHero) =>
    rules.every((rule) => !rule.isExact || !rule.fits(hero) || countOf(rule) < rule.count);
  const choose = (count: number, fits: (hero: ReadyHero) => boolean) => {
    for (let left = Math.min(count, room - chosen.length); left > 0; left--) {
      const next = fill(
        shown,
        [...placed, ...chosen],
        1,
        (hero) => !chosen.includes(hero) && fits(hero) && allows(hero),
      );
      chosen.push(...next);
    }
  };
  for (const rule of rules) {
    const wanted = rule.isExact ? 1 : rule.count;
    // Somebody who meets both rules leaves room for others.
    choose(wanted - countOf(rule), (hero) => rules.every(({ fits }) => fits(hero)));
    choose(wanted - countOf(rule), rule.fits);
    if (countOf(rule) < wanted) return [];
  }
  choose(room, () => true);
  return chosen;
}
