import { getLang, once, panel, panels, register } from '../../../../core/screen';
import { font, redColor } from '../../../../core/text';
import { Button, HtmlText } from '../../../../engine/ui';
import type { BuyItem, ItemData } from '../../../../net/wire/records';
import { Grids } from '../../../comp/grid/Grids';

/** Sells all draws once more. */
export class ThousanRaffleReset extends panel({
  scene: 'ui/panel/fuli/thousandRaffle/ThousanRaffleReset.scene',
  mask: 0.6,
  dialog: true,
  controls: { items: Grids, txtNote: HtmlText, btnBuy: Button },
}) {
  private items: readonly ItemData[] = [];
  private buyItem: BuyItem | undefined;

  GC_THOUSAND_DRAW_RESET_QUERY(items: readonly ItemData[], buyItem: BuyItem) {
    this.items = items;
    this.buyItem = buyItem;
  }

  protected override init() {
    const buy = () => {
      if (this.buyItem) panels.PayHelper.payItem(this.buyItem);
      this.close();
    };
    once(this.ui.btnBuy, buy, 'GC_BUY_CHECK');
  }

  protected override draw() {
    const { ui, items, buyItem } = this;
    ui.items.data = items;
    ui.txtNote.html = getLang('（召唤的结果保留,抽奖次数重置,{1}）', [font(getLang('活动终身限购一次'), redColor)]);
    if (buyItem) ui.btnBuy.label = panels.PayHelper.getPrice(buyItem);
  }
}

register({ ThousanRaffleReset });
