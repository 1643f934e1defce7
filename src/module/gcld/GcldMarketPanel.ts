import { attach } from '../../core/Attach';
import { panel, panels, register, rows } from '../../core/screen';
import { set } from '../../engine/set';
import { Button, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { GcldShopInfo, ItemData } from '../../net/wire/records';
import { GoodsRow } from '../comp/feature/GoodsRow';
import { isSoldOut } from '../comp/feature/PriceButton';
import { ItemNum } from '../comp/item/ItemNum';
import { FigureView } from '../comp/role/FigureView';

const MERCHANT = { body: 7007, mirrored: true };
const A_DAY = 2;
const SHELF = { skin: 'ui/com/worldwar/image_taizi.png', width: 930, height: 34 };

/** The travelling merchant of the war, who sells one piece at a time. */
export class GcldMarketPanel extends panel({
  scene: 'ui/panel/gcld/GcldMarketPanel.scene',
  res: ['ui/com/gcld.atlas', 'ui/com/worldwar.atlas'],
  full: true,
  mask: 0.1,
  loading: true,
  controls: { list: rows(GoodsRow), merchant: FigureView, numJade: ItemNum, btnBack: Button },
}) {
  private wares: readonly GcldShopInfo[] = [];
  /** Each line of wares stands on one. */
  private readonly shelves = new Node();

  GC_GCLD_SHOP_QUERY(wares: readonly GcldShopInfo[]) {
    this.wares = wares;
  }

  /** Only the merchant knows how many are left. */
  GC_GCLD_SHOP_BUY(_index: number, items: readonly ItemData[]) {
    if (!this.isOpen) return;
    panels.CommonRewardPanel.show(items);
    MsgSender.CG_GCLD_SHOP_QUERY();
  }

  protected override init() {
    const { list, merchant, numJade, btnBack } = this.ui;
    set(numJade, { data: ItemConst.ID_ZUANSHI, iconTipShow: true });
    merchant.show(MERCHANT);
    btnBack.onClick = () => this.close();
    list.content.addChildAt(this.shelves, 0);
    list.renderHandler = (row: GoodsRow, index, { item, costItem, buyCnt, buyCntMax, zhe }: GcldShopInfo) => {
      row.gray = isSoldOut({ bought: buyCnt, most: buyCntMax || undefined });
      const shelf = { ...SHELF, x: (list.width - SHELF.width) / 2, y: row.y + row.height };
      if (!row.x) attach(this.shelves, `shelf${index}`, shelf);
      row.show(
        {
          ...{ itemData: item, needItem: costItem, nowBuy: buyCnt, maxCanBuy: buyCntMax },
          ...{ limitBuy: buyCntMax ? A_DAY : 0, zhekou: zhe },
        },
        {
          ...{ buy: () => MsgSender.CG_GCLD_SHOP_BUY(index + 1), answer: 'GC_GCLD_SHOP_QUERY' },
          ...{ isSingle: true, soldOut: '超出可购买上限' },
        },
      );
    };
  }

  protected override draw() {
    for (const shelf of [...this.shelves.children]) shelf.destroy();
    this.ui.list.array = this.wares;
  }
}

register({ GcldMarketPanel });
