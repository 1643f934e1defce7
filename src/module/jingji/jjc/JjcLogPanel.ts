import { panel, register, rows } from '../../../core/screen';
import type { JjcLogsInfo } from '../../../net/wire/records';
import { LogDialog } from '../../comp/contest/LogDialog';
import { JjcLogItem } from './JjcLogItem';

/** Whom the player has fought of late, and who has fought him. */
export class JjcLogPanel extends panel(
  {
    scene: 'ui/panel/jingji/jjc/JjcLogPanel.scene',
    res: ['ui/com/jjc/log.atlas'],
    controls: { list: rows(JjcLogItem) },
  },
  LogDialog<JjcLogsInfo>,
) {
  GC_JJC_LOGS(logs: readonly JjcLogsInfo[]) {
    this.take(logs);
  }
}

register({ JjcLogPanel });
