import { getLang, once, panel, register, seeFirst } from '../../core/screen';
import { txtNum } from '../../core/text';
import { Button, HtmlText, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';

/** Offers to make several pieces of equipment at once. */
export class SEquipHeChengPanel extends panel({
  scene: 'ui/panel/stove/SEquipHeChengPanel.scene',
  res: ['ui/cn/stove.atlas', 'ui/com/stove.atlas'],
  mask: 0.7,
  dialog: true,
  controls: { txtTitle: Label, txtTip: HtmlText, list: GridList, btnYes: Button, btnNo: Button },
}) {
  private place = 0;
  private items: readonly ItemData[] = [];
  private price = 0;

  GC_EQUIP_HECHENG_QUICK_QUERY(place: number, items: readonly ItemData[], price: number) {
    this.place = place;
    this.items = items;
    this.price = price;
  }

  protected override init() {
    const { txtTitle, list, btnYes, btnNo } = this.ui;
    txtTitle.text = '一键合成';
    list.showName = true;
    // What can be made next comes after what was made.
    once(btnYes, () => MsgSender.CG_EQUIP_HECHENG_QUICK_DO(this.place), 'GC_EQUIP_HECHENG_QUICK_QUERY');
    btnNo.onClick = () => this.close();
  }

  protected override draw() {
    seeFirst(this.ui.btnYes, this.items);
    this.ui.txtTip.html = getLang('是否消耗{1}灵石以及相应材料合成以下的装备', [txtNum(this.price)]);
    this.ui.list.list.array = this.items;
  }
}

register({ SEquipHeChengPanel });
