import { Global } from '../../core/Global';
import { once, panel } from '../../core/screen';
import { Button, Label, Node } from '../../engine/ui';
import { NumberStepper } from '../comp/numberStepper/NumberStepper';

/** Asks how many of something the player wants. */
export abstract class CountDialog extends panel({
  scene: '',
  res: ['ui/com/buyDialog.atlas'],
  mask: 0.6,
  dialog: true,
  // Others call their title as they like.
  controls: { txtTitle: Node, txtName: Label, numStep: NumberStepper, btnBuy: Button },
}) {
  protected count = 0;

  protected override init() {
    const { txtTitle, numStep, btnBuy } = this.ui;
    if (txtTitle instanceof Label) txtTitle.font = Global.font2;
    numStep.change = (count) => {
      this.count = count;
      this.onCount(count);
    };
    once(btnBuy, () => this.finish());
  }

  protected finish() {
    this.confirm(this.count);
    this.close();
  }

  /** Lets the player choose from 1 to `most` of an item. With 0 there is nothing to choose. */
  protected offer(most: number, itemID: number) {
    // What was confirmed for another item holds up nothing.
    this.ui.btnBuy.dataSource = itemID;
    this.ui.numStep.setMaxCount(Math.max(0, most));
    this.ui.numStep.setCount(1);
  }

  /** Shows what the chosen count comes to. */
  protected onCount(_count: number) {}
  protected abstract confirm(count: number): void;
}
