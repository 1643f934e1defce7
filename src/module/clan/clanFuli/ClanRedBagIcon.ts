import { once, panel, register } from '../../../core/screen';
import { timers } from '../../../engine/timers';
import { tweenChain, tweens } from '../../../engine/tweens';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';

const LIFE_MS = 10_000;
const SWING_MS = 300;
const SWING = -20;

/** A red packet that somebody has just sent: wherever the player is, he can take his share for ten seconds. */
export class ClanRedBagIcon extends panel({
  scene: 'ui/panel/clan/clanFuli/ClanRedBagIcon.scene',
  name: 'noHide',
  layer: 'top',
  controls: { imgPacket: Button },
}) {
  private index = 0;

  GC_UNION_HONGBAO_ICON(index: number) {
    this.index = index;
  }

  protected override init() {
    this.mouseThrough = true;
    if (this.body) this.body.mouseThrough = true;
    once(this.ui.imgPacket, () => MsgSender.CG_UNION_HONGBAO_GET_DO(this.index, 0));
  }

  protected override onShow() {
    timers.once(LIFE_MS, this, () => this.close(), { key: 'life' });
    this.swing();
  }

  protected override onClose() {
    timers.clearAll(this);
    tweens.stop(this.ui.imgPacket);
  }

  private swing() {
    const { imgPacket } = this.ui;
    imgPacket.rotation = 0;
    tweenChain(imgPacket, [
      { to: { rotation: SWING }, ms: SWING_MS },
      { to: { rotation: 0 }, ms: SWING_MS, done: () => this.swing() },
    ]);
  }
}

register({ ClanRedBagIcon });
