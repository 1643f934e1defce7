import { askOnce } from '../../core/askOnce';
import { urlItem } from '../../core/Skins';
import { getLang } from '../../core/screen';
import { esc } from '../../core/text';
import { BagModel } from '../../data/BagModel';
import { set } from '../../engine/set';
import type { Image, Label } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { DrawType, inReveal, priceOf } from './drawRules';

const { DRAW_TYPE1, DRAW_TYPE2 } = DrawType;

/** Ten more of those who have just been drawn: the ticket, and the price in jade for want of it. */
export interface Offer {
  type: number;
  item: ItemData;
  cost: number;
}

const canTakeJade = ({ type }: Offer) => type < DRAW_TYPE2;

export function showPrice(offer: Offer, image: Image, label: Label) {
  const { icon, text, color } = priceOf(offer.item, canTakeJade(offer) ? offer.cost : undefined, inReveal);
  image.skin = urlItem(icon);
  set(label, { text, color });
}

/** `draw` gets the kind of draw, once the player has agreed to the price. */
export function drawTenMore(offer: Offer, draw: (drawType: number) => void) {
  const { type, item, cost } = offer;
  const go = () => draw(type > DRAW_TYPE2 ? type : DRAW_TYPE1);
  const question = getLang('是否花费{1}仙玉兑换{2}张{3}', [cost, item.cnt, esc(item.name)]);
  if (canTakeJade(offer) && !BagModel.enough(item)) askOnce('draw for jade', question, go);
  else go();
}
