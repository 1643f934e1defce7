import { panel, register } from '../../core/screen';
import { timers } from '../../engine/timers';
import type { AttrPair } from '../../net/wire/records';
import { ZhanliUpBox } from '../hero/prefab/ZhanliUpBox';

const SHOWN_MS = 2000;

/** Tells for a moment how the player's power has changed. */
export class ZDLChangeTip extends panel({
  scene: 'ui/panel/comp/ZDLChangeTip.scene',
  queued: true,
  controls: { zdlBox: ZhanliUpBox },
}) {
  private text = '';
  private oldPower = 0;
  private change = 0;
  private attrs: readonly AttrPair[] = [];

  show(text: string, oldPower: number, change: number, attrs: readonly AttrPair[]) {
    this.text = text;
    this.oldPower = oldPower;
    this.change = change;
    this.attrs = attrs;
    this.open();
  }

  protected override init() {
    this.mouseEnabled = false;
  }

  protected override onShow() {
    const { text, oldPower, change, attrs } = this;
    this.ui.zdlBox.setData2(text, oldPower, oldPower + change, attrs);
    timers.once(SHOWN_MS, this, this.close);
  }

  protected override onClose() {
    this.ui.zdlBox.clear();
  }
}

register({ ZDLChangeTip });
