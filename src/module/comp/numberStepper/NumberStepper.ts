import { widget } from '../../../core/screen';
import { Button } from '../../../engine/ui';
import { NumberStepper2 } from './NumberStepper2';

/** Chooses a count with a knob that shows it, and with buttons for more and less. */
export class NumberStepper extends widget(
  {
    scene: 'ui/panel/comp/numberStepper/NumberStepper.scene',
    controls: { btnAdd: Button, btnReduce: Button },
  },
  NumberStepper2,
) {
  protected override readonly track = { start: 37, end: 273 };

  setCntFontSize(size: number) {
    this.ui.txtCnt.fontSize = size;
  }

  protected override init() {
    super.init();
    const { btnAdd, btnReduce } = this.ui;
    btnAdd.on('down', this.onAddOne, this);
    btnReduce.on('down', this.onReduceOne, this);
    for (const button of [btnAdd, btnReduce]) {
      button.on('up', this.stopAddReduceOne, this).on('out', this.stopAddReduceOne, this);
    }
  }

  protected override draw() {
    super.draw();
    this.ui.btnAdd.disabled = !this.getMaxCount();
    this.ui.btnReduce.disabled = !this.getMaxCount();
  }
}
