import { getLang, panel, register, rows } from '../../../../core/screen';
import { getStamp, toDayHour } from '../../../../core/text';
import { Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { ItemData, LimitShopItem } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { PackRow } from '../../../comp/draw/PackRow';
import { ItemNum } from '../../../comp/item/ItemNum';
import { HubPage } from '../../../comp/tabs/HubPage';
import { availableFirst, claimedStamp, isSoldOut, showPacks } from '../../packs/packs';

const inOrder = availableFirst<LimitShopItem>((one, other) => one.orderID - other.orderID);

/** Packs that are sold for a short time. */
export class LimitSalePanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/hdShop/HdShop2Panel.scene',
    controls: { txtTime: Label, list: rows(PackRow), num: ItemNum, btnBox: Node },
  },
  HubPage,
) {
  private packs: readonly LimitShopItem[] = [];
  private end = -1;
  private currency: ItemData | null = null;

  GC_LIMIT_SALE_LIST(packs: readonly LimitShopItem[], leftTime: number, currency: ItemData | null) {
    this.packs = [...packs].sort(inOrder);
    this.end = getStamp(leftTime);
    this.currency = currency;
  }

  GC_LIMIT_SHOP_UPDATE(changed: LimitShopItem) {
    this.packs = this.packs.map((pack) => (pack.id === changed.id ? changed : pack)).sort(inOrder);
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    this.ui.btnBox.visible = false;
    this.ui.num.iconTipShow = true;
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, packs, end, currency } = this;
    drawHeader({ time: ui.txtTime }, {}, end, { format: toDayHour, stays: true });
    ui.num.visible = currency !== null;
    if (currency) ui.num.data = currency;
    showPacks(ui.list, packs, {
      buy: ({ id }) => MsgSender.CG_LIMIT_SHOP_BUY(id),
      answer: ['GC_LIMIT_SALE_LIST', 'GC_LIMIT_SHOP_UPDATE'],
      ...claimedStamp,
      tell: (pack) => ({
        limit: getLang('每期限购({1}/{2})', [pack.curCnt, pack.maxCnt]),
        isBest: pack.zhekou === 1 && !isSoldOut(pack),
      }),
    });
  }
}

register({ LimitSalePanel });
