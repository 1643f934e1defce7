import type { List } from '../../../engine/ui';
import type { AbsShopItem, LimitShopItem } from '../../../net/wire/records';
import type { Offer, PackRow } from '../../comp/draw/PackRow';
import type { PriceActions } from '../../comp/feature/PriceButton';

/** A pack that can be had so many times, in whichever record it comes. */
export type Pack = AbsShopItem | LimitShopItem;
type Sales = Pick<Pack, 'id' | 'curCnt' | 'maxCnt'>;

export const isSoldOut = ({ curCnt, maxCnt }: Sales) => curCnt >= maxCnt;
export const isFree = ({ buyItem, useItem }: Pack) => !buyItem && !useItem?.cnt;

/** Some pages stamp what the player has had as claimed, not as sold out. */
export const claimedStamp = { stamp: '已领取', soldOut: '道具已售完' } as const;

/** What can still be had comes first, each part in its own order. */
export function availableFirst<P extends Sales>(compare: (one: P, other: P) => number) {
  return (one: P, other: P) => Number(isSoldOut(one)) - Number(isSoldOut(other)) || compare(one, other);
}

/** Packs without an order of their own stand by their ids. */
export const eventOrder = availableFirst<Sales & { order: number }>((one, other) =>
  one.order > 0 && other.order > 0 ? one.order - other.order : one.id - other.id,
);

interface Selling<P extends Pack> extends Pick<PriceActions, 'answer' | 'stamp' | 'soldOut'> {
  /** Takes what is free, or pays with items. Money goes its own way. */
  buy: (pack: P) => void;
  /** What else is told of a pack. */
  tell?: (pack: P) => Partial<Offer>;
}

/** Shows one pack, wherever it stands. */
export function showPack<P extends Pack>(row: PackRow, pack: P, { buy, tell, ...actions }: Selling<P>) {
  const { name, items, buyItem, useItem: cost, curCnt: bought, maxCnt: most } = pack;
  row.show({ name, items, buyItem, cost, bought, most, ...tell?.(pack) }, { ...actions, buy: () => buy(pack) });
}

/** Lists packs in `PackRow`s. */
export function showPacks<P extends Pack>(list: List, packs: readonly P[], selling: Selling<P>) {
  list.renderHandler = (row: PackRow, _index, pack: P) => showPack(row, pack, selling);
  list.array = packs;
}
