import type { UpStarPlanBoxInfo } from '../../net/wire/records';
import { claimableFirst } from '../comp/feature/claims';

export const chestsInOrder = (chests: readonly UpStarPlanBoxInfo[]) =>
  [...chests].sort((one, other) => claimableFirst(one, other) || one.needCnt - other.needCnt);

const BAR_WIDTH = 241;

/** A plan without an end is full. */
export const chestBar = (count: number, most: number) =>
  count >= most || most === 0 ? BAR_WIDTH : Math.floor((count / most) * BAR_WIDTH);

/** What is not reached yet reads like the rest of its row. */
export const progressLook = { short: '#66635e' };
