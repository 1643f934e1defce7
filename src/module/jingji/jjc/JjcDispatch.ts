import { panels } from '../../../core/panel';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';
import { routes } from '../../../net/routes';

export const JjcDispatch = routes({
  GC_JJC_ACT_LIST: 'JingjiMainPanel',
  GC_JJC_QUERY(info, opponents, topThree, unused) {
    const panel = panels.JjcPanel;
    if (panel.inStage()) panel.GC_JJC_QUERY(info, opponents, topThree, unused);
    else panel.open(info, opponents, topThree);
  },
  GC_JJC_SET_QUICK: [(isQuick) => console.log('GC_JJC_SET_QUICK', isQuick), { shown: 'JjcPanel' }],
  GC_JJC_SEASON_END() {
    if (panels.JjcPanel.inStage()) MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1013, '');
  },
  GC_JJC_REWARD_QUERY: { open: 'JjcRewardPanel' },
  GC_JJC_BEFIGHT_QUERY: { open: 'JjcAlert' },
  GC_JJC_LOGS: 'JjcLogPanel',
  GC_JJC_CHENGJIU_REWARD_QUERY: 'JjcChengjiuPanel',
  GC_JJC_CHENGJIU_REWARD_GET: ['JjcChengjiuPanel', (_id, isRed) => panels.JjcPanel.GC_JJC_CHENGJIU_REWARD_GET(isRed)],
});
