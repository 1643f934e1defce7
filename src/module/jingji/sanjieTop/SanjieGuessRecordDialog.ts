import { panel, register } from '../../../core/screen';
import type { SanjietopJingcaiRecordInfo } from '../../../net/wire/records';
import { betDuel, DuelDialog } from '../../comp/contest/DuelDialog';

/** The player's bets. */
export class SanjieGuessRecordDialog extends panel(
  { scene: 'ui/panel/jingji/sanjieTop/SanjieGuessRecordDialog.scene' },
  DuelDialog,
) {
  GC_SANJIETOP_JINGCAI_RECORD(bets: readonly SanjietopJingcaiRecordInfo[]) {
    const duelOf = ({ roles, state, win, jingCai }: SanjietopJingcaiRecordInfo) =>
      betDuel({ title: state.stateName, roles, won: win, backed: jingCai });
    this.take([...bets].reverse().map(duelOf));
  }
}

register({ SanjieGuessRecordDialog });
