import { panel, rows } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AbsShopInfo, AbsShopItem } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { PackRow } from '../../comp/draw/PackRow';

/** A page on which an event sells packs. */
export abstract class AbsShopPage extends panel(
  {
    scene: '',
    controls: { txtTime: Label, imgBg: Image, list: rows(PackRow) },
  },
  ActivityPage<AbsShopInfo>,
) {
  GC_ABS_SHOP_QUERY(info: AbsShopInfo) {
    return this.take(info);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  /** How its packs are had, for `showPacks`. */
  protected readonly selling = {
    buy: ({ id }: AbsShopItem) => this.buy(id, 1),
    answer: 'GC_ABS_SHOP_QUERY',
  } as const;

  protected buy(id: number, count: number) {
    MsgSender.CG_ABS_SHOP_GET(this.info.absID, id, count);
  }
}
