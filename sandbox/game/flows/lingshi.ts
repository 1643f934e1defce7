import type { Flow } from '../Player';
import {
  bookOf,
  detailOf,
  findSpirit,
  growthOf,
  levelState,
  lingshiDetails as pages,
  prices,
  raiseCap,
  seatsOf,
  starStep,
} from '../world/lingshi';

/** What changes a spirit; all that is only asked answers itself. */
export const flow: Flow = {
  CG_TUTENG_ACTIVE(player, { id }) {
    const spirit = findSpirit(player.world, id);
    if (!player.pay(prices.wake(player.world, spirit))) return;
    growthOf(spirit).isAwake = true;
    spirit.lv = 1;
    player.send('GC_TUTENG_ACTIVE', { tuTeng: detailOf(player.world, spirit) });
    player.send('GC_TUTENG_LIST', pages.GC_TUTENG_LIST(player.world));
  },
  CG_TUTENG_TUJIAN_UP(player, { tuTengID }) {
    const spirit = findSpirit(player.world, tuTengID);
    if (bookOf(spirit).status !== 1) return player.say('条件不足');
    growthOf(spirit).book++;
    player.send('GC_TUTENG_TUJIAN_UP', { info: bookOf(spirit) });
    player.send('GC_TUTENG_DOT', pages.GC_TUTENG_DOT(player.world));
  },
  CG_TUTENG_LV_DO(player, { tuTengID }) {
    const spirit = findSpirit(player.world, tuTengID);
    const isBreak = levelState(spirit) === 2;
    if (!player.pay(prices.level(player.world, spirit))) return;
    if (isBreak) raiseCap(spirit);
    else spirit.lv++;
    player.send('GC_TUTENG_LV_DO', { tuTengID });
    player.send('GC_TUTENG_LV_QUERY', pages.GC_TUTENG_LV_QUERY(player.world, { tuTengID }));
  },
  CG_TUTENG_STAR_DO(player, { tuTengID }) {
    const spirit = findSpirit(player.world, tuTengID);
    const starUp = starStep(spirit);
    if (!player.pay(prices.star(player.world, spirit))) return;
    spirit.star++;
    player.send('GC_TUTENG_STAR_DO', { tuTengID, starUp });
    player.send('GC_TUTENG_STAR_QUERY', pages.GC_TUTENG_STAR_QUERY(player.world, { tuTengID }));
  },
  CG_TUTENG_JIE_DO(player, { tuTengID }) {
    const spirit = findSpirit(player.world, tuTengID);
    if (!player.pay(prices.stage(player.world, spirit))) return;
    spirit.lv++;
    const { skillDesc2 } = detailOf(player.world, spirit);
    player.send('GC_TUTENG_JIE_DO', { tuTengID, jie: spirit.lv, skillDesc: skillDesc2 });
    player.send('GC_TUTENG_JIE_QUERY', pages.GC_TUTENG_JIE_QUERY(player.world, { tuTengID }));
  },
  CG_TUTENG_ZHUZHAN_PUT(player, { id, pos, heroUuid }) {
    const spirit = findSpirit(player.world, id);
    growthOf(spirit).seats[pos - 1] = heroUuid;
    player.send('GC_TUTENG_ZHUZHAN_PUT', { info: seatsOf(spirit) });
  },
  CG_TUTENG_ZHUZHAN_YUMING(player, { tuTengID, flags }) {
    const spirit = findSpirit(player.world, tuTengID);
    growthOf(spirit).orders = [...flags];
    player.send('GC_TUTENG_ZHUZHAN_PUT', { info: seatsOf(spirit) });
  },
};
