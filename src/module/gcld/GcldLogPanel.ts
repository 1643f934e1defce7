import { Area, panel, register, several } from '../../core/screen';
import { toClockDate } from '../../core/text';
import { tween } from '../../engine/tweens';
import { Button, CheckBox, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { GcldLogInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { LogList } from '../comp/feature/LogList';
import { TabHost } from '../comp/tabs/TabHost';
import { showDispatchSwitch } from './GcldCityCallPanel';
import { warLine } from './warLog';

const tabs = ['个人', '战场', '调遣'].map((label) => ({ label }));
const DISPATCHES = 2;
const [OUTSIDE, INSIDE] = [-516, -10];
const SLIDE_MS = 150;

/** What has happened in the war. */
export class GcldLogPanel extends panel({
  scene: 'ui/panel/gcld/GcldLogPanel.scene',
  res: ['ui/com/gcld.atlas'],
  name: 'GcldLogPanel',
  mask: 0.6,
  controls: { box: Node, tab: several(tabs.length, Tab), boxLog: Area, ckbSwitch: CheckBox, btnClose: Button },
}) {
  private tabs!: TabHost;
  private log!: LogList;
  private logs: readonly GcldLogInfo[] = [];

  GC_GCLD_LOG(_type: number, logs: readonly GcldLogInfo[]) {
    this.logs = [...logs].sort((one, other) => other.logTime - one.logTime);
  }

  override onBgTouch() {
    this.slide(OUTSIDE, () => this.close());
  }

  protected override init() {
    const onSelect = (_row: unknown, index: number) => {
      this.logs = [];
      this.redraw();
      MsgSender.CG_GCLD_LOG(index + 1);
    };
    this.tabs = new TabHost(this.ui.tab, { rows: tabs, look: 'strip', onSelect });
    this.log = new LogList(this.ui.boxLog);
    this.ui.btnClose.onClick = () => this.onBgTouch();
  }

  protected override onShow() {
    this.ui.box.x = OUTSIDE;
    this.slide(INSIDE);
    this.tabs.show(0);
  }

  protected override draw() {
    const { ckbSwitch } = this.ui;
    this.log.lines = this.logs.map((log) => ({
      time: toClockDate(log.logTime, 5).replaceAll('-0', '-'),
      html: warLine(log),
    }));
    ckbSwitch.visible = this.tabs.index === DISPATCHES;
    showDispatchSwitch(ckbSwitch);
  }

  /** Nothing in it takes presses on the way. */
  private slide(x: number, done?: () => void) {
    const { box } = this.ui;
    box.mouseEnabled = false;
    const arrive = () => {
      box.mouseEnabled = undefined;
      done?.();
    };
    tween(box, { x }, SLIDE_MS, { replace: true, done: arrive });
  }
}

register({ GcldLogPanel });
