import type { List } from '../../engine/controls/List';
import { tween, tweenChain, tweens } from '../../engine/tweens';

/** The width of the first line while the list has so many columns. */
function lineWidth(list: List, columns: number) {
  const count = Math.min(list.array.length, columns);
  return count * ((list.cells[0]?.width ?? 0) + list.spaceX) - list.spaceX;
}

/** Makes a list of few entries only as wide as they are. */
export function setListCenterWidth(list: List, columns: number, fullWidth: number) {
  list.width = list.array.length < columns ? lineWidth(list, columns) : fullWidth;
}

/** Makes a list as wide as its entries, at most so many columns, and puts its middle at `centerX`. */
export function setListCenter(list: List, centerX: number, columns: number) {
  if (!list.array.length) return;
  list.width = lineWidth(list, columns);
  list.x = centerX - list.width / 2;
}

/** Lets the cells in view slide in one after the other, from the left or from the top. */
export function effect1List(list: List, isHorizontal = false, stepMs = 100, gapMs = 150) {
  const axis = isHorizontal ? 'x' : 'y';
  list.cells.forEach((cell, order) => {
    // On their way in from the last time they are not where they belong.
    tweens.finish(cell);
    const rest = cell[axis];
    cell.alpha = 0;
    cell[axis] = -10;
    tweenChain(cell, [
      { to: { alpha: 0.5, [axis]: rest + 30 }, ms: stepMs * 2, ease: 'backOut', delay: order * gapMs },
      { to: { alpha: 1, [axis]: rest }, ms: stepMs },
    ]);
  });
}

/** Lets the rows in view grow out of their left edge, one after the other. */
export function growRows(list: List) {
  list.cells.forEach((cell, order) => {
    cell.scaleX = 0;
    tween(cell, { scaleX: 1 }, 60, { ease: 'quadOut', delay: order * 50, replace: true });
  });
}
