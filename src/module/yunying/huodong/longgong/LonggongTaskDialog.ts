import { panel, panels, register, rows } from '../../../../core/screen';
import { MsgSender } from '../../../../net/MsgSender';
import type { QunxingInfo } from '../../../../net/wire/records';
import { RewardRow } from '../../../comp/feature/RewardRow';
import { showTasks } from '../../tasks/eventTasks';

/** The bounties of the day, which bring what the exchange below is paid with. */
export class LonggongTaskDialog extends panel({
  scene: 'ui/panel/yunying/huodong/longgong/LonggongTaskDialog.scene',
  mask: 0.6,
  dialog: true,
  controls: { list: rows(RewardRow) },
}) {
  private info!: QunxingInfo;
  /** The player goes elsewhere: the exchange must not come up over that. */
  private leaves = false;

  GC_ABS_QUNXING_QUERY(info: QunxingInfo) {
    this.info = info;
  }

  protected override onShow() {
    this.leaves = false;
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    showTasks(this.ui.list, this.info, { go: ({ key }) => this.goTo(key) });
  }

  protected override onClose() {
    if (!this.leaves) panels.LonggongTaskRewardPanel.askAgain();
  }

  private goTo(index: number) {
    const task = this.info.task.find((one) => one.index === index);
    if (!task) return;
    this.leaves = true;
    this.close();
    MsgSender.CG_PANEL_OPEN(task.panelID, task.panelParam);
  }
}

register({ LonggongTaskDialog });
