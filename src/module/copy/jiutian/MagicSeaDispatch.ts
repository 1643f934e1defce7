import { routes } from '../../../net/routes';

export const MagicSeaDispatch = routes({
  GC_MAGICSEA_QUERY: [{ close: 'JiuTianSelectPanel' }, 'JiuTianPanel'],
  GC_MAGICSEA_TG_QUERY: { shown: 'JiuTianPanel' },
  GC_MAGICSEA_LIST: 'JiuTianSelectPanel',
  GC_MAGICSEA_STARREWARD_QUERY: 'JiuTianRewardPanel',
  GC_MAGICSEA_STARREWARD_GET: [
    { shown: 'JiuTianRewardPanel' },
    { shown: 'JiuTianPanel' },
    { shown: 'JiuTianSelectPanel' },
  ],
  GC_MAGICSEA_DAYREWARD_LIST: { shown: 'JiuTianRewardDayPanel' },
  GC_MAGICSEA_STARADD_QUERY: { shown: 'JiuTianRewardDayPanel' },
});
