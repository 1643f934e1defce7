import { countDown } from '../../../core/Countdown';
import { widget } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { YunyingIconInfo } from '../../../net/wire/records';

/** An event that goes with a draw, and when it ends. */
export interface EventOffer {
  icon: YunyingIconInfo;
  end: number;
}

/** To be made when the message comes, for its time runs from then on. Nothing is offered without time. */
export function offerOf(icon: YunyingIconInfo | null): EventOffer | undefined {
  return icon?.leftTime ? { icon, end: getStamp(icon.leftTime) } : undefined;
}

/**
 * Leads from a draw to an event of a limited time, and is gone when that is over:
 *
 *     GC_YUNYING_SHOWBTN(icon: YunyingIconInfo | null) {
 *       this.event = offerOf(icon);
 *       this.redraw();
 *     }
 *
 * and in `draw`: `this.ui.btnEvent.show(this.event)`.
 */
export class EventButton extends widget({
  scene: 'client/comp/draw/EventButton.scene',
  controls: { txtName: Label, txtTime: Label, red: Node },
}) {
  private offer: EventOffer | undefined;

  show(offer: EventOffer | undefined) {
    this.offer = offer;
    this.visible = offer !== undefined;
    this.redraw();
  }

  protected override init() {
    this.onClick = () => {
      const { panelID, panelParm } = this.offer?.icon ?? {};
      if (panelID !== undefined) MsgSender.CG_PANEL_OPEN(panelID, panelParm ?? '');
    };
  }

  protected override draw() {
    const { offer, ui } = this;
    if (!offer) return;
    ui.txtName.text = offer.icon.name;
    ui.red.visible = offer.icon.red > 0;
    const onEnd = () => {
      this.visible = false;
    };
    this.visible = offer.end > Date.now();
    countDown(ui.txtTime, offer.end, { onEnd });
  }
}
