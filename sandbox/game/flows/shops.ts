import type { Value, Values } from '../../../protocol/samples';
import type { ServerMessage } from '../fill';
import type { Flow, Player } from '../Player';
import { shownPage } from '../pages';
import { GOLD, type Item, JADE } from '../world/items';
import { goodsOf, SALE, shelfOf, shopDetails, takeGift } from '../world/shops';

const tell = (player: Player, shopType: number) =>
  player.send('GC_SHOP_QUERY', shopDetails.GC_SHOP_QUERY(player.world, { shopType }) as never);

/** Sells a pack of the page that the client sees, for items or for nothing. */
function sell(player: Player, name: ServerMessage, id: number, count = 1) {
  const page = shownPage(player, name) as unknown as Values | undefined;
  const list = ((page?.info as Values) ?? page)?.list as Value[] as (Values & { items?: Item[] })[] | undefined;
  const pack = list?.find((entry) => entry.id === id);
  if (!pack || Number(pack.curCnt) + count > Number(pack.maxCnt)) return player.say('已售罄');
  const price = (pack.useItem ?? (pack.cost && { ...(page?.showItem as Values), cnt: pack.cost })) as Item | null;
  if (price?.cnt && !player.pay([{ ...price, cnt: price.cnt * count }])) return;
  pack.curCnt = Number(pack.curCnt) + count;
  if (name === 'GC_LIMITSHOP_LIST') player.send('GC_LIMIT_SHOP_UPDATE', { item: pack as never });
  else player.send(name, shownPage(player, name) as never);
  const items = pack.items ?? [pack.item as unknown as Item];
  player.win(items.map((item) => ({ ...item, cnt: item.cnt * count })));
}

export const flow: Flow = {
  /** All packs can be bought anew. */
  CG_ABS_SHOPRESET_DO(player) {
    const page = shownPage(player, 'GC_ABS_SHOPRESET_QUERY');
    if (!page?.info.resetCnt) return player.say('次数不足');
    page.info.resetCnt--;
    for (const pack of page.info.list) pack.curCnt = 0;
    player.send('GC_ABS_SHOPRESET_QUERY', page);
  },
  CG_SHOP_BUY(player, { shopType, itemIndex, count: cnt }) {
    const { bought } = shelfOf(player.world, shopType);
    const goods = goodsOf(player.world, shopType)[itemIndex - 1];
    if (goods.limitBuy && goods.nowBuy + cnt > goods.maxCanBuy) return player.say('超出可购买上限');
    if (!player.pay([{ ...goods.needItem, cnt: goods.needItem.cnt * cnt }])) return;
    bought[itemIndex] = goods.nowBuy + cnt;
    player.send('GC_SHOP_BUY', { shopType, itemIndex, item: goods.itemData });
    player.win([{ ...goods.itemData, cnt: goods.itemData.cnt * cnt }]);
  },
  CG_SHOP_REFRESH(player, { shopType }) {
    const shelf = shelfOf(player.world, shopType);
    if (shelf.refreshed > 1 && !player.pay([{ id: JADE, cnt: 20 }])) return;
    shelf.refreshed++;
    shelf.bought = {};
    tell(player, shopType);
  },
  CG_SHOP_FREE_GET(player) {
    if (!takeGift(player.world)) return player.say('奖励已领取');
    const { freeItemsData: items } = shopDetails.GC_SHOP_LIST(player.world, {});
    player.giveAll(items);
    player.send('GC_SHOP_FREE_GET', { items });
  },
  CG_AUTO_BUY_SET(player, { shopType, autoFlag }) {
    shelfOf(player.world, shopType).buysItself = autoFlag === 1;
    player.send('GC_AUTO_BUY_SET', { shopType, autoFlag });
  },
  CG_AUTO_BUY_SAVE(player, { shopType, itemIndex }) {
    shelfOf(player.world, shopType).marked = [...itemIndex];
    tell(player, shopType);
  },
  CG_JINBI_EXCHANGE_DO(player, { id }) {
    const page = shownPage(player, 'GC_JINBI_EXCHANGE_QUERY');
    const row = page?.list.find((entry) => entry.id === id);
    if (!row?.leftCnt) return player.say('次数不足');
    if (row.needZuanshi && !player.pay([{ id: JADE, cnt: row.needZuanshi }])) return;
    row.leftCnt--;
    const isDouble = row.leftCnt % 2;
    const item = { id: GOLD, cnt: row.jinbiCnt * (1 + isDouble) };
    player.giveAll([item]);
    player.send('GC_JINBI_EXCHANGE_DO', { item, isDouble });
    player.send('GC_JINBI_EXCHANGE_QUERY', page);
  },
  CG_ABS_SHOP_GET: (player, { id, maxCnt }) => sell(player, 'GC_ABS_SHOP_QUERY', id, maxCnt),
  CG_LIMIT_SHOP_BUY: (player, { id }) => sell(player, id > SALE ? 'GC_LIMIT_SALE_LIST' : 'GC_LIMITSHOP_LIST', id),
  CG_SPRING_SHOP_BUY: (player, { id, count }) => sell(player, 'GC_SPRING_SHOP_QUERY', id, count),
};
