import { PanelId } from '../../../../core/tables/PanelId';
import { routes } from '../../../../net/routes';

const ASKED = 'CG_THEMETOKEN_QUERY';

export const ThemeTokenDispatch = routes({
  GC_THEMETOKEN_REWARD_QUERY: { opens: 'ThemetokenPanel', answers: [PanelId.PANEL_ID_2360, ASKED] },
  GC_THEMETOKEN_TASK_QUERY: { opens: 'ThemetokenPanel', answers: [PanelId.PANEL_ID_2360, ASKED] },
  GC_THEMETOKEN_TASK_GET: { fills: 'ThemetokenPanel' },
  GC_THEMETOKEN_REWARD_GET: { shows: 'ThemetokenPanel', unasked: true },
  GC_THEMETOKEN_BUY_PROCESS_QUERY: { shows: 'ThemetokenPanel' },
  GC_THEMETOKEN_BUY_PROCESS_DO: { fills: 'ThemetokenPanel' },
  GC_THEMETOKEN_JHS_QUERY: { opens: 'ThemetokenJHSPanel', answers: ASKED },
  GC_THEMETOKEN_JHS_BUY: 'ThemetokenJHSPanel',
});
