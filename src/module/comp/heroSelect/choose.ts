import { type HeroEntry, heroOf } from '../head/headLook';

/** Records may come twice; a hero who has no name of his own yet is known by his kind. */
function isSame(entry: HeroEntry, chosen: HeroEntry) {
  const [hero, other] = [heroOf(entry), heroOf(chosen)];
  return other.heroUuid ? hero.heroUuid === other.heroUuid : hero.id === other.id;
}

export function isChosen(entry: HeroEntry, chosen: readonly HeroEntry[]) {
  return chosen.some((other) => isSame(entry, other));
}

/**
 * What is chosen after a tap on a hero; nothing, if no more can be. Where only one can be chosen he takes the place of
 * the other, even of another record of himself.
 */
export function choose(entry: HeroEntry, chosen: readonly HeroEntry[], most: number): HeroEntry[] | undefined {
  if (chosen.includes(entry) || (most > 1 && isChosen(entry, chosen))) {
    return chosen.filter((other) => !isSame(entry, other));
  }
  if (chosen.length < most) return [...chosen, entry];
  return most === 1 ? [entry] : undefined;
}
