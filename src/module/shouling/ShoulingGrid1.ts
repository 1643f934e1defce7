import { widget } from '../../core/screen';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

/** A piece of gear in a list. */
export class ShoulingGrid1 extends widget({
  scene: 'ui/panel/shouling/ShoulingGrid1.scene',
  controls: { grid: Grid },
}) {
  private item: ItemData | null = null;
  private isSelected = false;

  setData(item: ItemData | null, isSelected = false) {
    this.item = item;
    this.isSelected = isSelected;
    this.redraw();
  }

  protected override draw() {
    const { grid } = this.ui;
    grid.showTip = false;
    grid.data = this.item;
    grid.marks = { text: '', select: this.isSelected };
  }
}
