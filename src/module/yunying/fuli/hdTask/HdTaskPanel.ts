import { enter } from '../../../../core/Entrance';
import { panel, register, rows } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { toDayHour } from '../../../../core/text';
import { Button, Image, Label } from '../../../../engine/ui';
import type { QunxingInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { RewardRow } from '../../../comp/feature/RewardRow';
import { PanelLinks } from '../../../comp/PanelLinks';
import { FigureView } from '../../../comp/role/FigureView';
import { showTasks } from '../../tasks/eventTasks';

/** What the exchange for gold brings beside the gold. */
export class HdTaskPanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/hdTask/HdTaskPanel.scene',
    controls: { txtTime: Label, imgAd: Image, figure: FigureView, list: rows(RewardRow), btnGo: Button },
  },
  ActivityPage<QunxingInfo>,
) {
  GC_ABS_QUNXING_QUERY(info: QunxingInfo) {
    return this.take(info);
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    this.ui.imgAd.skin = 'res/image/cn/fuli/hdTask/99.png';
    this.ui.btnGo.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_1061);
  }

  protected override onShow() {
    enter(this.ui.figure, { scale: 1.2 }, { ms: 100, scale: 1 });
  }

  protected override draw() {
    const { ui, info } = this;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour, stays: true });
    ui.figure.show(info.body ? { body: info.body, first: 'show' } : null);
    showTasks(ui.list, info);
  }
}

register({ HdTaskPanel });
