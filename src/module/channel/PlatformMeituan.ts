import { Global } from '../../core/Global';
import { httpGet } from '../../core/http';
import { queryOf } from '../../core/query';
import { register } from '../../core/screen';
import { host } from '../../engine/host';
import { isSafe } from './offered';
import { PlatformData } from './PlatformData';

/** What only Meituan wants to hear; the rest of it is as on WeChat. */
export class PlatformMeituan extends PlatformData {
  /** Tells the channel that the player has done a task that it set him. */
  static onMeituanTaskSend(actionCode: string | number = Global.GLOBAL_MEITUAN_TASK) {
    const { data } = (host.global.loginData ?? {}) as { data?: { p_uid?: string | number } };
    const page = `${Global.GLOBAL_ENTRY_DOMAIN}bramwick/meituanReport.php`;
    if (!data || !actionCode || !isSafe(page)) return;
    httpGet(`${page}?${queryOf({ mgcId: data.p_uid ?? '', actionCode })}`);
  }
}

register({ PlatformMeituan: { getInstance: () => PlatformMeituan } });

declare module '../../core/panel' {
  interface Panels {
    PlatformMeituan: Pick<typeof PlatformMeituan, 'onMeituanTaskSend'>;
  }
}
