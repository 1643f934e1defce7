import type { Flow, Player } from '../Player';
import {
  boardPrizes,
  boothOf,
  markOf,
  NEEDED,
  packsOf,
  drawDetails as pages,
  prizesOf,
  shuffled,
  tickets,
} from '../world/draws';
import type { Item } from '../world/items';

type Kind = keyof typeof tickets;

/** Takes what so many draws cost and gives what they bring; nothing if there is too little. */
function draw(player: Player, kind: Kind, cnt: number, pool = 1): Item[] | undefined {
  const { world } = player;
  if (!player.pay([{ ...world.item(tickets[kind])!, cnt }])) return undefined;
  const items = prizesOf(world, kind, cnt, pool);
  if (kind === 'roots' || (kind === 'weapons' && pool === 1)) {
    const { left, rootWish, weaponWish } = boothOf(world);
    const wish = world.item(kind === 'roots' ? rootWish : weaponWish);
    left[kind] -= cnt;
    if (left[kind] <= 0 && wish) items[0] = { ...wish, cnt: 20 };
    if (left[kind] <= 0) left[kind] += NEEDED;
  }
  player.giveAll(items);
  return items;
}

const tell = (player: Player, page: keyof typeof pages, asked = {}) =>
  player.send(page, pages[page](player.world, asked) as never);

const draws: Flow = {
  CG_RUYIPAINT_DO(player, { drawCode }) {
    const items = draw(player, 'pets', drawCode === 1 ? 1 : 10);
    if (!items) return;
    boothOf(player.world).luck += items.length;
    player.send('GC_RUYIPAINT_DO', { items, moreItems: [] });
    tell(player, 'GC_RUYIPAINT_QUERY');
  },
  CG_RUYIPAINT_SELECT_DO(player, { index }) {
    boothOf(player.world).petWish = index;
    player.send('GC_RUYIPAINT_SELECT_DO', { index });
  },
  CG_LIUGEN_DRAW_DO(player, { drawCount }) {
    const items = draw(player, 'roots', drawCount);
    if (!items) return;
    player.send('GC_LIUGEN_DRAW_DO', { items });
    tell(player, 'GC_LIUGEN_DRAW_QUERY');
  },
  CG_LIUGEN_DRAW_SELECT_DO(player, { itemId }) {
    boothOf(player.world).rootWish = itemId;
    player.send('GC_LIUGEN_DRAW_SELECT_DO', { itemId });
    tell(player, 'GC_LIUGEN_DRAW_QUERY');
  },
  CG_TIANGONG_DRAW_DO(player, { drawTab: pool, drawCount }) {
    const items = draw(player, 'weapons', drawCount, pool);
    if (!items) return;
    player.send('GC_TIANGONG_DRAW_DO', { items });
    tell(player, 'GC_TIANGONG_DRAW_QUERY', { pool });
  },
  CG_TIANGONG_DRAW_SELECT_DO(player, { itemId }) {
    boothOf(player.world).weaponWish = itemId;
    player.send('GC_TIANGONG_DRAW_SELECT_DO', { itemId });
    tell(player, 'GC_TIANGONG_DRAW_QUERY');
  },
  CG_LONGTENGSEA_DO(player, { drawCode }) {
    const items = draw(player, 'souls', drawCode === 1 ? 1 : 10);
    if (!items) return;
    player.send('GC_LONGTENGSEA_DO', { results: items.map((item) => ({ type: item.id === 323 ? 2 : 1, item })) });
    tell(player, 'GC_LONGTENGSEA_QUERY');
  },
  CG_LIUJINDRAW_DO(player, { index }) {
    const { world } = player;
    const { order, turned } = boothOf(world).board;
    const down = order.map((_, place) => place + 1).filter((number) => !turned.includes(number));
    const card = index || down[Math.floor(Math.random() * down.length)];
    if (!down.includes(card)) return player.say('奖池已空，请重置');
    if (!player.pay([{ ...world.item(tickets.spirits)!, cnt: 2 }])) return;
    turned.push(card);
    const prize = order[card - 1];
    const item = boardPrizes(world)[prize];
    player.giveAll([item]);
    player.send('GC_LIUJINDRAW_DO', { index: card, item, isBig: markOf(prize) });
  },
  CG_LIUJINDRAW_RESET(player) {
    Object.assign(boothOf(player.world).board, { order: shuffled(Math.floor(Math.random() * 15)), turned: [] });
    tell(player, 'GC_LIUJINDRAW_QUERY');
  },
  CG_LIUJINDRAW_SELECT(player, { nowIndex }) {
    boothOf(player.world).board.wish = nowIndex;
    player.send('GC_LIUJINDRAW_SELECT', { index: nowIndex });
    tell(player, 'GC_LIUJINDRAW_QUERY');
  },
};

const shops = {
  ...{ RUYIPAINT: tickets.pets, LIUGEN_DRAW: tickets.roots, TIANGONG_DRAW: tickets.weapons },
  ...{ LIUJINDRAW: tickets.spirits, LONGTENGSEA: tickets.souls },
};

/** The packs that go with them, which are all sold in the same way. */
const packs = Object.entries(shops).flatMap(([shop, ticket]) => {
  const page = `GC_${shop}_LIBAO_QUERY` as keyof typeof pages;
  const buy = (player: Player, { id }: { id: number }) => {
    const pack = packsOf(player.world, shop, ticket).list[id - 1];
    if (pack.nowCnt >= pack.maxCnt || !player.pay([pack.cost])) return;
    boothOf(player.world).bought[shop][id - 1]++;
    tell(player, page);
    player.win(pack.items);
  };
  const take = (player: Player) => {
    const { taken } = boothOf(player.world);
    if (taken.has(shop)) return player.say('今日已领取');
    taken.add(shop);
    tell(player, page);
    player.win([packsOf(player.world, shop, ticket).dailyItem]);
  };
  return [
    [`CG_${shop}_LIBAO_BUY`, buy],
    [`CG_${shop}_LIBAO_GET`, take],
  ];
});

export const flow: Flow = { ...draws, ...Object.fromEntries(packs) };
