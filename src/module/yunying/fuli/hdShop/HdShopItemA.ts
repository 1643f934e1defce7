import { widget } from '../../../../core/screen';
import { Image } from '../../../../engine/ui';
import { PackRow } from '../../../comp/draw/PackRow';

/** A pack that takes a whole line, with a picture of what it is about. */
export class HdShopItemA extends widget(
  { scene: 'ui/panel/yunying/fuli/hdShop/HdShopItemA.scene', controls: { imgLogo: Image } },
  PackRow,
) {
  protected override readonly itemRoom: number = 330;
  protected override readonly itemScale: number = 0.8;
  private logo = 0;

  set bigIcon(logo: number) {
    this.logo = logo;
    this.redraw();
  }

  protected override draw() {
    super.draw();
    this.ui.imgLogo.skin = this.logo ? `ui/com/fuli/hdShop/icon${this.logo}.png` : '';
  }
}
