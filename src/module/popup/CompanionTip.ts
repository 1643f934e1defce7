import { panel, panels } from '../../core/screen';
import { BasePanel } from '../../core/ui/BasePanel';
import { tween, tweens } from '../../engine/tweens';
import { Node } from '../../engine/ui';

const SINK_MS = 200;

/** What an item becomes: shown below the item's tip, with which it closes, or alone. */
export abstract class CompanionTip extends panel({ mask: 0.05, dialog: true, controls: { box: Node } }, BasePanel) {
  /** Where the box stands. */
  protected get heights() {
    return { alone: 380, below: 660 };
  }

  protected get isBelowItem() {
    return panels.ItemTip.inStage();
  }

  protected override onShow() {
    const { box } = this.ui;
    const { alone, below } = this.heights;
    tweens.stop(box);
    box.y = alone;
    if (this.isBelowItem) tween(box, { y: below }, SINK_MS);
  }

  protected override onClose() {
    if (this.isBelowItem) panels.ItemTip.close();
  }
}
