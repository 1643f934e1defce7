import { Area, getLang, panel, register } from '../../core/screen';
import { toClockDate } from '../../core/text';
import { Label } from '../../engine/ui';
import type { JjcLadderLogsInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { LogList } from '../comp/feature/LogList';

const WITH_TIME = 5;

/** The player's fights on the ladder, and what they have made of his rank. */
export class ArenaRecordPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarRecordPanel.scene',
  res: ['ui/com/kingWar.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: Area, title: Label },
}) {
  private logs: readonly JjcLadderLogsInfo[] = [];
  private list!: LogList;

  GC_JJC_LADDER_LOGS(logs: readonly JjcLadderLogsInfo[]) {
    this.logs = logs;
  }

  protected override init() {
    this.list = new LogList(this.ui.list);
  }

  protected override draw() {
    this.ui.title.text = '战报';
    this.list.lines = this.logs.map(({ time, content, isWin, videoUuid, oldRank, newRank }) => ({
      time: toClockDate(time, WITH_TIME),
      title: changeOf(oldRank, newRank),
      html: content,
      hasWon: isWin === 1,
      replay: () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0),
    }));
  }
}

const nameOf = (rank: number) => (rank ? getLang('第{1}名', [rank]) : getLang('未上榜'));

const changeOf = (before: number, after: number) =>
  before === after ? nameOf(after) : `${nameOf(before)} → ${nameOf(after)}`;

register({ ArenaRecordPanel });
