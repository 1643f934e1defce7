import { panel, register } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { YufuTip1 } from './YufuTip1';
import { YufuTip2 } from './YufuTip2';
import { canEquip, canXilian } from './yufuRules';
import { yufuAtlases } from './yufuTabs';

function typeOf(worn: ItemData, candidate: ItemData) {
  if (canEquip(worn, candidate)) return YufuTip2.TYPE1;
  return canXilian(worn, candidate) ? YufuTip2.TYPE3 : YufuTip2.TYPE2;
}

/** Tells about a yufu or, where the camp wears one already, compares the two. */
export class YufuTipPanel extends panel({
  scene: 'ui/panel/assistan/yufu/tip/YufuTipPanel.scene',
  res: yufuAtlases,
  name: 'yufuTip',
  mask: 0.8,
  dialog: true,
  loading: true,
  controls: { tip: YufuTip1, tipWorn: YufuTip2, tipOther: YufuTip2, boxHint: Node, txtHint: Label },
}) {
  private items: readonly ItemData[] = [];
  private hasButtons = true;

  /** One yufu, or the worn one and another. */
  show(items: readonly ItemData[], hasButtons = true) {
    this.items = items;
    this.hasButtons = hasButtons;
    this.open();
  }

  protected override draw() {
    const { items, ui } = this;
    const [worn, candidate] = items;
    const compares = worn !== undefined && candidate !== undefined;
    ui.tip.show(compares ? null : (worn ?? null), this.hasButtons);
    ui.tipWorn.show(compares ? worn : null, YufuTip2.TYPE4);
    ui.tipOther.show(compares ? candidate : null, compares ? typeOf(worn, candidate) : YufuTip2.TYPE4, worn);
    ui.boxHint.visible = compares;
    ui.txtHint.text = '将可洗练的属性洗练给已佩戴的玉符 ';
  }
}

register({ YufuTipPanel });
