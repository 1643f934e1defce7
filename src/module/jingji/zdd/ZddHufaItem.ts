import { getLang, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';

interface Place {
  role?: RoleBase;
  /** What is written on it while it is free. */
  caption: string;
  /** Calls for the player. */
  hasHint: boolean;
  onTap: () => void;
}

/** A place for a protector at a seat of the throne screen. */
export class ZddHufaItem extends widget({
  scene: 'client/jingji/zdd/ZddHufaItem.scene',
  controls: { figure: FigureView, txtName: Label, txtFree: Label, imgHint: Node },
}) {
  private place: Place | undefined;

  show(place: Place) {
    this.place = place;
    this.redraw();
  }

  protected override init() {
    // The seat itself lies beneath.
    this.onClick = (press: Press) => {
      press.stop();
      this.place?.onTap();
    };
  }

  protected override draw() {
    const { ui, place } = this;
    if (!place) return;
    const { role, caption, hasHint } = place;
    ui.figure.show(role ? { body: role.body } : null);
    set(ui.txtName, { raw: true, fit: true, text: role?.name ?? '' });
    ui.txtFree.text = role ? '' : getLang(caption);
    ui.imgHint.visible = hasHint;
  }
}
