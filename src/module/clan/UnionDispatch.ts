import { getBitBool } from '../../core/bits';
import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { RoleData } from '../../data/RoleData';
import { routes } from '../../net/routes';
import { ChatStore } from '../mainUI/chat/ChatStore';
import { ClanWishes } from '../mainUI/chat/ClanWishes';

const { PANEL_ID_1008, PANEL_ID_1012, PANEL_ID_1014, PANEL_ID_1015, PANEL_ID_2232, PANEL_ID_2241 } = PanelId;

const WELFARE = 1;
const PACKET_BIT = 2;

function setClan(unionUuid: string, unionName: string) {
  if (RoleData.data) RoleData.data.unionUuid = unionUuid;
  RoleData.unionName = unionName;
}

export const UnionDispatch = routes({
  // Finding, founding and leaving a clan

  GC_UNION_QUERY: { opens: 'ClanListPanel', answers: PANEL_ID_1008 },
  GC_UNION_FIND: { fills: 'ClanListPanel' },
  GC_UNION_APPLY_JOIN: { fills: 'ClanListPanel' },
  GC_CREATE_UNION_ITEM: { opens: 'ClanBuildPanel' },
  GC_JION_UNION_MSG: setClan,
  GC_UNION_LEAVE: [
    { close: 'ClanHallPanel' },
    () => {
      setClan('', '');
      ChatStore.clear(ChatStore.CHAT_CLAN);
      ChatStore.unread[ChatStore.CHAT_CLAN] = 0;
      panels.TiangongPanel.refreshRed(ChatStore.redCnt);
      ClanWishes.clear();
      panels.ClanHallPanel.forget();
    },
    { close: 'ClanPanel' },
  ],

  // The hall

  GC_UNION_MSG: [
    // Whoever is let in while he still looks for a clan sees it at once.
    { opens: 'ClanHallPanel', unasked: true, when: () => panels.ClanListPanel.inSight },
    { close: 'ClanListPanel' },
    { close: 'ClanBuildPanel' },
    { opens: 'ClanHallPanel', answers: ['CG_UNION_QUERY', 'CG_CREATE_UNION'] },
    ({ unionBase }) => setClan(unionBase.unionUuid, unionBase.unionName),
  ],
  GC_UNION_HALL_QUERY: { fills: 'ClanHallPanel' },
  GC_UNION_UPDATE_MEMBER_MSG: { fills: 'ClanHallPanel' },
  GC_UNION_APPLY_MSG: { fills: 'ClanHallPanel' },
  GC_UNION_GET_LOG: { fills: 'ClanHallPanel' },
  GC_UNION_CHANGE_LIMIT_QUERY: { fills: 'ClanHallPanel' },
  GC_UNION_CHANGE_NAME_QUERY: { opens: 'ClanNameModify' },
  GC_UNION_CHANGE_NAME: [
    (name) => {
      RoleData.unionName = name;
    },
    'ClanNameModify',
    { fills: 'ClanHallPanel' },
  ],

  // The courtyard

  GC_UNION_ENTER: [
    // Whoever waits to be let in, or for the clan that he founds, comes into it.
    {
      opens: 'ClanPanel',
      unasked: true,
      when: () => panels.ClanListPanel.inSight || panels.ClanBuildPanel.inSight,
    },
    { close: 'ClanListPanel' },
    { close: 'ClanBuildPanel' },
    { opens: 'ClanPanel', answers: [PANEL_ID_1008, 'CG_CREATE_UNION'] },
  ],
  GC_UNION_BUBBLE: { fills: 'ClanPanel' },
  GC_UNION_XMWAR_STATE: { fills: 'ClanPanel' },
  GC_UNION_DAILY_LOG: { opens: 'ClanPaperPanel' },
  GC_UNION_WISH_LOG: { opens: 'ClanWishLogDialog' },

  // The book of objectives, which all its pages know in the same order

  GC_UNION_GUJIAN_ICON: [
    (goals) => goals.sort((one, other) => one.id - other.id),
    { fills: 'ClanPanel' },
    { fills: 'GujianPanel' },
    { fills: 'GujianRewardPanel' },
    { fills: 'GujianRankPanel' },
  ],
  GC_UNION_GUJIAN_QUERY: { fills: 'GujianPanel' },
  GC_UNION_GUJIAN_TASK_QUERY: { fills: 'GujianRewardPanel' },
  GC_UNION_GUJIAN_TASK_GET: { fills: 'GujianRewardPanel' },
  GC_UNION_GUJIAN_BILLBOARD: { fills: 'GujianRankPanel' },

  // Wishes and red packets

  GC_UNION_WISH_QUERY: [
    (_source, ...wishes) => panels.ChatPanel.GC_UNION_WISH_QUERY(...wishes),
    { by: (source) => source, to: { [WELFARE]: { opens: 'ClanFuLiPanel' } } },
  ],
  GC_UNION_WISH_DONATE: (uuid) => ClanWishes.helped(uuid),
  GC_UNION_WISH_ITEMS_QUERY: { fills: 'ClanWishSelectPanel' },
  GC_UNION_WISH_MSG_ADD() {
    ChatStore.addRedCntWish();
    panels.ChatPanel.GC_UNION_WISH_MSG_ADD();
  },
  GC_UNION_FULI_RED: [
    (flags) => {
      RoleData.isRedbag = getBitBool(flags, PACKET_BIT);
    },
    { fills: 'ClanFuLiPanel' },
  ],
  GC_UNION_HONGBAO_REDFLAG: { fills: 'ClanFuLiPanel' },
  GC_UNION_HONGBAO_QUERY_GET: { opens: 'ClanFuLiPanel', answers: [PANEL_ID_1014, 'CG_UNION_HONGBAO_QUERY'] },
  GC_UNION_HONGBAO_QUERY_SEND: { opens: 'ClanFuLiPanel', answers: 'CG_UNION_HONGBAO_QUERY' },
  GC_UNION_HONGBAO_DETAIL_QUERY: { opens: 'ClanHongbaoDialog', answers: 'CG_UNION_HONGBAO_GET_DO' },
  GC_UNION_HONGBAO_GET_DO: 'ClanHongbaoDialog',
  GC_UNION_HONGBAO_ICON: {
    by: (index) => index,
    to: { 0: { close: 'ClanRedBagIcon' } },
    other: { opens: 'ClanRedBagIcon', unasked: true },
  },

  // Work for the clan

  GC_UNION_LIVENESS_QUERY: { opens: 'ClanLivenessPanel' },
  GC_UNION_LIVENESS_REWARD_GET: { fills: 'ClanLivenessPanel' },

  // The quiz

  GC_UNION_WUXINGJING_QUERY: { opens: 'ClanMJPanel', answers: PANEL_ID_1015 },
  GC_UNION_WUXINGJING_END: { opens: 'ClanMJPanel', answers: PANEL_ID_1015 },
  GC_UNION_WUXINGJING_FINISH: { opens: 'ClanMJEndPanel', answers: 'CG_UNION_WUXINGJING_SELECT' },

  // The trial

  GC_UNION_BOSS_QUERY: [
    { opens: 'ClanBossPanel', answers: PANEL_ID_1012 },
    (...boss) => panels.ClanBossReward.setStage(boss[0], boss[11]),
  ],
  GC_UNION_BOSS_LIST: { fills: 'ClanBossPanel' },
  GC_UNION_BOSS_KILL_REWARD_LIST: { opens: 'ClanBossReward', answers: 'CG_UNION_BOSS_KILL_REWARD' },
  GC_UNION_BOSS_KILL_REWARD: (type, flags) => panels.ClanBossReward.setRed(type, flags),
  GC_UNION_BOSS_HUANJING_TIP: { opens: 'ClanBossOpen', unasked: true },
  GC_UNION_BOSS_RANK_QUERY: { opens: 'ClanRankPanel' },
  GC_UNION_WAR_RANK: { opens: 'ClanRankPanel' },

  // The war of clans. How far it is, who fights and what calls the player there are told in any order

  GC_UNION_WAR_STATE: { opens: 'ClanBattlePanel', answers: PANEL_ID_2232 },
  GC_UNION_WAR_QUERY: { fills: 'ClanBattlePanel' },
  GC_UNION_WAR_DOT: { fills: 'ClanBattlePanel' },
  GC_UNION_WAR_FIGHT_END: { fills: 'ClanBattlePanel' },
  GC_UNION_WAR_INFO: { fills: 'ClanBattleInfoPanel' },
  GC_UNION_WAR_DEFLOG: { fills: 'ClanBattleInfoPanel' },
  GC_UNION_WAR_ATKLOG: { opens: 'ClanBattleLogPanel' },
  GC_UNION_WAR_BOX: { opens: 'ClanBattleBoxPanel' },
  GC_UNION_WAR_BOX_GET: { fills: 'ClanBattleBoxPanel' },
  /** Nothing asks for the shop: the server shows it. */
  GC_UNION_WAR_SHOP_QUERY: { opens: 'ClanBattleShopPanel', unasked: true },
  GC_UNION_WAR_SHOP_BUY: { fills: 'ClanBattleShopPanel' },
  GC_UNION_WAR_MATCH: { opens: 'ClanBattleListPanel' },
  GC_UNION_WAR_CHENGJIU: { fills: 'CBChengJiuPanel' },
  GC_UNION_WAR_CHENGJIU_GET: [{ shows: 'CBChengJiuPanel', unasked: true }, () => panels.CBChengJiuPanel.redraw()],

  // The hunt

  GC_UNION_HUNT_QUERY: [{ opens: 'ClanHuntPanel', answers: PANEL_ID_2241 }, { fills: 'ClanHuntMemPanel' }],
  GC_UNION_HUNT_RESULT: { fills: 'ClanHuntPanel' },
  GC_UNION_HUNT_DABIAO: { opens: 'ClanHuntRewardPanel', answers: 'CG_UNION_HUNT_DABIAO_GET' },
  GC_UNION_HUNT_LOG_MEMBER: { fills: 'ClanHuntLogPanel', answers: 'CG_UNION_HUNT_LOG' },
  GC_UNION_HUNT_LOG_UNION: { fills: 'ClanHuntLogPanel', answers: 'CG_UNION_HUNT_LOG' },

  // Nothing shows these

  GC_UNION_BOSS_BUY: [],
  GC_UNION_WAR_RANK_REWARD: [],

  GC_UNION_RANK_BOARD: [],
  GC_UNION_BOSS_SAODANG: [],
  GC_UNION_HUNT_DABIAO_GET: [],
});
