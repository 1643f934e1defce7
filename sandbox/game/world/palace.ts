import { activityID } from './activities';
import { hadBy } from './gifts';
import type { World } from './World';
import { prizeAt } from './wheels';

// The exchange of the dragon palace: four tiers, whose great rewards come when all else is had.

const INCENSE = 122;
/** The place of a tier's great reward. */
const BIG = 4;
const tiers = [1, 2, 3, 4];
const places = [1, 2, 3, 4, 5, 6, 7];

export const incense = (world: World) => world.item(INCENSE)!;

export const exchangesOf = (world: World, tier: number) =>
  places.map((index) => {
    const dhID = 10 * tier + index;
    const item = prizeAt(world, tier + index);
    const state = hadBy(world).has(`palace ${dhID}`) ? 1 : 0;
    return { dhID, index, item, state, need: index === BIG ? 0 : tier };
  });

/** A tier's great reward can be claimed. */
const isReady = (world: World, tier: number) =>
  exchangesOf(world, tier).every(({ index, state }) => state === (index === BIG ? 0 : 1));

export const redTiers = (world: World) => tiers.map((tier) => (isReady(world, tier) ? 1 : 0));

export const palaceDetails = {
  GC_ABS_CAISHEN_TASK_QUERY: (world: World) => ({
    ...{ xianghuo: incense(world), taskAbsID: activityID(2390) },
    itemGroup: tiers.map((groupID, index) => ({
      ...{ groupID, items: exchangesOf(world, groupID), isRed: redTiers(world)[index] },
    })),
  }),
};
