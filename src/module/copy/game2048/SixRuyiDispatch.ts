import { routes } from '../../../net/routes';

export const SixRuyiDispatch = routes({
  GC_SIXRUYI_INFO: 'SixRuyiGrid',
  GC_SIXRUYI_QUERY: ['SixRuyiGrid', 'Game2048Panel'],
  GC_SIXRUYI_START: 'Game2048Panel',
  GC_SIXRUYI_TOUCH_FINISH: 'Game2048Panel',
  GC_SIXRUYI_FINISH: 'Game2048EndPanel',
  GC_SIXRUYI_RESET: [],
});
