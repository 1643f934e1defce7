import type { PassRewardTier } from '../../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../../comp/feature/claims';
import type { PassTier } from '../../../comp/feature/PassTrack';

/** From one tier to the next. */
export const STEP = 126;
/** How far the bar grows before the first tier, and what sticks out of a tier. */
const BEFORE_FIRST = 52;
const TIP = 2;
/** So many tiers are seen before the one that the player is on the way to. */
const SEEN_BEFORE = 3;
const MOST_PAID = 2;

/** How a tier's free and paid rewards stand, by its status. */
const states = [
  [OPEN, OPEN],
  [READY, READY],
  [CLAIMED, READY],
  [CLAIMED, CLAIMED],
];

type Need = Pick<PassRewardTier, 'needProcess'>;

/** The tier that the player is on the way to; the last one when he has reached them all. */
export function currentTier(tiers: readonly Need[], points: number) {
  const next = tiers.findIndex(({ needProcess }) => needProcess > points);
  return next < 0 ? tiers.length - 1 : next;
}

export const firstSeen = (tiers: readonly Need[], points: number) =>
  Math.max(0, currentTier(tiers, points) - SEEN_BEFORE);

/** How long the bar is that leads to the present points. */
export function reachedLength(tiers: readonly Need[], points: number) {
  const current = currentTier(tiers, points);
  if (current < 0 || points <= 0) return 0;
  const need = tiers[current].needProcess;
  if (current === 0) return (need > 0 ? points / need : 1) * BEFORE_FIRST + TIP;
  const before = tiers[current - 1].needProcess;
  const share = need > before ? (points - before) / (need - before) : 1;
  return (current - 1) * STEP + STEP / 2 + share * STEP + TIP;
}

/** The same within the list: it ends with the last tier. */
export function listLength(tiers: readonly Need[], points: number) {
  const whole = tiers.length * STEP - STEP / 2;
  const last = tiers.at(-1);
  return last && points >= last.needProcess ? whole : Math.min(whole, reachedLength(tiers, points));
}

export function passTier(
  { needProcess, rewardFree, rewardLock, status }: PassRewardTier,
  isUnlocked: boolean,
): PassTier {
  const [free, paid] = states[status] ?? states[0];
  const paidState = paid === READY && !isUnlocked ? OPEN : paid;
  return {
    value: needProcess,
    free: rewardFree.slice(0, 1).map((item) => ({ item, state: free })),
    paid: rewardLock.slice(0, MOST_PAID).map((item) => ({ item, state: paidState })),
  };
}
