import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { all, getLang, panel, register } from '../../../core/screen';
import { toClockDate } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { RoleBase } from '../../../net/wire/records';
import { PlayerStand } from '../../comp/contest/PlayerStand';
import { campIcon, zoneOf } from './zones';

/** The title of a zone without a champion, above the clouds of his place. */
const LOW = { y: 250, scale: 0.6 };

/** Whose places these are as long as nobody holds them, by camp. */
const PLACES = [1, 4, 5];

/** The champions of the zones, until the next contest. */
export class SanjieTopTab1_1 extends panel(
  {
    scene: 'ui/panel/jingji/sanjieTop/SanjieTopTab1_1.scene',
    controls: {
      ...all(PlayerStand, 'stand1', 'stand2', 'stand3'),
      ...all(Image, 'imgCamp1', 'imgCamp2', 'imgCamp3'),
      txtTime: Label,
      btnReward: Button,
    },
  },
  SubPanel,
) {
  /** Unset until the server has told: nobody takes the hall for empty. */
  private champions: readonly RoleBase[] | undefined;
  private camps: readonly number[] = [];
  private time = 0;

  GC_SANJIETOP_KING_QUERY(champions: readonly RoleBase[], camps: readonly number[], time: number) {
    this.champions = champions;
    this.camps = camps;
    this.time = time;
  }

  protected override init() {
    this.ui.btnReward.onClick = () => MsgSender.CG_SANJIETOP_RANK_REWARD();
  }

  protected override onShow() {
    MsgSender.CG_SANJIETOP_TAB1_QUERY();
  }

  protected override draw() {
    const { ui, champions, camps, time } = this;
    ui.txtTime.text = time ? toClockDate(time, 7) : '';
    const places = [...camps, ...PLACES.filter((camp) => !camps.includes(camp))];
    const icons = [ui.imgCamp1, ui.imgCamp2, ui.imgCamp3];
    for (const [index, stand] of [ui.stand1, ui.stand2, ui.stand3].entries()) {
      const role = champions?.[index];
      const camp = places[index];
      stand.visible = champions !== undefined;
      icons[index].skin = role ? campIcon(camp) : '';
      attach(stand, 'title', !role && { effect: zoneOf(camp).effect, ...LOW });
      stand.show(role, {
        place: 1,
        lines: role && [getLang('战力:') + role.zhandouli],
        figure: { first: ActionName.JUMP, title: zoneOf(camp).effect },
      });
    }
  }
}

register({ SanjieTopTab1_1 });
