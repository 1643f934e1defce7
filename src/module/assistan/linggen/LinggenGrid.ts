import { urlItem } from '../../../core/Skins';
import { widget } from '../../../core/screen';
import { Image } from '../../../engine/ui';
import type { LinggenInfo } from '../../../net/wire/records';
import { Stars } from '../../comp/star/Stars';

/** A root, small, with its stars. */
export class LinggenGrid extends widget({
  scene: 'ui/panel/assistan/linggen/LinggenGrid.scene',
  controls: { imgBg: Image, imgIcon: Image, stars: Stars },
}) {
  private root: LinggenInfo | undefined;

  setData(root: LinggenInfo) {
    this.root = root;
    this.redraw();
  }

  protected override init() {
    this.ui.stars.spaceX = -6;
  }

  protected override draw() {
    const { root, ui } = this;
    if (!root) return;
    ui.imgBg.skin = `ui/com/common/cm_frame_touxiang${root.color}.png`;
    ui.imgIcon.skin = urlItem(root.icon);
    ui.stars.data = Math.max(0, root.star);
  }
}
