import { panel, register, rows } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import type { LonghunXilianWeightInfo } from '../../../net/wire/records';
import { SoulDialog } from './SoulPage';
import { lineParts, onPaper, showTextLines } from './textLines';

/** How low and how high the values of rerolled lines can be. */
export class DragonSoulXilianTip extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulXilianTip.scene',
    name: 'dragonSoulXilianTip',
    controls: { list: rows(lineParts) },
  },
  SoulDialog,
) {
  private weights: readonly LonghunXilianWeightInfo[] = [];

  GC_LONGHUN_XILIAN_WEIGHT(_pos: number, weights: readonly LonghunXilianWeightInfo[]) {
    this.weights = weights;
  }

  protected override draw() {
    const lines = this.weights.map(({ key, range: [lowest, highest] }) => {
      const value = `${AttrSet.getValue(key, lowest)}-${AttrSet.getValue(key, highest)}`;
      return { name: AttrSet.getKey(key) ?? '', value, color: onPaper };
    });
    showTextLines(this.ui.list, lines);
  }
}

register({ DragonSoulXilianTip });
