import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const FanpaiDispatch = routes({
  GC_FANPAI_QUERY: { fills: 'FanpaiPanel' },
  GC_FANPAI_GAME_DETAIL: { opens: 'FanpaiPanel', answers: [PanelId.PANEL_ID_2206, 'CG_FANPAI_BUY_CNT'] },
  GC_FANPAI_DO: { fills: 'FanpaiPanel' },
  GC_FANPAI_REDFLAG: [{ fills: 'FanpaiPanel' }, { fills: 'FanpaiTaskPanel' }],
  GC_FANPAI_TASK_QUERY: { fills: 'FanpaiTaskPanel', answers: 'CG_FANPAI_TASK_QUERY' },
  GC_FANPAI_CHENGJIU_QUERY: { fills: 'FanpaiTaskPanel', answers: 'CG_FANPAI_TASK_QUERY' },
  GC_FANPAI_DAILY_REWARD_RESET_QUERY: { opens: 'FanpaiResetPanel' },
});
