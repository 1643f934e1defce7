import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';

/** The dimmed foot of a dialog that closes at a press beside it. */
export class DialogBottom extends Image {
  private readonly txtTip = new Label('点击空白处关闭');

  constructor() {
    super('ui/com/common/cm_mask9_tanchuangdi1.png');
    this.sizeGrid = '0,32,0,32';
    this.setSize(720, 1680);
    this.bottom = 0;
    this.centerX = 0;
    const strip = this.addChild(new Image('ui/com/common/cm_mask9_tanchuangdi2.png'));
    strip.x = 115;
    strip.bottom = 0;
    strip.addChild(this.txtTip).setPos(149, 5).setSize(192, 22);
    set(this.txtTip, { fontSize: 22, color: '#a6b18f', align: 'center' });
  }

  hideTip() {
    this.txtTip.removeSelf();
  }
}
