import { panel, register, rows } from '../../../../core/screen';
import type { BoardRankEntry, BoardRankInfo } from '../../../../net/wire/records';
import { RankRow } from '../../../comp/rank/RankRow';
import { rankedOf } from './boardRules';

/** Everybody who is on the board of an event. */
export class CallRankBillboardPanel extends panel({
  scene: 'ui/panel/yunying/huodong/callRank/CallRankBillboardPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { ranks: rows(RankRow), own: RankRow },
}) {
  private info!: BoardRankInfo;

  GC_ABS_BOARD_RANK_QUERY(info: BoardRankInfo) {
    this.info = info;
  }

  protected override init() {
    this.ui.own.isOwn = true;
    this.ui.ranks.renderHandler = (row: RankRow, _index, entry: BoardRankEntry) => row.show(this.rowOf(entry));
  }

  protected override onShow() {
    this.ui.ranks.scrollValue = 0;
  }

  protected override draw() {
    this.ui.ranks.array = this.info.list;
    this.ui.own.show(this.rowOf(this.info.myData));
  }

  private rowOf(entry: BoardRankEntry) {
    const { desc, isSvrBoard } = this.info;
    return rankedOf(entry, { value: '{1}次', vacant: desc, isServer: isSvrBoard === 1 && entry.svrName !== '' });
  }
}

register({ CallRankBillboardPanel });
