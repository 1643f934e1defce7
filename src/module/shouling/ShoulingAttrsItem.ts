import { widget } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { Label } from '../../engine/ui';
import type { PerfectAttr } from './gear';

/** The most that chance can give of one attribute. */
export class ShoulingAttrsItem extends widget({
  scene: 'ui/panel/shouling/ShoulingAttrsItem.scene',
  controls: { txtNickName: Label, txtAttr: Label },
}) {
  private entry: PerfectAttr | undefined;

  setData(entry: PerfectAttr) {
    this.entry = entry;
    this.redraw();
  }

  protected override draw() {
    if (!this.entry) return;
    const { nickName, attr } = this.entry;
    this.ui.txtNickName.text = `【${nickName}】`;
    this.ui.txtAttr.text = `${AttrSet.getKey(attr.key) ?? ''} +${AttrSet.getValue(attr.key, attr.value)}`;
  }
}
