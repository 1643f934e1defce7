import { Global } from '../../../core/Global';
import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { YunyingIcon } from './YunyingIcon';
import { YunyingManager } from './YunyingManager';

/** The small icon of an activity, for the rows and, with a larger name, for the column at the side. */
export class YunyingIcon1 extends widget({ scene: 'ui/panel/mainUI/icon/YunyingIcon1.scene' }, YunyingIcon) {
  protected readonly effectPlace = { x: 50, y: 57 };

  protected override draw() {
    super.draw();
    this.name = String(this.data.panelID);
    if (this.data.pos === YunyingManager.POS_BOTTOM) this.lookLarger();
    else this.lookSmall();
  }

  private lookSmall() {
    const { imgIcon, imgRed, txtName, txtTime } = this.ui;
    // A wider one would reach into its neighbour, or beyond the screen.
    set(txtName, { font: '', fontSize: 20, x: -4, width: 108, y: 80 });
    set(imgRed, { right: 5, top: 7 });
    imgIcon.y = 0;
    txtTime.y = 104;
  }

  private lookLarger() {
    const { imgIcon, imgRed, txtName, txtTime } = this.ui;
    set(txtName, { font: Global.font2, fontSize: 30, x: -10, width: 120, y: this.data.leftTime ? 80 : 106 });
    set(imgRed, { right: -10, top: -10 });
    imgIcon.y = 12;
    txtTime.y = 110;
  }
}
