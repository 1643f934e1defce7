import { rows, widget } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { Label } from '../../../engine/ui';
import type { AttrPair, ItemData, LonghunPosInfo } from '../../../net/wire/records';
import { DragonSoulGrid } from './DragonSoulGrid';
import { strengthOf } from './soulRules';
import { lineParts, onPaper, rerollLines, showTextLines, type TextLine } from './textLines';

/** A dragon soul with all that it gives, to be compared with another one. */
export class SoulCard extends widget({
  scene: 'client/assistan/dragonSoul/SoulCard.scene',
  controls: { cell: DragonSoulGrid, txtName: Label, list: rows(lineParts) },
}) {
  private soul: ItemData | null = null;
  private slot: LonghunPosInfo | null = null;
  private strength: readonly AttrPair[] = [];

  /** `strength` is what the levels of the slot add. Without a soul the slot is empty. */
  show(soul: ItemData | null, slot: LonghunPosInfo | null, strength: readonly AttrPair[]) {
    this.soul = soul;
    this.slot = slot;
    this.strength = strength;
    this.redraw();
  }

  protected override draw() {
    const { soul, slot, ui } = this;
    if (soul) ui.cell.itemData = soul;
    else ui.cell.data = slot;
    ui.txtName.text = soul?.name ?? '';
    const { attrs = [], xilianAttrs = [] } = soul?.longhun ?? {};
    showTextLines(ui.list, [...this.baseLines(attrs), ...rerollLines(xilianAttrs)]);
  }

  private baseLines(attrs: readonly AttrPair[]): TextLine[] {
    return attrs.map(({ key, value }) => {
      const text = AttrSet.getValue(key, value);
      const more = strengthOf(this.strength, key);
      const raised = more === undefined ? text : `+${text}(${AttrSet.getValue(key, more)})`;
      return { name: AttrSet.getKey(key) ?? '', value: raised, color: onPaper };
    });
  }
}
