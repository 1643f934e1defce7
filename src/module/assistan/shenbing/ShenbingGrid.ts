import { attach } from '../../../core/Attach';
import { Global } from '../../../core/Global';
import { urlBg } from '../../../core/Skins';
import { widget } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import type { ShenbingInfo } from '../../../net/wire/records';
import { HeroStars } from '../../comp/star/HeroStars';
import { paleColor } from './shenbingRules';

/** A legendary weapon, with its stars and its name. */
export class ShenbingGrid extends widget({
  scene: 'ui/panel/assistan/shenbing/ShenbingGrid.scene',
  controls: { imgBg: Image, imgIcon: Image, stars: HeroStars, txtName: Label },
}) {
  private weapon: ShenbingInfo | null = null;
  private isPale = false;
  private hasBorder = false;

  /** The name gets its usual look. */
  setData(weapon: ShenbingInfo) {
    this.weapon = weapon;
    this.isPale = false;
    this.hasBorder = false;
    this.redraw();
  }

  /** False for a name on a dark ground. */
  setColor(isUsual: boolean) {
    this.isPale = !isUsual;
    this.redraw();
  }

  /** An outline of the name. */
  addBorder(hasBorder: boolean) {
    this.hasBorder = hasBorder;
    this.redraw();
  }

  protected override draw() {
    const { weapon, ui } = this;
    if (!weapon) return;
    const { color, icon, star, name, effect } = weapon;
    ui.imgBg.skin = urlBg(color);
    ui.imgIcon.skin = `res/image/com/shenbing/${icon}.png`;
    ui.stars.data = star;
    ui.txtName.text = name;
    ui.txtName.color = this.isPale ? paleColor(color) : Global.color[color];
    ui.txtName.stroke = this.hasBorder ? 3 : 0;
    attach(this, 'fx', effect && { effect, x: 58, y: 58, above: this.childIndex(ui.imgIcon) + 1 });
  }
}
