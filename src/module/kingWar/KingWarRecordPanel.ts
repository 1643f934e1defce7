import { panel, register } from '../../core/panel';
import { toClockHMSBefore } from '../../core/text';
import { List } from '../../engine/controls/List';
import { Node } from '../../engine/node';
import { Label } from '../../engine/text/Label';
import { MsgSender } from '../../net/MsgSender';
import type { JjcLogsInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import type { Duel, DuelRow } from '../comp/contest/DuelRow';

const WON = 1;

export function duelOf(log: JjcLogsInfo): Duel {
  const { videoUuid, time, atkRoleBase, defRoleBase, isWin, scoreChangeLeft, scoreChangeRight } = log;
  return {
    left: { role: atkRoleBase, change: scoreChangeLeft || '不变', isSigned: true },
    right: { role: defRoleBase, change: scoreChangeRight || '不变', isSigned: true },
    won: isWin === WON ? 1 : 2,
    time: toClockHMSBefore(time),
    replay: () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0),
    share: () => MsgSender.CG_COMBAT_VIDEO_SHARE(videoUuid),
  };
}

/** The player's matches of the season. */
export class KingWarRecordPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarRecordPanel.scene',
  res: ['ui/com/kingWar.atlas', 'ui/cn/kingWar.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: List, title: Label, imgNo: Node },
}) {
  private logs: readonly JjcLogsInfo[] = [];

  GC_KINGBATTLE_LOGS(logs: readonly JjcLogsInfo[]) {
    this.logs = logs;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: DuelRow, _index, log: JjcLogsInfo) => row.show(duelOf(log));
  }

  protected override draw() {
    const { title, list, imgNo } = this.ui;
    title.text = '战报';
    list.array = this.logs;
    imgNo.visible = !this.logs.length;
  }
}

register({ KingWarRecordPanel });

declare module '../../core/panel' {
  interface Panels {
    KingWarRecordPanel: KingWarRecordPanel;
  }
}
