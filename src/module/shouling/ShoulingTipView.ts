import { Global } from '../../core/Global';
import { getLang, panels, rows, widget } from '../../core/screen';
import { BR, font } from '../../core/text';
import { AttrSet } from '../../data/AttrSet';
import { Button, HtmlText, Label, Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { type GearTip, type RandomAttr, ShoulingBag, slotNames } from './gear';
import { ShoulingAttr } from './ShoulingAttr';

const TO_WEAR = 1;
const WORN = 2;
/** Beside another one, to compare them. */
const COMPARED = 3;

/** Explains a piece of gear, alone or beside the one that a hero wears. */
export class ShoulingTipView extends widget({
  scene: 'ui/panel/shouling/ShoulingTipView.scene',
  controls: {
    grid: Grid,
    txtName: Label,
    txtSlot: Label,
    txtBase1: Label,
    txtBase2: Label,
    list: rows(ShoulingAttr),
    txtSuit: HtmlText,
    btnEquip: Button,
    btnTrain: Button,
    imgWorn: Node,
  },
}) {
  private state = 0;
  private tip: GearTip | undefined;
  private item: ItemData | undefined;
  private isLeft = false;

  setData(
    state: number,
    _heroUuid: string,
    tip: GearTip,
    item: ItemData | undefined = ShoulingBag.getShoulingByIndex(tip.bagIndex),
  ) {
    this.state = state;
    this.tip = tip;
    this.item = item;
    this.redraw();
  }

  setLeft(isLeft = true) {
    this.isLeft = isLeft;
    this.redraw();
  }

  protected override init() {
    this.ui.btnTrain.onClick = () => panels.ShoulingPanel.show(this.tip?.bagIndex);
    this.ui.list.renderHandler = (row, _index, entry) => (row as ShoulingAttr).setData(entry as RandomAttr);
  }

  protected override draw() {
    const { tip, item, ui } = this;
    if (!tip || !item) return;
    const { heroName, attrRand, suitList } = tip;
    ui.grid.data = item;
    ui.txtName.text = item.name + (heroName && `(${heroName})`);
    ui.txtName.color = Global.color[item.color] ?? Global.color[0];
    ui.txtSlot.text = getLang('部位：{1}', [getLang(slotNames[item.subType] ?? '')]);
    ui.txtBase1.text = baseText(tip, 0);
    ui.txtBase2.text = baseText(tip, 1);
    ui.list.array = attrRand;
    ui.txtSuit.html = suitList.map(({ desc, isActive }) => (isActive ? font(desc, '#689da6') : desc)).join(BR);
    this.drawFoot();
  }

  private drawFoot() {
    const { state, isLeft, ui } = this;
    const canWear = state === TO_WEAR || (state === COMPARED && isLeft);
    ui.btnEquip.visible = canWear || state === WORN;
    ui.btnEquip.label = canWear ? '装备' : '卸除';
    ui.imgWorn.visible = state === COMPARED && !isLeft;
  }
}

function baseText({ attrBase, attrLvShow }: GearTip, index: number) {
  const attr = attrBase[index];
  if (!attr) return '';
  const rise = attrLvShow[index] ? getLang('(强化+{1})', [AttrSet.getValue(attr.key, attrLvShow[index])]) : '';
  return `${AttrSet.getKey(attr.key) ?? ''}：${AttrSet.getValue(attr.key, attr.value)}${rise}`;
}
