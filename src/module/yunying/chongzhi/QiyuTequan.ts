import { all, controlsIn, panel, register } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import { HtmlText, Label, type Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TequanShopInfo } from '../../../net/wire/records';
import { PriceButton } from '../../comp/feature/PriceButton';
import { Grids } from '../../comp/grid/Grids';
import { jade } from './vipRules';

const cardControls = { txtName: Label, txtDesc: HtmlText, items: Grids, price: PriceButton };

/** Two privileges that jade buys for good. */
export class QiyuTequan extends panel(
  {
    scene: 'ui/panel/yunying/chongzhi/QiyuTequan.scene',
    controls: { ...all(cardControls, 'card1', 'card2') },
  },
  SubPanel,
) {
  private privileges: readonly TequanShopInfo[] = [];

  setDatas(_panelID: number, privileges: readonly TequanShopInfo[]) {
    this.privileges = privileges;
  }

  protected override draw() {
    const { ui, privileges } = this;
    [ui.card1, ui.card2].forEach((card, index) => {
      card.visible = privileges.length > 1;
      if (card.visible) this.drawCard(card, privileges[index]);
    });
  }

  private drawCard(card: Node, { id, name, desc, items, cnt, needZuanshi }: TequanShopInfo) {
    const ui = controlsIn(card, cardControls);
    ui.txtName.text = name;
    set(ui.txtDesc, { align: 'center', html: desc });
    ui.items.data = items;
    ui.price.show(
      { cost: jade(needZuanshi), bought: cnt, most: 1 },
      { buy: () => MsgSender.CG_TEQUANSHOP_BUY(id), answer: 'GC_TEQUANSHOP_QUERY', stamp: '已购买' },
    );
  }
}

register({ QiyuTequan });
