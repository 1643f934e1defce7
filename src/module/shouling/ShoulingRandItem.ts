import { widget } from '../../core/screen';
import { CheckBox } from '../../engine/ui';
import type { RandomAttr } from './gear';
import { ShoulingAttr } from './ShoulingAttr';

/** The same where it can be washed away. */
export class ShoulingRandItem extends widget(
  { scene: 'ui/panel/shouling/ShoulingRandItem.scene', controls: { ckbLock: CheckBox } },
  ShoulingAttr,
) {
  private lock: boolean | undefined;

  /** Without `lock` there is nothing to lock. */
  override setData(entry: RandomAttr, lock?: boolean) {
    this.lock = entry.attr ? lock : undefined;
    super.setData(entry);
  }

  protected override init() {
    // The whole line is tapped.
    this.ui.ckbLock.mouseEnabled = false;
  }

  protected override draw() {
    super.draw();
    this.ui.ckbLock.visible = this.lock !== undefined;
    this.ui.ckbLock.selected = this.lock ?? false;
  }
}
