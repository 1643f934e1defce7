import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { calendarDetails, MOST_WISHES, prizeOfTree, signInState, todayOf } from '../world/calendars';
import { claim, hadBy, READY } from '../world/gifts';
import { GOLD, JADE } from '../world/items';

/** As the client has them: its chests, too, stay claimed. */
const tellTargets = (player: Player) =>
  player.send('GC_SEVENDAYTARGET_QUERY', shownPage(player, 'GC_SEVENDAYTARGET_QUERY'));

/** Signing in, once more after a payment; the harvest, and the targets that it completes; wishes. */
export const flow: Flow = {
  CG_LOGINSIGN_GET(player, { day }) {
    const { world } = player;
    const today = shownPage(player, 'GC_LOGINSIGN_QUERY')?.days.find((entry) => entry.day === day);
    if (!today || signInState(world) !== READY) return player.say('奖励已领取');
    todayOf(world).signed.push(world.vipExp);
    player.win([today.item]);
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
  /** Only one of the two packs of a day is for nothing. */
  CG_SEVENDAYTARGET_LIBAO_BUY(player, { id }) {
    const pack = `daily pack ${id}`;
    if (hadBy(player.world).has(pack)) return player.say('已售罄');
    if (id % 10 && !player.pay([{ id: JADE, cnt: 60 }])) return;
    claim(player, pack);
    tellTargets(player);
  },
  CG_SEVENDAYTARGET_AIM_GET(player, { id }) {
    claim(player, `aim ${id}`);
    tellTargets(player);
  },
};
