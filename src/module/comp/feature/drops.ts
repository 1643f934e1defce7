import { attach } from '../../../core/Attach';
import type { DropShowItem } from '../../../net/wire/records';
import { ItemData } from '../../../net/wire/records';
import type { Grids } from '../grid/Grids';

/** What is sure to come, and what may come. */
export type Drop = ItemData | DropShowItem;

/** Hangs over what comes only by chance. */
const CHANCE = { skin: 'ui/cn/fuben/imgGl.png', y: -10 };

/** Shows what something brings if it is done so many times, and marks what may not come. */
export function showDrops(row: Grids, drops: readonly Drop[], times = 1) {
  const items = drops.map((drop) => (drop instanceof ItemData ? drop : drop.item));
  row.data = times > 1 ? items.map((item) => Object.assign(new ItemData(), item, { cnt: item.cnt * times })) : items;
  row.list.forEach((slot, index) => {
    const drop = drops[index];
    attach(slot, 'chance', drop && 'isRate' in drop && drop.isRate === 1 && CHANCE);
  });
}
