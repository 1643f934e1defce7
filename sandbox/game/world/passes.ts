import type { World } from './World';

// What has been paid for, and claimed, of passes and funds.

const records = new WeakMap<World, Set<string>>();

export function passesOf(world: World) {
  const done = records.get(world) ?? new Set<string>();
  records.set(world, done);
  return done;
}

export const [OPEN, READY, CLAIMED] = [0, 1, 2];

/** How it stands with a reward that is reached or not. */
export const stateOf = (world: World, key: string, isReached: boolean) =>
  passesOf(world).has(key) ? CLAIMED : isReached ? READY : OPEN;

/** Packs whose money changes more than their own page: who hands them over, by what is paid. */
const counters = new WeakMap<World, Map<number, () => void>>();

export function offer(world: World, cost: number, handOver: () => void) {
  const counter = counters.get(world) ?? new Map<number, () => void>();
  counters.set(world, counter);
  const buyID = world.nextBuyID();
  counter.set(buyID, handOver);
  return { buyID, cost, region: 'CN' };
}

export const handOver = (world: World, buyID: number) => counters.get(world)?.get(buyID);
