import { Area, all, panel, register } from '../../../../core/screen';
import { getStamp } from '../../../../core/text';
import { Button, Label } from '../../../../engine/ui';
import { WeekCardInfo } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { PriceButton } from '../../../comp/feature/PriceButton';
import { GridList } from '../../../comp/grid/GridList';
import { showCentred } from '../../../comp/grid/showCentred';

const ON_SALE = 0;

/** A card that gives something at once, and then every day for a week. */
export class WishWeekGiftPanel extends panel({
  scene: 'ui/panel/yunying/huodong/heroGift/WishWeekGiftPanel.scene',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    txtTime: Label,
    ...all(GridList, 'items', 'dailyItems'),
    price: PriceButton,
    imgBought: Area,
    btnClose: Button,
  },
}) {
  private info = new WeekCardInfo();
  private end = -1;

  GC_ABS_WEEK_CARD_QUERY(info: WeekCardInfo) {
    this.info = info;
    this.end = getStamp(info.leftTime);
  }

  protected override init() {
    this.ui.btnClose.onClick = () => this.close();
  }

  protected override draw() {
    const { ui, info, end } = this;
    drawHeader({ time: ui.txtTime }, {}, end);
    showCentred(ui.items, info.items, 4);
    showCentred(ui.dailyItems, info.dailyItems, 4);
    ui.price.visible = info.flag === ON_SALE;
    ui.imgBought.visible = info.flag !== ON_SALE;
    ui.price.show({ buyItem: info.buyItem });
  }
}

register({ WishWeekGiftPanel });
