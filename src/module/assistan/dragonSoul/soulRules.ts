import type { AttrPair, ItemData, LonghunExtraInfo, LonghunPosInfo } from '../../../net/wire/records';

const soulOf = ({ longhun }: ItemData) => ({ star: longhun?.star ?? 0, power: longhun?.zhandouli ?? 0 });

/** What to wear next: the best first, and of equals the newest. */
export function byWorth(a: ItemData, b: ItemData) {
  const [first, second] = [soulOf(a), soulOf(b)];
  return b.color - a.color || second.star - first.star || second.power - first.power || b.id - a.id;
}

/** What to give away first. */
export const fromTheLeast = (a: ItemData, b: ItemData) => a.color - b.color || soulOf(a).star - soulOf(b).star;

/** The slots with one of them as it is now. */
export const withSlot = (slots: readonly LonghunPosInfo[], changed: LonghunPosInfo) =>
  slots.map((slot) => (slot.pos === changed.pos ? changed : slot));

/** The tier that a strengthen level has reached; -1 below the first. */
export function reachedTier(tiers: readonly LonghunExtraInfo[], level: number) {
  return tiers.filter(({ qianghuaLv }) => qianghuaLv <= level).length - 1;
}

/** What strengthening adds to an attribute. */
export const strengthOf = (attrs: readonly AttrPair[], key: number) => attrs.find((attr) => attr.key === key)?.value;

// Feeding a dragon soul with others

/** From this quality on a dragon soul isn't picked by itself, unless there are no others. */
const PRECIOUS = 7;
/** So many are picked at once. */
const MOST_PICKED = 81;
/** So many fit into one message to the server. */
export const MOST_FED = 254;

export const gainOf = (souls: readonly ItemData[]) => souls.reduce((sum, { longhun }) => sum + (longhun?.exp ?? 0), 0);

/** The first of the offered ones that together are enough for the next star, as far as they reach. */
export function pickFood(offered: readonly ItemData[], missing: number) {
  const isPrecious = ({ color }: ItemData) => color >= PRECIOUS;
  const firstPrecious = offered.every(isPrecious) ? -1 : offered.findIndex(isPrecious);
  const end = firstPrecious < 0 ? offered.length : firstPrecious;
  const picked: ItemData[] = [];
  for (const soul of offered.slice(0, Math.min(end, MOST_PICKED))) {
    picked.push(soul);
    if (gainOf(picked) >= missing) break;
  }
  return picked;
}
