import { Global } from '../../../core/Global';
import { widget } from '../../../core/screen';
import { YunyingIcon } from './YunyingIcon';

/** The large icon of an activity. */
export class YunyingIcon2 extends widget({ scene: 'ui/panel/mainUI/icon/YunyingIcon2.scene' }, YunyingIcon) {
  protected readonly effectPlace = { x: 53, y: 94 };

  protected override init() {
    super.init();
    this.ui.txtName.font = Global.font2;
  }
}
