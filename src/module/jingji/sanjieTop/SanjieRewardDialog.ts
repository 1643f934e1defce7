import { getLang } from '../../../core/LangManager';
import { panel, register } from '../../../core/panel';
import type { SanjietopRankInfo } from '../../../net/wire/records';
import { byMail, TierDialog } from '../../comp/contest/TierDialog';

/** Ranks below this are those of the first bouts. */
const LAST = 8;

/** What the ranks are called; the first three have medals. */
export function tierText(min: number, max: number) {
  if (min === max) return min > 3 ? getLang('{1}强', [min]) : undefined;
  return max > LAST ? getLang('预选') : getLang('{1}-{2}强', [min, max]);
}

/** What the ranks of the contest bring. */
export class SanjieRewardDialog extends panel(
  { scene: 'ui/panel/jingji/sanjieTop/SanjieRewardDialog.scene' },
  TierDialog,
) {
  GC_SANJIETOP_RANK_REWARD(tiers: readonly SanjietopRankInfo[]) {
    const rows = tiers.map(({ minRank, maxRank, rewards }) => {
      return { min: minRank, max: maxRank, items: rewards, text: tierText(minRank, maxRank) };
    });
    this.take(rows, byMail('三界之巅比赛结束后，奖励{1}'));
  }
}

register({ SanjieRewardDialog });

declare module '../../../core/panel' {
  interface Panels {
    SanjieRewardDialog: SanjieRewardDialog;
  }
}
