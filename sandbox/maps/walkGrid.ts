const CELL = 25;
const HEADER = 8;

/** Bits of a cell: to walk on, drawn as usual (clear: half seen), no water to fish in (clear: water). */
const WALKABLE = 1;
const PLAIN = 2;
const DRY = 8;

export interface Room {
  width: number;
  height: number;
  /** How far the ground ends before the picture does. */
  rim: number;
}

/** The room of the great beasts: as large as its six tiles. */
export const beastRoom: Room = { width: 3000, height: 2000, rim: 125 };

/** Where one can walk in a room: its size in pixels, then a byte for every cell, row by row. */
export function walkGrid({ width, height, rim }: Room): Uint8Array {
  const [columns, rows] = [Math.ceil(width / CELL), Math.ceil(height / CELL)];
  const bytes = new Uint8Array(HEADER + columns * rows);
  const view = new DataView(bytes.buffer);
  view.setUint32(0, width);
  view.setUint32(4, height);
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const [x, y] = [(column + 0.5) * CELL, (row + 0.5) * CELL];
      const inside = x > rim && x < width - rim && y > rim && y < height - rim;
      bytes[HEADER + row * columns + column] = (inside ? WALKABLE : 0) | PLAIN | DRY;
    }
  }
  return bytes;
}
