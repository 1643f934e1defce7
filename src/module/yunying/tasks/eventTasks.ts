import type { List } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { QunxingInfo } from '../../../net/wire/records';
import { claimableFirst } from '../../comp/feature/claims';
import { type GoalActions, showGoals } from '../../comp/feature/goals';

/** Claims a task of an event. */
export const claimTask = (absID: number) => (index: number) => MsgSender.CG_ABS_QUNXING_GET(absID, index);

/** Lists the tasks of an event: what can be claimed first, what was claimed last, else as the server sends them. */
export function showTasks(list: List, { absID, task: tasks }: QunxingInfo, look: Partial<GoalActions> = {}) {
  const goals = [...tasks].sort(claimableFirst).map(({ index, desc: text, nowCnt, maxCnt, state, items }) => {
    return { key: index, text, now: nowCnt, need: maxCnt, state, items };
  });
  const colors = { short: '#9b4e41' };
  showGoals(list, goals, { colors, ...look, claim: claimTask(absID), answer: 'GC_ABS_QUNXING_QUERY', isOrdered: true });
}
