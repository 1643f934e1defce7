import { panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';
import { PanelLinks } from '../../comp/PanelLinks';
import { type HostTab, StateHost } from '../../comp/tabs/StateHost';
import { ShenbingData } from './ShenbingData';
import { grades } from './shenbingRules';

const LIST = 0;
const SKILLS = 1;
const DRAW = 2;

const askForWeapons = PanelLinks.toPanel(PanelId.PANEL_ID_1121);
const askToDraw = PanelLinks.toPanel(PanelId.PANEL_ID_1119);
const askForSkills = () => MsgSender.CG_SHENBING_SKILL_LIST_QUERY(grades[0]);

/** The player's legendary weapons, what their groups can do, and the forge that yields new ones. */
export class ShenbingMainPanel extends panel(
  {
    scene: 'ui/panel/assistan/shenbing/ShenbingMainPanel.scene',
    name: 'shenbingMain',
  },
  StateHost,
) {
  protected override readonly version = () => ShenbingData.version;

  GC_SHENBING_LIST() {
    this.showTab(LIST);
  }

  GC_SHENBING_SKILL_LIST_QUERY() {
    this.showTab(SKILLS);
  }

  GC_TIANGONG_DRAW_QUERY() {
    this.showTab(DRAW);
  }

  protected override get rows(): HostTab[] {
    const red = (page: 'list' | 'skills') => () => grades.some((_, grade) => ShenbingData.isRed(page, grade));
    const forge = () => ShenbingData.reds.draw > 0;
    return [
      { ask: askForWeapons, page: () => panels.ShenbingListPanel, red: red('list'), asksOnce: true },
      { ask: askForSkills, page: () => panels.ShenbingSkillPanel, red: red('skills') },
      { ask: askToDraw, page: () => panels.TianGongDrawPanel, red: forge },
    ];
  }
}

register({ ShenbingMainPanel });
