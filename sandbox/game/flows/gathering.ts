import type { Flow, Player } from '../Player';
import { collection, gathered, gatheringDetails, gatheringOf, idleSeconds } from '../world/gathering';
import { JADE } from '../world/items';

const QUICK_SECONDS = 7200;

export const flow: Flow = {
  CG_STOVE_JULING_GET(player) {
    const seconds = idleSeconds(player.world);
    if (!gathered(player.world, seconds).length) return player.say('暂无可领取的收益');
    gatheringOf(player.world).since = Date.now();
    collect(player, seconds);
  },

  CG_STOVE_JULING_LIAN(player) {
    const left = gatheringOf(player.world);
    if (left.free) left.free--;
    else if (!left.paid) return player.say('次数不足');
    else if (player.pay([{ id: JADE, cnt: 50 }])) left.paid--;
    else return;
    player.send('GC_STOVE_JULING_LIAN');
    collect(player, QUICK_SECONDS);
    player.send('GC_STOVE_JULING_LIAN_QUERY', gatheringDetails.GC_STOVE_JULING_LIAN_QUERY(player.world));
  },
};

function collect(player: Player, seconds: number) {
  player.giveAll(gathered(player.world, seconds));
  player.send('GC_STOVE_JULING_GET', collection(player.world, seconds));
  player.send('GC_STOVE_JULING_QUERY', gatheringDetails.GC_STOVE_JULING_QUERY(player.world));
}
