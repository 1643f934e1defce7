import { panel, register } from '../../core/screen';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import { ContestHost } from '../comp/contest/ContestHost';
import type { HostTab } from '../comp/tabs/StateHost';
import { HonorSeasonPage } from './HonorSeasonPage';
import { HonorServerPage } from './HonorServerPage';
import { HonorZonePage } from './HonorZonePage';

// What is asked for
const SERVER = 1;
const ZONE = 2;

/** The hall of fame of the peak tournament. */
export class KingWarFightHonorPanel extends panel(
  {
    scene: 'ui/panel/kingWarFight/KingWarFightHonorPanel.scene',
    res: ['ui/com/kingWarFight.atlas'],
  },
  ContestHost,
) {
  protected override readonly rules = 113;
  protected override readonly tabLook = 'peak';
  private hasLastSeason = false;

  GC_KINGWAR_MINGREN_LOGIC(...answer: Messages['GC_KINGWAR_MINGREN_LOGIC']) {
    const [best, pool, lines, gifts, fireRank, fireRed, isShowOld] = answer;
    HonorServerPage.getInstance().GC_KINGWAR_MINGREN_LOGIC(best, pool, lines, gifts, fireRank, fireRed);
    this.hasLastSeason = isShowOld === 1;
    this.showTab(0);
  }

  GC_KINGWAR_MINGREN_MIDDLE(...answer: Messages['GC_KINGWAR_MINGREN_MIDDLE']) {
    HonorZonePage.getInstance().GC_KINGWAR_MINGREN_MIDDLE(...answer);
    this.showTab(1);
  }

  protected override get rows(): HostTab[] {
    return [
      {
        ask: () => MsgSender.CG_KINGWAR_MINGREN_QUERY(SERVER),
        red: () => HonorServerPage.getInstance().hasRed,
        page: () => HonorServerPage.getInstance(),
      },
      { ask: () => MsgSender.CG_KINGWAR_MINGREN_QUERY(ZONE), page: () => HonorZonePage.getInstance() },
      { isShown: () => this.hasLastSeason, page: () => HonorSeasonPage.getInstance() },
    ];
  }
}

register({ KingWarFightHonorPanel });
