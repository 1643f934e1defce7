import { toClockHMSBefore } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { JjcLogsInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { DuelRow } from '../../comp/contest/DuelRow';
import { QUERY_TYPE } from './opponentRow';

/** A fight for points: the attacker stands on the left. */
export class JjcLogItem extends DuelRow {
  setData({ videoUuid, time, atkRoleBase, defRoleBase, isWin, scoreChangeLeft, scoreChangeRight }: JjcLogsInfo) {
    this.show({
      left: { role: atkRoleBase, change: scoreChangeLeft },
      right: { role: defRoleBase, change: scoreChangeRight },
      won: isWin ? 1 : 2,
      queryType: QUERY_TYPE,
      // What has happened this very second is a second old.
      time: toClockHMSBefore(Math.max(1, time)),
      replay: () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0),
      share: () => MsgSender.CG_COMBAT_VIDEO_SHARE(videoUuid),
    });
  }
}
