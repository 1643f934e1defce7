import { Global } from '../../core/Global';
import { host } from '../../engine/host';
import type { BuyItem } from '../../net/wire/records';

/** By what a pack costs: its id in the app store. */
const products = () => (host.global.dictPay ?? {}) as Record<string, string | undefined>;

export const productOf = ({ cost }: BuyItem) => products()[cost];

/** What the app store asks for the packs, in the player's own money. Chinese builds have one price for all. */
export class StorePrices {
  private prices: Record<string, unknown> = {};

  /** Asks for the prices of all packs. */
  request(ask: (products: (string | undefined)[]) => void) {
    if (!Global.isCN) ask(Object.values(products()));
  }

  take(prices: unknown) {
    if (prices && typeof prices === 'object') this.prices = prices as Record<string, unknown>;
  }

  /** Nothing while the store hasn't named it: then the game's own price shows. */
  of(buy: BuyItem) {
    const price = Global.isCN ? undefined : this.prices[productOf(buy) ?? ''];
    return price === undefined || price === null ? null : String(price);
  }
}
