import { panel, register } from '../../core/screen';
import { endOfPhase } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import type { RoleBase } from '../../net/wire/records';
import { PhaseBar } from '../comp/contest/PhaseBar';
import { CheerBox, cheers } from './CheerBox';
import { KingWarFightHelper } from './KingWarFightHelper';
import { GROUPS, KingWarFightSchedule, LAST_EIGHT } from './KingWarFightSchedule';

/** The brackets of the tournament that goes on. */
export class PeakSchedulePage extends panel(
  {
    scene: 'client/kingWarFight/PeakSchedulePage.scene',
    controls: { phase: PhaseBar, schedule: KingWarFightSchedule, boxCheer: CheerBox },
  },
  SubPanel,
) {
  private round = 0;
  private end = -1;

  GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(
    _checkType: number,
    group: number,
    players: readonly RoleBase[],
    myGroup: number,
    vestIDs: readonly number[],
    state: number,
    leftTime: number,
    round: number,
  ) {
    KingWarFightHelper.state = state;
    this.round = round;
    this.end = endOfPhase(leftTime);
    if (this.isReady) this.ui.schedule.GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(group, players, myGroup, vestIDs);
  }

  protected override onShow() {
    cheers.list = [];
    const isLate = KingWarFightHelper.state >= KingWarFightHelper.STATE_PAIWEI8;
    this.ui.schedule.onTabSaicheng(isLate ? LAST_EIGHT : GROUPS);
  }

  protected override draw() {
    const { phase, schedule, boxCheer } = this.ui;
    boxCheer.show();
    const format = KingWarFightHelper.toClockHMS;
    const title = KingWarFightSchedule.getTitleName(KingWarFightHelper.state, this.round);
    phase.show(title, this.end, { format, onEnd: () => schedule.onTimeout() });
  }
}

register({ PeakSchedulePage });
