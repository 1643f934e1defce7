import { getLang, panel, register } from '../../../core/screen';
import { esc } from '../../../core/text';
import type { SanjietopRecordInfo, SanjietopState } from '../../../net/wire/records';
import { DuelDialog } from '../../comp/contest/DuelDialog';
import { fightDuel } from './duels';

/** The player's fights for points. */
export class SanjieTopFightRecordDialog extends panel(
  { scene: 'ui/panel/jingji/sanjieTop/SanjieTopFightRecordDialog.scene' },
  DuelDialog,
) {
  GC_SANJIETOP_RECORD(fights: readonly SanjietopRecordInfo[], endState: SanjietopState | null) {
    const note = endState ? getLang('很遗憾，你已止步{1}', [esc(endState.stateName)]) : '';
    this.take(
      [...fights].reverse().map((fight) => fightDuel(fight, true)),
      note,
    );
  }
}

register({ SanjieTopFightRecordDialog });
