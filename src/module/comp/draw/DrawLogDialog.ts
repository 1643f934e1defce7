import { Area, panel, several } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { Label } from '../../../engine/ui';
import type { LogEntry } from '../../../net/wire/records';
import { Tab } from '../base/Tab';
import { byDay, LogList } from '../feature/LogList';
import { TabHost } from '../tabs/TabHost';

/** What was drawn: by the player himself, and by all. */
export abstract class DrawLogDialog extends panel(
  {
    scene: 'client/comp/draw/DrawLogDialog.scene',
    res: ['ui/com/clanWish.atlas'],
    mask: 0.6,
    dialog: true,
    loading: true,
    controls: { txtTitle: Label, tab: several(2, Tab), boxLog: Area },
  },
  BasePanel,
) {
  protected readonly linesOf: (logs: readonly LogEntry[]) => ReturnType<typeof byDay> = byDay;
  private tabs!: TabHost;
  private log!: LogList;
  private title = '';
  private logs: readonly (readonly LogEntry[])[] = [];

  protected showLogs(own: readonly LogEntry[], all: readonly LogEntry[], title: string) {
    this.logs = [own, all];
    this.title = title;
    this.open();
  }

  protected override init() {
    const rows = [{ label: '我的记录' }, { label: '全服记录' }];
    this.log = new LogList(this.ui.boxLog);
    const onSelect = () => {
      this.log.scrollValue = 0;
      this.redraw();
    };
    this.tabs = new TabHost(this.ui.tab, { rows, look: 'strip', onSelect });
  }

  protected override onShow() {
    this.tabs.show();
  }

  protected override draw() {
    this.ui.txtTitle.text = this.title;
    this.log.lines = this.linesOf(this.logs[this.tabs.index] ?? []);
  }
}
