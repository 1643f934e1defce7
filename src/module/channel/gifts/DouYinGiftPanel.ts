import { register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { CLAIMED, READY } from '../../comp/feature/claims';
import { ChannelGift } from './ChannelGift';

const GIVEN = 1;

const stateOf = (given: number) => (given === GIVEN ? CLAIMED : READY);

/** For players who come by Douyin's side bar. */
export class DouYinGiftPanel extends ChannelGift {
  protected override readonly gift = { title: '侧边栏礼包', desc: '从侧边栏进入游戏，即可领取奖励' };
  protected override readonly actions = { claim: () => MsgSender.CG_INGIFT_GET() };

  GC_INGIFT_QUERY(items: readonly ItemData[], given: number) {
    this.take(items, stateOf(given));
  }

  GC_INGIFT_GET() {
    this.take(this.items, CLAIMED);
  }
}

/** For those who follow the game in Douyin's feed. */
export class DouYinSubscribePanel extends ChannelGift {
  protected override readonly gift = { title: '订阅礼包', desc: '订阅游戏推荐，即可领取奖励' };
  protected override readonly actions = { claim: () => MsgSender.CG_DYDINGYUE_GET() };

  GC_DYDINGYUE_QUERY(items: readonly ItemData[], given: number) {
    this.take(items, stateOf(given));
  }
}

register({ DouYinGiftPanel, DouYinSubscribePanel });

declare module '../../../core/panel' {
  interface Panels {
    DouYinGiftPanel: DouYinGiftPanel;
    DouYinSubscribePanel: DouYinSubscribePanel;
  }
}
