import { all, panel, register, rows } from '../../../core/screen';
import { Node } from '../../../engine/ui';
import type { LinggenInfo, LinggenPeidaiChangeLinggenInfo } from '../../../net/wire/records';
import { LinggenPutonItem } from './LinggenPutonItem';
import { slotNames } from './LinggenPutonPanel';
import { LinggenPutonRow } from './LinggenPutonRow';

/** The frame about the chosen slot begins before it. */
const FRAME_EDGE = 20;

/** Chooses what is worn in each slot. */
export class LinggenPutonDialog extends panel({
  scene: 'ui/panel/assistan/linggen/LinggenPutonDialog.scene',
  res: ['ui/com/assistan/linggen.atlas'],
  name: 'linggenPutonDialog',
  mask: 0.5,
  dialog: true,
  controls: { ...all(LinggenPutonItem, ...slotNames), imgSelect: Node, list: rows(LinggenPutonRow), boxEmpty: Node },
}) {
  /** From 1 on. */
  private slot = 1;
  private slots: readonly LinggenInfo[] = [];
  private needed: readonly number[] = [];
  private choices: readonly LinggenPeidaiChangeLinggenInfo[] = [];
  private stage = 0;

  GC_LINGGEN_PEIDAI_CHANGE_LINGGEN_QUERY(
    slot: number,
    slots: readonly LinggenInfo[],
    needed: readonly number[],
    choices: readonly LinggenPeidaiChangeLinggenInfo[],
    stage: number,
  ) {
    this.slot = slot;
    this.slots = slots;
    this.needed = needed;
    this.choices = choices;
    this.stage = stage;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: LinggenPutonRow, _index, choice: LinggenPeidaiChangeLinggenInfo) =>
      row.show(choice, this.slots, this.slot);
  }

  protected override draw() {
    const { slot, slots, needed, choices, stage, ui } = this;
    slotNames.forEach((name, index) => {
      ui[name].show({ root: slots[index], needed: needed[index] ?? 0, stage, index });
    });
    ui.imgSelect.x = ui[slotNames[slot - 1] ?? slotNames[0]].x - FRAME_EDGE;
    ui.list.array = choices;
    ui.boxEmpty.visible = !choices.length;
  }
}

register({ LinggenPutonDialog });
