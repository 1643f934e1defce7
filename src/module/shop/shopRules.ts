import { getStamp2 } from '../../core/text';
import type { Messages } from '../../net/wire/messages';
import type { ItemData, ShopItemInfo, ShopTypeInfo } from '../../net/wire/records';

/** A shop as the server last told of it. */
export interface Shop {
  type: ShopTypeInfo;
  goods: readonly ShopItemInfo[];
  /** Pays for a refresh; its id is 0 where none does. */
  refreshItem: ItemData;
  /** When the goods change by themselves, in ms; -1 for never. */
  end: number;
  /** Refreshes for nothing are those that are left, those for an item the ones that were used. */
  free: { left: number; most: number };
  paid: { used: number; most: number };
  buysItself: boolean;
  /** Marked goods were not bought. */
  hasMissed: boolean;
  /** The shop of the list that this one belongs to. */
  father: number;
  group: readonly ShopTypeInfo[];
}

export const inOrder = <Entry extends { order: number }>(entries: readonly Entry[]) =>
  [...entries].sort((one, other) => one.order - other.order);

export function shopOf(...fields: Messages['GC_SHOP_QUERY']): Shop {
  const [type, goods, refreshItem, seconds, left, freeMost, used, paidMost, auto, missed, father, group] = fields;
  return {
    ...{ type, goods: inOrder(goods), refreshItem, end: getStamp2(seconds) },
    ...{ free: { left, most: freeMost }, paid: { used, most: paidMost } },
    ...{ buysItself: auto === 1, hasMissed: missed === 1, father, group: inOrder(group) },
  };
}

/** The bar beside the countdown fills during the last two hours. */
const BAR_MS = 7_200_000;

/** How full it is with so many ms left. */
export const refreshShare = (left: number) => Math.max(0, 1 - left / BAR_MS);

/** What a refresh costs and, if there are several, how many can still be had. */
export function costCount(count: number, { used, most }: { used: number; most: number }) {
  return most > 1 ? `${count}（${Math.max(0, most - used)}/${most}）` : String(count);
}
