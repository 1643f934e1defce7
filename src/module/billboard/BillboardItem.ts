import { widget } from '../../core/screen';
import { Image } from '../../engine/ui';
import type { BillboardEntry } from '../../net/wire/records';
import { drawEntry, entryControls, paintRank } from './drawEntry';

const LAST_GROUND = 4;

/** A line of a ranking board: a player or, on the boards of clans, a clan. */
export class BillboardItem extends widget({
  scene: 'ui/panel/billboard/BillboardItem.scene',
  controls: { imgBg: Image, ...entryControls },
}) {
  static readonly setRank = paintRank;

  private entry: BillboardEntry | undefined;
  private board = { queryType: 0, boardType: 0 };

  setData(entry: BillboardEntry, queryType: number, boardType: number) {
    this.entry = entry;
    this.board = { queryType, boardType };
    this.redraw();
  }

  protected override draw() {
    const { ui, entry, board } = this;
    if (!entry) return;
    ui.imgBg.skin = `ui/com/billboard/qy_frame_${Math.min(entry.rank, LAST_GROUND) || LAST_GROUND}.png`;
    drawEntry(ui, entry, board);
  }
}
