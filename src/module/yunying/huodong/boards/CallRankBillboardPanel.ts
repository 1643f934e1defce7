import { getLang, panel, register, rows } from '../../../../core/screen';
import { Label } from '../../../../engine/ui';
import type { BoardRankEntry, BoardRankInfo } from '../../../../net/wire/records';
import { RankRow } from '../../../comp/rank/RankRow';
import { rankedOf } from './boardRules';

/** Everybody who is on the board of an event. */
export class CallRankBillboardPanel extends panel({
  scene: 'ui/panel/yunying/huodong/callRank/CallRankBillboardPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { ranks: rows(RankRow), own: RankRow, txtRank: Label },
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
    const { ui, info } = this;
    const { list, myData } = info;
    ui.ranks.array = list;
    ui.txtRank.text = myData.rank || getLang('未上榜');
    // The own rank stands in the row's own place for it.
    ui.own.show({ ...this.rowOf(myData), rank: 0, unranked: '' });
  }

  private rowOf(entry: BoardRankEntry) {
    const { desc, isSvrBoard } = this.info;
    const isServer = isSvrBoard === 1 && entry.svrName !== '';
    // A free place says only what it asks for.
    const name = entry.roleBase ? undefined : '';
    return { name, ...rankedOf(entry, { value: '{1}次', vacant: desc, isServer }) };
  }
}

register({ CallRankBillboardPanel });
