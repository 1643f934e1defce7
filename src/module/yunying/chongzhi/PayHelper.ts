import { Global } from '../../../core/Global';
import { register } from '../../../core/screen';
import { frame } from '../../../engine/frame';
import { MsgSender } from '../../../net/MsgSender';
import { requestsOf } from '../../../net/requests';
import type { BuyItem } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';

/** By region; the sign of all others is that of China. */
const signs = new Map(Object.entries({ TW: 'NT$', HK: 'HK$', US: 'US$', us: 'US$', VI: 'VNĐ', TH: '฿', HKUS: '$' }));

/** In ms. The page of the store comes up a while after the server has confirmed a purchase. */
const STORE_MS = 1000;
/** What has been confirmed last, and when. */
let confirmed = { buyID: 0, time: 0 };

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
    if (item.buyID === confirmed.buyID && frame.now - confirmed.time < STORE_MS) return;
    PayHelper.nowItem = item;
    // Before it confirms anything, the server may ask whether a coupon shall pay.
    requestsOf(() => MsgSender.CG_BUY_CHECK(item.buyID), ['GC_BUY_CHECK', 'GC_BUY_COUPON_QUERY']);
  },

  /** Whether the server has confirmed what is being bought. Each purchase is confirmed once. */
  check({ buyID }: BuyItem) {
    if (PayHelper.nowItem?.buyID !== buyID) return false;
    PayHelper.nowItem = undefined;
    confirmed = { buyID, time: frame.now };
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
