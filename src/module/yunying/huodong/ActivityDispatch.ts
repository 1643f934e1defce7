import { panels } from '../../../core/screen';
import { routes } from '../../../net/routes';

/** The events. Where several share a message, the panel's id in their record tells them apart. */
export const ActivityDispatch = routes({
  // Shared by many
  GC_ABS_SHOP_QUERY: {
    by: (info) => info.panelID,
    to: {
      2303: { opens: 'HdShopPanel', answers: 2303 },
      2344: { opens: 'HdExchangePanel', answers: 2344 },
      2346: { opens: 'HdShop2Panel', answers: 2346 },
      2378: { opens: 'HdShop2Panel', answers: 2378 },
      2368: { opens: 'DiscountShopPanel', answers: 2368 },
      2381: { opens: 'WeekzlLibaoPanel', answers: 2381 },
      2386: { opens: 'LonggongLibaoPanel', answers: 2386 },
    },
  },
  GC_ABS_QUNXING_QUERY: {
    by: (info) => info.panelID,
    to: {
      2313: { opens: 'HdTaskPanel', answers: 2313 },
      2314: { opens: 'HdTask2Panel', answers: 2314 },
      2315: { opens: 'HdTask2Panel', answers: 2315 },
      2373: { opens: 'HdTask2Panel', answers: 2373 },
      2377: { opens: 'HdTask2Panel', answers: 2377 },
      2341: { opens: 'AssistTaskPanel', answers: 2341 },
      2382: { opens: 'WeekzlDailyPanel', answers: 2382 },
      2383: { opens: 'WeekzlDailyPanel', answers: 2383 },
      2389: { opens: 'LonggongTaskPanel', answers: 2389 },
      2390: { opens: 'LonggongTaskDialog', answers: 2390 },
    },
  },
  GC_ABS_DAYREWARD_QUERY: {
    by: (info) => info.panelID,
    to: {
      2323: [],
      2333: { opens: 'KaiFuHaoLiPanel', answers: 2333 },
      2335: { opens: 'WishLoadPanel', answers: 2335 },
      2366: { opens: 'WishLoadPanel', answers: 2366 },
      2365: { opens: 'GuoQingLoadPanel', answers: 2365 },
    },
    other: { opens: 'LoginGift', answers: 2311 },
  },
  GC_ABS_ZHUANPAN_QUERY: {
    by: (info) => info.panelID,
    to: {
      2317: { opens: 'HuangshenWuku', answers: 2317 },
      2330: { opens: 'OpenServerGiftPanel', answers: 2330 },
      2358: { opens: 'HuangshenWuku2', answers: 2358 },
      2363: { opens: 'GuoQingRotationPanel', answers: 2363 },
    },
  },
  GC_ABS_ZHUANPAN_DRAW: {
    by: (_absID, _count, panelID) => panelID,
    to: {
      2317: { fills: 'HuangshenWuku' },
      2330: { fills: 'OpenServerGiftPanel' },
      2358: { fills: 'HuangshenWuku2' },
      2363: { fills: 'GuoQingRotationPanel' },
    },
  },
  GC_ABS_ZHUANPAN_SELECT_DO: [],

  // Rankings
  GC_ABS_BOARD_QUERY: { opens: 'CallRankPanel', answers: 2353 },
  GC_ABS_BOARD_RANK_QUERY: { opens: 'CallRankBillboardPanel' },
  GC_ABS_DABIAO_BOARD_QUERY: { opens: 'OpenServerRewardPanel', answers: 2354 },
  GC_ABS_DABIAO_BOARD_REWARD: { opens: 'OpenServerRewardPanel' },

  // Wishes
  GC_ABS_DRAWHERO_QUERY: {
    by: (info) => info.panelID,
    to: {
      2301: { opens: 'WishCallPanel', answers: 2301 },
      2380: { opens: 'WishCallPanel', answers: 2380 },
    },
  },
  GC_ABS_DRAWHERO_DO: { fills: 'WishCallPanel' },
  GC_ABS_DRAWHERO_SELECT_QUERY: { shows: 'WishCallPanel' },
  GC_ABS_DRAWHERO_SHOWITEM: { shows: (prizes) => panels.ProbabilityPreviewPanel.show2(prizes) },
  GC_ABS_DRAWHERO_LOGS: [],
  GC_ABS_SHENMOHAOLI_QUERY: { opens: 'ShenmoHaoliPanel', answers: 2369 },

  // Draws of their own kinds
  GC_ABS_SPECIAL_DROP_QUERY: { opens: 'JuLingPanel', answers: 2351 },
  GC_ABS_TIANCI_GIFT_QUERY: { opens: 'TianciPanel', answers: 2338 },
  GC_ABS_TIANCI_GIFT_DRAW: { fills: 'TianciPanel' },
  GC_ABS_XUANJI_BOX_QUERY: { opens: 'XuanJiBoxPanel', answers: 2342 },
  GC_ABS_XUANJI_BOX_OPEN: { fills: 'XuanJiBoxPanel' },
  GC_ABS_MOHU_QUERY: { opens: 'MohuPanel', answers: 2345 },
  GC_ABS_MOHU_DO: { fills: 'MohuPanel' },
  GC_ABS_MOHU_LOG: { shows: 'MohuPanel' },
  GC_ABS_MOHU_PREVIEW: { shows: 'MohuPanel' },

  // The temple
  GC_ABS_SHENMIAO_QUERY: { opens: 'ShenmiaoPanel', answers: 2318 },
  GC_ABS_SHENMIAO_FANPAI: { fills: 'ShenmiaoPanel' },
  GC_ABS_SHENMIAO_GONEXT: { fills: 'ShenmiaoPanel' },
  GC_ABS_SHENMIAO_MAIN_DAJIANG: { fills: 'ShenmiaoPanel', answers: 2318 },
  GC_ABS_SHENMIAO_DABIAO_QUERY: [{ opens: 'ShenmiaoLevelRewardPanel' }, { fills: 'ShenmiaoPanel' }],
  GC_ABS_SHENMIAO_REWARD_PREVIEW: {
    shows(_absID, items, rates) {
      panels.ProbabilityPreviewPanel.setListSpaceY(-20);
      panels.ProbabilityPreviewPanel.show1(
        items,
        rates.map((rate) => rate / 100),
      );
    },
  },

  // The dragon palace
  GC_ABS_CAISHEN_DOUBLE_QUERY: { opens: 'LonggongPanel', answers: 2385 },
  GC_ABS_CAISHEN_DOUBLE_ADD_DO: { fills: 'LonggongPanel' },
  GC_ABS_CAISHEN_DOUBLE_ADD_QUERY: { opens: 'LonggongRewardSelectDialog' },
  GC_ABS_CAISHEN_DOUBLE_VIEW: { opens: 'LonggongRewardPreviewDialog' },
  GC_ABS_EGG_QUERY: { opens: 'LonggongRewardPanel', answers: 2349 },
  GC_ABS_EGG_OPEN: { fills: 'LonggongRewardPanel' },
  GC_ABS_EGG_SELECT_QUERY: { opens: 'LonggongRewardSelectDialog' },
  GC_ABS_EGG_SELECT_DO: [{ fills: 'LonggongRewardSelectDialog' }, { fills: 'LonggongRewardPanel' }],
  GC_ABS_EGG_RECORD: { opens: 'LonggongRewardRecordDialog' },
  GC_ABS_EGG_REWARD: { shows: (prizes) => panels.ProbabilityPreviewPanel.show2(prizes) },
  GC_ABS_CAISHEN_ZHUANPAN_QUERY: { opens: 'LonggongRoundPanel', answers: 2387 },
  GC_ABS_CAISHEN_ZHUANPAN_DO: { fills: 'LonggongRoundPanel' },
  GC_ABS_CAISHEN_TASK_QUERY: { opens: 'LonggongTaskRewardPanel', answers: 2388 },
  GC_ABS_CAISHEN_TASK_DH: { fills: 'LonggongTaskRewardPanel' },

  // Goals
  GC_ABS_DABIAO_QUERY: { opens: 'TianMingPanel', answers: 2367 },
  GC_ABS_QIMEN_QUERY: { opens: 'QimenFusheng', answers: 2312 },
  GC_ABS_CHARGEREWARD_QUERY: { opens: 'AbsTotalCharge', answers: 2334 },
  GC_ABS_CHARGEREWARD_GET: { fills: 'AbsTotalCharge' },
  GC_ABS_CHARGEREWARD_DAILY_GET: { fills: 'AbsTotalCharge' },
  GC_ABS_DAILY_TOPUP_QUERY: { opens: 'QiYuanPanel', answers: 2374 },
  GC_ABS_DAILY_TOPUP_DO: { shows: 'QiYuanPanel', unasked: true },

  // Packs and cards
  GC_ABS_SHOPRESET_QUERY: { opens: 'ZhizunTeHui', answers: 2376 },
  GC_ABS_WEEK_CARD_QUERY: { by: (info) => info.panelID, to: { 2337: { opens: 'WishWeekGiftPanel', answers: 2337 } } },
  GC_ABS_HERO_GIFT_QUERY: { opens: 'HeroDiscountPanel', answers: 2305 },
  GC_ABS_DRAW_HERO_GIFT_QUERY: { opens: 'HeroGiftPanel', answers: 2310 },
  GC_ABS_LOGINHL_QUERY: [{ close: 'LoginLuxuryBuyPanel' }, { opens: 'LoginLuxuryPanel', answers: 2316 }],
  GC_ABS_LOGINHL_BUY_DETAIL: { opens: 'LoginLuxuryBuyPanel' },
  GC_ABS_SUPREMACY_QUERY: [{ close: 'LoginLuxuryBuyPanel' }, { opens: 'SupremacyPanel', answers: [2352, 2379, 2384] }],
  GC_ABS_SUPREMACY_BUY_DETAIL: { opens: 'LoginLuxuryBuyPanel' },
  GC_ABS_SUPREMACY_HUOYUE_QUERY: { shows: 'SupremacyPanel' },

  // Games
  GC_ABS_FINGER_GUESS_QUERY: { opens: 'CaiQuanPanel', answers: 2375 },
  GC_ABS_FINGER_GUESS_DO: { opens: 'CaiQuanResult' },
  GC_ABS_MERRY_GAME_QUERY: { opens: 'FlappyBirdPanel', answers: 2302 },
  GC_ABS_MERRY_GAME_START: { fills: 'FlappyBirdPanel' },

  // Adverts, which wait for the main screen
  GC_ABS_DRAWHERO_AD(...advert) {
    const isForMany = advert[5].length > 1;
    panels.TiangongPanel.popPanel = isForMany
      ? ['zhusheng', () => panels.WishFind2.GC_ABS_DRAWHERO_AD(...advert)]
      : ['closure', () => panels.WishFind.GC_ABS_DRAWHERO_AD(...advert)];
  },
  GC_ABS_ZHUANPAN_AD(adID, panelID, param, leftTime, ground, skin) {
    panels.TiangongPanel.popPanel = ['skinTip', adID, panelID, param, leftTime, skin, ground];
  },
  // Nothing shows it: it must not take the place of one that waits.
  GC_ABS_BOARD_AD: [],
});
