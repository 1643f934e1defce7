import { greenColor, redColor } from '../../core/text';
import { MsgSender } from '../../net/MsgSender';
import type { JjcgodMymatchInfo, RoleBase } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { winner } from '../comp/contest/DuelDialog';
import { type Duel, DuelRow } from '../comp/contest/DuelRow';
import { JjcGodState } from './JjcGodState';

/** How a match stands that hasn't been decided, each in its colour. */
const stages: Record<number, Pick<Duel, 'time' | 'timeColor'>> = {
  1: { time: '准备中' },
  2: { time: '竞猜中', timeColor: greenColor },
  3: { time: '战斗中', timeColor: redColor },
};

/** A match of the player in the god arena. */
export class JjcGodMyGameItem extends DuelRow {
  setData({ title, defRoleBase, result, matchState, videoUuid }: JjcgodMymatchInfo, me: RoleBase | undefined) {
    const duel = { left: { role: me }, right: { role: defRoleBase }, title, queryType: JjcGodState.QUERY };
    if (!result) return this.show({ ...duel, ...stages[matchState] });
    this.show({
      ...duel,
      won: winner(result),
      replay: () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0),
      share: () => MsgSender.CG_COMBAT_VIDEO_SHARE(videoUuid),
    });
  }
}
