import type { Point } from '../../../engine/geometry';
import type { MagicseaLevel } from '../../../net/wire/records';

const RANGE = 2 ** 32;

/** x and y of each level by turns. Whatever has its place keeps it in every chapter, until the page is left. */
const places: number[] = [];
let seed = 0;

/** The sum passes what a double holds exactly; rounded as it is here, it gives the same sky on every device. */
function draw() {
  seed = (seed * 1103515245 + 12345) % RANGE;
  return seed / RANGE;
}

/** Where a level stands: somewhere in the region of the first level that is shown with its number. */
export function placeOf({ lv, x, y, width, height }: Omit<MagicseaLevel, 'name' | 'stars' | 'isOpen'>): Point {
  const at = 2 * (lv - 1);
  if (places.length < 2 * lv) {
    places[at] = x + draw() * width;
    places[at + 1] = y + draw() * height;
  }
  return { x: places[at] ?? 0, y: places[at + 1] ?? 0 };
}
