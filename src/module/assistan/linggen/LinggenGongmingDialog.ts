import { panel, register, rows } from '../../../core/screen';
import type { LinggenGongmingInfo } from '../../../net/wire/records';
import { LinggenGongmingItem } from './LinggenGongmingItem';

/** Groups of roots that strengthen each other. */
export class LinggenGongmingDialog extends panel({
  scene: 'ui/panel/assistan/linggen/LinggenGongmingDialog.scene',
  res: ['ui/com/assistan/linggen.atlas'],
  name: 'linggenGongming',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(LinggenGongmingItem) },
}) {
  private bonds: readonly LinggenGongmingInfo[] = [];

  GC_LINGGEN_GONGMING_QUERY(bonds: readonly LinggenGongmingInfo[]) {
    this.bonds = [...bonds].sort((a, b) => a.order - b.order);
  }

  protected override init() {
    this.ui.list.renderHandler = (row: LinggenGongmingItem, _index, bond: LinggenGongmingInfo) => row.show(bond);
  }

  protected override draw() {
    this.ui.list.array = this.bonds;
  }
}

register({ LinggenGongmingDialog });
