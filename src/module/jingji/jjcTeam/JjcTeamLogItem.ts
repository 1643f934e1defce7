import { toClockHMSBefore, txtNum } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { JjcTeamLogInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { DuelRow } from '../../comp/contest/DuelRow';

const FIGHT = 2;

/** A fight of two teams. */
export class JjcTeamLogItem extends DuelRow {
  setData(log: JjcTeamLogInfo) {
    const { time, isWin, videoUuid } = log;
    this.show({
      left: { name: log.leftName, note: txtNum(log.leftZhandouli), change: log.leftScoreChange },
      right: { name: log.rightName, note: txtNum(log.rightZhandouli), change: log.rightScoreChange },
      won: isWin ? 1 : 2,
      time: toClockHMSBefore(Math.max(1, time)),
      replay: () => CombatManager.CG_JJCTEAM_VIDEO(videoUuid),
      share: () => MsgSender.CG_JJCTEAM_PAOMA(FIGHT, videoUuid),
    });
  }
}
