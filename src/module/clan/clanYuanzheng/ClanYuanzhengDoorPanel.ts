import { Area, all, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { RoleSystemId } from '../../../core/tables/RoleSystemId';
import { Button, Node } from '../../../engine/ui';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';

/** The gate to the contests of clans. */
export class ClanYuanzhengDoorPanel extends panel({
  scene: 'ui/panel/clan/clanYuanzheng/ClanYuanzhengDoorPanel.scene',
  res: ['ui/com/clanYuanzheng.atlas'],
  name: 'clanYuanzhengDoorPanel',
  full: true,
  loading: true,
  controls: { ...all(Area, 'door1', 'door2', 'door3'), ...all(Node, 'red1', 'red2'), btnBack: Button },
}) {
  protected override init() {
    const { ui } = this;
    RedDots.bind(ui.red1, RoleSystemId.ROLE_SYS_ID_10022);
    RedDots.bind(ui.red2, RoleSystemId.ROLE_SYS_ID_10023);
    PanelLinks.bind(ui, {
      door1: PanelLinks.toPanel(PanelId.PANEL_ID_1015),
      door2: PanelLinks.toPanel(PanelId.PANEL_ID_2232),
      door3: PanelLinks.toPanel(PanelId.PANEL_ID_2232),
      btnBack: () => this.close(),
    });
  }
}

register({ ClanYuanzhengDoorPanel });
