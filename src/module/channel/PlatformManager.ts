import { Global } from '../../core/Global';
import { queryOf } from '../../core/query';
import { ChannelId } from '../../core/tables/ChannelId';
import { RoleData } from '../../data/RoleData';
import { host } from '../../engine/host';
import type { BuyItem } from '../../net/wire/records';
import { PlatformData, type ShowOptions } from './PlatformData';

/** What each channel runs on; a build for none of them runs as a plain web page. */
const adapters: Record<string, new () => PlatformData> = {
  [ChannelId.WX]: PlatformData,
  [ChannelId.ANDROID_BWK]: PlatformData,
  [ChannelId.TAP_BWK]: PlatformData,
  [ChannelId.HAIWAI_BWK]: PlatformData,
  [ChannelId.IOS_BWK]: PlatformData,
  [ChannelId.H5]: PlatformData,
  [ChannelId.WX_BWK]: PlatformData,
  [ChannelId.MEITUAN_BWK]: PlatformData,
  [ChannelId.DOUYIN_BWK]: PlatformData,
  [ChannelId.HUAWEI_BWK_QG]: PlatformData,
  [ChannelId.ALI_BWK]: PlatformData,
  [ChannelId.OPPO_BWK]: PlatformData,
  [ChannelId.VIVO_BWK]: PlatformData,
  [ChannelId.XIAOMI_BWK]: PlatformData,
  [ChannelId.HONOR_BWK]: PlatformData,
};

/** Chooses the channel, and passes on what the host page and the purchases want of it. */
export class PlatformManager {
  static init() {
    const Adapter = adapters[Global.GLOBAL_PF] ?? PlatformData;
    PlatformData.cur = new Adapter();
    PlatformData.cur.init();
  }

  /** Starts the payment of a purchase that the server has approved. */
  static pay(buy: BuyItem, cnt = 1) {
    const { loadPayPage } = host.global;
    if (typeof loadPayPage === 'function') loadPayPage(payQuery(buy, cnt));
    else PlatformData.cur.pay(buy, cnt);
  }

  static onShow(res?: ShowOptions) {
    PlatformData.showRes = res;
    PlatformData.cur?.onShow(res);
  }

  static onHide(res?: unknown) {
    PlatformData.cur?.onHide(res);
  }
}

function payQuery(buy: BuyItem, cnt: number) {
  const { data: role, vipLv } = RoleData;
  return queryOf({
    account: Global.getAccount(),
    payid: buy.buyID,
    role: role?.name ?? '',
    money: buy.cost,
    cnt,
    name: buy.name,
    desc: buy.desc,
    sid: Global.GLOBAL_SERVER_ID,
    uuid: role?.uuid ?? '',
    openid: Global.GLOBAL_OPENID,
    srvidname: Global.GLOBAL_SERVER_NAME,
    vip: vipLv,
    roleLevel: role?.lv ?? 0,
  });
}
