import type { Flow } from '../Player';
import { exchangesOf, incense, redTiers } from '../world/palace';
import { passesOf } from '../world/passes';

export const flow: Flow = {
  CG_ABS_CAISHEN_TASK_DH(player, { absID, groupID, dhID }) {
    const { world } = player;
    const exchange = exchangesOf(world, groupID).find((one) => one.dhID === dhID && !one.state);
    if (!exchange || (exchange.need && !player.pay([{ ...incense(world), cnt: exchange.need }]))) return;
    passesOf(world).add(`palace ${dhID}`);
    player.win([exchange.item]);
    const { cnt } = incense(world);
    player.send('GC_ABS_CAISHEN_TASK_DH', { absID, groupID, dhID, cnt, isRedList: redTiers(world) });
  },
};
