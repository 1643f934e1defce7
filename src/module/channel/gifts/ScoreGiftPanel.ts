import { panel, register } from '../../../core/screen';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { OPEN, READY } from '../../comp/feature/claims';
import { PlatformData } from '../PlatformData';
import { ChannelGift } from './ChannelGift';

const BEST = 5;
const stars = ['btnStar1', 'btnStar2', 'btnStar3', 'btnStar4', 'btnStar5'] as const;

/** Asks the player what he thinks of the game. Whoever loves it is asked to say so in the app store, too. */
export class ScoreGiftPanel extends panel(
  {
    scene: 'ui/panel/channel/ScoreGiftPanel.scene',
    queued: true,
    controls: { btnStar1: Button, btnStar2: Button, btnStar3: Button, btnStar4: Button, btnStar5: Button },
  },
  ChannelGift,
) {
  protected override readonly gift = { title: '评价有礼', desc: '喜欢这款游戏吗？请为我们评分' };
  protected override readonly actions = { claim: () => this.finish() };
  private score = 0;

  override open(items: readonly ItemData[]) {
    this.score = 0;
    this.take(items, OPEN);
    super.open();
  }

  protected override init() {
    stars.forEach((name, index) => {
      this.ui[name].onClick = () => this.rate(index + 1);
    });
  }

  protected override draw() {
    super.draw();
    stars.forEach((name, index) => {
      this.ui[name].gray = index >= this.score;
    });
  }

  private rate(score: number) {
    this.score = score;
    this.take(this.items, READY);
  }

  private finish() {
    if (this.score === BEST) PlatformData.cur.jumpScore();
    MsgSender.CG_HW_GAME_SCORE_GET();
    this.close();
  }
}

register({ ScoreGiftPanel });
