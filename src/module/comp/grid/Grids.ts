import { panels } from '../../../core/screen';
import { BagModel } from '../../../data/BagModel';
import { onLongPress, type Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { ItemData } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';
import { BaseComp } from '../base/BaseComp';
import type { EntryHandlers } from '../entryMarks';
import { Grid } from './Grid';

const HOLD_MS = 600;
/** Between what is written below two slots. */
const CAPTION_GAP = 6;
/** The use dialog offers no more at once. */
const MOST_USED = 99;

type OnPick = (index: number, item: ItemData | null) => void;
type OnUse = (index: number, item: ItemData, count: number) => void;

/**
 * Shows a list of items in the slots that lie in its owner, side by side. Slots without an item are hidden. The row is
 * as wide as its items.
 */
export class Grids extends BaseComp {
  /** The room between two slots. */
  spaceXX = 20;

  // How the slots show their items, see `Grid`. Set these before `data`.

  showBagNum = false;
  showName = false;
  itemNameColor = '#626470';
  bagNum2Color = '#545454';
  bagNumStrokeColor = '';
  bagNumFontSize = 26;
  redColor = '#ad2b45';
  greColor = '#4eb725';

  /** What the row tells of each item. */
  marksOf: EntryHandlers<ItemData>['marksOf'] | undefined;

  private items: readonly ItemData[] = [];
  private pick: OnPick | null = null;
  private use: OnUse | null = null;
  /** The press has opened a dialog: its release picks nothing. */
  private wasHeld = false;

  get list(): Grid[] {
    return this.owner.children.filter((child) => child instanceof Grid);
  }

  get data() {
    return this.items;
  }
  set data(items: readonly ItemData[] | null) {
    this.items = items ?? [];
    this.list.forEach((slot, index) => {
      this.fill(slot, index);
    });
    const { owner, list } = this;
    const last = list[Math.min(this.items.length, list.length) - 1];
    owner.width = last ? last.x + Grid.WIDTH / 2 : 0;
  }

  /** As wide as the row is seen, for whoever places it by hand. */
  get displayWidth() {
    return this.owner.width * Math.abs(this.owner.scaleX);
  }

  /** Keeps the row in the middle of its box. Scenes may have boxes without a size: there it stays where it stands. */
  centre() {
    const { owner } = this;
    if (owner.parent?.width) owner.centerX = 0;
  }

  // Once set, handlers hold for as long as there is the row.

  /** Gets the taps in place of the items' tips. */
  get clickHandler() {
    return this.pick;
  }
  set clickHandler(handler: OnPick | null) {
    this.pick = handler;
    this.listen();
  }

  /** Lets the player hold an item to use several; gets what he has chosen. */
  set longClickHandler(handler: OnUse | null) {
    this.use = handler;
    this.listen();
  }

  set gray(isGray: boolean) {
    for (const slot of this.list) slot.gray = isGray;
  }

  set select(isSelected: boolean) {
    for (const slot of this.list) slot.select = isSelected;
  }

  /** Selects the slot of this index alone; -1 for none. */
  set selectOnce(selected: number) {
    this.list.forEach((slot, index) => {
      slot.select = index === selected;
    });
  }

  private fill(slot: Grid, index: number) {
    const { showName, itemNameColor, showBagNum, bagNumFontSize, bagNumStrokeColor } = this;
    const { redColor, greColor, bagNum2Color } = this;
    set(slot, { showName, itemNameColor, showBagNum, bagNumFontSize, bagNumStrokeColor });
    set(slot, { redColor, greColor, bagNum2Color, captionWidth: Grid.WIDTH + this.spaceXX - CAPTION_GAP });
    const item = this.items[index] ?? null;
    slot.data = item;
    if (item && this.marksOf) slot.marks = this.marksOf(item, index);
    slot.x = Grid.WIDTH / 2 + index * (Grid.WIDTH + this.spaceXX);
    slot.visible = slot.data !== null;
  }

  private listen() {
    const { pick, use } = this;
    this.list.forEach((slot, index) => {
      slot.showTip = !pick && !use;
      slot.onClick = pick ? (press: Press) => this.onPick(press, index) : undefined;
      slot.offAll(this).offAll(onLongPress);
      if (!use) return;
      slot.on('down', this.onDown, this);
      onLongPress(slot, HOLD_MS, () => this.onHold(index));
    });
  }

  private onDown() {
    this.wasHeld = false;
  }

  private onPick(press: Press, index: number) {
    press.stop();
    if (!this.wasHeld) this.pick?.(index, this.list[index].data);
  }

  /** Offers as many as the player has. The item itself is also others' to show: it stays as it is. */
  private onHold(index: number) {
    const item = this.items[index];
    if (!this.use || !item || GuideManager.data) return;
    this.wasHeld = true;
    const cnt = Math.min(BagModel.getCountByID(item.id), MOST_USED);
    if (cnt > 0) panels.CommonUsePanel.open(Object.assign(new ItemData(), item, { cnt }), this.use, index, '使用');
    else panels.ItemTip.open(item);
  }
}
