import { getLang, once, Picture, panel } from '../../../core/screen';
import { toDayHour2 } from '../../../core/text';
import { Button, CheckBox, Label } from '../../../engine/ui';
import { Advert } from './Advert';

/** An advert of an event that ends, which the player may turn down for the day. A tap on its picture closes it. */
export abstract class DailyAdvert extends panel(
  { controls: { imgBg: Picture, txtTime: Label, btnGo: Button, chkNoMore: CheckBox } },
  Advert,
) {
  /** Tells the server that he wants no more of it today. */
  protected abstract noMore(): void;
  private leftTime = 0;

  /** `leftTime` is in seconds. */
  protected announce(adID: number, panelID: number, panelParam: number, leftTime: number) {
    this.leftTime = leftTime;
    const onLeave = () => {
      if (this.isReady && this.ui.chkNoMore.selected) this.noMore();
    };
    this.advertise({ adID, panelID, panelParam }, { onLeave });
  }

  protected override init() {
    once(this.ui.btnGo, () => this.follow());
    this.ui.imgBg.onClick = () => this.close();
  }

  protected override onShow() {
    this.ui.chkNoMore.selected = false;
  }

  protected override draw() {
    this.ui.txtTime.text = `${getLang('剩余时间：')}${toDayHour2(this.leftTime)}`;
  }
}
