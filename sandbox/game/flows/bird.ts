import type { Flow, Player } from '../Player';
import { claimChests, gameDetails, gamesOf } from '../world/games';
import { JADE } from '../world/items';

const tell = (player: Player, absID: number) =>
  player.send('GC_ABS_MERRY_GAME_QUERY', gameDetails.GC_ABS_MERRY_GAME_QUERY(player.world, { panelParam: absID }));

/** A flight lies with the client; the server counts the tries. */
export const flow: Flow = {
  CG_ABS_MERRY_GAME_START(player, { absID }) {
    const { bird, runs } = gamesOf(player.world);
    const { info } = gameDetails.GC_ABS_MERRY_GAME_QUERY(player.world, { panelParam: absID });
    if (!runs.has('bird')) {
      if (bird.free < info.maxFreeCnt) bird.free++;
      else if (bird.bought >= info.maxBuyCnt) return player.say('今日次数已用完');
      else if (!player.pay([{ id: JADE, cnt: info.buyCost }])) return;
      else bird.bought++;
      runs.add('bird');
    }
    const counts = {
      curCnt: bird.free,
      maxFreeCnt: info.maxFreeCnt,
      curBuyCnt: bird.bought,
      maxBuyCnt: info.maxBuyCnt,
    };
    const units = [-200, -100, 0, 100, 200].map((y, index) => ({ id: index + 1, weight: 100, y }));
    player.send('GC_ABS_MERRY_GAME_START', { absID, ...counts, item: { ...player.world.item(122)!, cnt: 1 }, units });
  },
  CG_ABS_MERRY_GAME_FINISH(player, { absID, nowScore, itemCnt }) {
    const { days, bird, runs } = gamesOf(player.world);
    if (!runs.delete('bird')) return tell(player, absID);
    days.bird.point += nowScore;
    bird.items += itemCnt;
    if (itemCnt) player.give(122, itemCnt);
    tell(player, absID);
  },
  CG_ABS_MERRY_GAME_DAILY_REWARD_GET(player, { absID }) {
    claimChests(player, 'bird');
    tell(player, absID);
  },
};
