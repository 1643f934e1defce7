import { all, once, panel, register } from '../../../core/screen';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSkinInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';

/** A skin as it is, and as it will be with all its stars. */
export class SkinRolesPanel extends panel({
  scene: 'ui/panel/hero/skin/SkinRolesPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { ...all(FigureView, 'figure', 'figureMax'), btnFight: Button },
}) {
  private skin: HeroSkinInfo | undefined;

  show(skin: HeroSkinInfo) {
    this.skin = skin;
    this.open();
  }

  protected override init() {
    once(this.ui.btnFight, () => this.skin && MsgSender.CG_HERO_SKIN_COMBAT_VIDEO(this.skin.skinID), 'GC_COMBAT_START');
  }

  protected override draw() {
    const { skin, ui } = this;
    if (!skin) return;
    ui.figure.show({ body: skin.body });
    ui.figureMax.show({ body: skin.bodyMax });
  }
}

register({ SkinRolesPanel });
