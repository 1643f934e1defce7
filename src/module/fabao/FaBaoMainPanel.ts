import { panel, panels, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { RoleSystemId } from '../../core/tables/RoleSystemId';
import { RoleData } from '../../data/RoleData';
import { MsgSender } from '../../net/MsgSender';
import { PanelLinks } from '../comp/PanelLinks';
import { type HostTab, StateHost } from '../comp/tabs/StateHost';

const { ROLE_SYS_ID_10080, ROLE_SYS_ID_10081, ROLE_SYS_ID_10082, ROLE_SYS_ID_10096 } = RoleSystemId;
const SYSTEMS = [ROLE_SYS_ID_10081, ROLE_SYS_ID_10082, ROLE_SYS_ID_10096];

const LOFT = 0;
const REFINING = 1;
const VAULT = 2;

const VAULT_X = 413;
/** Where the refining would be, if that isn't open yet. */
const VAULT_X_ALONE = 261;

/** The player's treasures: all that he has, what refining them gives, and the vault with new ones. */
export class FaBaoMainPanel extends panel(
  {
    scene: 'ui/panel/fabao/FaBaoMainPanel.scene',
    res: ['ui/com/fabao.atlas'],
    name: 'fabaoMain',
    loading: true,
  },
  StateHost,
) {
  GC_FABAO_MAIN() {
    this.showTab(LOFT);
  }
  GC_FABAO_LIANXIN_QUERY() {
    this.showTab(REFINING);
  }
  GC_TIANZUNDRAW_QUERY() {
    this.showTab(VAULT);
  }

  protected override get rows(): HostTab[] {
    const tab = (systemID: number, panelID: number) => ({
      ask: PanelLinks.toPanel(panelID),
      red: () => RoleData.checkRed(systemID),
    });
    return [
      { label: '法宝阁', ...tab(ROLE_SYS_ID_10081, PanelId.PANEL_ID_1105), page: () => panels.FaBaoLoftPanel },
      {
        label: '天宝炼星',
        ...tab(ROLE_SYS_ID_10096, PanelId.PANEL_ID_1122),
        isShown: () => RoleData.isOpen(ROLE_SYS_ID_10096),
        page: () => panels.FaBaoJiePanel,
      },
      {
        label: '天尊宝库',
        ...tab(ROLE_SYS_ID_10082, PanelId.PANEL_ID_1106),
        isShown: () => RoleData.isOpen(ROLE_SYS_ID_10082),
        page: () => panels.TianZunPanel,
      },
    ];
  }

  protected override init() {
    super.init();
    const states = () => SYSTEMS.map((system) => RoleData.getRedIcon(system)).join();
    this.redrawOn(states);
  }

  protected override onShow() {
    MsgSender.CG_ROLESYSTEM_SUBLIST(ROLE_SYS_ID_10080);
    super.onShow();
  }

  protected override draw() {
    super.draw();
    const [, refining, vault] = this.ui.tab.tabs;
    vault.x = refining.visible ? VAULT_X : VAULT_X_ALONE;
  }
}

register({ FaBaoMainPanel });
