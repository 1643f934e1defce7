import type { Flow, Player } from '../Player';
import { type FundPage, fundDetails, rewardsOf } from '../world/funds';
import { claimAll, stateOf } from '../world/passes';

/** Which rewards of a fund a claim is for. */
const kinds = ['', 'free', 'paid'];

const only = (rewards: Record<string, number>, kind: string) =>
  Object.fromEntries(Object.entries(rewards).filter(([key]) => key.includes(kind)));

const tell = (player: Player, page: FundPage) => player.send(page, fundDetails[page](player.world) as never);

export const flow: Flow = {
  CG_SUPER_FUND_GET(player) {
    claimAll(player, only(rewardsOf(player.world, 'month', 30), 'paid'));
    tell(player, 'GC_SUPER_FUND_QUERY');
  },
  CG_SUPER_FUND_FULI_GET(player, { id }) {
    claimAll(player, { [`welfare ${id}`]: stateOf(player.world, `welfare ${id}`, id <= 2) });
    tell(player, 'GC_SUPER_FUND_FULI_QUERY');
  },
  CG_GROW_FUND_GET(player, fields) {
    const kind = Number(Object.values(fields).at(-1));
    claimAll(player, only(rewardsOf(player.world, 'growth', 12), kinds[kind]));
    tell(player, 'GC_GROW_FUND_QUERY');
  },
  CG_ZEROBUY_GET(player) {
    claimAll(player, rewardsOf(player.world, 'zero', 12));
    tell(player, 'GC_ZEROBUY_QUERY');
  },
};
