import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { FloatTip } from '../../../core/ui/FloatTip';
import { answering } from '../../../net/answers';
import { routes } from '../../../net/routes';
import { CombatManager } from '../../combat/CombatManager';
import { JjcTeamCd } from './JjcTeamCd';
import { JjcTeamState, NO_TEAM } from './JjcTeamState';

export const JjcTeamDispatch = routes({
  GC_JJCTEAM_QUERY: [
    { opens: 'JjcTeamMainPanel', answers: [PanelId.PANEL_ID_2230, 'CG_JJCTEAM_REFRESH'] },
    { fills: 'JjcTeamCallPanel' },
    // Whoever is still thinking of a name goes on; the team of all others is there.
    ({ state }) => state !== NO_TEAM && panels.JjcTeamCreatePanel.close(),
  ],
  GC_JJCTEAM_UPDATE: () => panels.JjcTeamMainPanel.inSight && !CombatManager.isBusy && JjcTeamState.ask(),
  GC_JJCTEAM_TIP: (text) => FloatTip.add(text),
  GC_JJCTEAM_DETAIL: { opens: 'JjcTeamInfoPanel' },
  GC_JJCTEAM_FIND_TEAM: { fills: 'JjcTeamHallPanel' },
  GC_JJCTEAM_APPLY_LIST: { opens: 'JjcTeamApplyPanel' },
  GC_JJCTEAM_INVITE_LIST: { opens: 'JjcTeamInvitedPanel' },
  GC_JJCTEAM_FIND_MEMBER: { fills: 'JjcTeamCallPanel' },
  GC_JJCTEAM_MEMBER_REFRESH: { fills: 'JjcTeamCallPanel' },
  GC_JJCTEAM_SET_QUERY: { opens: 'JjcTeamSetPanel' },
  GC_JJCTEAM_SET: { close: 'JjcTeamSetPanel' },
  GC_JJCTEAM_CD: (type, seconds) => JjcTeamCd.GC_JJCTEAM_CD(type, seconds),
  GC_JJCTEAM_BOARD_LIST: 'JjcTeamRankPanel',
  GC_JJCTEAM_BOARD_QUERY: { opens: 'JjcTeamRankPanel' },
  // The server never shows it by itself.
  GC_JCTEAM_REWARD_QUERY: { opens: 'JjcTeamRewardPanel', when: () => answering() !== undefined },
  GC_JJCTEAM_LOG: { opens: 'JjcTeamLogPanel' },
});
