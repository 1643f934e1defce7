import { attach } from '../../../core/Attach';
import { once, panel, register, rows } from '../../../core/screen';
import { shouchongPay } from '../../../core/shouchongPay';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ChargeRewardInfo } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { CLAIMED } from '../../comp/feature/claims';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';

const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 128, y: -8 };

/** Rewards for what is paid during an event, and a gift for each day of it. */
export class AbsTotalCharge extends panel(
  {
    scene: 'ui/panel/yunying/huodong/charge/AbsTotalCharge.scene',
    controls: { txtTime: Label, imgBg: Image, list: rows(RewardRow), btnDaily: Button, btnPay: Button },
  },
  ActivityPage<ChargeRewardInfo>,
) {
  GC_ABS_CHARGEREWARD_QUERY(info: ChargeRewardInfo) {
    return this.take(info);
  }

  GC_ABS_CHARGEREWARD_GET(absID: number, index: number) {
    if (!this.isAbout(absID)) return 'settled';
    for (const tier of this.info.list) if (tier.index === index) tier.state = CLAIMED;
  }

  GC_ABS_CHARGEREWARD_DAILY_GET(absID: number) {
    if (!this.isAbout(absID)) return 'settled';
    this.info.dailyReward = 1;
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { btnDaily, btnPay } = this.ui;
    const claim = () => MsgSender.CG_ABS_CHARGEREWARD_DAILY_GET(this.info.absID);
    once(btnDaily, claim, 'GC_ABS_CHARGEREWARD_DAILY_GET');
    btnPay.onClick = () => shouchongPay();
  }

  protected override draw() {
    const { ui, info } = this;
    const { absID, ad, nowCnt, list, dailyReward } = info;
    const hasDaily = dailyReward === 0;
    this.drawHeader({ time: ui.txtTime }, { stays: true });
    ui.imgBg.skin = `ui/cn/huodong/starPlan/bg${ad}.jpg`;
    ui.btnDaily.disabled = !hasDaily;
    attach(ui.btnDaily, 'red', hasDaily && RED);
    const goals = list.map(({ index, desc, need, reward, state }) => {
      return {
        key: index,
        text: desc,
        now: nowCnt,
        need: need || undefined,
        items: reward,
        state,
        label: need ? '领取' : '免费',
      };
    });
    const claim = (index: number) => MsgSender.CG_ABS_CHARGEREWARD_GET(absID, index);
    showGoals(ui.list, goals, { claim, answer: 'GC_ABS_CHARGEREWARD_GET' });
  }

  private isAbout(absID: number) {
    return this.inStage() && this.info.absID === absID;
  }
}

register({ AbsTotalCharge });
