import type { Flow, Player } from '../Player';
import { attrsOf } from '../world/growth';
import type { Hero } from '../world/heroes';
import { GOLD } from '../world/items';
import { flow as growth, tellHero } from './hero';
import { giveAway } from './heroStars';

const HERO_EXP = 202;
const SPIRIT_JADE = 103;
/** What a saint has without a link. */
const ALONE = { lv: 1, star: 5, linkHeroUuid: '' };

export const flow: Flow = {
  CG_HERO_CHONGSHENG_QUERY: (player, { heroUuid }) =>
    player.send('GC_HERO_CHONGSHENG_QUERY', { heroUuid, backItem: refund(player, find(player, heroUuid)) }),
  CG_HERO_CHONGSHENG(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    const items = refund(player, hero);
    player.giveAll(items);
    change(player, hero, { lv: 1 });
    player.send('GC_HERO_CHONGSHENG', { heroUuid, items });
  },
  CG_HERO_SHENMO_LINK_QUERY(player, { heroUuid, linkHeroUuid }) {
    const [hero, core] = [find(player, heroUuid), find(player, linkHeroUuid)];
    const newHeroSimple = core;
    const [oldAttr, newAttr] = [attrsOf(hero, hero.lv), attrsOf({ ...hero, star: core.star }, core.lv)];
    player.send('GC_HERO_SHENMO_LINK_QUERY', {
      heroUuid,
      linkHeroUuid,
      oldHeroSimple: hero,
      newHeroSimple,
      oldAttr,
      newAttr,
    });
  },
  CG_HERO_SHENMO_LINK_DO(player, { heroUuid, linkHeroUuid }) {
    const [hero, { lv, star }] = [find(player, heroUuid), find(player, linkHeroUuid)];
    const oldAttr = attrsOf(hero, hero.lv);
    change(player, hero, { lv, star, linkHeroUuid });
    player.send('GC_HERO_SHENMO_LINK_DO', { heroUuid, newHeroSimple: hero, oldAttr, newAttr: attrsOf(hero, lv) });
  },
  CG_HERO_SHENMO_UNLINK_QUERY(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    const cost = { ...player.world.item(SPIRIT_JADE)!, cnt: 100 };
    const core = find(player, String(hero.linkHeroUuid));
    const pair = { linkHeroUuid: core.heroUuid, oldHeroSimple: hero, newHeroSimple: core };
    player.send('GC_HERO_SHENMO_UNLINK_QUERY', { heroUuid, ...pair, cost });
  },
  CG_HERO_SHENMO_UNLINK_DO(player, { heroUuid }) {
    if (!player.pay([{ id: SPIRIT_JADE, cnt: 100 }])) return;
    change(player, find(player, heroUuid), ALONE);
    player.send('GC_HERO_SHENMO_UNLINK_DO', { heroUuid });
  },
  CG_HERO_SHENMO_FAXIANG_QUERY(player, { heroUuid }) {
    const { faXiangLv } = find(player, heroUuid);
    const conList = [3, 4].map((star) => ({ type: 3, camp: 0, star, cnt: 1 }));
    player.send('GC_HERO_SHENMO_FAXIANG_QUERY', { info: { heroUuid, skill: turn(Number(faXiangLv) + 1), conList } });
  },
  CG_HERO_SHENGMO_FAXIANG_DO(player, { heroUuid, itemIDs, selectIndexes }) {
    if (itemIDs.length !== 2) return player.say('材料不足');
    const hero = find(player, heroUuid);
    giveAway(player, itemIDs, selectIndexes);
    change(player, hero, { faXiangLv: Number(hero.faXiangLv) + 1 });
    player.send('GC_HERO_SHENGMO_FAXIANG_DO', { hero, skill: turn(Number(hero.faXiangLv)), items: [] });
  },
  CG_HERO_SHENMO_FAXIANG_SKILL_QUERY(player, { heroID, faXiangLv }) {
    const skillList = Array.from({ length: 15 }, (_, index) => turn(index + 1));
    player.send('GC_HERO_SHENMO_FAXIANG_SKILL_QUERY', { heroID, faXiangLv, skillList });
  },
};

const find = ({ world }: Player, uuid: string) =>
  world.heroes.find(({ heroUuid }) => heroUuid === uuid) ?? world.heroes[0];

const turn = (lv: number) => ({ id: 3001, icon: 3001, lv: Math.min(lv, 15) });

/** What his levels have cost. */
function refund({ world }: Player, { lv }: Hero) {
  const levels = (lv * (lv - 1)) / 2;
  const costs = { [GOLD]: 300, [HERO_EXP]: 80 };
  return Object.entries(costs).flatMap(([id, each]) =>
    levels ? [{ ...world.item(Number(id))!, cnt: each * levels }] : [],
  );
}

/** The client hears of the hero as he is now. */
function change(player: Player, hero: Hero, changes: Partial<Hero>) {
  Object.assign(hero, changes);
  player.send('GC_HERO_ADD', { hero });
  tellHero(player, hero);
  growth.CG_HERO_UP_QUERY?.(player, { heroUuid: hero.heroUuid });
}
