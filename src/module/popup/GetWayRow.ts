import { panels, widget } from '../../core/screen';
import { Button, Label } from '../../engine/ui';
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
