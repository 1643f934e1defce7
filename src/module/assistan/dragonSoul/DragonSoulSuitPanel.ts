import { panel, panels, register, rows } from '../../../core/screen';
import { Button } from '../../../engine/ui';
import type { AttrPair, LonghunSuitInfo } from '../../../net/wire/records';
import { SoulDialog } from './SoulPage';
import { SuitRow } from './SuitRow';

/** The suits of dragon souls. */
export class DragonSoulSuitPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulSuitPanel.scene',
    name: 'dragonSoulSuit',
    controls: { list: rows(SuitRow), btnAttr: Button },
  },
  SoulDialog,
) {
  private suits: readonly LonghunSuitInfo[] = [];
  private attrs: readonly AttrPair[] = [];

  GC_LONGHUN_SUIT(suits: readonly LonghunSuitInfo[], attrs: readonly AttrPair[]) {
    this.suits = suits;
    this.attrs = attrs;
  }

  protected override init() {
    this.ui.list.renderHandler = (row, _index, suit: LonghunSuitInfo) => (row as SuitRow).show(suit);
    this.ui.btnAttr.onClick = () => panels.DragonSoulSuitAttr.open(this.attrs);
  }

  protected override draw() {
    this.ui.list.array = this.suits;
  }
}

register({ DragonSoulSuitPanel });
