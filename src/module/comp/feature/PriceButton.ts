import { attach } from '../../../core/Attach';
import { Global } from '../../../core/Global';
import { urlItem } from '../../../core/Skins';
import { hold, once, panels } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { BuyItem, ItemData } from '../../../net/wire/records';
import { ScaleButton } from '../base/ScaleButton';
import { Cost } from '../item/Cost';

/** What something costs, and how often it can be had. */
export interface Price {
  /** Money. */
  buyItem?: BuyItem | null;
  /** Items. With neither, or with none of them to pay, it is free. */
  cost?: ItemData | null;
  bought?: number;
  /** Unset, there is no limit. With 0 it can't be had at all. */
  most?: number;
}

export interface PriceActions {
  /** Pays with items, or takes what is free. Money goes its own way. */
  buy: (count: number) => void;
  answer: keyof Messages | readonly (keyof Messages)[];
  /** Lets the player choose how many of this he wants at once. */
  many?: ItemData;
  /** Asked before items are spent, as markup. */
  question?: string;
  /** Pays in a way of its own; `buy` goes on from there. */
  pay?: (buy: (count: number) => void) => void;
  /** How many of the cost the player has, where a message tells it in place of the bag. */
  owned?: number;
  /** Stands in place of the price when nothing is left; "已售罄" unless it is said. */
  stamp?: string;
  /** What a tap on the stamp says. */
  soldOut?: string;
  /** It can't be had yet: a tap does nothing. */
  isLocked?: boolean;
  /** It has a red dot. Unset, what is free has one. */
  hasRed?: boolean;
}

/** For what only money pays. */
export const forMoney: PriceActions = { buy() {}, answer: 'GC_BUY_CHECK' };

const WIDTH = 150;
const HEIGHT = 58;
const ICON = 40;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 128, y: -8 };

export const isSoldOut = ({ bought = 0, most }: Price) => most !== undefined && bought >= most;
export const isFree = ({ buyItem, cost }: Price) => !buyItem && !cost?.cnt;

function priceText(price: Price) {
  const { buyItem, cost } = price;
  if (buyItem) return panels.PayHelper.getPrice(buyItem);
  return isFree(price) ? '免费' : txtNum(cost?.cnt ?? 0);
}

/**
 * Buys what it shows the price of: money, items or nothing. What is sold out has a stamp in its place, and nobody can
 * pay for it any more.
 *
 *     ui.price.show({ buyItem, cost, bought: nowCnt, most: maxCnt }, {
 *       buy: () => MsgSender.CG_LIMIT_SHOP_BUY(id),
 *       answer: 'GC_LIMIT_SHOP_UPDATE',
 *     });
 */
export class PriceButton extends Node {
  private readonly button = this.addChild(new Button('ui/com/common/cm_btn_cheng2.png'));
  private readonly icon = this.button.addChild(new Image());
  private readonly stamp = this.addChild(new Label());

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT);
    const text = { labelSize: 26, labelColors: '#fff3d6', labelStroke: 2 };
    set(this.button, text, { sizeGrid: '20,46,20,46', labelStrokeColor: '#4a2c18' });
    this.button.setSize(WIDTH, HEIGHT).addScript(new ScaleButton());
    this.button.labelNode.fit = true;
    this.icon.setSize(ICON, ICON).setPos(16, 7);
    set(this.stamp, { width: WIDTH, height: HEIGHT, align: 'center', valign: 'middle', font: 'MyFont', fontSize: 32 });
    // On paper nobody sees the edge; on a dark ground the text can be read by it.
    set(this.stamp, { color: '#8a8478', stroke: 4, strokeColor: '#efe5cb' });
  }

  /** What costs only money needs no actions. */
  show(price: Price, actions: PriceActions = forMoney) {
    const { button, icon, stamp } = this;
    const isSold = isSoldOut(price);
    const hasIcon = !price.buyItem && !isFree(price);
    button.visible = !isSold;
    set(stamp, { visible: isSold, text: actions.stamp ?? '已售罄' });
    icon.skin = hasIcon ? urlItem(price.cost?.icon ?? 0) : '';
    button.labelPadding = hasIcon ? `0,14,0,${ICON + 16}` : '0,14,0,14';
    // Figures of this size can be told apart only in the text face.
    button.labelFont = isFree(price) ? Global.font2 : Global.font1;
    button.label = priceText(price);
    button.dataSource = price.buyItem;
    attach(button, 'red', (actions.hasRed ?? isFree(price)) && !actions.isLocked && RED);
    this.gray = Boolean(actions.isLocked);
    stamp.onClick = () => FloatTip.add(actions.soldOut ?? actions.stamp ?? '道具已售完');
    once(button, () => !actions.isLocked && this.pay(price, actions), price.buyItem ? 'GC_BUY_CHECK' : actions.answer);
  }

  private pay(price: Price, { buy, answer, many, question, owned, pay: payOwnWay }: PriceActions) {
    const { buyItem, cost, bought = 0, most = 0 } = price;
    const pay = (count: number) => {
      buy(count);
      hold(this.button, answer);
    };
    if (payOwnWay) return payOwnWay(pay);
    if (buyItem) return panels.PayHelper.payItem(buyItem);
    if (!cost || isFree(price)) return buy(1);
    if (many) {
      if (!Cost.check(cost, { owned, showsWay: true })) return;
      const payable = owned === undefined ? 0 : bought + Math.floor(owned / cost.cnt);
      const maxCanBuy = most && payable ? Math.min(most, payable) : most || payable;
      panels.CommonBuyPanel.useBagCnt = owned === undefined;
      panels.CommonBuyPanel.open({ itemData: many, needItem: cost, nowBuy: bought, maxCanBuy }, pay);
    } else if (question) panels.Alert.open(2, question, () => pay(1));
    // Not all that pays lies in the bag: the server says who has too little.
    else buy(1);
  }
}
