import { getLang, panel, register } from '../../../core/screen';
import type { SanjietopRankInfo } from '../../../net/wire/records';
import { byMail, TierDialog } from '../../comp/contest/TierDialog';

/** Ranks below this are those of the first bouts. */
const LAST = 8;

const FIRST = ['第1名', '第2名', '第3名'];

/** What the ranks are called. */
export function tierText(min: number, max: number) {
  if (min === max) return getLang(FIRST[min - 1] ?? '{1}强', [min]);
  return max > LAST ? getLang('预选') : getLang('{1}-{2}强', [min, max]);
}

/** Whoever is among the last four stands out. */
const placeOf = (min: number, max: number) => (min === max ? Math.min(min, 4) : max > 4 ? 4 : 3);

/** What the ranks of the contest bring. */
export class SanjieRewardDialog extends panel(
  { scene: 'ui/panel/jingji/sanjieTop/SanjieRewardDialog.scene' },
  TierDialog,
) {
  GC_SANJIETOP_RANK_REWARD(tiers: readonly SanjietopRankInfo[]) {
    const rows = tiers.map(({ minRank, maxRank, rewards }) => {
      const place = placeOf(minRank, maxRank);
      const seal = place < 4 ? `ui/com/sanjieTop/frame_tuan${place}.png` : undefined;
      return { min: minRank, max: maxRank, items: rewards, text: tierText(minRank, maxRank), place, seal };
    });
    this.take(rows, byMail('三界之巅比赛结束后，奖励{1}'));
  }
}

register({ SanjieRewardDialog });
