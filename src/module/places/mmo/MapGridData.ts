import { type GridFile, sizeOf } from './WalkGrid';

/** The size of a real-time room, as its walk grid tells it. */
export class MapGridData {
  /** The attempts that the player has left at the demon bosses. */
  static nowCnt = 0;

  /** In pixels. */
  width = 0;
  height = 0;

  readSize(file: GridFile) {
    const { width, height } = sizeOf(file);
    this.width = width;
    this.height = height;
  }
}
