import type { Player } from '../Player';
import { JADE } from './items';
import { perWorld } from './perWorld';
import type { World } from './World';

// What has been paid for, and claimed, of passes and funds.

export const passesOf = perWorld((): Set<string> => new Set<string>());

export const [OPEN, READY, CLAIMED] = [0, 1, 2];

/** How it stands with a reward that is reached or not. */
export const stateOf = (world: World, key: string, isReached: boolean) =>
  passesOf(world).has(key) ? CLAIMED : isReached ? READY : OPEN;

/** Claims all rewards of these that are ready, or says that none is. */
export function claimAll(player: Player, rewards: Readonly<Record<string, number>>) {
  const ready = Object.keys(rewards).filter((key) => rewards[key] === READY);
  for (const key of ready) passesOf(player.world).add(key);
  if (ready.length) player.win([{ ...player.world.item(JADE)!, cnt: 10 * ready.length }]);
  else player.say('暂无可领取的奖励');
}

type HandOver = (player: Player) => void;

/** Packs whose money changes more than their own page, by what they are and by what is paid. */
const counters = new WeakMap<World, { ids: Map<string, number>; work: Map<number, HandOver> }>();

export function offer(world: World, key: string, cost: number, handOver: HandOver) {
  const counter = counters.get(world) ?? { ids: new Map(), work: new Map() };
  counters.set(world, counter);
  const buyID = counter.ids.get(key) ?? world.nextBuyID();
  counter.ids.set(key, buyID);
  counter.work.set(buyID, handOver);
  return { buyID, cost, region: 'CN' };
}

export const handOver = (world: World, buyID: number) => counters.get(world)?.work.get(buyID);
