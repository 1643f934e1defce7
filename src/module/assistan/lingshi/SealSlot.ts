import { widget } from '../../../core/screen';
import { Image } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import type { EntryMarks } from '../../comp/entryMarks';
import { Grid } from '../../comp/grid/Grid';

/** The places of a spirit, by the sub type of their seals. */
export const slotNames = ['slot1', 'slot2', 'slot3', 'slot4'] as const;

/** One of the four places for seals. A tap is for the screen that shows it. */
export class SealSlot extends widget({
  scene: 'client/assistan/lingshi/SealSlot.scene',
  controls: { imgGround: Image, grid: Grid },
}) {
  private seal: ItemData | null = null;
  private marks: EntryMarks = {};

  show(seal: ItemData | null | undefined, marks: EntryMarks = {}) {
    this.seal = seal && seal.id > 0 ? seal : null;
    this.marks = marks;
    this.redraw();
  }

  protected override init() {
    this.ui.grid.showTip = false;
  }

  protected override draw() {
    const { grid } = this.ui;
    grid.data = this.seal;
    grid.marks = { text: '', ...this.marks };
  }
}
