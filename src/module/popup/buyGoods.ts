import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import type { ShopItemInfo } from '../../net/wire/records';
import { Cost } from '../comp/item/Cost';

export type Goods = Pick<ShopItemInfo, 'itemData' | 'needItem' | 'nowBuy' | 'maxCanBuy'> & { openDesc?: string };

/** Asks how many of a shop's goods the player wants, or tells him why he can't buy them now. */
export function buyGoods(goods: Goods, buy: (count: number) => void) {
  const { needItem, nowBuy, maxCanBuy, openDesc } = goods;
  if (openDesc) FloatTip.add('未开放');
  else if (maxCanBuy && nowBuy >= maxCanBuy) FloatTip.add('超出可购买上限');
  else if (Cost.check(needItem, { showsWay: true })) panels.CommonBuyPanel.open(goods, buy);
}
