import type { Flow } from '../Player';
import { aimsOf, calendarDetails, MOST_WISHES, prizeOfTree, signInState, targetsOf, todayOf } from '../world/calendars';
import { claimsOf } from '../world/dailyTasks';
import { GOLD, JADE } from '../world/items';

const READY = 1;

/** Signing in, once more after a payment; the harvest, and the targets that it completes; wishes. */
export const flow: Flow = {
  CG_LOGINSIGN_GET(player) {
    const { world } = player;
    if (signInState(world) !== READY) return player.say('奖励已领取');
    todayOf(world).signed.push(world.vipExp);
    player.win([{ ...world.item(JADE)!, cnt: 100 }]);
    player.send('GC_LOGINSIGN_QUERY', calendarDetails.GC_LOGINSIGN_QUERY(world));
  },
  CG_SHOUCAI_GET(player) {
    const { world } = player;
    if (todayOf(world).hasHarvested) return player.say('暂无可收获的灵植');
    todayOf(world).hasHarvested = true;
    const item = { ...world.item(GOLD)!, cnt: 5000 };
    player.give(GOLD, item.cnt);
    player.send('GC_SHOUCAI_GET', { items: [item] });
    player.send('GC_SHOUCAI_QUERY', calendarDetails.GC_SHOUCAI_QUERY(world));
  },
  CG_ABS_DAILY_TOPUP_DO(player, { absID }) {
    const { world } = player;
    const today = todayOf(world);
    if (today.wishes >= MOST_WISHES) return player.say('许愿次数不足');
    const item = prizeOfTree(world, today.wishes++);
    player.give(item.id, item.cnt);
    player.send('GC_ABS_DAILY_TOPUP_DO', { absID, item, isReset: 0 });
    player.send('GC_ABS_DAILY_TOPUP_QUERY', { absID, ...calendarDetails.GC_ABS_DAILY_TOPUP_QUERY(world) });
  },
  CG_SEVENDAYTARGET_LIBAO_BUY(player, { id }) {
    const { world } = player;
    const pack = targetsOf(world, Math.floor(id / 10) - 50).tags[0].libaos.find((offer) => offer.id === id);
    if (!pack?.leftCnt || (pack.newPrice && !player.pay([{ ...world.item(JADE)!, cnt: pack.newPrice }]))) return;
    claimsOf(world).add(`pack ${id}`);
    player.win(pack.items);
    player.send('GC_SEVENDAYTARGET_QUERY', calendarDetails.GC_SEVENDAYTARGET_QUERY(world));
  },
  CG_SEVENDAYTARGET_AIM_GET(player, { id }) {
    const { world } = player;
    const aim = aimsOf(world, Math.floor(id / 100))
      .flat()
      .find((entry) => entry.id === id);
    if (aim?.state !== READY) return player.say('目标尚未达成');
    claimsOf(world).add(`aim ${id}`);
    player.win([{ ...world.item(JADE)!, cnt: 50 }]);
    player.send('GC_SEVENDAYTARGET_QUERY', calendarDetails.GC_SEVENDAYTARGET_QUERY(world));
  },
};
