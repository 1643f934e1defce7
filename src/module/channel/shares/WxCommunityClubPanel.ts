import { register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { host } from '../../../engine/host';
import { MsgSender } from '../../../net/MsgSender';
import type { SharePlatformGroupInfo } from '../../../net/wire/records';
import { offered } from '../offered';
import { PlatformData } from '../PlatformData';
import { SharePage } from './SharePage';

interface ClubValues {
  values?: readonly number[];
}

/** What the player does in the game's club on WeChat, and what that brings. */
export class WxCommunityClubPanel extends SharePage {
  protected override readonly title = '游戏圈';
  protected override readonly hasShare = false;
  private tasks: readonly SharePlatformGroupInfo[] = [];

  GC_SHARE_PLATFORM_GROUP_QUERY(tasks: readonly SharePlatformGroupInfo[]) {
    this.tasks = tasks;
  }

  /** The server learns first how active he is there, if he lets the game know; its answer is the page. */
  override askAgain() {
    const read = PlatformData.isAllWxgame() ? offered('getGameClubData', host.global.wx) : undefined;
    if (!read) return super.askAgain();
    read({
      success: ({ values = [] }: ClubValues) => {
        const [one = 0, two = 0, three = 0] = values;
        MsgSender.CG_SHARE_PLATFORM_GROUP_UPDATE(one, two, three);
      },
      fail: () => {
        FloatTip.add('开启授权才能够进行任务哦');
        super.askAgain();
      },
    });
  }

  protected override draw() {
    const goals = this.tasks.map(({ id, desc, nowValue, needValue, state, rewards }) => ({
      ...{ key: id, text: desc, now: nowValue, need: needValue },
      ...{ state, items: rewards },
    }));
    this.showRewards('', goals, {
      claim: (id) => MsgSender.CG_SHARE_PLATFORM_GROUP_GET(id),
      answer: 'GC_SHARE_PLATFORM_GROUP_QUERY',
    });
  }
}

register({ WxCommunityClubPanel });
