import { widget } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import type { HeroStageInfo } from '../../../net/wire/records';

/** One of the four stages of an awakening. */
export class StageNode extends widget({
  scene: 'client/hero/starUp/StageNode.scene',
  controls: { imgActive: Image, imgLock: Image, red: Image, txtName: Label },
}) {
  private stage: HeroStageInfo | undefined;
  private isChosen = false;

  setData(stage: HeroStageInfo, isChosen: boolean) {
    this.stage = stage;
    this.isChosen = isChosen;
    this.redraw();
  }

  protected override init() {
    this.ui.txtName.fit = true;
  }

  protected override draw() {
    const { stage, isChosen, ui } = this;
    if (!stage) return;
    ui.txtName.text = stage.name;
    ui.txtName.color = isChosen ? '#eac880' : '#82755a';
    ui.imgActive.visible = stage.isActive === 1;
    ui.imgLock.visible = stage.isActive !== 1;
    ui.red.visible = stage.isRed === 1;
  }
}
