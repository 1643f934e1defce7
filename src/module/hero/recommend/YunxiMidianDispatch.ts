import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const YunxiMidianDispatch = routes({
  GC_YUNXIMIDIAN_TUIJIAN_QUERY: [
    { fills: 'RecommendMainPanel' },
    { opens: 'RecommendPanel', answers: PanelId.PANEL_ID_1053 },
  ],
  GC_YUNXIMIDIAN_TEAM_REWARD: ['RecommendPanel', 'RecommendMainPanel'],
});
