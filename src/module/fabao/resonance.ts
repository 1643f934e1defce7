import type { FabaoGongmingInfo, FabaoInfo } from '../../net/wire/records';

const INACTIVE = -1;

/** Whether all treasures of a group are strong enough for its next level. */
export const canRise = ({ lv, maxLv, faBaos }: FabaoGongmingInfo) =>
  lv < maxLv && faBaos.every((treasure) => treasure.lv >= lv + 1);

/** Whether a treasure holds its group up. */
export function isBehind({ lv }: FabaoInfo, group: FabaoGongmingInfo) {
  if (lv < 0) return lv === INACTIVE;
  return group.lv < group.maxLv && lv < group.lv + 1;
}

type Step = 'activate' | 'rise' | 'top';

export function stepOf({ lv, maxLv }: FabaoGongmingInfo): Step {
  if (lv === INACTIVE) return 'activate';
  return lv < maxLv ? 'rise' : 'top';
}
