import type { Player } from '../Player';
import { perWorld } from './perWorld';
import type { World } from './World';

/** Something that money buys, which changes more than its own page. */
interface Sale {
  name: string;
  cost: number;
  /** Shows the pages anew. */
  tell(player: Player): void;
}

const counter = perWorld(() => ({ ids: new Map<string, number>(), sales: new Map<number, Sale>() }));

/** What it costs to have something. Once that is paid, `hadBy` knows it, and the player gets the gift of that name. */
export function offer(world: World, name: string, cost: number, tell: Sale['tell']) {
  const { ids, sales } = counter(world);
  const buyID = ids.get(name) ?? world.nextBuyID();
  ids.set(name, buyID);
  sales.set(buyID, { name, cost, tell });
  return { buyID, cost, region: 'CN' };
}

export const saleOf = (world: World, buyID: number) => counter(world).sales.get(buyID);
