import type { BartaskInfo } from '../../net/wire/records';

/** A task with the moment, in ms, at which the hero who is out on it comes back. */
export interface Bounty extends BartaskInfo {
  endAt: number;
}

/** How it stands with a task; whatever asks something of the player comes first. */
export const RUNNING = 1;
export const FRESH = 2;
export const FINISHED = 3;

/** From this grade on a task is too good to be thrown away unasked. */
const PRECIOUS = 4;

export const momentAfter = (seconds: number) => Date.now() + seconds * 1000;

/** A task as it has just come; how much time is left is only true for this very moment. */
export const received = (task: BartaskInfo): Bounty => ({ ...task, endAt: momentAfter(task.leftTime) });

export function stateOf({ leftTime, needTime }: BartaskInfo) {
  if (leftTime <= 0) return FINISHED;
  return leftTime === needTime ? FRESH : RUNNING;
}

/** Finished ones, fresh ones, running ones; the best first, and of those that run the one that is over first. */
export function byState(one: Bounty, other: Bounty) {
  const state = stateOf(one);
  return stateOf(other) - state || (state === RUNNING ? one.endAt - other.endAt : other.star - one.star);
}

export const isPrecious = (task: BartaskInfo) => task.star >= PRECIOUS && stateOf(task) === FRESH;

/** The heroes who are out on tasks. */
export const sentHeroes = (tasks: readonly BartaskInfo[]) =>
  new Set(tasks.filter((task) => stateOf(task) !== FRESH).map(({ heroUuids }) => heroUuids));

/** What a chunk does to the list: a long one comes in several messages, of which the last one shows it. */
export const chunkOf = (mode: number) => ({ begins: mode === 0 || mode === 3, ends: mode >= 2 });
