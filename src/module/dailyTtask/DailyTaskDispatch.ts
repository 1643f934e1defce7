import { routes } from '../../net/routes';

export const DailyTaskDispatch = routes({
  GC_DAILY_TASK_QUERY: { opens: 'DailyTaskPanel', answers: [2106, 2107] },
  GC_DAILY_TASK_TASK_REWARD_GET: 'DailyTaskPanel',
  GC_DAILY_TASK_LIVENESS_REWARD_GET: 'DailyTaskPanel',
  GC_DAILY_TASK_FINISH: { shows: 'DailyTaskTip', unasked: true },
});
