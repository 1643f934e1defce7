import { attach } from '../../../../core/Attach';
import type { AbsTianciGiftInfo } from '../../../../net/wire/records';
import { Grid } from '../../../comp/grid/Grid';

const LIGHT = { skin: 'client/com/common/cm_select_yuan.png', x: -14, y: -14, width: 138, height: 138 };

/** A prize that can be won once, over which a light may stand. */
export class TianciGrid extends Grid {
  showGift(gift: AbsTianciGiftInfo | undefined) {
    this.visible = gift !== undefined;
    this.data = gift?.item ?? null;
    this.select = gift?.isGet === 1;
  }

  set isLit(isLit: boolean) {
    attach(this, 'light', isLit && LIGHT);
  }
}
