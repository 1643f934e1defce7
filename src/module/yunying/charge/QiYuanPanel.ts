import { Global } from '../../../core/Global';
import { all, getLang, once, panel, panels, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { font, getStamp, greenColor } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { DailyTopupReward, ItemData } from '../../../net/wire/records';
import { drawHeader } from '../../comp/activity/header';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { HubPage } from '../../comp/tabs/HubPage';

const WON = 1;
const ruleLook = { fontSize: 24, color: '#AC7A3A', stroke: 2, strokeColor: '#FFEECD', align: 'center' } as const;
const green = (count: number) => font(count, '#55876A');

/** Whoever pays may wish, and wins one of seven prizes. When all are won, there are new ones. */
export class QiYuanPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/charge/QiYuanPanel.scene',
    controls: {
      ...all(Grid, 'grid1', 'grid2', 'grid3', 'grid4', 'grid5', 'grid6', 'grid7'),
      ...all(HtmlText, 'txtRule', 'txtLeft', 'txtRound'),
      ...all(Label, 'txtTime', 'txtBubble'),
      ...all(Button, 'btnWish', 'btnRule'),
      imgBg: Image,
    },
  },
  HubPage,
) {
  private absID = 0;
  private prizes: readonly DailyTopupReward[] = [];
  private bubble = '';
  private wishes = 0;
  private need = 0;
  private end = -1;
  private round = { now: 0, most: 0 };

  GC_ABS_DAILY_TOPUP_QUERY(
    absID: number,
    rewards: readonly DailyTopupReward[],
    bubble: string,
    cnt: number,
    maxCnt: number,
    need: number,
    leftTime: number,
    curRound: number,
    maxRound: number,
  ) {
    if (this.tab && this.tab.id !== absID) return 'not yet';
    this.absID = absID;
    this.prizes = [...rewards].reverse();
    this.bubble = bubble;
    this.wishes = maxCnt - cnt;
    this.need = need;
    this.end = leftTime < 0 ? -1 : getStamp(leftTime);
    this.round = { now: curRound, most: maxRound };
  }

  GC_ABS_DAILY_TOPUP_DO(absID: number, item: ItemData, isReset: number) {
    if (absID !== this.absID || !this.inStage()) return;
    const tell = () => panels.Alert.open(1, getLang('本轮奖励已全部领取，将自动重置'));
    panels.CommonRewardPanel.show([item], isReset ? tell : undefined);
  }

  protected override init() {
    const { ui } = this;
    ui.imgBg.skin = 'ui/com/huodong/qiYuan/qy_bg_gaoji.jpg';
    once(ui.btnWish, () => MsgSender.CG_ABS_DAILY_TOPUP_DO(this.absID), 'GC_ABS_DAILY_TOPUP_DO');
    ui.btnRule.onClick = PanelLinks.toRules(HelpType.HELP_TYPE750);
  }

  protected override draw() {
    const { ui, prizes, bubble, wishes, need, end, round } = this;
    drawHeader({ time: ui.txtTime }, {}, end, { stays: true });
    this.slots.forEach((slot, index) => {
      const prize = prizes[index];
      slot.visible = prize !== undefined;
      slot.data = prize?.item ?? null;
      slot.marks = { select: prize?.state === WON };
    });
    set(ui.txtBubble, { fit: 'whole', text: bubble });
    const rule = Global.isCN ? '每日累充{1}元可获{2}次许愿机会' : '每累储{1}仙玉可获{2}次许愿机会';
    set(ui.txtRule, ruleLook, { html: getLang(rule, [font(need, '#C16C3A'), green(1)]) });
    ui.txtLeft.html = getLang('剩余许愿次数：{1}', [green(wishes)]);
    ui.txtRound.visible = round.most > 1;
    ui.txtRound.html = getLang('当前轮次：{1}/{2}', [font(round.now, greenColor), round.most]);
  }

  private get slots() {
    const { grid1, grid2, grid3, grid4, grid5, grid6, grid7 } = this.ui;
    return [grid1, grid2, grid3, grid4, grid5, grid6, grid7];
  }
}

register({ QiYuanPanel });
