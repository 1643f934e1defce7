import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const MagicSeaDispatch = routes({
  GC_MAGICSEA_QUERY: [{ close: 'JiuTianSelectPanel' }, { opens: 'JiuTianPanel', answers: PanelId.PANEL_ID_1002 }],
  GC_MAGICSEA_TG_QUERY: { shown: 'JiuTianPanel' },
  GC_MAGICSEA_LIST: { opens: 'JiuTianSelectPanel' },
  GC_MAGICSEA_STARREWARD_QUERY: { opens: 'JiuTianRewardPanel' },
  GC_MAGICSEA_STARREWARD_GET: [
    { shown: 'JiuTianRewardPanel' },
    { shown: 'JiuTianPanel' },
    { shown: 'JiuTianSelectPanel' },
  ],
  GC_MAGICSEA_DAYREWARD_LIST: { shown: 'JiuTianRewardDayPanel' },
  GC_MAGICSEA_STARADD_QUERY: { shown: 'JiuTianRewardDayPanel' },
});
