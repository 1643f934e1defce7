import { Area, panel, register, several } from '../../core/screen';
import { toClockDate } from '../../core/text';
import { MsgSender } from '../../net/MsgSender';
import type { MineLogsInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { Tab } from '../comp/base/Tab';
import { LogList } from '../comp/feature/LogList';
import { TabHost } from '../comp/tabs/TabHost';
import { SceneHomeReturn } from './SceneHomeReturn';

const tabs = ['炼丹记录', '夺取记录'].map((label, index) => ({ label, ask: () => MsgSender.CG_MINE_LOGS(index + 1) }));

/** The fights for furnaces, to be watched again. */
export class MineRecordPanel extends panel({
  scene: 'ui/panel/mine/MineRecordPanel.scene',
  res: ['ui/com/mine.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { tab: several(tabs.length, Tab), boxLog: Area },
}) {
  private tabs!: TabHost;
  private log!: LogList;
  private type = 1;
  private logs: readonly MineLogsInfo[] = [];

  GC_MINE_LOGS(type: number, logs: readonly MineLogsInfo[]) {
    this.type = type;
    this.logs = logs;
  }

  protected override init() {
    SceneHomeReturn.register(this);
    this.tabs = new TabHost(this.ui.tab, { rows: tabs, look: 'strip' });
    this.log = new LogList(this.ui.boxLog);
  }

  protected override draw() {
    this.tabs.show(this.type - 1);
    this.log.lines = this.logs.map(({ content, isWin, time, videoUuid }) => ({
      time: toClockDate(time, 5),
      html: content,
      hasWon: isWin === 1,
      replay: () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0),
    }));
  }
}

register({ MineRecordPanel });
