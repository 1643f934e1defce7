import type { Given } from '../../../protocol/codec';
import type { LoginGiftInfo, SupremacyInfo } from '../../../src/net/wire/records';
import type { Player } from '../Player';
import { activityID } from './activities';
import { activityPoints } from './dailyTasks';
import { CLAIMED, gift, hadBy } from './gifts';
import type { World } from './World';

// Events whose steps give something to everybody, and more to whoever has paid.

const DAY = 86_400;
const [LOGINS, POINTS] = [2316, 2352];
/** What their steps are named after. */
export const luxury: Record<number, string> = { [LOGINS]: 'logins', [POINTS]: 'points' };
/** How far the player is. */
const [TODAY, ACTIVE] = [4, 130];
const PRICE = 5;
const bought = new WeakMap<World, number>();

const activeOf = (world: World) => ACTIVE + (bought.get(world) ?? 0);

/** A step gives something to everybody, and more to whoever has paid; its flag tells of each by a bit. */
function step(world: World, event: string, id: number, isReached: boolean, more: number) {
  const free = gift(world, `${event} ${id} free`, isReached);
  const paid = gift(world, `${event} ${id} paid`, isReached && hadBy(world).has(event), more);
  const getflag = Number(free.state === CLAIMED) + 2 * Number(paid.state === CLAIMED);
  return { freeItems: free.items, buyItems: paid.items, getflag };
}

export const logins = (world: World): Given<LoginGiftInfo> => ({
  ...{ absID: activityID(LOGINS), panelID: LOGINS, leftTime: 5 * DAY, body: 1004, bodyType: 1, bodyRate: 46 },
  ...{ px: 160, py: 0, loginDay: TODAY, isBuy: hadBy(world).has('logins') ? 1 : 0 },
  list: Array.from({ length: 7 }, (_, index) => ({
    ...{ day: index + 1, ...step(world, 'logins', index + 1, index < TODAY, 2) },
  })),
});

export const points = (world: World, panelID = POINTS): Given<SupremacyInfo> => ({
  ...{ absID: activityID(panelID), panelID, leftTime: 5 * DAY, ad: 1, body: 1007, bodyRate: 50, px: 180, py: 440 },
  ...{ nowValue: activeOf(world), isBuy: hadBy(world).has('points') ? 1 : 0, desc1: '至尊奖励', desc2: '解锁至尊' },
  list: Array.from({ length: 20 }, (_, index) => ({
    ...{ id: index + 1, value: 20 * (index + 1) },
    ...step(world, 'points', index + 1, 20 * (index + 1) <= activeOf(world), 1 + (index % 2)),
  })),
  ...{ canBuyProgress: 1, progressItem: activityPoints(world, activeOf(world)) },
});

export const pointsOffer = { price: PRICE, maxCnt: 200 };

export function buyActivity(player: Player, count: number) {
  const { world } = player;
  if (player.pay([{ id: 102, cnt: PRICE * count }])) bought.set(world, count + (bought.get(world) ?? 0));
}
