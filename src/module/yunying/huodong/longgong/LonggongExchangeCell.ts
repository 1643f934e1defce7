import { urlItem } from '../../../../core/Skins';
import { once, widget } from '../../../../core/screen';
import { Button, Image, Label } from '../../../../engine/ui';
import type { AbsCaishenTaskItem, ItemData } from '../../../../net/wire/records';
import { Grid } from '../../../comp/grid/Grid';
import { Cost } from '../../../comp/item/Cost';

/** Something to be had once for the currency of the event. */
export class LonggongExchangeCell extends widget({
  scene: 'client/yunying/huodong/longgong/LonggongExchangeCell.scene',
  controls: { slot: Grid, btnBuy: Button, imgCost: Image, txtCost: Label },
}) {
  private item: AbsCaishenTaskItem | undefined;
  private currency: ItemData | undefined;
  private buy = () => {};

  show(item: AbsCaishenTaskItem, currency: ItemData, buy: () => void) {
    this.item = item;
    this.currency = currency;
    this.buy = buy;
    this.redraw();
  }

  protected override draw() {
    const { ui, item, currency } = this;
    if (!item || !currency) return;
    ui.slot.data = item.item;
    ui.slot.select = item.state > 0;
    ui.btnBuy.visible = item.state === 0;
    ui.imgCost.skin = urlItem(currency.icon);
    const price = { id: currency.id, cnt: item.need };
    Cost.price(ui.txtCost, price, { owned: currency.cnt, enough: '#e9e1c3', short: '#9b4e41' });
    once(ui.btnBuy, () => this.buy(), 'GC_ABS_CAISHEN_TASK_DH');
  }
}
