import { panel, register } from '../../../../core/screen';
import { Button } from '../../../../engine/ui';
import type { ItemData } from '../../../../net/wire/records';
import { Grid } from '../../../comp/grid/Grid';

/** Asks whether this treasure shall come with the next shell. */
export class LonggongCheckDialog extends panel({
  scene: 'ui/panel/yunying/huodong/longgong/LonggongCheckDialog.scene',
  mask: 0.5,
  dialog: true,
  controls: { slot: Grid, btnYes: Button, btnNo: Button },
}) {
  private item: ItemData | null = null;
  private onYes = () => {};

  override open(item: ItemData, onYes: () => void) {
    this.item = item;
    this.onYes = onYes;
    super.open();
  }

  protected override init() {
    const { btnYes, btnNo } = this.ui;
    btnNo.onClick = () => this.close();
    btnYes.onClick = () => {
      this.close();
      this.onYes();
    };
  }

  protected override draw() {
    this.ui.slot.data = this.item;
  }
}

register({ LonggongCheckDialog });
