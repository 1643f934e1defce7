import { Rect } from '../../engine/geometry';
import { Node } from '../../engine/node';
import { Global } from '../Global';

/** The dim ground behind a panel. It takes the presses that miss the panel. */
export class PanelMask extends Node {
  constructor(onTouch: () => void) {
    super();
    this.name = 'PanelMask';
    this.onClick = onTouch;
  }

  onShow(alpha: number) {
    this.alpha = alpha;
    this.onResize();
  }

  onResize() {
    this.hitArea = new Rect(0, 0, Global.STAGE_WIDTH, Global.STAGE_HEIGHT);
    this.graphics.clear().rect(0, -200, Global.STAGE_WIDTH, Global.STAGE_HEIGHT + 200, '#000000');
  }
}
