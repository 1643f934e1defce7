import { urlItem } from '../../core/Skins';
import { all, getLang, widget } from '../../core/screen';
import { txtNum } from '../../core/text';
import { Image, Label, Node } from '../../engine/ui';
import type { TjmazeShopInfo } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

/** One of the travelling merchant's goods. */
export class MazeShopItem extends widget({
  scene: 'client/maze/MazeShopItem.scene',
  controls: {
    grid: Grid,
    imgCost: Image,
    ...all(Label, 'txtName', 'txtPrice', 'txtDiscount'),
    ...all(Node, 'boxPrice', 'boxDiscount', 'btnBuy', 'imgSold'),
  },
}) {
  private goods: TjmazeShopInfo | undefined;

  setData(goods: TjmazeShopInfo) {
    this.goods = goods;
    this.redraw();
  }

  protected override draw() {
    const { ui, goods } = this;
    if (!goods) return;
    const { itemData, needItem, isBuy, zhekou } = goods;
    ui.txtName.text = itemData.name;
    ui.grid.data = itemData;
    ui.imgCost.skin = urlItem(needItem.icon);
    ui.txtPrice.text = txtNum(needItem.cnt);
    ui.boxPrice.width = ui.txtPrice.x + ui.txtPrice.textWidth;
    ui.boxPrice.visible = isBuy !== 1;
    ui.btnBuy.visible = isBuy !== 1;
    ui.imgSold.visible = isBuy === 1;
    ui.boxDiscount.visible = zhekou !== 0;
    ui.txtDiscount.text = getLang('{1}折', [zhekou]);
  }
}
