import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

const { PANEL_ID_1021 } = PanelId;

export const KingBattleDispatch = routes({
  GC_KINGBATTLE_QUERY: [
    // Nobody who still looks at the arenas is left without a page.
    { opens: 'KingWarPanel', unasked: true, when: () => panels.KingWarDoorPanel.inSight },
    { close: 'KingWarDoorPanel' },
    { opens: 'KingWarPanel', answers: [PANEL_ID_1021, 'CG_KINGBATTLE_SELECT', 'CG_KINGBATTLE_TILI_BUY'] },
  ],
  GC_KINGBATTLE_SELECT_QUERY: { opens: 'KingWarDoorPanel', answers: PANEL_ID_1021 },
  GC_KINGBATTLE_DO_SURE: { shows: 'KingWarPanel', answers: 'CG_KINGBATTLE_MATCH' },
  /** The fight begins only when the client has presented it. */
  GC_KINGBATTLE_MATCH: { opens: 'KingWarMatchPanel', answers: 'CG_KINGBATTLE_DO_SURE', unasked: true },
  GC_KINGBATTLE_REWARD_QUERY: { opens: 'KingWarRewardPanel', answers: 'CG_KINGBATTLE_REWARD_GET' },
  GC_KINGBATTLE_REWARD_RANK: { opens: 'KingWarRewardPanel', answers: 'CG_KINGBATTLE_REWARD_QUERY' },
  GC_KINGBATTLE_REWARD_LIST: { fills: 'KingWarRewardPanel' },
  GC_KINGBATTLE_LOGS: { opens: 'KingWarRecordPanel' },
  GC_KINGBATTLE_FIGHT_CONDITION: 'CombatReady',
  GC_KINGBATTLE_FIGHT_FINISH: { fills: 'KingWarUpPanel' },
});
