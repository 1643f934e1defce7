import { Global } from '../../../core/Global';
import { urlItem } from '../../../core/Skins';
import { all, controlsIn, getLang, once, panel, register, rows } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Image, Label, type Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, LinggenLingshiInfo } from '../../../net/wire/records';
import { bonusText, sumAttrs } from '../../comp/attrUp/attrTexts';
import { Cost } from '../../comp/item/Cost';

/** Every lamp that is dark. */
const ALL = 0;

const rowParts = { txtAttr: Label };

/** Asks before lamps are lit: what they give, and what that costs. */
export class LinggenGrowDialog extends panel({
  scene: 'ui/panel/assistan/linggen/LinggenGrowDialog.scene',
  res: ['ui/com/longgong.atlas'],
  name: 'linggenGrowDialog',
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtDesc', 'txtAttr', 'txtCount', 'txtCost'),
    list: rows(rowParts),
    imgCost: Image,
    ...all(Button, 'btnYes', 'btnNo'),
  },
}) {
  private lamps: readonly LinggenLingshiInfo[] = [];
  /** What one lamp costs. */
  private price: ItemData | undefined;
  private id = ALL;

  /** With the id of the one lamp that is to be lit, or for all of these at once. */
  show(lamps: readonly LinggenLingshiInfo[], price: ItemData, id = ALL) {
    this.lamps = lamps;
    this.price = price;
    this.id = id;
    this.open();
  }

  protected override init() {
    const { txtTitle, list, btnYes, btnNo } = this.ui;
    txtTitle.font = Global.font2;
    list.renderHandler = (row: Node, _index, attr: AttrPair) => {
      controlsIn(row, rowParts).txtAttr.text = bonusText(attr);
    };
    once(btnYes, () => this.light(), 'GC_LINGGEN_LINGSHI_ACTIVE');
    btnNo.onClick = () => this.close();
  }

  protected override draw() {
    const { lamps, cost, id, ui } = this;
    if (!cost) return;
    const isOne = id !== ALL;
    const sum = `${cost.cnt}${cost.name}`;
    set(ui.list, { visible: !isOne, array: isOne ? [] : sumAttrs(lamps.map(({ attr }) => attr)) });
    ui.txtAttr.text = isOne ? lamps.map(({ attr }) => bonusText(attr)).join('') : '';
    ui.txtCount.text = lamps.length;
    ui.txtDesc.text = isOne ? getLang('将消耗{1}点亮{2}', [sum, lamps[0]?.name]) : getLang('将消耗{1}一键点亮', [sum]);
    ui.imgCost.skin = urlItem(cost.icon);
    Cost.price(ui.txtCost, cost, { enough: '#66635e', short: '#ad2b45' });
  }

  private light() {
    const { cost } = this;
    if (!cost || !Cost.check(cost)) return;
    MsgSender.CG_LINGGEN_LINGSHI_ACTIVE(this.id);
    this.close();
  }

  private get cost(): ItemData | undefined {
    return this.price && { ...this.price, cnt: this.price.cnt * this.lamps.length };
  }
}

register({ LinggenGrowDialog });
