import { Area, panel, register } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import type { KingwarZhuweiRecordInfo, LogEntry } from '../../../net/wire/records';
import { byDay, LogList } from '../../comp/feature/LogList';

const DESC_HEIGHT = 20;

/** What has happened, day by day: wishes of the clan, beasts that were slain, cheers. */
export class ClanWishLogDialog extends panel({
  scene: 'ui/panel/clan/clanWish/ClanWishLogDialog.scene',
  res: ['ui/com/clanWish.atlas'],
  name: 'clanWishLogDialog',
  mask: 0.6,
  dialog: true,
  controls: { txtTitle: Label, txtDesc: Label, boxLog: Area },
}) {
  private logs: readonly LogEntry[] = [];
  private title = '';
  private desc = '';
  private list!: LogList;
  private height0 = 0;

  GC_UNION_WISH_LOG(logs: readonly LogEntry[], title = '', desc = '') {
    this.logs = logs;
    this.title = title;
    this.desc = desc;
  }

  GC_DEVIL_LOG(logs: readonly LogEntry[]) {
    this.GC_UNION_WISH_LOG(logs, '击杀记录');
  }

  GC_KINGWAR_ZHUWEI_RECORD(lines: readonly KingwarZhuweiRecordInfo[]) {
    const logs = lines.map(({ desc, time }) => ({ logMsg: desc, time }));
    this.GC_UNION_WISH_LOG(logs, '助威记录');
  }

  protected override init() {
    this.height0 = this.ui.boxLog.height;
    this.list = new LogList(this.ui.boxLog);
  }

  protected override draw() {
    const { txtTitle, txtDesc, boxLog } = this.ui;
    txtTitle.text = this.title || '祈愿记录';
    txtDesc.text = this.desc;
    boxLog.height = this.height0 - (this.desc ? DESC_HEIGHT : 0);
    this.list.lines = byDay(this.logs);
  }
}

register({ ClanWishLogDialog });
