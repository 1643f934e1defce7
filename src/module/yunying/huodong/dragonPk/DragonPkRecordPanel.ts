import { Area, panel, register } from '../../../../core/screen';
import { toClockDate } from '../../../../core/text';
import { Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { HerowarRecordInfo } from '../../../../net/wire/records';
import { CombatManager } from '../../../combat/CombatManager';
import { LogList } from '../../../comp/feature/LogList';

const WITH_DATE = 5;
const REPLAY = 1;

/** When the player has fought, to be seen again. */
export class DragonPkRecordPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarRecordPanel.scene',
  res: ['ui/com/kingWar.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: Area, title: Label },
}) {
  private logs: readonly HerowarRecordInfo[] = [];
  private list!: LogList;

  GC_HEROWAR_RECORD_QUERY(logs: readonly HerowarRecordInfo[]) {
    this.logs = logs;
  }

  show() {
    MsgSender.CG_HEROWAR_RECORD_QUERY();
  }

  protected override init() {
    this.list = new LogList(this.ui.list);
  }

  protected override draw() {
    this.ui.title.text = '龙蛇日志';
    this.list.lines = this.logs.map(({ ts, videoUuid }) => ({
      html: toClockDate(ts, WITH_DATE),
      replay: () => CombatManager.CG_HEROWAR_COMBAT_REPEAT(videoUuid, REPLAY),
    }));
  }
}

register({ DragonPkRecordPanel });
