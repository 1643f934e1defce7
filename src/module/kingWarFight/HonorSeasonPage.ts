import { panel, register } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import type { RoleBase } from '../../net/wire/records';
import { GROUPS, KingWarFightSchedule } from './KingWarFightSchedule';

const LAST_SEASON = 1;

/** The brackets of the last tournament. */
export class HonorSeasonPage extends panel(
  { scene: 'client/kingWarFight/HonorSeasonPage.scene', controls: { schedule: KingWarFightSchedule } },
  SubPanel,
) {
  GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(
    _checkType: number,
    group: number,
    players: readonly RoleBase[],
    myGroup: number,
    vestIDs: readonly number[],
  ) {
    if (this.isReady) this.ui.schedule.GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(group, players, myGroup, vestIDs);
  }

  protected override init() {
    this.ui.schedule.checkType = LAST_SEASON;
  }

  protected override onShow() {
    this.ui.schedule.onTabSaicheng(GROUPS);
  }
}

register({ HonorSeasonPage });
