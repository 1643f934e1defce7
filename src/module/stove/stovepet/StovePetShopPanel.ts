import { panel, register, rows } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { type ItemData, type ShopItemInfo, ShopTypeInfo } from '../../../net/wire/records';
import { ItemNum } from '../../comp/item/ItemNum';
import { StovePetShopItem } from './StovePetShopItem';

/** The shops of pets, spirits and spirit roots, by the system's type. */
const shops: Record<number, number> = { 2: 101, 3: 102, 4: 103 };

/** What the assistants' own currencies buy. */
export class StovePetShopPanel extends panel({
  scene: 'ui/panel/stove/stovepet/StovePetShopPanel.scene',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, num: ItemNum, list: rows(StovePetShopItem) },
}) {
  private shop = new ShopTypeInfo();
  private goods: readonly ShopItemInfo[] = [];

  show(systemType: number) {
    MsgSender.CG_SHOP_QUERY(shops[systemType] ?? 0);
  }

  GC_SHOP_QUERY(shop: ShopTypeInfo, goods: readonly ShopItemInfo[]) {
    this.shop = shop;
    this.goods = [...goods].sort((one, other) => one.order - other.order);
  }

  GC_SHOP_BUY(shopType: number, itemIndex: number, itemData: ItemData) {
    if (!this.isOpen || shopType !== this.shop.shopType) return 'settled';
    for (const goods of this.goods) if (goods.itemIndex === itemIndex) goods.itemData = itemData;
    // How many are left, only the shop itself tells.
    MsgSender.CG_SHOP_QUERY(shopType);
  }

  protected override init() {
    this.ui.num.iconTipShow = true;
    this.ui.list.renderHandler = (row: StovePetShopItem, _index, goods: ShopItemInfo) =>
      row.setData(this.shop.shopType, goods);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, shop, goods } = this;
    const [currency] = shop.showItems;
    ui.txtTitle.text = shop.name;
    ui.num.visible = currency !== undefined;
    if (currency) ui.num.data = currency;
    ui.list.array = goods;
  }
}

register({ StovePetShopPanel });
