import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';
import { routes } from '../../../net/routes';

export const JjcDispatch = routes({
  GC_JJC_ACT_LIST: { opens: 'JingjiMainPanel', answers: PanelId.PANEL_ID_1101 },
  GC_JJC_QUERY: {
    opens: 'JjcPanel',
    answers: [PanelId.PANEL_ID_1013, 'CG_JJC_TARGET_REFRESH', 'CG_JJC_BOARD_MOBAI', 'CG_JJC_BOX_GET'],
  },
  GC_JJC_SET_QUICK: [(isQuick) => console.log('GC_JJC_SET_QUICK', isQuick), { fills: 'JjcPanel' }],
  GC_JJC_SEASON_END() {
    if (panels.JjcPanel.inStage()) MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1013, '');
  },
  GC_JJC_REWARD_QUERY: { opens: 'JjcRewardPanel' },
  GC_JJC_BEFIGHT_QUERY: { shows: 'JjcAlert', unasked: true },
  GC_JJC_LOGS: { opens: 'JjcLogPanel' },
  GC_JJC_CHENGJIU_REWARD_QUERY: { opens: 'JjcChengjiuPanel' },
  GC_JJC_CHENGJIU_REWARD_GET: [{ fills: 'JjcChengjiuPanel' }, { fills: 'JjcPanel' }],
});
