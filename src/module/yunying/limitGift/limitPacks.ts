import { LimitLibaoInfo } from '../../../net/wire/records';

/** A pack with the moment, in ms, at which it goes. */
export interface Pack extends LimitLibaoInfo {
  end: number;
}

const SWING_FRAMES = 500;
const SWING = 8;
const BUBBLES = 5;

/** Packs that have just come. */
export function withEnds(packs: readonly LimitLibaoInfo[], now = Date.now()): Pack[] {
  return packs.map((pack) => Object.assign(new LimitLibaoInfo(), pack, { end: now + pack.leftTime * 1000 }));
}

/** What ends first comes first. Of a pack that was told twice, the last word counts. */
export function inOrder(packs: readonly Pack[]) {
  const byID = new Map(packs.map((pack) => [pack.id, pack]));
  return [...byID.values()].sort((one, other) => one.end - other.end || one.id - other.id);
}

/** How far a bubble is from its rest height: all of them swing, each a little later than the one before. */
export function bob(frame: number, bubble: number) {
  return SWING * Math.sin(2 * Math.PI * ((frame % SWING_FRAMES) / SWING_FRAMES + bubble / BUBBLES));
}
