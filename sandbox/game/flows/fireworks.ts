import type { Flow } from '../Player';
import { shownPage } from '../pages';
import { JADE } from '../world/items';

/** The feast for the champion of the peak: he is praised, and his fireworks bring something to everybody. */
export const flow: Flow = {
  CG_KINGWAR_GOD_MOBAI_DO(player, { rank }) {
    const page = shownPage(player, 'GC_KINGWAR_MINGREN_LOGIC');
    const champion = page?.benfuList[rank - 1];
    if (champion && !champion.isMobai) Object.assign(champion, { isMobai: 1, mobaiCnt: champion.mobaiCnt + 1 });
    player.send('GC_KINGWAR_GOD_MOBAI_DO', { rank, descList: page?.descList });
  },
  CG_KINGWAR_MINGREN_LIHUA_DO(player) {
    const page = shownPage(player, 'GC_KINGWAR_MINGREN_LOGIC');
    if (page) page.liHuaRankRed = 0;
    player.send('GC_KINGWAR_MINGREN_LIHUA_DO', { liHuaRank: 1, liHuaRankRed: 0 });
  },
  CG_KINGWAR_MINGREN_LIHUA_GET(player, { rank }) {
    const page = shownPage(player, 'GC_KINGWAR_MINGREN_LOGIC');
    if (!page?.giftList.includes(rank)) return player.say('奖励已领取');
    page.giftList = page.giftList.filter((gift) => gift !== rank);
    player.send('GC_KINGWAR_MINGREN_LIHUA_GET', { rank });
    player.win([{ id: JADE, cnt: 50 }]);
  },
};
