import { all, widget } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { Label } from '../../../engine/ui';
import type { AttrPair } from '../../../net/wire/records';

/** What a link does to one attribute. */
export class FaxiangLinkItem extends widget({
  scene: 'ui/panel/hero/faxiang/FaxiangLinkItem.scene',
  controls: all(Label, 'txtKey', 'txtValue', 'txtNextValue'),
}) {
  private now: AttrPair | undefined;
  private after: AttrPair | undefined;

  setAttrs(now: AttrPair, after: AttrPair | undefined) {
    this.now = now;
    this.after = after;
    this.redraw();
  }

  protected override draw() {
    const { now, after, ui } = this;
    if (!now) return;
    ui.txtKey.text = AttrSet.getKey(now.key) ?? '';
    ui.txtValue.text = AttrSet.getValue(now.key, now.value);
    ui.txtNextValue.text = after ? AttrSet.getValue(after.key, after.value) : '';
  }
}
