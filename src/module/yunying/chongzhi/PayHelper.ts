import { Global } from '../../../core/Global';
import { register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { BuyItem } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';

/** By region; the sign of all others is that of China. */
const signs = new Map(Object.entries({ TW: 'NT$', HK: 'HK$', US: 'US$', us: 'US$', VI: 'VNĐ', TH: '฿', HKUS: '$' }));

/**
 * Purchases with real money. A page shows the price and hands the pack over; what it brings comes later, with the page's
 * own messages:
 *
 *     ui.btnBuy.label = PayHelper.getPrice(pack.buyItem);
 *     once(ui.btnBuy, () => PayHelper.payItem(pack.buyItem), 'GC_BUY_CHECK');
 */
export const PayHelper = {
  /** What is being bought, until the server has confirmed it. */
  nowItem: undefined as BuyItem | undefined,

  /** Packs that cost no money have none to pay with. */
  payItem(item: BuyItem | null | undefined) {
    if (item) PayHelper.payDirect(item);
  },

  payDirect(item: BuyItem) {
    PayHelper.nowItem = item;
    MsgSender.CG_BUY_CHECK(item.buyID);
  },

  /** Whether the server has confirmed what is being bought. Each purchase is confirmed once. */
  check({ buyID }: BuyItem) {
    if (PayHelper.nowItem?.buyID !== buyID) return false;
    PayHelper.nowItem = undefined;
    return true;
  },

  /** The price as the player's store names it, else the game's own. */
  getPrice(item: BuyItem) {
    return PlatformData.cur?.getPrice(item) ?? PayHelper.directGetPrice(item);
  },

  directGetPrice({ region, cost }: BuyItem) {
    const sign = PayHelper.getPriceHead(region);
    return Global.GLOBAL_LANG.toLowerCase() === 'cn' ? `${cost}${sign}` : `${sign}${cost}`;
  },

  getPriceHead: (region: string) => signs.get(region) ?? '￥',

  getPriceNumber: ({ cost }: BuyItem) => cost,
};

register({ PayHelper: { getInstance: () => PayHelper } });

declare module '../../../core/panel' {
  interface Panels {
    PayHelper: typeof PayHelper;
  }
}
