import type { Flow, Player } from '../Player';
import { boothOf, NEEDED, drawDetails as pages, prizesOf, tickets } from '../world/draws';
import type { Item } from '../world/items';

type Kind = keyof typeof tickets;

/** Takes what so many draws cost and gives what they bring; nothing if there is too little. */
function draw(player: Player, kind: Kind, cnt: number, pool = 1): Item[] | undefined {
  const { world } = player;
  if (!player.pay([{ id: tickets[kind], cnt }])) return undefined;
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

/** What is drawn in the pages of the assistant systems. */
export const flow: Flow = {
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
};
