import type { Flow } from '../Player';
import { helpersOf, keep, lineUpDetails, lineUpsOf, petIcons } from '../world/lineUps';

/** What the player changes about his line-ups; what he only asks for answers itself. */
export const flow: Flow = {
  CG_COMBAT_POS_UPDATE(player, { combatType, positions, flag }) {
    keep(player, combatType, positions, flag === 0);
    player.say('阵容已保存');
  },

  CG_COMBAT_PET_POS_DO(player, { petIDs }) {
    lineUpsOf(player.world).pets = [...petIDs];
    player.send('GC_COMBAT_PET_POS_DO', { pets: petIcons(player.world), isRed: 0 });
    player.send('GC_COMBAT_PET_QUERY', lineUpDetails.GC_COMBAT_PET_QUERY(player.world));
  },

  CG_COMBAT_BACKUP_DO(player, { heroUuids }) {
    const { world } = player;
    const lineUps = lineUpsOf(world);
    lineUps.helpers = heroUuids.split('|').filter(Boolean);
    for (const [type, spots] of lineUps.spots) {
      const others = spots.filter(({ uuid }) => !lineUps.helpers.includes(uuid));
      lineUps.spots.set(type, others);
    }
    player.send('GC_COMBAT_BACKUP_DO', { heroes: helpersOf(world), isRed: 0 });
  },

  /** Takes a hero out of all line-ups, or the one he is linked to, so that he can help. */
  CG_COMBAT_BACKUP_DOWN(player, { heroUuid }) {
    const { world } = player;
    const { spots } = lineUpsOf(world);
    const stands = (hero?: string) => [...spots.values()].flat().some(({ uuid }) => uuid === hero);
    const linked = world.heroes.find((hero) => hero.heroUuid === heroUuid)?.linkHeroUuid;
    const leaving = !stands(heroUuid) && linked ? linked : heroUuid;
    for (const [type, places] of spots)
      spots.set(
        type,
        places.filter(({ uuid }) => uuid !== leaving),
      );
    const heroID = world.heroes.find((hero) => hero.heroUuid === leaving)?.id;
    player.send('GC_COMBAT_BACKUP_DOWN', { heroUuid: leaving, heroID, flag: 1, heroes: helpersOf(world) });
  },
};
