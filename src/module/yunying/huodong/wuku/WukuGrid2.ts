import { PrizeCell } from '../../../comp/draw/PrizeCell';

/** A prize of which there may be only so many. */
export class WukuGrid2 extends PrizeCell {
  protected override readonly tellsLeft = true;

  protected override flagOf(showFlag: number) {
    return showFlag ? `ui/cn/huodong/wuku/${showFlag}.png` : undefined;
  }
}
