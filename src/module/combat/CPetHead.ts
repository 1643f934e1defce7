import { urlHead } from '../../core/Skins';
import { widget } from '../../core/screen';
import { Image } from '../../engine/ui';

interface Pet {
  petIcon: number;
}

/** The place of a guardian pet in a line-up, with the pet or empty. */
export class CPetHead extends widget({
  scene: 'ui/panel/combat/CPetHead.scene',
  controls: { imgFrame: Image, imgIcon: Image },
}) {
  pet: Pet | undefined;

  setData(pet: Pet) {
    this.pet = pet;
    this.redraw();
  }

  protected override draw() {
    const icon = this.pet?.petIcon ?? 0;
    const hasPet = icon > 0;
    this.ui.imgIcon.skin = hasPet ? urlHead(icon) : '';
    this.ui.imgFrame.skin = hasPet
      ? 'ui/com/combat/zd_frame_yishoutouxiang.png'
      : 'ui/cn/combat/zd_frame_yishoukong.png';
  }
}
