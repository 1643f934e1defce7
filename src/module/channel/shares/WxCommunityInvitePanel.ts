import { getLang, once, register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { SharePlatformRewardsInfo } from '../../../net/wire/records';
import { SharePage } from './SharePage';

/** Rewards for the friends whom the player has brought from WeChat, and the ranking of those who bring most. */
export class WxCommunityInvitePanel extends SharePage {
  protected override readonly title = '邀请好友';
  protected override readonly hasBoard = true;
  private nowValue = 0;
  private rewards: readonly SharePlatformRewardsInfo[] = [];

  GC_SHARE_PLATFORM_REWARDS_QUERY(nowValue: number, rewards: readonly SharePlatformRewardsInfo[]) {
    this.nowValue = nowValue;
    this.rewards = rewards;
  }

  protected override init() {
    super.init();
    once(this.ui.btnBoard, () => MsgSender.CG_SHARE_PLATFORM_BOARD_QUERY(), 'GC_SHARE_PLATFORM_BOARD_QUERY');
  }

  protected override draw() {
    const { nowValue } = this;
    const goals = this.rewards.map(({ id, needValue, state, rewards }) => ({
      ...{ key: id, text: getLang('分享{1}次', [needValue]), now: nowValue, need: needValue },
      ...{ state, items: rewards },
    }));
    this.showRewards(getLang('已分享{1}次', [nowValue]), goals, {
      claim: (id) => MsgSender.CG_SHARE_PLATFORM_REWARDS_GET(id),
      answer: 'GC_SHARE_PLATFORM_REWARDS_QUERY',
    });
  }
}

register({ WxCommunityInvitePanel });
