import { panels } from '../../core/panel';
import { FloatTip } from '../../core/ui/FloatTip';
import { MsgSender } from '../../net/MsgSender';
import type { ShopItemInfo } from '../../net/wire/records';
import { Cost } from '../comp/item/Cost';

/** Asks how many of a shop's goods the player wants, or tells him why he can't buy them now. */
export function buyGoods(shopType: number, goods: ShopItemInfo) {
  const { itemData, itemIndex, needItem, nowBuy, maxCanBuy, openDesc } = goods;
  if (openDesc) FloatTip.add('未开放');
  else if (maxCanBuy && nowBuy >= maxCanBuy) FloatTip.add('超出可购买上限');
  else if (Cost.check(needItem, { showsWay: true })) {
    panels.CommonBuyPanel.open(goods, (count) => MsgSender.CG_SHOP_BUY(shopType, itemData.id, itemIndex, count));
  }
}
