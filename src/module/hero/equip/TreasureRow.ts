import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Label, Node } from '../../../engine/ui';
import type { FabaoDetail } from '../../../net/wire/records';
import { FabaoGrid } from '../../comp/grid/FabaoGrid';
import { effectOf } from './treasurePlaces';

interface Told {
  /** How many wear it, of how many who may. */
  count?: boolean;
  /** What sets it apart from the others. */
  mark?: string;
}

/** A treasure that can be chosen, and what it does. */
export class TreasureRow extends widget({
  scene: 'client/hero/equip/TreasureRow.scene',
  controls: { slot: FabaoGrid, txtName: Label, txtCount: Label, txtDesc: HtmlText, boxMark: Node, txtMark: Label },
}) {
  private treasure: FabaoDetail | undefined;
  private told: Told = {};

  setData(treasure: FabaoDetail, told: Told) {
    this.treasure = treasure;
    this.told = told;
    this.redraw();
  }

  protected override draw() {
    const { treasure, told, ui } = this;
    if (!treasure) return;
    const { putOnCnt, putOnMax } = treasure;
    ui.slot.data = treasure;
    ui.txtName.text = treasure.faPaoBase.name;
    ui.txtDesc.html = effectOf(treasure);
    set(ui.txtCount, {
      text: told.count ? `${putOnCnt}/${putOnMax}` : '',
      color: putOnCnt >= putOnMax ? '#b94a3f' : '#508769',
    });
    ui.boxMark.visible = told.mark !== undefined;
    ui.txtMark.text = told.mark ?? '';
  }
}
