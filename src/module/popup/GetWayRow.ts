import { panels } from '../../core/panel';
import { widget } from '../../core/widget';
import { Button } from '../../engine/controls/Button';
import { Label } from '../../engine/text/Label';
import { MsgSender } from '../../net/MsgSender';
import type { ItemPathInfo } from '../../net/wire/records';

/** A place where an item is to be had, and the way there. */
export class GetWayRow extends widget({
  scene: 'client/popup/GetWayRow.scene',
  controls: { txtDesc: Label, btnGo: Button },
}) {
  private way: ItemPathInfo | undefined;

  setData(way: ItemPathInfo) {
    this.way = way;
    this.redraw();
  }

  protected override init() {
    this.ui.btnGo.onClick = () => {
      panels.ItemGetWay.close();
      if (this.way) MsgSender.CG_PANEL_OPEN(this.way.panelID, this.way.panelParam);
    };
  }

  protected override draw() {
    this.ui.txtDesc.text = this.way?.desc ?? '';
  }
}
