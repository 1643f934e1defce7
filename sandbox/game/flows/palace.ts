import type { Flow } from '../Player';
import { hadBy } from '../world/gifts';
import { exchangesOf, incense, redTiers } from '../world/palace';

export const flow: Flow = {
  CG_ABS_CAISHEN_TASK_DH(player, { absID, groupID, dhID }) {
    const { world } = player;
    const exchange = exchangesOf(world, groupID).find((one) => one.dhID === dhID && !one.state);
    if (!exchange || (exchange.need && !player.pay([{ ...incense(world), cnt: exchange.need }]))) return;
    hadBy(world).add(`palace ${dhID}`);
    player.win([exchange.item]);
    const { cnt } = incense(world);
    player.send('GC_ABS_CAISHEN_TASK_DH', { absID, groupID, dhID, cnt, isRedList: redTiers(world) });
  },
};
