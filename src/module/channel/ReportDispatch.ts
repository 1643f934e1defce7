import { parseJson } from '../../core/json';
import { routes } from '../../net/routes';
import { PlatformData } from './PlatformData';

export const ReportDispatch = routes({
  GC_REPORT(json) {
    const report = parseJson(json);
    if (report && typeof report === 'object') PlatformData.cur.GC_REPORT(report);
  },
});
