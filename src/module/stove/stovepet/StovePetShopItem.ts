import { setCenter1 } from '../../../core/display/place';
import { urlItem } from '../../../core/Skins';
import { all, follow, getLang, hold, once, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ShopItemInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { buyGoods } from '../../popup/buyGoods';

/** Goods of the shop where fragments are had for what others have turned into. */
export class StovePetShopItem extends widget({
  scene: 'ui/panel/stove/stovepet/StovePetShopItem.scene',
  controls: { grid: Grid, ...all(Label, 'txtName', 'txtOwned', 'txtPrice'), imgPrice: Image, btnBuy: Button },
}) {
  private shopType = 0;
  private goods: ShopItemInfo | undefined;

  setData(shopType: number, goods: ShopItemInfo) {
    this.shopType = shopType;
    this.goods = goods;
    this.redraw();
  }

  protected override init() {
    const { txtName, txtOwned, imgPrice, txtPrice, btnBuy } = this.ui;
    txtName.fit = true;
    once(btnBuy, () => this.goods && this.buy(this.goods), 'GC_SHOP_BUY');
    const readOwned = () => BagModel.getCountByID(this.goods?.itemData.id ?? 0);
    follow(txtOwned, readOwned, (owned) => {
      txtOwned.text = getLang('拥有数量：{1}', [txtNum(owned)]);
    });
    // The picture has no size before it has come.
    follow(
      imgPrice,
      () => imgPrice.width + txtPrice.textWidth,
      () => setCenter1(btnBuy.width, imgPrice, txtPrice),
    );
  }

  private buy(goods: ShopItemInfo) {
    const { id } = goods.itemData;
    const { shopType } = this;
    buyGoods(goods, (count) => {
      MsgSender.CG_SHOP_BUY(shopType, id, goods.itemIndex, count);
      hold(this.ui.btnBuy, 'GC_SHOP_BUY');
    });
  }

  protected override draw() {
    const { goods, ui } = this;
    if (!goods) return;
    ui.grid.data = goods.itemData;
    ui.txtName.text = goods.itemData.name;
    ui.imgPrice.skin = urlItem(goods.needItem.icon);
    ui.txtPrice.text = txtNum(goods.needItem.cnt);
  }
}
