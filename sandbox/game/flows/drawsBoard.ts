import type { Flow, Player } from '../Player';
import { boardPrizes, boothOf, markOf, drawDetails as pages, shuffled, tickets } from '../world/draws';

const tell = (player: Player) => player.send('GC_LIUJINDRAW_QUERY', pages.GC_LIUJINDRAW_QUERY(player.world));

/** The summon board. */
export const flow: Flow = {
  CG_LIUJINDRAW_DO(player, { index }) {
    const { world } = player;
    const { order, turned } = boothOf(world).board;
    const down = order.map((_, place) => place + 1).filter((number) => !turned.includes(number));
    const card = index || down[Math.floor(Math.random() * down.length)];
    if (!down.includes(card)) return player.say('奖池已空，请重置');
    if (!player.pay([{ id: tickets.spirits, cnt: 2 }])) return;
    turned.push(card);
    const prize = order[card - 1];
    const item = boardPrizes(world)[prize];
    player.giveAll([item]);
    player.send('GC_LIUJINDRAW_DO', { index: card, item, isBig: markOf(prize) });
  },
  CG_LIUJINDRAW_RESET(player) {
    Object.assign(boothOf(player.world).board, { order: shuffled(Math.floor(Math.random() * 15)), turned: [] });
    tell(player);
  },
  CG_LIUJINDRAW_SELECT(player, { nowIndex }) {
    boothOf(player.world).board.wish = nowIndex;
    player.send('GC_LIUJINDRAW_SELECT', { index: nowIndex });
    tell(player);
  },
};
