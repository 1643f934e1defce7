import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { SixRuyiGrid } from './SixRuyiGrid';

export const SixRuyiDispatch = routes({
  GC_SIXRUYI_INFO: (list) => SixRuyiGrid.GC_SIXRUYI_INFO(list),
  GC_SIXRUYI_QUERY: { opens: 'Game2048Panel', answers: PanelId.PANEL_ID_2203 },
  GC_SIXRUYI_START: 'Game2048Panel',
  GC_SIXRUYI_TOUCH_FINISH: { fills: 'Game2048Panel' },
  GC_SIXRUYI_FINISH: [{ fills: 'Game2048Panel' }, { opens: 'Game2048EndPanel' }],
  GC_SIXRUYI_RESET: [],
});
