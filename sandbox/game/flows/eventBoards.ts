import type { Flow } from '../Player';
import { hide } from '../world/eventBoards';

export const flow: Flow = {
  CG_DAILYTOPUP_NOSHOW_SET(player, { isHidden }) {
    hide(player.world, isHidden === 1);
    player.send('GC_DAILYTOPUP_NOSHOW_SET', { checkHide: isHidden });
  },
};
