import { addEff } from '../../../core/actor/effects';
import { all, Picture, widget } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { Image, Label, Node } from '../../../engine/ui';
import type { LinggenLingshiInfo } from '../../../net/wire/records';

const LIGHT = 601021;
const SWAY = 3;
const GAP = 6;

/** A lotus lamp. Once it is lit, it tells what it gives. */
export class LinggenGrowItem extends widget({
  scene: 'ui/panel/assistan/linggen/LinggenGrowItem.scene',
  controls: {
    imgLamp: Picture,
    boxPicture: Node,
    ...all(Image, 'imgBase', 'imgRed'),
    ...all(Label, 'txtName', 'txtAttr', 'txtValue'),
  },
}) {
  private lamp: LinggenLingshiInfo | undefined;
  private canLight = false;
  private restY = 0;

  show(lamp: LinggenLingshiInfo | undefined, canLight: boolean) {
    this.lamp = lamp;
    this.canLight = canLight;
    this.visible = lamp !== undefined;
    this.redraw();
  }

  /** It floats: `ms` is for how long already. */
  float(ms: number) {
    if (this.isReady) this.ui.boxPicture.y = this.restY + Math.sin(ms / 1000) * SWAY;
  }

  flash() {
    addEff(this, LIGHT, 92, 130);
  }

  protected override init() {
    this.restY = this.ui.boxPicture.y;
  }

  protected override draw() {
    const { lamp, ui } = this;
    if (!lamp) return;
    const { name, isActive, attr } = lamp;
    const isLit = isActive === 1;
    ui.imgLamp.skin = `ui/com/assistan/linggen/icon_deng${isLit ? 'kai' : ''}.png`;
    ui.imgBase.visible = isLit;
    ui.imgRed.visible = this.canLight;
    ui.txtName.text = name;
    ui.txtAttr.text = isLit ? (AttrSet.getKey(attr.key) ?? '') : '';
    ui.txtValue.text = isLit ? `+${AttrSet.getValue(attr.key, attr.value)}` : '';
    ui.txtAttr.x = (this.width - ui.txtAttr.textWidth - GAP - ui.txtValue.textWidth) / 2;
    ui.txtValue.x = ui.txtAttr.x + ui.txtAttr.textWidth + GAP;
  }
}
