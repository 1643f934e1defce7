import { Rect } from '../../engine/geometry';
import { Node } from '../../engine/node';
import { timers } from '../../engine/timers';
import { Global } from '../Global';

/** In ms. For so long nothing beneath a panel that still loads is pressed by mistake. */
const PATIENCE_MS = 1000;

/** The dim ground behind a panel. It takes the presses that miss the panel. */
export class PanelMask extends Node {
  constructor(onTouch: () => void) {
    super();
    this.name = 'PanelMask';
    this.onClick = onTouch;
  }

  /** Where the panel `isAwaited` and files hang, the player can soon go on with what lies beneath. */
  onShow(alpha: number, isAwaited: boolean) {
    this.alpha = alpha;
    this.visible = true;
    this.onResize();
    if (isAwaited) timers.once(PATIENCE_MS, this, this.giveWay);
    else timers.clear(this, this.giveWay);
  }

  onResize() {
    this.hitArea = new Rect(0, 0, Global.STAGE_WIDTH, Global.STAGE_HEIGHT);
    this.graphics.clear().rect(0, -200, Global.STAGE_WIDTH, Global.STAGE_HEIGHT + 200, '#000000');
  }

  private giveWay() {
    this.visible = false;
  }
}
