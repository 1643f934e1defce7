import { all, panel, register } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { Label } from '../../../engine/ui';
import type { AttrPair } from '../../../net/wire/records';
import { soulAtlases } from './SoulPage';

/** The dragon souls resonate on a higher tier. */
export class DragonSoulGMResult extends panel({
  scene: 'ui/panel/assistan/dragonSoul/DragonSoulGMResult.scene',
  res: soulAtlases,
  name: 'dragonSoulGMResult',
  mask: 0.5,
  dialog: true,
  controls: all(Label, 'txtLv', 'txtNextLv', 'txtName', 'txtNow', 'txtAdd', 'txtNext'),
}) {
  private gongmingLv = 0;
  private before = 0;
  private attr: AttrPair | undefined;

  GC_LONGHUN_GOGNMING_UPDATE(gongmingLv: number, before: AttrPair | null, attr: AttrPair) {
    this.gongmingLv = gongmingLv;
    this.before = before?.value ?? 0;
    this.attr = attr;
  }

  protected override draw() {
    const { gongmingLv, before, attr, ui } = this;
    if (!attr) return;
    const { key, value } = attr;
    ui.txtLv.text = gongmingLv - 1;
    ui.txtNextLv.text = gongmingLv;
    ui.txtName.text = AttrSet.getKey(key) ?? '';
    ui.txtNow.text = AttrSet.getValue(key, before);
    ui.txtAdd.text = `+${AttrSet.getValue(key, value - before)}`;
    ui.txtNext.text = AttrSet.getValue(key, value);
  }
}

register({ DragonSoulGMResult });
