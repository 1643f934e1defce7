import type { List } from '../../../engine/ui';
import { filledLength, type Milestone } from './chestPlaces';
import { Rail } from './Rail';

const THICKNESS = 14;
const NAME = 'rail';

/**
 * Tells how far the player is by a rail that scrolls with the rows of a list, from one row's middle to the next. It
 * stands at the right edge, where the rows leave room for it. Call it once the list has its rows.
 */
export function showListRail(list: List, value: number, goals: readonly Milestone[]) {
  const { content } = list;
  const found = content.childByName(NAME);
  const rail = found instanceof Rail ? found : content.addChildAt(new Rail(), 0);
  rail.name = NAME;
  const [cell] = list.cells;
  rail.visible = cell !== undefined && goals.length > 0;
  if (!cell) return;
  const step = cell.height + list.spaceY;
  const places = goals.map((_goal, index) => step * index + cell.height / 2);
  rail.setPos(list.width - THICKNESS, 0).setSize(THICKNESS, places.at(-1) ?? 0);
  rail.show(filledLength(value, goals, places), 'down');
}
