import type { Flow, Player } from '../Player';
import { makeQuickRises, makeTargets, refund, rollbackCost } from '../world/furnace';
import { addHero } from '../world/heroes';
import { giveAway } from './heroStars';

export const flow: Flow = {
  CG_HECHENG_HERO_ONEKEY_DO(player, { indexes }) {
    const { world } = player;
    const rows = makeQuickRises(world).filter(({ own }) => indexes.includes(Number(own.bagIndex)));
    for (const { own, given } of rows) {
      giveAway(
        player,
        given.map(({ id }) => id),
        given.map(({ bagIndex }) => Number(bagIndex)),
      );
      own.star++;
      player.send('GC_HERO_ADD', { hero: own });
    }
    player.send('GC_HECHENG_HERO_ONEKEY_DO', { heroes: rows.map(({ own }) => own), items: [] });
    player.send('GC_HECHENG_HERO_QUERY', { list: makeTargets(world) });
  },

  CG_HERO_HUITUI_QUERY(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    if (!hero) return;
    const after = { ...hero, star: 5, lv: 1 };
    const items = refund(player.world, hero);
    const cost = rollbackCost(player.world);
    player.send('GC_HERO_HUITUI_QUERY', { heroUuid, before: hero, after, cost, items, heroes: [after] });
  },

  CG_HERO_HUITUI(player, { heroUuid }) {
    const hero = find(player, heroUuid);
    const cost = rollbackCost(player.world);
    if (!hero || !player.pay([cost])) return;
    const items = refund(player.world, hero);
    player.giveAll(items);
    Object.assign(hero, { star: 5, lv: 1 });
    const copy = addHero(player.world.heroes, hero.id);
    for (const changed of [hero, copy]) player.send('GC_HERO_ADD', { hero: changed });
    player.send('GC_HERO_HUITUI', { heroUuid, hero, items, heroes: [hero, copy] });
  },
};

const find = ({ world }: Player, uuid: string) => world.heroes.find(({ heroUuid }) => heroUuid === uuid);
