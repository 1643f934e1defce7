import { getLang, panel, register, rows } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { DayRewardInfo } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { OPEN } from '../../comp/feature/claims';
import { LadderStep } from '../ladder/LadderStep';
import { showLadder } from '../ladder/showLadder';
import { stateOf } from './dayStates';

/** Gifts for logging in during an event. */
export class LoginGift extends panel(
  {
    scene: 'ui/panel/yunying/huodong/load/LoginGift.scene',
    controls: { txtTime: Label, imgBg: Image, list: rows(LadderStep) },
  },
  ActivityPage<DayRewardInfo>,
) {
  GC_ABS_DAYREWARD_QUERY(info: DayRewardInfo) {
    return this.take(info);
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override onShow() {
    this.ui.list.array = [];
  }

  protected override draw() {
    const { ui, info } = this;
    const { absID, ad, list } = info;
    ui.imgBg.skin = `ui/cn/huodong/huiCui/bglogin${ad}.jpg`;
    this.drawHeader({ time: ui.txtTime }, { stays: true });
    const steps = list.map((day) => ({
      text: getLang('第{1}天福利', [day.day]),
      items: day.reward1,
      state: stateOf(day),
      claim: () => MsgSender.CG_ABS_DAYREWARD_GET(absID, day.day),
      answer: 'GC_ABS_DAYREWARD_QUERY' as const,
      claimsAlways: true,
    }));
    const present = [...list].reverse().find((day) => stateOf(day) !== OPEN)?.day ?? 1;
    showLadder(ui.list, steps, present);
  }
}

register({ LoginGift });
