import type { YunxiMidianRewardInfo } from '../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';

/** How many heroes of a line-up the player has collected. */
export const collected = ({ tuiJianZhenRongHero }: YunxiMidianRewardInfo) =>
  tuiJianZhenRongHero.filter(({ isActive }) => isActive !== 0).length;

/** Flags of the reward as the server tells it. */
const TAKEN = 1;
const CAN_TAKE = 2;

/** Whether the reward can be claimed: enough heroes are enough, even before the server says so. */
export function rewardState(info: YunxiMidianRewardInfo) {
  if (info.flag === TAKEN) return CLAIMED;
  return info.flag === CAN_TAKE || collected(info) >= info.needCnt ? READY : OPEN;
}

/** The line-up that stands for each group, in the order in which the groups come. */
export function firstOfGroups(list: readonly YunxiMidianRewardInfo[]) {
  return list.filter(({ group }, index) => list.findIndex((other) => other.group === group) === index);
}
