import { panel, register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ProgressTask } from '../../../net/wire/records';
import { ACHIEVEMENTS, ScoreTaskPanel, TASKS } from '../score/ScoreTaskPanel';

export class FanpaiTaskPanel extends panel({ scene: 'ui/panel/copy/fanpai/FanpaiTaskPanel.scene' }, ScoreTaskPanel) {
  protected override readonly answers = ['GC_FANPAI_TASK_QUERY', 'GC_FANPAI_CHENGJIU_QUERY'] as const;
  protected override readonly ask = MsgSender.CG_FANPAI_TASK_QUERY;
  protected override readonly claim = MsgSender.CG_FANPAI_TASK_GET;

  GC_FANPAI_REDFLAG(redFlag: number) {
    this.takeReds(redFlag);
  }

  GC_FANPAI_TASK_QUERY(tasks: readonly ProgressTask[]) {
    return this.take(TASKS, tasks);
  }

  GC_FANPAI_CHENGJIU_QUERY(tasks: readonly ProgressTask[]) {
    return this.take(ACHIEVEMENTS, tasks);
  }
}

register({ FanpaiTaskPanel });
