import { Global } from '../../../../core/Global';
import { getLang, panel, register, rows } from '../../../../core/screen';
import { shouchongPay } from '../../../../core/shouchongPay';
import { Button, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { DailyTopupInfo } from '../../../../net/wire/records';
import { HubPage } from '../../../comp/tabs/HubPage';
import { LadderStep } from '../../ladder/LadderStep';
import { showLadder } from '../../ladder/showLadder';

/** Rewards for the number of days on which the player has paid. */
export class JiTianGiftPanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/jiTianGift/JiTianGiftPanel.scene',
    controls: { txtDays: Label, list: rows(LadderStep), btnPay: Button },
  },
  HubPage,
) {
  private list: readonly DailyTopupInfo[] = [];
  private paid = 0;
  private most = 0;

  GC_JITIANGIFT_QUERY(list: readonly DailyTopupInfo[], cur: number, max: number) {
    this.list = list;
    this.paid = cur;
    this.most = max;
  }

  protected override init() {
    this.ui.btnPay.onClick = () => shouchongPay();
  }

  protected override onShow() {
    this.ui.list.array = [];
  }

  protected override draw() {
    const { ui, list, paid, most } = this;
    ui.txtDays.text = getLang(Global.isCN ? '已累充：{1}/{2}天' : '已累储：{1}/{2}天', [paid, most]);
    const steps = list.map(({ id, desc, reward, state }) => ({
      ...{ text: desc, items: reward, state, answer: 'GC_JITIANGIFT_QUERY' as const },
      claim: () => MsgSender.CG_JITIANGIFT_GET(id),
    }));
    showLadder(ui.list, steps, paid);
  }
}

register({ JiTianGiftPanel });
