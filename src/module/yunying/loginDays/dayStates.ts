import type { DayRewardListInfo } from '../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';

/** These events tell of a claimed day by this. */
const TAKEN = 3;

/** How it stands with a day, as `claims.ts` names it. */
export const stateOf = ({ state }: Pick<DayRewardListInfo, 'state'>) =>
  state === TAKEN ? CLAIMED : state === READY ? READY : OPEN;
