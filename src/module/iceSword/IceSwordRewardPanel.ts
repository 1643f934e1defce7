import { panel, register } from '../../core/screen';
import type { ItemData } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';

/** What is in a treasure that can't be opened yet. */
export class IceSwordRewardPanel extends panel({
  scene: 'ui/panel/iceSword/IceSwordRewardPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { items: Grids },
}) {
  private items: readonly ItemData[] = [];

  GC_ICESWORD_BOX_DO(_id: number, _kind: number, items: readonly ItemData[]) {
    this.items = items;
  }

  protected override init() {
    this.ui.items.centre();
  }

  protected override draw() {
    this.ui.items.data = this.items;
  }
}

register({ IceSwordRewardPanel });
