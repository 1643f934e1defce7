import { getBitBool } from '../../../../core/bits';
import type { ItemData } from '../../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../../comp/feature/claims';
import type { PassTier } from '../../../comp/feature/PassTrack';

/** A step that gives something to everybody, and more to whoever has paid. */
export interface Step {
  /** What reaches it. */
  need: number;
  label?: string;
  freeItems: readonly ItemData[];
  buyItems: readonly ItemData[];
  getflag: number;
}

const [FREE_BIT, PAID_BIT] = [0, 1];
const MOST_PAID = 2;

const stateOf = (isClaimed: boolean, isReached: boolean) => (isClaimed ? CLAIMED : isReached ? READY : OPEN);

export function tierOf(
  { need, label, freeItems, buyItems, getflag }: Step,
  value: number,
  isBought: boolean,
): PassTier {
  const isReached = value >= need;
  const free = stateOf(getBitBool(getflag, FREE_BIT), isReached);
  const paid = stateOf(getBitBool(getflag, PAID_BIT), isReached && isBought);
  return {
    ...{ value: need, label },
    free: freeItems.slice(0, 1).map((item) => ({ item, state: free })),
    paid: buyItems.slice(0, MOST_PAID).map((item) => ({ item, state: paid })),
  };
}

/** The first step that has been reached and still gives something; -1 for none. */
export const firstOwed = (steps: readonly Pick<Step, 'need' | 'getflag'>[], value: number, isBought: boolean) =>
  steps.findIndex(
    ({ need, getflag }) =>
      value >= need && (!getBitBool(getflag, FREE_BIT) || (isBought && !getBitBool(getflag, PAID_BIT))),
  );
