import type { ClientFields } from '../../src/net/wire/messages';
import type { Player } from './Player';
import type { Topic } from './panels';

export type Request = keyof ClientFields;
type Answer<Name extends Request> =
  readonly Topic[] | ((player: Player, fields: ClientFields[Name]) => readonly Topic[]);

/** Requests whose answers don't carry their name, or of which several are needed. Add a row for a new one. */
export const answers: { [Name in Request]?: Answer<Name> } = {
  // Nothing comes back
  CG_AA_DISCONNECT: [],
  CG_ENTER_SCENE_OK: [],
  CG_LEAVE_SCENE: [],
  CG_GUIDE_LEVELUP_CLOSE: [],
  CG_COMBAT_READY_CLOSE: [],
  CG_GCLD_LEAVE: [],
  CG_COMMON_AD_CLOSE: [],
  CG_ABS_DRAWHERO_AD_NOMORE: [],
  CG_ABS_ZHUANPAN_AD_NOMORE: [],
  CG_MARBLE_GAME_OP: [],

  // More than the own answer
  CG_UNION_QUERY: ({ world }) => (world.myClan ? ['UNION_MSG', 'UNION_CHANGE_LIMIT_QUERY'] : ['UNION_QUERY']),

  // Items, heroes, growth
  CG_HERO_UP_DO_ONEKEY: ['HERO_UP_DO', 'HERO_UP_QUERY'],
  CG_COMBAT_PET_QUERY: ['COMBAT_PET_QUERY', 'COMBAT_PET_LIST'],
  CG_COMBAT_BACKUP_QUERY: ['COMBAT_BACKUP_BASE', 'COMBAT_BACKUP_LIST'],
  CG_ZHUZHAN_EQUIP_PUTOFF_QUICK: ['ZHUZHAN_EQUIP'],
  CG_ZHUZHAN_EQUIP_MASTER_QUERY: ['ZHUZHAN_EQUIP_MASTE_QUERY'],
  CG_PET_SUIPIAN_FENJIE_DO: ['PET_SUIPIN_FENJIE_DO'],
  CG_FABAO_LIANXIN_INPUT_DO: ['FABAO_LIANXIN_QUERY'],

  // Tasks and modes
  CG_TJMAZE_DIFF_SELECT: ['TJMAZE_QUERY'],
  CG_BARTASK_GET_DO: ['BARTASK_UPDATE'],
  CG_BARTASK_QUICK_FINISH: ['BARTASK_UPDATE'],
  CG_DEVIL_SKILL_USE: ['DEVIL_CD'],

  // Clans
  CG_UNION_GUJIAN_TASK_GET: ['UNION_GUJIAN_TASK_GET', 'UNION_GUJIAN_ICON'],
  CG_UNION_BOSS_KILL_REWARD: ['UNION_BOSS_KILL_REWARD_LIST', 'UNION_BOSS_KILL_REWARD'],
  CG_UNION_BOSS_KILL_REWARD_GET: ['UNION_BOSS_KILL_REWARD_LIST', 'UNION_BOSS_KILL_REWARD'],
  CG_UNION_HUNT_LOG: (_, { page }) => [page === 1 ? 'UNION_HUNT_LOG_MEMBER' : 'UNION_HUNT_LOG_UNION'],
  CG_UNION_HONGBAO_QUERY: (_, { type }) =>
    type === 0 ? ['UNION_HONGBAO_QUERY_GET', 'UNION_HONGBAO_REDFLAG'] : ['UNION_HONGBAO_QUERY_SEND'],
  CG_UNION_WUXINGJING_SELECT: (_, { choice }) => (choice === 1 ? [] : ['UNION_WUXINGJING_FINISH']),

  // Contests
  CG_KINGWAR_MINGREN_QUERY: (_, { checkType }) => [
    checkType === 1 ? 'KINGWAR_MINGREN_LOGIC' : 'KINGWAR_MINGREN_MIDDLE',
  ],
  CG_ZHUTIANKING_JINGCAI_RECORD: ['SZHUTIANKING_JINGCAI_RECORD'],
  CG_GCLD_QUERY: ['GCLD_ENTER'],
  CG_GCLD_ONE_KEY: ['GCLD_ONEKEY_LEFTTIME'],
  CG_HEROWAR_CHOOSE_HERO_DO: ['HEROWAR_BUZHEN'],
  CG_KINGBATTLE_REWARD_QUERY: (_, { rtype }) => [rtype === 3 ? 'KINGBATTLE_REWARD_RANK' : 'KINGBATTLE_REWARD_QUERY'],

  // Shops and events
  CG_ONLINE_GET_REWARD: ['ONLINE_REWARD_DATA'],
  CG_ONLINE_GET_REWARD_FINALL: ['ONLINE_REWARD_DATA'],
  CG_THOUSAN_DRAW_TASK_GET: ['THOUSAND_DRAW_TASK_QUERY'],
  CG_HEROSTAR_PLAN_HERO_SELECT: ['HEROSTAR_PLAN_QUERY'],
};

/** Requests that start or repeat a fight. */
export const isFight = (name: Request) =>
  /VIDEO|REPEAT/.test(name)
    ? name !== 'CG_COMBAT_VIDEO_SHARE'
    : ['CG_SANJIETOP_JINGCAI_COMBAT', 'CG_ZHUTIANKING_ROUND_COMBAT', 'CG_KINGBATTLE_MATCH_OK'].includes(name);

/** A message that is of no use without another just before it. */
export const heralds: { [Name in Topic]?: Topic } = {
  COMBAT_READY: 'COMBAT_READY_OBJLIST',
  COMBAT_POS_QUERY: 'COMBAT_READY_OBJLIST',
  COMBAT_START: 'COMBAT_FRAME',
  TOWER_KING_QUERY: 'TOWER_KING_LIST',
  KINGBATTLE_REWARD_QUERY: 'KINGBATTLE_REWARD_LIST',
  JJCTEAM_BOARD_QUERY: 'JJCTEAM_BOARD_LIST',
  ICESWORD_HELP_FRIEND_QUERY: 'ICESWORD_HELP_FRIEND_LIST',
  TUTENG_LV_QUERY: 'TUTENG_RED_TAG',
  TUTENG_STAR_QUERY: 'TUTENG_RED_TAG',
  TUTENG_JIE_QUERY: 'TUTENG_RED_TAG',
  TUTENG_BASE_QUERY: 'TUTENG_RED_TAG',
  SUIPIAN_HERO_USE: 'SUIPIAN_HERO_FENBAO',
};
