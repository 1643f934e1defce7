import { getLang } from '../../core/screen';
import { BagModel } from '../../data/BagModel';
import { ItemConst } from '../../net/ItemConst';
import { type DrawCardInfo, ItemData } from '../../net/wire/records';

/** What is drawn from. */
export const DrawType = {
  /** 天命, for tickets or jade. */
  DRAW_TYPE1: 1,
  /** The draw that the points of the others pay for. */
  DRAW_TYPE2: 2,
  /** 三界, as long as no camp is chosen. */
  DRAW_TYPE3: 3,
  DRAW_TYPE4: 4,
  DRAW_TYPE5: 5,
  DRAW_TYPE6: 6,
  /** 情义, for the gifts of friends. */
  DRAW_TYPE11: 11,
} as const;

const { DRAW_TYPE3, DRAW_TYPE6, DRAW_TYPE11 } = DrawType;

/** How many are drawn, as requests tell it. */
export const ONE = 1;
export const TEN = 2;

/** The tab that a kind of draw belongs to. */
export function tabOf(drawType: number) {
  if (drawType === DRAW_TYPE11) return 1;
  return drawType >= DRAW_TYPE3 && drawType <= DRAW_TYPE6 ? 2 : 0;
}

export interface Price {
  /** 0 for none. */
  icon: number;
  text: string;
  color: string;
}

/** The colours of a price that the player can pay, and of one that he can't. */
type Colors = readonly [enough: string, short: string];

const onPage: Colors = ['#d1ccba', '#ba5e52'];
export const inReveal: Colors = ['#e3d6a2', '#fd5e48'];

/** A price in tickets, or in jade for want of them where it can be paid so. */
export function priceOf(ticket: ItemData, jade: number | undefined, [enough, short]: Colors = onPage): Price {
  const { ID_ZUANSHI: id, ICON_ZUANSHI: icon } = ItemConst;
  const cost = jade === undefined || BagModel.enough(ticket) ? ticket : { id, icon, cnt: jade };
  const canPay = BagModel.getCountByID(cost.id) >= cost.cnt;
  return { icon: cost.icon, text: String(cost.cnt), color: canPay ? enough : short };
}

export const isFree = ({ drawType, leftFreeCnt }: DrawCardInfo, count: number) =>
  count === ONE && drawType !== DRAW_TYPE11 && leftFreeCnt > 0;

/** What a draw costs the player now. */
export function drawPrice(info: DrawCardInfo, count: number): Price {
  const isDestiny = info.drawType !== DRAW_TYPE11;
  if (count === TEN) return priceOf(info.useItem2, isDestiny ? info.buyCost2 : undefined);
  if (isFree(info, count)) return { icon: 0, text: getLang('免费'), color: '#7fb87b' };
  return priceOf(info.useItem1, isDestiny ? info.buyCost1 : undefined);
}

/** Whether a draw would be paid with jade. */
export function takesJade({ drawType, useItem1, useItem2, leftFreeCnt }: DrawCardInfo, count: number) {
  if (drawType === DRAW_TYPE11) return false;
  return count === TEN ? !BagModel.enough(useItem2) : leftFreeCnt <= 0 && !BagModel.enough(useItem1);
}

/** One stack of each item, in the order in which they first came. */
export function mergeItems(items: readonly ItemData[]): ItemData[] {
  const stacks = new Map<number, ItemData>();
  for (const item of items) {
    const cnt = (stacks.get(item.id)?.cnt ?? 0) + item.cnt;
    stacks.set(item.id, Object.assign(new ItemData(), item, { cnt }));
  }
  return [...stacks.values()];
}

/** How ripe the peach is that stands for the points: from 30, 60 and 100 percent on. */
export function ripeness(jifen: number, maxJifen: number) {
  return [0.3, 0.6, 1].filter((share) => jifen >= share * maxJifen).length;
}
