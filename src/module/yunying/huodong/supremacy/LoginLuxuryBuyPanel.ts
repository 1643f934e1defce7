import { all, panel, panels, register } from '../../../../core/screen';
import { BagModel } from '../../../../data/BagModel';
import { Image } from '../../../../engine/ui';
import { BuyItem, type ItemData } from '../../../../net/wire/records';
import { PriceButton } from '../../../comp/feature/PriceButton';
import { GridList } from '../../../comp/grid/GridList';

/** Unlocks the paid rewards of an event, and tells what they are. */
export class LoginLuxuryBuyPanel extends panel({
  scene: 'ui/panel/yunying/huodong/supremacy/LoginLuxuryBuyPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { ...all(Image, 'imgBg', 'imgTitle'), list: GridList, price: PriceButton },
}) {
  private style = 0;
  private buyItem = new BuyItem();
  private items: readonly ItemData[] = [];

  GC_ABS_LOGINHL_BUY_DETAIL(_absID: number, buyItem: BuyItem, items: readonly ItemData[]) {
    this.take(buyItem, items);
  }

  GC_ABS_SUPREMACY_BUY_DETAIL(absID: number, style: number, buyItem: BuyItem, items: readonly ItemData[]) {
    if (!panels.SupremacyPanel.isLocked(absID)) return 'settled';
    this.take(buyItem, items, style);
  }

  protected override draw() {
    const { ui, style, buyItem, items } = this;
    ui.imgBg.skin = `res/image/com/huodong/supremacy/buy/${style}.png`;
    ui.imgTitle.skin = `res/image/cn/huodong/supremacy/buy/${style}.png`;
    ui.list.data = items;
    ui.price.show({ buyItem });
  }

  private take(buyItem: BuyItem, items: readonly ItemData[], style = 0) {
    this.style = style;
    this.buyItem = buyItem;
    this.items = [...items].sort(BagModel.itemSort);
  }
}

register({ LoginLuxuryBuyPanel });
