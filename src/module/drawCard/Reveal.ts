import type { DrawResult } from '../../net/wire/records';

/** All cards lie open from the start. */
export const AT_ONCE = -1;

/** A quality below it is shown at once; whoever draws by the thousand waits only for the best. */
const firstHidden = (type: number) => (type === 0 ? 6 : 5);

export const isGood = ({ isHero, heroSimple }: DrawResult, type: number) =>
  isHero !== 0 && heroSimple !== null && heroSimple.color >= firstHidden(type);

/**
 * How far a reveal is: the cards come in one by one, the good ones face down. Then each of these waits for a tap, which
 * turns it and presents its hero; and when none is left, a tap ends it all.
 */
export class Reveal {
  private coming: number;
  private covered: number[] = [];
  private isTurning = false;

  constructor(
    results: readonly DrawResult[],
    readonly type: number,
  ) {
    const isOpen = type <= AT_ONCE;
    this.coming = isOpen ? 0 : results.length;
    if (!isOpen) this.covered = results.flatMap((result, index) => (isGood(result, type) ? index : []));
  }

  isCovered(index: number) {
    return this.covered.includes(index);
  }

  /** What the player is told: that a tap turns a card, or that he has seen them all. */
  get stage(): 'coming' | 'turning' | 'over' {
    if (this.coming) return 'coming';
    return this.isTurning || this.covered.length ? 'turning' : 'over';
  }

  /** A card has come in. True with the last one. */
  cameIn() {
    this.coming = Math.max(0, this.coming - 1);
    return this.coming === 0;
  }

  /** The card that is turned next, unless there is none to turn now. */
  turn(): number | undefined {
    if (this.coming || this.isTurning || !this.covered.length) return undefined;
    this.isTurning = true;
    return this.covered.shift();
  }

  /** Its hero has been presented. */
  turned() {
    this.isTurning = false;
  }
}
