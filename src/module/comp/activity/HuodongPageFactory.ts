import { type Panels, panels } from '../../../core/screen';
import type { HubPage } from '../tabs/HubPage';

/** The pages that hubs show, each with the ids of the tabs that it serves. */
const pages: { readonly [Name in keyof Panels]?: readonly number[] } = {
  // Gifts, day by day
  SignInPanel2: [2101],
  GiveAllHero: [2102],
  EightDayGift: [2115],
  HunYuanPanel: [2110],
  JiTianGiftPanel: [2006],
  GiftReciveDialog: [2117],
  LoginGift: [2311],
  GuoQingLoadPanel: [2365],
  SevenDayGiftPanel: [2018, 2022, 2023, 2030],
  SevenDayTargetPanel: [2400, 2406],

  // Tasks and goals
  HdTaskPanel: [2313],
  HdTask2Panel: [2314, 2315, 2373, 2377],
  AssistTaskPanel: [2341],
  WeekzlDailyPanel: [2382, 2383],
  LonggongTaskPanel: [2389],
  LonggongTaskRewardPanel: [2388],
  TianMingPanel: [2367],
  StarPlanPanel: [2116],

  DailyTaskPanel: [2106, 2107],
  BiographyPanel: [1024],

  // Money
  ChongzhiPanel: [2001],
  Vip: [1062],
  MonthCard: [2004],
  TequanPanel: [2015, 2016, 2017, 2021],
  FundPanel: [2029],
  FundDay30: [2027],
  FundDay7: [2025, 2028],
  ScTeHuiPanel: [1055],
  TotalChargePanel: [2003, 2339],
  XingLongPanel: [2014],
  StarDiscountPanel: [2024],
  AbsTotalCharge: [2334],
  QimenFusheng: [2312],
  QiYuanPanel: [2374],
  SupremacyPanel: [2352, 2379, 2384],

  // Shops
  LimitShop: [2109],
  LimitSalePanel: [2370],
  HdShopPanel: [2303],
  HdShop2Panel: [2346, 2378],
  HdExchangePanel: [2344],
  DiscountShopPanel: [2368],
  SpringShopPanel: [2371],
  ZhizunTeHui: [2376],
  WeekzlLibaoPanel: [2381],
  LonggongLibaoPanel: [2386],

  // Draws and games
  ThousandRafflePanel: [2104],
  WishCallPanel: [2301, 2380],
  ShenmoHaoliPanel: [2369],
  GuoQingRotationPanel: [2363],
  ShenmiaoPanel: [2318],
  LonggongPanel: [2385],
  LonggongRewardPanel: [2349],
  LonggongRoundPanel: [2387],
  CaiQuanPanel: [2375],
  FlappyBirdPanel: [2302],
  SpringBossPanel: [2372],

  // The channels' own
  DouYinInvitePanel: [2035],
  WxCommunityInvitePanel: [2113],
  WxCommunityClubPanel: [2114],
};

const byID = new Map(Object.entries(pages).flatMap(([name, ids]) => ids.map((id) => [id, name as keyof Panels])));

export const HuodongPageFactory = {
  /** The page of a tab; nothing where there is none. */
  getPage(panelID: number): HubPage | undefined {
    const name = byID.get(panelID);
    return name && (panels[name] as HubPage);
  },
};
