import { widget } from '../../../core/screen';
import { Button, Image } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { YufuTip } from './YufuTip';

/** Tells about one yufu alone. */
export class YufuTip1 extends widget(
  { scene: 'ui/panel/assistan/yufu/tip/YufuTip1.scene', controls: { imgBg: Image, btnPut: Button } },
  YufuTip,
) {
  protected override readonly isNarrow = false;
  private canWear = false;

  show(item: ItemData | null, canWear: boolean) {
    this.item = item;
    this.canWear = canWear;
    this.visible = item !== null;
    this.redraw();
  }

  protected override init() {
    this.ui.btnPut.onClick = this.wear;
  }

  protected override draw() {
    super.draw();
    this.ui.imgBg.skin = `ui/com/common/cm_frame_tips${this.item?.color ?? 1}.png`;
    this.ui.btnPut.visible = this.canWear;
  }
}
