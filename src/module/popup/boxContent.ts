import { setListCenter } from '../../core/display/list';
import { BagModel } from '../../data/BagModel';
import type { List, Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { DragonSoulBag } from '../assistan/dragonSoul/DragonSoulBag';

/** One thing of a box is to be chosen. */
export const CHOOSE_ONE = 1;

/** What a box does, by its type. */
export const boxTexts = ['', '请选择其中一种道具奖励', '开启后可以获得以下道具', '开启后可随机获得以下一种道具'];

/** An item in a box, and its place there, counted from 1. */
export interface Content {
  item: ItemData;
  position: number;
}

/** What the player sees of a box. Hidden items keep their places. */
export function shownContent(items: readonly ItemData[], shown: readonly number[]): Content[] {
  return items.map((item, index) => ({ item, position: index + 1 })).filter((_content, index) => shown[index] === 1);
}

const COLUMNS = 4;
const ROW_HEIGHT = 202;

/** Shows the items in the middle of their dialog, which is `rest` high without them. More than two rows scroll. */
export function showContent(list: List, box: Node, content: readonly Content[], rest: number) {
  list.array = content;
  list.scrollValue = 0;
  setListCenter(list, box.width / 2, COLUMNS);
  box.height = rest + ROW_HEIGHT * (content.length > COLUMNS ? 2 : 1);
}

/** How many the player has of an item in a box. Dragon souls count by slot, suit and quality. */
export function ownedOf({ id, mainType, subType, color, longhun }: ItemData) {
  if (mainType !== BagModel.MAIN_LONGHUN) return BagModel.getCountByID(id);
  return DragonSoulBag.getItemCount(subType, longhun?.suit ?? 0, color);
}
