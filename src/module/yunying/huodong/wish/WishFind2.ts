import { attach } from '../../../../core/Attach';
import { panel, register } from '../../../../core/screen';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import { DailyAdvert } from '../../../comp/activity/DailyAdvert';
import { GLOW } from './WishFind';

/** Advertises several heroes for whom the player can wish; they stand on its picture. */
export class WishFind2 extends panel(
  { scene: 'ui/panel/yunying/huodong/wish/WishFind2.scene', controls: {} },
  DailyAdvert,
) {
  private adID = 0;

  GC_ABS_DRAWHERO_AD(...[adID, , panelID, param, leftTime]: Messages['GC_ABS_DRAWHERO_AD']) {
    this.adID = adID;
    this.announce(adID, panelID, param, leftTime);
  }

  protected override noMore() {
    MsgSender.CG_ABS_DRAWHERO_AD_NOMORE();
  }

  protected override draw() {
    super.draw();
    this.ui.imgBg.skin = `res/image/cn/huodong/wishFind/${this.adID}.png`;
    attach(this.ui.btnGo, 'glow', GLOW);
  }
}

register({ WishFind2 });
