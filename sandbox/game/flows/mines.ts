import type { Flow } from '../Player';
import { JADE } from '../world/items';
import { mineDetails, refiningOf } from '../world/mines';

export const flow: Flow = {
  CG_MINE_TOUCH: (player, { mineID }) =>
    player.send('GC_MINE_INFO_QUERY', mineDetails.GC_MINE_INFO_QUERY(player.world, { mineID })),
  CG_MINE_ROLE_LIST_REFRESH: (player, asked) =>
    player.send('GC_MINE_ROLE_LIST', mineDetails.GC_MINE_ROLE_LIST(player.world, asked, 8)),
  CG_MINE_ROBCNCT_BUY(player) {
    const { robs } = refiningOf(player.world);
    if (!robs.leftRobBuyCnt || !player.pay([{ id: JADE, cnt: Number(robs.robBuyPrice) }])) return;
    robs.leftRobCnt = Number(robs.leftRobCnt) + 1;
    robs.leftRobBuyCnt = Number(robs.leftRobBuyCnt) - 1;
    player.send('GC_MINE_ROBCNCT_BUY', { robInfo: robs });
  },
};
