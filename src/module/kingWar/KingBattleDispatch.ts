import { panels } from '../../core/panel';
import { routes } from '../../net/routes';

export const KingBattleDispatch = routes({
  GC_KINGBATTLE_QUERY: [{ close: 'KingWarDoorPanel' }, 'KingWarPanel'],
  GC_KINGBATTLE_DO_SURE: 'KingWarPanel',
  GC_KINGBATTLE_SELECT_QUERY: 'KingWarDoorPanel',
  GC_KINGBATTLE_MATCH: 'KingWarMatchPanel',
  GC_KINGBATTLE_REWARD_QUERY: (type, score, _unused, ...level) =>
    panels.KingWarRewardPanel.GC_KINGBATTLE_REWARD_QUERY(type, score, ...level),
  GC_KINGBATTLE_REWARD_RANK: 'KingWarRewardPanel',
  GC_KINGBATTLE_REWARD_LIST: 'KingWarRewardPanel',
  GC_KINGBATTLE_LOGS: 'KingWarRecordPanel',
  GC_KINGBATTLE_FIGHT_CONDITION: 'CombatReady',
  GC_KINGBATTLE_FIGHT_FINISH: 'KingWarUpPanel',
});
