/** The ids of all attributes. What is called a rate is a share, sent in hundredths of a percent. */
export class AttrIds {
  // The role itself; they have no names.

  static readonly LV = 1;
  static readonly EXP = 2;
  static readonly EXP_MAX = 3;
  static readonly ZHANDOULI = 4;

  // Base values.

  static readonly HP = 101;
  static readonly ATK = 102;
  static readonly PHY_DEF = 103;
  static readonly MAGIC_DEF = 104;
  static readonly SPEED = 105;
  static readonly WEIGHT = 106;
  static readonly JINGZHUN = 107;
  static readonly SHANBI = 108;
  static readonly BAOJI = 109;
  static readonly BAOJI_HURT_RATE = 110;
  static readonly MP_PER_SEC = 111;
  static readonly ANGRY_INIT = 112;

  // Rates in a fight.

  static readonly ANTI_BAOJI = 201;
  static readonly RENXING = 202;
  static readonly HURT_RATE = 203;
  static readonly JS_RATE = 204;
  static readonly KONG_RATE = 205;
  static readonly MIANKONG_RATE = 206;
  static readonly POJIA = 207;
  static readonly POFA = 208;

  // Special rates.

  static readonly PHY_HURT_RATE = 301;
  static readonly PHY_JS_RATE = 302;
  static readonly MAGIC_HURT_RATE = 303;
  static readonly MAGIC_JS_RATE = 304;
  static readonly BAOJI_RECOVER = 305;
  static readonly BAOJI_RECOVER_RATE = 306;
  static readonly RECOVER_RATE = 307;
  static readonly RECOVER_ADD_RATE = 308;

  // Shares on top of the values.

  static readonly HP_RATE = 501;
  static readonly ATK_RATE = 502;
  static readonly PHY_DEF_RATE = 503;
  static readonly MAGIC_DEF_RATE = 504;
  static readonly SPEED_RATE = 505;
  static readonly AT_PHY_HURT_ADD_RATE = 506;
  static readonly AT_MAGIC_HURT_ADD_RATE = 507;
  static readonly BUF_HURT_ADD_RATE = 508;
  static readonly BUF_HURT_DEL_RATE = 509;
  static readonly TRUE_HURT_ADD_RATE = 510;
  static readonly TRUE_HURT_DEL_RATE = 511;
  static readonly DEBUF_ADD_RATE = 512;
  static readonly DEBUF_DEL_RATE = 513;
  static readonly NORMAL_ATK_SPEED_RATE = 514;
  static readonly ANTI_HARD_RATE = 515;
  static readonly ANTI_HURT_ADD_PVE = 516;
  static readonly ANTI_HURT_DEL_PVE = 517;
  static readonly JOB1_HURT_RATE = 522;
  static readonly JOB2_HURT_RATE = 523;
  static readonly JOB3_HURT_RATE = 524;
  static readonly JOB4_HURT_RATE = 525;
  static readonly JOB5_HURT_RATE = 526;
  static readonly JOB6_HURT_RATE = 527;
  static readonly JOB1_JS_RATE = 528;
  static readonly JOB2_JS_RATE = 529;
  static readonly JOB3_JS_RATE = 530;
  static readonly JOB4_JS_RATE = 531;
  static readonly JOB5_JS_RATE = 532;
  static readonly JOB6_JS_RATE = 533;
  static readonly PVP_HURT_RATE = 534;
  static readonly PVP_JS_RATE = 535;
  static readonly PET_ATTR_RATE = 536;
  static readonly PET_HP_RATE = 537;
  static readonly PET_ATK_RATE = 538;
  static readonly HP_HERO_BASE = 543;
  static readonly ATK_HERO_BASE = 544;
  static readonly PHY_DEF_HERO_BASE = 545;
  static readonly MAGIC_DEF_HERO_BASE = 546;
  static readonly PET_PHY_DEF_RATE = 547;
  static readonly PET_MAGIC_DEF_RATE = 548;
  static readonly LONGHUN_STRENG_RATE = 549;
  static readonly SHENBING_HP_RATE = 550;
  static readonly SHENBING_ATK_RATE = 551;
  static readonly SHENBING_PHY_DEF_RATE = 552;
  static readonly SHENBING_MAGIC_DEF_RATE = 553;
  static readonly FABAO_LIANXIN_HP_RATE = 557;
  static readonly FABAO_LIANXIN_ATK_RATE = 558;
  static readonly FABAO_LIANXIN_PHY_DEF_RATE = 559;
  static readonly FABAO_LIANXIN_MAGIC_DEF_RATE = 560;
  static readonly TIANMING_HP_RATE = 561;
  static readonly TIANMING_ATK_RATE = 562;
  static readonly TIANMING_PHY_DEF_RATE = 563;
  static readonly TIANMING_DEF_RATE = 564;
  static readonly LINGGEN_HP_RATE = 565;
  static readonly LINGGEN_ATK_RATE = 566;
  static readonly LINGGEN_PHY_DEF_RATE = 567;
  static readonly LINGGEN_MAGIC_DEF_RATE = 568;

  // Elements.

  static readonly ELEMENT_GOLD = 601;
  static readonly ELEMENT_WOOD = 602;
  static readonly ELEMENT_WATER = 603;
  static readonly ELEMENT_FIRE = 604;
  static readonly ELEMENT_EARTH = 605;

