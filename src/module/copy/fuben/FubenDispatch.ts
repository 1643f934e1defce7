import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const FubenDispatch = routes({
  GC_FUBEN_LIST: [
    (...fields) => console.log('GC_FUBEN_LIST', ...fields),
    { opens: 'FubenPanel', answers: PanelId.PANEL_ID_1010 },
  ],
  GC_FUBEN_SAODANG_QUERY: { shown: 'FubenRewardPanel' },
  GC_FUBEN_REWARD_QUERY: { shown: 'FubenRewardPanel' },
  GC_FUBEN_FIRST_REWARD_QUERY: { opens: 'FubenRewardViewPanel' },
});
