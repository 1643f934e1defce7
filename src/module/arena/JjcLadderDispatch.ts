import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const JjcLadderDispatch = routes({
  GC_JJC_LADDER_QUERY: {
    opens: 'ArenaPanel',
    answers: [PanelId.PANEL_ID_2223, 'CG_JJC_LADDER_REFRESH', 'CG_JJC_LADDER_SAODANG'],
  },
  GC_JJC_LADDER_MOBAI: { fills: 'ArenaPanel' },
  GC_JJC_LADDER_BUYCNT: { fills: 'ArenaPanel' },
  GC_JJC_LADDER_SET_QUICK: { fills: 'ArenaPanel' },
  GC_JJC_LADDER_LOGS: { opens: 'ArenaRecordPanel' },
  GC_JJC_LADDER_REWARD_QUERY: { opens: 'ArenaRewardPanel' },
});
