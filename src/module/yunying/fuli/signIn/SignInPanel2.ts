import { Global } from '../../../../core/Global';
import { all, getLang, panel, panels, register } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { LoginsignInfo } from '../../../../net/wire/records';
import { CLAIMED, OPEN } from '../../../comp/feature/claims';
import type { DayActions, DayGift } from '../../../comp/feature/DayCell';
import { CalendarPage } from './CalendarPage';

/** Claimed today, and to be had once more after a payment. */
const AGAIN = 3;

const look = {
  stretches: [245, 166, 166],
  size: 78,
  text: (need: number) => `${getLang('连续')}${need}${getLang('天')}`,
};

/** Signing in, day by day. Whoever pays on a day can claim it a second time. */
export class SignInPanel2 extends panel(
  {
    scene: 'ui/panel/yunying/fuli/signIn/SignInPanel2.scene',
    controls: { ...all(Label, 'txtRewards', 'txtDays', 'txtTopup'), boxTopup: Node },
  },
  CalendarPage,
) {
  private captions = '';
  private hasSecond = false;

  GC_LOGINSIGN_QUERY(
    _unused: number,
    days: readonly LoginsignInfo[],
    rewards: readonly LoginsignInfo[],
    dayCnt: number,
    captions: string,
    _openFlag: number,
    isRed: number,
  ) {
    this.take(days, rewards, dayCnt);
    this.captions = captions;
    this.hasSecond = isRed !== 0;
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2100, PanelId.PANEL_ID_2101] as const;
  }

  protected override draw() {
    const { ui, hasSecond } = this;
    const [first = '', second = ''] = this.captions.split('|');
    ui.txtRewards.text = first;
    ui.txtDays.text = second;
    ui.boxTopup.visible = hasSecond;
    if (!Global.isCN) ui.txtTopup.text = '当日储值任意仙玉';
    this.showCalendar({
      look,
      answer: 'GC_LOGINSIGN_QUERY',
      claimReward: (day) => MsgSender.CG_LOGINSIGN_CONTINUITY_GET(day),
      dayOf: (day) => this.dayOf(day),
    });
  }

  private dayOf({ day, item, state }: LoginsignInfo): [DayGift, Omit<DayActions, 'answer'>] {
    const isAgain = state === AGAIN && this.hasSecond;
    const shown = state === AGAIN ? (isAgain ? OPEN : CLAIMED) : state;
    const gift = { text: getLang('第{1}天', [day]), item, state: shown, mark: isAgain ? getLang('可再领') : '' };
    const claim = () => MsgSender.CG_LOGINSIGN_GET(day);
    if (isAgain) return [gift, { claim, tap: () => this.offerSecond() }];
    return [gift, shown === CLAIMED ? { claim, tap() {} } : { claim }];
  }

  private offerSecond() {
    const pay = () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2700, String(PanelId.PANEL_ID_1055));
    panels.Alert.open2(getLang('今日充值任意金额后可再次获得今日签到奖励'), '前往', '取消', pay);
  }
}

register({ SignInPanel2 });
