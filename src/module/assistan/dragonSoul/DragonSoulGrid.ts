import { attach } from '../../../core/Attach';
import { getBitBool } from '../../../core/bits';
import { Area, widget } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import type { ItemData, LonghunPosInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { DragonSoulBag } from './DragonSoulBag';

const WORN = { skin: 'ui/cn/assistan/dragonSoul/c_frame_yzbdi.png', x: -14, y: 69 };

/** A slot for a dragon soul, with what is worn in it; or a dragon soul alone. */
export class DragonSoulGrid extends widget({
  scene: 'ui/panel/assistan/dragonSoul/DragonSoulGrid.scene',
  controls: { imgEmpty: Area, grid: Grid, txtName: Label, imgRed: Node },
}) {
  private slot: LonghunPosInfo | null = null;
  private item: ItemData | null = null;
  private isMarked = false;

  get data() {
    return this.slot;
  }
  set data(slot: LonghunPosInfo | null) {
    this.slot = slot;
    this.item = null;
    this.isMarked = false;
    this.redraw();
  }

  get itemData() {
    return this.item;
  }
  set itemData(item: ItemData | null) {
    this.slot = null;
    this.item = item;
    this.redraw();
  }

  /** Marks what is worn among others. */
  get isWear() {
    return this.isMarked;
  }
  set isWear(isWear: boolean) {
    this.isMarked = isWear;
    this.redraw();
  }

  protected override draw() {
    const { slot, item, ui } = this;
    const soul = slot ? slot.item : item;
    // A tap on a slot of the board chooses it.
    ui.grid.showTip = slot === null;
    ui.grid.data = soul;
    ui.grid.visible = soul !== null;
    ui.imgEmpty.visible = soul === null;
    ui.txtName.text = slot && !soul ? slot.name : '';
    ui.imgRed.visible = getBitBool(slot?.dot ?? 0, DragonSoulBag.tabIdx + 1);
    attach(this, 'wear', this.isMarked && WORN);
  }
}
