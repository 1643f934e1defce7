import { getBitBool } from '../../core/bits';
import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';
import { JjcGodState } from './JjcGodState';

export const JjcGodDispatch = routes({
  GC_JJCGOD_HONOR_QUERY: { opens: 'JjcGodMainPanel', answers: JjcGodState.TABS },
  GC_JJCGOD_SCHEDULE_QUERY: { opens: 'JjcGodMainPanel', answers: JjcGodState.TABS },
  GC_JJCGOD_PREJINGCAI_QUERY: { opens: 'JjcGodMainPanel', answers: JjcGodState.TABS },
  GC_JJCGOD_JINGCAI_QUERY: { opens: 'JjcGodMainPanel', answers: JjcGodState.TABS },
  GC_JJCGOD_MYMATCH_QUERY: { opens: 'JjcGodMyGamePanel', answers: PanelId.PANEL_ID_2237 },
  GC_JJCGOD_MOBAI: { fills: 'JjcGodHonorPanel' },
  GC_JJCGOD_REDFLAGS(flags) {
    JjcGodState.redGuessBefore = getBitBool(flags, 0);
    JjcGodState.redGuessInGame = getBitBool(flags, 1);
    JjcGodState.redHonor = getBitBool(flags, 2);
    if (panels.JjcGodMainPanel.isOpen) panels.JjcGodMainPanel.redraw();
  },

  GC_JJCGOD_PREJINGCAI_ROLE_LIST: { opens: 'JjcGodSelectPanel' },
  GC_JJCGOD_REWARD_QUERY: { opens: 'JjcGodRewardPanel' },
  GC_JJCGOD_DABIAO_QUERY: { opens: 'JjcGodGuessRecordPanel' },
  GC_JJCGOD_JINGCAI_LOGS: { opens: 'JjcGodGuessRecordPanel' },

  // What the server tells without being asked
  GC_JJCGOD_SUMMURY: { shows: 'JjcGodEndPanel', unasked: true },
  GC_JJCGOD_JINGCAI_RESULT: { shows: 'JjcGodGuessResultPanel', unasked: true },
  GC_JJCGOD_JINGCAI_TIP: { shows: 'JjcGodTipDialog', unasked: true },
});
