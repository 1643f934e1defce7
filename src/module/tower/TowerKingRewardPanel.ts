import { all, panel, register } from '../../core/screen';
import { CopyStyle } from '../../core/tables/CopyStyle';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { BuyInfo, type ItemData } from '../../net/wire/records';
import { PriceButton } from '../comp/feature/PriceButton';
import { GridList } from '../comp/grid/GridList';
import { showCentred } from '../comp/grid/showCentred';
import { gather } from './passRules';

/** Unlocks the paid rewards of a pass, and tells what that brings. */
export class TowerKingRewardPanel extends panel({
  scene: 'ui/panel/tower/TowerKingRewardPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    imgBg: Image,
    txtTitle: Label,
    ...all(Node, 'boxNow', 'boxTotal'),
    ...all(GridList, 'now', 'total'),
    price: PriceButton,
  },
}) {
  private type = 0;
  private buyInfo = new BuyInfo();
  private rewards: readonly ItemData[] = [];
  private title = '';
  /** Where the scene has the lower row. */
  private lowerY = 0;

  show(type: number, buyInfo: BuyInfo, rewards: readonly ItemData[], title: string) {
    this.type = type;
    this.buyInfo = buyInfo;
    this.rewards = rewards;
    this.title = title;
    if (this.isOpen) this.redraw();
    else this.open();
  }

  protected override init() {
    this.lowerY = this.ui.boxTotal.y;
  }

  protected override draw() {
    const { ui, type, buyInfo, rewards, title } = this;
    const { items, costItem, buyItem } = buyInfo;
    const { buyX, buyY } = CopyStyle.getStyle(type);
    ui.imgBg.skin = `ui/com/zhanling/style_${CopyStyle.groupOf(type)}_buy.png`;
    ui.imgBg.setPos(buyX, buyY);
    ui.txtTitle.text = title;
    ui.boxNow.visible = items.length > 0;
    // Alone, it stands in the middle of both.
    ui.boxTotal.y = items.length ? this.lowerY : (ui.boxNow.y + this.lowerY) / 2;
    showCentred(ui.now, items);
    showCentred(ui.total, gather([...rewards, ...items]));
    const price = costItem ? { cost: costItem } : { buyItem };
    ui.price.show(price, { buy: () => MsgSender.CG_TOWER_KING_BUY(type), answer: 'GC_TOWER_KING_QUERY' });
  }
}

register({ TowerKingRewardPanel });
