import type { ItemData } from '../../../net/wire/records';
import { Grid } from './Grid';
import type { GridList } from './GridList';

/** Shows items side by side in the middle of what holds the list; it scrolls if there are more than `most`. */
export function showCentred(list: GridList, items: readonly ItemData[], most = 5) {
  const { owner } = list;
  // One that is cut at the edge tells that there are more.
  const shown = items.length > most ? most - 0.5 : items.length;
  owner.repeatY = 1;
  list.scroll = 'horizontal';
  owner.width = Math.max(0, shown * (Grid.WIDTH + owner.spaceX) - owner.spaceX);
  owner.centerX = 0;
  list.data = items;
}
