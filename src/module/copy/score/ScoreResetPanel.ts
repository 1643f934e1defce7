import { once, panel, panels } from '../../../core/screen';
import { Button } from '../../../engine/ui';
import type { BuyItem, ItemData } from '../../../net/wire/records';
import { Grids } from '../../comp/grid/Grids';

/** Whoever has claimed all chests of the day can buy them again. */
export abstract class ScoreResetPanel extends panel({
  scene: '',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { grids: Grids, btnBuy: Button },
}) {
  private items: readonly ItemData[] = [];
  private buyItem: BuyItem | null = null;

  protected take(items: readonly ItemData[], buyItem: BuyItem | null) {
    this.items = items;
    this.buyItem = buyItem;
  }

  protected override init() {
    const { grids, btnBuy } = this.ui;
    grids.centre();
    once(btnBuy, () => this.buy(), 'GC_BUY_CHECK');
  }

  protected override draw() {
    const { buyItem, items, ui } = this;
    ui.grids.data = items;
    ui.btnBuy.label = buyItem ? panels.PayHelper.getPrice(buyItem) : '暂未开启';
    ui.btnBuy.gray = !buyItem;
  }

  private buy() {
    if (!this.buyItem) return;
    panels.PayHelper.payItem(this.buyItem);
    this.close();
  }
}
