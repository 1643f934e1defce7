import { setCenter2 } from '../../../core/display/place';
import { Global } from '../../../core/Global';
import { widget } from '../../../core/screen';
import { Image, Label, Node } from '../../../engine/ui';

const SELECTED = '#894636';
const open = { color: '#88826f', skin: 'ui/com/assistan/yufu/f_frame_jinjiedioff.png' };
const closed = { color: '#575b5a', skin: 'ui/com/assistan/yufu/f_frame_jinjiedioff2.png' };

export interface Stage {
  stage: number;
  isOpen: boolean;
  hasRed: boolean;
}

/** One of the stages in which yufu are refined. */
export class YufuJieItem extends widget({
  scene: 'ui/panel/assistan/yufu/YufuJieItem.scene',
  controls: { imgBg: Image, imgSelect: Node, txtNum: Label, txtJie: Label, red: Node },
}) {
  private stage: Stage | undefined;
  private isSelected = false;

  show(stage: Stage, isSelected: boolean) {
    this.stage = stage;
    this.isSelected = isSelected;
    this.redraw();
  }

  protected override draw() {
    const { stage, isSelected, ui } = this;
    if (!stage) return;
    const look = stage.isOpen ? open : closed;
    ui.imgBg.skin = look.skin;
    ui.imgSelect.visible = isSelected;
    ui.txtNum.font = Global.font2;
    ui.txtNum.text = stage.stage;
    ui.txtJie.text = '阶';
    for (const text of [ui.txtNum, ui.txtJie]) text.color = isSelected ? SELECTED : look.color;
    setCenter2(this.width, ui.txtNum, ui.txtJie);
    ui.red.visible = stage.hasRed;
  }
}
