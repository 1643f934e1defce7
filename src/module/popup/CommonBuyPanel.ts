import { urlItem } from '../../core/Skins';
import { panel, register } from '../../core/screen';
import { txtNum } from '../../core/text';
import { BagModel } from '../../data/BagModel';
import { Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { ItemData, type ShopItemInfo } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { CountDialog } from './CountDialog';

type OnBuy = (count: number) => void;
type Goods = Pick<ShopItemInfo, 'itemData' | 'needItem' | 'nowBuy' | 'maxCanBuy'>;

/** Where neither a limit nor the price sets an end. */
const MOST = 99;
/** Shops are told the count in 16 bits: a larger one would reach them as another number. */
const MOST_AT_ONCE = 32_767;

/** Asks how many of something the player wants to buy with another item. */
export class CommonBuyPanel extends panel(
  {
    scene: 'ui/panel/popup/CommonBuyPanel.scene',
    closeRefresh: true,
    controls: { item: Grid, iconNeed1: Image, iconNeed2: Image, txtPri: Label, txtTotalPri1: Label },
  },
  CountDialog,
) {
  /** False, set just before opening: the limit alone tells how many can be bought. */
  useBagCnt = true;

  private goods: Goods | undefined;
  private onBuy: OnBuy | null = null;

  /**
   * Goods of a shop or, without those, an item, what one costs of which other item, and how many were and may be
   * bought; 0 for no limit.
   */
  override open(
    goods: Goods | null,
    onBuy: OnBuy | null = null,
    item?: ItemData,
    costID = 0,
    price = 0,
    nowBuy = 0,
    maxCanBuy = 0,
  ) {
    const needItem = Object.assign(new ItemData(), { id: costID, icon: costID, cnt: price });
    this.goods = goods ?? { itemData: item ?? new ItemData(), needItem, nowBuy, maxCanBuy };
    this.onBuy = onBuy;
    super.open();
  }

  protected override onShow() {
    const { goods, ui } = this;
    if (!goods) return;
    const { itemData, needItem } = goods;
    ui.item.data = itemData;
    ui.txtName.text = itemData.name;
    ui.iconNeed1.skin = urlItem(needItem.icon);
    ui.iconNeed2.skin = urlItem(needItem.icon);
    ui.txtPri.text = txtNum(needItem.cnt);
    this.offer(mostOf(goods, this.useBagCnt), itemData.id);
  }

  protected override onCount(count: number) {
    this.ui.txtTotalPri1.text = txtNum(count * (this.goods?.needItem.cnt ?? 0));
  }

  protected override confirm(count: number) {
    if (this.onBuy) this.onBuy(count);
    else if (this.goods) MsgSender.CG_ITEM_COMMON_BUY(this.goods.itemData.id, count);
  }

  protected override onClose() {
    this.onBuy = null;
    this.useBagCnt = true;
  }
}

/** How many can be bought: as many as are left and, if the bag counts, as the player can pay. */
function mostOf({ needItem, nowBuy, maxCanBuy }: Goods, usesBag: boolean) {
  const left = maxCanBuy ? maxCanBuy - nowBuy : Number.POSITIVE_INFINITY;
  const hasPrice = usesBag && needItem.cnt > 0;
  const affordable = hasPrice ? BagModel.getCountByID(needItem.id) / needItem.cnt : Number.POSITIVE_INFINITY;
  const most = Math.min(left, Math.floor(affordable));
  return Number.isFinite(most) ? Math.min(most, MOST_AT_ONCE) : MOST;
}

register({ CommonBuyPanel });
