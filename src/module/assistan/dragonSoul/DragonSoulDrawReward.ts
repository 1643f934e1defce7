import { panel, panels, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { tween } from '../../../engine/tweens';
import { Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';

const ARRIVE_MS = 300;
const APPEAR_MS = 500;

/** Shows the special prizes of a draw one after the other, at each tap the next; then all that was drawn. */
export class DragonSoulDrawReward extends panel({
  scene: 'ui/panel/assistan/dragonSoul/DragonSoulDrawReward.scene',
  name: 'dragonSoulDrawReward',
  mask: 0.5,
  controls: { boxFrame: Node, grid: Grid },
}) {
  private special: readonly ItemData[] = [];
  private all: readonly ItemData[] = [];
  private place = 0;

  override open(special: readonly ItemData[], all: readonly ItemData[]) {
    this.special = special;
    this.all = all;
    this.place = 0;
    super.open();
  }

  protected override init() {
    const { grid } = this.ui;
    set(grid, { showTip: false, captionWidth: 260 });
    this.onClick = () => this.next();
  }

  protected override draw() {
    const { boxFrame, grid } = this.ui;
    boxFrame.setPos(628, -123);
    tween(boxFrame, { x: 0, y: 125 }, ARRIVE_MS, { ease: 'quintOut', replace: true });
    const item = this.special[this.place];
    grid.data = item ?? null;
    grid.setName(item?.name ?? '', '#f4e9c7');
    grid.alpha = 0;
    tween(grid, { alpha: 1 }, APPEAR_MS, { delay: ARRIVE_MS, replace: true });
  }

  private next() {
    this.place++;
    if (this.place < this.special.length) return this.redraw();
    this.close();
    panels.CommonRewardPanel.show(this.all);
  }
}

register({ DragonSoulDrawReward });
