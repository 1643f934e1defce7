import { Global } from '../../core/Global';
import { panels } from '../../core/panel';
import { PanelId } from '../../core/tables/PanelId';
import { MsgSender } from '../../net/MsgSender';
import { routes } from '../../net/routes';

/** How the heroes of a summon are shown. */
const REVEALED = 0;
const AT_ONCE = -1;

/** Pages within the recharge hub: while it is closed it is asked for instead, and then sends for them again. */
function inRechargeHub(page: number, show: () => void) {
  if (panels.ChongzhiMainPanel.inStage()) show();
  else MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2000, String(page));
}

export const YunyingDispatch = routes({
  // Offers on the main screen
  GC_KEFU_OPEN: 'TiangongPanel',
  GC_KEFU_QUERY: (...service) => panels.KefuPanel.open(...service),
  GC_FIRST_CHARGE_LOGIN(hasPaid) {
    Global.isPay = hasPaid === 1;
  },
  GC_FIRST_CHARGE_LOGIN_SHOW(adID) {
    panels.TiangongPanel.popPanel = ['shouchong', adID];
  },
  GC_TEQUAN_OFFLINE_LIST(...earnings) {
    panels.TiangongPanel.popPanel = ['shouyi', ...earnings];
  },

  // Gifts for coming back
  GC_LOGINSIGN_QUERY(...days) {
    const [, , , , , opens] = days;
    if (opens || panels.SignInPanel2.inStage()) panels.SignInPanel2.GC_LOGINSIGN_QUERY(...days);
  },
  GC_ALLFREEHERO_QUERY: 'GiveAllHero',
  GC_EIGHTDAYGIFT_QUERY: 'EightDayGift',
  GC_EIGHTDAYGIFT_GET: 'EightDayGift',
  GC_HUN_YUAN_QUERY: 'HunYuanPanel',
  GC_SHOUCAI_QUERY: 'FarmingPanel',
  GC_SHOUCAI_GET: { shown: 'FarmingPanel' },
  GC_SEVENDAYGIFT_QUERY: 'SevenDayGiftPanel',
  GC_SEVENDAYTARGET_QUERY(nowDay, nowJifen, leftTime, jifenList, data, showList, bg, hero) {
    panels.SevenDayTargetPanel.show({ nowDay, nowJifen, leftTime, jifenList, data, showList, bg, hero });
  },
  GC_SEVENDAYTARGET_DAY_QUERY: 'SevenDayTargetPanel',
  GC_YUN_XI_GIFT_QUERY: [],

  // Recharge
  GC_FIRST_CHARGE_QUERY: 'ShouChongPanel',
  GC_DAILY_TOPUP_QUERY: { open: 'ScLeiChongPanel' },
  GC_JITIANGIFT_QUERY: 'JiTianGiftPanel',
  GC_SHANGHAILING_QUERY: 'TotalChargePanel',
  GC_BLADEMASTER_QUERY: 'XingLongPanel',
  GC_LIMITLIBAO_QUERY: 'LimitGiftPanel',
  GC_LIMITLIBAO_BUY: 'LimitGiftPanel',
  GC_LIMITLIBAO_ACTIVE: (id) => panels.LimitGiftPanel.activate(id),
  GC_YUEKA_TEQUAN_QUERY(...cards) {
    inRechargeHub(PanelId.PANEL_ID_2004, () => panels.ChongzhiMainPanel.showMonthcard(...cards));
  },
  GC_TEQUANSHOP_QUERY(...shop) {
    inRechargeHub(shop[0], () => panels.ChongzhiMainPanel.GC_TEQUANSHOP_QUERY(...shop));
  },
  GC_DAILYTOPUP_BOARD_QUERY: 'TopupRankPanel',
  GC_DAILYTOPUP_BOARD_RANK: 'TopupRankPanel',
  GC_DAILYTOPUP_NOSHOW_SET: 'TopupRankPanel',

  // Funds
  GC_SUPER_FUND_QUERY: 'FundDay30',
  GC_GROW_FUND_QUERY: 'FundDay7',
  GC_ZEROBUY_QUERY(list, stageText, buyItem, _unused, _unused2, _unused3, panelID) {
    panels.FundDay7.GC_GROW_FUND_QUERY(panelID, 0, list, buyItem, stageText, 0, [], []);
  },
  GC_SUPER_FUND_FULI_QUERY: 'QuanminFuli',
  GC_FUND_TAB(...fund) {
    if (fund[0] !== PanelId.PANEL_ID_2029) return;
    panels.FundPanel.GC_FUND_TAB(...fund);
    if (!panels.FundPanel.inStage()) panels.ChongzhiMainPanel.showFund();
  },

  // Shops
  GC_LIMITSHOP_LIST: (list) => inRechargeHub(PanelId.PANEL_ID_2109, () => panels.ChongzhiMainPanel.showLimitShop(list)),
  GC_LIMIT_SHOP_UPDATE: 'LimitShop',
  GC_LIMIT_SALE_LIST: (...sale) => panels.LimitSalePanel.open(...sale),
  GC_SPRING_SHOP_QUERY: 'SpringShopPanel',
  GC_SPRING_SHOP_BUY: [],

  // The thousand draws
  GC_THOUSAND_DRAW_QUERY: 'ThousandRafflePanel',
  GC_THOUSAND_DRAW_GET: [{ close: 'DrawCardList' }, 'ThousandRafflePanel', { close: 'ThousanRaffleReplace' }],
  GC_THOUSAND_DRAW_GET_LIST: (heroes) => panels.DrawCardList.open(heroes, REVEALED),
  GC_THOUSAND_DRAW_DRAWCARD_LIST: (heroes) => panels.DrawCardList.open(heroes, REVEALED),
  GC_THOUSAND_DRAW_RESULT_LIST: (heroes) => panels.DrawCardList.open(heroes, AT_ONCE),
  GC_THOUSAND_DRAW_RESET_QUERY: 'ThousanRaffleReset',
  GC_THOUSAND_DRAW_TASK_QUERY: 'ThousanRaffleTaskk',

  // Gifts for stars
  GC_UP_STAR_GIFT_QUERY: 'StarDiscountPanel',
  GC_UP_STAR_GIFT_GET: 'StarDiscountPanel',
  GC_UP_STAR_GIFT_TIP: 'UpStarGiftPanel',
  GC_UP_STAR_GIFT_BIG_REWARD: (...reward) => panels.PandaRewardPanel.open(...reward),
  GC_HEROSTAR_PLAN_QUERY: 'StarPlanPanel',
  GC_HEROSTAR_PLAN_HERO_QUERY: 'StarPlanPanel',

  // The boss of the spring festival
  GC_SPRING_BOSS_QUERY: 'SpringBossPanel',
  GC_SPRING_BOSS_FIGHT_QUICK: 'SpringBossPanel',
  GC_SPRING_BOSS_GET_FIGHT_REWARD: 'SpringBossPanel',
  GC_SPRING_BOSS_DABIAO_GET: 'SpringBossPanel',
  GC_SPRING_BOSS_DABIAO_QUERY: (list) => panels.SpringBossPanel.GC_SPRING_BOSS_DABIAO_QUERY(list),
  GC_SPRING_BOSS_FIGHT_INFO(boss, buff, rewards) {
    panels.SpringBossPanel.GC_SPRING_BOSS_FIGHT_INFO(boss, buff);
    panels.CombatReady.GC_SPRING_BOSS_FIGHT_INFO(boss, buff);
    panels.CombatEndPanel.GC_SPRING_BOSS_FIGHT_INFO(rewards);
  },
  GC_SPRING_BOSS_FIGHT_REWARD: 'SpringBossRewardPanel',
  GC_SPRING_BOSS_BOARD_REWARD: 'SpringBossRewardPanel',

  // Gifts of the channels
  GC_SHARE_PLATFORM_BOARD_QUERY(ranks) {
    panels.TopupRankPanel.isWx = true;
    panels.TopupRankPanel.GC_DAILYTOPUP_BOARD_RANK(ranks);
  },
  GC_SHARE_PLATFORM_BOARD_REWARD(rewards) {
    panels.TopupRankPanel.isWx = true;
    panels.TopupRankPanel.GC_DAILYTOPUP_BOARD_QUERY(rewards);
  },
  GC_SHARE_PLATFORM_GROUP_QUERY: 'WxCommunityClubPanel',
  GC_SHARE_PLATFORM_REWARDS_QUERY: 'WxCommunityInvitePanel',
  GC_INGIFT_QUERY: (...gift) => panels.DouYinGiftPanel.open(...gift),
  GC_INGIFT_GET: 'DouYinGiftPanel',
  GC_DYDINGYUE_QUERY: (...gift) => panels.DouYinSubscribePanel.open(...gift),
  GC_DYSHARE_QUERY: 'DouYinInvitePanel',
  GC_DYSHARE_SHARE: 'DouYinInvitePanel',
  GC_MTDINGYUE_QUERY: 'MeituanGiftDialog',
  GC_MTFUFANG_QUERY: 'MeituanGiftDialog',
  GC_MTDESKTOP_QUERY: (...gift) => panels.DesktopPanel.GC_DESKTOP_QUERY(...gift),
  GC_MTDESKTOP_OP: 'DesktopPanel',
});
