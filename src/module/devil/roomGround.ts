import { Image, type Node } from '../../engine/ui';

const FOLDER = 'res/image/com/devil/';
const ROWS = [0, 1].map((row) => [0, 1, 2].map((column) => `${FOLDER}${row}_${column}.jpg`));

/** Where one can walk. */
export const ROOM_GRID = `${FOLDER}config.dat`;
export const ROOM_FILES = [...ROWS.flat(), ROOM_GRID];

/** Lays out the pictures of the ground, which may be of any size. */
export function layTiles(ground: Node) {
  const rows = ROWS.map((row) => row.map((skin) => ground.addChild(new Image(skin))));
  const place = () => {
    let y = 0;
    for (const row of rows) {
      let x = 0;
      for (const tile of row) {
        tile.setPos(x, y);
        x += tile.width;
      }
      y += row.at(-1)!.height;
    }
  };
  for (const tile of rows.flat()) tile.on('resize', place);
  place();
  return rows.flat();
}
