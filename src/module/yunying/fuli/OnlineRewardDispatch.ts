import { routes } from '../../../net/routes';

export const OnlineRewardDispatch = routes({
  GC_ONLINE_REWARD_DATA: { opens: 'OnlineRewardPanel', answers: 2501 },
});
