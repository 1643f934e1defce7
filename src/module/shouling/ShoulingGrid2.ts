import { widget } from '../../core/screen';
import { Image, Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';

/** A place for gear that a hero wears. */
export class ShoulingGrid2 extends widget({
  scene: 'ui/panel/shouling/ShoulingGrid2.scene',
  controls: { imgBg: Image, grid: Grid, red: Node, imgSelect: Node },
}) {
  private slot = 1;
  private item: ItemData | null = null;
  private hasRed = false;
  private isSelected = false;

  setData(slot: number, item: ItemData | null, hasRed = false) {
    this.slot = slot;
    this.item = item;
    this.hasRed = hasRed;
    this.redraw();
  }

  setSelected(isSelected: boolean) {
    this.isSelected = isSelected;
    this.redraw();
  }

  protected override draw() {
    const { ui, slot, item, hasRed, isSelected } = this;
    ui.imgBg.skin = item ? '' : `ui/cn/shouling/ls_frame_${slot}.png`;
    ui.grid.visible = item !== null;
    ui.grid.data = item;
    ui.grid.marks = { text: '' };
    ui.red.visible = hasRed;
    ui.imgSelect.visible = isSelected;
  }
}
