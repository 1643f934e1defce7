import type { Flow, Player } from '../Player';
import { claim } from '../world/gifts';
import { buyActivity, logins, points, pointsOffer } from '../world/luxury';
import { offer } from '../world/payments';

const tellLogins = (player: Player) => player.send('GC_ABS_LOGINHL_QUERY', { info: logins(player.world) });
const tellPoints = (player: Player) => player.send('GC_ABS_SUPREMACY_QUERY', { info: points(player.world) });
const items = [{}, {}, {}, {}, {}, {}];

export const flow: Flow = {
  CG_ABS_LOGINHL_BUY_DETAIL(player, { absID }) {
    const buyItem = offer(player.world, 'logins', 68, tellLogins);
    player.send('GC_ABS_LOGINHL_BUY_DETAIL', { absID, buyItem, itemList: items });
  },
  CG_ABS_LOGINHL_GET(player, { day }) {
    claim(player, `logins ${day}`);
    tellLogins(player);
  },
  CG_ABS_SUPREMACY_BUY_DETAIL(player, { absID }) {
    const buyItem = offer(player.world, 'points', 68, tellPoints);
    player.send('GC_ABS_SUPREMACY_BUY_DETAIL', { absID, ad: 1, buyItem, itemList: items });
  },
  CG_ABS_SUPREMACY_GET(player, { id }) {
    claim(player, `points ${id}`);
    tellPoints(player);
  },
  CG_ABS_SUPREMACY_HUOYUE_QUERY: (player, { absID }) =>
    player.send('GC_ABS_SUPREMACY_HUOYUE_QUERY', { absID, item: {}, ...pointsOffer }),
  CG_ABS_SUPREMACY_HUOYUE_BUY(player, { count }) {
    buyActivity(player, count);
    tellPoints(player);
  },
};
