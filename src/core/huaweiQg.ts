import { host } from '../engine/host';
import { Global } from './Global';
import { ChannelId } from './tables/ChannelId';

/** Whether the client runs as a quick game on a Huawei phone. */
export function isHuaweiQg() {
  return Global.GLOBAL_PF === ChannelId.HUAWEI_BWK_QG || Boolean(host.global.huaweiQgSdk);
}
