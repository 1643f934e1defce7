import { panel, register } from '../../core/panel';
import { ContestHost } from '../comp/contest/ContestHost';
import type { HostTab } from '../comp/tabs/StateHost';
import { KingWarFightHelper } from './KingWarFightHelper';
import { MyMatchPage } from './MyMatchPage';
import { PeakBetPage } from './PeakBetPage';
import { PeakSchedulePage } from './PeakSchedulePage';

/** The stage of the peak tournament that goes on: the player's match, the bets, the brackets. */
export class KingWarFightDetailPanel extends panel(
  { scene: 'ui/panel/kingWarFight/KingWarFightDetailPanel.scene', res: ['ui/com/kingWarFight.atlas'] },
  ContestHost,
) {
  protected override readonly rules = 113;

  /** Tab 1 unless another one is given. */
  override open(tab = 1) {
    this.showTab(tab - 1);
    super.open();
    this.redraw();
  }

  protected override get rows(): HostTab[] {
    return [
      { page: () => MyMatchPage.getInstance() },
      { red: () => KingWarFightHelper.hasBetRed, page: () => PeakBetPage.getInstance() },
      { page: () => PeakSchedulePage.getInstance() },
    ];
  }
}

register({ KingWarFightDetailPanel });

declare module '../../core/panel' {
  interface Panels {
    KingWarFightDetailPanel: KingWarFightDetailPanel;
  }
}
