import type { UnionHongbaoEntry, UnionHongbaoInfo, UnionHongbaoTask } from '../../../net/wire/records';

/** A packet of which the player can still take his share, or has taken it. */
export const CAN_GRAB = 1;
export const GRABBED = 2;

/** How far the player's own packet is. */
export const CAN_SEND = 1;
export const SENT = 2;

export const grabOrder = (one: UnionHongbaoEntry, other: UnionHongbaoEntry) => one.status - other.status;

const sendRanks = [CAN_SEND, 0, SENT];
export function sendOrder(one: UnionHongbaoTask, other: UnionHongbaoTask) {
  return sendRanks.indexOf(one.status) - sendRanks.indexOf(other.status) || one.order - other.order;
}

/** Who has got most; of several, who came first. */
export function bestGrab(grabs: readonly UnionHongbaoInfo[]) {
  return grabs.reduce<UnionHongbaoInfo | undefined>((best, grab) => {
    const isBetter = !best || grab.zuanshi > best.zuanshi || (grab.zuanshi === best.zuanshi && grab.ts < best.ts);
    return isBetter ? grab : best;
  }, undefined);
}