  // By camp.

  static readonly HP_CAMP1 = 701;
  static readonly HP_CAMP2 = 702;
  static readonly HP_CAMP3 = 703;
  static readonly HP_RATE_CAMP1 = 711;
  static readonly HP_RATE_CAMP2 = 712;
  static readonly HP_RATE_CAMP3 = 713;
  static readonly ATK_CAMP1 = 721;
  static readonly ATK_CAMP2 = 722;
  static readonly ATK_CAMP3 = 723;
  static readonly ATK_RATE_CAMP1 = 731;
  static readonly ATK_RATE_CAMP2 = 732;
  static readonly ATK_RATE_CAMP3 = 733;
  static readonly ATK_WS_CAMP1 = 741;
  static readonly ATK_WS_CAMP2 = 742;
  static readonly ATK_WS_CAMP3 = 743;
  static readonly ATK_RATE_WS_CAMP1 = 751;
  static readonly ATK_RATE_WS_CAMP2 = 752;
  static readonly ATK_RATE_WS_CAMP3 = 753;
  static readonly MAGIC_DEF_CAMP1 = 761;
  static readonly MAGIC_DEF_CAMP2 = 762;
  static readonly MAGIC_DEF_CAMP3 = 763;
  static readonly MAGIC_DEF_RATE_CAMP1 = 771;
  static readonly MAGIC_DEF_RATE_CAMP2 = 772;
  static readonly MAGIC_DEF_RATE_CAMP3 = 773;
  static readonly HURT_RATE_CAMP1 = 781;
  static readonly HURT_RATE_CAMP2 = 782;
  static readonly HURT_RATE_CAMP3 = 783;
  static readonly JS_RATE_CAMP1 = 791;
  static readonly JS_RATE_CAMP2 = 792;
  static readonly JS_RATE_CAMP3 = 793;

  // Peerless values.

  static readonly ATK_RATE_WS = 800;
  static readonly ATK_WS = 801;
  static readonly BAOJI_WS = 802;
  static readonly ANTI_BAOJI_WS = 803;
  static readonly SHANBI_WS = 804;
  static readonly JINGZHUN_WS = 805;
  static readonly HURT_RATE_WS = 806;
  static readonly JS_RATE_WS = 807;
  static readonly PHY_HURT_RATE_WS = 808;
  static readonly PHY_JS_RATE_WS = 809;
  static readonly AT_PHY_HURT_ADD_RATE_WS = 810;
  static readonly MAGIC_HURT_RATE_WS = 811;
  static readonly MAGIC_JS_RATE_WS = 812;
  static readonly AT_MAGIC_HURT_ADD_RATE_WS = 813;
  static readonly BAOJI_HURT_RATE_WS = 814;
  static readonly RENXING_WS = 815;

  // Pets and totems.

  static readonly TOTEM_ADD_HP = 9998;
  static readonly TOTEM_ADD_ATK = 9999;
  static readonly TOTEM_ADD_ALL_HP = 10000;
  static readonly TOTEM_ADD_ALL_ATK = 10001;

  // Curios, whose names are what they do.

  static readonly QIWU_SPECIAL_ATTR_1 = 20001;
  static readonly QIWU_SPECIAL_ATTR_2 = 20002;
  static readonly QIWU_SPECIAL_ATTR_3 = 20003;
  static readonly QIWU_SPECIAL_ATTR_4 = 20004;
  static readonly QIWU_SPECIAL_ATTR_5 = 20005;
  static readonly QIWU_SPECIAL_ATTR_6 = 20006;
  static readonly QIWU_SPECIAL_ATTR_7 = 20007;
  static readonly QIWU_SPECIAL_ATTR_8 = 20008;
  static readonly QIWU_SPECIAL_ATTR_9 = 20009;
  static readonly QIWU_SPECIAL_ATTR_10 = 20010;
  static readonly QIWU_SPECIAL_ATTR_11 = 20011;
  static readonly QIWU_SPECIAL_ATTR_12 = 20012;
  static readonly QIWU_SPECIAL_ATTR_13 = 20013;
  static readonly QIWU_SPECIAL_ATTR_14 = 20014;
  static readonly QIWU_SPECIAL_ATTR_15 = 20015;
  static readonly QIWU_SPECIAL_ATTR_16 = 20016;
  static readonly QIWU_SPECIAL_ATTR_17 = 20017;
  static readonly QIWU_SPECIAL_ATTR_18 = 20018;
  static readonly QIWU_SPECIAL_ATTR_19 = 20019;
  static readonly QIWU_SPECIAL_ATTR_20 = 20020;
  static readonly QIWU_SPECIAL_ATTR_21 = 20021;
  static readonly QIWU_SPECIAL_ATTR_22 = 20022;
  static readonly QIWU_SPECIAL_ATTR_23 = 20023;
  static readonly QIWU_SPECIAL_ATTR_24 = 20024;
  static readonly QIWU_SPECIAL_ATTR_25 = 20025;
  static readonly QIWU_SPECIAL_ATTR_26 = 20026;
  static readonly QIWU_SPECIAL_ATTR_27 = 20027;
  static readonly QIWU_SPECIAL_ATTR_28 = 20028;
  static readonly QIWU_SPECIAL_ATTR_29 = 20029;
}
