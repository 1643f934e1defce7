import type { Flow, Player } from '../Player';
import { type FundPage, fundDetails } from '../world/funds';
import { claim } from '../world/gifts';

const tell = (player: Player, page: FundPage) => player.send(page, fundDetails[page](player.world) as never);

export const flow: Flow = {
  CG_SUPER_FUND_GET(player) {
    claim(player, 'month paid');
    tell(player, 'GC_SUPER_FUND_QUERY');
  },
  CG_SUPER_FUND_FULI_GET(player, { id }) {
    claim(player, `welfare ${id}`);
    tell(player, 'GC_SUPER_FUND_FULI_QUERY');
  },
  CG_GROW_FUND_GET(player, { kind }) {
    claim(player, kind === 1 ? 'growth free' : 'growth paid');
    tell(player, 'GC_GROW_FUND_QUERY');
  },
  CG_ZEROBUY_GET(player) {
    claim(player, 'zero');
    tell(player, 'GC_ZEROBUY_QUERY');
  },
};
