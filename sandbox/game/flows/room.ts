import type { Flow, Player } from '../Player';
import { anyPoint, attemptsOf, BEASTS, OWN, others, ownFigure, placeOf, strikeBeast } from '../world/room';
import { skip } from './arenas';

/** How often one of the others sets out for somewhere, in ms. */
const STROLL = 400;
/** The first id of other players' figures; each sees his own as `OWN`. */
const GUESTS = 200;

interface Guest {
  /** What others know his figure by. */
  objID: number;
  /** Makes those walk about who are nobody's. */
  stroll: ReturnType<typeof setInterval>;
}

/** Whoever is in the room. */
const guests = new Map<Player, Guest>();
let arrivals = 0;

const figureOf = (player: Player, { objID }: Guest) => ({ ...ownFigure(player.world), objID });

/** Tells all others who are in the room. */
function tell<Name extends Parameters<Player['send']>[0]>(
  from: Player,
  ...message: Parameters<typeof from.send<Name>>
) {
  for (const player of guests.keys()) if (player !== from) player.send(...message);
}

export const flow: Flow = {
  CG_MMO_SCENE_ENTER_OK(player) {
    leave(player);
    const units = others(player.world);
    const walkers = units.filter(({ speed }) => speed);
    const stamp = Date.now();
    for (const obj of units) player.send('GC_MMO_OBJ_ADD', { stamp, obj, isEntering: 0 });
    for (const [other, there] of guests) player.send('GC_MMO_OBJ_ADD', { stamp, obj: figureOf(other, there) });
    const stroll = setInterval(() => {
      if (!player.connection) return leave(player);
      const { objID } = walkers[Math.floor(Math.random() * walkers.length)];
      const [{ x, y }, corner] = [anyPoint(), anyPoint()];
      if (objID % 2) player.send('GC_MMO_OBJ_MOVE', { stamp: Date.now(), objID, x, y });
      else player.send('GC_MMO_OBJ_ROUTE', { stamp: Date.now(), objID, route: [corner.x, corner.y, x, y] });
    }, STROLL);
    const guest = { objID: GUESTS + (arrivals++ % 1000), stroll };
    guests.set(player, guest);
    tell(player, 'GC_MMO_OBJ_ADD', { stamp, obj: figureOf(player, guest), isEntering: 1 });
  },

  /** The own figure moves by the answer alone. */
  CG_MMO_OBJ_ROUTE(player, { route }) {
    const stamp = Date.now();
    player.send('GC_MMO_OBJ_ROUTE', { stamp, objID: OWN, route });
    const guest = guests.get(player);
    if (!guest || !route.length) return;
    const [x, y] = route.slice(-2);
    Object.assign(placeOf(player.world), { x, y });
    tell(player, 'GC_MMO_OBJ_ROUTE', { stamp, objID: guest.objID, route });
  },
  CG_MMO_OBJ_MOVE: (player, { x, y }) => player.send('GC_MMO_OBJ_MOVE', { stamp: Date.now(), objID: OWN, x, y }),
  CG_MMO_LEAVE: leave,
  CG_DEVIL_SET_QUICK(player, { isQuick }) {
    skip(player, BEASTS, isQuick);
    player.send('GC_DEVIL_SET_QUICK', { isQuick });
  },
};

/** However hard it was, it costs one of the day's attempts. */
export function strike(player: Player, bossID: number) {
  const beast = strikeBeast(player.world, bossID);
  if (beast) player.send('GC_DEVIL_BOSS_UPDATE', { bossID, hpRate: beast.hpRate, reviveTime: beast.reviveTime });
  player.send('GC_DEVIL_NOWCNT_UPDATE', { nowCnt: attemptsOf(player.world).left });
}

function leave(player: Player) {
  const guest = guests.get(player);
  if (!guest) return;
  clearInterval(guest.stroll);
  guests.delete(player);
  tell(player, 'GC_MMO_OBJ_DEL', { stamp: Date.now(), objID: guest.objID });
}
