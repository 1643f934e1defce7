import { getLang, panel, register } from '../../../../core/screen';
import { toDayHour } from '../../../../core/text';
import { Node } from '../../../../engine/ui';
import { ItemConst } from '../../../../net/ItemConst';
import type { AbsShopItem } from '../../../../net/wire/records';
import { ItemNum } from '../../../comp/item/ItemNum';
import { AbsShopPage } from '../../packs/AbsShopPage';
import { availableFirst, claimedStamp, isFree, isSoldOut, showPacks } from '../../packs/packs';

const limits = ['每期限购', '每日限购', '每周限购'];
const inOrder = availableFirst<AbsShopItem>((one, other) => one.order - other.order);

/** The packs of an event, limited by its whole time, the day or the week. */
export class HdShop2Panel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/hdShop/HdShop2Panel.scene',
    // Scenes have a button for a pack that no event sells.
    controls: { num: ItemNum, btnBox: Node },
  },
  AbsShopPage,
) {
  protected override init() {
    this.ui.btnBox.visible = false;
    this.ui.num.iconTipShow = true;
    this.ui.num.data = ItemConst.ID_ZUANSHI;
  }

  protected override draw() {
    const { ui, info } = this;
    const { ad, isShowTime, list } = info;
    ui.txtTime.visible = isShowTime === 1;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour, stays: true });
    ui.imgBg.skin = `ui/cn/fuli/hdShop/bg${ad}.jpg`;
    showPacks(ui.list, [...list].sort(inOrder), {
      ...this.selling,
      ...claimedStamp,
      tell: (pack) => ({
        limit: `${getLang(limits[pack.refreshType] ?? limits[0])}(${pack.curCnt}/${pack.maxCnt})`,
        isBest: pack.zhekou === 1 && !isSoldOut(pack) && !isFree(pack),
        ground: `ui/com/fuli/hdShop/frame_lieibiaodi${ad}.png`,
      }),
    });
  }
}

register({ HdShop2Panel });
