import { all, getLang, panel, register } from '../../core/screen';
import { toClockDate } from '../../core/text';
import { Label } from '../../engine/ui';
import type { AdviseData, RoleBase } from '../../net/wire/records';
import { Advert } from '../comp/activity/Advert';
import { announce } from '../comp/contest/announce';
import { PlayerStand } from '../comp/contest/PlayerStand';
import { KingWarFightHelper } from './KingWarFightHelper';

const DATE = 3;

/** Who has won the peak tournament. */
export class KWFTopDialog extends panel(
  {
    scene: 'ui/panel/kingWarFight/KWFTopDialog.scene',
    res: ['ui/com/kingWarFight.atlas', 'ui/cn/kingWarFight.atlas'],
    mask: 0.5,
    queued: true,
    controls: { ...all(PlayerStand, 'stand1', 'stand2', 'stand3'), txtTime: Label },
  },
  Advert,
) {
  private best: readonly RoleBase[] = [];
  private time = '';

  GC_KINGWAR_GOD_ADVISE(best: readonly RoleBase[], startTS: number, endTS: number, advert: AdviseData | null) {
    announce(() => {
      this.best = best;
      this.time = `${toClockDate(startTS, DATE)}-${toClockDate(endTS, DATE)}`;
      this.advertise(advert ?? { adID: 0, panelID: 0 });
    }, this);
  }

  protected override draw() {
    const { stand1, stand2, stand3, txtTime } = this.ui;
    txtTime.text = getLang('比赛时间：') + this.time;
    for (const [index, stand] of [stand1, stand2, stand3].entries()) {
      const role = this.best[index];
      stand.show(role, {
        place: index + 1,
        lines: role && [role.zhandouli],
        scale: index ? 0.34 : 0.4,
        figure: { form: 'large' },
        queryType: KingWarFightHelper.QUERY,
      });
    }
  }
}

register({ KWFTopDialog });
