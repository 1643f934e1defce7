import { getLang } from '../../../core/screen';
import type { List } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { DayRewardInfo, DayRewardListInfo } from '../../../net/wire/records';
import type { DayCell, DayGift } from '../../comp/feature/DayCell';
import { stateOf } from './dayStates';

/** Shows the days of an event with the first gift of each. */
export function showDays(
  list: List,
  { absID, list: days }: DayRewardInfo,
  look: Pick<DayGift, 'hasRed' | 'isQuiet'> = {},
) {
  list.renderHandler = (cell: DayCell, _index, day: DayRewardListInfo) => {
    const gift = { text: getLang('第{1}天', [day.day]), item: day.reward1[0], state: stateOf(day), ...look };
    const claim = () => MsgSender.CG_ABS_DAYREWARD_GET(absID, day.day);
    cell.show(gift, { claim, answer: 'GC_ABS_DAYREWARD_QUERY' });
  };
  list.array = days;
}
