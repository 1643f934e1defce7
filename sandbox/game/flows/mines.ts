import type { Flow } from '../Player';
import { JADE } from '../world/items';
import { refiningOf } from '../world/mines';

export const flow: Flow = {
  CG_MINE_ROBCNCT_BUY(player) {
    const { robs } = refiningOf(player.world);
    player.give(JADE, -Number(robs.robBuyPrice));
    robs.leftRobCnt = Number(robs.leftRobCnt) + 1;
    robs.leftRobBuyCnt = Number(robs.leftRobBuyCnt) - 1;
    player.send('GC_MINE_ROBCNCT_BUY', { robInfo: robs });
  },
};
