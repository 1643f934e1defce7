import { setBarWidth } from '../../core/display/bar';
import { Global } from '../../core/Global';
import { widget } from '../../core/screen';
import { Button, Image, Label } from '../../engine/ui';
import type { UpStarPlanProgress } from '../../net/wire/records';

const BAR_WIDTH = 98;

/** A tab with the progress of its tasks. */
export class BiographyTab extends widget({
  scene: 'ui/panel/biography/BiographyTab.scene',
  controls: { btn: Button, txtCnt: Label, bar: Image, imgRed: Image },
}) {
  set selected(isSelected: boolean) {
    this.ui.btn.selected = isSelected;
  }

  setData({ cnt, maxCnt }: UpStarPlanProgress, red: number) {
    this.ui.txtCnt.text = `${cnt}/${maxCnt}`;
    setBarWidth(this.ui.bar, (cnt / maxCnt) * BAR_WIDTH);
    this.ui.imgRed.visible = red === 1;
  }

  protected override init() {
    this.ui.btn.labelFont = Global.font2;
  }
}
