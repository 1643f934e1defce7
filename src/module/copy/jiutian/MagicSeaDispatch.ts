import { routes } from '../../../net/routes';

export const MagicSeaDispatch = routes({
  GC_MAGICSEA_QUERY: [{ close: 'JiuTianSelectPanel' }, 'JiuTianPanel'],
  GC_MAGICSEA_TG_QUERY: 'JiuTianPanel',
  GC_MAGICSEA_LIST: { open: 'JiuTianSelectPanel' },
  GC_MAGICSEA_STARREWARD_QUERY: { open: 'JiuTianRewardPanel' },
  GC_MAGICSEA_STARREWARD_GET: ['JiuTianRewardPanel', 'JiuTianPanel', 'JiuTianSelectPanel'],
  GC_MAGICSEA_DAYREWARD_LIST: { shown: 'JiuTianRewardDayPanel' },
  GC_MAGICSEA_STARADD_QUERY: { shown: 'JiuTianRewardDayPanel' },
});
