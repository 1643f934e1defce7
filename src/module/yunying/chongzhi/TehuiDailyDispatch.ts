import { routes } from '../../../net/routes';

export const TehuiDailyDispatch = routes({
  GC_TEHUIDAILY_QUERY: 'ScTeHuiPanel',
  GC_TEHUIDAILY_LIBAO_GET: 'ScTeHuiPanel',
  GC_TEHUIDAILY_FREE_GET: 'ScTeHuiPanel',
});
