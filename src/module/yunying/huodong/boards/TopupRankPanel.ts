import { countDown } from '../../../../core/Countdown';
import { all, getLang, panel, register, rows } from '../../../../core/screen';
import { HelpType } from '../../../../core/tables/HelpType';
import { PanelId } from '../../../../core/tables/PanelId';
import { RoleData } from '../../../../data/RoleData';
import { set } from '../../../../engine/set';
import { Button, CheckBox, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { BoardListEntry, BoardListInfo, BoardRewardInfo } from '../../../../net/wire/records';
import { BillboardTab } from '../../../billboard/BillboardTab';
import { PlayerStand } from '../../../comp/contest/PlayerStand';
import { showSkip } from '../../../comp/contest/showSkip';
import { Grids } from '../../../comp/grid/Grids';
import { PanelLinks } from '../../../comp/PanelLinks';
import { RankRow } from '../../../comp/rank/RankRow';
import { type BoardTier, BoardTierRow } from './BoardTierRow';
import { rankedOf, ranksOf, tierOf } from './boardRules';

/** The first three lines stand out. */
const groundOf = (index: number) => `ui/com/billboard/qy_frame_${Math.min(index + 1, 4)}.png`;

/** What differs between those who have paid most today and those who have shared most. */
const kinds = {
  topup: {
    value: '充值额度',
    need: '充值额度',
    best: '已充值：{1}',
    askForRewards: () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2026, ''),
    askForRanks: () => MsgSender.CG_DAILYTOPUP_BOARD_RANK(),
  },
  share: {
    value: '分享数量',
    need: '',
    best: '',
    askForRewards: () => MsgSender.CG_SHARE_PLATFORM_BOARD_REWARD(),
    askForRanks: () => MsgSender.CG_SHARE_PLATFORM_BOARD_QUERY(),
  },
};

/** The ranking of the day: who leads, and what the ranks get. */
export class TopupRankPanel extends panel({
  scene: 'ui/panel/yunying/huodong/boards/TopupRankPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtTime', 'txtHead2', 'txtHead3', 'txtOwn'),
    ...all(Button, 'btnRules', 'btnBack'),
    ranks: rows(RankRow),
    list: rows(BoardTierRow),
    tab: BillboardTab,
    stand: PlayerStand,
    own: RankRow,
    ownItems: Grids,
    ckbHide: CheckBox,
  },
}) {
  private kind = kinds.topup;
  /** One of the two shows. */
  private ranking: BoardListInfo | undefined;
  private rewards: BoardRewardInfo | undefined;
  private end = 0;
  private isHidden = true;

  GC_DAILYTOPUP_BOARD_QUERY(rewards: BoardRewardInfo) {
    this.takeRewards(rewards, kinds.topup);
  }

  GC_DAILYTOPUP_BOARD_RANK(ranking: BoardListInfo) {
    this.takeRanking(ranking, kinds.topup);
  }

  GC_SHARE_PLATFORM_BOARD_REWARD(rewards: BoardRewardInfo) {
    this.takeRewards(rewards, kinds.share);
  }

  GC_SHARE_PLATFORM_BOARD_QUERY(ranking: BoardListInfo) {
    this.takeRanking(ranking, kinds.share);
  }

  /** The ranking names him otherwise from now on. */
  GC_DAILYTOPUP_NOSHOW_SET(flag: number) {
    this.isHidden = flag === 1;
    if (this.isOpen && this.ranking) this.kind.askForRanks();
  }

  protected override init() {
    const { ui } = this;
    ui.tab.setData([{ name: getLang('奖励') }, { name: getLang('排行') }]);
    ui.tab.selectFun = (index) => {
      // Only its answer turns to the other tab.
      ui.tab.selected = this.ranking ? 1 : 0;
      if (index === 0) this.kind.askForRewards();
      else this.kind.askForRanks();
    };
    ui.own.isOwn = true;
    PanelLinks.bind(ui, { btnRules: PanelLinks.toRules(HelpType.HELP_TYPE166), btnBack: () => this.close() });
    ui.ranks.renderHandler = (row: RankRow, index, entry: BoardListEntry) =>
      row.show({ ...this.rowOf(entry), ground: groundOf(index) });
    ui.list.renderHandler = (row: BoardTierRow, index, tier: BoardTier) =>
      row.show(tier, getLang(this.rewards?.desc1 ?? '', [tier.needValue]), groundOf(index));
  }

  protected override draw() {
    const { ui, kind, ranking, rewards, isHidden } = this;
    countDown(ui.txtTime, this.end, { text: '结算时间：{1}', over: '排行榜已结算' });
    ui.tab.selected = ranking ? 1 : 0;
    ui.txtTitle.text = ranking ? ranking.name : '排行奖励';
    ui.txtHead2.text = ranking ? '玩家信息' : kind.need;
    // Values end on the right, rewards begin on the left.
    set(ui.txtHead3, ranking ? { text: kind.value, align: 'right' } : { text: '奖励', align: 'left' });
    ui.ranks.visible = ranking !== undefined;
    ui.list.visible = rewards !== undefined;
    ui.ranks.array = ranking?.list ?? [];
    ui.list.array = rewards?.rewards ?? [];
    this.drawBest((ranking?.list ?? rewards?.topList)?.[0]);
    this.drawOwn();
    showSkip(ui.ckbHide, {
      isOn: isHidden,
      refusal: '',
      send: (isOn) => MsgSender.CG_DAILYTOPUP_NOSHOW_SET(Number(isOn)),
      answer: 'GC_DAILYTOPUP_NOSHOW_SET',
    });
  }

  private get wording() {
    return (this.ranking ?? this.rewards)?.desc2 ?? '';
  }

  private takeRewards(rewards: BoardRewardInfo, kind: typeof this.kind) {
    this.take(kind, rewards.leftTime, rewards.myNoShow);
    this.ranking = undefined;
    this.rewards = rewards;
  }

  private takeRanking(ranking: BoardListInfo, kind: typeof this.kind) {
    this.take(kind, ranking.leftTime, ranking.myData.isNoShow);
    this.rewards = undefined;
    this.ranking = ranking;
  }

  private take(kind: typeof this.kind, leftTime: number, isNoShow: number) {
    this.kind = kind;
    this.end = Date.now() + leftTime * 1000;
    this.isHidden = isNoShow === 1;
  }

  private rowOf(entry: BoardListEntry) {
    return rankedOf(entry, { value: this.wording, vacant: this.ranking?.desc });
  }

  private drawBest(entry: BoardListEntry | undefined) {
    const { stand } = this.ui;
    if (!entry?.roleBase) return stand.show(null);
    const lines = [getLang(this.kind.best || this.wording, [entry.value])];
    if (entry.isNoShow) stand.show(null, { lines, other: { name: getLang('神秘玩家') } });
    else stand.show(entry.roleBase, { lines });
  }

  /** Whoever hides from the others still sees himself. */
  private drawOwn() {
    const { ui, ranking, rewards } = this;
    const [rank, value] = ranking
      ? [ranking.myData.rank, ranking.myData.value]
      : [rewards?.myRank ?? 0, rewards?.myValue ?? 0];
    const tier = rewards && tierOf(rewards.rewards, rank);
    // Beside rewards stands what they are for.
    const place = tier ? ranksOf(tier) : { rank: rewards ? 0 : rank };
    ui.own.show({ ...place, role: RoleData.data, value: getLang(this.wording, [value]) });
    ui.txtOwn.visible = rewards !== undefined;
    ui.ownItems.data = tier?.items ?? [];
  }
}

register({ TopupRankPanel });
