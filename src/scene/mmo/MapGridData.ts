/** The size of a real-time room, as its walk grid tells it. */
export class MapGridData {
  /** The attempts that the player has left at the demon bosses. */
  static nowCnt = 0;

  /** In pixels. */
  width = 0;
  height = 0;

  readSize(buffer: ArrayBuffer) {
    const view = new DataView(buffer);
    this.width = view.getUint32(0);
    this.height = view.getUint32(4);
  }
}
