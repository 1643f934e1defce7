import { ItemData, type TowerKingTier } from '../../net/wire/records';

/** The tier that the player has reached last, where the list opens; the first one when all of them lie behind him. */
export function lastReached(tiers: readonly Pick<TowerKingTier, 'value'>[], value: number) {
  const last = tiers.filter((tier) => tier.value <= value).length - 1;
  const isPastAll = last === tiers.length - 1 && tiers[last]?.value !== value;
  return isPastAll ? 0 : Math.max(0, last);
}

/** One of each kind with the count of all of them, by their ids. The items given stay as they are. */
export function gather(items: readonly ItemData[]) {
  const byID = new Map<number, ItemData>();
  for (const item of items) {
    const sum = byID.get(item.id);
    if (sum) sum.cnt += item.cnt;
    else byID.set(item.id, Object.assign(new ItemData(), item));
  }
  return [...byID.values()].sort((one, other) => one.id - other.id);
}

/** All that the tiers of a pass give. */
export const rewardsOf = (tiers: readonly TowerKingTier[]) =>
  gather(tiers.flatMap(({ items, itemsBuy }) => [...itemsBuy, ...items]));
