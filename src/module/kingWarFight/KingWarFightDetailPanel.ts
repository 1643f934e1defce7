import { panel, register } from '../../core/screen';
import type { KingwarZhuweiInfo } from '../../net/wire/records';
import { ContestHost } from '../comp/contest/ContestHost';
import type { HostTab } from '../comp/tabs/StateHost';
import { cheers } from './CheerBox';
import { KingWarFightHelper } from './KingWarFightHelper';
import { MyMatchPage } from './MyMatchPage';
import { PeakBetPage } from './PeakBetPage';
import { PeakSchedulePage } from './PeakSchedulePage';

/** The stage of the peak tournament that goes on: the player's match, the bets, the brackets. */
export class KingWarFightDetailPanel extends panel(
  {
    scene: 'ui/panel/kingWarFight/KingWarFightDetailPanel.scene',
    res: ['ui/com/kingWarFight.atlas'],
  },
  ContestHost,
) {
  protected override readonly rules = 113;
  protected override readonly tabLook = 'peak';
  /** The bets have called while the player was here. */
  private hasBetRed = false;
  /** Whom the server cheers for comes in parts. */
  private coming: KingwarZhuweiInfo[] = [];

  /** Tab 1 unless another one is given. */
  override open(tab = 1) {
    this.showTab(tab - 1);
    super.open();
    this.redraw();
  }

  GC_KINGWAR_GOD_RED() {
    this.hasBetRed = KingWarFightHelper.hasBetRed;
  }

  GC_KINGWAR_ZHUWEI_QUERY(
    part: readonly KingwarZhuweiInfo[],
    isFirst: number,
    isLast: number,
    most: number,
    cheeredUuid: string,
  ) {
    cheers.most = most;
    cheers.uuid = cheeredUuid;
    this.coming = isFirst ? [...part] : [...this.coming, ...part];
    if (isLast) cheers.list = this.coming;
    if (!isLast) return 'not yet';
  }

  protected override onShow() {
    this.hasBetRed = false;
    super.onShow();
  }

  protected override get rows(): HostTab[] {
    return [
      { page: () => MyMatchPage.getInstance() },
      { red: () => this.hasBetRed, page: () => PeakBetPage.getInstance() },
      { page: () => PeakSchedulePage.getInstance() },
    ];
  }
}

register({ KingWarFightDetailPanel });
