import type { Node } from '../../../engine/node';
import type { ItemData } from '../../../net/wire/records';
import { List } from '../base/List';
import type { Grid } from './Grid';

/** A list whose cells are item slots. */
export class GridList extends List {
  // How the slots show their items, see `Grid`. Set these before `data`.

  showTip = true;
  showName = false;
  showBagNum = false;
  itemNameColor = '#626470';
  itemNameSize = 20;

  /** Tells which items have a red dot. */
  checkRed: ((item: ItemData) => boolean) | undefined;
  /** Gets the item of each tap, also where the tap opens its tip. */
  onItemClick: ((item: ItemData) => void) | undefined;

  override onEnable() {
    if (!this.stopDefaultRander) this.owner.renderHandler = (cell, index) => this.onRender(cell, index);
  }

  set data(items: readonly ItemData[]) {
    this.owner.array = items;
    this.selectedIndex = 0;
  }

  set selectedIndex(index: number) {
    this.owner.selectedIndex = index;
  }

  onRender(cell: Node, index: number) {
    const slot = cell as Grid;
    const item = slot.dataSource as ItemData;
    const { showTip, showName, showBagNum, itemNameColor, itemNameSize } = this;
    Object.assign(slot, { showTip, showName, showBagNum, itemNameColor, itemNameSize });
    slot.data = item;
    slot.setRed(this.checkRed?.(item) ?? false);
    if (!this.stopDefaultEvent) slot.onClick = () => this.onTap(item, index);
  }

  private onTap(item: ItemData, index: number) {
    this.selectedIndex = index;
    this.onItemClick?.(item);
  }
}
