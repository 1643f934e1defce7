import type { MagicseaChapter, MagicseaDayrewardInfo } from '../../../net/wire/records';

/** The bar of a chapter grows from chest to chest. */
export const starsReached = (stars: number, chests: readonly { need: number }[]) =>
  Math.max(0, ...chests.map(({ need }) => need).filter((need) => need <= stars));

/** So many chapters are seen without scrolling. */
const IN_VIEW = 3;

/** The chapter that the list begins with: one that calls the player, or the furthest. The first ones need no scrolling. */
export function firstShown(chapters: readonly Pick<MagicseaChapter, 'isRed'>[], openID: number) {
  if (openID <= IN_VIEW) return undefined;
  const calling = chapters.findIndex(({ isRed }) => isRed > 0);
  if (calling < 0) return openID - 1;
  return calling < IN_VIEW ? 0 : calling - 1;
}

/** The place of the daily reward that the player's stars have brought him to; -1 if there is nothing to show. */
export function currentTier(tiers: readonly Pick<MagicseaDayrewardInfo, 'nowStar' | 'needStar' | 'state'>[]) {
  const missed = tiers.findIndex(({ nowStar, needStar }) => nowStar < needStar);
  const last = (missed < 0 ? tiers.length : missed) - 1;
  return tiers[last]?.state > 0 ? last : -1;
}
