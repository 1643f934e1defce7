import { ActionName } from '../../../core/actor/ActionName';
import { panel, register, rows } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import type { DayRewardInfo } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { DayCell } from '../../comp/feature/DayCell';
import { FigureView } from '../../comp/role/FigureView';
import { showDays } from './showDays';

const DAYS = 7;
const HOST = 6001;

/** The seven days of a holiday. */
export class GuoQingLoadPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/load/GuoQingLoadPanel.scene',
    controls: { txtTime: Label, figure: FigureView, list: rows(DayCell) },
  },
  ActivityPage<DayRewardInfo>,
) {
  protected override readonly endless = -1;

  GC_ABS_DAYREWARD_QUERY(info: DayRewardInfo) {
    return this.take(info);
  }

  protected override init() {
    this.ui.figure.show({ body: HOST, action: ActionName.FIGHT });
  }

  protected override draw() {
    const { ui, info } = this;
    this.drawHeader({ time: ui.txtTime }, { text: '{1}', over: '00:00' });
    showDays(ui.list, { ...info, list: info.list.slice(0, DAYS) });
  }
}

register({ GuoQingLoadPanel });
