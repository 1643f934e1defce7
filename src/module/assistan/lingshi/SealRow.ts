import { Global } from '../../../core/Global';
import { all, getLang, once, widget } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { compareAttr } from './lingshiRules';

/** A seal that can be had. */
export interface SealOffer {
  seal: ItemData;
  /** Who wears it now; none for one in the bag. */
  wearer?: { id: number; name: string };
}

const GAP = 16;

/** A seal among those that fit a place, against the one that is there now. */
export class SealRow extends widget({
  scene: 'client/assistan/lingshi/SealRow.scene',
  controls: {
    grid: Grid,
    ...all(Label, 'txtName', 'txtWearer', 'txtAttr1', 'txtAttr2', 'txtChange1', 'txtChange2'),
    btnDo: Button,
  },
}) {
  /** Gets the seal whose button is pressed. */
  onChoose: ((offer: SealOffer) => void) | undefined;

  private offer: SealOffer | undefined;
  private worn: ItemData | null = null;

  show(offer: SealOffer, worn: ItemData | null) {
    this.offer = offer;
    this.worn = worn;
    this.redraw();
  }

  protected override init() {
    const answers = ['GC_TUTENG_SHOUHUN_PUTON', 'GC_TUTENG_SHOUHUN_QUERY'] as const;
    once(this.ui.btnDo, () => this.offer && this.onChoose?.(this.offer), answers);
  }

  protected override draw() {
    const { offer, worn, ui } = this;
    if (!offer) return;
    const { seal, wearer } = offer;
    ui.grid.data = seal;
    ui.grid.marks = { text: wearer ? '' : undefined };
    set(ui.txtName, { text: seal.name, color: Global.color[seal.color] });
    ui.txtWearer.text = wearer ? getLang('{1}穿戴中', [wearer.name]) : '';
    this.drawAttr(ui.txtAttr1, ui.txtChange1, 0);
    this.drawAttr(ui.txtAttr2, ui.txtChange2, 1);
    set(ui.btnDo, worn ? { label: '替换', labelColors: '#d5dac1' } : { label: '穿戴', labelColors: '#e9e1c3' });
  }

  private drawAttr(text: Label, change: Label, index: number) {
    const attr = this.offer?.seal.shouhun?.attrs[index];
    const difference = attr && compareAttr(attr, this.worn);
    text.visible = attr !== undefined;
    change.visible = difference !== undefined;
    if (attr) text.text = `${AttrSet.getKey(attr.key) ?? ''}：${AttrSet.getValue(attr.key, attr.value)}`;
    if (difference) set(change, difference, { x: text.x + text.textWidth + GAP });
  }
}
