import { panel, register, rows } from '../../../core/screen';
import type { AttrPair } from '../../../net/wire/records';
import { soulAtlases } from './SoulPage';
import { attrLines, lineParts, showTextLines } from './textLines';

/** What all suits give together. */
export class DragonSoulSuitAttr extends panel({
  scene: 'ui/panel/assistan/dragonSoul/DragonSoulSuitAttr.scene',
  res: soulAtlases,
  name: 'dragonSoulSuitAttr',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(lineParts) },
}) {
  private attrs: readonly AttrPair[] = [];

  override open(attrs: readonly AttrPair[]) {
    this.attrs = attrs;
    super.open();
  }

  protected override draw() {
    showTextLines(this.ui.list, attrLines(this.attrs));
  }
}

register({ DragonSoulSuitAttr });
