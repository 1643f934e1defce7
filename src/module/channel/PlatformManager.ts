import { Global } from '../../core/Global';
import { queryOf } from '../../core/query';
import { ChannelId } from '../../core/tables/ChannelId';
import { RoleData } from '../../data/RoleData';
import { host } from '../../engine/host';
import type { BuyItem } from '../../net/wire/records';
import { PlatformAliBwk } from './PlatformAli';
import { PlatformAndroidBwk } from './PlatformAndroidBwk';
import { PlatformData, type ShowOptions } from './PlatformData';
import { PlatformDouyinBwk } from './PlatformDouyin';
import { PlatformH5 } from './PlatformH5';
import { PlatformHuaweiQgBwk } from './PlatformHuaweiQg';
import { PlatformIosBwk } from './PlatformIosBwk';
import { PlatformHonorBwk, PlatformQgBwk } from './PlatformQgBwk';
import { PlatformWx, PlatformWxBwk } from './PlatformWx';

/** What each channel runs on; a build for none of them runs as a plain web page. */
const adapters: Record<string, new () => PlatformData> = {
  [ChannelId.WX]: PlatformWx,
  [ChannelId.ANDROID_BWK]: PlatformAndroidBwk,
  [ChannelId.TAP_BWK]: PlatformAndroidBwk,
  [ChannelId.HAIWAI_BWK]: PlatformAndroidBwk,
  [ChannelId.IOS_BWK]: PlatformIosBwk,
  [ChannelId.H5]: PlatformH5,
  [ChannelId.WX_BWK]: PlatformWxBwk,
  [ChannelId.MEITUAN_BWK]: PlatformWxBwk,
  [ChannelId.DOUYIN_BWK]: PlatformDouyinBwk,
  [ChannelId.HUAWEI_BWK_QG]: PlatformHuaweiQgBwk,
  [ChannelId.ALI_BWK]: PlatformAliBwk,
  [ChannelId.OPPO_BWK]: PlatformQgBwk,
  [ChannelId.VIVO_BWK]: PlatformQgBwk,
  [ChannelId.XIAOMI_BWK]: PlatformQgBwk,
  [ChannelId.HONOR_BWK]: PlatformHonorBwk,
};

/** Chooses the channel, and passes on what the host page and the purchases want of it. */
export class PlatformManager {
  static init() {
    const { GLOBAL_PF: channel } = Global;
    const Adapter = Object.hasOwn(adapters, channel) ? adapters[channel] : PlatformData;
    if (channel && Adapter === PlatformData) console.warn(`No channel is called ${channel}: this is a plain web page.`);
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
