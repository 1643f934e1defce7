import { panel, register } from '../../core/screen';
import type { JcteamInfo } from '../../net/wire/records';
import { byMail, TierDialog } from '../comp/contest/TierDialog';

/** What the places of the god arena bring. */
export class JjcGodRewardPanel extends panel({ scene: 'ui/panel/jjcGod/JjcGodRewardPanel.scene' }, TierDialog) {
  GC_JJCGOD_REWARD_QUERY(tiers: readonly JcteamInfo[]) {
    const rows = tiers.map(({ rankMin, rankMax, items }, index) => {
      return { min: rankMin, max: rankMax, items, place: index + 1 };
    });
    this.take(rows, byMail('比赛结算后，奖励{1}'));
  }
}

register({ JjcGodRewardPanel });
