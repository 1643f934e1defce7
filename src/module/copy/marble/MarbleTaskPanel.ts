import { panel, register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ProgressTask } from '../../../net/wire/records';
import { ACHIEVEMENTS, ScoreTaskPanel, TASKS } from '../score/ScoreTaskPanel';

export class MarbleTaskPanel extends panel({ scene: 'ui/panel/copy/marble/MarbleTaskPanel.scene' }, ScoreTaskPanel) {
  protected override readonly answers = ['GC_MARBLE_TASK_QUERY', 'GC_MARBLE_CHENGJIU_QUERY'] as const;
  protected override readonly ask = MsgSender.CG_MARBLE_TASK_QUERY;
  protected override readonly claim = MsgSender.CG_MARBLE_TASK_GET;

  GC_MARBLE_REDFLAG(redFlag: number) {
    this.takeReds(redFlag);
  }

  GC_MARBLE_TASK_QUERY(tasks: readonly ProgressTask[]) {
    return this.take(TASKS, tasks);
  }

  GC_MARBLE_CHENGJIU_QUERY(tasks: readonly ProgressTask[]) {
    return this.take(ACHIEVEMENTS, tasks);
  }
}

register({ MarbleTaskPanel });
