import { Global } from '../../core/Global';
import { panels } from '../../core/screen';
import { onFreshLogin } from '../../data/freshLogin';
import { routes } from '../../net/routes';
import { announce } from '../comp/contest/announce';

/** How the heroes of a summon are shown. */
const REVEALED = 0;
const AT_ONCE = -1;

export const YunyingDispatch = routes({
  // Offers on the main screen
  GC_KEFU_OPEN: 'TiangongPanel',
  GC_KEFU_QUERY: { shows: (...service) => panels.KefuPanel.open(...service), answers: 2502 },
  GC_FIRST_CHARGE_LOGIN(hasPaid) {
    Global.isPay = hasPaid === 1;
  },
  GC_FIRST_CHARGE_LOGIN_SHOW(adID) {
    panels.TiangongPanel.popPanel = ['shouchong', adID];
  },
  // Nothing shows what was earned while the player was away.
  GC_TEQUAN_OFFLINE_LIST: [],

  // Gifts, day by day
  GC_LOGINSIGN_QUERY: { opens: 'SignInPanel2', answers: 2101, when: (...days) => days[5] !== 0 },
  GC_ALLFREEHERO_QUERY: { opens: 'GiveAllHero', answers: 2102 },
  GC_EIGHTDAYGIFT_QUERY: { opens: 'EightDayGift', answers: 2115 },
  GC_EIGHTDAYGIFT_GET: [
    { fills: 'EightDayGift' },
    { shows: (_day, hero) => hero && panels.HeroTip.open(hero), unasked: true },
  ],
  GC_HUN_YUAN_QUERY: { opens: 'HunYuanPanel', answers: 2110 },
  GC_SHOUCAI_QUERY: { opens: 'FarmingPanel', answers: 1081 },
  GC_SHOUCAI_GET: { shown: 'FarmingPanel' },
  GC_SEVENDAYGIFT_QUERY: { opens: 'SevenDayGiftPanel', answers: [2018, 2022, 2023, 2030] },
  GC_SEVENDAYTARGET_QUERY: { opens: 'SevenDayTargetPanel', answers: [2400, 2406] },
  GC_SEVENDAYTARGET_DAY_QUERY: { fills: 'SevenDayTargetPanel' },
  GC_YUN_XI_GIFT_QUERY: [],

  // Recharge
  GC_FIRST_CHARGE_QUERY: { opens: 'ShouChongPanel', answers: 2020 },
  GC_DAILY_TOPUP_QUERY: { opens: 'ScLeiChongPanel', answers: 2007 },
  GC_JITIANGIFT_QUERY: { opens: 'JiTianGiftPanel', answers: 2006 },
  GC_SHANGHAILING_QUERY: { opens: 'TotalChargePanel', answers: [2003, 2339] },
  GC_BLADEMASTER_QUERY: { opens: 'XingLongPanel', answers: 2014 },
  GC_LIMITLIBAO_QUERY: { opens: 'LimitGiftPanel', answers: 1052 },
  GC_LIMITLIBAO_BUY: { fills: 'LimitGiftPanel' },
  GC_LIMITLIBAO_ACTIVE: (id) => panels.LimitGiftPanel.activate(id),
  GC_YUEKA_TEQUAN_QUERY: { opens: 'MonthCard', answers: 2004 },
  GC_TEQUANSHOP_QUERY: { opens: 'TequanPanel', answers: [2015, 2016, 2017, 2021] },
  GC_DAILYTOPUP_BOARD_QUERY: { opens: 'TopupRankPanel', answers: 2026 },
  GC_DAILYTOPUP_BOARD_RANK: { opens: 'TopupRankPanel' },
  GC_DAILYTOPUP_NOSHOW_SET: { fills: 'TopupRankPanel' },

  // Funds
  GC_FUND_TAB: { by: (panelID) => panelID, to: { 2029: { opens: 'FundPanel', answers: 2029 } } },
  GC_SUPER_FUND_QUERY: { opens: 'FundDay30', answers: 2027 },
  GC_GROW_FUND_QUERY: { opens: 'FundDay7', answers: 2028 },
  GC_ZEROBUY_QUERY: { opens: 'FundDay7', answers: 2025 },
  GC_SUPER_FUND_FULI_QUERY: { opens: 'QuanminFuli' },

  // Shops
  GC_LIMITSHOP_LIST: { opens: 'LimitShop', answers: 2109 },
  GC_LIMIT_SHOP_UPDATE: [{ fills: 'LimitShop', answers: 'CG_LIMIT_SHOP_BUY' }, { fills: 'LimitSalePanel' }],
  GC_LIMIT_SALE_LIST: { opens: 'LimitSalePanel', answers: 2370 },
  GC_SPRING_SHOP_QUERY: { opens: 'SpringShopPanel', answers: 2371 },
  GC_SPRING_SHOP_BUY: [],

  // The thousand draws
  GC_THOUSAND_DRAW_QUERY: { opens: 'ThousandRafflePanel', answers: 2104 },
  GC_THOUSAND_DRAW_GET: [
    { close: 'DrawCardList' },
    { fills: 'ThousandRafflePanel' },
    { close: 'ThousanRaffleReplace' },
  ],
  GC_THOUSAND_DRAW_GET_LIST: {
    shows: (heroes) => panels.DrawCardList.open(heroes, REVEALED),
    answers: 'CG_THOUSAND_DRAW_GET',
  },
  GC_THOUSAND_DRAW_DRAWCARD_LIST: {
    shows: (heroes) => panels.DrawCardList.open(heroes, REVEALED),
    answers: 'CG_THOUSAND_DRAW_DRAWCARD',
  },
  GC_THOUSAND_DRAW_RESULT_LIST: {
    shows: (heroes) => panels.DrawCardList.open(heroes, AT_ONCE),
    answers: 'CG_THOUSAND_DRAW_RESULT_QUERY',
  },
  GC_THOUSAND_DRAW_RESET_QUERY: { opens: 'ThousanRaffleReset' },
  GC_THOUSAND_DRAW_TASK_QUERY: { opens: 'ThousanRaffleTaskk' },

  // Gifts for stars
  GC_UP_STAR_GIFT_QUERY: { opens: 'StarDiscountPanel', answers: 2024 },
  GC_UP_STAR_GIFT_GET: { fills: 'StarDiscountPanel' },
  GC_UP_STAR_GIFT_TIP: { shows: 'UpStarGiftPanel', unasked: true },
  GC_UP_STAR_GIFT_BIG_REWARD: {
    shows: (...reward) => announce(() => panels.PandaRewardPanel.open(...reward)),
    unasked: true,
  },
  GC_HEROSTAR_PLAN_QUERY: { opens: 'StarPlanPanel', answers: 2116 },
  GC_HEROSTAR_PLAN_HERO_QUERY: { shows: 'StarPlanPanel' },

  // The boss of the spring festival
  GC_SPRING_BOSS_QUERY: { opens: 'SpringBossPanel', answers: 2372 },
  GC_SPRING_BOSS_FIGHT_QUICK: { fills: 'SpringBossPanel' },
  GC_SPRING_BOSS_GET_FIGHT_REWARD: { fills: 'SpringBossPanel' },
  GC_SPRING_BOSS_DABIAO_GET: { fills: 'SpringBossPanel' },
  GC_SPRING_BOSS_DABIAO_QUERY: { fills: 'SpringBossPanel' },
  GC_SPRING_BOSS_FIGHT_INFO: [
    { fills: 'SpringBossPanel' },
    (boss, buff) => panels.CombatReady.GC_SPRING_BOSS_FIGHT_INFO(boss, buff),
    (_boss, _buff, rewards) => panels.CombatEndPanel.GC_SPRING_BOSS_FIGHT_INFO(rewards),
  ],
  GC_SPRING_BOSS_FIGHT_REWARD: { opens: 'SpringBossRewardPanel' },
  GC_SPRING_BOSS_BOARD_REWARD: { opens: 'SpringBossRewardPanel' },

  // Gifts of the channels
  GC_SHARE_PLATFORM_BOARD_QUERY: { opens: 'TopupRankPanel' },
  GC_SHARE_PLATFORM_BOARD_REWARD: { opens: 'TopupRankPanel' },
  GC_SHARE_PLATFORM_GROUP_QUERY: {
    opens: 'WxCommunityClubPanel',
    answers: [2114, 'CG_SHARE_PLATFORM_GROUP_UPDATE'],
  },
  GC_SHARE_PLATFORM_REWARDS_QUERY: { opens: 'WxCommunityInvitePanel', answers: 2113 },
  GC_INGIFT_QUERY: { opens: 'DouYinGiftPanel', unasked: true },
  GC_INGIFT_GET: 'DouYinGiftPanel',
  GC_DYDINGYUE_QUERY: { opens: 'DouYinSubscribePanel', unasked: true },
  GC_DYSHARE_QUERY: { opens: 'DouYinInvitePanel', answers: 2035 },
  GC_DYSHARE_SHARE: { fills: 'DouYinInvitePanel' },
  GC_MTDINGYUE_QUERY: { opens: 'MeituanGiftDialog', unasked: true },
  GC_MTFUFANG_QUERY: { opens: 'MeituanGiftDialog', unasked: true },
  GC_MTDESKTOP_QUERY: { shows: (...gift) => panels.DesktopPanel.GC_DESKTOP_QUERY(...gift), unasked: true },
  GC_MTDESKTOP_OP: 'DesktopPanel',
});

onFreshLogin(() => {
  Global.isPay = false;
});
