import type { Flow, Player } from '../Player';
import { boothOf, packsOf, drawDetails as pages, tickets } from '../world/draws';
import { claim } from '../world/gifts';

/** What draws treasures. */
const TREASURES = 503;

const shops = {
  ...{ RUYIPAINT: tickets.pets, LIUGEN_DRAW: tickets.roots, TIANGONG_DRAW: tickets.weapons },
  ...{ LIUJINDRAW: tickets.spirits, LONGTENGSEA: tickets.souls, TIANZUNDRAW: TREASURES },
};

/** The packs that go with the draws are all sold in the same way. */
const packs = Object.entries(shops).flatMap(([shop, ticket]) => {
  const page = `GC_${shop}_LIBAO_QUERY` as keyof typeof pages;
  const buy = (player: Player, { id }: { id: number }) => {
    const pack = packsOf(player.world, shop, ticket).list[id - 1];
    if (pack.nowCnt >= pack.maxCnt || !player.pay([pack.cost])) return;
    boothOf(player.world).bought[shop][id - 1]++;
    player.send(page, pages[page](player.world, {}) as never);
    player.win(pack.items);
  };
  const take = (player: Player) => {
    claim(player, `daily ${shop}`);
    player.send(page, pages[page](player.world, {}) as never);
  };
  return [
    [`CG_${shop}_LIBAO_BUY`, buy],
    [`CG_${shop}_LIBAO_GET`, take],
  ];
});

export const flow: Flow = Object.fromEntries(packs);
