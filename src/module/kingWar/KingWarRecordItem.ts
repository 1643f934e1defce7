import { toClockHMSBefore } from '../../core/text';
import { MsgSender } from '../../net/MsgSender';
import type { JjcLogsInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { type Duel, DuelRow } from '../comp/contest/DuelRow';
import { QUERY } from './kingWarRules';

const WON = 1;

export function duelOf(log: JjcLogsInfo): Duel {
  const { videoUuid, time, atkRoleBase, defRoleBase, isWin, scoreChangeLeft, scoreChangeRight } = log;
  return {
    left: { role: atkRoleBase, change: scoreChangeLeft || '不变', isSigned: true },
    right: { role: defRoleBase, change: scoreChangeRight || '不变', isSigned: true },
    won: isWin === WON ? 1 : 2,
    queryType: QUERY,
    time: toClockHMSBefore(Math.max(1, time)),
    replay: () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0),
    share: () => MsgSender.CG_COMBAT_VIDEO_SHARE(videoUuid),
  };
}

/** A match of the season, and what it has changed. */
export class KingWarRecordItem extends DuelRow {
  setData(log: JjcLogsInfo) {
    this.show(duelOf(log));
  }
}
