import { getLang, widget } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ShopItemInfo } from '../../../net/wire/records';
import { buyGoods, type Goods } from '../../popup/buyGoods';
import { Grid } from '../grid/Grid';
import { PriceButton } from './PriceButton';

export interface GoodsActions {
  buy: (count: number) => void;
  answer: keyof Messages;
  /** Sells one at a time. */
  isSingle?: boolean;
  /** What they are called, if not as the item. */
  name?: string;
  /** How many of the cost the player has, where a message tells it in place of the bag. */
  owned?: number;
  /** What a tap on the stamp says. */
  soldOut?: string;
  /** That of the scene unless set. */
  limitColor?: string;
}

/** What `limitBuy` means. */
const limits = ['无限购', '限购：', '日限购：', '周限购：', '月限购：', '终生限购：'];

function limitOf({ openDesc, limitBuy = 0, nowBuy, maxCanBuy }: Goods & Partial<ShopItemInfo>) {
  if (openDesc) return openDesc;
  return `${getLang(limits[limitBuy] ?? limits[1])}${limitBuy ? `${nowBuy}/${maxCanBuy}` : ''}`;
}

/**
 * Goods of a shop as a card, three of which stand side by side: what they are, how many can still be had, and the price.
 *
 *     list.renderHandler = (row: GoodsRow, _index, goods: ShopItemInfo) =>
 *       row.show(goods, { buy: (count) => MsgSender.CG_SHOP_BUY(type, goods.itemData.id, goods.itemIndex, count), answer: 'GC_SHOP_BUY' });
 */
export class GoodsRow extends widget({
  scene: 'client/comp/feature/GoodsRow.scene',
  controls: { grid: Grid, txtName: Label, txtLimit: Label, txtDiscount: Label, price: PriceButton },
}) {
  private goods: (Goods & Partial<ShopItemInfo>) | undefined;
  private actions: GoodsActions | undefined;

  show(goods: Goods & Partial<ShopItemInfo>, actions: GoodsActions) {
    this.goods = goods;
    this.actions = actions;
    this.redraw();
  }

  protected override draw() {
    const { goods, actions, ui } = this;
    if (!goods || !actions) return;
    const { itemData, needItem, nowBuy, maxCanBuy, limitBuy = 0, zhekou = 0, openDesc } = goods;
    ui.grid.data = itemData;
    ui.txtName.text = actions.name ?? itemData.name;
    ui.txtLimit.text = limitOf(goods);
    if (actions.limitColor) ui.txtLimit.color = actions.limitColor;
    ui.txtDiscount.text = zhekou > 0 ? getLang('{1}折', [zhekou]) : '';
    const price = { cost: needItem, bought: nowBuy, most: limitBuy ? maxCanBuy : undefined };
    const { buy, answer, isSingle, owned, soldOut } = actions;
    const offer = isSingle ? { ...goods, maxCanBuy: nowBuy + 1 } : goods;
    if (owned !== undefined) ui.price.show(price, { buy, answer, many: itemData, owned, soldOut });
    else ui.price.show(price, { buy, answer, soldOut, pay: (pay) => buyGoods(offer, pay) });
    ui.price.gray = Boolean(openDesc);
  }
}
