import type { Flow } from '../Player';
import { teamsOf } from '../world/xumi';

/** Teams go to cities of the Xumi war; one that is there already leaves. Without a name all free ones go. */
export const flow: Flow = {
  CG_XMWAR_MEMBER_ON(player, { uuid, teamIndex, cityID }) {
    const { world } = player;
    const chosen = teamsOf(world).filter(({ role, index, city }) =>
      uuid ? world.roles[role].uuid === uuid && index === teamIndex : !city,
    );
    for (const team of chosen) team.city = team.city === cityID ? 0 : cityID;
    player.send('GC_XMWAR_MEMBER_ON');
    player.send('GC_XMWAR_COMBAT_UPDATE');
  },
};
