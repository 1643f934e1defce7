import type { AbsShenmiaoGonextInfo, ItemData, ShenmiaoInfo } from '../../../../net/wire/records';

export const SLOTS = 25;
const COLUMNS = 5;

/** The backs of the pieces, row by row: white or black. */
const patterns = [
  'WBWWB BBWWB WWBWW BBWBW WWBBW',
  'BBWWB WWWBW WBWWB BWBWB WWBWB',
  'WWBBW WBWBB BWBBW WWWBW BBWWW',
  'WBWBW BWBWW WWWBW BWWWB WBWBW',
  'BWBWB WWWBW WWBWB WBWBW BWBWB',
  'WWWBB BWWBB WBWWW BBBWW WBBBW',
  'WBBBW BWBWB BBWBB WBWWB WBBBW',
  'BBWBW BBWBB BBWBW WBBWB WWWWB',
  'WWBWW BBWWB WWBWW BBWBB WWBWW',
  'BWBWB BWWWW BWBWW WWBWB WBWBW',
].map((rows) => rows.replaceAll(' ', ''));

/** The back of the piece in a slot, counted from 0, on the board of a level. */
export function backOf(level: number, slot: number) {
  const pattern = patterns[(Math.max(1, level) - 1) % patterns.length];
  return `ui/com/huodong/shenmiao/plqj_img_${pattern[slot] === 'W' ? 'baizi' : 'heizi'}.png`;
}

/** What has been found, by slot; nothing where the piece lies face down. */
export function piecesOf(found: readonly AbsShenmiaoGonextInfo[]): (ItemData | undefined)[] {
  const pieces: (ItemData | undefined)[] = Array.from({ length: SLOTS });
  for (const { index, item } of found) if (index >= 1 && index <= SLOTS) pieces[index - 1] = item;
  return pieces;
}

/** Lower rows begin further to the left and are wider. */
export function placeOfPiece(slot: number, width: number, height: number) {
  const [row, column] = [Math.floor(slot / COLUMNS), slot % COLUMNS];
  return { x: column * (width - 4) + column * row * 5 - row * 10, y: row * height };
}

export const isFinal = ({ curLv, maxLv }: Pick<ShenmiaoInfo, 'curLv' | 'maxLv'>) => curLv >= maxLv;
