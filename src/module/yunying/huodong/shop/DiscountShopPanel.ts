import { Area, getLang, once, panel, register } from '../../../../core/screen';
import { redColor } from '../../../../core/text';
import { Image, Node } from '../../../../engine/ui';
import { ItemConst } from '../../../../net/ItemConst';
import { ItemNum } from '../../../comp/item/ItemNum';
import { AbsShopPage } from '../../packs/AbsShopPage';
import { eventOrder, isFree, isSoldOut, showPacks } from '../../packs/packs';

/** Packs at a discount, and a gift for each day. */
export class DiscountShopPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/shop/DiscountShopPanel.scene',
    controls: { num: ItemNum, imgBanner: Image, boxGift: Area, redGift: Node },
  },
  AbsShopPage,
) {
  protected override init() {
    this.ui.num.iconTipShow = true;
    this.ui.num.data = ItemConst.ID_ZUANSHI;
  }

  protected override draw() {
    const { ui, info } = this;
    const { ad, isShowTime, list } = info;
    this.drawHeader({ time: ui.txtTime }, { text: isShowTime ? '剩余时间：{1}' : '{1}', stays: true });
    ui.imgBg.skin = `res/image/com/huodong/discountShop/${ad}.jpg`;
    ui.imgBanner.skin = `res/image/cn/huodong/shop/a${ad}.png`;
    const gift = list.filter(isFree).at(-1);
    const isTaken = !gift || isSoldOut(gift);
    ui.boxGift.visible = gift !== undefined;
    ui.boxGift.gray = isTaken;
    ui.redGift.visible = !isTaken;
    once(ui.boxGift, () => !isTaken && this.buy(gift.id, gift.maxCnt), 'GC_ABS_SHOP_QUERY');
    const packs = list.filter((pack) => pack !== gift).sort(eventOrder);
    showPacks(ui.list, packs, {
      ...this.selling,
      tell: (pack) => ({
        limit: getLang('限购{1}/{2}', [pack.curCnt, pack.maxCnt]),
        limitColor: isSoldOut(pack) ? '#8a8478' : redColor,
        isBest: pack.isRecommend > 0,
      }),
    });
  }
}

register({ DiscountShopPanel });
