import type { FirstChargeInfo } from '../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';

/** The day whose reward can be claimed, 2 or 3; 0 for none. That of the purchase comes by itself. */
export const dueDay = (tier: FirstChargeInfo | undefined) => [2, 3].find((day) => tier?.states[day - 1] === READY) ?? 0;

/** The tier that is shown first: what can be claimed, else what can be bought. */
export const firstShown = (tiers: readonly FirstChargeInfo[]) => (tiers.length > 1 && !dueDay(tiers[0]) ? 1 : 0);

/** The day on which a bought tier goes on; 0 if there is none. */
export const nextDay = ({ states }: FirstChargeInfo) => states.indexOf(OPEN) + 1;

/** Whether nothing is left to buy or to claim. */
export function isFinished(tiers: readonly FirstChargeInfo[]) {
  const [tier] = tiers;
  if (tiers.length !== 1) return !tiers.length;
  return tier.id === 1 ? tier.states.every((state) => state === CLAIMED) : tier.isBuy === 1;
}

/** What all packs at once cost, in tenths of their prices, with one decimal; 0 if they cost no less. */
export function bundleDiscount(costs: readonly number[], bundle: number) {
  const sum = costs.reduce((total, cost) => total + cost, 0);
  return sum > 0 && sum !== bundle ? Math.floor((bundle * 100) / sum) / 10 : 0;
}

/** The tier whose reward comes next: one that can be claimed, else the first unreached one, else the last. */
export function nextTier(tiers: readonly { state: number }[]) {
  const next = [READY, OPEN].map((state) => tiers.findIndex((tier) => tier.state === state)).find((at) => at >= 0);
  return next ?? Math.max(0, tiers.length - 1);
}
