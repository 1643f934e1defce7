import { frame } from '../../engine/frame';
import { Rect } from '../../engine/geometry';
import { Node } from '../../engine/node';
import { Global } from '../Global';

/** The second of two quick taps was meant for what the first one hit, not for the panel that it has opened. */
export const DOUBLE_TAP_MS = 300;

/** The dim ground behind a panel. It takes the presses that miss the panel. */
export class PanelMask extends Node {
  private shownAt = 0;

  constructor(private readonly onTouch: () => void) {
    super();
    this.name = 'PanelMask';
    this.onClick = () => {
      if (frame.now - this.shownAt > DOUBLE_TAP_MS) this.onTouch();
    };
  }

  onShow(alpha: number) {
    this.alpha = alpha;
    this.shownAt = frame.now;
    this.onResize();
  }

  onResize() {
    this.hitArea = new Rect(0, 0, Global.STAGE_WIDTH, Global.STAGE_HEIGHT);
    this.graphics.clear().rect(0, -200, Global.STAGE_WIDTH, Global.STAGE_HEIGHT + 200, '#000000');
  }
}
