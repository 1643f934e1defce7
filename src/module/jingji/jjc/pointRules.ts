import { OPEN } from '../../comp/feature/claims';

/** The bar begins so long, and grows by a stretch with every box that is reached. */
const START = 20;
const FIRST = 90;
const NEXT = 75;

/** An opponent who is so much stronger gives pause. */
const STRONG = 1.2;

export function barLength(boxes: readonly { state: number }[]) {
  return boxes.reduce((sum, { state }, index) => (state === OPEN ? sum : sum + (index ? NEXT : FIRST)), START);
}

export const isStrong = (power: number, ownPower: number) => power > STRONG * ownPower;
