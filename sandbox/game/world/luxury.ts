import type { Given } from '../../../protocol/codec';
import type { LoginGiftInfo, SupremacyInfo } from '../../../src/net/wire/records';
import type { Player } from '../Player';
import { activityID } from './activities';
import { activityPoints } from './dailyTasks';
import { offer, passesOf } from './passes';
import type { World } from './World';

// Events whose steps give something to everybody, and more to whoever has paid.

const DAY = 86_400;
const [LOGINS, POINTS] = [2316, 2352];
/** How far the player is. */
const [TODAY, ACTIVE] = [4, 130];
const PRICE = 5;
const bought = new WeakMap<World, number>();

const activeOf = (world: World) => ACTIVE + (bought.get(world) ?? 0);

const flagOf = (world: World, key: string) =>
  (passesOf(world).has(`${key} free`) ? 1 : 0) + (passesOf(world).has(`${key} paid`) ? 2 : 0);

export const logins = (world: World): Given<LoginGiftInfo> => ({
  ...{ absID: activityID(LOGINS), panelID: LOGINS, leftTime: 5 * DAY, body: 1004, bodyType: 1, bodyRate: 46 },
  ...{ px: 160, py: 0, loginDay: TODAY, isBuy: passesOf(world).has('logins') ? 1 : 0 },
  list: Array.from({ length: 7 }, (_, index) => ({
    ...{ day: index + 1, freeItems: [{}], buyItems: [{}, {}], getflag: flagOf(world, `login ${index + 1}`) },
  })),
});

export const points = (world: World, panelID = POINTS): Given<SupremacyInfo> => ({
  ...{ absID: activityID(panelID), panelID, leftTime: 5 * DAY, ad: 1, body: 1007, bodyRate: 50, px: 180, py: 440 },
  ...{ nowValue: activeOf(world), isBuy: passesOf(world).has('points') ? 1 : 0, desc1: '至尊奖励', desc2: '解锁至尊' },
  list: Array.from({ length: 20 }, (_, index) => ({
    ...{ id: index + 1, value: 20 * (index + 1), freeItems: [{}], buyItems: index % 2 ? [{}, {}] : [{}] },
    getflag: flagOf(world, `step ${index + 1}`),
  })),
  ...{ canBuyProgress: 1, progressItem: activityPoints(world, activeOf(world)) },
});

/** Claims what a step owes, as one request does for both sides. */
export function claimStep(player: Player, key: string, isReached: boolean, isBought: boolean) {
  const owed = [`${key} free`, ...(isBought ? [`${key} paid`] : [])].filter((one) => !passesOf(player.world).has(one));
  if (!isReached || !owed.length) return player.say('暂无可领取的奖励');
  for (const one of owed) passesOf(player.world).add(one);
  player.win([{ ...player.world.item(102)!, cnt: 20 * owed.length }]);
}

export const isReached = {
  login: (day: number) => day <= TODAY,
  step: (world: World, id: number) => 20 * id <= activeOf(world),
};

export const pointsOffer = { price: PRICE, maxCnt: 200 };

export function buyActivity(player: Player, count: number) {
  const { world } = player;
  if (player.pay([{ ...world.item(102)!, cnt: PRICE * count }])) bought.set(world, count + (bought.get(world) ?? 0));
}

/** What unlocks the paid side; the page is told anew once it has been paid. */
export const unlockOf = (world: World, key: string, tell: (player: Player) => void) =>
  offer(world, key, 68, (player) => {
    passesOf(world).add(key);
    tell(player);
  });
