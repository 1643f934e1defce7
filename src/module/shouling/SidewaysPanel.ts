import { Global } from '../../core/Global';
import { panel } from '../../core/screen';
import { BasePanel } from '../../core/ui/BasePanel';

/** A page for a phone that is held sideways: its scene is as wide as the screen is high, and lies turned on it. */
export abstract class SidewaysPanel extends panel({ controls: {} }, BasePanel) {
  override onResize() {
    super.onResize();
    const { STAGE_WIDTH, STAGE_HEIGHT } = Global;
    if (this.body) this.body.setSize(STAGE_HEIGHT, STAGE_WIDTH).setPos(STAGE_WIDTH, 0).rotation = 90;
  }

  /** What pops in elsewhere would do so askew. */
  protected override applyDialog() {}
}
