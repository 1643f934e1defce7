import { routes } from '../../../net/routes';

export const FanpaiDispatch = routes({
  GC_FANPAI_QUERY: 'FanpaiPanel',
  GC_FANPAI_GAME_DETAIL: 'FanpaiPanel',
  GC_FANPAI_DO: 'FanpaiPanel',
  GC_FANPAI_REDFLAG: ['FanpaiPanel', 'FanpaiTaskPanel'],
  GC_FANPAI_TASK_QUERY: 'FanpaiTaskPanel',
  GC_FANPAI_CHENGJIU_QUERY: 'FanpaiTaskPanel',
  GC_FANPAI_DAILY_REWARD_RESET_QUERY: 'FanpaiResetPanel',
});
