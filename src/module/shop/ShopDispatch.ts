import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

const byShop = (shopType: number) => shopType;
const assistantShop = { opens: 'StovePetShopPanel' } as const;
const assistantSale = { fills: 'StovePetShopPanel' } as const;

export const ShopDispatch = routes({
  // The shops of the assistants have a panel of their own.
  GC_SHOP_QUERY: {
    by: ({ shopType }) => shopType,
    to: { 101: assistantShop, 102: assistantShop, 103: assistantShop },
    other: { fills: 'ShopPanel' },
  },
  GC_SHOP_BUY: {
    by: byShop,
    to: { 101: assistantSale, 102: assistantSale, 103: assistantSale },
    other: { fills: 'ShopPanel' },
  },
  GC_SHOP_LIST: { opens: 'ShopPanel', answers: PanelId.PANEL_ID_1017 },
  GC_SHOP_FREE_GET: [{ shows: 'ShopPanel', unasked: true }, () => panels.ShopPanel.redraw()],
  GC_AUTO_BUY_SET: { fills: 'ShopPanel' },
  GC_AUTO_BUY_QUERY: { opens: 'ShopAutoBuy' },
  GC_AUTO_BUY_LOGS: { fills: 'ShopAutoBuy' },
});
