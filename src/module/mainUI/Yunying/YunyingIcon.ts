import { attach } from '../../../core/Attach';
import { setRed } from '../../../core/display/badges';
import { widget } from '../../../core/screen';
import { toDateTwo } from '../../../core/text';
import type { Point } from '../../../engine/geometry';
import { timers } from '../../../engine/timers';
import { Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { openActivity } from './openActivity';
import type { YunyingData } from './YunyingManager';

const SECOND = 1000;
/** An end that is further away is not counted down to. */
const DAY = 86_400_000;

/** What the icons of activities have in common, large and small. */
export abstract class YunyingIcon extends widget({
  scene: '',
  controls: { imgIcon: Image, imgRed: Image, txtName: Label, txtTime: Label },
}) {
  protected data!: YunyingData;
  /** The middle of the effect that calls for attention. */
  protected abstract readonly effectPlace: Point;

  setData(data: YunyingData) {
    this.data = data;
    // A press is meant for this activity, not for one that comes in its place.
    this.dataSource = data;
    this.redraw();
  }

  protected override init() {
    this.ui.txtName.fit = true;
    this.onClick = () => openActivity(this.data);
  }

  protected override draw() {
    const { ui, data } = this;
    ui.txtName.text = data.name;
    ui.imgIcon.skin = `res/image/com/yunying/icon/${data.icon}.png`;
    setRed(ui.imgRed, data.red);
    attach(this, 'effect', data.effect && { effect: data.effect, ...this.effectPlace });
    ui.txtTime.text = '';
    if (data.leftTime) timers.loop(SECOND, this, this.onTimer, { now: true });
    else timers.clear(this, this.onTimer);
  }

  /** Once the time is over, the server is asked what has become of the activity until it tells. */
  private onTimer() {
    const { id, leftTime } = this.data;
    const left = leftTime - Date.now();
    this.ui.txtTime.text = left < 0 || left > DAY ? '' : toDateTwo(left);
    if (left < 0 && MsgSender.isConnect) MsgSender.CG_YUNYING_UPDATE(id);
  }
}
