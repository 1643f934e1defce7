import { Global } from '../../../core/Global';
import { getLang } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import type { HtmlText, Label, Node, ScrollPanel } from '../../../engine/ui';
import type { AttrPair, ItemData } from '../../../net/wire/records';
import { BaseComp } from '../base/BaseComp';
import type { Grid } from '../grid/Grid';
import { type AttrRow, showAttrs, showTitle } from './attrRows';

const LEAST_HEIGHT = 140;
const MOST_HEIGHT = 370;
const HEAD = 130;
const BUTTON_ROW = 54;
const INFO_WIDTH = 320;

/** Explains an item within a panel, above all a piece of equipment. */
export class ItemView extends BaseComp {
  private item: ItemData | null = null;
  private area!: ScrollPanel;
  private container!: Node;

  override onAwake() {
    this.area = this.getObject('attrSp') as ScrollPanel;
    this.container = this.getObject('attrSp/container')!;
    const grid = this.getObject('grid') as Grid;
    grid.isTip = true;
    grid.mouseEnabled = false;
    set(this.info, { fontSize: 20, color: '#bc5067', leading: 2, lineHeight: 25 });
  }

  set data(item: ItemData | null) {
    this.item = item;
    for (const part of [...this.container.children, this.text('txt2'), this.text('txtZDL')]) part.visible = false;
    (this.getObject('grid') as Grid).data = item;
    set(this.text('txtName'), { text: item?.name ?? '', color: Global.color[item?.color ?? 1] });
    this.text('txtType').text = item?.desc1 ?? '';
    const end = !item ? 0 : item.equip ? this.drawLine(item, this.drawEquip(item.equip)) : this.drawInfo(item);
    this.container.height = end + 10;
    this.area.height = Math.max(LEAST_HEIGHT, Math.min(end, MOST_HEIGHT));
    this.area.scrollValue = 0;
    this.owner.height = this.area.height + HEAD + BUTTON_ROW;
  }

  get height() {
    return this.owner.height;
  }

  /** Tells beside each base value what strengthening adds to it. */
  setQHAttr(pairs: readonly AttrPair[]) {
    this.item?.equip?.attr.slice(0, 3).forEach(({ key }, index) => {
      const added = pairs.find((pair) => pair.key === key);
      if (!added) return;
      const text = this.inner(`txtR${15 + index}`);
      text.text = `(${getLang('强化＋')}${AttrSet.getValue(key, added.value)})`;
      text.y = this.inner(`txtBV${index + 1}`).y;
      text.visible = true;
    });
  }

  private drawEquip({ attr, extraAttr, zhandouli }: NonNullable<ItemData['equip']>) {
    const power = this.text('txtZDL');
    power.text = zhandouli;
    power.visible = true;
    this.text('txt2').visible = true;
    let y = 5;
    if (attr.length) y = showAttrs(this.rows('B', 3), attr, showTitle(this.inner('txtBase'), y));
    if (extraAttr.length)
      y = showAttrs(this.rows('R', 4), extraAttr, showTitle(this.inner('txtRandom'), y, '附加属性'));
    return y;
  }

  /** Parts the values of equipment from what the panel tells below them. */
  private drawLine({ desc2 }: ItemData, y: number) {
    if (!desc2) return y;
    const line = this.container.childByName('infoLine')!;
    line.y = y + 15;
    line.visible = true;
    return line.y + 10;
  }

  private drawInfo({ desc2 }: ItemData) {
    const { info } = this;
    if (!desc2) return 0;
    info.visible = true;
    info.width = INFO_WIDTH;
    info.html = desc2;
    info.y = 5;
    return info.contentHeight + 5;
  }

  private rows(kind: 'B' | 'R', count: number): AttrRow[] {
    return Array.from({ length: count }, (_, index) => {
      return [this.inner(`txt${kind}${index + 1}`), this.inner(`txt${kind}V${index + 1}`)];
    });
  }

  private get info() {
    return this.container.childByName('txtInfo') as HtmlText;
  }

  private text(name: string) {
    return this.getObject(name) as Label;
  }

  private inner(name: string) {
    return this.container.childByName(name) as Label;
  }
}
