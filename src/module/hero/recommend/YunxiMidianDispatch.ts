import { routes } from '../../../net/routes';

export const YunxiMidianDispatch = routes({
  GC_YUNXIMIDIAN_TUIJIAN_QUERY: 'RecommendMainPanel',
  GC_YUNXIMIDIAN_TEAM_REWARD: ['RecommendPanel', 'RecommendMainPanel'],
});
