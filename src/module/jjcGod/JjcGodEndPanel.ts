import { all, getLang, panel, panels, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { toClockDate } from '../../core/text';
import { Button, Label } from '../../engine/ui';
import type { RoleBase } from '../../net/wire/records';
import { Advert } from '../comp/activity/Advert';
import { announce } from '../comp/contest/announce';
import { PlayerStand } from '../comp/contest/PlayerStand';
import { JjcGodState } from './JjcGodState';

/** Who has won the god arena. */
export class JjcGodEndPanel extends panel(
  {
    scene: 'ui/panel/jjcGod/JjcGodEndPanel.scene',
    queued: true,
    controls: { ...all(PlayerStand, 'stand1', 'stand2', 'stand3'), txtTime: Label, btnGo: Button },
  },
  Advert,
) {
  private players: readonly RoleBase[] = [];
  private time = 0;

  /** One that is an advert waits for the main screen. */
  GC_JJCGOD_SUMMURY(top: readonly RoleBase[], time: number, adID: number) {
    const show = () => {
      this.players = top;
      this.time = time;
      this.advertise({ adID, panelID: PanelId.PANEL_ID_2233 }, { reportsGo: true });
    };
    if (adID > 0) panels.TiangongPanel.popPanel = ['closure', show];
    else announce(show, this);
  }

  protected override init() {
    this.ui.btnGo.onClick = () => this.follow();
  }

  protected override draw() {
    const { stand1, stand2, stand3, txtTime } = this.ui;
    txtTime.text = getLang('斗法时间：') + toClockDate(this.time, 5);
    [stand1, stand2, stand3].forEach((stand, index) => {
      const role = this.players[index];
      stand.show(role, {
        place: index + 1,
        lines: role && [role.zhandouli],
        scale: index ? 0.3 : 0.4,
        figure: { form: 'large' },
        queryType: JjcGodState.QUERY,
      });
    });
  }
}

register({ JjcGodEndPanel });
