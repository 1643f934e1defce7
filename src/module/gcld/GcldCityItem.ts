import { widget } from '../../core/screen';
import { txtNum } from '../../core/text';
import { set } from '../../engine/set';
import { Label, Node } from '../../engine/ui';
import type { GcldCityDefendInfo } from '../../net/wire/records';
import { openPlayerCard } from '../comp/head/openPlayerCard';
import { FigureView } from '../comp/role/FigureView';
import { GcldData } from './GcldData';

const CARD = 8;

/** A place for a defender of a city. */
export class GcldCityItem extends widget({
  scene: 'ui/panel/gcld/GcldCityItem.scene',
  controls: { figure: FigureView, boxPower: Node, txtPower: Label, txtName: Label },
}) {
  private defender: GcldCityDefendInfo | undefined;

  setData(defender: GcldCityDefendInfo | undefined) {
    this.defender = defender;
    this.redraw();
  }

  protected override init() {
    this.onClick = () => this.defender && openPlayerCard(this.defender.roleBase, CARD);
  }

  protected override draw() {
    const { ui, defender } = this;
    const { roleBase, camp = 0 } = defender ?? {};
    ui.figure.show({ body: roleBase?.body ?? 0 });
    ui.boxPower.visible = roleBase !== undefined;
    ui.txtPower.text = txtNum(roleBase?.zhandouli ?? 0);
    const color = !camp ? '#fff9e3' : GcldData.isFriend(camp) ? '#55a08c' : '#d25b5b';
    set(ui.txtName, { raw: roleBase !== undefined, fit: true, text: roleBase?.name ?? '待驻守', color });
  }
}
