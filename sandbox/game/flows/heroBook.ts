import type { Flow } from '../Player';
import { hadBy } from '../world/gifts';
import { bondsOf, bookDetails, bookOf, everybody, needOf, recommended } from '../world/heroBook';
import { resultOf } from '../world/summons';

export const flow: Flow = {
  CG_HERO_TUJIAN_UP(player, { id }) {
    const { world } = player;
    const { rightStar, state, item } = bookDetails.GC_HERO_TUJIAN_UP_QUERY(world, { id });
    if (state !== 1 && state !== 2) return player.say('暂时不能提升');
    if (state === 1 && !player.pay([item])) return;
    bookOf(world).levels.set(id, rightStar);
    player.send('GC_HERO_TUJIAN_UP', { heroID: id });
    player.send('GC_HERO_TUJIAN_UP_QUERY', bookDetails.GC_HERO_TUJIAN_UP_QUERY(world, { id }));
  },
  CG_HERO_JIBAN_JIHUO(player, { jiBanID }) {
    const { info, nowStar } = bondsOf(player.world)[jiBanID - 1];
    if (nowStar < needOf(info.jiBanLv + 1)) return player.say('星数不足');
    bookOf(player.world).bonds.set(jiBanID, info.jiBanLv + 1);
    const { jiBanLv, isDot } = bondsOf(player.world)[jiBanID - 1].info;
    player.send('GC_HERO_JIBAN_JIHUO', { jiBanID, jiBanLv, isDot });
  },
  CG_YUNXIMIDIAN_TEAM_REWARD(player, { index }) {
    const { reward, flag } = recommended(player.world)[index - 1];
    if (flag) return player.say('奖励已领取');
    hadBy(player.world).add(`line-up ${index}`);
    player.send('GC_YUNXIMIDIAN_TEAM_REWARD', { index, info: recommended(player.world)[index - 1] });
    player.win([reward]);
  },
  CG_HERO_VIEW(player, { id }) {
    const hero = everybody(player.world).find((one) => one.id === id);
    if (hero) player.send('GC_HERO_VIEW', { result: resultOf(hero) });
  },
};
