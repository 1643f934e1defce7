import type { Flow, Player } from '../Player';
import { buyActivity, claimStep, isReached, logins, points, pointsOffer, unlockOf } from '../world/luxury';
import { passesOf } from '../world/passes';

const tellLogins = (player: Player) => player.send('GC_ABS_LOGINHL_QUERY', { info: logins(player.world) });
const tellPoints = (player: Player) => player.send('GC_ABS_SUPREMACY_QUERY', { info: points(player.world) });
const items = [{}, {}, {}, {}, {}, {}];

export const flow: Flow = {
  CG_ABS_LOGINHL_BUY_DETAIL(player, { absID }) {
    const buyItem = unlockOf(player.world, 'logins', tellLogins);
    player.send('GC_ABS_LOGINHL_BUY_DETAIL', { absID, buyItem, itemList: items });
  },
  CG_ABS_LOGINHL_GET(player, { day }) {
    claimStep(player, `login ${day}`, isReached.login(day), passesOf(player.world).has('logins'));
    tellLogins(player);
  },
  CG_ABS_SUPREMACY_BUY_DETAIL(player, { absID }) {
    const buyItem = unlockOf(player.world, 'points', tellPoints);
    player.send('GC_ABS_SUPREMACY_BUY_DETAIL', { absID, ad: 1, buyItem, itemList: items });
  },
  CG_ABS_SUPREMACY_GET(player, { id }) {
    claimStep(player, `step ${id}`, isReached.step(player.world, id), passesOf(player.world).has('points'));
    tellPoints(player);
  },
  CG_ABS_SUPREMACY_HUOYUE_QUERY: (player, { absID }) =>
    player.send('GC_ABS_SUPREMACY_HUOYUE_QUERY', { absID, item: {}, ...pointsOffer }),
  CG_ABS_SUPREMACY_HUOYUE_BUY(player, { count }) {
    buyActivity(player, count);
    tellPoints(player);
  },
};
