import { milestoneLength } from '../../../core/display/bar';
import type { QingshiBuffer, QingshiInfo } from '../../../net/wire/records';

export const WAVES = 12;

/** The rewards of a level stand so far apart along the bar. */
const stretches = [80, 150, 170];

export const barLength = (waves: number, { items }: QingshiInfo) =>
  milestoneLength(
    waves,
    items.slice(0, stretches.length).map(({ cnt }) => cnt),
    stretches,
  );

/** Waves beside whose nodes there is room on the left. */
const leftWaves = [1, 2, 6, 7, 11];

/** On which side of its node the best wave is marked; nowhere at the beginning and at the end. */
export function markerSide(best: number) {
  if (best <= 0 || best >= WAVES) return undefined;
  return leftWaves.includes(best) ? 'left' : 'right';
}

/** The best buffs first, then those that the player has most of. */
export const byWorth = (one: QingshiBuffer, other: QingshiBuffer) =>
  other.color - one.color || other.cnt - one.cnt || one.bufferID - other.bufferID;

/** Where the cards of so many offers stand. */
export const cardPlaces: readonly (readonly number[])[] = [[], [281], [127, 423], [58, 281, 504]];

/** Kinds of heroes that a buff is for. */
export const FOR_CAMP = 1;
export const FOR_JOB = 2;
export const FOR_HERO = 3;
