import type { Point } from '../../../engine/geometry';
import { type YunyingData, YunyingManager } from './YunyingManager';

interface Placed extends Point {
  icon: YunyingData;
}

const ROOM = 720;
const SMALL_WIDTH = 100;
const ROW_HEIGHT = 115;
const LARGE_WIDTH = 108;
const LARGE_EDGE = 715;
const LARGE_Y = 10;

const ROWS = 6;
/** A large icon is as high as two rows. */
const SHORT_ROWS = 2;
const LONG_ROW = 6;

/** How many small icons stand in each row, by how many large ones stand to the right of the first two. */
function rowLengths(largeCount: number) {
  const beside = Math.max(0, Math.floor((ROOM - LARGE_WIDTH * largeCount) / SMALL_WIDTH));
  return Array.from({ length: ROWS }, (_, row) => (row < SHORT_ROWS ? beside : LONG_ROW));
}

const bySort = (one: YunyingData, other: YunyingData) => one.sort - other.sort;

/** Where each icon stands: those of the rows and the large ones in the upper box, the others in the lower one. */
export function placeIcons(icons: readonly YunyingData[]): { upper: Placed[]; lower: Placed[] } {
  const group = (pos: number) => icons.filter((icon) => icon.pos === pos).sort(bySort);
  const large = group(YunyingManager.POS_LARGE);
  const places = rowLengths(large.length).flatMap((length, row) =>
    Array.from({ length }, (_, column) => ({ x: column * SMALL_WIDTH, y: row * ROW_HEIGHT })),
  );
  const small = group(YunyingManager.POS_SMALL).slice(0, places.length);
  return {
    upper: [
      ...small.map((icon, index) => ({ icon, ...places[index] })),
      ...large.map((icon, index) => ({ icon, x: LARGE_EDGE - LARGE_WIDTH * (index + 1), y: LARGE_Y })),
    ],
    lower: group(YunyingManager.POS_BOTTOM).map((icon, index) => ({ icon, x: 0, y: index * ROW_HEIGHT })),
  };
}
