import { urlItem } from '../../../core/Skins';
import { all, getLang, hold, panel, panels, register } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { ItemData } from '../../../net/wire/records';
import { NumberStepper } from '../../comp/numberStepper/NumberStepper';

/** Buys more attempts at the clan's trial. */
export class ClanBossBuyPanel extends panel({
  scene: 'ui/panel/clan/clanBoss/ClanBossBuyPanel.scene',
  name: 'clanBossBuyPanel',
  mask: 0.6,
  dialog: true,
  controls: { ...all(Label, 'txtLeft', 'txtCost'), imgCost: Image, numStep: NumberStepper, btnOK: Button },
}) {
  private cost = new ItemData();
  private most = 1;
  private purchases = 0;
  private count = 1;

  show(cost: ItemData, most: number, left: number) {
    this.cost = cost;
    this.most = most;
    this.purchases = left;
    this.open();
  }

  protected override init() {
    const { numStep, btnOK } = this.ui;
    numStep.change = (count) => {
      this.count = count;
      this.drawCost();
    };
    btnOK.onClick = () => {
      MsgSender.CG_UNION_BOSS_BUY(this.count);
      // No more are offered until these are counted.
      hold(panels.ClanBossPanel.ui.btnAdd, 'GC_UNION_BOSS_QUERY');
      this.close();
    };
  }

  protected override onShow() {
    const { numStep, txtLeft, imgCost } = this.ui;
    txtLeft.text = getLang('今日可增加次数：') + this.purchases;
    imgCost.skin = urlItem(this.cost.icon);
    numStep.setMaxCount(this.most);
    numStep.setCount(this.most);
  }

  private drawCost() {
    this.ui.txtCost.text = txtNum(this.cost.cnt * this.count);
  }
}

register({ ClanBossBuyPanel });
