import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { cityDetails, ITEM_PRICE, warItemsOf, warOf } from '../world/cities';
import { JADE } from '../world/items';

/** What a sent player costs. */
const PRICE = 2;
/** What the merchant sells, five of each. */
const WARES = [102, 122, 501, 202, 111, 3014];
const priceOf = (index: number) => 30 + 10 * index;
const sold = new WeakMap<Player, Set<number>>();

const tellItems = (player: Player) => player.send('GC_GCLD_ITEM', { itemList: warItemsOf(player.world) });

/** The war for the cities: who stands where, and what the merchant has left. */
export const flow: Flow = {
  CG_GCLD_DISPATCH(player, { uuid, id }) {
    const war = warOf(player.world);
    if (uuid === player.world.me.uuid) war.id = id;
    else war.attempts -= PRICE;
    const ready = shownPage(player, 'GC_GCLD_DISPATCH_QUERY');
    if (ready) ready.list = ready.list.filter(({ roleBase }) => roleBase.uuid !== uuid);
    player.send('GC_GCLD_DISPATCH', { uuid, myId: id, targetCampList: war.campList });
    tellItems(player);
  },
  CG_GCLD_DISPATCH_STATE: (player, { flag }) => player.send('GC_GCLD_DISPATCH_STATE', { flag }),
  CG_GCLD_ITEM: tellItems,
  CG_GCLD_ITEM_BUY(player, { id, count }) {
    if (!player.pay([{ id: JADE, cnt: ITEM_PRICE * count }])) return;
    warOf(player.world)[id === 122 ? 'stones' : 'attempts'] += count;
    player.send('GC_GCLD_ITEM_BUY', { id, count, leftCnt: 5 });
    tellItems(player);
  },
  CG_GCLD_SIGN(player) {
    const page = shownPage(player, 'GC_GCLD_SIGN_QUERY');
    if (page) page.state = 2;
    player.send('GC_GCLD_SIGN');
  },
  CG_GCLD_ONE_KEY(player) {
    player.win([{ id: 102, cnt: 100 }]);
    player.send('GC_GCLD_ONEKEY_LEFTTIME', { oneTime: 30 });
  },
  CG_GCLD_SHOP_QUERY(player) {
    const gone = sold.get(player) ?? new Set();
    const list = WARES.map((id, index) => ({
      ...{ id, buyCnt: gone.has(index + 1) ? 1 : 0, buyCntMax: index ? 1 : 0, zhe: index % 2 ? 8 : 0 },
      ...{ item: { ...player.world.item(id), cnt: 5 }, costItem: { ...player.world.item(102), cnt: priceOf(index) } },
    }));
    player.send('GC_GCLD_SHOP_QUERY', { list });
  },
  CG_GCLD_SHOP_BUY(player, { index }) {
    const item = { id: WARES[index - 1], cnt: 5 };
    if (!player.pay([{ id: JADE, cnt: priceOf(index - 1) }])) return;
    sold.set(player, (sold.get(player) ?? new Set()).add(index));
    player.giveAll([item]);
    player.send('GC_GCLD_SHOP_BUY', { index, items: [item] });
  },
  CG_GCLD_CITY_QUERY: (player, asked) =>
    player.send('GC_GCLD_CITY_QUERY', cityDetails.GC_GCLD_CITY_QUERY(player.world, asked)),
};
