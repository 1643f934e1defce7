import { all, getLang, once, panel, register } from '../../../core/screen';
import { numberToChinese } from '../../../core/text';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';

/** The experience that each day brings to the VIP level. */
export class VipGetExpDialog extends panel({
  scene: 'ui/panel/yunying/chongzhi/VipGetExpDialog.scene',
  mask: 0.6,
  dialog: true,
  controls: { txtDay: Label, ...all(Grid, 'today', 'next'), btnGet: Button },
}) {
  /** Today's has been taken. Whoever asks for the dialog knows. */
  isGet = true;

  private todayGet = new ItemData();
  private nextGet = new ItemData();
  private runningDay = 0;

  GC_VIP_DAILY_GET_QUERY(todayGet: ItemData, runningDay: number, nextGet: ItemData) {
    this.todayGet = todayGet;
    this.runningDay = runningDay;
    this.nextGet = nextGet;
  }

  protected override init() {
    once(this.ui.btnGet, () => MsgSender.CG_VIP_DAILY_GET(), 'GC_VIP_DAILY_GET');
  }

  protected override draw() {
    const { ui, isGet } = this;
    ui.txtDay.text = getLang('第{1}天', [numberToChinese(this.runningDay)]);
    ui.today.data = this.todayGet;
    ui.next.data = this.nextGet;
    ui.btnGet.disabled = isGet;
    ui.btnGet.label = isGet ? '明日可领' : '领取';
  }
}

register({ VipGetExpDialog });
