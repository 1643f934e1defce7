import { panels } from '../../core/panel';
import { routes } from '../../net/routes';
import { XmWarState } from './XmWarState';

/** The clans' war on its map. */
export const XmWarDispatch = routes({
  GC_XMWAR_MAP_QUERY: [
    (...fields) => {
      [XmWarState.STATE, XmWarState.MYPOS, XmWarState.POST] = [fields[0], fields[10], fields[11]];
    },
    { opens: 'XmWarMapPanel' },
  ],
  GC_XMWAR_CITY_QUERY: { opens: 'XmWarCityPanel' },
  GC_XMWAR_BUY_QUERY: 'XmWarMapPanel',
  GC_XMWAR_COMBAT_UPDATE: [
    () => panels.XmWarMapPanel.isOpen && panels.XmWarMapPanel.onRefresh(),
    () => panels.XmWarCityPanel.isOpen && panels.XmWarCityPanel.onRefresh(),
  ],
  GC_XMWAR_GATHER: [],
  GC_XMWAR_MEMBER_QUERY: { opens: 'XmWarBfSelPanel' },
  GC_XMWAR_MEMBER_ON: [],
  GC_XMWAR_LOG_UNION: { fills: 'XmWarLogPanel' },
  GC_XMWAR_LOG_MEMBER: { fills: 'XmWarLogPanel' },
  GC_XMWAR_COMBAT_UNION_TIP: [{ fills: 'XmWarEnd2Panel' }, { opens: 'XmWarEnd1Panel', unasked: true }],
});
