import { routes } from '../../../net/routes';

export const TehuiDailyDispatch = routes({
  GC_TEHUIDAILY_QUERY: { opens: 'ScTeHuiPanel', answers: 1055 },
  GC_TEHUIDAILY_LIBAO_GET: { fills: 'ScTeHuiPanel' },
  GC_TEHUIDAILY_FREE_GET: { fills: 'ScTeHuiPanel' },
});
