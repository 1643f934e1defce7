import type { ClientFields } from '../../src/net/wire/messages';
import type { ServerMessage } from './fill';
import type { Player } from './Player';
import { hubIDs } from './world/hubs';

type Opening = ClientFields['CG_PANEL_OPEN'];
export type Topic = ServerMessage extends infer Name ? (Name extends `GC_${infer Rest}` ? Rest : never) : never;

/** Messages in order; or a function where they depend on something. */
type Answers = readonly Topic[] | ((player: Player, opening: Opening) => readonly Topic[]);
type Row = [panelIDs: number | readonly number[], ...Topic[]] | [panelIDs: number | readonly number[], Answers];

/** A clan's courtyard, and what calls its members. */
const clanHome = ['UNION_BUBBLE', 'UNION_GUJIAN_ICON', 'UNION_ENTER', 'UNION_XMWAR_STATE'] as const;

/** One answer while a contest is closed, the other once `phase <contest> <n>` has moved it. */
const byPhase =
  (contest: string, ...topics: readonly Topic[]): Answers =>
  ({ world }) => [topics[Math.min(world.phases[contest] ?? 0, topics.length - 1)]];

/** What a client gets that opens a panel. Add a row for a new one. */
const rows: Row[] = [
  // City, menu, items
  [[1001, 1007, 1031, 1050, 1051, 1079, 1110, 3002], 'PANEL_OPEN'],
  [1025, 'TASK_DETAIL'],
  [1024, 'UP_STAR_PLAN_QUERY'],
  [1036, 'BATTLE_QUERY'],
  [1037, 'FRIEND_LIST'],
  [1109, 'BILLBOARD_MAIN_QUERY'],
  [2502, 'KEFU_QUERY'],
  [3006, 'HW_WENJUAN_QUERY'],
  [1004, 'DRAWCARD_QUERY'],
  [1011, 'COMBAT_POS_QUERY'],
  [1017, 'SHOP_QUERY', 'SHOP_LIST'],
  [1053, 'YUNXIMIDIAN_TUIJIAN_QUERY'],
  [1054, 'HOT_HERO_QUERY'],
  [1061, 'JINBI_EXCHANGE_QUERY'],
  [1081, 'SHOUCAI_QUERY'],

  // Forging and assistants
  [[1098, 1039], 'JINGDUAN_REDS', 'ZHUZHAN_EQUIP'],
  [1099, 'STOVE_OPEN_LIST'],
  [1020, 'STOVE_JULING_QUERY'],
  [1103, 'HECHENG_HERO_QUERY', 'PANEL_OPEN'],
  [1105, 'FABAO_LIST', 'FABAO_MAIN'],
  [1122, 'FABAO_LIANXIN_QUERY'],
  [1106, 'TIANZUNDRAW_QUERY', 'YUNYING_SHOWBTN'],
  [1075, 'ZHUZHAN_ENTER'],
  [1071, 'PET_LIST'],
  [1107, 'RUYIPAINT_QUERY', 'YUNYING_SHOWBTN'],
  [1032, 'TUTENG_DOT', 'TUTENG_LIST'],
  [1113, 'TUTENG_DOT', 'LIUJINDRAW_QUERY', 'YUNYING_SHOWBTN'],
  [1100, 'TUTENG_HECHENG_QUERY'],
  [1118, 'LONGHUN_TAB_DOT', 'LONGHUN_QUERY'],
  [1115, 'LONGHUN_TAB_DOT', 'LONGTENGSEA_QUERY'],
  [1116, 'LONGTENGSEA_LIBAO_QUERY'],
  [1126, 'LINGGEN_REDFLAG', 'LINGGEN_LIST'],
  [1124, 'LINGGEN_REDFLAG', 'LIUGEN_DRAW_QUERY'],
  [1121, 'SHENBING_REDFLAG', 'SHENBING_LIST'],
  [1119, 'SHENBING_REDFLAG', 'TIANGONG_DRAW_QUERY'],
  [1108, 'YUFU_TAB_RED', 'YUFU_QIANGHUA_QUERY'],
  [1123, 'TIANMING_MAIN_QUERY'],
  [1104, 'BAOYU_MAIN_QUERY'],

  // Dungeons
  [1102, 'COPY_LIST'],
  [1010, 'FUBEN_LIST'],
  [1057, 'PATA_QUERY'],
  [2247, 'CAMPTOWER_QUERY', 'CAMPTOWER_REDFLAG'],
  [1002, 'MAGICSEA_QUERY'],
  [2204, ({ heard }) => [heard.has('CG_TJMAZE_DIFF_SELECT') ? 'TJMAZE_QUERY' : 'TJMAZE_DIFF_SELECT_QUERY']],
  [1085, ({ heard }) => [heard.has('CG_ICESWORD_DIFF_DO') ? 'ICESWORD_QUERY' : 'ICESWORD_DIFF_QUERY']],
  [1022, 'BARTASK_QUERY'],
  [2219, 'MINE_QUERY'],
  [2200, 'QINGSHI_QUERY', 'QINGSHI_INFO', 'QINGSHI_DOT'],
  [2201, 'DEVIL_QUERY', 'MMO_SCENE_ENTER'],
  [2202, 'MARBLE_QUERY', 'MARBLE_GAME_DETAIL'],
  [2203, 'SIXRUYI_INFO', 'SIXRUYI_QUERY'],
  [2205, 'FRUIT_NINJA_QUERY', 'FRUIT_NINJA_REDFLAG'],
  [2206, 'FANPAI_QUERY', 'FANPAI_GAME_DETAIL'],
  [2302, 'ABS_MERRY_GAME_QUERY'],

  // Arenas and clans
  [1101, 'JJC_ACT_LIST'],
  [1013, 'JJC_QUERY'],
  [2223, 'JJC_LADDER_QUERY'],
  [2230, 'JJCTEAM_QUERY'],
  [2228, 'THRONE_QUERY'],
  [1021, byPhase('season', 'KINGBATTLE_SELECT_QUERY', 'KINGBATTLE_QUERY')],
  [2215, 'KINGWAR_GOD_DOOR_QUERY', 'KINGWAR_GOD_RED'],
  [2239, 'SANJIETOP_STATE'],
  [2240, 'ZHUTIANKING_MAIN_QUERY'],
  [2226, byPhase('city', 'GCLD_SIGN_QUERY', 'GCLD_SIGN_QUERY', 'GCLD_SIGN_QUERY', 'GCLD_ENTER')],
  [2249, 'XMWAR_HALL_QUERY', 'XMWAR_HALL_DOT'],
  [2233, 'JJCGOD_HONOR_QUERY'],
  [2234, 'JJCGOD_SCHEDULE_QUERY'],
  [2235, ({ world }) => [(world.phases.god ?? 0) > 1 ? 'JJCGOD_JINGCAI_QUERY' : 'JJCGOD_PREJINGCAI_QUERY']],
  [2236, 'JJCGOD_JINGCAI_QUERY'],
  [2237, 'JJCGOD_MYMATCH_QUERY'],
  [1008, ({ world }) => (world.myClan ? clanHome : ['UNION_QUERY'])],
  [1012, 'UNION_BOSS_LIST', 'UNION_BOSS_QUERY'],
  [1014, 'UNION_HONGBAO_QUERY_GET', 'UNION_HONGBAO_REDFLAG'],
  [1015, byPhase('quiz', 'UNION_WUXINGJING_QUERY', 'UNION_WUXINGJING_END')],
  [2232, 'UNION_WAR_STATE', 'UNION_WAR_QUERY', 'UNION_WAR_DOT'],
  [2241, 'UNION_HUNT_QUERY'],

  // Recharge and welfare
  [hubIDs, 'YUNYING_GROUP_LIST'],
  [2001, 'TOPUP_QUERY'],
  [1062, 'VIP_POWER_QUERY'],
  [2004, 'YUEKA_TEQUAN_QUERY'],
  [[2015, 2016, 2017, 2021], 'TEQUANSHOP_QUERY'],
  [2029, 'FUND_TAB'],
  [2027, 'SUPER_FUND_QUERY'],
  [2028, 'GROW_FUND_QUERY'],
  [2025, 'ZEROBUY_QUERY'],
  [2109, 'LIMITSHOP_LIST'],
  [2101, 'LOGINSIGN_QUERY'],
  [2114, 'SHARE_PLATFORM_GROUP_QUERY'],
  [2113, 'SHARE_PLATFORM_REWARDS_QUERY'],
  [2035, 'DYSHARE_QUERY'],
  [2102, 'ALLFREEHERO_QUERY'],
  [2115, 'EIGHTDAYGIFT_QUERY'],
  [2110, 'HUN_YUAN_QUERY'],
  [2006, 'JITIANGIFT_QUERY'],
  [1055, 'TEHUIDAILY_QUERY'],
  [2014, 'BLADEMASTER_QUERY'],
  [2104, 'THOUSAND_DRAW_QUERY'],
  [[2003, 2339], 'SHANGHAILING_QUERY'],
  [2370, 'LIMIT_SALE_LIST'],
  [[2018, 2022, 2023, 2030], 'SEVENDAYGIFT_QUERY'],
  [[2400, 2406], 'SEVENDAYTARGET_QUERY'],
  [2024, 'UP_STAR_GIFT_QUERY'],
  [2116, 'HEROSTAR_PLAN_QUERY'],
  [[2106, 2107], 'DAILY_TASK_QUERY'],
  [2371, 'SPRING_SHOP_QUERY'],
  [2372, 'SPRING_BOSS_QUERY'],

  // Events that share a message, told apart by the panel's id in their record
  [[2303, 2344, 2346, 2378, 2368, 2381, 2386], 'ABS_SHOP_QUERY'],
  [[2313, 2314, 2315, 2373, 2377, 2341, 2382, 2383, 2389, 2390], 'ABS_QUNXING_QUERY'],
  [[2311, 2365, 2333, 2335, 2366], 'ABS_DAYREWARD_QUERY'],
  [[2363, 2317, 2358, 2330], 'ABS_ZHUANPAN_QUERY'],
  [[2301, 2380], 'ABS_DRAWHERO_QUERY'],
  [[2352, 2379, 2384], 'ABS_SUPREMACY_QUERY'],

  // Events with a message of their own
  [2367, 'ABS_DABIAO_QUERY'],
  [2369, 'ABS_SHENMOHAOLI_QUERY'],
  [2318, 'ABS_SHENMIAO_QUERY', 'ABS_SHENMIAO_MAIN_DAJIANG'],
  [2385, 'ABS_CAISHEN_DOUBLE_QUERY'],
  [2349, 'ABS_EGG_QUERY'],
  [2387, 'ABS_CAISHEN_ZHUANPAN_QUERY'],
  [2388, 'ABS_CAISHEN_TASK_QUERY'],
  [2334, 'ABS_CHARGEREWARD_QUERY'],
  [2374, 'ABS_DAILY_TOPUP_QUERY'],
  [2312, 'ABS_QIMEN_QUERY'],
  [2375, 'ABS_FINGER_GUESS_QUERY'],
  [2376, 'ABS_SHOPRESET_QUERY'],

  // Reached by an icon of the main screen
  [2020, 'FIRST_CHARGE_QUERY'],
  [2007, 'DAILY_TOPUP_QUERY'],
  [2026, 'DAILYTOPUP_BOARD_QUERY'],
  [2353, 'ABS_BOARD_QUERY'],
  [2213, 'HEROWAR_WINS_QUERY', 'HEROWAR_BUZHEN', 'HEROWAR_REDS'],
  [2501, 'ONLINE_REWARD_DATA'],
  [2337, 'ABS_WEEK_CARD_QUERY'],
  [1052, 'LIMITLIBAO_QUERY'],
  [2305, 'ABS_HERO_GIFT_QUERY'],
  [2310, 'ABS_DRAW_HERO_GIFT_QUERY'],
  [2316, 'ABS_LOGINHL_QUERY'],
  [2338, 'ABS_TIANCI_GIFT_QUERY'],
  [2342, 'ABS_XUANJI_BOX_QUERY'],
  [2345, 'ABS_MOHU_QUERY'],
  [2351, 'ABS_SPECIAL_DROP_QUERY'],
  [2354, 'ABS_DABIAO_BOARD_QUERY'],
  [2360, 'THEMETOKEN_REWARD_QUERY'],

  // No screen shows these
  [[1033, 1076, 1080, 1083, 2343], 'BROADCAST'],
];

const panels = new Map(
  rows.flatMap(([panelIDs, ...answers]) => {
    const answer = typeof answers[0] === 'function' ? answers[0] : (answers as Topic[]);
    return [panelIDs].flat().map((panelID): [number, Answers] => [panelID, answer]);
  }),
);

/** The answers to an opening; none for a panel that nobody has described yet. */
export function answersTo(player: Player, opening: Opening) {
  const answers = panels.get(opening.panelID);
  return typeof answers === 'function' ? answers(player, opening) : answers;
}
