import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const BarTaskDispatch = routes({
  GC_BARTASK_QUERY: { opens: 'XuanshangPanel', answers: PanelId.PANEL_ID_1022 },
  GC_BARTASK_FINISH_TASK: 'XuanshangPanel',
  GC_BARTASK_UPDATE: 'XuanshangPanel',
  GC_BARTASK_GET_QUERY: { opens: 'XuanshangSendPanel' },
  GC_BARTASK_POWER_QUERY: 'XuanshangPanel',
  GC_BARTASK_GET_QUICK: 'XuanshangPanel',
});
