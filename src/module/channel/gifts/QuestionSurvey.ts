import { register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { OPEN, READY } from '../../comp/feature/claims';
import { publisherPages } from '../publisherPages';
import { ChannelGift } from './ChannelGift';

/** For players who answer the publisher's questions, on a page of its own. */
export class QuestionSurvey extends ChannelGift {
  protected override readonly gift = { title: '问卷调查', desc: '填写问卷，即可领取奖励' };
  protected override readonly actions = { go: () => this.ask(), claim: () => this.finish() };

  GC_HW_WENJUAN_QUERY(items: readonly ItemData[]) {
    this.take(items, this.isOpen ? this.state : OPEN);
  }

  override onRefresh() {
    this.askAgain();
  }

  private ask() {
    publisherPages.openQuestions();
    this.take(this.items, READY);
  }

  /** The reward comes by itself. */
  private finish() {
    MsgSender.CG_HW_WENJUAN_GET();
    this.close();
  }
}

register({ QuestionSurvey });
