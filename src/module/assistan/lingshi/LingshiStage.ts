import { setPetFaxingIcon } from '../../../core/display/badges';
import { getPetFxColor } from '../../../core/Skins';
import { getLang, widget } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';

/** The emblem of a saint's stage, with its number. */
export class LingshiStage extends widget({
  scene: 'client/assistan/lingshi/LingshiStage.scene',
  controls: { imgIcon: Image, txtStage: Label },
}) {
  private now = 0;

  set stage(stage: number) {
    this.now = stage;
    this.redraw();
  }

  protected override draw() {
    const { imgIcon, txtStage } = this.ui;
    setPetFaxingIcon(imgIcon, this.now, 0, 'lingshi');
    txtStage.text = getLang('{1}阶', [this.now]);
    txtStage.color = getPetFxColor(this.now);
  }
}
