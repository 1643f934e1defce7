import { getLang, panel, register, several } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { ZhutiankingRankInfo, ZhutiankingRewardGroupInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { byMail, TierDialog } from '../../comp/contest/TierDialog';
import { TabHost } from '../../comp/tabs/TabHost';

const RANKS = 0;
const ZONES = 1;

/** What the first ranks are called; the others by how many are left. */
const names: Record<number, string> = { 1: '第1名', 2: '第2名', 3: '4强' };

/** What the ranks of the contest bring, and what the zones get for thanks. */
export class ZhuTianRewardDialog extends panel(
  { scene: 'ui/panel/jingji/zhutian/ZhuTianRewardDialog.scene', controls: { tab: several(2, Tab) } },
  TierDialog,
) {
  private tabs!: TabHost;
  private shownTab = RANKS;

  GC_ZHUTIANKING_RANK_REWARD(tiers: readonly ZhutiankingRankInfo[]) {
    const rows = tiers.map(({ minRank, maxRank, rewards }, index) => {
      const text = getLang((index < 3 && names[minRank]) || '{1}强', [maxRank]);
      const place = index + 1;
      const seal = place < 4 ? `ui/com/zhutian/frame_tuan${place}.png` : undefined;
      return { min: minRank, max: maxRank, items: rewards, text, place, seal };
    });
    this.take(rows, byMail('比赛结束后，奖励{1}'));
    this.shownTab = RANKS;
  }

  GC_ZHUTIANKING_REWARD_GROUP(tiers: readonly ZhutiankingRewardGroupInfo[]) {
    const rows = tiers.map(({ items }, index) => ({ min: index + 1, max: index + 1, items }));
    this.take(rows, getLang('比赛结束后，{1}可获得', [font(getLang('感谢大佬'), greenColor, 22)]));
    this.shownTab = ZONES;
  }

  protected override init() {
    const rows = [
      { ask: () => MsgSender.CG_ZHUTIANKING_RANK_REWARD() },
      { ask: () => MsgSender.CG_ZHUTIANKING_REWARD_GROUP() },
    ];
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip' });
  }

  protected override draw() {
    if (this.tabs.index !== this.shownTab) this.ui.list.scrollValue = 0;
    this.tabs.show(this.shownTab);
    super.draw();
  }
}

register({ ZhuTianRewardDialog });
