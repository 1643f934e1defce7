import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';
import { XmWarState } from './XmWarState';

/** The clans' war: its hall and its map. */
export const XmWarDispatch = routes({
  GC_XMWAR_HALL_QUERY: {
    opens: 'XmWarMainPanel',
    answers: [PanelId.PANEL_ID_2249, 'CG_XMWAR_HALL_SIGN', 'CG_XMWAR_HALL_SIGN_GET'],
  },
  GC_XMWAR_TOP3_QUERY: { opens: 'XmWarMainPanel' },
  GC_XMWAR_JINGCAI_QUERY: { opens: 'XmWarMainPanel' },
  GC_XMWAR_JINGCAI_DO: { fills: 'XmWarGuessTab' },
  GC_XMWAR_HALL_DOT: { fills: 'XmWarMainPanel' },
  GC_XMWAR_HALL_REWARD_QUERY: { opens: 'XmWarRewardPanel' },
  GC_XMWAR_HALL_SVR_INDEX_QUERY: { opens: 'XmWarServerPanel' },
  GC_XMWAR_HALL_CHECK_MEMBER: { opens: 'XmWarMemberPanel' },
  GC_XMWAR_COMBAT_START_TIP: { shows: 'XmWarStartPanel', unasked: true },

  GC_XMWAR_MAP_QUERY: [
    (...fields) => {
      [XmWarState.STATE, XmWarState.MYPOS, XmWarState.POST] = [fields[0], fields[10], fields[11]];
    },
    { opens: 'XmWarMapPanel' },
  ],
  GC_XMWAR_CITY_QUERY: { opens: 'XmWarCityPanel' },
  GC_XMWAR_BUY_QUERY: { shows: 'XmWarMapPanel' },
  GC_XMWAR_COMBAT_UPDATE: [
    () => panels.XmWarMapPanel.isOpen && panels.XmWarMapPanel.onRefresh(),
    () => panels.XmWarCityPanel.isOpen && panels.XmWarCityPanel.onRefresh(),
  ],
  GC_XMWAR_GATHER: [],
  GC_XMWAR_MEMBER_QUERY: { opens: 'XmWarBfSelPanel' },
  GC_XMWAR_MEMBER_ON: [],
  GC_XMWAR_LOG_UNION: { fills: 'XmWarLogPanel' },
  GC_XMWAR_LOG_MEMBER: { fills: 'XmWarLogPanel' },
  GC_XMWAR_COMBAT_UNION_TIP: [{ fills: 'XmWarEnd2Panel' }, { shows: 'XmWarEnd1Panel', unasked: true }],
});
