import { getLang, widget } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { set } from '../../engine/set';
import { Image, Label } from '../../engine/ui';
import type { RandomAttr } from './gear';

const ground = (name: string) => `ui/com/shouling/sl_frame_shuxing${name}.png`;

/** An attribute that chance has given a piece of gear, or the level that will bring it. */
export class ShoulingAttr extends widget({
  scene: 'ui/panel/shouling/ShoulingAttr.scene',
  controls: { imgBg: Image, txtAttr: Label },
}) {
  private entry: RandomAttr | undefined;

  setData(entry: RandomAttr) {
    this.entry = entry;
    this.redraw();
  }

  protected override draw() {
    const { entry, ui } = this;
    if (!entry) return;
    const { attr, isPerfect, needLv } = entry;
    ui.imgBg.skin = ground(attr ? `jihuo${isPerfect ? '2' : ''}` : 'weijihuo');
    const text = attr && `${AttrSet.getKey(attr.key) ?? ''}+${AttrSet.getValue(attr.key, attr.value)}`;
    set(ui.txtAttr, attr ? { color: '#f4eac1' } : { color: '#c1a580' });
    ui.txtAttr.text = text ?? getLang('强化+{1}激活', [needLv]);
  }
}
