import { Area, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';

/** A place for a protector, and who holds it. */
export class ZddHufaSubItem extends widget({
  scene: 'ui/panel/jingji/zdd/ZddHufaSubItem.scene',
  controls: { head: RoleHead, txtName: Label, imgEmpty: Area },
}) {
  private role: RoleBase | undefined;

  show(role: RoleBase | undefined) {
    this.role = role;
    this.redraw();
  }

  protected override draw() {
    const { ui, role } = this;
    ui.head.data = role ?? null;
    ui.head.visible = role !== undefined;
    ui.imgEmpty.visible = !role;
    set(ui.txtName, { raw: true, fit: true, text: role?.name ?? '' });
  }
}
