import { controlsIn, panel, register, rows, several } from '../../../../core/screen';
import { Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { RankRewardTier, RateReward } from '../../../../net/wire/records';
import { Tab } from '../../../comp/base/Tab';
import { RankRewardPanel } from '../../../comp/contest/RankRewardPanel';
import { withMedal } from '../../../comp/contest/TierRow';
import { Grid } from '../../../comp/grid/Grid';

const [FIGHTS, RANKS] = [0, 1];

const prizeParts = { grid: Grid, txtRate: Label };

/** What fights with the boss of a festival may bring, and what the ranks get. */
export class SpringBossRewardPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/springBoss/SpringBossRewardPanel.scene',
    controls: { tab: several(2, Tab), prizes: rows(prizeParts), boxOwn: Node },
  },
  RankRewardPanel,
) {
  protected readonly pages = [
    { title: '奖励预览', ask: () => MsgSender.CG_SPRING_BOSS_FIGHT_REWARD() },
    { title: '排行奖励', ask: () => MsgSender.CG_SPRING_BOSS_BOARD_REWARD() },
  ];
  private prizes: readonly RateReward[] = [];
  private hasPrizes = false;

  GC_SPRING_BOSS_FIGHT_REWARD(prizes: readonly RateReward[]) {
    this.prizes = prizes;
    this.hasPrizes = true;
    this.take([], 0, FIGHTS);
  }

  GC_SPRING_BOSS_BOARD_REWARD(tiers: readonly RankRewardTier[], own: RankRewardTier) {
    this.hasPrizes = false;
    const rows = tiers.map(({ startRank, endRank, items }, index) => {
      return withMedal({ min: startRank, max: endRank, items }, index);
    });
    // The own tier ends with the player's rank.
    this.take(rows, own.endRank, RANKS);
  }

  protected override init() {
    super.init();
    this.ui.prizes.renderHandler = (cell, _index, { item, rate }: RateReward) => {
      const { grid, txtRate } = controlsIn(cell, prizeParts);
      grid.data = item;
      txtRate.text = `${rate / 100}%`;
    };
  }

  protected override draw() {
    super.draw();
    const { ui, hasPrizes } = this;
    ui.prizes.visible = hasPrizes;
    ui.list.visible = !hasPrizes;
    ui.boxOwn.visible = !hasPrizes;
    ui.prizes.array = this.prizes;
  }
}

register({ SpringBossRewardPanel });
