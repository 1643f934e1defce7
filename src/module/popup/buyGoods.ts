import { panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { ItemConst } from '../../net/ItemConst';
import type { ItemData, ShopItemInfo } from '../../net/wire/records';
import { Cost } from '../comp/item/Cost';

export type Goods = Pick<ShopItemInfo, 'itemData' | 'needItem' | 'nowBuy' | 'maxCanBuy'> & { openDesc?: string };

const NONE_LEFT = '超出可购买上限';

/** Asks how many of a shop's goods the player wants, or tells him why he can't buy them now. */
export function buyGoods(goods: Goods, buy: (count: number) => void) {
  const { needItem, nowBuy, maxCanBuy, openDesc } = goods;
  if (openDesc) FloatTip.add('未开放');
  else if (maxCanBuy && nowBuy >= maxCanBuy) FloatTip.add(NONE_LEFT);
  else if (Cost.check(needItem, { showsWay: true })) panels.CommonBuyPanel.open(goods, buy);
}

/** Asks how many of the `left` that the player may still have for jade he wants. To the dialog itself 0 sets no limit. */
export function buyRest(item: ItemData, price: number, left: number, buy: (count: number) => void, none = NONE_LEFT) {
  if (left <= 0) FloatTip.add(none);
  else panels.CommonBuyPanel.open(null, buy, item, ItemConst.ID_ZUANSHI, price, 0, left);
}
