import { getLang, panel, register, rows, several } from '../../core/screen';
import { MsgSender } from '../../net/MsgSender';
import type { KingwarGodBoardInfo, KingwarGodRankInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { showTiers, type Tier, TierRow, tierOf } from '../comp/contest/TierRow';
import { RankRow } from '../comp/rank/RankRow';
import { TabHost } from '../comp/tabs/TabHost';

const BOARD = 0;
const REWARDS = 1;

const rankRow = ({ rank, roleBase }: KingwarGodBoardInfo) => ({
  ...{ rank, role: roleBase, server: `LV.${roleBase.lv}` },
  ...{ value: roleBase.zhandouli, title: getLang('战力') },
});

/** The ranks of the tournament, and what they bring. */
export class KingGodReward extends panel({
  scene: 'ui/panel/kingWarFight/KingGodReward.scene',
  res: ['ui/com/huodong/openServer.atlas'],
  mask: 0.6,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    listRanks: rows(RankRow),
    listTiers: rows(TierRow),
    own: RankRow,
    ownTier: TierRow,
  },
}) {
  private shownTab = BOARD;
  private ranks: readonly KingwarGodBoardInfo[] = [];
  private mine: KingwarGodBoardInfo | undefined;
  private tiers: readonly Tier[] = [];
  private tabs!: TabHost;

  /** It comes with the answer. */
  override open() {
    MsgSender.CG_KINGWAR_GOD_BOARD_QUERY();
  }

  GC_KINGWAR_GOD_BOARD_QUERY(ranks: readonly KingwarGodBoardInfo[], mine: KingwarGodBoardInfo) {
    this.ranks = ranks;
    this.mine = mine;
    this.shownTab = BOARD;
  }

  GC_KINGWAR_GOD_RANK_REWARD(tiers: readonly KingwarGodRankInfo[]) {
    this.tiers = tiers.map(({ minRank, maxRank, rewards }) => ({ min: minRank, max: maxRank, items: rewards }));
    this.shownTab = REWARDS;
  }

  protected override init() {
    const { tab, listRanks, own } = this.ui;
    const rows = [
      { ask: () => MsgSender.CG_KINGWAR_GOD_BOARD_QUERY() },
      { ask: () => MsgSender.CG_KINGWAR_GOD_RANK_REWARD() },
    ];
    this.tabs = new TabHost(tab, { rows, look: 'strip' });
    own.isOwn = true;
    listRanks.renderHandler = (row: RankRow, _index, entry: KingwarGodBoardInfo) => row.show(rankRow(entry));
  }

  protected override draw() {
    const { ui, mine, tiers } = this;
    const isBoard = this.shownTab === BOARD;
    this.tabs.show(this.shownTab);
    ui.listRanks.visible = isBoard;
    ui.listTiers.visible = !isBoard;
    ui.own.visible = isBoard && mine !== undefined;
    ui.ownTier.visible = !isBoard && tierOf(tiers, mine?.rank ?? 0) !== undefined;
    if (isBoard) {
      ui.listRanks.array = this.ranks;
      if (mine) ui.own.show(rankRow(mine));
    } else showTiers(ui.listTiers, ui.ownTier, tiers, mine?.rank ?? 0);
  }
}

register({ KingGodReward });
