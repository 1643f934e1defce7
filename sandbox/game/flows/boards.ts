import type { Flow } from '../Player';
import { sayings, setBubbles } from '../world/boards';

export const flow: Flow = {
  CG_BUBBLE_SET(player, { selectedIdxs }) {
    const { world } = player;
    setBubbles(world, selectedIdxs);
    player.send('GC_BUBBLE_SET');
    player.send('GC_BUBBLE_LOGIN', {
      ...{ topRoleName: world.me.name, topRoleBody: world.me.body, toptuTengBody: 0 },
      bubbles: selectedIdxs.map((id) => ({ id, desc: sayings[id - 1], isChoose: 1 })),
    });
  },
};
