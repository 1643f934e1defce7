import { routes } from '../../../net/routes';

export const FubenDispatch = routes({
  GC_FUBEN_LIST: 'FubenPanel',
  GC_FUBEN_SAODANG_QUERY: { shown: 'FubenRewardPanel' },
  GC_FUBEN_REWARD_QUERY: { shown: 'FubenRewardPanel' },
  GC_FUBEN_FIRST_REWARD_QUERY: 'FubenRewardViewPanel',
});
