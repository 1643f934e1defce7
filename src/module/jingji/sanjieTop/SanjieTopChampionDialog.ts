import { all, getLang, panel, register } from '../../../core/screen';
import { toClockDate } from '../../../core/text';
import { Image, Label } from '../../../engine/ui';
import type { AdviseData, RoleBase } from '../../../net/wire/records';
import { Advert } from '../../comp/activity/Advert';
import { PlayerStand } from '../../comp/contest/PlayerStand';
import { CAMPS, campIcon, zoneOf } from './zones';

/** The best of each zone. */
export class SanjieTopChampionDialog extends panel(
  {
    scene: 'ui/panel/jingji/sanjieTop/SanjieTopChampionDialog.scene',
    mask: 0.7,
    controls: {
      ...all(PlayerStand, 'stand1', 'stand2', 'stand3'),
      ...all(Image, 'imgCamp1', 'imgCamp2', 'imgCamp3'),
      txtTime: Label,
    },
  },
  Advert,
) {
  private champions: readonly RoleBase[] = [];
  private camps: readonly number[] = [];
  private time = 0;

  GC_SANJIETOP_ADVISE(
    champions: readonly RoleBase[],
    camps: readonly number[],
    time: number,
    advert: AdviseData | null,
  ) {
    this.champions = champions;
    this.camps = camps;
    this.time = time;
    this.advertise(advert ?? { adID: 0, panelID: 0 });
  }

  protected override draw() {
    const { ui, champions, camps } = this;
    ui.txtTime.text = getLang('斗法时间：') + toClockDate(this.time, 5);
    const icons = [ui.imgCamp1, ui.imgCamp2, ui.imgCamp3];
    for (const [index, stand] of [ui.stand1, ui.stand2, ui.stand3].entries()) {
      const camp = CAMPS[index];
      const role = champions[camps.indexOf(camp)];
      icons[index].skin = campIcon(camp);
      stand.show(role, {
        place: index + 1,
        lines: role && [getLang('战力：') + role.zhandouli],
        scale: 0.5,
        figure: { title: zoneOf(camp).effect },
      });
    }
  }
}

register({ SanjieTopChampionDialog });
