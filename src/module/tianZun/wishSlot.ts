import { attach } from '../../core/Attach';
import { urlItem } from '../../core/Skins';
import type { TianzunSelectItem } from '../../net/wire/records';
import type { Grid } from '../comp/grid/Grid';

const HOLY = 7;

/** What is certain in the end: a thing, or any that the player has chosen for himself, which glows. */
export function showWish(slot: Grid, wish: TianzunSelectItem | undefined) {
  const isOpen = !wish?.item && Boolean(wish?.icon);
  if (isOpen) slot.showPicture(urlItem(wish!.icon), HOLY);
  else slot.data = wish?.item ?? null;
  attach(slot, 'wish', isOpen && { effect: 600101, scale: 0.9 });
}
