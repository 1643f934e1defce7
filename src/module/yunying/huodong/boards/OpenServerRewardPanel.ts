import { all, getLang, panel, register, rows, several } from '../../../../core/screen';
import { Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { AbsDabiaoBoardInfo, BoardRankEntry, BoardRankInfo } from '../../../../net/wire/records';
import { Tab } from '../../../comp/base/Tab';
import { Grids } from '../../../comp/grid/Grids';
import { RankRow } from '../../../comp/rank/RankRow';
import { TabHost } from '../../../comp/tabs/TabHost';
import { type BoardTier, BoardTierRow } from './BoardTierRow';
import { lastTierOf, rangeOf, rankedOf } from './boardRules';

const [RANKS, REWARDS] = [0, 1];

/** The race of a new server: who leads, and what the ranks get. */
export class OpenServerRewardPanel extends panel({
  scene: 'ui/panel/yunying/huodong/openServer/OpenServerRewardPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtTip', 'txtRank', 'txtOwn'),
    ranks: rows(RankRow),
    list: rows(BoardTierRow),
    tab: several(2, Tab),
    own: RankRow,
    ownItems: Grids,
  },
}) {
  /** None as long as only the rewards have come. */
  private data: BoardRankInfo | undefined;
  private listReward: readonly AbsDabiaoBoardInfo[] = [];
  private page = RANKS;
  private tabs!: TabHost;

  GC_ABS_DABIAO_BOARD_QUERY(data: BoardRankInfo) {
    this.data = data;
    this.turnTo(RANKS);
  }

  GC_ABS_DABIAO_BOARD_REWARD(listReward: readonly AbsDabiaoBoardInfo[]) {
    this.listReward = listReward;
    this.turnTo(REWARDS);
  }

  protected override init() {
    const { ui } = this;
    const asking = (ask: (absID: number, boardType: number) => void) => () =>
      this.data && ask(this.data.absID, this.data.boardType);
    const rows = [
      { label: () => this.data?.title ?? '', ask: asking(MsgSender.CG_ABS_DABIAO_BOARD_QUERY) },
      { ask: asking(MsgSender.CG_ABS_DABIAO_BOARD_REWARD) },
    ];
    this.tabs = new TabHost(ui.tab, { rows, look: 'strip' });
    ui.own.isOwn = true;
    ui.ranks.renderHandler = (row: RankRow, _index, entry: BoardRankEntry) => row.show(this.rowOf(entry));
    ui.list.renderHandler = (row: BoardTierRow, _index, tier: BoardTier) => row.show(tier);
  }

  protected override draw() {
    const { ui, data, page, listReward } = this;
    const hasTabs = Boolean(data?.title);
    const myRank = data?.myData.rank ?? 0;
    ui.txtTitle.text = data?.name ?? '';
    ui.txtRank.text = myRank || getLang('未上榜');
    ui.txtTip.visible = hasTabs;
    ui.tab.owner.visible = hasTabs;
    if (this.tabs.index === page) this.tabs.draw();
    else this.tabs.show(page);
    const hasRanks = page === RANKS;
    ui.ranks.visible = hasRanks;
    ui.list.visible = !hasRanks;
    ui.ranks.array = data?.list ?? [];
    ui.list.array = listReward;
    const tier = hasRanks ? undefined : lastTierOf(listReward, myRank);
    ui.txtOwn.visible = tier !== undefined;
    ui.ownItems.data = tier?.items ?? [];
    ui.own.visible = data !== undefined && (hasRanks || tier !== undefined);
    // The own rank stands in the row's own place for it.
    if (data) ui.own.show({ ...this.rowOf(data.myData), ...(tier && { value: rangeOf(tier) }), rank: 0 });
  }

  private turnTo(page: number) {
    this.page = page;
    if (this.isReady) for (const list of [this.ui.ranks, this.ui.list]) list.scrollValue = 0;
  }

  private rowOf(entry: BoardRankEntry) {
    const place = rankedOf(entry, { value: this.data?.desc2 ?? '', isServer: this.data?.isSvrBoard === 1 });
    return { ...place, unranked: '' };
  }
}

register({ OpenServerRewardPanel });
