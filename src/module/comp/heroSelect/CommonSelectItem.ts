import { widget } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import { Label } from '../../../engine/ui';
import { HeroSimple, ItemData, type PetBase } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { HeroHead } from '../head/HeroHead';

export type Selectable = ItemData | HeroSimple | PetBase;

const isLocked = (entry: Selectable | undefined) => entry instanceof HeroSimple && entry.isLock !== 0;

/** One of the things to choose from: an item, a hero or a pet, with its name. */
export class CommonSelectItem extends widget({
  scene: 'ui/panel/comp/heroSelect/CommonSelectItem.scene',
  controls: { _head: HeroHead, _grid: Grid, txtName: Label },
}) {
  private entry: Selectable | undefined;
  private showsLock = true;
  private isSelected = false;
  private isLinked = false;

  /** Locked heroes, and those of the line-up, are marked unless `showsLock` is false. */
  setData(entry: Selectable, showsLock = true) {
    this.entry = entry;
    this.showsLock = showsLock;
    this.isSelected = false;
    this.isLinked = false;
    this.redraw();
  }

  getData() {
    return this.entry;
  }

  setSelected(isSelected: boolean) {
    this.isSelected = isSelected;
    this.redraw();
  }

  setLink(isLinked: boolean) {
    this.isLinked = isLinked;
    this.redraw();
  }

  getLink() {
    return this.isLinked;
  }

  /** Whether it is a hero whom the player has locked. */
  getLock() {
    return isLocked(this.entry);
  }

  protected override init() {
    this.ui._grid.showTip = false;
    this.ui.txtName.fit = true;
  }

  protected override draw() {
    const { entry, ui } = this;
    this.visible = entry !== undefined;
    if (!entry) return;
    const isItem = entry instanceof ItemData;
    ui._grid.visible = isItem;
    ui._head.visible = !isItem;
    ui.txtName.text = entry.name;
    if (isItem) this.drawItem(entry);
    else this.drawHead(entry);
  }

  private drawItem(item: ItemData) {
    const { _grid } = this.ui;
    _grid.data = item;
    _grid.marks = { text: '', select: this.isSelected };
  }

  private drawHead(entry: HeroSimple | PetBase) {
    const { _head } = this.ui;
    const isBusy = entry instanceof HeroSimple && HeroData.combatList.has(entry.heroUuid);
    _head.data = entry;
    _head.marks = {
      select: this.isSelected,
      link: this.isLinked,
      lock: this.showsLock && (isLocked(entry) || isBusy),
    };
  }
}
