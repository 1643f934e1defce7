import { Area, widget } from '../../../core/screen';
import { Image } from '../../../engine/ui';

const ACTIVE = 'ui/com/assistan/linggen/image_yishengxiao.png';
const IDLE = 'ui/com/assistan/linggen/image_weishegnxiao.png';

/** Shows on which places of the line-up something works. */
export class LinggenPosition extends widget({
  scene: 'ui/panel/assistan/linggen/LinggenPosition.scene',
  controls: { spDi: Area },
}) {
  private positions: readonly number[] = [];

  /** Places count from 1. */
  setData(positions: readonly number[]) {
    this.positions = positions;
    this.redraw();
  }

  protected override draw() {
    this.ui.spDi.children.forEach((place, index) => {
      if (place instanceof Image) place.skin = this.positions.includes(index + 1) ? ACTIVE : IDLE;
    });
  }
}
