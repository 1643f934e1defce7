import { attach } from '../../../core/Attach';
import { headFrame, urlHead } from '../../../core/Skins';
import { panels, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { Image } from '../../../engine/ui';
import { HeroStars } from '../../comp/star/HeroStars';
import { isFull, type SkinBrief, skinFrame } from './skinRules';

const VIEW_ONLY = 2;
const MIDDLE = 65;

/** The slot of a skin. A tap tells what it gives. */
export class SkinGrid extends widget({
  scene: 'ui/panel/hero/skin/SkinGrid.scene',
  controls: { imgBg: Image, imgIcon: Image, imgKuang: Image, stars: HeroStars },
}) {
  showTip = true;
  private skin: SkinBrief | null = null;

  get data() {
    return this.skin;
  }
  set data(skin: SkinBrief | null) {
    this.skin = skin;
    this.redraw();
  }

  protected override init() {
    this.on('click', (press: Press) => {
      if (!this.showTip || !this.skin) return;
      panels.SkinTip.show(VIEW_ONLY, this.skin);
      press.stop();
    });
  }

  protected override draw() {
    const { skin, ui } = this;
    const star = skin?.star ?? 0;
    const look = skin && skinFrame(star);
    const { ground, border } = headFrame(look?.tier ?? 0);
    ui.imgBg.skin = look ? ground : '';
    ui.imgKuang.skin = look ? border : '';
    ui.imgIcon.skin = skin ? urlHead(isFull(skin) ? skin.headMax : skin.head) : '';
    ui.stars.data = star;
    const above = this.childIndex(ui.imgIcon) + 1;
    attach(this, 'light', look && { effect: look.effect, x: MIDDLE, y: MIDDLE, above });
  }
}
