import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const MarbleDispatch = routes({
  GC_MARBLE_QUERY: { fills: 'MarblePanel' },
  GC_MARBLE_GAME_DETAIL: { opens: 'MarblePanel', answers: PanelId.PANEL_ID_2202 },
  GC_MARBLE_GAME_START: 'MarblePanel',
  GC_MARBLE_GAME_STOP: [{ fills: 'MarblePanel' }, { opens: 'MarbleEndPanel' }],
  GC_MARBLE_REDFLAG: [{ fills: 'MarblePanel' }, { fills: 'MarbleTaskPanel' }],
  GC_MARBLE_TASK_QUERY: { fills: 'MarbleTaskPanel', answers: 'CG_MARBLE_TASK_QUERY' },
  GC_MARBLE_CHENGJIU_QUERY: { fills: 'MarbleTaskPanel', answers: 'CG_MARBLE_TASK_QUERY' },
  GC_MARBLE_DAILY_REWARD_RESET_QUERY: { opens: 'MarbleResetPanel' },
});
