import { countDown } from '../../../core/Countdown';
import { getLang, panel, register, rows } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { SuperFundFuliInfo } from '../../../net/wire/records';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';

/** What everybody gets when many on the server have bought a fund. It opens at once and fills with the answer. */
export class QuanminFuli extends panel({
  scene: 'ui/panel/fund/QuanminFuli.scene',
  mask: 0.6,
  dialog: true,
  controls: { txtTime: Label, list: rows(RewardRow) },
}) {
  private rewards: readonly SuperFundFuliInfo[] = [];
  private end = -1;

  GC_SUPER_FUND_FULI_QUERY(_panelID: number, _sold: number, leftTime: number, rewards: readonly SuperFundFuliInfo[]) {
    this.rewards = rewards;
    this.end = getStamp(leftTime);
  }

  protected override draw() {
    const { ui, rewards, end } = this;
    countDown(ui.txtTime, end, { text: '奖励重置倒计时：' });
    const goals = rewards.map(({ id, needCnt, items, state }) => {
      return { key: id, text: getLang('累积激活次数达{1}次', [needCnt]), items, state };
    });
    const claim = (id: number) => MsgSender.CG_SUPER_FUND_FULI_GET(id);
    showGoals(ui.list, goals, { claim, answer: 'GC_SUPER_FUND_FULI_QUERY' });
  }

  protected override onClose() {
    this.rewards = [];
    this.end = -1;
  }
}

register({ QuanminFuli });
