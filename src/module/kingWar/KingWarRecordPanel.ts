import { panel, register, rows } from '../../core/screen';
import { Label } from '../../engine/ui';
import type { JjcLogsInfo } from '../../net/wire/records';
import { KingWarRecordItem } from './KingWarRecordItem';

/** The player's matches of the season. */
export class KingWarRecordPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarRecordPanel.scene',
  res: ['ui/com/kingWar.atlas', 'ui/cn/kingWar.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(KingWarRecordItem), title: Label },
}) {
  private logs: readonly JjcLogsInfo[] = [];

  GC_KINGBATTLE_LOGS(logs: readonly JjcLogsInfo[]) {
    this.logs = logs;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: KingWarRecordItem, _index, log: JjcLogsInfo) => row.setData(log);
  }

  protected override draw() {
    const { title, list } = this.ui;
    title.text = '战报';
    list.array = this.logs;
  }
}

register({ KingWarRecordPanel });
