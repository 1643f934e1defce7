import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';
import { ListType } from './mineRules';

export const MineDispatch = routes({
  GC_MINE_QUERY: { opens: 'MineMainPanel', answers: PanelId.PANEL_ID_2219 },
  GC_MINE_UPDATE: { fills: 'MineMainPanel' },
  GC_MINE_REDFLAGS: { fills: 'MineMainPanel' },
  GC_MINE_INFO_QUERY: { opens: 'MineInfoPanel', answers: 'CG_MINE_TOUCH' },
  GC_MINE_ROBCNCT_BUY: [{ fills: 'MineInfoPanel' }, { fills: 'MinePlayerListDialog' }],
  GC_MINE_ROLE_LIST: {
    by: ({ type }) => type,
    // Where a furnace is full, the server shows whom to challenge.
    to: { [ListType.TO_CHALLENGE]: { opens: 'MinePlayerListDialog', unasked: true } },
    other: { opens: 'MinePlayerListDialog', answers: 'CG_MINE_ROLE_LIST_REFRESH' },
  },
  GC_MINE_LOGS: { opens: 'MineRecordPanel' },
});
