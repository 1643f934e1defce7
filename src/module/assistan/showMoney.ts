import type { ItemData } from '../../net/wire/records';
import type { ItemNum } from '../comp/item/ItemNum';

/** The head of a page shows how many of these the player has. */
export function showMoney(boxes: readonly ItemNum[], items: readonly ItemData[]) {
  boxes.forEach((box, index) => {
    const item = items[index];
    box.visible = item !== undefined;
    if (!item) return;
    box.iconTipShow = true;
    box.data = item;
  });
}
