import { panel, register, rows } from '../../../core/screen';
import type { JjcTeamLogInfo } from '../../../net/wire/records';
import { LogDialog } from '../../comp/contest/LogDialog';
import { JjcTeamLogItem } from './JjcTeamLogItem';

/** Whom the own team has fought of late, and who has fought it. */
export class JjcTeamLogPanel extends panel(
  {
    scene: 'ui/panel/jingji/jjcTeam/JjcTeamLogPanel.scene',
    res: ['ui/com/jjc/log.atlas'],
    mask: 0.5,
    controls: { list: rows(JjcTeamLogItem) },
  },
  LogDialog<JjcTeamLogInfo>,
) {
  GC_JJCTEAM_LOG(logs: readonly JjcTeamLogInfo[]) {
    this.take(logs);
  }
}

register({ JjcTeamLogPanel });
