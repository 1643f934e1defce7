import { getLang } from '../../../core/LangManager';
import { once } from '../../../core/once';
import { panels } from '../../../core/panel';
import { urlItem } from '../../../core/Skins';
import { txtNum } from '../../../core/text';
import { widget } from '../../../core/widget';
import { Button } from '../../../engine/controls/Button';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { Label } from '../../../engine/text/Label';
import type { Messages } from '../../../net/wire/messages';
import type { LiugenDrawLibaoInfo, LongtengLibaoInfo, RuyipaintLibaoInfo } from '../../../net/wire/records';
import { Grids } from '../grid/Grids';

export type Pack = LiugenDrawLibaoInfo | LongtengLibaoInfo | RuyipaintLibaoInfo;

export interface PackSale {
  /** "活动限购{1}/{2}": for packs that aren't limited by the day. */
  limit: string;
  /** Pays with an item; money goes its own way. Whoever asks first lets the button `hold` when he sends. */
  buy(pack: Pack, button: Button): void;
  answer: keyof Messages;
}

const DAILY = 1;

/** A pack that goes with a draw: what is in it, how often it can still be had, and what it costs. */
export class PackRow extends widget({
  scene: 'ui/panel/comp/draw/PackRow.scene',
  controls: {
    txtName: Label,
    items: Grids,
    txtLimit: Label,
    imgCost: Image,
    txtPrice: Label,
    btnBuy: Button,
    imgSold: Node,
    imgBest: Node,
  },
}) {
  private pack: Pack | undefined;
  private sale: PackSale | undefined;

  show(pack: Pack, sale: PackSale) {
    Object.assign(this, { pack, sale });
    this.redraw();
  }

  protected override draw() {
    const { pack, sale, ui } = this;
    if (!pack || !sale) return;
    const { cost, buyItem, nowCnt, maxCnt } = pack;
    const isSold = nowCnt >= maxCnt;
    ui.txtName.text = pack.name;
    ui.items.data = pack.items;
    ui.txtLimit.text = getLang(pack.type === DAILY ? '每日限购{1}/{2}' : sale.limit, [nowCnt, maxCnt]);
    ui.imgBest.visible = 'jiaoBiao' in pack && pack.jiaoBiao === 1;
    ui.btnBuy.visible = !isSold;
    ui.imgSold.visible = isSold;
    ui.imgCost.skin = !isSold && !buyItem && cost ? urlItem(cost.icon) : '';
    ui.txtPrice.text = isSold ? '' : priceOf(pack);
    once(ui.btnBuy, () => (buyItem ? panels.PayHelper.payItem(buyItem) : sale.buy(pack, ui.btnBuy)), sale.answer);
  }
}

function priceOf({ cost, buyItem }: Pack): string {
  if (buyItem) return panels.PayHelper.getPrice(buyItem) || `${buyItem.cost}￥`;
  return txtNum(cost?.cnt ?? 0);
}
