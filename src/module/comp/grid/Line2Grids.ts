import { widget } from '../../../core/screen';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from './Grid';

/** By the number of items: the slot of each item and its place. */
const layouts: readonly (readonly [slot: number, x: number, y: number])[][] = [
  [],
  [[0, 57.5, 57.5]],
  [
    [0, 0, 57.5],
    [1, 115, 57.5],
  ],
  [
    [0, 57.5, 0],
    [2, 0, 115],
    [3, 115, 115],
  ],
  [
    [0, 0, 0],
    [1, 115, 5],
    [2, 0, 115],
    [3, 115, 115],
  ],
];

/** Up to four slots in a block, in the middle if they are fewer. */
export class Line2Grids extends widget({
  scene: 'ui/panel/comp/grid/Line2Grids.scene',
  controls: { _grid1: Grid, _grid2: Grid, _grid3: Grid, _grid4: Grid },
}) {
  private items: readonly ItemData[] = [];

  /** Shows the first four of these. */
  setDatas(items: readonly ItemData[] | null | undefined) {
    this.items = items?.slice(0, 4) ?? [];
    this.redraw();
  }

  protected override draw() {
    const { _grid1, _grid2, _grid3, _grid4 } = this.ui;
    const places = layouts[this.items.length];
    [_grid1, _grid2, _grid3, _grid4].forEach((slot, place) => {
      const index = places.findIndex(([taken]) => taken === place);
      slot.data = this.items[index] ?? null;
      slot.visible = index >= 0;
      if (index >= 0) slot.setPos(places[index][1], places[index][2]);
    });
  }
}
