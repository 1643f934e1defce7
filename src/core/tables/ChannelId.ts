/** The channels that a build is made for. The plain web build has none. */
export const ChannelId = {
  /** WeChat. */
  WX: 'wx',
  ANDROID_BWK: 'android_bwk',
  /** TapTap. */
  TAP_BWK: 'tap_bwk',
  /** Overseas. */
  HAIWAI_BWK: 'haiwai_bwk',
  IOS_BWK: 'ios_bwk',
  /** A web page with the publisher's kit. */
  H5: 'h5',
  WX_BWK: 'wx_bwk',
  MEITUAN_BWK: 'meituan_bwk',
  DOUYIN_BWK: 'douyin_bwk',
  HUAWEI_BWK_QG: 'huawei_bwk_qg',
  /** Alipay. */
  ALI_BWK: 'ali_bwk',
  OPPO_BWK: 'oppo_bwk',
  VIVO_BWK: 'vivo_bwk',
  XIAOMI_BWK: 'xiaomi_bwk',
  HONOR_BWK: 'honor_bwk',
} as const;
