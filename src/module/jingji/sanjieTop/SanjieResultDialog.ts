import { panel, register } from '../../../core/screen';
import type { RoleBase, SanjietopState } from '../../../net/wire/records';
import { MatchResult } from '../../comp/contest/MatchResult';

/** How a fight of the contest has ended. */
export class SanjieResultDialog extends panel(
  { scene: 'ui/panel/jingji/sanjieTop/SanjieResultDialog.scene' },
  MatchResult,
) {
  /** Here 0 means that the right side has won. */
  GC_SANJIETOP_COMBAT_FINISH(state: SanjietopState, [left, right]: readonly RoleBase[], isWin: number) {
    const sides = { left: { role: left }, right: { role: right } };
    this.announce({ duel: { ...sides, title: state.stateName, won: isWin === 1 ? 1 : 2 } });
  }
}

register({ SanjieResultDialog });
