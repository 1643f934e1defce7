import type { Flow } from '../Player';
import type { Hero } from '../world/heroes';
import { draw, jadeFor, resultOf, steleOf, ticketOf } from '../world/summons';

const DESTINY = 1;
const POINTS = 2;
const FULL = 400;

export const flow: Flow = {
  CG_DRAWCARD_DRAW(player, { drawType, costType }) {
    const { world } = player;
    const count = costType === 1 ? 1 : 10;
    const stele = steleOf(world);
    const isFree = drawType === DESTINY && count === 1 && stele.free > 0;
    if (drawType === POINTS) {
      if (stele.points < FULL) return player.say('积分不足');
      stele.points -= FULL;
    } else if (isFree) {
      stele.free--;
    } else {
      const ticket = ticketOf(world, drawType, count);
      const isShort = drawType === DESTINY && world.item(ticket.id)!.cnt < count;
      if (!player.pay([isShort ? jadeFor(world, count) : ticket])) return;
      stele.points += count;
    }
    const { heroes, weak, items } = draw(world, drawType, count);
    for (const hero of heroes) if (!weak.includes(hero)) player.send('GC_HERO_ADD', { hero });
    player.giveAll(items);
    player.send('GC_DRAWCARD_DRAW', { drawType, unused: 0, isFirst: 0, items });
    const soul = ({ id, name, color }: Hero) => ({ ...world.item(3014)!, id, icon: id, name, color, cnt: 1 });
    const cardList = heroes.map((hero) => ({ ...resultOf(hero), itemData: soul(hero) }));
    player.send('GC_DRAWCARD_DRAW_LIST', { cardList });
  },
  CG_DRAWCARD_SETSKIP(player, { isSkip }) {
    steleOf(player.world).skips = isSkip;
    player.send('GC_DRAWCARD_SETSKIP', { isSkip });
  },
};
