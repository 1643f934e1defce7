import { once, panel, register } from '../../../core/screen';
import { Button, Label } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { GridList } from '../../comp/grid/GridList';
import { Cost } from '../../comp/item/Cost';

/** Offers to make all that can be made of one kind of seals. It closes with the answer. */
export class LingshiEquipQuickDialog extends panel({
  scene: 'ui/panel/assistan/lingshi/LingshiEquipQuickDialog.scene',
  name: 'lingshiEquipQuick',
  mask: 0.5,
  dialog: true,
  controls: { list: GridList, txtCost: Label, btnYes: Button, btnNo: Button },
}) {
  /** For which spirit. */
  tuTengID = 0;
  private equipPos = 0;
  private itemList: readonly ItemData[] = [];
  private needJinbi = 0;

  GC_TUTENG_HECHENG_QUICK_QUERY(equipPos: number, itemList: readonly ItemData[], needJinbi: number) {
    this.equipPos = equipPos;
    this.itemList = itemList;
    this.needJinbi = needJinbi;
  }

  protected override init() {
    const { btnYes, btnNo } = this.ui;
    const compose = () => MsgSender.CG_TUTENG_HECHENG_QUICK_DO(this.tuTengID, this.equipPos);
    once(btnYes, compose, 'GC_TUTENG_HECHENG_QUICK_DO');
    btnNo.onClick = () => this.close();
  }

  protected override draw() {
    const { list, txtCost } = this.ui;
    list.data = this.itemList;
    const cost = { id: ItemConst.ID_JINBI, cnt: this.needJinbi };
    Cost.price(txtCost, cost, { enough: '#66635e', short: '#9b4e41' });
  }
}

register({ LingshiEquipQuickDialog });
