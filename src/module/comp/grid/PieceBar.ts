import { setBarWidth } from '../../../core/display/bar';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';

const BAR_WIDTH = 96;

/** Tells below a slot how many pieces of a hero there are, and how many he takes. */
export class PieceBar extends Node {
  private readonly bar: Image;
  private readonly text = new Label();

  constructor() {
    super();
    this.addChild(new Image('ui/com/common/cm_progressbg_shuliang2.png')).setPos(7, 8);
    this.bar = this.addChild(new Image('ui/com/common/cm_progress_shuliang2.png'));
    this.bar.sizeGrid = '5,36,6,32';
    this.bar.setPos(7, 8);
    this.addChild(this.text).setPos(0, 5).setSize(110, 20);
    set(this.text, {
      color: '#e8e4da',
      stroke: 2,
      strokeColor: '#282828',
      align: 'center',
      valign: 'middle',
    });
  }

  show(have: number, need: number) {
    setBarWidth(this.bar, need ? Math.ceil(Math.min(have / need, 1) * BAR_WIDTH) : BAR_WIDTH);
    this.text.text = `${txtNum(have)}/${need}`;
  }
}
