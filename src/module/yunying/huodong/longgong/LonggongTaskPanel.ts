import { panel, register, rows } from '../../../../core/screen';
import { toDayHour } from '../../../../core/text';
import { Label } from '../../../../engine/ui';
import type { QunxingInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { CLAIMED, OPEN, READY } from '../../../comp/feature/claims';
import { RewardRow } from '../../../comp/feature/RewardRow';
import { showTasks } from '../../tasks/eventTasks';

const colors = { short: '#9b4e41', enough: '#508769' };
/** On the ground of the festival. */
const FESTIVAL = 3;
const festive = { short: '#f57e7f', enough: '#ffe55b' };
const states = [OPEN, READY, CLAIMED];

/** The tasks of the dragon palace. */
export class LonggongTaskPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/longgong/LonggongTaskPanel.scene',
    controls: { txtTime: Label, list: rows(RewardRow) },
  },
  ActivityPage<QunxingInfo>,
) {
  GC_ABS_QUNXING_QUERY(info: QunxingInfo) {
    return this.take(info);
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, info } = this;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour, stays: true });
    const task = info.task.filter(({ state }) => states.includes(state));
    showTasks(ui.list, { ...info, task }, { colors: info.ad === FESTIVAL ? festive : colors });
  }
}

register({ LonggongTaskPanel });
