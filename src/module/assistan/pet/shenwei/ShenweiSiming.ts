import { setPetFaxingIcon } from '../../../../core/display/badges';
import { getPetFxColor } from '../../../../core/Skins';
import { panels, widget } from '../../../../core/screen';
import type { Press } from '../../../../engine/input';
import { Image, Label, Node } from '../../../../engine/ui';

/** The emblem of a divine pet's stage. */
export class ShenweiSiming extends widget({
  scene: 'ui/panel/assistan/pet/shenwei/ShenweiSiming.scene',
  controls: { imgIcon: Image, boxTxts: Node, txtFont1: Label, txtFont2: Label, txtLv: Label },
}) {
  /** A tap tells what each stage brings. */
  showTip = false;

  private id = 0;
  private stage = 0;
  private text: string | undefined;
  private hidesWords = false;

  setFaxiangLv(id: number, stage: number) {
    this.id = id;
    this.stage = stage;
    this.text = undefined;
    this.redraw();
  }

  /** Writes something else than the bare number, until the next stage is set. */
  setText(text: string) {
    this.text = text;
    this.redraw();
  }

  /** The words above and below the number. */
  showTxts(areShown: boolean) {
    this.hidesWords = !areShown;
    this.redraw();
  }

  protected override init() {
    this.on('click', (press: Press) => {
      if (!this.showTip || !this.id) return;
      panels.ShenweiSkillsPanel.show(this.id, this.stage);
      press.stop();
    });
  }

  protected override draw() {
    const { stage, ui } = this;
    const color = getPetFxColor(stage);
    setPetFaxingIcon(ui.imgIcon, stage);
    ui.txtLv.text = this.text ?? stage;
    ui.boxTxts.visible = !this.hidesWords;
    if (color) for (const word of [ui.txtFont1, ui.txtFont2]) word.color = color;
  }
}
