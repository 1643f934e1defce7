import { milestoneLength } from '../../../core/display/bar';
import { OPEN } from './claims';

export interface BarScale {
  /** Parts of the bar before 0 and behind the last chest. */
  inset?: readonly [number, number];
  /** How far each chest stands from the one before, where that isn't as far as its goal is. */
  stretches?: readonly number[];
}

export interface Milestone {
  need: number;
  state: number;
}

/** How far along a bar of this length each chest stands. */
export function chestPlaces(chests: readonly Milestone[], length: number, { inset = [0, 0], stretches }: BarScale) {
  const [before, behind] = inset;
  if (stretches) {
    let place = before;
    return chests.map((_chest, index) => (place += stretches[index] ?? 0));
  }
  const most = Math.max(1, ...chests.map(({ need }) => need));
  return chests.map(({ need }) => before + (need / most) * (length - before - behind));
}

/** How much of the bar is full: always what lies before 0. Where the server calls a chest reached, it comes up to it. */
export function filledLength(value: number, chests: readonly Milestone[], places: readonly number[], before = 0) {
  const steps = places.map((place, index) => place - (places[index - 1] ?? before));
  const reached = chests.reduce((most, { need, state }) => (state === OPEN ? most : Math.max(most, need)), value);
  const goals = chests.map(({ need }) => need);
  if (!chests.length) return 0;
  return before + (reached > 0 ? milestoneLength(reached, goals, steps) : 0);
}
