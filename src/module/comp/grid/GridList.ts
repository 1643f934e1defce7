import type { Control } from '../../../core/ui/controls';
import { set } from '../../../engine/set';
import type { List as ListControl, Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { List } from '../base/List';
import type { EntryHandlers } from '../entryMarks';
import { Grid } from './Grid';

type Handlers = EntryHandlers<ItemData>;

/**
 * A list whose cells are item slots:
 *
 *     list.marksOf = (item) => ({ select: item.id === this.chosen, red: hasRed(item) });
 *     list.onTap = (item) => this.choose(item);
 *     list.data = items;
 */
export class GridList extends List {
  static override row: Control = Grid;

  // How the slots show their items, see `Grid`. Set these before `data`.

  showTip = true;
  showName = false;
  showBagNum = false;
  itemNameColor = '#626470';
  itemNameSize = 20;

  /** What the list tells of each item. `refresh` asks again. */
  marksOf: Handlers['marksOf'] | undefined;
  /** Gets the item of each tap, also where the tap opens its tip. */
  onTap: Handlers['onTap'] | undefined;

  // The short forms, for lists that need no more

  checkRed: ((item: ItemData) => boolean) | undefined;
  onItemClick: Handlers['onTap'] | undefined;

  override onEnable() {
    if (!this.stopDefaultRander) this.owner.renderHandler = (cell, index) => this.onRender(cell, index);
  }

  set data(items: readonly ItemData[] | null | undefined) {
    this.owner.array = items ?? [];
    this.selectedIndex = 0;
  }

  set selectedIndex(index: number) {
    this.owner.selectedIndex = index;
  }

  /** A panel that draws the cells by itself still hears of the taps. */
  override set renderHandler(handler: ListControl['renderHandler']) {
    super.renderHandler = (cell, index, entry) => {
      this.hear(cell as Grid, index);
      handler?.(cell, index, entry);
    };
  }

  onRender(cell: Node, index: number) {
    const slot = cell as Grid;
    const item = slot.dataSource as ItemData;
    const { showTip, showName, showBagNum, itemNameColor, itemNameSize } = this;
    set(slot, { showTip, showName, showBagNum, itemNameColor, itemNameSize });
    slot.show(item, { red: this.checkRed?.(item), ...this.marksOf?.(item, index) });
    this.hear(slot, index);
  }

  private hear(slot: Grid, index: number) {
    if (this.stopDefaultEvent) return;
    slot.onClick = () => {
      const item = slot.dataSource as ItemData;
      this.selectedIndex = index;
      this.onTap?.(item, index);
      this.onItemClick?.(item, index);
    };
  }
}
