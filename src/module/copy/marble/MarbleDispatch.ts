import { routes } from '../../../net/routes';

export const MarbleDispatch = routes({
  GC_MARBLE_QUERY: 'MarblePanel',
  GC_MARBLE_GAME_DETAIL: 'MarblePanel',
  GC_MARBLE_GAME_START: 'MarblePanel',
  GC_MARBLE_GAME_STOP: 'MarblePanel',
  GC_MARBLE_REDFLAG: ['MarblePanel', 'MarbleTaskPanel'],
  GC_MARBLE_TASK_QUERY: 'MarbleTaskPanel',
  GC_MARBLE_CHENGJIU_QUERY: 'MarbleTaskPanel',
  GC_MARBLE_DAILY_REWARD_RESET_QUERY: 'MarbleResetPanel',
});
