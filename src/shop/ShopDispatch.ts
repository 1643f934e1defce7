import { panels } from '../core/panel';
import { routes } from '../net/routes';

/** The shops of furnace and pets have a panel of their own. */
const STOVE_PET_SHOPS = [101, 102, 103];
/** Those of them that tell of a purchase there. */
const STOVE_PET_BUYS = [101, 102];

export const ShopDispatch = routes({
  GC_SHOP_QUERY(shop, goods, ...state) {
    if (STOVE_PET_SHOPS.includes(shop.shopType)) panels.StovePetShopPanel.GC_SHOP_QUERY(shop, goods);
    else panels.ShopPanel.GC_SHOP_QUERY(shop, goods, ...state);
  },
  GC_SHOP_BUY(shopType, index, item) {
    const panel = STOVE_PET_BUYS.includes(shopType) ? panels.StovePetShopPanel : panels.ShopPanel;
    panel.GC_SHOP_BUY(shopType, index, item);
  },
  GC_SHOP_LIST: 'ShopPanel',
  GC_SHOP_FREE_GET: 'ShopPanel',
  GC_AUTO_BUY_SET: (_shopType, isOn) => panels.ShopPanel.GC_AUTO_BUY_SET(isOn),
  GC_AUTO_BUY_QUERY: 'ShopAutoBuy',
  GC_AUTO_BUY_LOGS: 'ShopAutoBuy',
});
