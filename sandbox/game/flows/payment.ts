import type { Values } from '../../../protocol/samples';
import type { ServerMessage } from '../fill';
import type { Flow, Player } from '../Player';
import { isRecord, itemsIn } from '../pages';
import { contentOf, hadBy, READY } from '../world/gifts';
import { JADE } from '../world/items';
import { saleOf } from '../world/payments';
import { gainVip } from './offers';

/** What counts the sales of a pack, or tells of them, by the names that records have for it. */
const counters = ['curCnt', 'nowCnt', 'buyCnt', 'nowBuy', 'isBuy', 'isTqActive', 'state', 'cnt', 'flag'];

/** The entry that offers a pack, wherever it stands in a page. */
function offerIn(page: Values, buyID: number): Values | undefined {
  const parts = Object.values(page).flat().filter(isRecord);
  return parts.some((part) => part.buyID === buyID)
    ? page
    : parts.map((part) => offerIn(part, buyID)).find((found) => found !== undefined);
}

function findOffer({ world }: Player, buyID: number) {
  for (const [key, { page }] of world.pages) {
    const offer = offerIn(page, buyID);
    if (offer) return { name: key.split(' ')[0] as ServerMessage, page, offer };
  }
  return undefined;
}

const packOf = (offer: Values | undefined, buyID: number) =>
  Object.values(offer ?? {})
    .flat()
    .find((part) => isRecord(part) && part.buyID === buyID) as Values | undefined;

/** Whoever buys all packs of a page together has each of them. */
function sell(offer: Values) {
  const counter = counters.find((name) => name in offer);
  if (counter) offer[counter] = Number(offer[counter]) + 1;
  else if ('leftCnt' in offer) offer.leftCnt = Number(offer.leftCnt) - 1;
  else for (const part of Object.values(offer).flat().filter(isRecord)) if ('buyItem' in part) sell(part);
}

/** The money for a pack has come: the player gets what is in it, and its page tells that it is sold. */
export function deliver(player: Player, buyID: number) {
  const { world } = player;
  const sale = saleOf(world, buyID);
  const found = sale ? undefined : findOffer(player, buyID);
  const pack = packOf(found?.offer, buyID);
  const cost = Number(sale?.cost ?? pack?.cost ?? 30);
  world.hasPaid = true;
  player.send('GC_BUY_OK', { buyItem: { ...pack, buyID } });
  player.send('GC_FIRST_CHARGE_LOGIN', { id: 1 });
  gainVip(player, 10 * cost);
  const items = sale ? contentOf(world, sale.name) : itemsIn(found?.offer ?? {});
  if (sale) {
    hadBy(world).add(sale.name);
    sale.tell(player);
  } else if (found) {
    sell(found.offer);
    player.send(found.name, found.page as never);
  }
  // Some packs are claimed once they are paid for.
  if (found?.offer.state !== READY) player.win(items.length ? items : [{ id: JADE, cnt: 10 * cost }]);
}

export const flow: Flow = {
  CG_BUY_CHECK(player, { buyID }) {
    const pack = packOf(findOffer(player, buyID)?.offer, buyID);
    player.send('GC_BUY_CHECK', { count: 1, buyItem: { ...pack, buyID } });
  },
};
