import { Global } from '../../core/Global';
import { Area, panel, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { Grid } from '../comp/grid/Grid';

/** Nothing in the bag fits a place: here is where to find something. */
export class EmptyEquipPanel extends panel({
  scene: 'ui/panel/hero/equip/EmptyEquipPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/cn/hero.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { txtTitle: Label, grid: Grid, btnGo: Area },
}) {
  private place = 1;

  override open(place: number) {
    this.place = place;
    super.open();
  }

  protected override init() {
    this.ui.btnGo.onClick = () => {
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1010, '');
      this.close();
    };
  }

  protected override draw() {
    this.ui.txtTitle.text = Global.txtEquip[this.place - 1];
    this.ui.grid.data = null;
  }
}

register({ EmptyEquipPanel });
