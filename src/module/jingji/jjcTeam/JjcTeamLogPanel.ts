import { panel, register } from '../../../core/screen';
import { List } from '../../../engine/ui';
import type { JjcTeamLogInfo } from '../../../net/wire/records';
import type { JjcTeamLogItem } from './JjcTeamLogItem';

/** Whom the own team has fought of late, and who has fought it. */
export class JjcTeamLogPanel extends panel({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamLogPanel.scene',
  res: ['ui/com/jjc/log.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { list: List },
}) {
  private logs: readonly JjcTeamLogInfo[] = [];

  GC_JJCTEAM_LOG(logs: readonly JjcTeamLogInfo[]) {
    this.logs = logs;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: JjcTeamLogItem, _index, log: JjcTeamLogInfo) => row.setData(log);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    this.ui.list.array = this.logs;
  }
}

register({ JjcTeamLogPanel });
