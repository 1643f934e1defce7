import type { Flow, Player } from '../Player';
import { anyPoint, OWN, others } from '../world/room';

/** How often one of the others sets out for somewhere, in ms. */
const STROLL = 400;

/** Whoever is in the room, with what makes the others walk about there. */
const strolls = new WeakMap<Player, ReturnType<typeof setInterval>>();

export const flow: Flow = {
  CG_MMO_SCENE_ENTER_OK(player) {
    const units = others(player.world);
    for (const obj of units) player.send('GC_MMO_OBJ_ADD', { stamp: Date.now(), obj, isEntering: 0 });
    const walkers = units.filter(({ speed }) => speed);
    leave(player);
    const stroll = setInterval(() => {
      if (!player.connection) return leave(player);
      const { objID } = walkers[Math.floor(Math.random() * walkers.length)];
      const [{ x, y }, corner] = [anyPoint(), anyPoint()];
      if (objID % 2) player.send('GC_MMO_OBJ_MOVE', { stamp: Date.now(), objID, x, y });
      else player.send('GC_MMO_OBJ_ROUTE', { stamp: Date.now(), objID, route: [corner.x, corner.y, x, y] });
    }, STROLL);
    strolls.set(player, stroll);
  },

  /** The own figure moves by the answer alone. */
  CG_MMO_OBJ_ROUTE: (player, { route }) => player.send('GC_MMO_OBJ_ROUTE', { stamp: Date.now(), objID: OWN, route }),
  CG_MMO_OBJ_MOVE: (player, { x, y }) => player.send('GC_MMO_OBJ_MOVE', { stamp: Date.now(), objID: OWN, x, y }),
  CG_MMO_LEAVE: leave,
};

function leave(player: Player) {
  clearInterval(strolls.get(player));
  strolls.delete(player);
}
