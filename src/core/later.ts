import type { Later } from './panel';

/** The screens that are still to come. Whoever builds one takes its line away: the compiler asks for it. */
declare module './panel' {
  interface Panels {
    CaiQuanPanel: Later;
    CaiQuanResult: Later;
    FBShare: Later;
    FierceWarEnterPanel: Later;
    FundDay30: Later;
    FundDay7: Later;
    FundPanel: Later;
    HeroDiscountPanel: Later;
    HeroGiftPanel: Later;
    JuLingPanel: Later;
    LimitGiftPanel: Later;
    LoginLuxuryBuyPanel: Later;
    LoginLuxuryPanel: Later;
    MohuPanel: Later;
    OpenServerGiftPanel: Later;
    QuanminFuli: Later;
    ShenmiaoLevelRewardPanel: Later;
    ShenmiaoPanel: Later;
    ShenmoHaoliPanel: Later;
    SupremacyPanel: Later;
    ThemetokenGetPanel: Later;
    ThemetokenJHSPanel: Later;
    ThemetokenPanel: Later;
    ThemetokenRewardPanel: Later;
    ThemetokenTaskPanel: Later;
    ThousandRafflePanel: Later;
    ThousanRaffleReplace: Later;
    ThousanRaffleReset: Later;
    ThousanRaffleTaskk: Later;
    TianciPanel: Later;
    WishCallPanel: Later;
    WishFind: Later;
    WishFind2: Later;
    WishWeekGiftPanel: Later;
    XuanJiBoxPanel: Later;
  }
}
