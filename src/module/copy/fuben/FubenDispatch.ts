import { panels } from '../../../core/panel';
import { routes } from '../../../net/routes';

export const FubenDispatch = routes({
  GC_FUBEN_LIST(chapters, isRed, unused) {
    console.log('GC_FUBEN_LIST', chapters, isRed, unused);
    if (panels.FubenPanel.inStage()) panels.FubenPanel.reflush(chapters, isRed);
    else panels.FubenPanel.open(chapters, isRed);
  },
  GC_FUBEN_SAODANG_QUERY: { shown: 'FubenRewardPanel' },
  GC_FUBEN_REWARD_QUERY: { shown: 'FubenRewardPanel' },
  GC_FUBEN_FIRST_REWARD_QUERY(...rewards) {
    const panel = panels.FubenRewardViewPanel;
    if (panel.inStage()) panel.GC_FUBEN_FIRST_REWARD_QUERY(...rewards);
    else panel.open(...rewards);
  },
});
