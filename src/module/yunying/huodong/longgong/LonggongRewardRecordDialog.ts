import { Area, panel, register, several } from '../../../../core/screen';
import { toClockDate } from '../../../../core/text';
import { MsgSender } from '../../../../net/MsgSender';
import type { AbsEggRecordInfo } from '../../../../net/wire/records';
import { Tab } from '../../../comp/base/Tab';
import { LogList } from '../../../comp/feature/LogList';
import { TabHost } from '../../../comp/tabs/TabHost';

/** A record is a moment and what happened then. */
export function readRecord({ record }: AbsEggRecordInfo) {
  const [seconds, html = ''] = record.split('|');
  return { time: toClockDate(Number(seconds) || 0, 5), html };
}

/** What the shells have brought. Each tab asks for its records. */
export class LonggongRewardRecordDialog extends panel({
  scene: 'ui/panel/yunying/huodong/longgong/LonggongRewardRecordDialog.scene',
  res: ['ui/com/clanWish.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { tab: several(2, Tab), boxLog: Area },
}) {
  private absID = 0;
  private type = 1;
  private records: readonly AbsEggRecordInfo[] = [];
  private tabs!: TabHost;
  private log!: LogList;

  GC_ABS_EGG_RECORD(absID: number, type: number, records: readonly AbsEggRecordInfo[]) {
    this.absID = absID;
    this.type = type;
    this.records = records;
  }

  protected override init() {
    const rows = ['我的记录', '全服记录'].map((label, index) => ({
      label,
      ask: () => MsgSender.CG_ABS_EGG_RECORD(this.absID, index + 1),
    }));
    this.log = new LogList(this.ui.boxLog);
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip' });
  }

  protected override onShow() {
    this.log.scrollValue = 0;
  }

  protected override draw() {
    const { tabs, type, records } = this;
    if (tabs.index !== type - 1) tabs.show(type - 1);
    this.log.lines = records.map(readRecord);
  }
}

register({ LonggongRewardRecordDialog });
