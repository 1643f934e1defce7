import { panels } from '../../core/panel';
import { routes } from '../../net/routes';

export const MineDispatch = routes({
  GC_MINE_QUERY: 'MineMainPanel',
  GC_MINE_UPDATE: 'MineMainPanel',
  GC_MINE_REDFLAGS: (flags) => panels.MineMainPanel.refreshRedflags(flags),
  GC_MINE_INFO_QUERY: 'MineInfoPanel',
  GC_MINE_ROBCNCT_BUY: ['MineInfoPanel', 'MinePlayerListDialog'],
  GC_MINE_ROLE_LIST: 'MinePlayerListDialog',
  GC_MINE_LOGS: 'MineRecordPanel',
});
