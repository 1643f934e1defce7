import { panel, register, rows } from '../../../../core/screen';
import { font, greenColor, redColor } from '../../../../core/text';
import { MsgSender } from '../../../../net/MsgSender';
import type { ThousandDrawTask } from '../../../../net/wire/records';
import { claimableFirst } from '../../../comp/feature/claims';
import { showGoals } from '../../../comp/feature/goals';
import { RewardRow } from '../../../comp/feature/RewardRow';

/** What brings more of the thousand draws. */
export class ThousanRaffleTaskk extends panel({
  scene: 'ui/panel/fuli/thousandRaffle/ThousanRaffleTaskk.scene',
  mask: 0.6,
  dialog: true,
  controls: { list: rows(RewardRow) },
}) {
  private tasks: readonly ThousandDrawTask[] = [];

  GC_THOUSAND_DRAW_TASK_QUERY(tasks: readonly ThousandDrawTask[]) {
    this.tasks = tasks;
  }

  protected override draw() {
    const goals = [...this.tasks].sort(claimableFirst).map((task) => {
      const { index, desc, nowCnt, maxCnt, state, panelID, panelParam } = task;
      const progress = font(`(${nowCnt}/${maxCnt})`, nowCnt < maxCnt ? redColor : greenColor);
      return { key: index, text: desc + progress, items: [], state, panelID, panelParam };
    });
    showGoals(this.ui.list, goals, {
      claim: (index) => MsgSender.CG_THOUSAN_DRAW_TASK_GET(index),
      answer: 'GC_THOUSAND_DRAW_TASK_QUERY',
      from: this,
      isOrdered: true,
    });
  }
}

register({ ThousanRaffleTaskk });
