import { MsgSender } from '../../../net/MsgSender';
import type { SanjietopRecordInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { winner } from '../../comp/contest/DuelDialog';
import type { Duel } from '../../comp/contest/DuelRow';

/** A fight of the contest. One that is over can be watched, and in the record those that go on, too. */
export function fightDuel({ roles: [left, right], isWin, state, vestID }: SanjietopRecordInfo, isRecord = false): Duel {
  const replay = () => CombatManager.watch(() => MsgSender.CG_SANJIETOP_COMBATVIDEO(vestID));
  const sides = { left: { role: left }, right: { role: right } };
  return {
    ...sides,
    title: state.stateName,
    won: winner(isWin),
    replay: (isWin || isRecord) && vestID ? replay : undefined,
  };
}
