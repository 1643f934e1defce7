import { panel, register } from '../../../core/screen';
import { List } from '../../../engine/ui';
import type { JjcLogsInfo } from '../../../net/wire/records';
import type { JjcLogItem } from './JjcLogItem';

/** Whom the player has fought of late, and who has fought him. */
export class JjcLogPanel extends panel({
  scene: 'ui/panel/jingji/jjc/JjcLogPanel.scene',
  res: ['ui/com/jjc/log.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: List },
}) {
  private logs: readonly JjcLogsInfo[] = [];

  GC_JJC_LOGS(logs: readonly JjcLogsInfo[]) {
    this.logs = logs;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: JjcLogItem, _index, log: JjcLogsInfo) => row.setData(log);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    this.ui.list.array = this.logs;
  }
}

register({ JjcLogPanel });
